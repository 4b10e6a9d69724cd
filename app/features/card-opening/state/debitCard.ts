import { answer, slice, unanswered } from '#/core/slice';
import type { PaymentAccount, Prepared } from '#/features/accounts/state/records';
import type { CardHolder, CardProduct, IssuedCard } from '../records';

/** For somebody whose account has only just been opened. */
type FirstCard = { selectedAcc?: PaymentAccount; saleCode?: string | number };

const EDGE = { usingEdge: true } as const;

export const debitCardV2 = slice(
  'debit-card-v2',
  {
    ...unanswered('listCardProduct', 'initCardDebit', 'initCardDebitFromCasaComplete'),
    ...unanswered('prepareCardDebit', 'completeCardDebit'),
  },
  {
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
      gives: answer<CardProduct[]>(),
    },
    initCardProductCasa: {
      type: 'INIT_CARD_DEBIT_FROM_CASA',
      request: 'initCardDebitFromCasa',
      flags: EDGE,
      keeps: 'initCardDebitFromCasaComplete',
      gives: answer<FirstCard>(),
    },
    initCardProduct: {
      type: 'INIT_CARD_DEBIT',
      request: 'initCardDebit',
      flags: EDGE,
      keeps: 'initCardDebit',
      gives: answer<CardHolder>(),
      needs: 'fullName',
    },
    prepareCardProduct: {
      type: 'PREPARE_CARD_DEBIT',
      request: 'prepareCardDebit',
      flags: EDGE,
      keeps: 'prepareCardDebit',
      gives: answer<Prepared>(),
      needs: 'tokenTransaction',
    },
    completeCardProduct: {
      type: 'COMPLETE_CARD_DEBIT',
      request: 'completeCardDebit',
      flags: EDGE,
      keeps: 'completeCardDebit',
      gives: answer<IssuedCard>(),
    },
  },
);

export const { operations: debitCardOperations } = debitCardV2;
