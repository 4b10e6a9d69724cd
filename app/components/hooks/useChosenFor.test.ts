import { act, renderHook } from '@testing-library/react-native';
import { useChosenFor } from './useChosenFor';

test('a choice ends with the value that it was made for', async () => {
  const { result, rerender } = await renderHook(({ bill }: { bill: string }) => useChosenFor(bill, ''), {
    initialProps: { bill: 'A' },
  });
  const [, chooseForA] = result.current;
  await act(async () => chooseForA('voucher'));
  expect(result.current[0]).toBe('voucher');
  await rerender({ bill: 'B' });
  expect(result.current[0]).toBe('');
  await act(async () => chooseForA('late'));
  expect(result.current[0]).toBe('');
  await rerender({ bill: 'A' });
  expect(result.current[0]).toBe('');
});
