import { useState } from 'react';
import { appOperations } from '#/core/application/state';
import { useAsk } from '#/core/ask';
import { dispatch, useSelector } from '#/core/store';
import { Utils } from '#/core/utils';
import { bankNow } from '#/core/utils/bankNow';
import { otherList, useNotices } from './lists';
import { notificationOperations } from './state';

const dayNow = () => Utils.toStringDate(bankNow());

/** All notices that are not about a balance. */
export function useOtherNotices(type: string) {
  const activeCode = useSelector(({ user }) => user.activeCode);
  const [toDate, setToDate] = useState(dayNow);
  const notices = useNotices(otherList, { activeCode, type, fromDate: '1970-01-01', toDate });
  /** On a new day the question is a new one, which is asked by itself. */
  const refresh = async () => {
    setToDate(dayNow());
    if (dayNow() === toDate) await notices.from.retry();
  };
  const [ask] = useAsk();
  return {
    ...notices,
    isFiltered: !!type,
    refresh,
    async removeAll() {
      if (!type) return void notices.removeAll();
      await notices.removeListed();
      await refresh();
    },
    markAllRead() {
      void ask(notificationOperations.messageMarkAsRead(), { repeatable: true });
      notices.update((held) => held.map((item) => (item.status === 'NEWR' ? { ...item, status: 'READ' } : item)));
      dispatch(appOperations.setCountNotification());
    },
  };
}
