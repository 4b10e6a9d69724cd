import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { PinCode, type PinCodeHandle } from '#/components/codes/PinCode';
import { usePause } from '#/components/hooks/usePause';
import { t } from '#/core/translator';
import { softTokenSelectors } from '#/flows/softToken/engine';
import { holdsSoftToken } from '#/flows/softToken/holder';
import { VERIFICATION_TYPE } from '#/flows/verification/codes';
import { ForgottenPin } from '#/flows/verification/ForgottenPin';
import { AuthSoftOtpPanel } from '#/flows/verification/SoftOtp';
import { failure, type StepProps, useStep } from './step';

export function AuthStepSoftToken(props: StepProps) {
  const { flow, onResetPin } = props;
  const step = useStep(VERIFICATION_TYPE.SOFT_TOKEN, 400, props);
  const pause = usePause();
  const [qrString, setQrString] = useState<string>();
  const [busy, setBusy] = useState(false);
  const pad = useRef<PinCodeHandle>(null);

  /** Asked while the customer types the PIN, which may have been renewed on another phone. */
  const held = useRef<Promise<boolean>>(undefined);
  const open = useEffectEvent(async () => {
    if (await softTokenSelectors.isLocking()) return step.fail(failure('ATF-09', 'common-authen.lock_softtoken'));
    held.current = holdsSoftToken();
    if (await held.current) return;
    flow.given.stepConfig?.SOFT_TOKEN?.callbackNotSetupSoftToken?.();
    step.fail(failure('ATF-06', 'common-authen.desc_notregister'));
  });
  useEffect(() => void open().catch(() => {}), []);

  const challengeFor = async (pin: string) => {
    const { isPin, locked } = await softTokenSelectors.comparePin(pin, true);
    if (isPin === null) throw failure('ATF-03', 'common-authen.issuesSecurity', 'softToken');
    if (locked) throw failure('ATF-09', 'common-authen.lock_softtoken');
    if (!isPin) throw failure('ATF-08', 'common-authen.pin_not_match');
    const answer = await step.start({ softToken: { token: pin } }, false);
    const challenge = answer?.data?.softToken;
    if (!challenge) throw failure('ATF-07', 'common-authen.challengeNull');
    return challenge.qrString ?? '';
  };

  /** The pad stays busy after a failure: the step is then shown afresh, or over. */
  const enter = async (pin: string) => {
    if (busy) return;
    setBusy(true);
    await pause(200);
    if ((await held.current) === false) return;
    void pad.current?.newAttempt();
    try {
      setQrString(await challengeFor(pin));
      setBusy(false);
    } catch (error) {
      step.fail(error);
    }
  };

  if (qrString !== undefined)
    return (
      <AuthSoftOtpPanel
        title={t('transfer_new.transfer_verify_softOTP')}
        qrString={qrString}
        seconds={120}
        loading={busy}
        onConfirm={(code) => {
          setBusy(true);
          step.confirm(code, false);
        }}
      />
    );
  return (
    <View style={{ flex: 1, paddingBottom: 24 }}>
      <PinCode ref={pad} status="enter" sentenceTitle={t('vefiry.input_so')} loading={busy} endProcess={enter} />
      <ForgottenPin onPress={onResetPin} />
    </View>
  );
}
