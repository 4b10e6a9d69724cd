import { render } from '@testing-library/react-native';
import { eventBus } from '#/core/eventBus';
import { ActionCarousel } from './ActionCarousel';

test('the waiting window goes with the screen that asked for it', async () => {
  let isWaiting = false;
  eventBus.on('user_loading', (asked: { isLoading: boolean }) => {
    isWaiting = asked.isLoading;
  });
  const { unmount } = await render(<ActionCarousel loading data={[]} onAction={() => {}} />);
  expect(isWaiting).toBe(true);
  await unmount();
  expect(isWaiting).toBe(false);
});
