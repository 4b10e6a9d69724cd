import { Translator } from '#/core/translator';
import { group } from '#/core/utils/amounts';
import { capitalizeFirstLetter, words } from '#/core/utils/words';

export type AmountValue = string | number | null | undefined;

/** "1.234.567,89", as it is written here, is pasted as often as "1,234,567.89". */
function pointed(value: AmountValue): string {
  const text = String(value ?? '');
  return /\.\d{3},\d{0,2}\D*$/.test(text) ? text.replaceAll('.', '').replace(',', '.') : text;
}

/** The whole amount's digits. "1.500.000" and "1,500,000 VND" are the same sum; a short tail after a point is decimals. */
export const digitsOf = (value: AmountValue): string =>
  pointed(value)
    .replace(/\.\d{0,2}\D*$/, '')
    .replace(/\D/g, '');

/** An amount as its field shows it: digits in groups of three, and nothing for zero. */
export function typedAmount(value: AmountValue): string {
  const digits = digitsOf(value);
  return digits === '0' ? '' : group(digits);
}

/** An amount with up to two decimals, as it stands while it is typed; yen have none. */
export function typedMoney(value: AmountValue, currency = 'VND'): string {
  const typed = pointed(value).replace(/,$/, '.');
  if (currency === 'JPY' || /^\d{1,3}(\.\d{3}){2,}$/.test(typed)) return typedAmount(typed);
  const [whole = '', decimals] = typed.replace(/[^\d.]/g, '').split('.');
  if (decimals === undefined) return typedAmount(whole);
  return `${group(whole)}.${decimals.slice(0, 2)}`;
}

/** The number that a field holds, or null while it is empty. */
export function numberOf(value: AmountValue): number | null {
  const digits = digitsOf(value);
  return digits ? Number(digits) : null;
}

const SPOKEN = {
  vi: (digits: string) => `${words.toVietNameseCash(digits)} đồng`,
  en: (digits: string) => `${words.toEnglishCash(digits).replaceAll(',', ', ') || 'zero'} dong`,
};

/** An amount read aloud, in the customer's language; nothing for none. */
export function amountInWords(value: AmountValue): string {
  const digits = digitsOf(value);
  return digits && capitalizeFirstLetter(SPOKEN[Translator.locale](digits).toLowerCase());
}
