/*
 * Shows the entry of a sign-up code: digit boxes, a resend link and a continue button. The link,
 * the button and a completed entry share one handler, which resets the boxes through a ref. The
 * screen keeps no state of its own.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { TextLink } from '#/components/basics/TextLink';
import { CustomInput } from '#/components/codes/CustomInput';
import { FormPage } from '#/components/pages/FormPage';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { HOMELESS } from '../components/RegisterPage';

/** The code that proves the sign-up. */
export default function SignupOTPScreen() {
  // Null until the boxes are mounted, which is why clear calls through ?. and does nothing before
  // then. The digits themselves live in CustomInput.
  const boxes = useRef<{ reset: () => void; clear: () => void }>(null);
  const clear = () => boxes.current?.reset();
  return (
    <FormPage
      title={t('application.title_confirm')}
      topbar={HOMELESS}
      busy={false}
      button={t('action.action_continue').toUpperCase()}
      onContinue={clear}
    >
      <View style={styles.content}>
        <Text accessibilityRole="header" style={styles.title}>
          {t('signup.enter_code')}
        </Text>
        <CustomInput onlyDigits ref={boxes} onComplete={clear} />
        <View style={styles.again}>
          <Text style={styles.quiet}>{t('signup.otp_text_resend')}</Text>
          <TextLink text={t('signup.otp_action_resend')} onPress={clear} />
        </View>
      </View>
    </FormPage>
  );
}

/**
 * alignItems centres the small question on the link beside it, whatever the height of either.
 */
const styles = StyleSheet.create({
  content: { gap: scaled(20), padding: scaled(20) },
  title: { fontSize: 28, fontWeight: 'bold', lineHeight: 38 },
  again: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  quiet: { fontSize: 12, color: Colors.quiet },
});
