import { act, renderHook } from '@testing-library/react-native';
import { useBalanceNotices } from './useBalanceNotices';

const mockRetry = jest.fn();
const mockQuestion = jest.fn();
jest.mock('./lists', () => ({
  useNotices: (_: unknown, question: object) => {
    mockQuestion(JSON.stringify(question));
    return { from: { retry: mockRetry } };
  },
}));
jest.mock('#/core/store', () => ({ useSelector: () => '' }));

test('each refresh and search asks anew, once, be it about the same days', async () => {
  const { result } = await renderHook(() => useBalanceNotices());
  const question = () => mockQuestion.mock.lastCall?.[0];
  for (const step of ['refresh', 'search', 'search', 'refresh', 'refresh'] as const) {
    const before = question();
    mockRetry.mockClear();
    await act(async () => result.current[step]());
    // A new question is asked by itself.
    expect(mockRetry.mock.calls.length + Number(question() !== before)).toBe(1);
  }
});
