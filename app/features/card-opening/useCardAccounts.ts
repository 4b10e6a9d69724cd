import { useAsk } from '#/core/ask';
import { getState, useSelector } from '#/core/store';
import { accountOperations } from '#/features/accounts/state/account';
import { isLinkable } from '#/features/cards/card';

/** The accounts that a card can draw on. Whether there are none, only the bank's answer tells: `load` brings it. */
export function useCardAccounts() {
  const accounts = useSelector(({ account }) => account.accountPayment).filter(isLinkable);
  const [ask, loading] = useAsk();
  const load = async () => {
    const { ok } = await ask(accountOperations.getAcountList(), { repeatable: true });
    return ok ? getState().account.accountPayment.filter(isLinkable) : undefined;
  };
  return { accounts, load, loading };
}
