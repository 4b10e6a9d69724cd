import { render, waitFor } from '@testing-library/react-native';
import { startServices } from '#/core/services';
import { Rooms } from './Rooms';

jest.mock('#/analytics/listeners', () => ({}));
jest.mock('#/core/services', () => ({ startServices: jest.fn() }));
jest.mock('#/core/boot', () => ({
  firstRoute: () => 'AuthCommon',
  prepare: jest.fn(async () => {
    const { configureStore } = jest.requireActual<typeof import('#/core/store')>('#/core/store');
    return configureStore(() => {});
  }),
}));
const { prepare } = jest.requireMock<{ prepare: jest.Mock }>('#/core/boot');

test('a phone that draws the app anew neither prepares it nor listens twice', async () => {
  const onReady = jest.fn();
  for (const times of [1, 2]) {
    const { unmount } = await render(<Rooms since={1} isOpen={false} onReady={onReady} />);
    await waitFor(() => expect(onReady).toHaveBeenCalledTimes(times));
    await unmount();
  }
  expect(startServices).toHaveBeenCalledTimes(1);
  expect(prepare).toHaveBeenCalledTimes(1);
});
