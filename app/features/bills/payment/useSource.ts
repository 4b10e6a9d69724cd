import { useEffect } from 'react';
import { useAsk } from '#/core/ask';
import { getState, useSelector } from '#/core/store';
import { creditItem } from '#/features/accounts/holdings';
import { accountOperations } from '#/features/accounts/state/account';
import { usePayingAccount } from '#/features/bills/usePayingAccount';
import { useEntered } from '#/flows/keptForms';
import { productOperations } from '../state/product';

/** What pays a bill: one of the customer's accounts or, where the supplier takes them, a credit card. */
export function useSource(takesCards = false) {
  const paying = usePayingAccount();
  const [ask] = useAsk();
  const listCards = () => accountOperations.getListCardNew({ cifNo: getState().user.cifNo ?? '' });
  const held = useSelector(({ account }) => account.cardList);
  const [cardId, pickCardId] = useEntered<string | undefined>('card', undefined);
  useEffect(() => {
    if (takesCards) void ask(listCards(), { repeatable: true });
  }, [takesCards]);

  const cards = takesCards
    ? held.filter(({ cardType, status }) => cardType === 'C' && status === 'Card OK').map(creditItem)
    : [];
  const card = cards.find((one) => one.cardId === cardId);
  // A card that was chosen and is gone leaves the question open: no account steps in for it.
  const account = cardId ? undefined : paying.account;
  return {
    accounts: paying.accounts,
    load: paying.load,
    cards,
    card,
    account,
    source: card ?? account,
    /** Asks for what stands in the form anew. */
    listAgain: () => (card ? listCards() : productOperations.getAccount()),
    pickAccountNo: (acctNo: string) => {
      pickCardId(undefined);
      paying.pickAccountNo(acctNo);
    },
    pickCard: (picked: { cardId: string }) => pickCardId(picked.cardId),
  };
}
