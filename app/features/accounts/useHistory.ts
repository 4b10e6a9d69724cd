import { useEffect, useState } from 'react';
import type { SearchValues } from '#/components/lists/HistoryAdvancedSearch';
import type { ApiAction } from '#/core/api/types';
import { type Load, useLookup } from '#/core/load';
import { useSelector } from '#/core/store';
import { Utils } from '#/core/utils';
import { accountOperations, type HistoryQuery } from './state/account';
import type { HistoryAnswer } from './state/balances';
import type { HistoryTransaction } from './state/records';

type Rows = readonly HistoryTransaction[];

const UNLIMITED = 99_999_999_999_999;

/** Accounts whose last kept history is the answer to a search: it must not pass for their latest transactions. */
const searched = new Set<string>();

const rowsOf = ({ data, ...load }: Load<HistoryAnswer>, before?: Rows): Load<Rows> => ({
  ...load,
  data: data === undefined ? before : (data?.history ?? []),
});

const queryOf = (acctNo: string, values: SearchValues): HistoryQuery => ({
  acctNo,
  transType: values.transType,
  fromDate: Utils.toStringDate(values.fromDay),
  toDate: Utils.toStringDate(values.toDay),
  fromAmount: values.fromAmount || 0,
  toAmount: values.toAmount || UNLIMITED,
});

/** The latest transactions of one account, once they are wanted, and those that the customer searches for. */
export function useHistory(acctNo: string, latest: () => ApiAction<HistoryAnswer>, isWanted: boolean) {
  const kept = useSelector(({ accountHistory }) => accountHistory[acctNo]);
  const [before] = useState(searched.has(acctNo) ? undefined : (kept as Rows | undefined));
  const [query, setQuery] = useState<HistoryQuery>();
  const recent = useLookup(isWanted ? acctNo : undefined, latest);
  const found = useLookup(query, accountOperations.onAdvancedSearch);
  useEffect(() => {
    if (recent.data) searched.delete(acctNo);
  }, [recent.data]);
  useEffect(() => {
    if (found.data) searched.add(acctNo);
  }, [found.data]);
  return {
    recent: rowsOf(recent, before),
    found: rowsOf(found),
    /** Without values the last search is over. */
    search: (values?: SearchValues) => setQuery(values && queryOf(acctNo, values)),
  };
}
