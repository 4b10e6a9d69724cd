import { Config } from '#/core/config';
import { quietly } from '#/core/quietly';
import { tracking } from '#/core/tracking';
import { AppsflyerTracker } from './AppsflyerTracker';
import { AppsflyerScreenViewEventData, SCREEN_NO_HANDLE_AS_DEFAULT } from './screenViews';
import { TrackingDispatcher } from './TrackingDispatcher';

const insider = (act: (service: typeof import('./services').InsiderService) => unknown) =>
  quietly(async () => act((await import('./services')).InsiderService));

Object.assign(tracking, {
  started: () => insider((service) => service.initInsider()),
  locationAllowed: () => insider((service) => service.initLocationInsider()),
  attributionStarted: AppsflyerTracker.initAppsflyerData,
  installed: (event) => AppsflyerTracker.logEvent('IN_APP_INSTALL', event),
  screenChanged(name) {
    if (!SCREEN_NO_HANDLE_AS_DEFAULT.includes(name))
      AppsflyerTracker.logScreenViewEvent(AppsflyerScreenViewEventData[name]?.eventName);
  },
  protectedScreenShown: AppsflyerTracker.logScreenEventWithAuthenticationHOC,
  cameToFront: AppsflyerTracker.logScreenEventWhenAppStateChangeToActive,
  sessionExpired() {
    AppsflyerTracker.logBizEvent('TOKEN_LOGIN_EXPIRED_BY_SYSTEM');
    AppsflyerTracker.triggerAppSessionExpire();
  },
  signedOut: () => insider((service) => service.idCallLogout()),
  splashShown: (since) => TrackingDispatcher.startTimeByEventName('onboarding_welcome_screenview', since),
  splashClosed: () =>
    TrackingDispatcher.logScreenViewEvent({
      type: Config.EVENT_TRACKING.NEW_EKYC,
      eventName: 'onboarding_welcome_screenview',
      data: { screen_name: 'SplashScreen' },
    }),
  failureShown: (facts) => quietly(async () => (await import('./failureReports')).reportFailure(facts)),
} satisfies typeof tracking);
