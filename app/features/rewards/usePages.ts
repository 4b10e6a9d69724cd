import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ApiAction, Failure } from '#/core/api/types';
import { useAsk } from '#/core/ask';
import type { Load } from '#/core/load';
import type { RewardsPage } from './records';

type Found<Item, Question> = { question: Question; items: Item[]; page: number; pages: number };

/**
 * A list that comes page by page. A new question counts once its answer is there; when it fails, the old list stands
 * under the old question again. A page that failed waits for the customer's word: the list would ask for ever.
 */
export function usePages<Item, Question>(
  first: Question,
  request: (question: Question, page: number) => ApiAction<RewardsPage<Item> | Item[]>,
) {
  const [found, setFound] = useState<Found<Item, Question>>();
  const [wanted, setWanted] = useState(first);
  const [asking, setAsking] = useState<'list' | 'page' | undefined>('list');
  const [failure, setFailure] = useState<Failure>();
  const [ask] = useAsk();
  const latest = useRef(0);

  const load = async (question: Question, page: number) => {
    latest.current += 1;
    const turn = latest.current;
    setWanted(question);
    setAsking(page ? 'page' : 'list');
    setFailure(undefined);
    const isKept = found && !page;
    const answer = await ask(
      request(question, page),
      isKept ? { repeatable: true } : { tellsTimeout: true, tellsRefusal: true },
    );
    if (turn !== latest.current) return;
    setAsking(undefined);
    if (!answer.ok && !isKept) setFailure(answer.failure);
    if (!answer.ok || !answer.data) return found && setWanted(found.question);
    const { items = [], totalPages = 1 } = Array.isArray(answer.data) ? { items: answer.data } : answer.data;
    setFound({ question, items: [...(page && found ? found.items : []), ...items], page, pages: totalPages });
  };
  const open = useEffectEvent(() => void load(first, 0));
  useEffect(() => open(), []);

  const list: Load<Item[]> = {
    data: asking === 'list' ? undefined : found?.items,
    loading: asking === 'list',
    failure: found ? undefined : failure,
    retry: () => void load(wanted, 0),
  };
  const next: Load<undefined> = {
    data: undefined,
    loading: asking === 'page',
    failure: found && failure,
    retry: () => found && void load(found.question, found.page + 1),
  };
  return {
    list,
    /** What the list answers, and what was asked last. */
    question: found?.question ?? first,
    wanted,
    /** What follows the list: on its way, or why it is not. */
    next,
    ask: (question: Question) => void load(question, 0),
    more() {
      if (found && !asking && !failure && found.page + 1 < found.pages) void load(found.question, found.page + 1);
    },
  };
}
