import { useEffect } from 'react';
import { keptIn, useLoad, useLookup } from '#/core/load';
import { pop } from '#/core/navigation';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import type { PaymentAccount } from '#/features/accounts/state/records';
import { useEntered } from '#/flows/keptForms';
import { hasRoom, MASTER, VIRTUAL_ACCOUNTS } from './rules';
import { fengshuiOperations } from './state/fengshui';

/** The accounts that can have a number of the customer's own, and how many each of them may have. */
export function useAccounts() {
  const accounts = useSelector(({ fengshui }) => fengshui.listAcct);
  const quota = useSelector(({ fengshui }) => fengshui.maxVALinkComplete?.maxAccountNumberLinked ?? VIRTUAL_ACCOUNTS);
  const listed = useLoad(fengshuiOperations.getAcountList, { eachVisit: true });
  const main = accounts.find(({ isMaster }) => isMaster === MASTER.YES) ?? accounts[0];
  const limit = useLookup(main?.acctNo, (relatedAccountNo) => fengshuiOperations.getMaxVALink({ relatedAccountNo }));
  return {
    accounts,
    quota,
    load: keptIn(accounts, listed),
    isLoading: listed.loading || limit.loading,
    hasNone: listed.data !== undefined && !(listed.data as unknown[] | null)?.length,
  };
}

/** The same for a form: whoever has no account that a number could belong to reads so, and is led back. */
export function useNeededAccounts() {
  const { hasNone, ...own } = useAccounts();
  useEffect(() => {
    if (hasNone)
      Utils.alert(t('application.title_alert_notification'), t('virtual_account.error_invalid_account'), () => pop());
  }, [hasNone]);
  return own;
}

/** An account of an order with what it holds by now: money may have come since it was chosen. */
export const useAccountNow = (chosen: PaymentAccount) =>
  useSelector(({ fengshui }) => fengshui.listAcct).find(({ acctNo }) => acctNo === chosen.acctNo) ?? chosen;

/** The accounts that have room for one more number, and the one that shall have it. */
export function useOfferedAccounts(first?: PaymentAccount) {
  const { accounts, quota, load } = useNeededAccounts();
  const offered = accounts.filter(hasRoom(quota));
  const [picked, pick] = useEntered('account', first);
  const account = offered.find(({ acctNo }) => acctNo === picked?.acctNo) ?? picked ?? offered[0];
  return { offered, account, pick, load };
}
