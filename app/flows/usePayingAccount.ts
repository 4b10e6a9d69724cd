import { useState } from 'react';
import { keptIn, useLoad } from '#/core/load';
import { useSelector } from '#/core/store';
import { productOperations } from '#/features/bills/state/product';
import { useEntered } from './keptForms';

type Settings = {
  /** The bank also lists sleeping and matured accounts, which some payments may not use. */
  onlyActive?: boolean;
};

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

/** The account that pays. Only the balance follows a refreshed list: the customer's choice stays. */
export function usePayingAccount({ onlyActive }: Settings = {}) {
  const listed = useSelector(({ product }) => product.account);
  const wished = useSelector(({ product }) => product.defaultAccountNumber);
  const [picked, pickAccountNo] = useEntered<string | undefined>('account', undefined);
  const load = keptIn(listed, useLoad(productOperations.getAccount));
  const accounts = onlyActive ? listed.filter(({ status }) => status === 'ACTV') : listed;
  const account = useShownAccount(accounts, picked ?? wished);
  return { accounts, account, pickAccountNo, load };
}
