import { useEffect, useEffectEvent, useState } from 'react';
import { useAsk } from '#/core/ask';
import { useSelector } from '#/core/store';
import { productOperations } from '../state/product';

/** The account that pays. Only the balance follows a refreshed list: the customer's choice stays. */
export function usePayingAccount() {
  const accounts = useSelector(({ product }) => product.account);
  const wished = useSelector(({ product }) => product.defaultAccountNumber);
  const [picked, pickAccountNo] = useState<string>();
  const [failed, setFailed] = useState(false);
  const [ask, loading] = useAsk();
  const loadAccounts = async () => {
    const { ok } = await ask(productOperations.getAccount(), { repeatable: true });
    setFailed(!ok);
  };
  const open = useEffectEvent(loadAccounts);
  useEffect(() => void open(), []);
  const accountNo = picked ?? wished;
  const account = accounts.find(({ acctNo }) => acctNo === accountNo) ?? accounts[0];
  const retry = failed && !accounts.length ? () => void loadAccounts() : undefined;
  return { accounts, account, pickAccountNo, loading, /** For accounts that could not be loaded. */ retry };
}
