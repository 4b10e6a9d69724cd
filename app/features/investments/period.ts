import { Translator, t } from '#/core/translator';

const UNITS = { D: 'investmentBond.day', M: 'investmentBond.month' } as const;

/** "1 year", "12 months"; without a code that is known the bank counts in years. */
export function periodText(count?: number | string, unit?: string) {
  const one = t(UNITS[unit as keyof typeof UNITS] ?? 'investmentBond.year');
  return `${count || 0} ${one}${Translator.locale === 'en' && Number(count) !== 1 ? 's' : ''}`;
}
