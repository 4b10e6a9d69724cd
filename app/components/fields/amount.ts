import { Translator } from '#/core/translator';
import { group } from '#/core/utils/amounts';
import { editOf } from '#/core/utils/edit';
import { capitalizeFirstLetter, words } from '#/core/utils/words';
import { type Hand, keyAt, replacesAll } from './useCaret';

export type AmountValue = string | number | null | undefined;

/** A last comma with no more than two digits behind it marks decimals, as it is written here: "1.234.567,89", "150000,00". */
function pointed(value: AmountValue): string {
  const text = String(value ?? '');
  const [tail, decimals = ''] = /,(\d{0,2})\D*$/.exec(text) ?? [];
  return tail ? `${text.slice(0, -tail.length).replace(/\D/g, '')}.${decimals}` : text;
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

/** How an amount may be marked, beside its currency's code. */
const SIGNS: Record<string, string> = { VND: 'vnđ|đồng|dong|đ|₫', EUR: '€', GBP: '£', JPY: '¥' };

/** Groups of three behind one kind of mark, or no groups, and up to two decimals behind another. "0.500" has no groups. */
const FIGURES = /^((?!0[., '])\d{1,3}(?:([., '])\d{3})(?:\2\d{3})*|\d+)(?:([.,])(\d{1,2}))?$/;

/**
 * The one amount that a text names: in figures alone, or with the currency right beside them. "1,5 triệu", "500k" and
 * "2 x 500.000" name none, since their figures are another amount.
 */
function amountNamed(text: string, currency: string): string | undefined {
  const plain = text.replace(/\p{Cf}/gu, '').replace(/\s/g, ' ');
  const [figures, ...more] = plain.match(/\d(?:[\d., ']*\d)?/g) ?? [];
  const [, whole, groups, mark, decimals] = FIGURES.exec(figures ?? '') ?? [];
  if (!figures || !whole || more.length || (mark && mark === groups)) return undefined;

  const [before = '', after = ''] = plain.split(figures);
  const sign = `(?:${[currency, SIGNS[currency] ?? '\\$'].filter(Boolean).join('|')})`;
  const isFirst = !before.trim() || new RegExp(`(?<!\\p{L})${sign} ?$`, 'iu').test(before);
  const isLast = /^[., ]*$/.test(after);
  const isBeforeSign = !/[.,]$/.test(before) && new RegExp(`^ ?${sign}(?!\\p{L})`, 'iu').test(after);
  const amount = whole.replace(/\D/g, '') + (decimals ? `.${decimals}` : '');
  return (isFirst && isLast) || isBeforeSign ? amount : undefined;
}

type Entry = Hand & { currency?: string; hasDecimals?: boolean };

/**
 * What an amount field shows once `typed` stands in it in place of `shown`: the amount that it says. What leaves no plain
 * amount changes nothing.
 */
export function enteredAmount(typed: string, shown: string, entry: Entry = {}): string {
  const { currency = 'VND', hasDecimals = false } = entry;
  const { before, removed, added, after } = editOf(replacesAll(entry, shown) ? '' : shown, typed);
  const edited = () => {
    // Without its mark, 12.50 would be 1,250: the back key takes the digit in front too, the other one only moves on.
    const key = !added && after && /^[.,]$/.test(removed) && keyAt(entry, before.length);
    if (key) return key === 'back' ? before.slice(0, -1) + removed + after : shown;
    if (/^\d*$/.test(added)) return typed;
    if (hasDecimals && /^\d*[.,]$/.test(added) && /^\d{0,2}$/.test(after))
      return `${before}${added.slice(0, -1)}.${after}`;
    return added.length > 1 || removed ? amountNamed(typed, currency) : undefined;
  };
  const [whole, decimals, ...more] =
    edited()
      ?.replace(/[^\d.]/g, '')
      .split('.') ?? [];
  if (whole === undefined || more.length || (hasDecimals ? (decimals ?? '').length > 2 : Number(decimals)))
    return shown;

  // Whoever makes two millions of one may take the 1 away first: its zeros wait for the 2.
  const figures = added ? whole.replace(/^0+(?=\d)/, '') : whole;
  return group(figures) + (hasDecimals && decimals !== undefined ? `.${decimals}` : '');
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
