import { useState } from 'react';

/**
 * The account on the screen: the wanted one, or else the first. A list that comes anew, perhaps in another order, puts no
 * other one in its place.
 */
export function useShownAccount<Account extends { acctNo: string }>(accounts: readonly Account[], wanted?: string) {
  const [shown, setShown] = useState<string>();
  const at = (no?: string) => accounts.find(({ acctNo }) => acctNo === no);
  const account = at(wanted) ?? at(shown) ?? accounts[0];
  if (account && account.acctNo !== shown) setShown(account.acctNo);
  return account;
}
