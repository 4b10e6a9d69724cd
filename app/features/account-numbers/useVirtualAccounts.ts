import { type Load, useLookup } from '#/core/load';
import { fengshuiOperations, type VirtualAccountRecord } from './state/fengshui';

/** The virtual accounts of one account, as the bank knows them whenever the screen is looked at. */
export function useVirtualAccounts(acctNo?: string, known?: VirtualAccountRecord[]): Load<VirtualAccountRecord[]> {
  const found = useLookup(acctNo, (of) => fengshuiOperations.getVAByAcctNo({ acctNo: of }), { eachVisit: true });
  // An account without any has a list all the same, though the bank sends none.
  return { ...found, data: found.data === undefined ? known : (found.data ?? []) };
}
