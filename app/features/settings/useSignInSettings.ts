import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { SECURITY_TYPE } from '#/core/application/state';
import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import { signInFirst } from '#/core/signInFirst';
import { storeService } from '#/core/storage/storeService';
import { dispatch, useSelector } from '#/core/store';
import { type TextKey, t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { askBiometrics, looksForFace } from '#/platform/biometrics';
import { settingOperations } from './state';

export const afterSignIn = (run: () => void) => signInFirst(run, { isSetting: true });
export const confirm = (text: TextKey, accept: () => void) =>
  Utils.confirm(t('application.title_confirm'), t(text), accept);
const askFirst = (text: TextKey, accept: () => void) => afterSignIn(() => confirm(text, accept));

/** True once the phone has recognised its owner; otherwise the customer is told why not. */
async function isRecognised() {
  AppsflyerTracker.setUsingBiometricAuthen();
  const result = await askBiometrics(t('setting.biometric_prompt'), t('action.action_cancel'));
  if (result !== 'ok') Utils.bioError(result);
  return result === 'ok';
}

/** The phone does not give out what it keeps for the customer. */
const readable = (act: () => Promise<unknown>) => () => act().catch(() => Utils.toast(t('application.phone_locked')));

/** How the customer signs in and confirms payments. One phone uses its biometrics for one of the two. */
export function useSignInSettings() {
  const { loginSecurityType, securityTypeMB } = useSelector(({ user }) => user);
  const [isFace, setIsFace] = useState(true);
  const [ask, isBusy] = useAsk();
  /** The key that signs payments may be on another phone, or have got lost on its way here. */
  const [canSign, setCanSign] = useState(true);
  useFocusEffect(useCallback(() => void storeService.hasFPVerifyKey().then(setCanSign), []));
  useEffect(() => {
    looksForFace().then(setIsFace, () => {});
  }, []);

  async function turnBiometricSignInOn() {
    if (await storeService.hasAuthBioKey()) return void dispatch(settingOperations.turnOnLoginFP());
    if (await isRecognised()) await ask(settingOperations.getPrivateKeyFP(), { repeatable: true });
  }
  async function turnBiometricVerificationOn() {
    if (!(await isRecognised())) return;
    const sent = await ask(settingOperations.sendOtpVerify(), { repeatable: true });
    if (sent.ok) push('SettingVerifyOTP');
  }
  const hasPin = async () => Boolean(await storeService.getPinCode());

  const signsInBy = (type: string) => loginSecurityType === type;
  const confirmsBy = (type: string) => securityTypeMB === type;
  const toSms = () =>
    askFirst('setting.change_verify_sm', () => push('ChangeVerifyTransaction', { type: SECURITY_TYPE.OTP }));

  return {
    isFace,
    isBusy,
    biometricSignIn: {
      isOn: signsInBy(SECURITY_TYPE.FP),
      turn: () =>
        signsInBy(SECURITY_TYPE.FP)
          ? askFirst('setting.change_login_pw', async () => {
              // First, because the phone's wallet is told of the change with the key that is there.
              await storeService.setAuthBioKey(null);
              dispatch(settingOperations.turnOffLoginFP());
            })
          : afterSignIn(() =>
              confirmsBy(SECURITY_TYPE.FP)
                ? Utils.toast(t('setting.registedBioVerify'))
                : confirm('setting.change_login_fp', turnBiometricSignInOn),
            ),
    },
    pinSignIn: {
      isOn: signsInBy(SECURITY_TYPE.PIN),
      turn: () =>
        signsInBy(SECURITY_TYPE.PIN)
          ? askFirst('setting.change_login_pw', () => dispatch(settingOperations.turnOffLoginPin()))
          : askFirst(
              'setting.change_login_pin',
              readable(async () => {
                if (await hasPin()) dispatch(settingOperations.turnOnLoginPin());
                else push('SetupPinScreen');
              }),
            ),
    },
    changePin: readable(async () => push((await hasPin()) ? 'ChangePinScreen' : 'SetupPinScreen')),
    softToken: {
      isOn: confirmsBy(SECURITY_TYPE.SOFT_TOKEN),
      turn: () =>
        confirmsBy(SECURITY_TYPE.SOFT_TOKEN)
          ? toSms()
          : askFirst(
              'setting.change_verify_so',
              readable(async () => {
                const key = await storeService.getSoftTokenKey();
                if (key?.privateKey) push('ChangeVerifyTransaction', { type: SECURITY_TYPE.SOFT_TOKEN });
                else push('SoftTokenScreen');
              }),
            ),
    },
    biometricVerification: {
      isOn: confirmsBy(SECURITY_TYPE.FP) && canSign,
      turn: () =>
        confirmsBy(SECURITY_TYPE.FP) && canSign
          ? toSms()
          : afterSignIn(() =>
              signsInBy(SECURITY_TYPE.FP)
                ? Utils.toast(t('setting.registedBioLogin'))
                : confirm('setting.change_verify_fp', turnBiometricVerificationOn),
            ),
    },
  };
}
