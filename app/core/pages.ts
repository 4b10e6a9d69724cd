import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ApiAction, Failure } from './api/types';
import { useAsk } from './ask';
import { type Load, useVisits } from './load';

/** Where a page begins: its number, counted from 0, and how many rows are here already. */
export type Place = { page: number; held: number };
type Page<Item> = { items?: readonly Item[] | null; isLast: boolean };
type Found<Item, Question> = { question: Question; items: readonly Item[]; page: number; isLast: boolean };

type Source<Item, Question, Answer> = {
  request: (question: Question, place: Place) => ApiAction<Answer>;
  read: (answer: Answer, place: Place) => Page<Item>;
  /** For services that also refuse in what looks like an answer. */
  refusal?: (answer: Answer) => Failure | undefined;
  /** A refusal that says that there is nothing to show. */
  isNothing?: (failure: Failure) => boolean;
  /** Shows until the first answer. */
  known?: readonly Item[];
  /** What is shown changes elsewhere too: asked again whenever the customer comes back to the screen. */
  eachVisit?: boolean;
};

/** New rows push older ones onto the next page; what is there already is not shown twice. */
function withoutKnown<Item>(items: readonly Item[], before: readonly Item[]) {
  const known = new Set(before.slice(-items.length).map((item) => JSON.stringify(item)));
  return items.filter((item) => !known.has(JSON.stringify(item)));
}

/** Something else stands where the rows should be. */
const NO_LIST: Failure = { status: '', message: '', code: '', data: null, answered: false };

/**
 * A list that comes page by page, shown by `PagedRows`. A new question counts once its answer is there; when it fails,
 * the old list stands under the old question again. A page that failed waits for the customer's word: the list would
 * ask for ever.
 */
export function usePages<Item, Question, Answer>(
  first: Question,
  { request, read, refusal, isNothing, eachVisit, known }: Source<Item, Question, Answer>,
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
    const place = { page, held: page && found ? found.items.length : 0 };
    const answer = await ask(
      request(question, place),
      isKept ? { repeatable: true, anywhere: true } : { tellsTimeout: true, tellsRefusal: true, anywhere: true },
    );
    if (turn !== latest.current) return;
    setAsking(undefined);
    const fail = (why: Failure) => {
      if (!isKept) setFailure(why);
      if (found) setWanted(found.question);
    };
    const refused = answer.ok ? refusal?.(answer.data) : answer.failure;
    if (refused && !isNothing?.(refused)) return fail(refused);
    const { items, isLast } = answer.ok && !refused ? read(answer.data, place) : { isLast: true };
    if (items && !Array.isArray(items)) return fail(NO_LIST);
    const before = place.held && found ? found.items : [];
    setFound({ question, items: [...before, ...withoutKnown(items ?? [], before)], page, isLast });
  };
  const open = useEffectEvent(() => void load(first, 0));
  useEffect(() => open(), []);
  useVisits(eachVisit, !!asking, () => load(wanted, 0));

  const isAnother = asking === 'list' && wanted !== found?.question;
  const list: Load<readonly Item[]> = {
    data: isAnother && found ? undefined : (found?.items ?? (known?.length ? known : undefined)),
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
      if (found && !asking && !failure && !found.isLast) void load(found.question, found.page + 1);
    },
  };
}

export type Pages<Item> = Pick<ReturnType<typeof usePages<Item, unknown, unknown>>, 'list' | 'next' | 'more'>;
