import { appOperations } from '#/core/application/state';
import { askBank } from '#/core/ask';
import { FirstLoginType } from '#/core/constants';
import { resetTo } from '#/core/navigation';
import { storeService } from '#/core/storage/storeService';
import { dispatch, getState } from '#/core/store';
import { Utils } from '#/core/utils';
import { decree2345Operations } from '#/features/onboarding/state/decree2345';
import { confirmOperation, type VerificationEnd } from '#/flows/verification/confirmOperation';
import { uniqueId, vendorId } from '#/platform/device';
import type { ActiveUserResponse } from './state';

type FaceCheck = { end: VerificationEnd; id: string };

/** The face check of a first sign-in: how it ended, and the id that proves it. */
export async function checkFirstLoginFace(): Promise<FaceCheck> {
  const started = await askBank(decree2345Operations.initFaceAuthen({ uiid: uniqueId() }), { repeatable: true });
  if (!started.ok) return { end: 'refused', id: '' };
  const id = started.data?.authVerificationId ?? '';
  return { end: await confirmOperation(id, { hideBackHome: true }), id };
}

/** Tells the bank that the first sign-in on this phone is over. */
export async function completeFirstLogin(verificationId?: string): Promise<boolean> {
  const body = { uiid: uniqueId(), vendorId: await vendorId(), verificationId };
  return (await askBank(decree2345Operations.completeFirstLogin(body), { repeatable: true })).ok;
}

/**
 * Somebody has signed in or opened an account here: the phone is that customer's now, and nothing stays of whoever had it
 * before. A screen that waits underneath never sees a phone without a customer, so it stays where it is.
 */
export async function saveActiveUser(answer: ActiveUserResponse, userName: string) {
  const { userInfo, activeCode } = answer;
  const before = getState().user;
  // A sign-in that was broken off leaves only a name.
  const isTaken = before?.userName || before?.activeCode || (await storeService.getUserName());
  const forgotten = isTaken ? dispatch(appOperations.reactive()) : undefined;
  const token = storeService.setTokenNo(String(userInfo?.tokenNo ?? ''));
  dispatch({
    type: 'login/ACTIVE_COMPLETED',
    payload: { ...answer, userInfo: { cifNo: userInfo?.cif, ...userInfo, userName } },
  });
  await forgotten;
  await Promise.all([
    token,
    storeService.setActiveCode(activeCode),
    storeService.setUserName(userName),
    storeService.setUserNameOrMobile(userName),
    userInfo?.cif && Utils.increaseNumberOfLogin(userInfo.cif),
  ]);
}

/** From now on the phone knows its customer and starts on the main screen. */
export const rememberCustomer = (how: string = FirstLoginType.completed) => dispatch(appOperations.saveFirstLogin(how));

/** A first sign-in that cannot be finished begins anew, with nothing left of it. */
export function abandonFirstLogin() {
  dispatch(appOperations.reactive());
  resetTo('LoginScreen');
}

/** The steps that follow stand alone: the way back would lead to what is done. */
export async function endFirstLogin(verificationId: string, next: 'SetupPinFirstLogin' | 'SetupPinNew') {
  if (!(await completeFirstLogin(verificationId))) return abandonFirstLogin();
  rememberCustomer();
  resetTo(next);
}

/** For a customer whose face alone is missing. Where it could not be asked for, they stay and can try again. */
export async function finishFirstLogin(next: 'SetupPinFirstLogin' | 'SetupPinNew') {
  const { end, id } = await checkFirstLoginFace();
  if (end === 'done') await endFirstLogin(id, next);
  else if (end !== 'notPossible') abandonFirstLogin();
}
