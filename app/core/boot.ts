import type { Store } from 'redux';
import { appOperations } from './application/state';
import type { RouteName } from './house';
import { registerDevice } from './registerDevice';
import { askAgain } from './storage/askAgain';
import type { FormerUser } from './storage/migrate';
import { storeService } from './storage/storeService';
import { configureStore, dispatch, getState, type RootState, untilStored } from './store';
import { spoken } from './translator';
import { userOperations } from './user/state';

/** The screen on which a customer of this phone begins. */
export function firstRoute(): RouteName {
  const { showIntro, isLogin } = getState().application;
  return showIntro ? 'Welcome' : isLogin ? 'MainScreen' : 'LoginScreen';
}

/** Earlier versions kept the name only with the customer's record. Sealing it is dear, so that is done once. */
async function keepUserName(name: string) {
  if ((await storeService.getUserName()) === name) return;
  await Promise.all([storeService.setUserName(name), storeService.setUserNameOrMobile(name)]);
}

/** Tells the bank that this is the customer's phone. A safe that could not be read at the start is asked when it counts. */
export async function getActiveCode() {
  const { activeCode } = getState().user;
  const known = activeCode || (await storeService.getActiveCode());
  if (known && !activeCode) dispatch(userOperations.restoreActiveCode(known));
  return known;
}

function takeOver(former: FormerUser) {
  if (!former.activeCode) return;
  dispatch(userOperations.setUserInfo(former));
  return untilStored();
}

const TRIES = 3;

/** Brings back what the phone keeps, and locks it. */
export async function prepare(): Promise<Store<RootState>> {
  const store = await new Promise<Store<RootState>>((resolve) => {
    const created = configureStore(() => created.then(resolve));
  });
  // Whoever is known by now has keys of their own, which those of an earlier version would replace.
  const isUnread =
    !getState().user.userName &&
    (await askAgain(() => storeService.migrate(takeOver), TRIES).then(
      () => false,
      () => true,
    ));

  const { application, user } = getState();
  // A safe can outlive the app: without its customer nothing in it is anybody's.
  if (!user.userName && !user.activeCode && !isUnread) void storeService.clear();
  void storeService.dropLeftovers(!isUnread);
  // Earlier versions kept the code with the customer's record.
  if (user.activeCode) void storeService.setActiveCode(user.activeCode);
  if (user.userName) {
    await getActiveCode().catch(() => {});
    void keepUserName(user.userName);
  }
  // Every run starts locked: whoever holds the phone signs in first.
  dispatch(appOperations.logout());
  dispatch(appOperations.updateLanguage(spoken(application.language)));
  dispatch(appOperations.getPublicKey());

  // For a signed-in customer the main screen keeps the bank informed.
  if (firstRoute() !== 'MainScreen') registerDevice().catch(() => {});
  if (process.env.EXPO_PUBLIC_DEV_DOOR) void import('./devDoor').then(({ devDoor }) => devDoor());
  return store;
}
