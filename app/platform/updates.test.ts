import * as Updates from 'expo-updates';
import { AppState, type AppStateStatus } from 'react-native';
import { keepUpdated, restartOnlyWhen } from './updates';

jest.mock('expo-updates', () => ({
  isEnabled: true,
  checkForUpdateAsync: jest.fn(async () => ({ isAvailable: true })),
  fetchUpdateAsync: jest.fn(async () => ({ isNew: true })),
  reloadAsync: jest.fn(async () => {}),
}));

test('a downloaded build starts at a return at which the customer is in the middle of nothing', async () => {
  let tell: (state: AppStateStatus) => void = () => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, hear) => {
    tell = hear as typeof tell;
    return { remove() {} } as never;
  });
  const passes = async (...states: AppStateStatus[]) => {
    for (const state of states) tell(state);
    await new Promise(process.nextTick);
  };
  let isPaying = true;
  restartOnlyWhen(() => !isPaying);
  keepUpdated();
  await passes('background', 'active');
  expect(Updates.fetchUpdateAsync).toHaveBeenCalledTimes(1);
  await passes('background', 'active');
  isPaying = false;
  await passes('inactive', 'active');
  expect(Updates.reloadAsync).not.toHaveBeenCalled();
  await passes('background', 'active');
  expect(Updates.reloadAsync).toHaveBeenCalledTimes(1);
});
