import type { AnyAction } from '#/core/api/types';
import type { CardHistoryTransaction, HistoryTransaction } from './records';

/** The last history answer of every account and card, by its number. */
export type AccountHistoryState = {
  readonly [accountOrCard: string]: readonly (HistoryTransaction | CardHistoryTransaction)[] | undefined;
};

type Answer = { accNo?: string; cardNo?: string; history?: HistoryTransaction[] };

const initial: AccountHistoryState = {};

function reducer(state: AccountHistoryState = initial, { type, payload }: AnyAction): AccountHistoryState {
  const keep = (answer?: Answer | null) => {
    const number = answer?.accNo ?? answer?.cardNo;
    return number ? { ...state, [number]: answer?.history ?? [] } : state;
  };
  switch (type) {
    case 'account/HISTORY_BY_ACCOUNT_COMPLETED':
    case 'account/ADVANCED_SEARCH_COMPLETED':
      return keep(payload as Answer);
    case 'account/GET_HISTORY_CREDIT_CARD_COMPLETED':
      return keep((payload as { data?: Answer } | null)?.data);
    case 'application/REACTIVE':
      return initial;
    default:
      return state;
  }
}

export const accountHistory = { reducer, initial, hears: ['account/HISTORY_BY_ACCOUNT_COMPLETED'] };
