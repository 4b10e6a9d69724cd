/*
 * Runs the steps of the current verification flow and reports its end to that flow. `position`
 * picks the step to show; a step answers with `pass`, which moves on or resolves the flow, or with
 * `fail`, which opens a message box. The box leads back to the same step through `retry` or out
 * through `end`, which rejects the flow with a code. Losing focus, closing the screen or a session
 * lock in between rejects it as well, so whoever waits for the flow gets an answer.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { AnimatedLoadingScreen } from '#/components/basics/Loading';
import { Text } from '#/components/basics/Text';
import { usePause } from '#/components/hooks/usePause';
import { type BoxButton, MessageBox } from '#/components/messages/MessageBox';
import { Topbar, TopbarSpacer } from '#/components/pages/Topbar';
import { pop } from '#/core/navigation';
import { useSelector } from '#/core/store';
import { Translator, t } from '#/core/translator';
import { startPinReset } from '#/flows/softToken/resetPin';
import { AuthVerification, closeVerification, type VerificationFlow } from '#/flows/verification/AuthVerification';
import type { AuthVerifyStep } from '#/flows/verification/client';
import {
  type AuthStepError,
  ERROR_CODE_RETRY_LIST,
  ERROR_CODE_TITLE_2,
  ERROR_CODE_TITLE_3,
  ERROR_CODE_TITLE_4,
  MAPPING_TYPE_CODE,
  REJECT_CODE,
  RESOLVE_CODE,
  type RejectCode,
  VERIFICATION_TYPE,
  WAY_ON,
} from '#/flows/verification/codes';
import { openAppSettings } from '#/platform/links';
import { Colors } from '#/themes/colors';
import { AuthStepFaceAuthen } from '../components/AuthStepFaceAuthen';
import { AuthStepFingerprint } from '../components/AuthStepFingerprint';
import { AuthStepSms } from '../components/AuthStepSms';
import { AuthStepSoftToken } from '../components/AuthStepSoftToken';
import type { StepComponent } from '../components/step';

/**
 * Keyed by the `type` that each entry of `flow.verifies` carries.
 */
const STEPS: Record<string, StepComponent> = {
  SMS: AuthStepSms,
  SOFT_TOKEN: AuthStepSoftToken,
  FINGERPRINT: AuthStepFingerprint,
  FACE_AUTHEN: AuthStepFaceAuthen,
};

/**
 * The values serve twice: as the method of an error and as the end of the text key
 * `common-authen.…`. FACE_AUTHEN has no entry, so `mismatch` lets a lone face step through.
 */
const METHOD: Record<string, 'softToken' | 'biometrics' | 'sms'> = {
  SOFT_TOKEN: 'softToken',
  FINGERPRINT: 'biometrics',
  SMS: 'sms',
};

/**
 * The first list that holds the code wins; a code in none of them gets the general title.
 */
const titleOf = (code: string) => {
  if (ERROR_CODE_TITLE_2.includes(code)) return t('common-authen.notify2');
  if (ERROR_CODE_TITLE_3.includes(code)) return t('common-authen.notify3');
  if (ERROR_CODE_TITLE_4.includes(code)) return t('common-authen.notify4');
  return t('common-authen.notify');
};

/** A single step must be the one that the customer has chosen to confirm transactions with. */
function mismatch(verifies: AuthVerifyStep[], securityType: string): AuthStepError | undefined {
  // `more` is set as soon as there are two steps, and then nothing is compared. For a lone SMS
  // step and a customer whose type maps to SOFT_TOKEN, the result is ATF-03 with the method `sms`.
  const [only, more] = verifies;
  const method = only && METHOD[only.type];
  if (!method || more || !securityType || only.type === MAPPING_TYPE_CODE[securityType]) return undefined;
  const e = { code: 'ATF-03', message: t('common-authen.issuesSecurity'), type: method };
  return { step: VERIFICATION_TYPE.FINGERPRINT, type: 'SERVICE', e };
}

type Failed = AuthStepError & { count: number };

/** The one screen on which a verification runs: one step after the other, with a way on from every failure. */
export default function AuthCommon() {
  // The flow is taken once, on the first render, so this screen stays with it even if
  // `AuthVerification.flow` changes later.
  const [flow] = useState(() => AuthVerification.flow);
  return flow ? <Steps flow={flow} /> : null;
}

function Steps({ flow }: { flow: VerificationFlow }) {
  const securityType = useSelector(({ user }) => user.securityTypeMB);
  const locked = useSelector(({ application }) => application.isTimeout);
  // Keeps how things stood on opening: a verification begun on a locked phone, as in a sign-in,
  // must not be closed by that same lock.
  const [lockedAtFirst] = useState(locked);
  const focused = useIsFocused();
  const pause = usePause();

  const [position, setPosition] = useState(0);
  // A mismatch counts as the first failure before a step has been shown.
  const [failed, setFailed] = useState<Failed | undefined>(() => {
    const error = mismatch(flow.verifies, securityType);
    return error && { ...error, count: 1 };
  });
  // With a mismatch the box is open and `paused` is true from the first render, so the unsuitable
  // step is not mounted and sends nothing.
  const [asking, setAsking] = useState(Boolean(failed));
  /** No step is shown: there is none to start, or the next try is about to begin. */
  const [paused, setPaused] = useState(asking);
  const step = flow.verifies[position];
  const Step = step && STEPS[step.type];

  // `noPop`, because the screen is already being left when this runs.
  const left = useEffectEvent(() => flow.doReject2({ code: REJECT_CODE.BACK_SCREEN, noPop: true }));
  useEffect(() => {
    if (!focused) return;
    // Another screen was opened over this one, and the verification ended with that.
    if (flow.isOver) return pop();
    // The cleanup runs on blur and on unmount.
    return () => left();
  }, [focused, flow]);
  useEffect(() => {
    if (!locked || lockedAtFirst) return;
    left();
    closeVerification();
  }, [locked, lockedAtFirst]);

  // Pausing unmounts the step for half a second. It then mounts afresh, which also clears the
  // guard in `useStep` that allows one confirmation per showing.
  const retry = async () => {
    setAsking(false);
    setPaused(true);
    await pause(500);
    setPaused(false);
  };
  const resetPin = async () => {
    // A reset that did start ends this verification; one that did not brings the same step back.
    if (await startPinReset()) flow.doReject2({ code: REJECT_CODE.RESET_PIN_SOFT });
    else retry();
  };
  const end = (code: RejectCode) => {
    setAsking(false);
    if (code === REJECT_CODE.RESET_PIN_SOFT) resetPin();
    else flow.doReject2({ code });
  };
  // The failures of a finished step are forgotten, so the next one counts from zero. After the
  // last step `position` points past the end, and the loading picture shows until the flow is
  // resolved.
  const pass = async () => {
    setFailed(undefined);
    setPosition(position + 1);
    if (flow.verifies[position + 1]) return;
    await pause(200);
    flow.doResolve({ code: RESOLVE_CODE.DONE });
  };
  const fail = (error: AuthStepError) => {
    // A step may still report after the flow has ended; a box would then have nothing to continue.
    if (flow.isOver) return;
    const { step: at, e } = error;
    if (at === 'INTRODUCE_BACK' || (at === VERIFICATION_TYPE.FACE_AUTHEN && e.code === 'TS-003'))
      return end(REJECT_CODE.BACK_SCREEN);
    // A call that got no answer does not use up an attempt: after one refusal and one lost call
    // the count is still 1.
    setFailed({ ...error, count: (failed?.count ?? 0) + (e.answered === false ? 0 : 1) });
    setAsking(true);
  };

  const { hideBackHome, options } = flow.given;
  return (
    <View style={{ flex: 1, backgroundColor: Colors.white }}>
      <Topbar
        title={t(options?.isUrlOnboarding ? 'common-authen.face-authen.introduce.title' : 'application.verify')}
        disableRightIcon={hideBackHome}
        customRightWidget={hideBackHome && <TopbarSpacer />}
      />
      <View style={{ flex: 1 }}>
        {(paused || !step) && <AnimatedLoadingScreen />}
        {!paused && step && Step && (
          <Step
            key={step.id}
            flow={flow}
            authVerificationDetailId={step.id}
            onCompleted={pass}
            onFailed={fail}
            onResetPin={resetPin}
          />
        )}
      </View>
      {failed && (
        <AuthPopupModal
          visible={asking}
          failed={failed}
          maxAttempt={step?.maxAttempt ?? 0}
          onEnd={end}
          onRetry={retry}
        />
      )}
    </View>
  );
}

type BoxProps = {
  visible: boolean;
  failed: Failed;
  maxAttempt: number;
  onEnd: (code: RejectCode) => void;
  onRetry: () => void;
};

function AuthPopupModal({ visible, failed, maxAttempt, onEnd, onRetry }: BoxProps) {
  const { message, type: method, answered } = failed.e;
  const isLost = answered === false;
  const code = isLost ? '' : (failed.e.code ?? '');
  const ofService = failed.type === 'SERVICE';
  const way = ofService ? WAY_ON[code] : undefined;
  // A code with its own way on is not also offered for retry.
  const retryable = isLost || (ofService && !way && ERROR_CODE_RETRY_LIST.includes(code));
  // With `maxAttempt` 3 and two failures counted, 1 is left; after the third it is 0 and the retry
  // button goes. A `maxAttempt` of 0 means no limit here, and no number is shown.
  const left = maxAttempt - failed.count;

  const buttons: BoxButton[] = [];
  // A way without `ends` opens the phone's settings and leaves `asking` set, so the customer finds
  // the box again on return.
  if (way) buttons.push({ text: t(way.text), onPress: () => (way.ends ? onEnd(way.ends) : openAppSettings()) });
  if (retryable && (isLost || !maxAttempt || left > 0))
    buttons.push({ text: t('common-authen.retry'), onPress: onRetry });
  buttons.push({
    text: t('common-authen.close'),
    look: buttons.length ? 'plain' : 'main',
    // Closing a failure of the retryable kind counts as giving up, even when no attempts are left;
    // other failures end as an error.
    onPress: () => onEnd(retryable ? REJECT_CODE.CANCEL_RETRY : REJECT_CODE.ERROR),
  });

  // A line never ends within the code: whoever calls the bank reads it out.
  const inOne = code.replaceAll('-', '-\u2060');
  const isKnown = retryable || (message && code);
  // A message M with the code ATF-03 reads "M (ATF-03)"; a retryable code without a message stands
  // alone in its brackets. A lost call shows its message without a code.
  const said = isLost ? message : isKnown && `${message ?? ''} (${inOne})`.trim();
  const lines = [said || t('common-authen.messageErrorDefault')];
  const methodText = method && Translator.find(`common-authen.${method}`);
  if (methodText) lines.push(`${t('common-authen.issuesSecurity2')}: ${methodText}`);
  if (retryable && !isLost && left > 0 && code !== 'ATF-04')
    lines.push(`${t('common-authen.countRetry1')} ${left} ${t('common-authen.countRetry2')}`.trim());
  return (
    <MessageBox visible={visible} title={titleOf(code)} buttons={buttons} compact>
      {lines.map((line) => (
        <Text key={line} style={{ lineHeight: 22, textAlign: 'center' }}>
          {line}
        </Text>
      ))}
    </MessageBox>
  );
}
