/*
 * Holds what is known of an account opening and makes the requests that carry it forward. A table
 * of entries given to `slice` names, for each request, the state fields that belong to it; the
 * operations that come back are then partly wrapped, so that callers pass what they know and the
 * device facts, hashes and checksums are added here. The phone number and the new login are taken
 * from the request bodies, not from the answers, so those bodies must go on carrying them under
 * the same names. `reActive` puts the whole state back to its start.
 */
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import type { AnyAction, Body, Failure } from '#/core/api/types';
import { Config } from '#/core/config';
import { answer, slice } from '#/core/slice';
import type { ActiveUserResponse } from '#/features/auth/state';
import { withChecksum } from '#/features/transfers/state/checksum';
import { appVersion, deviceBrand, osVersion, uniqueId, vendorId } from '#/platform/device';
import { carrier } from '#/platform/network';

/**
 * Serves provinces, districts and income brackets alike: `code` goes to the bank, `name` is shown.
 */
export type Named = { code: string; name: string };
export type Branch = Named & { address?: string };
/** A package of services; the points of its description are parted by "*". */
export type Combo = Named & { descCombo?: string; linkDesc?: string };

/** The identity card as an earlier attempt has left it at the bank. */
export type SavedCard = Record<string, string | undefined>;

/**
 * Null stands for "nothing yet", which is how every field but `loading` begins.
 */
type Kept<Answer> = Answer | null;

/**
 * Both ids go back to the bank beside the typed code, so a newly sent code must replace them
 * together.
 */
export type SentCode = { sessionId?: string; otpTranSn?: string };
/** Opens the vendor's kit for one capture. */
export type KitAccess = { accessKey?: string; secret?: string; exprireAt?: string };
export type Registered = { acctNo?: string; limitAmount?: number | string };
/**
 * Shaped unlike `Branch`: the branch step turns `branchName` into `name` and `subBranch` into
 * `code` before it offers the offices for choice.
 */
export type OfficeRecord = { branchName: string; subBranch: string; address?: string };

/** Why the last request of each kind has failed. */
const failures = {
  errorOtpVerify: null,
  errorOtpVerified: null,
  errorTsToken: null,
  errorCheckID: null,
  errorVerifyCustomer: null,
  errorAdditionInfo: null,
  errorCheckUsername: null,
  errorDistrict: null,
  errorSubBranch: null,
  errorRegister: null,
  errorActiveKyc: null,
};

/**
 * What the steps of an opening, and the screens beside them, know of it. Pictures, and what opens the kit or the new
 * customer's session, stay with the step that has asked for them.
 */
export type EkycState = Record<keyof typeof failures, Kept<Failure>> & {
  /**
   * Shared by several requests, so it cannot tell which of them is running.
   */
  loading: boolean;
  mobile: Kept<string>;
  /** Its `token` stands for the proved phone number in everything that follows. */
  dataOtpVerified: Kept<{
    token?: string;
    xRequest?: string;
    /**
     * The code step goes straight to the card only if this and `dataEkycRetry` are both there.
     */
    flagRetry?: string;
    dataEkycRetry?: SavedCard;
    listProvince?: Named[];
    lstComboEmployment?: Named[];
  }>;
  /** Names the capture for the bank. */
  requestIdDetail: Kept<string>;
  /**
   * `enableEKYC` may come as 1 or as "1", so a reader has to convert it before comparing.
   */
  resultVerifyCustomer: Kept<{ data?: { enableEKYC?: number | string } }>;
  /**
   * The package step offers the first item of this list and ignores the rest.
   */
  resultAdditionInfo: Kept<{ lstItemSuggest?: Combo[] }>;
  resultCheckID: Kept<Body>;
  resultCheckUsername: Kept<Body>;
  resultDistrict: Kept<Named[]>;
  resultSubBranch: Kept<OfficeRecord[]>;
  /**
   * This and `choiceCombo` are copies that the package step writes when it opens; the branch being
   * edited lives in `Gathered`.
   */
  choiceBranch: Kept<Branch>;
  choiceCombo: Kept<Combo>;
  resultRegister: Kept<Registered>;
  /** What the new customer signs in with, until this phone is theirs. */
  formRegister: Kept<{ userName: string; password: string }>;
};

/**
 * Both the first state and what `reActive` returns. A new error key added to `failures` reaches
 * the type and this object by itself; any other new field must be added to both by hand.
 */
const initial: EkycState = {
  ...failures,
  loading: false,
  mobile: null,
  dataOtpVerified: null,
  requestIdDetail: null,
  resultVerifyCustomer: null,
  resultAdditionInfo: null,
  resultCheckID: null,
  resultCheckUsername: null,
  resultDistrict: null,
  resultSubBranch: null,
  choiceBranch: null,
  choiceCombo: null,
  resultRegister: null,
  formRegister: null,
};

/**
 * Carried by the logging and picture requests, and by `verifyCustomerInfo`, whose step shows a
 * failure in a dialog of its own.
 */
const QUIET = { hideError: true };
/**
 * Of the two ways to register, only `sendRegister` carries this.
 */
const LONG = { timeoutForRequest: 60_000 };

/**
 * Reads the body back out of the action. The cast checks nothing, so this may serve only
 * operations that are called with a body holding the fields wanted.
 */
const sent = ({ meta }: AnyAction) => meta!.body as { mobile: string; userName: string; password: string };
/**
 * Picks the two login fields out of the registration body and leaves the rest of the form out of
 * the state. It sees the body after `summed`, so both names must still stand at its top level
 * there.
 */
const loginOf = (_: EkycState, action: AnyAction) => {
  const { userName, password } = sent(action);
  return { formRegister: { userName, password } };
};

/**
 * The screens find this state in the store as `ekyc`. The two registering entries share
 * `resultRegister`, `errorRegister` and `loginOf`, so whoever reads the outcome need not know
 * which of them was sent.
 */
export const ekyc = slice(
  'ekyc',
  initial,
  {
    sendOTPVerify: {
      type: 'EKYC_SEND_OTP',
      request: 'sendOTPVerify',
      busy: 'loading',
      fails: 'errorOtpVerify',
      // The number comes from the request, as `codeRequest` has put it into the body, because the
      // typed answer holds just the ids of the sent code.
      keeps: (_, action) => ({ mobile: sent(action).mobile }),
      gives: answer<Kept<SentCode>>(),
    },
    verifyOTP: {
      type: 'EKYC_VERIFY_OTP',
      request: 'verifyOTP',
      busy: 'loading',
      keeps: 'dataOtpVerified',
      fails: 'errorOtpVerified',
      handsProofOn: true,
    },
    checkID: {
      type: 'EKYC_CHECK_ID',
      request: 'checkID',
      busy: 'loading',
      keeps: 'resultCheckID',
      fails: 'errorCheckID',
    },
    getTSToken: {
      type: 'GET_TS_TOKEN',
      request: 'getTSToken',
      fails: 'errorTsToken',
      gives: answer<Kept<KitAccess>>(),
    },
    saveLogError: { type: 'SAVE_LOG', request: 'saveLog', flags: QUIET },
    saveImageECM: { type: 'SAVE_IMAGE_ECM', request: 'ekycSaveImageECM', flags: QUIET },
    saveLogRetry: { type: 'LOG_RETRY_TS', request: 'ekycSaveLogRetryTS', flags: QUIET },
    updateRequestId: { type: 'UPDATE_REQUEST_ID', takes: 'requestIdDetail' },
    verifyCustomerInfo: {
      type: 'VERIFY_CUSTOMER_INFO',
      request: 'verifyCustomerInfo',
      flags: QUIET,
      busy: 'loading',
      keeps: 'resultVerifyCustomer',
      fails: 'errorVerifyCustomer',
    },
    saveAdditionInfo: {
      type: 'SAVE_ADDITION_INFO',
      request: 'saveAdditionInfo',
      busy: 'loading',
      keeps: 'resultAdditionInfo',
      fails: 'errorAdditionInfo',
    },
    getDistrict: {
      type: 'GET_DISTRICT',
      request: 'getDistrict',
      keeps: 'resultDistrict',
      fails: 'errorDistrict',
      gives: answer<Kept<Named[]>>(),
    },
    getSubBranch: {
      type: 'GET_SUB_BRANCH',
      request: 'getSubbranch',
      keeps: 'resultSubBranch',
      fails: 'errorSubBranch',
      gives: answer<Kept<OfficeRecord[]>>(),
    },
    choiceBranch: { type: 'CHOICE_BRANCH', takes: 'choiceBranch' },
    choiceCombo: { type: 'CHOICE_COMBO', takes: 'choiceCombo' },
    checkUsername: {
      type: 'CHECK_USER_NAME',
      request: 'checkUserName',
      clears: ['resultCheckUsername', 'errorCheckUsername'],
      busy: 'loading',
      keeps: 'resultCheckUsername',
      fails: 'errorCheckUsername',
    },
    sendRegister: {
      type: 'SEND_REGISTER',
      request: 'sendRegister',
      flags: LONG,
      takes: loginOf,
      busy: 'loading',
      keeps: 'resultRegister',
      fails: 'errorRegister',
      gives: answer<Kept<Registered>>(),
    },
    sendRegisterDataCifAccBT: {
      type: 'SEND_REGISTER_DATACIF_ACCBT',
      request: 'sendRegisterDataCifAccBT',
      takes: loginOf,
      busy: 'loading',
      keeps: 'resultRegister',
      fails: 'errorRegister',
      gives: answer<Kept<Registered>>(),
    },
    saveReferralCode: { type: 'SAVE_REFERRAL_CODE', request: 'saveReferralCode' },
    activeEKYC: {
      type: 'ACTIVE_EKYC',
      request: 'activeEKYC',
      busy: 'loading',
      fails: 'errorActiveKyc',
      gives: answer<Kept<ActiveUserResponse>>(),
    },
    /** The opening is over or was left: the next one begins with nothing of it. */
    reActive: { type: 'login/RE_ACTIVE', takes: () => initial },
  },
  // Whose session ends on this phone is not who opens an account on it.
  {},
  { outlivesSignOut: true },
);

const { operations } = ekyc;

/** The service knows a request for a code by what only this app makes of it. */
function codeRequest(mobile: string, urlPublisher: string) {
  // Each value is read once because it goes into the hash and into the body too. A second
  // `Date.now()` could be a millisecond later, and the digest would no longer fit the `clientTime`
  // beside it.
  const [deviceId, clientTime] = [uniqueId(), Date.now()];
  // The order of the parts matters: number, device, word, time, joined without separators, the
  // time as decimal digits. Any other order gives another digest. The result is 64 hex characters.
  const requestId = bytesToHex(sha256(utf8ToBytes(mobile + deviceId + Config.codeRequestWord + clientTime)));
  return { mobile, deviceId, clientTime, requestId, version: appVersion, osName: 'android', urlPublisher };
}

/**
 * Drops every falsy value before the checksum is made, so the sum covers just the fields that
 * remain. For example `{ userName: 'an', note: '', limit: 0 }` becomes `{ userName: 'an' }`. A
 * zero or a false that has to reach the bank must therefore be given as text, such as '0'.
 */
const summed = (form: Body) => withChecksum(Object.fromEntries(Object.entries(form).filter(([, value]) => value)));

/**
 * The plain operations are spread first so that the wrappers of the same name below replace them.
 * With the spread at the end the wrappers would be lost without an error.
 */
export const ekycOperations = {
  ...operations,
  // The publisher may be left out, as the resending of a code does; an empty string then goes
  // along.
  sendOTPVerify: (mobile: string, urlPublisher = '') => operations.sendOTPVerify(codeRequest(mobile, urlPublisher)),
  // Gives a promise of an action, since the carrier has to be awaited, so callers must await it
  // before they hand it on. `given` is spread first, and the device facts win over any field of
  // the same name.
  verifyOTP: async (given: SentCode & { otpInput: string; mobile: string; urlPublisher: string }) =>
    operations.verifyOTP({
      ...given,
      osVersion,
      deviceBrand,
      deviceCarrier: await carrier(),
      deviceId: uniqueId(),
      version: appVersion,
      osName: 'android',
    }),
  getTSToken: (token: string) => operations.getTSToken({ token }),
  // Makes the action without a body, then rebuilds it around the form data. Spreading the old
  // `meta` keeps what the table has put there. The two `type` fields differ: the outer one names
  // the action, the one in `meta` the kind of body.
  saveImageECM(pictures: FormData) {
    const { type, meta } = operations.saveImageECM();
    return { type, meta: { ...meta, type: 'form-data' as const, body: pictures } };
  },
  // Passes the body on unchanged; the wrapper is there for the types, which hold callers to these
  // field names.
  getDistrict: (body: { token?: string; cityCode: string }) => operations.getDistrict(body),
  getSubBranch: (body: { token?: string; idDistrict: string }) => operations.getSubBranch(body),
  // Both ways to register go through `summed`, so empty fields of the form are left out of either.
  sendRegister: (form: Body) => operations.sendRegister(summed(form)),
  sendRegisterDataCifAccBT: (form: Body) => operations.sendRegisterDataCifAccBT(summed(form)),
  // A promise of an action like `verifyOTP`, here because the vendor's id must be awaited.
  activeEKYC: async (given: { token?: string; userName: string; password: string; urlPublisher: string }) =>
    operations.activeEKYC({
      ...given,
      deviceId: uniqueId(),
      vendorId: await vendorId(),
      isCheckDecree: true,
    }),
};
