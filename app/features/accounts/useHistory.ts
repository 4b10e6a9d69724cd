import { useState } from 'react';
import type { SearchValues } from '#/components/lists/HistorySearch';
import type { ApiAction } from '#/core/api/types';
import { useAsk } from '#/core/ask';
import { useSelector } from '#/core/store';
import { Utils } from '#/core/utils';
import { accountOperations, type HistoryAnswer } from './state/account';
import type { HistoryTransaction } from './state/records';

type Rows = readonly HistoryTransaction[];

const UNLIMITED = 99_999_999_999_999;

/** Accounts whose last kept history is the answer to a search: it must not pass for their latest transactions. */
const searched = new Set<string>();

/** The latest transactions of one account, and what the customer last searched for in it. */
export function useHistory(acctNo: string, latest: () => ApiAction<HistoryAnswer>) {
  const kept = useSelector(({ accountHistory }) => accountHistory[acctNo]);
  const [recent, setRecent] = useState(searched.has(acctNo) ? undefined : (kept as Rows | undefined));
  const [found, setFound] = useState<Rows>();
  const [failed, setFailed] = useState(false);
  const [ask, loading] = useAsk();

  async function load() {
    setFailed(false);
    const answer = await ask(latest(), { repeatable: true });
    setFailed(!answer.ok);
    if (!answer.ok) return;
    searched.delete(acctNo);
    setRecent(answer.data?.history ?? []);
  }

  /** True when the bank has answered. */
  async function search({ fromDay, toDay, transType, fromAmount, toAmount }: SearchValues) {
    const query = {
      acctNo,
      transType,
      fromDate: Utils.toStringDate(fromDay),
      toDate: Utils.toStringDate(toDay),
      fromAmount: fromAmount || 0,
      toAmount: toAmount || UNLIMITED,
    };
    const answer = await ask(accountOperations.onAdvancedSearch(query), { repeatable: true });
    if (!answer.ok) return false;
    searched.add(acctNo);
    setFound(answer.data?.history ?? []);
    return true;
  }
  return { recent, found, failed, loading, load, search };
}
