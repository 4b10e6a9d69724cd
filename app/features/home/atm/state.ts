import type { ApiMeta } from '#/core/api/types';
import { slice } from '#/core/slice';

/** A branch or an ATM. */
export type BranchLocation = {
  name?: string;
  /** Its address. */
  comments?: string;
  /** Degrees, as text. */
  latitude?: string | number;
  longitude?: string | number;
};

export type AtmState = {
  lstBranch: BranchLocation[];
  /** Where the customer is. */
  selectedBranch: { currLatitude?: number; currLongitude?: number };
  /** What the locator has asked for since it opened; answers to an earlier opening are dropped. */
  asked: ApiMeta[];
};

const initial: AtmState = { lstBranch: [], selectedBranch: {}, asked: [] };

export const atm = slice(
  'atm',
  initial,
  {
    getAllBranchesAgencies: {
      type: 'GET_BRANCH_AGENCY',
      request: 'getMarker',
      takes: ({ asked }, { meta }) => ({ asked: [...asked, meta!] }),
      keeps: ({ asked, lstBranch }, { meta, payload }) =>
        asked.includes(meta!) ? { lstBranch: [...lstBranch, ...((payload ?? []) as BranchLocation[])] } : {},
    },
    clearBank: { type: 'CLEAR_BANK', takes: () => ({ lstBranch: [], asked: [] }) },
    selectBranch: { type: 'SELECT_BRANCH', takes: 'selectedBranch' },
  },
  // Where the bank is has nothing to do with who is signed in.
  {},
  { outlivesSignOut: true },
);

export const atmOperations = atm.operations;
