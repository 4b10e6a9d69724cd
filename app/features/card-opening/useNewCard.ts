import { useEffect } from 'react';
import { useAsk } from '#/core/ask';
import { useSelector } from '#/core/store';
import { creditItem } from '#/features/accounts/holdings';
import { isInactive, listCards } from '#/features/cards/card';
import type { NewCard } from './records';

/** A card that has just been made, as the bank's list has it. It may be missing there for a moment. */
export function useNewCard({ cardId, isActivated = false }: NewCard) {
  const made = useSelector(({ account }) => account.cardList.find((one) => one.cardId === cardId));
  const card = made && creditItem(made);
  const [ask, loading] = useAsk();
  useEffect(() => void ask(listCards(), { tellsTimeout: true }), []);
  // It may have been activated from here.
  return { card, loading, isActivated: isActivated || (!!card && !isInactive(card)) };
}
