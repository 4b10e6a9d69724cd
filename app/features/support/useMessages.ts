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
  const [more, loadingMore] = useAsk();
  const list = useRef({ round: 0, pages: 1, isWhole: false });

  const load = async () => {
    list.current = { round: list.current.round + 1, pages: 1, isWhole: false };
    const { round } = list.current;
    const answer = await ask(messageOperations.getData(query(1)), { tellsTimeout: true, tellsRefusal: true });
    if (round === list.current.round) setMessages(answer.ok ? messagesIn(answer.data) : 'failed');
  };
  const loadMore = async () => {
    const { round, pages, isWhole } = list.current;
    if (!Array.isArray(messages) || loading || loadingMore || isWhole) return;
    const answer = await more(messageOperations.loadMore(query(pages + 1)), { repeatable: true });
    // A page of the old list does not belong behind the new one.
    if (!answer.ok || round !== list.current.round) return;
    const found = messagesIn(answer.data);
    list.current = { round, pages: pages + 1, isWhole: !found.length };
    setMessages([...messages, ...found]);
  };
  return { messages: messages === 'failed' && loading ? undefined : messages, load, loadMore };
}
