import { useState } from 'react';
import { type Load, useLoad } from '#/core/load';
import { useSelector } from '#/core/store';
import { productOperations } from '#/features/bills/state/product';

/** The account that pays. Only the balance follows a refreshed list: the customer's choice stays. */
export function usePayingAccount() {
  const accounts = useSelector(({ product }) => product.account);
  const wished = useSelector(({ product }) => product.defaultAccountNumber);
  const [picked, pickAccountNo] = useState<string>();
  const asked = useLoad(productOperations.getAccount);
  const accountNo = picked ?? wished;
  const account = accounts.find(({ acctNo }) => acctNo === accountNo) ?? accounts[0];
  /** Accounts that are known from before will do. */
  const load: Load<unknown> = { ...asked, data: accounts.length ? accounts : asked.data };
  const retry = load.failure && load.data === undefined ? load.retry : undefined;
  return { accounts, account, pickAccountNo, load, loading: load.loading, retry };
}
