import type { Store } from 'redux';
import { appOperations } from './application/state';
import { house, type RouteName } from './house';
import { registerDevice } from './registerDevice';
import { storeService } from './storage/storeService';
import { configureStore, dispatch, getState, type RootState } from './store';
import { userOperations } from './user/state';

export type Boot = { store: Store<RootState>; firstRoute: RouteName };

export const firstRouteOf = ({ showIntro, isLogin }: { showIntro: boolean; isLogin: boolean }): RouteName =>
  showIntro ? 'Welcome' : isLogin ? 'MainScreen' : 'LoginScreen';

/** Earlier versions kept the name only with the customer's record. Sealing it is dear, so that is done once. */
async function keepUserName(name: string) {
  if ((await storeService.getUserName()) === name) return;
  await Promise.all([storeService.setUserName(name), storeService.setUserNameOrMobile(name)]);
}

/** Brings back what the phone keeps, locks it and chooses the first screen. */
export async function prepare(): Promise<Boot> {
  const store = await new Promise<Store<RootState>>((resolve) => {
    const created = configureStore(() => created.then(resolve));
  });
  const former = await storeService.migrate();
  if (former?.activeCode) dispatch(userOperations.setUserInfo(former));

  const { application, user } = getState();
  // A safe can outlive the app: without its customer nothing in it is anybody's.
  if (!user.userName && !user.activeCode) void storeService.clear();
  // Earlier versions kept the code with the customer's record.
  if (user.activeCode) void storeService.setActiveCode(user.activeCode);
  const activeCode = user.userName && !user.activeCode && (await storeService.getActiveCode());
  if (activeCode) dispatch(userOperations.restoreActiveCode(activeCode));
  if (user.userName) void keepUserName(user.userName);
  // Every run starts locked: whoever holds the phone signs in first.
  dispatch(appOperations.logout());
  dispatch(appOperations.updateLanguage(application.language));
  dispatch(appOperations.getPublicKey());

  const firstRoute = firstRouteOf(application);
  // For a signed-in customer the main screen keeps the bank informed.
  if (firstRoute !== 'MainScreen') registerDevice().catch(() => {});
  if (process.env.EXPO_PUBLIC_DEV_DOOR) void import('./devDoor').then(({ devDoor }) => devDoor());
  return { store, firstRoute: house.routeOf(firstRoute) ? firstRoute : 'LoginScreen' };
}
