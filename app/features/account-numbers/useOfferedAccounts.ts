import { useCallback, useState } from 'react';
import { useAsk } from '#/core/ask';
import { keptIn, useLoad, useLookup } from '#/core/load';
import { getState, useSelector } from '#/core/store';
import type { PaymentAccount } from '#/features/accounts/state/records';
import { MASTER, VIRTUAL_ACCOUNTS } from './rules';
import { fengshuiOperations } from './state/fengshui';

export const accountsNow = () => getState().fengshui.listAcct ?? [];

const mainOf = (accounts: readonly PaymentAccount[]) =>
  accounts.find(({ isMaster }) => isMaster === MASTER.YES) ?? accounts[0];

/** Loads the accounts that can have a number of the customer's own, and how many each of them may have. */
export function useAccountsLoad() {
  const [ask] = useAsk();
  const load = useCallback(async () => {
    await ask(fengshuiOperations.getAcountList(), { repeatable: true });
    const main = mainOf(accountsNow());
    if (main) await ask(fengshuiOperations.getMaxVALink({ relatedAccountNo: main.acctNo }), { repeatable: true });
  }, [ask]);
  return { load };
}

/** The accounts that have room for one more number, and the one that shall have it. */
export function useOfferedAccounts(first?: PaymentAccount) {
  const accounts = useSelector(({ fengshui }) => fengshui.listAcct);
  const most = useSelector(({ fengshui }) => fengshui.maxVALinkComplete?.maxAccountNumberLinked ?? VIRTUAL_ACCOUNTS);
  const load = keptIn(accounts, useLoad(fengshuiOperations.getAcountList));
  useLookup(mainOf(accounts)?.acctNo, (relatedAccountNo) => fengshuiOperations.getMaxVALink({ relatedAccountNo }));
  const offered = accounts.filter(({ virtualAccounts: held }) => held === null || (held && held.length < most));
  const [picked, pick] = useState(first);
  const account = offered.find(({ acctNo }) => acctNo === picked?.acctNo) ?? picked ?? offered[0];
  return { offered, account, pick, load };
}
