import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { NOT_ACTIVATED } from '#/core/api/refusals';
import type { ApiAction, Body, Failure } from '#/core/api/types';
import { askBank, forgetUnheard, inView } from '#/core/ask';
import { firstRoute, getActiveCode } from '#/core/boot';
import { ActionDecree, FlowDecree } from '#/core/constants';
import { resetPrefixDeeplink } from '#/core/deepLinks/pending';
import { getPreviousScreenName, navigate, pop, push, type RouteName, replace, resetTo } from '#/core/navigation';
import { setDeeplinkFromNotification } from '#/core/push/support';
import { storeService } from '#/core/storage/storeService';
import { dispatch, getState, useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { userOperations } from '#/core/user/state';
import { Utils } from '#/core/utils';
import { accountBTOperations } from '#/features/accounts/state/accountBT';
import { appVersion, uniqueId, vendorId } from '#/platform/device';
import { logSignIn, type SignInMethod } from './signInEvents';
import { type AuthUserResponse, loginOperations } from './state';

export type AuthScreenParams = {
  /** Where to go afterwards; without it the screen closes and the one underneath goes on. */
  name?: RouteName;
  callback?: () => void;
  isSetting?: boolean;
  /** The protected screen that the customer wanted to see, and what it was to be opened with. */
  nextSceen?: string;
  nextParams?: object;
  /** Shortcuts of the home that go on after the sign-in. */
  homeNew?: string;
  homePayment?: unknown;
  marketPlace?: boolean;
};

export type SignInRoute = { name: string; params?: AuthScreenParams };

/** Whoever turns back at the door does not want what the link or notice had opened. */
export function turnBack() {
  dropLink();
  // It may have stood in the place of an end that nobody has read.
  const { unheard } = getState().application;
  if (unheard) Utils.showAlertClose(unheard, () => forgetUnheard(unheard));
  if (getPreviousScreenName()) pop();
  else resetTo(firstRoute());
}
export function dropLink() {
  setDeeplinkFromNotification(false);
  resetPrefixDeeplink();
}

const TABS = ['AccountScreen', 'ProductScreen', 'Loyalty'];

/** What every sign-in tells the bank of this phone. */
export const aboutPhone = async () => ({ uiid: uniqueId(), vendorId: await vendorId(), version: appVersion });

/** The name that the customer signed in with on this phone; the bank is asked when the phone has lost it. */
export async function resolveSignInName(): Promise<string> {
  const { userName, userNameMobile } = getState().user ?? {};
  const known =
    (await storeService.getUserName()) || userName || (await storeService.getUserNameOrMobile()) || userNameMobile;
  if (known) return known;
  await askBank(userOperations.getInfoUser(undefined, { hideError: true }), { repeatable: true });
  return getState().user.userNameMobile ?? '';
}

const offerFirstSignIn = ({ message }: Failure) =>
  Utils.showActionAlert({
    message,
    actionTex1: t('login.from_start'),
    action1: async () => push('LoginScreen', { userName: await resolveSignInName() }),
    actionTex2: t('action.action_close'),
  });

function goOn({ nextSceen, nextParams, homeNew, homePayment, marketPlace, name, callback }: AuthScreenParams) {
  if (nextSceen && nextSceen !== 'AuthByPin') replace(nextSceen as 'MainScreen', nextParams);
  else if (homeNew) navigate('HomeScreen', { clickedButton: homeNew });
  else if (homePayment) navigate('HomeScreen', { clickedButtonPayment: homePayment });
  else if (marketPlace) navigate('HomeScreen', { clickedButtonMarketPlace: marketPlace });
  else if (name) replace(name);
  else pop();
  callback?.();
}

/** What one way to sign in adds to the request; nothing when it cannot be used now. */
type Way = (body: Body) => Promise<ApiAction<AuthUserResponse | null> | undefined>;

/** A way that proves itself with the customer's name. */
export const named =
  (make: (body: Body) => ReturnType<typeof loginOperations.authUser>): Way =>
  async (body) => {
    const userNameOrMobile = await resolveSignInName();
    if (userNameOrMobile) return make({ ...body, userNameOrMobile });
    Utils.toast(t('login.no_name'));
  };

/**
 * Brings the remembered customer back into the session, by whatever way. Where the sign-in stands in for a protected
 * screen, unlocking alone shows that screen again; as a route of its own it leads on to where the customer was going.
 */
export function useSignInAgain({ name, params = {} }: SignInRoute, sayRefusal: (failure: Failure) => void) {
  const standsIn = name !== 'AuthScreen' && name !== 'AuthByPin';
  const [busy, setBusy] = useState(false);
  const [opened] = useState(Date.now);
  const firstKey = useRef(0);
  const open = useRef(true);
  const place = use(NavigationContext);
  const running = useRef(false);
  /** The sign-in that waits for the customer's consent, so that nothing has to be typed again. */
  const waiting = useRef<[SignInMethod, Way]>(undefined);
  const consent = useSelector(({ accountBT }) => accountBT.isConfirmDecree);

  useEffect(() => {
    open.current = true;
    return () => {
      open.current = false;
      waiting.current = undefined;
    };
  }, []);

  const log = (method: SignInMethod, failure?: unknown) =>
    logSignIn(method, method === 'biometric' ? opened : firstKey.current, standsIn, failure);

  async function attempt(method: SignInMethod, way: Way, isConfirmDecree: string) {
    const activeCode = await getActiveCode();
    const action = await way({ activeCode, ...(await aboutPhone()), isCheckDecree: true, isConfirmDecree });
    if (!action) return false;
    const outcome = await askBank(action, { repeatable: true, tellsRefusal: true });
    const wantsConsent = !outcome.ok && outcome.failure.code === 'decreeConfirm';
    if (!wantsConsent) log(method, outcome.ok ? undefined : outcome.failure);
    // Whoever reads a notice by now goes on when they are back.
    await inView(place);
    if (!open.current) return outcome.ok;
    if (wantsConsent) {
      waiting.current = [method, way];
      dispatch(loginOperations.resetDecreeConfirm());
      dispatch(accountBTOperations.confirmDecree(null));
      navigate('Decree13', { flowDecree13: FlowDecree.authen });
    } else if (!outcome.ok && outcome.failure.answered) {
      const { failure } = outcome;
      if (failure.code === NOT_ACTIVATED) offerFirstSignIn(failure);
      else sayRefusal({ ...failure, message: failure.message || t('application.interrupted') });
    }
    return outcome.ok;
  }

  /** True when the customer is in. */
  async function signIn(method: SignInMethod, way: Way, isConfirmDecree: string = ActionDecree.default) {
    running.current = true;
    setBusy(true);
    const isIn = await attempt(method, way, isConfirmDecree).catch(() => {
      Utils.toast(t('application.phone_locked'));
      return false;
    });
    running.current = false;
    setBusy(false);
    if (isIn && open.current && !standsIn) goOn(params);
    return isIn;
  }

  const agreed = useEffectEvent((answer: string) => {
    if (!waiting.current) return;
    const [method, way] = waiting.current;
    waiting.current = undefined;
    dispatch(accountBTOperations.confirmDecree(null));
    void signIn(method, way, answer);
  });
  useEffect(() => {
    if (consent) agreed(consent);
  }, [consent]);

  /** Reports count how long a sign-in took from its first key. */
  const typed = (length: number) => {
    if (length) firstKey.current ||= Date.now();
  };

  /** Whoever comes back from the consent is signed in by it, or did not want that. */
  const isFree = () => !running.current && !waiting.current;

  return { busy, isFree, signIn, log, typed, standsIn, insideTabs: TABS.includes(name) };
}
