import { keptIn, useLoad } from '#/core/load';
import { useSelector } from '#/core/store';
import { useEntered } from '#/flows/keptForms';
import { useShownAccount } from '#/flows/useShownAccount';
import { saveOperations } from './state/save';

/** The customer's accounts in dong, and the one that was chosen: the wished one or the first until then. */
export function useOwnAccounts(wished?: string) {
  const accounts = useSelector(({ save }) => save.account);
  const [picked, pick] = useEntered('account', wished);
  const load = keptIn(accounts, useLoad(saveOperations.getAcount));
  return { accounts, account: useShownAccount(accounts, picked), pick, load };
}
