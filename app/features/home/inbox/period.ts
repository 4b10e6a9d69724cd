import { Utils } from '#/core/utils';
import { bankNow } from '#/core/utils/bankNow';

/** Balance changes are kept for these 89 days. */
const KEPT = 7_689_600_000;
export const earliestDay = () => new Date(bankNow().getTime() - KEPT);

export type Period = { from?: Date; to?: Date };

export const isPeriod = ({ from, to }: Period) => !!from && !!to && Utils.getDayDiff(from, to) >= 0;
