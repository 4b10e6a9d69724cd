import { Translator, t } from '../translator';

/** An account of this bank as customers read it: "1001-8866-01". Any other number stays as it was given. */
export const accountText = (account?: string | number | null) =>
  String(account ?? '').replace(/^(\d{4})(\d{4})(\d{2})$/, '$1-$2-$3');

/** The same within a sentence: no line may end in the middle of it. */
export const accountInSentence = (account?: string | number | null) => accountText(account).replaceAll('-', '-\u2060');

/** Percent a year: "5.9%/năm". */
export const rateText = (percent?: number | string | null) => `${Number(percent) || 0}%/${t('application.year')}`;

/** The word for so many: "month", "months". Vietnamese has one for all. */
export const plural = (one: string, count: number | string = 0) =>
  one + (Translator.locale === 'en' && Number(count) !== 1 ? 's' : '');
