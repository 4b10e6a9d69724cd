import { NOTIFICATION_ACTION_TYPE } from '#/core/constants';
import { isAppLink, NOTIFICATION_MAPPING_DEEPLINK_DATA } from '#/core/deepLinks/tables';
import type { RouteName } from '#/core/navigation';
import { NOTIFICATION_SCREEN } from '#/core/routeNames';
import { isOwnPage, isSecure } from '#/core/webPage';
import type { Notice } from '#/platform/push';
import { getWorkOrderCodeFromDeeplink } from './support';

type Injected = {
  key?: string;
  value?: string;
  redirected_link?: string;
  deeplink?: string;
  deepLink?: string;
};

/** One thing that a tapped notification does. */
export type Step =
  | { navigate: RouteName; params?: object; forSupport?: true }
  | { push: RouteName; params?: object }
  | { inbox: { tab?: number }; after?: number }
  | { pageForVisitor: string }
  | { browser: string }
  | { link: string };

export type Situation = {
  /** The tap started the app: only what the message itself says to open is opened. */
  startedApp: boolean;
  /** Somebody has signed in on this phone. */
  isKnown: boolean;
  focused?: string;
};

const SUPPORT = 'CSDRequestDetail';
const supportLink = ({ deeplink, deepLink }: Injected) => [deeplink, deepLink].find((link) => link?.includes(SUPPORT));

/** Nothing for a text that is no record. */
function injectedOf(text?: string): Injected | undefined {
  if (!text) return {};
  try {
    const record: unknown = JSON.parse(text);
    return typeof record === 'object' && record ? record : undefined;
  } catch {
    return undefined;
  }
}

function supportSteps(link: string, focused?: string): Step[] {
  const workOrderCode = getWorkOrderCodeFromDeeplink(link);
  if (!workOrderCode) return [{ navigate: 'MessageScreen' }];
  return focused === 'MessageScreen'
    ? [{ navigate: 'MessageDetail', params: { notification: { workOrderCode } } }]
    : [{ navigate: 'MessageScreen', params: { workOrderCode }, forSupport: true }];
}

/**
 * Any app on an Android phone can say that a message of its own was tapped. Only the bank's pages open without an address
 * over them.
 */
function pageSteps(page: string | undefined, inApp: Step): Step[] {
  if (!isSecure(page)) return [];
  // A browser would send the customer back here, or leave them on its own page.
  if (isAppLink(page)) return [{ link: page }];
  return [isOwnPage(page) ? inApp : { browser: page }];
}

function actionSteps({ key, value = '', redirected_link: page }: Injected, isKnown: boolean): Step[] {
  if (key === NOTIFICATION_ACTION_TYPE.webview_inApp)
    return pageSteps(page, { navigate: 'ekycWebview', params: { urlRequest: page, title: '' } });
  if (key === NOTIFICATION_ACTION_TYPE.webview_outApp) return isSecure(page) ? [{ browser: page }] : [];
  if (key !== NOTIFICATION_ACTION_TYPE.deeplink) return [];
  if (!isKnown && value !== 'onboardingTnc') return [{ navigate: 'Welcome' }];
  const link = NOTIFICATION_MAPPING_DEEPLINK_DATA[value];
  return link ? [{ link }] : [];
}

/** Where a tapped notification leads. */
export function stepsOf(notice: Notice, { startedApp, isKnown, focused }: Situation): Step[] {
  const { source, msgCode, injectedData, in_app_url: page } = notice.data ?? {};
  const injected = injectedOf(injectedData);
  const marketing = [source, notice.source].includes('Insider');
  const pages = marketing || startedApp ? pageSteps(page, { pageForVisitor: page ?? '' }) : [];
  if (!injected || marketing) return injected || startedApp ? pages : [];

  const support = supportLink(injected);
  const steps = [...pages, ...(support ? supportSteps(support, focused) : []), ...actionSteps(injected, isKnown)];
  if (startedApp || support || injected.key || injected.value || injected.redirected_link) return steps;
  if (msgCode === NOTIFICATION_SCREEN.BPM_CTQT_RB)
    return [{ push: 'TTRMenuAuthScreen', params: { notification: notice } }];
  // The campaign's own pop-up comes first.
  if (msgCode === NOTIFICATION_SCREEN.MEGA_GAME || msgCode === NOTIFICATION_SCREEN.DC_SHARE_NOTI)
    return [{ inbox: { tab: 1 }, after: 2200 }];
  return [{ inbox: {} }];
}
