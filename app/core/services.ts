import { Platform } from 'react-native';
import { type AttributionListeners, attribution, startingLink } from '#/platform/attribution';
import { hideAmongOpenApps } from '#/platform/cover';
import { isLocationAllowed, readPosition } from '#/platform/location';
import { askForNotices, dismissNotices, pushToken, startSecondPush, watchNotices } from '#/platform/push';
import { restartOnlyWhen } from '#/platform/updates';
import { Config } from './config';
import { codeIn, deeplinkHandler } from './deepLinks/handler';
import { asAttributionLink } from './deepLinks/tables';
import { isHeld } from './hold';
import { isShellOnTop } from './navigation';
import { noticeTapped, secondPushOpened } from './push/notices';
import { keepStackForLink } from './session';
import { forgetsAtSignOut } from './signedOut';
import { storeService } from './storage/storeService';
import { tracking } from './tracking';
import { t } from './translator';

const follow = (link?: string | null) => {
  if (link) deeplinkHandler.handleDeeplink(asAttributionLink(link));
};

const listeners: AttributionListeners = {
  onDeepLink({ type, data: { link, referralCode, program_code } }) {
    if (type === 'onDeepLinking') keepStackForLink();
    void storeService.setVoucherRef(codeIn(referralCode));
    void storeService.setEventCode(codeIn(program_code));
    follow(link);
  },
  onInstall(event) {
    const { is_first_launch, af_status, campaign } = event.data;
    if (String(is_first_launch) !== 'true') {
      void storeService.setIsFirstLauch('redownload_app');
      void storeService.setCampaignAppflyer(campaign ?? '');
      return;
    }
    listeners.onDeepLink({ data: event.data });
    tracking.installed?.(event);
    if (af_status === 'Non-organic') void storeService.setCampaignAppflyer(campaign);
  },
};

async function startAttribution() {
  const { ios, android, devKey } = Config.appsflyerIdApp;
  const options = {
    devKey,
    appId: Platform.OS === 'ios' ? ios : android,
    isDebug: __DEV__,
    timeToWaitForConsent: 10,
  };
  await attribution.start(options, listeners).then(
    () => tracking.attributionStarted?.(),
    () => {},
  );
  const link = await startingLink();
  if (link) keepStackForLink();
  follow(link);
}

async function locate() {
  if (!(await storeService.getFirstRequestLoactionPermission()) && !(await isLocationAllowed())) return;
  tracking.locationAllowed?.();
  await readPosition();
}

async function startPush() {
  startSecondPush(Config.APP_ID_ONESIGNAL, { onOpened: secondPushOpened, onId: storeService.setPushId });
  await askForNotices();
  const token = await pushToken();
  void storeService.setFireBaseId(token);
  attribution.setUninstallToken(token);
}

/** The phone's and the outside services that work beside every screen. None of them may hold up or end the start. */
export function startServices() {
  watchNotices(noticeTapped, t('notification.channel'));
  // They tell of the customer's money, and a tap on one would open it for the next.
  forgetsAtSignOut(dismissNotices);
  restartOnlyWhen(() => isShellOnTop() && !isHeld());
  tracking.started?.();
  for (const start of [hideAmongOpenApps, startAttribution, locate, startPush]) start().catch(() => {});
}
