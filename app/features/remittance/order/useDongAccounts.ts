import { keptIn, useLoad } from '#/core/load';
import { useSelector } from '#/core/store';
import type { PayingAccount } from '../records';
import { ttrOperations } from '../state';

export const isDong = ({ currencyCode }: PayingAccount) => currencyCode?.toUpperCase() === 'VND';

/** The accounts that can pay an order abroad and its fees. */
export function useDongAccounts() {
  const known = useSelector(({ ttr }) => ttr.accountPayment);
  const load = keptIn(known, useLoad(ttrOperations.getAcountList));
  return { accounts: known.filter(isDong), load };
}
