import { Config } from '#/core/config';
import { eventBus } from '#/core/eventBus';
import { resourceHttp } from '#/core/house';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Cache } from './cache';
import { TIMED_OUT } from './transports';
import type { ApiAction, Body, Failure } from './types';

export type FailureProfile = 'default' | 'loyalty' | 'halden';

type Details = {
  isForceUpdateMigration?: boolean;
  forceMigrationMessage?: string;
  appLink?: string;
  isAllowUpgradeLimit?: boolean;
  bankInactive?: boolean;
};

/** What the customer is shown, or what happens to the session. */
export type Reaction =
  | { do: 'forceNewApp'; message: string; appLink: string }
  | { do: 'offerLimit' | 'toast' | 'loyaltyBox' | 'goToSettings'; message: string }
  | { do: 'bankInactive' | 'signOut' };

const TOLD_BY_LOYALTY_SCREENS = ['AT-116', 'AT-117'];
/** Refusals to settle a saving that lead on to private banking. */
export const HALDEN_ERROR_HANDLE = ['EB-015', 'EB-016', 'SQC-025', 'SQC-026', 'SQC-027'];

/** Whoever tells why the bank refuses also offers what may follow, such as a normal transfer. */
const ONLY_SAY = ['toast', 'loyaltyBox', 'bankInactive'];
/** Concerns the whole app; all else is said on the screen that asked. */
export const HOLDS_EVERYWHERE: readonly Reaction['do'][] = ['signOut', 'forceNewApp'];

/** What the screen says itself is not said over it once more. */
export const reactionsTo = (failure: Failure, action: ApiAction, profile: FailureProfile) =>
  allReactionsTo(failure, action, profile).filter((one) => !action.meta.tellsRefusal || !ONLY_SAY.includes(one.do));

/** One ordered decision for every failed request: the first case that applies wins. */
function allReactionsTo(failure: Failure, { type, meta }: ApiAction, profile: FailureProfile): Reaction[] {
  const { message, code } = failure;
  const status = Number(failure.status);
  const details = (failure.data ?? {}) as Details;
  const loyalty = profile === 'loyalty';
  const shown = !meta.hideError;

  const isClosed = status >= 500 || status === 400;
  // Also where nobody knows what has become of the request itself.
  if (isClosed && details.isForceUpdateMigration)
    return [{ do: 'forceNewApp', message: details.forceMigrationMessage ?? '', appLink: details.appLink ?? '' }];
  if (!failure.answered && meta.tellsTimeout) return [];
  if (isClosed) {
    if (type === 'account/CARD_LIMIT_STATUS') return [];
    if (profile === 'default' && type === 'save/CREATE_FINALIZATION' && HALDEN_ERROR_HANDLE.includes(code)) return [];

    const first: Reaction[] = [];
    if (details.isAllowUpgradeLimit && shown) first.push({ do: 'offerLimit', message });
    else if (details.bankInactive && !meta.onlyFast) first.push({ do: 'bankInactive' });
    if (first.length && (!loyalty || meta.uri === resourceHttp.transferVerifySML.uri)) return first;
    return [
      ...first,
      ...(loyalty ? loyaltyMessage(failure, meta.listErrorNoPopup, shown) : plainMessage(message, shown)),
    ];
  }
  if (status === 401) return [{ do: 'signOut' }];
  if (code === TIMED_OUT) return loyalty ? [{ do: 'loyaltyBox', message: t('loyalty_v2.error_message') }] : [];
  if (!failure.answered && !failure.unsent) return [];
  if (message && shown && (status === 406 || status === 424)) return [{ do: 'goToSettings', message }];
  return plainMessage(message, shown);
}

const plainMessage = (message: string, shown: boolean): Reaction[] =>
  shown ? [{ do: 'toast', message: message || t('application.interrupted') }] : [];

function loyaltyMessage(failure: Failure, silentCodes: readonly string[] = [], shown: boolean): Reaction[] {
  if (failure.status === '503') return [{ do: 'loyaltyBox', message: t('loyalty_v2.error_message') }];
  if (!shown || [...TOLD_BY_LOYALTY_SCREENS, ...silentCodes].includes(failure.code)) return [];
  return failure.message
    ? [{ do: 'loyaltyBox', message: failure.message }]
    : [{ do: 'toast', message: t('account.reissue_screen.init_failed') }];
}

let loyaltySignOut = false;

export function react(reaction: Reaction, failure: Failure, { meta }: ApiAction, isLoyalty: boolean) {
  switch (reaction.do) {
    case 'forceNewApp':
      return Utils.showForceNewApp(reaction.message, reaction.appLink);
    case 'offerLimit':
      return Utils.showSuggestionIncreaseLimit({ message: reaction.message });
    case 'toast':
      return Utils.toast(reaction.message);
    case 'loyaltyBox':
      Utils.hideLoading();
      return Utils.toastLoyalty(reaction.message);
    case 'goToSettings':
      return Utils.changeVerifyGoToSetting(reaction.message);
    case 'bankInactive':
      return bankInactiveAlert(failure, meta);
    case 'signOut':
      return endSession(failure, isLoyalty);
  }
}

/** The bank no longer knows the session. Many loyalty requests run at once; the first of them speaks for all. */
export function endSession(failure: Failure, isLoyalty = false) {
  if (isLoyalty) {
    if (loyaltySignOut) return;
    loyaltySignOut = true;
    setTimeout(() => (loyaltySignOut = false), 3000);
  }
  void Cache.saveLastTimeConnectiton('0');
  eventBus.emit(Config.EVENT_NAMES.user_signout, { ...plain(failure), ...(isLoyalty && { isLoyalty }) });
}

export const plain = ({ status, message, code, data, answered, unsent }: Failure): Failure => ({
  status,
  message,
  code,
  data,
  answered,
  ...(unsent && { unsent }),
});

function bankInactiveAlert(failure: Failure, meta: ApiAction['meta']) {
  const lookup = meta.uri === resourceHttp.accountGetBenefitSML.uri;
  Utils.showActionAlert({
    message: failure.message,
    actionTex1: t(lookup ? 'transfer.normal_transfer' : 'transfer.continue_tranfer'),
    action1: () => Utils.changeGoToTranfer({ ...meta, ...(failure.data as Body) }),
    actionTex2: t('application.alert_notification_cancel'),
    action2: meta.declined,
    disableTouchOutSide: !!meta.declined,
  });
}
