import { keptIn, useLoad } from '#/core/load';
import { useSelector } from '#/core/store';
import { useEntered } from '#/flows/keptForms';
import { useShownAccount } from '#/flows/useShownAccount';
import { productOperations } from './state/product';

type Settings = {
  /** The bank also lists sleeping and matured accounts, which some payments may not use. */
  onlyActive?: boolean;
};

/** The account that pays. Only the balance follows a refreshed list: the customer's choice stays. */
export function usePayingAccount({ onlyActive }: Settings = {}) {
  const listed = useSelector(({ product }) => product.account);
  const wished = useSelector(({ product }) => product.defaultAccountNumber);
  const [picked, pickAccountNo] = useEntered<string | undefined>('account', undefined);
  const load = keptIn(listed, useLoad(productOperations.getAccount));
  const accounts = onlyActive ? listed.filter(({ status }) => status === 'ACTV') : listed;
  const account = useShownAccount(accounts, picked ?? wished);
  return { accounts, account, pickAccountNo, load };
}
