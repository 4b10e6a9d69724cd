import type { TextKey } from '#/core/translator';
import type { LeftLimitInfo } from './records';

/** What stands in a fast transfer's way: a refusal, the offer to raise a limit, or the offer to split the amount. */
export type LimitFault = { refused: TextKey } | { upgrade: TextKey } | { split: true };

/** The bank checks again; this only spares the customer a request. An amount that equals a limit passes. */
export function limitFault(amount: number, balance: number, limits: LeftLimitInfo | null): LimitFault | undefined {
  // A limit that the bank leaves empty is none.
  const above = (limit?: number | null) => limit != null && amount > limit;
  if (limits?.leftLimitAmount == null) return undefined;
  const { isAllowUpgradeLimit } = limits;
  if (above(balance)) return { refused: 'transfer.exceed_available_balance' };
  if (isAllowUpgradeLimit && above(limits.leftMaxLimitAmount)) return { upgrade: 'transfer.exceed_limit_day' };
  if (above(limits.leftLimitAmount)) return { refused: 'transfer.exceed_limit_day' };
  if (above(limits.maxLimit247)) return { split: true };
  if (isAllowUpgradeLimit && above(limits.perTimeMaxLimitAmount)) return { upgrade: 'transfer.exceed_limit_deal' };
  if (above(limits.perTimeMaxAmount)) return { refused: 'transfer.exceed_limit_deal' };
  return undefined;
}

/** Into how many transfers the bank would split an amount: a rest that still fits goes with the last full part. */
export function numberTrans(amount: number, { maxLimit247 = 0, splitAmount }: LeftLimitInfo): number {
  const part = splitAmount || maxLimit247;
  if (!part) return 1;
  const splitTrans = Math.floor(amount / part);
  const rest = amount - splitTrans * part;
  return splitTrans && (!rest || rest + part <= maxLimit247) ? splitTrans : splitTrans + 1;
}
