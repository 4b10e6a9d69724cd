import { useRef, useState } from 'react';
import { useAsk } from '#/core/ask';
import { messageOperations, messagesIn } from './state/message';
import type { SupportMessage } from './state/records';

/** Messages about investigations. */
const query = (pageNo: number) => ({ type: '', notType: 'CH', pageNo });

/** What the customer wrote to the bank, page by page. */
export function useMessages() {
  const [messages, setMessages] = useState<SupportMessage[] | 'failed'>();
  const [ask, loading] = useAsk();
  /** `next` is the page to ask for; none while one is on its way, or when there are no more. */
  const list = useRef<{ round: number; next?: number }>({ round: 0 });

  const load = async () => {
    const round = list.current.round + 1;
    list.current = { round };
    const answer = await ask(messageOperations.getData(query(1)), { tellsTimeout: true, tellsRefusal: true });
    if (round !== list.current.round) return;
    if (answer.ok) list.current = { round, next: 2 };
    setMessages(answer.ok ? messagesIn(answer.data) : 'failed');
  };
  const loadMore = async () => {
    const { round, next } = list.current;
    if (!next) return;
    list.current = { round };
    const answer = await ask(messageOperations.loadMore(query(next)), { repeatable: true });
    // A page of the old list does not belong behind the new one.
    if (round !== list.current.round) return;
    const found = answer.ok ? messagesIn(answer.data) : [];
    list.current = { round, next: answer.ok ? (found.length ? next + 1 : undefined) : next };
    setMessages((known) => (Array.isArray(known) ? [...known, ...found] : known));
  };
  return { messages: messages === 'failed' && loading ? undefined : messages, load, loadMore };
}
