/*
 * Sends a one-time code to the phone and checks what the newcomer types. Opening the step or
 * asking for a resend runs sendOtpCode, which fetches the code step, sends the code and starts the
 * clock. A full entry runs confirmOtpCode, which confirms the code, completes the phone check and
 * moves on; its failures go to refused. The clock, the count of wrong tries and mayResend together
 * decide when another code may be asked for.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EventTracker } from '#/analytics/EventTracker';
import { InsiderService } from '#/analytics/services';
import { Text } from '#/components/basics/Text';
import { TextLink } from '#/components/basics/TextLink';
import { CustomInput } from '#/components/codes/CustomInput';
import { EkycCountDown, useCodeClock } from '#/components/codes/codeClock';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { NewEkycService } from '../service';
import type { NewEkycStepError, NewEkycStepProps } from '../step';

/**
 * Only these codes count as a wrong try that may be repeated; other errors go straight to
 * onFailed.
 */
const VERIFY_OTP_RETRY = ['AT-057'];
/** In seconds. */
const CODE_LIFE = 180;
const RESEND_AFTER = 60;
const screen_name = 'NewEkycVerifyOtp';

/** Proves that the number is the newcomer's own. */
export function NewEkycVerifyOtp(props: NewEkycStepProps) {
  const { cacheData, setLoading, onCompleted, onFailed, onBackStep, preScreen: previous_screen_name } = props;
  const { id, token, sdt, authVerificationId = '' } = cacheData;
  // The id is empty until the code step has been fetched; it ties a confirmation to the code last
  // asked for.
  const [verify, setVerify] = useState({ id: '', maxAttempt: 1 });
  // Typing clears the message but keeps the count, so a new entry does not give back used tries.
  // Only sending a new code sets the count to zero.
  const [wrong, setWrong] = useState({ count: 0, message: '' });
  const [mayResend, setMayResend] = useState(false);
  const boxes = useRef<{ reset: () => void; clear: () => void }>(null);
  /** The code was right, whatever became of the answers after it. */
  const isProved = useRef(false);

  // When the code's life runs out, resending is opened and the newcomer is told.
  const clock = useCodeClock(CODE_LIFE, () => {
    setMayResend(true);
    onFailed({ code: 'F-002', message: `${t('newEkyc.verifyOtp.endTimeOtp')} (F-002)` });
  });

  const sendOtpCode = async () => {
    setLoading(true);
    setMayResend(false);
    setWrong({ count: 0, message: '' });
    try {
      const step = await NewEkycService.getCodeStep(authVerificationId);
      // A missing or zero maxAttempt becomes 1, so the first wrong code uses up the tries.
      setVerify({ id: step.id, maxAttempt: step.maxAttempt || 1 });
      await NewEkycService.sendCode(authVerificationId, step.id);
      // Started after the send has succeeded, so that waiting for the service does not shorten the
      // code's time.
      clock.start();
    } catch (error) {
      // With no code sent there is nothing to type here, so the error asks for the step before.
      onFailed({ ...(error as object), isBackStep: true });
    } finally {
      setLoading(false);
    }
  };
  const open = useEffectEvent(() => {
    EventTracker.log('onboarding_verify_otp_screenview', { data: { screen_name, previous_screen_name } });
    void sendOtpCode();
  });
  useEffect(() => open(), []);

  // With maxAttempt 3, the first and second wrong codes show their message with 1/3 and 2/3. The
  // third clears the message, stops the clock, opens resending and reports F-001.
  const refused = (error: NewEkycStepError) => {
    const { code, message, statusText = '' } = error ?? {};
    // The code is added to the message only when both exist, so the text has no empty brackets.
    if (!VERIFY_OTP_RETRY.includes(String(code)))
      return onFailed({ ...error, message: message && code ? `${message} (${code})` : message });
    const count = wrong.count + 1;
    if (count < verify.maxAttempt) return setWrong({ count, message: message || statusText });
    setWrong({ count, message: '' });
    clock.stop();
    setMayResend(true);
    onFailed({ code: 'F-001', message: `${t('newEkyc.verifyOtp.countError')} (F-001)` });
  };

  const confirmOtpCode = async (code: string) => {
    setLoading(true);
    try {
      // A code already confirmed is not sent again: if completeVerifyPhone failed, the next full
      // entry repeats only that call.
      if (!isProved.current) await NewEkycService.confirmCode(authVerificationId, verify.id, code);
      isProved.current = true;
      await NewEkycService.completeVerifyPhone(id, token);
      const mobile_no = Utils.convertToVietnamPhone(sdt);
      EventTracker.log('zudoru-onboarding-input_otp_success', {
        data: { status: 'SUCCESS', object_type: 'AUTO', object_id: 'id_NewEkyc_Info', screen_name },
        dataCustom: { mobile_no },
        dataAttribute: { mobile_no },
      });
      void InsiderService.idCallIdentify({ mobile_no });
      onCompleted();
    } catch (error) {
      refused(error as NewEkycStepError);
      // Runs after every failure, counted or not, to ready the boxes for another entry.
      boxes.current?.reset();
    } finally {
      setLoading(false);
    }
  };

  // Resending opens after 60 of the 180 seconds: at 59 passed it is locked, at 60 it is free.
  // mayResend lifts the lock earlier, as when the tries are used up.
  const isLocked = !mayResend && clock.passed < RESEND_AFTER;
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      <Text accessibilityRole="header" style={styles.title}>
        {t('newEkyc.verifyOtp.title')}
      </Text>
      <Text style={styles.phone}>{Utils.encodeNumber(sdt)}</Text>
      <CustomInput
        onlyDigits
        ref={boxes}
        onChange={(code) => code && setWrong((last) => ({ ...last, message: '' }))}
        onComplete={confirmOtpCode}
      />
      {!!wrong.message && (
        <Text accessibilityLiveRegion="polite" style={styles.wrong}>
          {`${wrong.message} (${wrong.count}/${verify.maxAttempt})`}
        </Text>
      )}
      {clock.isRunning && <EkycCountDown text={t('newEkyc.verifyOtp.countDown')} left={clock.left} />}
      <View>
        <TextLink
          text={t('newEkyc.verifyOtp.reSendOtp')}
          disabled={isLocked}
          onPress={sendOtpCode}
          style={isLocked && styles.locked}
        />
        <TextLink text={t('newEkyc.verifyOtp.reEnterPhone')} onPress={onBackStep} />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: scaled(24), paddingVertical: scaled(24), gap: scaled(16) },
  title: { fontSize: 16, lineHeight: 24, textAlign: 'center' },
  phone: { fontSize: 16, fontWeight: 'bold', textAlign: 'center' },
  wrong: { color: Colors.errorInput, lineHeight: 21, textAlign: 'center' },
  locked: { opacity: 0.4 },
});
