import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { onboardingEventHelper } from '#/analytics/businessEvents';
import { trackingDataCache } from '#/analytics/trackingDataCache';
import { Text } from '#/components/basics/Text';
import { CodeBoxInput } from '#/components/codes/CodeBoxInput';
import { useAsk } from '#/core/ask';
import { storeService } from '#/core/storage/storeService';
import { t } from '#/core/translator';
import { operators } from '#/core/utils/operators';
import { phoneNumber } from '#/core/utils/phoneNumber';
import { scaled } from '#/themes/scale';
import { RegisterPage } from '../components/RegisterPage';
import { ekycOperations } from '../state/ekyc';
import type { RegisterStepProps } from '../step';

const LENGTH = 10;

/** The number that the account will belong to. */
export function InputNumberPhone({ gathered: { numberPhone }, keep, onDone, page }: RegisterStepProps) {
  const [ask, busy] = useAsk();
  const inputNumberStart = useRef<number>(undefined);
  const isNumber = numberPhone.length === LENGTH && operators.checkPhoneNumber(numberPhone);

  const submit = async () => {
    AppsflyerTracker.logGestureEvent('ONBOARDING_PHONE_NUMBER_INPUT_TAP_BUTTON_CONFIRM');
    const registerTime = Date.now();
    trackingDataCache.ON_BOARDING_DATA.mobile_no = numberPhone;
    const referral = (await storeService.getVoucherRef()) ?? '';
    const sent = await ask(ekycOperations.sendOTPVerify(numberPhone, referral), { repeatable: true });
    onboardingEventHelper.registerPhoneNumber({
      mobile: numberPhone,
      error: sent.ok ? '' : sent.failure.message || 'undefine',
    });
    if (!sent.ok || !sent.data?.sessionId) return;
    AppsflyerTracker.logBizEvent('ONBOARDING_REGISTER_PHONE_NUMBER', {
      start_timestamp: inputNumberStart.current ?? registerTime,
      register_time: registerTime,
      customer_info: { mobile_no: numberPhone },
    });
    onDone({ dataOtpVerify: sent.data });
  };
  return (
    <RegisterPage page={page} busy={busy} disabled={!isNumber} button={t('ekyc.confirm')} onContinue={submit}>
      <Text accessibilityRole="header" style={styles.title}>
        {t('ekyc.input_phone_otp')}
      </Text>
      <CodeBoxInput
        accessibilityLabel={t('newEkyc.phoneInput.topBar')}
        autoComplete="tel-national"
        size={LENGTH}
        value={numberPhone}
        read={(text) => phoneNumber(text).replace(/\D/g, '')}
        onChange={({ data }) => {
          inputNumberStart.current ??= Date.now();
          keep({ numberPhone: data });
        }}
      />
    </RegisterPage>
  );
}

const styles = StyleSheet.create({
  title: { paddingTop: scaled(24), paddingHorizontal: scaled(24), fontSize: 16, lineHeight: 25, textAlign: 'center' },
});
