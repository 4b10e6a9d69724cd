import { act, renderHook } from '@testing-library/react-native';
import type { AnyAction, ApiAction, Body } from '#/core/api/types';
import type { RootState } from '#/core/store';
import { balanceList, useNotices } from './lists';
import { notification } from './state';

const PAGE = 3;
const mockBank = [8, 7, 6, 5, 4, 3, 2, 1];
const mockPhone = { notification: notification.initial } as RootState;
const mockTell = (action: AnyAction) => {
  mockPhone.notification = notification.reducer(mockPhone.notification, action);
};
const mockAsk = async ({ type, meta }: ApiAction) => {
  if (type.includes('DELETE')) return { ok: false };
  const first = (Number((meta.body as Body).page) - 1) * PAGE;
  const payload = mockBank.slice(first, first + PAGE).map((id) => ({ id }));
  mockTell({ type, meta });
  mockTell({ type: `${type}_COMPLETED`, meta, payload });
  return { ok: true, data: payload };
};
jest.mock('#/core/ask', () => ({ useAsk: () => [mockAsk, false] }));
jest.mock('#/core/store', () => ({
  getState: () => mockPhone,
  dispatch: (action: AnyAction) => mockTell(action),
  useSelector: (read: (state: RootState) => unknown) => read(mockPhone),
}));

test('the oldest notice is reached although a new one comes on the way', async () => {
  const question = {};
  const { result, rerender } = await renderHook(() => useNotices(balanceList, question));
  mockBank.unshift(9);
  for (let times = 0; times < 3; times++) {
    await act(() => result.current.loadMore());
    await rerender(undefined);
  }
  expect(result.current.from.data?.map(({ id }) => id)).toEqual([8, 7, 6, 5, 4, 3, 2, 1]);
});

test('what the bank has not deleted is there again', async () => {
  const question = {};
  const { result, rerender } = await renderHook(() => useNotices(balanceList, question));
  const before = result.current.from.data;
  await act(() => result.current.select(before![0]!));
  await act(async () => result.current.removeSelected());
  await rerender(undefined);
  expect(result.current.from.data).toEqual(before);
});
