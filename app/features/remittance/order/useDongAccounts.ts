import { keptIn, useLoad } from '#/core/load';
import { useSelector } from '#/core/store';
import type { PayingAccount } from '../records';
import { ttrOperations } from '../state';

export const isDong = ({ currencyCode }: PayingAccount) => currencyCode?.toUpperCase() === 'VND';

/** The accounts that can pay an order abroad and its fees. */
export function useDongAccounts() {
  const known = useSelector(({ ttr }) => ttr.accountPayment);
  const asked = useLoad(ttrOperations.getAcountList);
  // A file that is closed above this page takes with it what the slice keeps, but not this page's own answer.
  const load = asked.data ? asked : keptIn(known, asked);
  return { accounts: (load.data ?? []).filter(isDong), load };
}
