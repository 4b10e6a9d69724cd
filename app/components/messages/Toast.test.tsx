import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Toast, type ToastHandle } from './Toast';

jest.useFakeTimers();

test.each([3000, 3200])('a message that comes while the one before goes, after %p ms, stays', async (after) => {
  const toast = createRef<ToastHandle>();
  await render(<Toast ref={toast} />);
  await act(() => toast.current?.show('Một'));
  if (after > 3000) await act(() => jest.advanceTimersByTime(3000));
  await act(() => {
    toast.current?.show('Hai');
    jest.advanceTimersByTime(after > 3000 ? 200 : 3000);
  });
  await act(() => jest.advanceTimersByTime(1000));
  expect(screen.getByText('Hai')).toBeOnTheScreen();
});
