import { keptIn, useLoad } from '#/core/load';
import { useSelector } from '#/core/store';
import { useEntered } from '#/flows/keptForms';
import { saveOperations } from './state/save';

/** The customer's accounts in dong, and the one that was chosen: the wished one or the first until then. */
export function useOwnAccounts(wished?: string) {
  const accounts = useSelector(({ save }) => save.account);
  const [picked, pick] = useEntered('account', wished);
  const load = keptIn(accounts, useLoad(saveOperations.getAcount));
  // A refreshed list refreshes the balance, not the choice.
  const account = accounts.find(({ acctNo }) => acctNo === picked) ?? accounts[0];
  return { accounts, account, pick, load };
}
