import { StyleSheet } from 'react-native';
import { Text } from '#/components/basics/Text';
import { useAsk } from '#/core/ask';
import { pop } from '#/core/navigation';
import { getState } from '#/core/store';
import { t } from '#/core/translator';
import { CodePage } from '#/features/auth/verification/CodePage';
import { settingOperations } from '../state';

/** From here on the customer confirms transactions with a fingerprint or face. */
export default function SettingVerifyOTP() {
  const [ask] = useAsk();
  const activate = async (otpInput: string) => {
    const { tranId } = getState()?.setting.otpVerifyComplete ?? {};
    if ((await ask(settingOperations.activeFPVerify({ tranId, otpInput }), { repeatable: true })).ok) pop();
  };
  return (
    <CodePage title="OTP" onCode={activate}>
      <Text style={styles.text}>{t('softtoken.inputOTP')}</Text>
    </CodePage>
  );
}

const styles = StyleSheet.create({ text: { fontSize: 16, textAlign: 'center' } });
