/** A bank abroad. `branches` begins every BSB or transit code of it. */
type BankAbroad = {
  bicCode: string;
  name: string;
  countryCode: string;
  countryName: string;
  transitCode?: string;
  branches?: RegExp;
};

/** The directory of banks abroad. None of them exists. */
const SWIFT_BANKS: BankAbroad[] = [
  {
    bicCode: 'KOALAU2S',
    name: 'KOALA BANK SYDNEY',
    countryCode: 'AU',
    countryName: 'AUSTRALIA',
    transitCode: '062000',
    branches: /^06[2-7]\d{3}$/,
  },
  {
    bicCode: 'KOALAU3M',
    name: 'WOMBAT SAVINGS MELBOURNE',
    countryCode: 'AU',
    countryName: 'AUSTRALIA',
    branches: /^013\d{3}$/,
  },
  {
    bicCode: 'MAPLCATT',
    name: 'MAPLE LEAF BANK TORONTO',
    countryCode: 'CA',
    countryName: 'CANADA',
    branches: /^\d{5}(042)?$/,
  },
  { bicCode: 'LBTYUS33', name: 'LIBERTY BANK NEW YORK', countryCode: 'US', countryName: 'UNITED STATES' },
  { bicCode: 'LBTYUS6S', name: 'LIBERTY BANK SAN FRANCISCO', countryCode: 'US', countryName: 'UNITED STATES' },
  { bicCode: 'THMSGB2L', name: 'THAMESIDE BANK LONDON', countryCode: 'GB', countryName: 'UNITED KINGDOM' },
  { bicCode: 'RHNEDEFF', name: 'RHEIN BANK FRANKFURT', countryCode: 'DE', countryName: 'GERMANY' },
  { bicCode: 'SKRAJPJT', name: 'SAKURAGAWA BANK TOKYO', countryCode: 'JP', countryName: 'JAPAN' },
  { bicCode: 'MRLNSGSG', name: 'MERLION HARBOUR BANK', countryCode: 'SG', countryName: 'SINGAPORE' },
];

/** Three X after a bank's code stand for its head office: the same bank. */
const shortened = (bicCode: unknown) => String(bicCode ?? '').replace(/^(.{8})XXX$/i, '$1');

export const swiftBankAt = (bicCode: unknown) => SWIFT_BANKS.find((one) => one.bicCode === shortened(bicCode));
/** Whose codes begin so. */
export const swiftBanksAt = (sought: string) =>
  SWIFT_BANKS.filter(({ bicCode }) => sought.length >= 6 && bicCode.startsWith(shortened(sought).toUpperCase()));

/** What phones may know of it. */
export const bankRecord = ({ branches: _, ...record }: BankAbroad) => record;
