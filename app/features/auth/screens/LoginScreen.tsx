/*
 * Signs a customer in by name and password and passes the answer on: to the consent page when the
 * bank wants consent first, or to the SMS code page when a transaction has been opened. The
 * consent comes back through the store, not through navigation, and makes this screen send the
 * same sign-in again with the answer in it. The typed name and password must therefore stay in
 * this screen's state while the consent page lies on top.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { EventTracker } from '#/analytics/EventTracker';
import { useScreenView } from '#/analytics/useScreenView';
import { Text } from '#/components/basics/Text';
import { TextLink } from '#/components/basics/TextLink';
import { PillButton } from '#/components/buttons/Button';
import { EntryField, PasswordField } from '#/components/fields/EntryField';
import type { TextInputHandle } from '#/components/fields/TextInput';
import { appOperations } from '#/core/application/state';
import { useAsk } from '#/core/ask';
import { ActionDecree, FlowDecree } from '#/core/constants';
import { pop, push, resetToParam } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch, useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { signInName } from '#/core/utils/phoneNumber';
import { accountBTOperations } from '#/features/accounts/state/accountBT';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { SignInFrame } from '../components/SignInFrame';
import { useForgottenPassword } from '../components/useForgottenPassword';
import type { AuthRoutes } from '../routes';
import { aboutPhone } from '../signInAgain';
import { loginOperations } from '../state';

/** The first sign-in on a phone: the bank answers with an SMS code that makes the phone the customer's own. */
export default function LoginScreen({ route }: ScreenProps<AuthRoutes['LoginScreen']>) {
  // A name passed in fills the field and also decides the way back: with one the screen pops,
  // without one it resets to Welcome.
  const { userName: known = '' } = route.params ?? {};
  const [userName, setUserName] = useState(known);
  const [password, setPassword] = useState('');
  const [ask] = useAsk();
  // Kept here rather than taken from useAsk, so that it also covers the wait for aboutPhone before
  // the request starts.
  const [busy, setBusy] = useState(false);
  const passwordField = useRef<TextInputHandle>(null);
  const forgotPassword = useForgottenPassword(
    'FORGET_PASSWORD_PASSWORD_VERIFY_TAP_BUTTON_FORGET_PASSWORD',
    'password_verify',
  );
  // Empty until the customer has answered the consent page; the effect below waits for it.
  const consent = useSelector(({ accountBT }) => accountBT.isConfirmDecreeLogin);

  useEffect(() => EventTracker.log('login_apprb_login_screen', { data: { screen_name: 'LoginScreen' } }), []);
  useScreenView('LOGIN_SCREENVIEW_PASSWORD_VERIFY', 'password_verify');

  // The argument is the consent answer. Buttons and fields call this through an arrow function,
  // because passing it directly would hand over the press event as isConfirmDecree.
  const signIn = async (isConfirmDecree: string = ActionDecree.default) => {
    // The keyboard's done key does not share the button's disabled state, so a second attempt and
    // empty fields have to be stopped here too.
    if (busy) return;
    if (!userName || !password) return Utils.toast(t('application.input_empty'));
    Keyboard.dismiss();
    setBusy(true);
    // Started before the phone data is gathered, so that the logged time covers the whole attempt.
    const start_timestamp = Date.now();
    const phone = await aboutPhone();
    // Captures the name, password, phone data and consent of this attempt. LoginOTPScreen gets the
    // function and calls for a new code with it, without seeing the password itself in its params.
    const again = () =>
      loginOperations.login({
        userName: signInName(userName),
        password,
        ...phone,
        isCheckDecree: true,
        isConfirmDecree,
      });
    const sent = await ask(again(), { repeatable: true });
    setBusy(false);
    if (!sent.ok) {
      const reason = AppsflyerTracker.createErrorInfo(sent.failure);
      return AppsflyerTracker.logBizEvent('LOGIN_FAIL', { start_timestamp, ...reason });
    }
    // Consent is looked at first, so an answer that carries both inforError and a tranId leads to
    // the consent page. With neither, the customer stays here.
    if (sent.data?.inforError) {
      dispatch(appOperations.reactive());
      push('Decree13', { flowDecree13: FlowDecree.login });
    } else if (sent.data?.tranId) push('LoginOTPScreen', { again });
  };

  // An effect event sees the name and password of the latest render, while the effect that calls
  // it depends on consent alone and does not run again at every keystroke.
  const agreed = useEffectEvent((answer: string) => {
    // Cleared before signing in, so that one answer is used once. The effect then runs again with
    // null and does nothing, and giving the same answer later counts as a change again.
    dispatch(accountBTOperations.confirmDecreeLogin(null));
    void signIn(answer);
  });
  useEffect(() => {
    if (consent) agreed(consent);
  }, [consent]);

  const register = () => {
    EventTracker.log('onboarding_apprb_login_tap');
    push('NewEkyc');
  };

  return (
    <SignInFrame
      onBack={() => (known ? pop() : resetToParam('Welcome', { isLoginScreen: true }))}
      helpEvent="APPRB_ALL_WELLCOME_TAP_ICON_HELP"
    >
      <Text accessibilityRole="header" style={styles.greeting}>
        {t('login.greeting')}
      </Text>
      <Text style={styles.hint}>{t('login.greeting_desc')}</Text>
      <View style={styles.fields}>
        <EntryField
          icon="user"
          placeholder={t('login.input_mobile')}
          value={userName}
          onChangeText={setUserName}
          maxLength={100}
          autoComplete="username"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => passwordField.current?.focus()}
        />
        <PasswordField
          ref={passwordField}
          placeholder={t('login.input_pass')}
          value={password}
          onChangeText={setPassword}
          returnKeyType="done"
          onSubmitEditing={() => signIn()}
        />
      </View>
      <TextLink text={t('login.forgot')} onPress={forgotPassword} disabled={busy} style={styles.forgot} />
      <PillButton
        text={t('action.action_login')}
        loading={busy}
        disabled={!userName || !password}
        onPress={() => signIn()}
      />
      <TextLink text={t('welcome.register')} onPress={register} disabled={busy} style={styles.below} />
    </SignInFrame>
  );
}

const styles = StyleSheet.create({
  greeting: { marginTop: scaled(36), fontSize: 28, fontWeight: 'bold', color: Colors.text },
  hint: { marginTop: scaled(6), fontSize: 14, color: Colors.quiet },
  fields: { marginTop: scaled(28), gap: scaled(14) },
  forgot: { alignSelf: 'flex-end', paddingHorizontal: 0 },
  below: { marginTop: scaled(8) },
});
