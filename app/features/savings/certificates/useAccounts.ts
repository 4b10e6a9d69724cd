import type { Body } from '#/core/api/types';
import { useEntered } from '#/flows/keptForms';
import { useShownAccount } from '#/flows/useShownAccount';
import { certificatesOfDepositOperations } from './operations';
import type { CertificateAccount } from './records';
import { type LoadOptions, useLoaded } from './useLoaded';

/** The customer's accounts that a form can use, and the chosen one: the wished one or the first until there is a choice. */
export function useAccounts(filter: Body, { wished, ...options }: LoadOptions & { wished?: string } = {}) {
  const [picked, pick] = useEntered('account', wished);
  const { data, problem, loading, load } = useLoaded(
    () => certificatesOfDepositOperations.certificateAccountList(filter),
    options,
  );
  const accounts: readonly CertificateAccount[] = Array.isArray(data) ? data : [];
  const account = useShownAccount(accounts, picked);
  return {
    accounts,
    account,
    pick: ({ acctNo }: CertificateAccount) => pick(acctNo),
    load: () => void load(),
    loading,
    /** There is nothing to choose from before the list has been loaded. */
    isMissing: !!problem && !data && !loading,
    /** The bank has answered, and there is none. */
    isWithout: !!data && !accounts.length,
  };
}
