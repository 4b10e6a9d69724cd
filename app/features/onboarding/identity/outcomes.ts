import { Platform } from 'react-native';
import type { Failure } from '#/core/api/types';
import { replace } from '#/core/navigation';
import { type TextKey, Translator, t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { isFirstSignIn, leaveUpdate } from './leave';

/** How the bank stands to a customer's chip data and face. */
export const STATUS_COLLECTION_2345 = {
  notConnected: 'NOT_COLLECTED',
  connected: 'COLLECTED',
  pendingCorvane: 'PENDING_CORVANE',
  failed: 'FAILED',
  failedRedo: 'FAILED_REDO',
} as const;

/** The steps of an update. The same code can mean different things in two of them. */
export const ACTION_API_2345 = {
  GET_STATUS: 'getStatus',
  POST_INIT_COLLECTION: 'postInitCollection',
  READ_CARD: 'postCreate',
  CONFIRM: 'postConfirm',
} as const;
type Step = (typeof ACTION_API_2345)[keyof typeof ACTION_API_2345];

type Ways = {
  /** Sends the refused request again. */
  callback?: () => void;
  /** Waits within the screen that has asked. */
  pause?: (ms: number) => Promise<void>;
  /** The customer has read a message that leads nowhere by itself. */
  onRead?: () => void;
};
type Ending = Pick<Ways, 'callback' | 'pause'> & { title: string; description: string; status: string };
type HandleEntry = {
  codes: readonly string[];
  readonly title: string;
  descriptionByCode: (code: string) => string;
  status: string;
  action: (ending: Ending) => void;
};

const showStatus = ({ title, description, status }: Ending) =>
  replace('CollectionBiometricStatusScreen', { status, title, description });

const RETRY_DELAY = 1000;
const offerRetry = async ({ description, callback, pause }: Ending) => {
  await pause?.(RETRY_DELAY);
  Utils.showActionAlert({
    message: description || t('update_info_2345.alert_message_retry'),
    actionTex1: t('update_info_2345.alert_action_retry'),
    action1: callback,
    actionTex2: t('update_info_2345.action_close'),
    action2: leaveUpdate,
  });
};

const { connected, failed, failedRedo } = STATUS_COLLECTION_2345;

function entry(
  codes: string,
  title: TextKey,
  text: TextKey,
  { status = failed, action = showStatus }: { status?: string; action?: HandleEntry['action'] } = {},
): HandleEntry {
  return {
    codes: codes.split(' ').map((code) => `OB-${code}`),
    get title() {
      return t(title);
    },
    descriptionByCode: (code) => t(text, { code }),
    status,
    action,
  };
}

const UNREAD = 'update_info_2345.title_read_card_fail';
const REFUSED = 'update_info_2345.title_update_fail';
const SYSTEM = 'update_info_2345.des_read_card_system_fail';
const COMPLETED = 'update_info_2345.title_update_completed';

/** What each refusal of a step leads to. */
export const BIOMETRICS_COLLECTION_HANDLE_MAP: Record<Step, { errors: readonly HandleEntry[] }> = {
  getStatus: { errors: [] },
  postInitCollection: {
    errors: [
      entry('105 013', COMPLETED, 'update_info_2345.des_update_completed', { status: connected }),
      entry('015', UNREAD, 'update_info_2345.des_update_fail'),
    ],
  },
  postCreate: {
    errors: [
      entry('050', REFUSED, 'update_info_2345.error_OB050'),
      entry('049', REFUSED, 'update_info_2345.error_OB049'),
      entry('048', REFUSED, 'update_info_2345.error_OB048'),
      entry('046', UNREAD, 'update_info_2345.des_read_card_fail'),
      entry('014 016 002 004 044', UNREAD, SYSTEM),
      entry('040 041 042 043', UNREAD, 'update_info_2345.des_read_card_uncorrected_fail'),
      entry('005', UNREAD, 'update_info_2345.timeout_session'),
    ],
  },
  postConfirm: {
    errors: [
      entry('018 020 021 022 023 024 047', UNREAD, 'update_info_2345.des_confirm_uncorrected_fail'),
      entry('036 037 002 004 044', UNREAD, SYSTEM),
      entry('014', UNREAD, SYSTEM, { action: offerRetry }),
      entry('025 026 027 028', UNREAD, SYSTEM, { status: failedRedo }),
      entry('005', UNREAD, 'update_info_2345.timeout_session'),
    ],
  },
};

type Refusal = Pick<Failure, 'code' | 'message'>;

/** What a refusal leads to; "isHidden" when it only has a message to show, and nothing when it has not even that. */
export function getActionFromErrorCode(step: Step, refusal?: Refusal | null) {
  const found = BIOMETRICS_COLLECTION_HANDLE_MAP[step].errors.find(({ codes }) => codes.includes(refusal?.code ?? ''));
  return found ?? (refusal?.message ? 'isHidden' : null);
}

/** The same within a first sign-in, where what only has a message passes by and leaves the screen usable. */
export function getActionFromErrorCodeFirstLogin(step: Step, refusal: Refusal) {
  const found = getActionFromErrorCode(step, refusal);
  if (found !== 'isHidden') return found;
  Utils.toast(refusal.message);
  return null;
}

/** Leads the customer on from a refusal. False when the bank has said nothing that could be followed or shown. */
export function followRefusal(step: Step, refusal: Failure, { callback, pause, onRead }: Ways = {}): boolean {
  if (!refusal.answered) return false;
  const find =
    step === ACTION_API_2345.CONFIRM && isFirstSignIn() ? getActionFromErrorCodeFirstLogin : getActionFromErrorCode;
  const found = find(step, refusal);
  const { code, message } = refusal;
  if (found === 'isHidden')
    Utils.showActionAlert({
      message,
      actionTex1: t('action.action_close'),
      action1: onRead,
      showAction2: false,
      disableTouchOutSide: Boolean(onRead),
    });
  else if (found) {
    const { title, status } = found;
    found.action({ title, status, callback, pause, description: message || found.descriptionByCode(code) });
  }
  return Boolean(found || message);
}

/** The bank takes no new data of this customer until it has handled what it has. */
export const isBeingProcessed = ({ code }: Refusal) => code === 'OB-053' || code === 'OB-054';

const COMMON = [1028, 1030, 1047, 1048, 1049, 1050, 1051];

/** What the chip-reading kit's code means to the customer. */
export function getErrorMessageSdk(code: number | string): string {
  const name = COMMON.includes(Number(code)) ? 'alert_message_common' : code;
  const text = Translator.find(`update_info_2345.error.${name}.alert_message`, { code });
  return text ?? t('update_info_2345.error.default_message', { code });
}

/** The customer has ended the reading, or the phone has said so itself. */
const UNSAID = Platform.OS === 'ios' ? [1055, 1053, 5012, 5009] : [1055];

/** What the customer is to read when the kit fails; nothing when there is nothing to say. */
export const chipFailure = (code?: number | string) =>
  Number(code) && !UNSAID.includes(Number(code)) ? getErrorMessageSdk(code!) : undefined;
