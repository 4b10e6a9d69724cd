import { useState } from 'react';
import type { Body } from '#/core/api/types';
import { type Problem, showErrorMessagesByRes, useAnswers } from './answers';
import { certificatesOfDepositOperations } from './operations';
import type { CertificateAccount } from './records';

/** The customer's accounts that a form can use, and the chosen one: the wished one or the first until there is a choice. */
export function useAccounts(wished?: string) {
  const [accounts, setAccounts] = useState<readonly CertificateAccount[]>();
  const [picked, pick] = useState(wished);
  const [failed, setFailed] = useState(false);
  const [answerTo, loading] = useAnswers();
  const load = async (filter: Body, tell: (problem: Problem) => void = showErrorMessagesByRes) => {
    const found = await answerTo(certificatesOfDepositOperations.certificateAccountList(filter), undefined, tell);
    setFailed(!found);
    if (found) setAccounts(Array.isArray(found) ? found : []);
  };
  return {
    accounts: accounts ?? [],
    // A refreshed list refreshes the balance, not the choice.
    account: accounts?.find(({ acctNo }) => acctNo === picked) ?? accounts?.[0],
    pick: ({ acctNo }: CertificateAccount) => pick(acctNo),
    load,
    loading,
    /** There is nothing to choose from before the list has been loaded. */
    isMissing: failed && !accounts && !loading,
    /** The bank has answered, and there is none. */
    isWithout: accounts?.length === 0,
  };
}
