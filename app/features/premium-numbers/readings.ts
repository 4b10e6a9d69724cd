import type { TextKey } from '#/core/translator';
import type { Images } from '#/themes/images';
import type { ProductType } from './codes';
import type { BirthData, InterpretationRecord } from './records';
import { quillaOperations } from './state';

type Fact = readonly [label: TextKey, value: string | undefined];
type Reading = {
  accType: ProductType;
  /** Asks the bank for the reading, and for numbers that suit it. */
  read: typeof quillaOperations.quillaInterpretationHorosInit;
  getNumbers: typeof quillaOperations.quillaGetListHorosAcc;
  name: TextKey;
  /** Over all the numbers of the kind. */
  title: TextKey;
  /** The way to them, when none is suggested. */
  store: TextKey;
  none: TextKey;
  picture: keyof typeof Images;
  lucky: (read: InterpretationRecord) => readonly Fact[];
  facts: (read: InterpretationRecord, birth: BirthData) => readonly (Fact | 'gender')[];
  text: (read: InterpretationRecord) => string | undefined;
  /** What the numbers come from, for the bank's records. */
  interpretation: (read: InterpretationRecord) => string | undefined;
};

const joined = (digits?: readonly (string | number)[]) => digits?.join(', ') ?? '';

/** What a birthday can be read by, in the order of the tabs. */
export const READINGS = [
  {
    accType: 'TK_TU_VI',
    read: quillaOperations.quillaInterpretationHorosInit,
    getNumbers: quillaOperations.quillaGetListHorosAcc,
    name: 'quilla.horoscope',
    title: 'quilla.horoscopeAccount',
    store: 'quilla.horoscope_account_number_warehouse',
    none: 'quilla_ntb.horoscopeSearchNotFound',
    picture: 'icHoroscope',
    lucky: ({ soMayManTuVi }) => [['quilla.yourLuckyNumber', joined(soMayManTuVi)]],
    facts: ({ amLich, nguHanh, menh }, { lunarDate }) => [
      ['quilla.yearOfBirth', amLich || lunarDate],
      ['quilla.fiveElements', nguHanh],
      ['quilla.destiny', menh],
    ],
    text: ({ giaiNghiaMenh }) => giaiNghiaMenh,
    interpretation: ({ amLich }) => amLich,
  },
  {
    accType: 'TK_CUNG_HOANG_DAO',
    read: quillaOperations.quillaInterpretationZodiacInit,
    getNumbers: quillaOperations.quillaGetListZodiacAcc,
    name: 'quilla.zodiac',
    title: 'quilla.zodiacAccount',
    store: 'quilla.zodiac_account_number_warehouse',
    none: 'quilla_ntb.zodiacSearchNotFound',
    picture: 'icZodiac',
    lucky: ({ soMayManHoangDao }) => [['quilla.yourLuckyNumber', joined(soMayManHoangDao)]],
    facts: ({ cungHoangDao }, { solarDate }) => [
      ['quilla.dayOfBirth', solarDate],
      'gender',
      ['quilla.zodiac', cungHoangDao],
    ],
    text: ({ dacDiemTinhCach }) => dacDiemTinhCach,
    interpretation: ({ cungHoangDao }) => cungHoangDao,
  },
  {
    accType: 'TK_THAN_SO_HOC',
    read: quillaOperations.quillaInterpretationNumerologyInit,
    getNumbers: quillaOperations.quillaGetListNumerologyAcc,
    name: 'quilla.numerology',
    title: 'quilla.numerologyAccount',
    store: 'quilla.numerology_account_number_warehouse',
    none: 'quilla_ntb.numerologySearchNotFound',
    picture: 'icNumerology',
    lucky: ({ soChuDao, soThieu }) => [
      ['quilla.masterNumber', String(soChuDao ?? '')],
      ['quilla.deficit', joined(soThieu)],
    ],
    facts: (_, { solarDate }) => [['quilla.dayOfBirth', solarDate], 'gender'],
    text: ({ giaiNghiaSoChuDao }) => giaiNghiaSoChuDao,
    interpretation: () => 'THAN_SO_HOC_DEFAULT',
  },
] as const satisfies Reading[];

export const readingOf = (accType?: string): Reading =>
  READINGS.find((reading) => reading.accType === accType) ?? READINGS[0];

/** What a number was found from, for the bank's records; a held one has left its reading behind. */
export const interpretationOf = (accType?: string, interpretation = readingOf(accType).interpretation({})) =>
  interpretation ?? '';

/** Each suggestion is a record of one entry. */
export const patternsOf = ({ suggestPattern }: InterpretationRecord) =>
  (suggestPattern ?? []).flatMap((pattern) => Object.entries(pattern).map(([key, title]) => ({ key, title })));
