import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { Loader, LoadingMark } from '#/components/basics/Loading';
import { TextLink } from '#/components/basics/TextLink';
import { PinCode, type PinCodeHandle } from '#/components/codes/PinCode';
import { usePause } from '#/components/hooks/usePause';
import { RetryNotice } from '#/components/messages/RetryNotice';
import { appOperations } from '#/core/application/state';
import { getBioCode } from '#/core/bioCode';
import { resetTo } from '#/core/navigation';
import { storeService } from '#/core/storage/storeService';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { hasBiometrics } from '#/platform/biometrics';
import { softTokenSelectors } from '../softToken/engine';
import { holdsSoftToken } from '../softToken/holder';
import { resetSoftTokenPin } from '../softToken/resetPin';
import { useCodePlace } from './codePlaces';
import { SecurityType } from './codes';
import { type Facts, tellChecked, tellNotSetUp, tellView } from './events';
import { ForgottenPin } from './ForgottenPin';
import { ModalResetSoftToken } from './ModalResetSoftToken';
import { SmsCode } from './SmsCode';

/** What the prepare answer says of this transaction. */
type Prepared = { securityType?: string; tokenTransaction?: string; qrString?: string };

type Props = {
  data?: Prepared | null;
  /** The host's request runs; nothing more is reported meanwhile. */
  loading?: boolean;
  onComplete: (proof?: string) => void;
  desOtp?: string;
  /** Has another code sent for this transaction. Each service of the bank has its own way; without one the customer goes back. */
  resend?: () => Promise<boolean>;
  callbackScreenView?: (securityType: string) => void;
  callbackVerified?: (securityType: string, passed: boolean) => void;
  callbackNotSetupSoftToken?: () => void;
} & Pick<Facts, 'serviceType' | 'routeParams'>;

type InputProps = Props & {
  securityType?: string;
  /** Turns a right PIN into the proof for the host. */
  proofOfPin: () => Promise<string | undefined>;
  quietWait?: boolean;
};

const startAfresh = () => {
  resetTo('LoginScreen');
  dispatch(appOperations.reactive());
};

/** The keys are there, but the phone does not give them out now. */
const tellLocked = () => Utils.toast(t('application.phone_locked'));
/** The key on this phone opens nothing any more; without it the settings offer a new one. */
const setUpAnew = async () => {
  await storeService.saveFPVerifyKey(null);
  resetTo('SettingScreen');
};
const tellFault = () => Utils.alert(t('vefiry.security_fault'), '', startAfresh);

/** Collects the customer's second factor: an SMS code, the soft token's PIN, or a signature by fingerprint or face. */
function SecondFactor({ securityType, data, loading = false, proofOfPin, quietWait, ...host }: InputProps) {
  useCodePlace();
  const [resetting, setResetting] = useState(false);
  const [checking, setChecking] = useState(false);
  const pad = useRef<PinCodeHandle>(null);
  const boxes = useRef<{ reset: () => void; clear: () => void }>(null);
  const pause = usePause();
  /** A proof that is ready only after the customer has left is given to nobody. */
  const stillHere = () => pause(0);
  const facts = { ...host, data };

  const verified = (passed: boolean, reason?: string) => {
    host.callbackVerified?.(securityType ?? '', passed);
    tellChecked(facts, securityType, passed, reason);
  };

  const notSetUp = () => {
    tellNotSetUp(facts);
    host.callbackNotSetupSoftToken?.();
    Utils.changeVerifySetting(t('softtoken.desc_notregister'));
  };

  /** Nothing runs, and the customer has not gone on: they may want another try. */
  const [isIdle, setIsIdle] = useState(false);
  useEffect(() => {
    if (loading) return () => void pause(500).then(() => setIsIdle(true));
  }, [loading]);

  /** True once the host has the signature. */
  const sign = async () => {
    if (!(await storeService.hasFPVerifyKey())) return Utils.changeVerifyGoToSetting(t('bioCode.not_here'));
    await stillHere();
    const { result, key } = await storeService.openFPVerifyKey('Authentication Required');
    AppsflyerTracker.setUsingBiometricAuthen();
    if (result !== 'ok') {
      if (result === 'changed') Utils.changeVerifyGoToSetting(t('bioCode.changed'));
      else Utils.toast(t('common-authen.bioFail'));
      return verified(false, result);
    }
    // Without this transaction's own token there is nothing that a signature could prove.
    const signature = data?.tokenTransaction ? await getBioCode(data.tokenTransaction, key) : '';
    await stillHere();
    verified(Boolean(signature));
    if (!signature) return tellFault();
    host.onComplete(signature);
    return true;
  };
  const askToSign = async () => {
    setIsIdle(false);
    setIsIdle(!(await sign().catch(tellLocked)));
  };

  /** Asked while the customer types the PIN, which may have been renewed on another phone. */
  const held = useRef<Promise<boolean>>(undefined);
  const open = useEffectEvent(async () => {
    if (!securityType) return;
    if (securityType === SecurityType.BIOMETRIC && !(await hasBiometrics()))
      return Utils.toast(t('common-authen.bioNotAvaiable'));
    host.callbackScreenView?.(securityType);
    tellView(facts, securityType);
    if (securityType === SecurityType.BIOMETRIC) await askToSign();
    if (securityType !== SecurityType.SOFT_OTP) return;
    held.current = holdsSoftToken();
    if (!(await held.current)) notSetUp();
  });
  useEffect(() => void open().catch(tellLocked), []);

  const proveByPin = async (pin: string) => {
    if ((await held.current) === false) return notSetUp();
    const { isPin, locked } = await softTokenSelectors.comparePin(pin);
    const proof = isPin ? await proofOfPin() : undefined;
    await stillHere();
    if (isPin === null) return tellFault();
    verified(isPin);
    if (locked) setResetting(true);
    if (isPin) host.onComplete(proof);
  };
  const check = async (pin: string) => {
    if (loading || checking || !pin) return;
    setChecking(true);
    await pause(300);
    await pad.current?.newAttempt();
    await proveByPin(pin).catch(tellLocked);
    setChecking(false);
  };

  /** A code stands in the boxes that has gone out. */
  const spent = useRef(false);
  const typed = async (code: string) => {
    spent.current = true;
    host.onComplete(code);
    await pause(300);
    if (spent.current) boxes.current?.clear();
  };
  // After a refusal the next code can be typed as soon as the customer reads why, and stays.
  useLayoutEffect(() => {
    if (loading) return;
    spent.current = false;
    boxes.current?.reset();
  }, [loading]);

  return (
    <View style={{ flex: 1 }}>
      {securityType === SecurityType.SOFT_OTP && (
        <>
          <PinCode
            ref={pad}
            status="enter"
            sentenceTitle={t('vefiry.input_so')}
            loading={loading || checking}
            endProcess={check}
          />
          <ForgottenPin onPress={resetSoftTokenPin} />
        </>
      )}
      {securityType === SecurityType.SMS && (
        <SmsCode ref={boxes} text={host.desOtp ?? t('vefiry.input_otp')} resend={host.resend} onComplete={typed} />
      )}
      {securityType === SecurityType.BIOMETRIC && quietWait && loading && (
        <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
          <LoadingMark />
        </View>
      )}
      {securityType === SecurityType.BIOMETRIC && isIdle && !loading && (
        <>
          <RetryNotice text={t('common-authen.bioFail')} onRetry={askToSign} />
          <TextLink text={t('bioCode.anew')} onPress={setUpAnew} />
        </>
      )}
      {(securityType === SecurityType.SMS || (securityType === SecurityType.BIOMETRIC && !quietWait)) && (
        <Loader modalVisible={loading} />
      )}
      <ModalResetSoftToken
        visibleModal={resetting}
        setVisibleModal={setResetting}
        resetPin={resetSoftTokenPin}
        message={t('softtoken.comfirm_reset_pin')}
      />
    </View>
  );
}

/** Hands over the proof itself: the soft token's code is computed here, from the transaction's own text. */
export const Verify = (props: Props) => (
  <SecondFactor
    {...props}
    securityType={props.data?.securityType}
    proofOfPin={() => softTokenSelectors.getQROtp(props.data?.qrString)}
  />
);

/** A right PIN ends the input without a code: the host asks the bank for the transaction's text and shows the code. */
export const VerifyNew = ({ securityType, ...props }: Props & { securityType?: string }) => (
  <SecondFactor {...props} securityType={securityType} quietWait proofOfPin={async () => undefined} />
);
