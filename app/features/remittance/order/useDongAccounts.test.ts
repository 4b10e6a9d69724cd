/*
 * Renders the hook against a stubbed store and a stubbed request, then resets the slice and
 * expects the account to be there still.
 */
import { renderHook } from '@testing-library/react-native';
import type { ApiAction } from '#/core/api/types';
import type { RootState } from '#/core/store';
import { ttr, ttrOperations } from '../state';
import { useDongAccounts } from './useDongAccounts';

/**
 * The `mock` prefix is needed: Jest lifts `jest.mock` above the other code and lets its factories
 * refer only to outside variables named so.
 */
const mockPhone = { ttr: ttr.initial } as RootState;
/**
 * Runs the answer through the real reducer and also returns it, as a request would.
 */
const mockAsk = async ({ type, meta }: ApiAction) => {
  const payload = [{ acctNo: '1', acctType: 'CA', currencyCode: 'VND' }];
  mockPhone.ttr = ttr.reducer(mockPhone.ttr, { type: `${type}_COMPLETED`, meta, payload });
  return { ok: true, data: payload };
};
jest.mock('#/core/ask', () => ({ useAsk: () => [mockAsk, false] }));
jest.mock('#/core/store', () => ({ useSelector: (read: (state: RootState) => unknown) => read(mockPhone) }));

test('an order keeps its accounts when a file that was opened over it is closed', async () => {
  const { result, rerender } = await renderHook(() => useDongAccounts());
  mockPhone.ttr = ttr.reducer(mockPhone.ttr, ttrOperations.reset());
  await rerender(undefined);
  expect(result.current.accounts).toHaveLength(1);
});
