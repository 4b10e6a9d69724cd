import { useState } from 'react';
import { useSelector } from '#/core/store';
import { Utils } from '#/core/utils';
import { bankNow } from '#/core/utils/bankNow';
import { FILTERS, type NotificationFilterType } from './components/ShareNotiFilter';
import { balanceList, useNotices } from './lists';
import { earliestDay, type Period } from './period';

/** The balance changes, with the choice of days and accounts that they are shown for. */
export function useBalanceNotices() {
  const activeCode = useSelector(({ user }) => user.activeCode);
  const [filter, setFilter] = useState<NotificationFilterType>(FILTERS[0]);
  const [period, setPeriod] = useState<Period>({});
  /** The days that were searched for; all that the bank keeps without a search. */
  const [searched, setSearched] = useState<Required<Period>>();

  const daysOf = (period?: Required<Period>) =>
    period && { fromDate: Utils.toStringDate(period.from), toDate: Utils.toStringDate(period.to) };
  const days = daysOf(searched);
  const notices = useNotices(balanceList, { activeCode, type: filter.type, ...days });
  /** Asks anew, be it about the same days. */
  const show = async (next?: Required<Period>) => {
    setSearched(next);
    if (JSON.stringify(daysOf(next)) === JSON.stringify(days)) await notices.from.retry();
  };
  return {
    ...notices,
    filter,
    isFiltered: !!filter.type || !!searched,
    period,
    setPeriod,
    choose(next: NotificationFilterType) {
      setFilter(next);
      setPeriod({});
      setSearched(undefined);
    },
    refresh() {
      setPeriod({ from: earliestDay(), to: bankNow() });
      void show();
    },
    search: () => void show(period as Required<Period>),
    async removeAll() {
      if (!filter.type && !searched) return void notices.removeAll();
      await notices.removeListed();
      if (searched) setPeriod({});
      await show();
    },
  };
}
