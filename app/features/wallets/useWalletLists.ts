import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import type { CacheApiService } from '#/core/api/CacheApiService';
import type { Load } from '#/core/load';
import { applePayCardCached, applePayFlagCached, type WalletCard } from './applePay';
import { hasCardLeft, parseListApplePayCard } from './cardList';

/** For a screen that asks again at each visit for as long as nothing is known. */
export function useWalletCache<Answer>(cache: CacheApiService<[], Answer>) {
  useFocusEffect(useCallback(() => void cache.fetchWithCache(), [cache]));
  return cache.useCachedData();
}

/** Whether the bank has Apple Pay on, for a screen on a phone that has it. */
export const useIsAllowApplePay = () => useWalletCache(applePayFlagCached).data === true;

/** Whether the card services lead to Apple Pay: a card is left that could go there. */
export function useApplePayBtnForCardListScreen() {
  const isAllowed = useIsAllowApplePay();
  const { data } = useWalletCache(applePayCardCached);
  return isAllowed && hasCardLeft(data);
}

/** For a screen: asked when it opens, and drawn anew with every later answer. */
export function useAppleCardList(): Load<WalletCard[]> {
  const { data, isFetching, error } = applePayCardCached.useCachedData();
  return {
    data: data && parseListApplePayCard(data).eligibleCards,
    loading: isFetching,
    failure: error as Load<unknown>['failure'],
    retry: () => void applePayCardCached.fetchWithoutCache(),
  };
}
