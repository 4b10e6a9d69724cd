import { usePages } from '#/core/pages';
import { Utils } from '#/core/utils';
import { type HistoryQuestion, LARGEST } from './search';
import { shareNotiOperation } from './state';

/** The history of an account that is shared with the customer. */
export const useSharedHistory = (shareId: string | number, asked: HistoryQuestion) =>
  usePages(asked, {
    request: ({ from, to, fromAmount, toAmount }, { page }) =>
      shareNotiOperation.getSharedTransferHistory({
        transType: '',
        fromDate: Utils.toStringServerDate(from),
        toDate: Utils.toStringServerDate(to),
        fromAmount: fromAmount || '0',
        toAmount: toAmount || LARGEST,
        shareId,
        page: page + 1,
      }),
    read: (answer, { held }) => {
      const items = answer?.history ?? [];
      return { items, isLast: !items.length || held + items.length >= (answer?.totalRecord ?? 0) };
    },
  });
