import { getState } from '#/core/store';

/** Either field may hold it. */
export function customerNumber(): string {
  const { cifNo, cif = '' } = getState().user;
  return cifNo || cif;
}
