/*
 * Checks that a change made through a form that is gone reaches the form now open for the same
 * order, and leaves another order's form alone.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useQuestion } from './useQuestion';

const paper = { type: 'pdf', file: { uuid: '1', fileName: 'a.pdf' } } as const;

test('what was asked for before a lock arrives in the form that the customer has opened since', async () => {
  const before = await renderHook(() => useQuestion('RM1'));
  await act(async () => before.result.current.change({ remark: 'Đổi tên' }));
  // Kept from the first form and called after its unmount, as a late answer would do.
  const { change } = before.result.current;
  await before.unmount();
  const { result } = await renderHook(() => useQuestion('RM1'));
  const { result: other } = await renderHook(() => useQuestion('RM2'));
  await act(async () => change({ images: [paper], requestCode: 'TS1' }));
  // The remark survives because change merges into the kept draft.
  expect(result.current.state).toEqual({ remark: 'Đổi tên', images: [paper], requestCode: 'TS1' });
  expect(other.current.state.images).toHaveLength(0);
});
