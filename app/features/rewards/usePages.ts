import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ApiAction } from '#/core/api/types';
import { useAsk } from '#/core/ask';
import type { RewardsPage } from './records';

type Found<Item, Question> = { question: Question; items: Item[]; page: number; pages: number };

/**
 * A list that comes page by page. A new question counts once its answer is there: until then, and when it fails, the old
 * list stands under the old question. A page that failed is asked for again when the customer scrolls on.
 */
export function usePages<Item, Question>(
  first: Question,
  request: (question: Question, page: number) => ApiAction<RewardsPage<Item> | Item[]>,
) {
  const [found, setFound] = useState<Found<Item, Question>>();
  const [wanted, setWanted] = useState(first);
  const [state, setState] = useState<'loading' | 'more' | 'failed' | 'done'>('loading');
  const [ask] = useAsk();
  const latest = useRef(0);

  const load = async (question: Question, page: number) => {
    const turn = ++latest.current;
    setWanted(question);
    setState(page ? 'more' : 'loading');
    const action = request(question, page);
    // Nothing is on the page yet: it says itself what is wrong.
    const quiet = { ...action, meta: { ...action.meta, hideError: !found } };
    const answer = await ask(quiet, found ? { repeatable: true } : { tellsTimeout: true });
    if (turn !== latest.current) return;
    if (!answer.ok || !answer.data) {
      if (found) setWanted(found.question);
      return setState(found ? 'done' : 'failed');
    }
    const { items = [], totalPages = 1 } = Array.isArray(answer.data) ? { items: answer.data } : answer.data;
    setFound({ question, items: [...(page && found ? found.items : []), ...items], page, pages: totalPages });
    setState('done');
  };
  const open = useEffectEvent(() => void load(first, 0));
  useEffect(() => open(), []);

  return {
    items: found?.items ?? [],
    /** What the list answers, and what was asked last. */
    question: found?.question ?? first,
    wanted,
    state,
    ask: (question: Question) => void load(question, 0),
    load: () => void load(wanted, 0),
    more() {
      if (found && state === 'done' && found.page + 1 < found.pages) void load(found.question, found.page + 1);
    },
  };
}
