import { act, renderHook } from '@testing-library/react-native';
import { useBalanceNotices } from './useBalanceNotices';

const mockRetry = jest.fn();
jest.mock('./lists', () => ({ useNotices: () => ({ from: { retry: mockRetry } }) }));
jest.mock('#/core/store', () => ({ useSelector: () => '' }));

test('the list is asked for anew also when the days that were searched for are the usual ones', async () => {
  const { result } = await renderHook(() => useBalanceNotices());
  for (const step of ['refresh', 'search', 'refresh'] as const) await act(async () => result.current[step]());
  expect(mockRetry).toHaveBeenCalledTimes(3);
});
