import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '#/components/basics/Text';
import { ModalMessage } from '#/components/messages/ModalMessage';
import { useAsk } from '#/core/ask';
import { popToPop } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import type { AuthRoutes } from '../routes';
import { softTokenOperations } from '../softToken/state';
import { CodePage } from '../verification/CodePage';

/** The customer gets a new soft-token PIN for the code that came by SMS. */
export default function SoftTokenResetPinOTP({ route }: ScreenProps<AuthRoutes['SoftTokenResetPinOTP']>) {
  const { tokenTransaction, sessionId } = route.params ?? {};
  const [done, setDone] = useState(false);
  const [ask] = useAsk();
  useEffect(() => () => void dispatch(softTokenOperations.reset()), []);

  const complete = async (otpInput: string) => {
    const body = { tokenTransaction, sessionId: sessionId || '0', otpInput };
    const { ok } = await ask(softTokenOperations.resetPinOTP(body), { repeatable: true });
    setDone(ok);
  };
  return (
    <>
      <CodePage title={t('application.verify')} onCode={complete}>
        <Text style={styles.text}>{t('softtoken.inputOTP')}</Text>
      </CodePage>
      <ModalMessage visibleModal={done} message={t('softtoken.message_success')} onHide={popToPop} />
    </>
  );
}

const styles = StyleSheet.create({ text: { fontSize: 16, textAlign: 'center' } });
