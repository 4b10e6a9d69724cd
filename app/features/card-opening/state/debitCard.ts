import { slice } from '#/core/slice';
import type { PaymentAccount, Prepared } from '#/features/accounts/state/records';
import type { CardHolder, CardProduct, NewCard } from '../records';

const initial = {
  /** What can be linked to the account that was asked for. */
  listCardProduct: null as CardProduct[] | null,
  initCardDebit: null as CardHolder | null,
  /** For somebody whose account has only just been opened. */
  initCardDebitFromCasaComplete: null as { selectedAcc?: PaymentAccount; saleCode?: string } | null,
  prepareCardDebit: null as Prepared | null,
  completeCardDebit: null as NewCard | null,
};

const EDGE = { usingEdge: true } as const;

export const debitCardV2 = slice('debit-card-v2', initial, {
  validateOpenDebitCard: {
    type: 'VALIDATE_OPEN_DEBIT_CARD',
    request: 'validateOpenDebitCard',
    flags: { ...EDGE, method: 'GET' },
  },
  getListCardProduct: {
    type: 'LIST_CARD_PRODUCT',
    request: 'getListProduct',
    flags: EDGE,
    keeps: 'listCardProduct',
  },
  initCardProductCasa: {
    type: 'INIT_CARD_DEBIT_FROM_CASA',
    request: 'initCardDebitFromCasa',
    flags: EDGE,
    keeps: 'initCardDebitFromCasaComplete',
  },
  initCardProduct: { type: 'INIT_CARD_DEBIT', request: 'initCardDebit', flags: EDGE, keeps: 'initCardDebit' },
  prepareCardProduct: {
    type: 'PREPARE_CARD_DEBIT',
    request: 'prepareCardDebit',
    flags: EDGE,
    keeps: 'prepareCardDebit',
  },
  completeCardProduct: {
    type: 'COMPLETE_CARD_DEBIT',
    request: 'completeCardDebit',
    flags: EDGE,
    keeps: 'completeCardDebit',
  },
});

export const { operations: debitCardOperations } = debitCardV2;
