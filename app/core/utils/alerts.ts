import type { ReactElement } from 'react';
import { Platform } from 'react-native';
import { Config } from '#/core/config';
import { eventBus } from '#/core/eventBus';
import { type TextKey, t } from '#/core/translator';
import type { BiometricResult } from '#/platform/biometrics';
import { openAppSettings } from '#/platform/links';
import { systemAlert } from '#/platform/systemAlert';

const EVENT = Config.EVENT_NAMES;

export type ActionAlertOptions = {
  title?: string;
  /** `<b>` and `</b>` mark what stands out; an element is shown as it is. */
  message: string | ReactElement;
  actionTex1?: string;
  action1?: () => void;
  subActionTex1?: string | null;
  subAction1?: (() => void) | null;
  actionTex2?: string | null;
  action2?: (() => void) | null;
  showAction2?: boolean;
  disableTouchOutSide?: boolean;
  highlightColor?: string;
};

/** The phone's own boxes outlive a lock. What was asked before it is accepted by nobody after it. */
let locks = 0;
eventBus.on(EVENT.session_locked, () => {
  locks += 1;
});

const loading = (event: string, isLoading: boolean) => () => eventBus.emit(event, { isLoading });
const showLoading = loading(EVENT.user_loading, true);
const hideLoading = loading(EVENT.user_loading, false);
const say = (event: string) => (message: string) => eventBus.emit(event, { message });
const hand = (event: string) => (payload: object) => eventBus.emit(event, payload);
const toast = say(EVENT.user_toast);

const BIOMETRIC_TEXTS: Partial<Record<BiometricResult, TextKey>> = {
  cancelled: 'bioCode.USER_CANCELED',
  interrupted: 'bioCode.SYSTEM_CANCELED',
  notEnrolled: 'bioCode.NOT_ENROLLED',
  unavailable: 'bioCode.NOT_ENROLLED',
  changed: 'bioCode.changed',
};

export const alerts = {
  showLoading,
  hideLoading,
  showLoadingWithoutModal: loading(EVENT.user_loading_without_modal, true),
  hideLoadingWithoutModal: loading(EVENT.user_loading_without_modal, false),
  onOffShowLoading: (isLoading?: boolean) => (isLoading ? showLoading() : hideLoading()),
  toast,
  showToast: toast,
  toastLoyalty: say(EVENT.loyalty_arlert_mess),
  changeVerifyGoToSetting: say(EVENT.user_alert_go_to_setting),
  changeVerifySetting: say(EVENT.user_alert_change_softtoken),
  changeGoToTranfer: hand(EVENT.user_go_to_tranfer_screen),
  showSuggestionIncreaseLimit: hand(EVENT.user_alert_go_to_upgrade_limit),
  showForceNewApp: (message: string, appLink: string) => eventBus.emit('SHOW_FORCE_NEW_APP', { message, appLink }),
  showAlertClose: (message: string, onHide: (() => void) | null = null) =>
    eventBus.emit(EVENT.user_alert_close, { message, onHide }),
  showActionAlert: (options: ActionAlertOptions) =>
    eventBus.emit(EVENT.user_action_mess, {
      subActionTex1: null,
      subAction1: null,
      actionTex2: null,
      action2: null,
      showAction2: true,
      disableTouchOutSide: false,
      ...options,
    }),

  alert: (title: string, message: string, onPress?: () => void) =>
    systemAlert(title, message, [{ text: t('action.action_close'), onPress }]),
  confirm(title: string, message: string, onAccept: () => void) {
    const asked = locks;
    systemAlert(title, message, [
      { text: t('application.alert_notification_cancel') },
      { text: t('action.action_done'), onPress: () => asked === locks && onAccept() },
    ]);
  },
  showAlert: ({ message, actionTex1 }: { message: string; actionTex1?: string }) =>
    systemAlert(t('application.title_alert_notification'), message, [{ text: actionTex1 || t('action.action_close') }]),
  /** Says why the phone's fingerprint or face prompt did not let the customer through. */
  bioError: (result?: BiometricResult) => {
    const close = { text: t('action.action_close') };
    // Only iPhones let their owners keep an app from it.
    if (result !== 'unavailable' || Platform.OS === 'android')
      return systemAlert(t(BIOMETRIC_TEXTS[result ?? 'unknown'] ?? 'bioCode.authenfail'), '', [close]);
    systemAlert(t('bioCode.error'), t('bioCode.notPermit'), [
      close,
      { text: t('bioCode.setting'), onPress: openAppSettings },
    ]);
  },
  showError: (message: string) =>
    systemAlert(t('application.title_alert_notification'), message, [{ text: t('action.action_close') }]),
};
