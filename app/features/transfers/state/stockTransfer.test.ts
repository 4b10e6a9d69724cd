/*
 * Feeds hand-built action lists to the stock transfer reducer and checks when the holder of a
 * securities account is kept. Answers are copies of the asking action with a new type and payload,
 * so the body that was asked comes back with them.
 */
import type { AnyAction, ApiAction } from '#/core/api/types';
import { transferStockOperations as ops, stocktransfer } from './stockTransfer';

const after = (...actions: object[]) =>
  actions.reduce(
    (state, action) => stocktransfer.reducer(state as typeof stocktransfer.initial, action as AnyAction),
    stocktransfer.initial,
  ) as typeof stocktransfer.initial;
const said = (action: ApiAction, how: 'COMPLETED' | 'FAILED', payload: unknown) => ({
  ...action,
  type: `${action.type}_${how}`,
  payload,
});

test('only the account that was asked for last has a holder', () => {
  const [atA, atB] = ['A', 'B'].map((stockCode) => ops.getBenefit({ stockCode, stockAcc: '123' })) as [
    ApiAction,
    ApiAction,
  ];
  const found = said(atA, 'COMPLETED', { customername: 'AN' });
  expect(after(atA, found).benefitAcc).toEqual({ customername: 'AN' });
  // B was asked after A, so benefitOf is about B and A's answer is dropped.
  expect(after(atA, atB, found).benefitAcc).toBeNull();
  expect(after(atA, found, atB).benefitAcc).toBeNull();
  expect(after(atA, ops.resetBenefit(), found).benefitAcc).toBeNull();
});
