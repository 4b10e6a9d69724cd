import { appOperations } from '#/core/application/state';
import { useAsk } from '#/core/ask';
import { dispatch, useSelector } from '#/core/store';
import { otherList, useNotices } from './lists';
import { notificationOperations } from './state';

/** All notices that are not about a balance. */
export function useOtherNotices(type: string) {
  const activeCode = useSelector(({ user }) => user.activeCode);
  const notices = useNotices(otherList, { activeCode, type });
  const [ask] = useAsk();
  return {
    ...notices,
    isFiltered: !!type,
    refresh: notices.from.retry,
    async removeAll() {
      if (!type) return void notices.removeAll();
      await notices.removeListed();
      await notices.from.retry();
    },
    markAllRead() {
      void ask(notificationOperations.messageMarkAsRead(), { repeatable: true });
      notices.update((held) => held.map((item) => (item.status === 'NEWR' ? { ...item, status: 'READ' } : item)));
      dispatch(appOperations.setCountNotification());
    },
  };
}
