import { useEffect, useState } from 'react';
import { signedAmount } from '#/components/fields/AmountLabel';
import { useLookup } from '#/core/load';
import { storeService } from '#/core/storage/storeService';
import { useSelector } from '#/core/store';
import { accountOperations } from '#/features/accounts/state/account';

type AccountRecord = { currencyCode?: string; isMaster?: string; availableBalance?: number };

const sumOf = (accounts: readonly AccountRecord[]) =>
  accounts.reduce((sum, { availableBalance }) => sum + Number(availableBalance), 0);

/** What the customer has at hand: the default accounts together, else the first account in its own currency. */
export function computeHomeBalance(accounts: readonly AccountRecord[]) {
  const main = accounts.filter(({ currencyCode, isMaster }) => currencyCode === 'VND' && isMaster === 'Y');
  if (main.length) return { balance: sumOf(main), currency: 'VND' };
  return { balance: sumOf(accounts.slice(0, 1)), currency: accounts[0]?.currencyCode || 'VND' };
}

export type HomeBalance = {
  /** Masked unless the customer wants to see it and may. */
  text: string;
  currency: string;
  isShown: boolean;
  state: 'loading' | 'known' | 'failed';
};

const MASK = '******';

/** The balance, as fresh as the last look at the home. A locked home asks the bank for nothing. */
export function useHomeBalance(isLocked: boolean) {
  const accounts = useSelector(({ account }) => account.accountPayment);
  const { data, loading, failure, retry } = useLookup(isLocked ? undefined : '', accountOperations.getAcountList, {
    eachVisit: true,
  });
  const [isVisible, setIsVisible] = useState(false);
  useEffect(() => {
    storeService.getIsShowMount().then(
      (kept) => setIsVisible(kept === '1'),
      () => {},
    );
  }, []);

  const show = (visible: boolean) => {
    setIsVisible(visible);
    void storeService.setIsShowAmount(visible ? '1' : '0');
  };
  const isShown = isVisible && !isLocked;
  const state: HomeBalance['state'] = failure ? 'failed' : loading && !data ? 'loading' : 'known';
  const { balance, currency } = computeHomeBalance(accounts);
  const text = isShown && state === 'known' ? signedAmount(balance) : MASK;
  const shown: HomeBalance = { text, currency, isShown, state };
  /** The bank no longer knows the session: asking again needs a sign-in. */
  const hasEnded = failure?.status === '401';
  return { ...shown, show, load: retry, hasEnded };
}
