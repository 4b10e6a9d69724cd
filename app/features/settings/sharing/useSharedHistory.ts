import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAsk } from '#/core/ask';
import { Utils } from '#/core/utils';
import { type HistoryQuestion, questionOf } from './search';
import { type SharedTransferRecord, shareNotiOperation } from './state';

type Found = { question: HistoryQuestion; page: number; rows: SharedTransferRecord[]; total: number };

const WHOLE = 4;
/** Entries of a page, as the bank counts them. */
const PAGE = 20;

/** The history of an account that is shared with the customer, page by page. */
export function useSharedHistory(shareId: string | number) {
  const [found, setFound] = useState<Found>();
  const [isFailed, setIsFailed] = useState(false);
  const [ask, busy] = useAsk();
  const latest = useRef<HistoryQuestion>(undefined);

  const load = async (question: HistoryQuestion, known?: Found) => {
    latest.current = question;
    setIsFailed(false);
    const page = (known?.page ?? 0) + 1;
    const answer = await ask(
      shareNotiOperation.getSharedTransferHistory({
        transType: '',
        fromDate: Utils.toStringServerDate(question.from),
        toDate: Utils.toStringServerDate(question.to),
        fromAmount: question.fromAmount || '0',
        toAmount: question.toAmount,
        shareId,
        page,
      }),
      { repeatable: true },
    );
    // A late page of an earlier search belongs to nothing that is shown.
    if (latest.current !== question) return;
    if (!answer.ok) return setIsFailed(true);
    const { history, totalRecord = 0 } = answer.data ?? {};
    setFound({ question, page, rows: [...(known?.rows ?? []), ...(history ?? [])], total: totalRecord });
  };
  const open = useEffectEvent(() => void load(questionOf(WHOLE)));
  useEffect(() => open(), []);

  return {
    rows: found?.rows ?? [],
    busy,
    isFailed,
    search(question: HistoryQuestion) {
      setFound(undefined);
      void load(question);
    },
    more() {
      if (found && !busy && found.page < found.total / PAGE + 1) void load(found.question, found);
    },
    again: () => void load(latest.current ?? questionOf(WHOLE), found),
  };
}
