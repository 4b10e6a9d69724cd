import { aesEncrypt, EncryptService, md5, rsaEncryptService } from '#/core/crypto';
import { isComingDeeplink } from '#/core/deepLinks/pending';
import { type RouteName, routeNameRef, whenReady } from '#/core/navigation';
import { storeService } from '#/core/storage/storeService';
import { getState } from '#/core/store';
import { withoutSecrets } from '#/core/withoutSecrets';
import { attribution } from '#/platform/attribution';
import { uniqueId } from '#/platform/device';
import { lastPosition } from '#/platform/location';
import type { AppsflyerEvent } from './AppsflyerEventName';
import { merge, reasonOf } from './records';
import { AppsflyerScreenViewEventData, type ScreenName, TABS_SCREEN } from './screenViews';

/** Steps inside a route have names of their own. */
type Place = ScreenName | RouteName | `NewEkyc${string}` | 'FaceAuthen' | 'SplashScreen' | '';

export type AttributionData = {
  screen_name?: Place;
  previous_screen_name?: Place | 'background';
  customer_info?: object;
  txn_info?: object;
  error_info?: object;
  login_info?: { login_method: string; login_creattime: number };
  start_timestamp?: number;
  [field: string]: unknown;
};

const { replaceSpecialCharacter } = rsaEncryptService;

/** Milliseconds before an event is sent, so that what the customer pressed goes first. */
const PAUSE = 100;
/** Milliseconds in which the same event again is an echo. */
const ECHO = 500;
/** A link that waits for the sign-in draws the sign-in again and again. */
const ECHO_DURING_LINK = 3000;
const SIGN_IN_VIEWS: AppsflyerEvent[] = ['LOGIN_SCREENVIEW_PASSWORD_BIOMETRIC_VERIFY', 'LOGIN_SCREENVIEW_PIN_VERIFY'];
const waitsForSignIn = (event: AppsflyerEvent) => SIGN_IN_VIEWS.includes(event) && isComingDeeplink(false);

const recent = new Map<AppsflyerEvent, ReturnType<typeof setTimeout>>();
const forget = (event: AppsflyerEvent) => {
  clearTimeout(recent.get(event));
  recent.delete(event);
};

/** Time for the first screen to load and show itself. */
const FIRST_SCREEN = 1000;
/** Sealing brings in a large library, and is dear on a phone: once for each key, after the first screen, at a quiet time. */
const quiet = () =>
  new Promise((resolve) =>
    whenReady(() => setTimeout(() => (globalThis.requestIdleCallback ?? setTimeout)(resolve), FIRST_SCREEN)),
  );
const newKey = () => {
  const aesKey = EncryptService.aesGenKey();
  let sealed: Promise<string> | undefined;
  return { aesKey, seal: () => (sealed ??= quiet().then(() => rsaEncryptService.encrypt(aesKey))) };
};
const newSession = () => md5(uniqueId() + Date.now());

let key: ReturnType<typeof newKey> | undefined;
let sessionId = '';
let previousScreen: Place = '';
let promptAnswered = false;

async function send(event: AppsflyerEvent, data: AttributionData, screen_name: string, remembersScreen: boolean) {
  const { describe } = await import('./AppsflyerEventName');
  const { name, domain_name, isAnonymous, object } = describe(event);
  const campaign = await storeService.getCampaignAppflyer().catch(() => '');
  sessionId ||= newSession();
  key ??= newKey();
  const { aesKey, seal } = key;
  const context = {
    customer_info: { user_id: (!isAnonymous && getState().user.cif) || '' },
    device_info: { device_id: uniqueId(), device_location: lastPosition() ?? '' },
    screen_name,
    campaign_id: campaign ?? '',
    session_id: sessionId,
    domain_name,
    error_info: '',
  };
  const record = merge(context, object, data);
  if (remembersScreen) previousScreen = record.screen_name as Place;
  // The key comes first: it waits until there is nothing else to do, and the rest of the work with it.
  const sealedKey = await seal();
  await attribution.logEvent(`zudoru-${name}`, {
    data: replaceSpecialCharacter(aesEncrypt(JSON.stringify(withoutSecrets(record)), aesKey)),
    key: replaceSpecialCharacter(sealedKey),
  });
}

function logEvent(event: AppsflyerEvent, data: AttributionData = {}, remembersScreen = true) {
  if (recent.has(event)) return;
  recent.set(
    event,
    setTimeout(() => recent.delete(event), waitsForSignIn(event) ? ECHO_DURING_LINK : ECHO),
  );
  const screen = data.screen_name || AppsflyerScreenViewEventData[routeNameRef.current ?? '']?.screenName || '';
  const ended = () => waitsForSignIn(event) || forget(event);
  setTimeout(() => void send(event, data, screen, remembersScreen).then(ended, ended), PAUSE);
}

function logBizEvent(event: AppsflyerEvent, data?: AttributionData, remembersScreen?: boolean) {
  const now = Date.now();
  const moment = { start_timestamp: now, response_timestamp: now, screen_name: previousScreen };
  logEvent(event, { ...moment, ...data }, remembersScreen);
}

/**
 * Tells the attribution service what customers see and do. Nobody waits for it and nothing of it can fail the caller.
 * What it sends is readable only with the bank's private key.
 */
export const AppsflyerTracker = {
  /** The screen view that was logged last. */
  currentScreenEventName: '' as AppsflyerEvent | '',
  /** The session that events belong to; the last words of one that ends name it themselves. */
  get appSessionData() {
    return sessionId;
  },
  logEvent,
  logBizEvent,
  logGestureEvent: (event: AppsflyerEvent, data?: AttributionData) => logBizEvent(event, data),

  /** Without `screen_name` only routes of the screen-view table have a view; any other makes the tracker forget where it was. */
  logScreenViewEvent(event: AppsflyerEvent | '' | undefined, data: AttributionData = {}) {
    if (!data.screen_name && !AppsflyerScreenViewEventData[routeNameRef.current ?? '']) {
      previousScreen = '';
    } else if (event) {
      AppsflyerTracker.currentScreenEventName = event;
      logEvent(event, { access_timestamp: Date.now(), previous_screen_name: previousScreen, ...data });
    }
  },
  logScreenEventWithAuthenticationHOC(route: string) {
    const { eventName, screenName } = AppsflyerScreenViewEventData[route] ?? {};
    if (screenName && !TABS_SCREEN.includes(route))
      AppsflyerTracker.logScreenViewEvent(eventName, { screen_name: screenName });
  },
  logScreenEventWhenAppStateChangeToActive() {
    const { currentScreenEventName: event, logScreenViewEvent } = AppsflyerTracker;
    if (event && !promptAnswered)
      logScreenViewEvent(event, { previous_screen_name: 'background', screen_name: previousScreen });
    promptAnswered = false;
  },
  /** The phone's biometric prompt covers the app; coming back from it is no new visit. */
  setUsingBiometricAuthen() {
    promptAnswered = true;
  },

  /** To spread into an event's data. */
  createErrorInfo(error: unknown): { error_info?: { error_data: unknown; error_message: string } } {
    if (!error) return {};
    const reason = reasonOf(error);
    const error_message = reason.message || 'undefine';
    return { error_info: { error_data: reason.message ? reason : 'undefine', error_message } };
  },

  initAppsflyerData() {
    key = newKey();
  },
  triggerAppSessionExpire() {
    key = newKey();
    sessionId = newSession();
  },
};
