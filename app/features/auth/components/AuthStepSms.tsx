import { useEffect, useEffectEvent } from 'react';
import { Keyboard, Pressable, StyleSheet } from 'react-native';
import { Text } from '#/components/basics/Text';
import { CustomInput } from '#/components/codes/CustomInput';
import { t } from '#/core/translator';
import { scaled } from '#/themes/scale';
import { VERIFICATION_TYPE } from '../verification/codes';
import { type StepProps, useStep } from './step';

export function AuthStepSms(props: StepProps) {
  const step = useStep(VERIFICATION_TYPE.SMS, 500, props);
  const { cache } = props.flow;

  const sendCode = useEffectEvent(async () => {
    if (cache.smsSent) return;
    try {
      await step.start();
      cache.smsSent = true;
    } catch (error) {
      step.fail(error);
    }
  });
  useEffect(() => void sendCode(), []);

  return (
    <Pressable accessible={false} onPress={Keyboard.dismiss} style={styles.page}>
      <Text style={styles.title}>{t('vefiry.input_otp')}</Text>
      <CustomInput onComplete={(code) => step.confirm(code)} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: scaled(24), gap: scaled(32) },
  title: { textAlign: 'center' },
});
