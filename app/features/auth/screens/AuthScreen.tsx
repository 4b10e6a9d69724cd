/*
 * Signs the customer in by password or by a key that the phone's biometrics unlock; both ways end
 * in `signIn` from `useSignInAgain`. On focus the biometric prompt opens by itself if the customer
 * signs in that way, nothing else is running and a key is stored. Refusals show under the password
 * field, except a dropped key, which opens the activation box with the bank's reason. Confirming
 * that box leads back into the biometric way.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { useScreenView } from '#/analytics/useScreenView';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { TextLink } from '#/components/basics/TextLink';
import { Touchable } from '#/components/basics/Touchable';
import { PillButton } from '#/components/buttons/Button';
import { PasswordField } from '#/components/fields/EntryField';
import { KEY_DROPPED } from '#/core/api/refusals';
import { SECURITY_TYPE } from '#/core/application/state';
import { Config } from '#/core/config';
import { ActionDecree } from '#/core/constants';
import { eventBus } from '#/core/eventBus';
import { storeService } from '#/core/storage/storeService';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { hasBiometrics, looksForFace } from '#/platform/biometrics';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { ActivateBiometricModal } from '../components/ActivateBiometricModal';
import { SignInFrame } from '../components/SignInFrame';
import { useForgottenPassword } from '../components/useForgottenPassword';
import { abandonFirstLogin } from '../firstLogin';
import { dropLink, named, type SignInRoute, turnBack, useSignInAgain } from '../signInAgain';
import { loginOperations } from '../state';

/**
 * The waiting link is dropped first, since it was meant for the customer who is leaving. A
 * listener for the event takes over the question; without one, this function asks and a yes
 * abandons the first sign-in.
 */
function switchAccount() {
  dropLink();
  const { user_reactive } = Config.EVENT_NAMES;
  if (eventBus.hasListener(user_reactive))
    return eventBus.emit(user_reactive, { screen_name: 'password_biometric_verify' });
  // Until the first sign-in is over there is no main screen that would ask.
  Utils.confirm(t('application.title_alert_warning'), t('application.message_signout'), abandonFirstLogin);
}

/** Signs the remembered customer in again, by password or by the phone's biometrics. */
export default function AuthScreen({ route, told }: { route: SignInRoute; told?: string }) {
  // `told` is only the starting value: AuthByPin passes the reason for a locked PIN, and the first
  // change to the password clears it.
  const [refusal, setRefusal] = useState(told);
  const { busy, isFree, signIn, log, typed, insideTabs } = useSignInAgain(route, ({ code, message }) => {
    // A dropped key is no fault of the password, so its message goes to the activation box. The
    // stored key is cleared because the bank no longer takes it.
    if (code !== KEY_DROPPED) return setRefusal(message);
    void storeService.setAuthBioKey(null);
    setWhyOff(message);
    setActivating(true);
  });
  const [password, setPassword] = useState('');
  const [activating, setActivating] = useState(false);
  const [whyOff, setWhyOff] = useState<string>();
  // The face icon shows until the phone has said which kind it looks for.
  const [byFace, setByFace] = useState(true);
  const { fullName, loginSecurityType, securityTypeMB } = useSelector(({ user }) => user);
  const forgotPassword = useForgottenPassword(
    'FORGET_PASSWORD_PASSWORD_BIOMETRIC_VERIFY_TAP_BUTTON_FORGET_PASSWORD',
    'password_biometric_verify',
  );
  useScreenView('LOGIN_SCREENVIEW_PASSWORD_BIOMETRIC_VERIFY', 'password_biometric_verify');
  const bioDisabled = securityTypeMB === SECURITY_TYPE.FP;

  useEffect(() => void looksForFace().then(setByFace), []);

  const enterPassword = () => {
    // The keyboard's done key comes here too and is not held back by the button's loading state.
    if (busy) return;
    // An empty password is answered on the phone, without a request.
    if (!password) return Utils.toast(t('application.input_empty'));
    Keyboard.dismiss();
    void signIn(
      'password',
      named((body) => loginOperations.authUser({ ...body, password })),
    );
  };

  const enterByBiometrics = async () => {
    // The prompt may send the app to the background, and a return from there settles the question anew.
    const agreed = await storeService.getConfirmDecree13();
    // A failure to open the key is turned into undefined and told as a locked phone; it does not
    // go through the result codes below.
    const opened = await storeService.openAuthBioKey(t('login.active_fp')).catch(() => undefined);
    if (!opened) return Utils.toast(t('application.phone_locked'));
    const { result, key } = opened;
    AppsflyerTracker.setUsingBiometricAuthen();
    // The prompt ran but gave no usable key. The result is logged, and "changed" also opens the
    // activation box, because the stored key no longer fits the phone's biometrics.
    if (result !== 'ok') {
      log('biometric', { message: result });
      if (result === 'changed') setActivating(true);
      return Utils.bioError(result);
    }
    // The answer was read into `agreed` before the prompt, so clearing it here does not take it
    // from this sign-in; the next one starts without it. If none was stored, the default action is
    // sent.
    void storeService.setConfirmDecree13('');
    await signIn('biometric', (body) => loginOperations.authUserbyFP(body, key), agreed || ActionDecree.default);
  };

  // As an effect event it sees the current settings, though the focus callback below never
  // changes. The cheap checks come first; storage is asked last.
  const onFocus = useEffectEvent(async () => {
    if (loginSecurityType === SECURITY_TYPE.FP && isFree() && (await storeService.hasAuthBioKey()))
      await enterByBiometrics();
  });
  // The empty list keeps the callback the same between renders. Otherwise the focus effect would
  // run again on each render and could open the prompt repeatedly.
  useFocusEffect(useCallback(() => void onFocus(), []));

  const pressBiometrics = async () => {
    // With a stored key the prompt opens straight away. Without one, a phone that has biometrics
    // offers activation, and one without them gets the "unavailable" message.
    if (await storeService.hasAuthBioKey()) return enterByBiometrics();
    if (await hasBiometrics()) setActivating(true);
    else Utils.bioError('unavailable');
  };

  // Inside the tabs there is no way back, so `onBack` is left out and the frame keeps an empty
  // space there. Typing reports the length to `typed` and removes the old refusal, so that it does
  // not stand beside a new password.
  return (
    <SignInFrame onBack={insideTabs ? undefined : turnBack} helpEvent="APPRB_HELP_ALL_TAP_ITEM_PROD">
      <Text style={styles.welcome}>{t('main.welcome')}</Text>
      <Text accessibilityRole="header" style={styles.name}>
        {fullName}
      </Text>
      <View style={styles.field}>
        <PasswordField
          placeholder={t('login.input_pass')}
          value={password}
          onChangeText={(text) => {
            // Only the length is handed over, not the password itself.
            typed(text.length);
            setPassword(text);
            setRefusal(undefined);
          }}
          error={refusal}
          returnKeyType="done"
          onSubmitEditing={enterPassword}
        />
      </View>
      <TextLink text={t('login.forgot')} onPress={forgotPassword} style={styles.forgot} />
      <View style={styles.ways}>
        <PillButton text={t('action.action_login')} loading={busy} onPress={enterPassword} style={styles.button} />
        <Touchable
          disabled={bioDisabled || busy}
          onPress={pressBiometrics}
          accessibilityLabel={t('login.active_fp')}
          style={[styles.biometrics, bioDisabled && styles.disabled]}
        >
          <Icon
            name={byFace ? 'account_face' : 'biometric'}
            size={28}
            color={bioDisabled ? Colors.gray300 : Colors.brand}
          />
        </Touchable>
      </View>
      <TextLink text={t('login.switch_account')} onPress={switchAccount} style={styles.below} />
      <ActivateBiometricModal
        visible={activating}
        why={whyOff}
        setVisible={setActivating}
        onConfirm={enterByBiometrics}
      />
    </SignInFrame>
  );
}

/**
 * `button` takes the width that the fixed round biometric button leaves in the row. `disabled`
 * follows `biometrics` in the style list, so its background wins.
 */
const styles = StyleSheet.create({
  welcome: { marginTop: scaled(36), fontSize: 16, color: Colors.quiet },
  name: { marginTop: scaled(2), fontSize: 20, fontWeight: 'bold', color: Colors.text },
  field: { marginTop: scaled(28) },
  forgot: { alignSelf: 'flex-end', paddingHorizontal: 0 },
  ways: { flexDirection: 'row', alignItems: 'center', gap: scaled(12) },
  button: { flex: 1 },
  biometrics: {
    width: scaled(54),
    height: scaled(54),
    borderRadius: Corners.round,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.brandTint,
  },
  disabled: { backgroundColor: Colors.gray150 },
  below: { marginTop: scaled(8) },
});
