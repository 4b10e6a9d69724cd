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

  const usual = { from: earliestDay(), to: bankNow() };
  const { from, to } = searched ?? usual;
  const days = { fromDate: Utils.toStringDate(from), toDate: Utils.toStringDate(to) };
  const notices = useNotices(balanceList, { activeCode, type: filter.type, ...days });
  const showUsual = (fields: Period = {}) => {
    setPeriod(fields);
    setSearched(undefined);
  };
  return {
    ...notices,
    filter,
    isFiltered: !!filter.type || !!searched,
    period,
    setPeriod,
    choose(next: NotificationFilterType) {
      setFilter(next);
      showUsual();
    },
    refresh() {
      showUsual(usual);
      if (!searched) void notices.from.retry();
    },
    search() {
      if (searched === period) void notices.from.retry();
      else setSearched(period as Required<Period>);
    },
    async removeAll() {
      if (!filter.type && !searched) return void notices.removeAll();
      await notices.removeListed();
      if (searched) showUsual();
      else await notices.from.retry();
    },
  };
}
