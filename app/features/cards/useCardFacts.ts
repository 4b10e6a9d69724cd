import { useLookup } from '#/core/load';
import { accountOperations } from '#/features/accounts/state/account';
import type { CardDebt, CardItem } from '#/features/accounts/state/records';
import { type CreditItem, isRepayable } from './card';

export type Owed = CardDebt;

/** What a credit card owes now. Of another card, or while the bank has not said it, nothing is known. */
export function useOwed(card?: Pick<CardItem, 'cardId' | 'cardType' | 'creditProductCode' | 'availableBalance'>) {
  const { cardId, availableBalance } = card ?? {};
  const wanted = !!card && isRepayable(card);
  const load = useLookup(wanted && cardId ? { cardId, availableBalance } : undefined, (asked) =>
    accountOperations.getContractBalance(asked.cardId),
  );
  return { owed: (load.data ?? undefined) as Owed | undefined, load };
}

/** The card's transactions of the last month, loaded once they are wanted. */
export function useCardHistory({ cardId, contractNumber }: CreditItem, wanted: boolean) {
  const load = useLookup(wanted ? cardId : undefined, () =>
    accountOperations.getCardHistory({ contractNoEncode: contractNumber, cardId }),
  );
  return { rows: load.data?.data?.history ?? [], load };
}
