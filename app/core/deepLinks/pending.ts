import type { Route } from '@react-navigation/native';
import shared, { DEEPLINK_DATA, type DeeplinkEntry } from './tables';

const state = shared.DEEPLINK_DATA;
type HeldRoute = Pick<Route<string>, 'name'> & { key?: string };

let lastKey = '';
let held: readonly HeldRoute[] = [];

/** The last link's flow is that of the link before it. */
export let isDeeplinkSameDomain = false;
/** The last link waits for the customer to sign in on this phone. */
export let isDeeplinkWithLoginFlow = false;

/** Whether a link is on its way. A screen that goes on with it takes it over by asking; others ask with false. */
export function isComingDeeplink(consume = true) {
  const coming = state.prefixDeepLink !== '';
  if (consume) resetPrefixDeeplink();
  return coming;
}

/** Lets the next screen of the walk find the link again. */
export function reInitPrefixDeeplink() {
  state.prefixDeepLink = lastKey;
}

export function resetPrefixDeeplink() {
  state.prefixDeepLink = '';
}

const TABS: Record<string, string> = {
  Quilla: 'AccountScreen',
  NiceNumber: 'AccountScreen',
  AccountScreen: 'AccountScreen',
  InviteFriends: 'Loyalty',
  QZBPlus: 'Loyalty',
  QZBRewardsScreen: 'Loyalty',
  MyVoucher: 'Loyalty',
  Topup: 'ProductScreen',
  FDOnline: 'ProductScreen',
  CDOnline: 'ProductScreen',
  CDMenuService: 'ProductScreen',
  CDRegister: 'ProductScreen',
  CardMenu: 'ProductScreen',
  CardOpen: 'ProductScreen',
  CCRegister: 'ProductScreen',
  IntroGooglePay: 'ProductScreen',
  IntroduceApplePay: 'ProductScreen',
  OnboardingUpdateInfo2345: 'ProductScreen',
  TransferStock: 'ProductScreen',
  InsurancePayment: 'ProductScreen',
  InternationalTransfer: 'ProductScreen',
  VOXA: 'HomeScreen',
  Onboarding: 'HomeScreen',
  SettingFunction: 'SettingScreen',
};
const BILLS_OF_SERVICES_TAB = [9, 10, 11, 14, 15, 16, 17, 18, 19, 20, 21, 22, 23, 24];

/** The tab on which the walk to an entry begins. */
function tabOf({ deeplinkFlow, INDEX = -1 }: DeeplinkEntry): { initScreen?: string } {
  const initScreen =
    deeplinkFlow === 'Billing' && BILLS_OF_SERVICES_TAB.includes(INDEX) ? 'ProductScreen' : TABS[deeplinkFlow];
  return initScreen ? { initScreen } : {};
}

/** A voucher's link carries the voucher in its key. */
function entryOf(key: string): DeeplinkEntry | undefined {
  if (Object.hasOwn(DEEPLINK_DATA, key)) return DEEPLINK_DATA[key];
  const voucherId = /^voucher_([A-Za-z0-9]+)$/.exec(key)?.[1];
  return voucherId ? { ...DEEPLINK_DATA.voucherdetail!, voucherId } : undefined;
}

/** Makes a key the link that is on its way, and says which screen begins its walk. An unknown key leaves none on its way. */
export function beginWalk(key: string, isLocked: boolean) {
  let entry = entryOf(key);
  if (!entry) return resetPrefixDeeplink();
  const { deeplinkFlow } = entry;
  isDeeplinkSameDomain = deeplinkFlow === state.deeplinkData.deeplinkFlow;
  const opensAccount = deeplinkFlow === 'Onboarding' && isLocked;
  if (deeplinkFlow === 'Onboarding') entry = { ...entry, SCREEN_NAME: opensAccount ? 'NewEkyc' : 'MainScreen' };
  lastKey = key;
  state.prefixDeepLink = key;
  state.deeplinkData = entry;
  isDeeplinkWithLoginFlow = false;
  // The walk's own first step is not the customer going back.
  held = [];
  return { screen: entry.SCREEN_NAME, params: opensAccount ? {} : tabOf(entry) };
}

export function waitForSignIn() {
  isDeeplinkWithLoginFlow = true;
}

/** The shell's tab for a customer who has just signed in to follow a link. */
export const tabAfterSignIn = () => (isDeeplinkWithLoginFlow ? tabOf(state.deeplinkData) : {});

/** Going back ends a link's walk; the steps of a first sign-in and its end do not. */
export function onScreenChange(routes: readonly HeldRoute[]) {
  const wentBack = routes.length < held.length;
  const has = (name: string) => routes.some((route) => route.name === name);
  if (isDeeplinkWithLoginFlow) {
    if (has('MainScreen')) isDeeplinkWithLoginFlow = false;
    else if (wentBack && !has('LoginScreen') && held.some(({ key }) => key === routes.at(-1)?.key)) {
      isDeeplinkWithLoginFlow = false;
      resetPrefixDeeplink();
    }
  } else if (wentBack) {
    if (isDeeplinkSameDomain) return;
    resetPrefixDeeplink();
  }
  held = routes;
}
