/*
 * Checks the code sent to the newcomer's phone and leads on once the bank answers with a token. A
 * clock runs beside the entry: while it runs, a completed code goes to the bank; once it has
 * stopped, a code is turned away on the spot until another one is sent. A failed check shows its
 * reason and for a short while holds back the sending of a new code. A new code replaces the ids
 * kept in `gathered` and starts the clock afresh.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard, StyleSheet, Vibration, View } from 'react-native';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { Spinner } from '#/components/basics/Spinner';
import { Text } from '#/components/basics/Text';
import { TextLink } from '#/components/basics/TextLink';
import { CustomInput } from '#/components/codes/CustomInput';
import { EkycCountDown, useCodeClock } from '#/components/codes/codeClock';
import { usePause } from '#/components/hooks/usePause';
import type { Failure } from '#/core/api/types';
import { useAsk } from '#/core/ask';
import { storeService } from '#/core/storage/storeService';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { timed } from '../../capture/timed';
import { RegisterPage } from '../components/RegisterPage';
import { ekycOperations } from '../state/ekyc';
import type { RegisterStepProps } from '../step';

/** Seconds that the code is good. */
const CODE_LIFE = 180;
/**
 * How long a refused code keeps the resend link from working; a tap meanwhile gets a toast.
 */
const REST = 3000;
const BUZZ = 500;
/** The bank takes none until it has sent another one. */
const NO_MORE_CODES = '500';

/** Proves that the number is the newcomer's own. */
export function EkycOTP({ gathered: { numberPhone, dataOtpVerify }, keep, onDone, onBack, page }: RegisterStepProps) {
  // Checking and sending are tracked apart: either one makes the page busy, but only the checking
  // shows the spinner in place of the countdown.
  const [ask, isVerifying] = useAsk();
  const [askAgain, isSending] = useAsk();
  const [reason, setReason] = useState('');
  const [isResting, setResting] = useState(false);
  const boxes = useRef<{ reset: () => void; clear: () => void }>(null);
  // The moment of the first entry in this step. It is set once and kept through wrong and resent
  // codes, so the logged start covers all the tries.
  const inputNumberStart = useRef<number>(undefined);
  const pause = usePause();
  // Runs when the time is up: the keyboard goes and the reason stays on screen, as nothing here
  // takes it away before another code comes.
  const clock = useCodeClock(CODE_LIFE, () => {
    Vibration.vibrate(BUZZ);
    Keyboard.dismiss();
    setReason(t('ekyc.expired_otp'));
  });
  // An effect event, so that the clock starts on mounting and is not started again by later
  // renders.
  const start = useEffectEvent(clock.start);
  useEffect(() => start(), []);

  // Shows the bank's reason and begins the rest. An ordinary refusal is wiped away after the
  // pause; one that ends the code stays until a new code is sent.
  const tellWrong = async ({ message, status }: Failure) => {
    const isDead = status === NO_MORE_CODES;
    // A stopped clock makes `check` turn away further entries without asking the bank.
    if (isDead) clock.stop();
    setReason(message || t('application.interrupted'));
    setResting(true);
    await pause(REST);
    setResting(false);
    // Compares before clearing, because during the pause another check or a new code may have
    // changed the text; a newer reason must not be wiped by an older timer.
    if (!isDead) setReason((now) => (now === message ? '' : now));
  };
  const refuse = () => {
    Vibration.vibrate(BUZZ);
    boxes.current?.reset();
  };
  const check = async (otpInput: string) => {
    // A code completed while another is being checked is dropped, so two checks do not run at
    // once.
    if (isVerifying) return;
    // Stands before the reason is cleared, so the text saying why the code no longer counts
    // remains visible.
    if (!clock.isRunning) return refuse();
    setReason('');
    const register_time = Date.now();
    // The stored reference may be absent, but `verifyOTP` wants a string.
    const urlPublisher = (await storeService.getVoucherRef()) ?? '';
    const { sessionId, otpTranSn } = dataOtpVerify ?? {};
    const given = { sessionId, otpTranSn, otpInput, mobile: numberPhone, urlPublisher };
    // `verifyOTP` gives a promise of an action, hence the await inside `ask`. `timed` encloses
    // both, so gathering the device facts falls within it.
    const answer = await timed('verifyEkycOTP', async () =>
      ask(await ekycOperations.verifyOTP(given), { tellsRefusal: true, tellsTimeout: true }),
    );
    // If no entry was noted, the start falls back to the time of the check.
    const start_timestamp = inputNumberStart.current ?? register_time;
    const facts = { start_timestamp, register_time, customer_info: { mobile_no: numberPhone } };
    if (!answer.ok) {
      refuse();
      const reasons = AppsflyerTracker.createErrorInfo(answer.failure);
      AppsflyerTracker.logBizEvent('ONBOARDING_INPUT_OTP_FAIL', { ...facts, ...reasons });
      // Only an answer from the bank brings its own reason and the rest. Without one, a general
      // text is shown and a new code may be asked for at once.
      return answer.failure.answered ? tellWrong(answer.failure) : setReason(t('application.interrupted'));
    }
    const { token, flagRetry, dataEkycRetry } = answer.data ?? {};
    // A success without a token is handled as a failure, since the later requests of the opening
    // carry it.
    if (!token) {
      refuse();
      return setReason(t('application.interrupted'));
    }
    // Logged after the token is seen. For the step that follows, undefined means the usual order,
    // from 'code' to 'capture'; with both `flagRetry` and a saved card the capture is skipped.
    AppsflyerTracker.logBizEvent('ONBOARDING_INPUT_OTP_SUCCESS', facts);
    // The bank may have the card from an earlier attempt.
    onDone({}, flagRetry && dataEkycRetry ? 'card' : undefined);
  };
  const resendCode = async () => {
    if (isResting) return Utils.toast(t('ekyc.wait_send_otp'));
    AppsflyerTracker.logGestureEvent('ONBOARDING_OTP_INPUT_TAP_BUTTON_RESEND_OTP');
    const again = await askAgain(ekycOperations.sendOTPVerify(numberPhone), { repeatable: true });
    // Until there is another one the first code still counts.
    if (!again.ok || !again.data?.sessionId) return;
    // The new ids must be in place before the next check, which sends them along with the digits.
    keep({ dataOtpVerify: again.data });
    setReason('');
    boxes.current?.reset();
    // Gives the full 180 seconds again, and also revives the entry after expiry or after a refusal
    // that had stopped the clock.
    clock.start();
  };
  // Besides going back, empties the number, so that the old one is no longer in `gathered` when
  // the phone is asked for again.
  const reenter = () => {
    AppsflyerTracker.logGestureEvent('ONBOARDING_OTP_INPUT_TAP_BUTTON_REENTER_PHONE_NUMBER');
    onBack();
    keep({ numberPhone: '' });
  };
  // An empty footer and an idle `onContinue`, because there is nothing to press: filling the last
  // box starts the check.
  return (
    <RegisterPage page={page} busy={isVerifying || isSending} footer={<View />} onContinue={() => {}}>
      <Text accessibilityRole="header" style={styles.title}>
        {`${t('ekyc.otp_title')} ${Utils.encodeNumber(numberPhone)}`}
      </Text>
      <CustomInput
        onlyDigits
        ref={boxes}
        onChange={() => {
          inputNumberStart.current ??= Date.now();
        }}
        onComplete={check}
      />
      {!!reason && (
        <Text accessibilityLiveRegion="polite" style={styles.wrong}>
          {reason}
        </Text>
      )}
      <View style={styles.ways}>
        {isVerifying ? (
          <View style={styles.checking}>
            <Spinner />
            <Text style={styles.checked}>{t('ekyc.otp_comfirm')}</Text>
          </View>
        ) : (
          clock.isRunning && <EkycCountDown text={t('newEkyc.verifyOtp.countDown')} left={clock.left} />
        )}
        <TextLink text={t('ekyc.resend_code')} onPress={resendCode} />
        <TextLink text={t('ekyc.reagain_phone')} onPress={reenter} />
      </View>
    </RegisterPage>
  );
}

const styles = StyleSheet.create({
  title: { padding: scaled(24), fontSize: 16, lineHeight: 25, textAlign: 'center' },
  ways: { paddingTop: scaled(20) },
  checking: { flexDirection: 'row', justifyContent: 'center', gap: scaled(8) },
  checked: { color: Colors.brand },
  wrong: { padding: scaled(12), lineHeight: 21, color: Colors.errorInput, textAlign: 'center' },
});
