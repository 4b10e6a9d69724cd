import { useRef, useState } from 'react';
import type { ApiAction } from '#/core/api/types';
import { useAsk } from '#/core/ask';
import type { Whole } from '../records';
import { type Problem, problemOf } from '../useAnswers';

type Page<Row> = Whole<Row[]> & { totalElement?: number };
/** The bank holds nothing to show. */
const NOTHING = 404;

/** A list that comes page by page. An answer without rows on the first page means that there are none any more. */
export function usePages<Row, Answer extends Page<Row>>(
  request: (page: number) => ApiAction<Answer>,
  tell: (problem: Problem, isFirst: boolean) => void,
) {
  const [rows, setRows] = useState<readonly Row[]>([]);
  const [answer, setAnswer] = useState<Answer>();
  const [page, setPage] = useState(0);
  const [total, setTotal] = useState(0);
  const [isNothing, setIsNothing] = useState(false);
  const [ask, loading] = useAsk();
  const latest = useRef(0);

  const load = async (next = 1): Promise<boolean> => {
    latest.current += 1;
    const own = latest.current;
    const outcome = await ask(request(next), { tellsTimeout: true });
    // The list has begun anew meanwhile.
    if (own !== latest.current) return false;
    const problem = problemOf(outcome);
    const isMissing = Number(problem?.status) === NOTHING;
    if (problem && !isMissing) {
      // Whoever sees a list keeps it.
      tell(problem, !page);
      return false;
    }
    const found = (!problem && outcome.ok && outcome.data.data) || [];
    const all = next === 1 ? found : [...rows, ...found];
    setRows(all);
    // An empty page is the last one, whatever the bank has counted.
    setTotal(found.length && outcome.ok ? (outcome.data.totalElement ?? 0) : all.length);
    setPage(next);
    setIsNothing(isMissing);
    if (outcome.ok) setAnswer(outcome.data);
    return true;
  };
  return {
    rows,
    /** The latest answer, for what it says beside its rows. */
    answer,
    isNothing,
    /** Nothing is known yet. */
    isFirst: loading && !page,
    isMore: loading && page > 0,
    isLoaded: page > 0,
    load: () => load(),
    refresh: () => void load(),
    more: () => {
      if (!loading && rows.length < total) void load(page + 1);
    },
  };
}
