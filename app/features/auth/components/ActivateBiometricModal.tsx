import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { PillButton } from '#/components/buttons/Button';
import { PasswordField } from '#/components/fields/EntryField';
import { MessageBox } from '#/components/messages/MessageBox';
import { askBank } from '#/core/ask';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { settingOperations } from '#/features/settings/state';
import { uniqueId } from '#/platform/device';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { resolveSignInName } from '../signInAgain';
import { loginOperations } from '../state';

type Props = {
  visible: boolean;
  /** Why it has to be turned on again. */
  why?: string;
  setVisible: (visible: boolean) => void;
  /** The phone holds its key from now on. */
  onConfirm: () => void;
};

/** Turns sign-in by fingerprint or face on: the password opens the way to a key for this phone. */
export function ActivateBiometricModal({ visible, why, setVisible, onConfirm }: Props) {
  const [password, setPassword] = useState('');
  const [busy, setBusy] = useState(false);
  const { fullName, activeCode } = useSelector(({ user }) => user);

  const getKey = async () => {
    const userNameOrMobile = await resolveSignInName();
    const body = { userNameOrMobile, password, activeCode, uiid: uniqueId() };
    const verified = await askBank(loginOperations.verifyUser(body), { repeatable: true });
    return verified.ok && (await askBank(settingOperations.getPrivateKeyFP(), { repeatable: true })).ok;
  };
  const activate = async () => {
    if (busy) return;
    if (!password) return Utils.toast(t('application.input_empty'));
    setBusy(true);
    const hasKey = await getKey();
    setBusy(false);
    if (!hasKey) return;
    setVisible(false);
    onConfirm();
  };
  const close = () => !busy && setVisible(false);

  return (
    <MessageBox visible={visible} title={t('login.active_fp')} onDismiss={close} onHidden={() => setPassword('')}>
      <Text style={styles.name}>{fullName}</Text>
      <Text style={styles.hint}>{why ?? t('login.active_fp_desc')}</Text>
      <PasswordField
        placeholder={t('login.input_pass')}
        value={password}
        onChangeText={setPassword}
        returnKeyType="done"
        onSubmitEditing={activate}
      />
      <View style={styles.buttons}>
        <PillButton
          text={t('action.action_cancel')}
          onPress={close}
          textColor={Colors.brand}
          style={[styles.button, styles.quiet]}
        />
        <PillButton text={t('action.action_done')} onPress={activate} loading={busy} style={styles.button} />
      </View>
    </MessageBox>
  );
}

const styles = StyleSheet.create({
  name: { fontSize: 16, fontWeight: 'bold', textAlign: 'center' },
  hint: { marginTop: scaled(6), marginBottom: scaled(16), textAlign: 'center', color: Colors.quiet },
  buttons: { flexDirection: 'row', gap: scaled(12), marginTop: scaled(20) },
  button: { flex: 1, paddingHorizontal: scaled(8) },
  quiet: { backgroundColor: Colors.brandTint },
});
