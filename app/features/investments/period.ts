import { t } from '#/core/translator';
import { plural } from '#/core/utils/figures';

const UNITS = { D: 'investmentBond.day', M: 'investmentBond.month' } as const;

/** "1 year", "12 months"; without a code that is known the bank counts in years. */
export function periodText(count?: number | string, unit?: string) {
  return `${count || 0} ${plural(t(UNITS[unit as keyof typeof UNITS] ?? 'investmentBond.year'), count)}`;
}
