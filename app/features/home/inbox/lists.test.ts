import { act, renderHook } from '@testing-library/react-native';
import type { ApiAction, Body } from '#/core/api/types';
import type { RootState } from '#/core/store';
import { balanceList, useNotices } from './lists';
import { notification } from './state';

const PAGE = 3;
const mockBank = [8, 7, 6, 5, 4, 3, 2, 1];
const mockPhone = { notification: notification.initial } as RootState;
const mockAsk = async ({ type, meta }: ApiAction) => {
  const first = (Number((meta.body as Body).page) - 1) * PAGE;
  const payload = mockBank.slice(first, first + PAGE).map((id) => ({ id }));
  for (const action of [
    { type, meta },
    { type: `${type}_COMPLETED`, meta, payload },
  ])
    mockPhone.notification = notification.reducer(mockPhone.notification, action);
  return { ok: true, data: payload };
};
jest.mock('#/core/ask', () => ({ useAsk: () => [mockAsk, false] }));
jest.mock('#/core/store', () => ({
  getState: () => mockPhone,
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
