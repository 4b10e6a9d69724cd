import { digitsOf } from '#/components/fields/amount';
import type { TextKey } from '#/core/house';
import type { OverdraftOfferInit } from './state/records';

export type Flow = 'online' | 'staff';

/** Employers whose people may ask for less. */
const PARTNERS = ['QZB', 'WQD'];
export const isPartners = ({ company = '' }: OverdraftOfferInit) => PARTNERS.includes(company);

/** Of a limit that is not stated only the bank can say. */
export const leftOf = ({ odLimitAmountMax, odLimitAmountOnline }: OverdraftOfferInit) =>
  odLimitAmountMax === undefined ? undefined : Math.max(0, Number(odLimitAmountMax) - Number(odLimitAmountOnline ?? 0));

/** What is wrong with an order, before the bank is asked. */
export function faultOf(flow: Flow, offer: OverdraftOfferInit, amount: string, acctNo?: string): TextKey | undefined {
  const units = Number(digitsOf(amount));
  if (!acctNo) return 'overdraft.account_empty';
  if (flow === 'online' && !isPartners(offer)) {
    if (units < 10_000_000) return 'overdraft.empty_amount1';
  } else if (units < 1_000_000) return 'overdraft.empty_amount';
  return units > (leftOf(offer) ?? Number.POSITIVE_INFINITY) ? 'overdraft.limit' : undefined;
}
