import { t } from '#/core/translator';
import { Utils } from '#/core/utils';

/** Amounts do not break apart from their currency. */
export { amountText as money } from '#/components/fields/AmountLabel';
/** What one amount is above another; nothing while one of them is not known. */
export const gain = (now?: number | null, before?: number | null) =>
  now == null || before == null ? undefined : now - before;
export const day = (value?: string | Date | null) => Utils.toStringServerDate(value ?? '');
export { perYear } from '../rates';

export const checkMany = (count?: number) => Math.floor(count ?? 0) > 1;

const UNITS = { M: ['month', 'months'], D: ['day', 'days'], W: ['week', 'weeks'] } as const;
export const renderMonthOrDayOrWeek = (unit?: string, count?: number) =>
  (UNITS[unit as keyof typeof UNITS] ?? UNITS.W)[checkMany(count) ? 1 : 0];

/** "6 months". */
export const termText = ({ terms, termsType }: { terms?: number; termsType?: string }) =>
  `${terms ?? '-'} ${t(`certificatesOfDeposit.${renderMonthOrDayOrWeek(termsType, terms)}`).toLowerCase()}`;

export const resaleText = (flexStatus?: string) =>
  t(flexStatus === 'Y' ? 'certificatesOfDeposit.canSell' : 'certificatesOfDeposit.notSell');
