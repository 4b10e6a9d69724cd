import { storeService } from '#/core/storage/storeService';
import { Utils } from '#/core/utils';
import { setBankNow } from '#/core/utils/bankNow';
import { screenAnalytics } from '#/platform/screenAnalytics';
import { Cache } from './cache';
import type { Body } from './types';

type Record_ = Record<string, never>;
type Keep = (answer: Record_, body: Body) => unknown;

const keepSession: Keep = ({ tokenNo, activeCode, cif, timeCreateToken }) => {
  // A day alone says nothing of the hour.
  if (/:|^\d{10,}$/.test(String(timeCreateToken ?? ''))) setBankNow(Utils.toDateObject(timeCreateToken));
  if (tokenNo) storeService.setTokenNo(tokenNo);
  if (activeCode) storeService.setActiveCode(activeCode);
  if (cif) Utils.increaseNumberOfLogin(cif);
};

/** Answers that carry a session token or a key: what the phone keeps of them, by the request's type. */
export const KEPT_ANSWERS: Record<string, Keep> = {
  'login/AUTH_USER': keepSession,
  'login/VERIFY_USER': keepSession,
  'login/ACTIVE': ({ userInfo, activeCode }, body) => keepSession(Object.assign({}, userInfo, { activeCode }), body),
  'login/LOGIN': (_, { userName }) => {
    storeService.setUserName(String(userName));
    storeService.setUserNameOrMobile(String(userName));
  },
  'ekyc/EKYC_VERIFY_OTP': ({ xRequest }) => xRequest && screenAnalytics.setUserId(xRequest),
  'setting/CHANGE_PASS': ({ tokenNo }) => tokenNo && storeService.setTokenNo(tokenNo),
  'softtoken/ACTIVE': (answer) => storeService.saveSoftTokenKey(answer),
  'softtoken/CHANGE_PIN': ({ pinCode }) => storeService.changeSoftTokenPin(pinCode),
  'softtoken/RESET_PIN_OTP': ({ pinCode }) => storeService.changeSoftTokenPin(pinCode),
  'softtoken/GET_INFO': ({ data }) =>
    storeService.changeSoftTokenPin((data as Body | undefined)?.pinCode as string | undefined),
  'setting/ACTIVE_FP_VERIFY': (answer) => storeService.saveFPVerifyKey(answer),
  'setting/ACTIVE_FP_LOGIN': (answer) => storeService.setAuthBioKey(answer),
  'setting/UPDATE_FP_LOGIN': (answer) => storeService.setAuthBioKey(answer),
  'setting/SETUP_PIN': () => storeService.savePinCode(),
  // Coming back to the soft token needs the key that is still on the phone.
  'setting/CHANGE_SECURITY_TYPE': (_, { securityType }) => securityType !== 'SO' && storeService.saveSoftTokenKey(),
  'account/CARD_CHANGE_STATUS': () => Cache.reset(),
};
