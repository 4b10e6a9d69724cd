import { keptIn, useLoad } from '#/core/load';
import { useSelector } from '#/core/store';
import { shareNotiOperation } from './state';

/** The customer's shares and the accounts that can be shared. What is known from before shows until the answer comes. */
export function useSharing() {
  const { accountList, notiSharingData: overview } = useSelector(({ shareNoti }) => shareNoti);
  const accounts = keptIn(accountList, useLoad(shareNotiOperation.getAccounts));
  const shares = useLoad(shareNotiOperation.notificationSharing);
  return { accountList, overview, accounts, shares: { ...shares, data: overview ?? undefined } };
}
