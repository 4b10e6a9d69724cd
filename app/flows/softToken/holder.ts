import { askBank } from '#/core/ask';
import { getState } from '#/core/store';
import { isSetUp } from './engine';
import { ACTIVE, softTokenOperations } from './state';

const PATIENCE = 5000;

/** The bank's last word; without one, what the phone holds counts. */
export const isElsewhere = (status?: string) => Boolean(status) && status !== ACTIVE;

/**
 * Whether this phone holds the soft token. Another phone may have taken it over, or its PIN may have been renewed there:
 * with the bank's answer the phone has the present PIN.
 */
export async function holdsSoftToken(): Promise<boolean> {
  if (!(await isSetUp())) return false;
  const { activeCode } = getState().user;
  const quietly = { hideError: true, timeoutForRequest: PATIENCE };
  const told = await askBank(softTokenOperations.getSoftTokenInfo({ activeCode }, quietly), { tellsTimeout: true });
  return !told.ok || !isElsewhere(told.data?.data?.status);
}
