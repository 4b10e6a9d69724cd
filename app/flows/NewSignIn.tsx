import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { PasswordField } from '#/components/fields/EntryField';
import { RadioItem } from '#/components/fields/RadioItem';
import type { ApiAction } from '#/core/api/types';
import { askBank } from '#/core/ask';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { hasLooseEnds, PASSWORD_RULES } from '#/flows/passwordRules';
import { askBiometrics, hasBiometrics, looksForFace } from '#/platform/biometrics';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';

const METHODS = {
  secondPin: 'newEkyc.setupDataInfo.secondPin',
  secondBioFace: 'newEkyc.setupDataInfo.secondBioFace',
  secondBioFP: 'newEkyc.setupDataInfo.secondBioFP',
  setupLater: 'newEkyc.setupDataInfo.setupLater',
} as const;
export type SecondMethod = 'secondPin' | 'secondBio' | 'setupLater';

type Props = {
  /** Stands before the new password. */
  children?: ReactNode;
  /** Whether what stands before is filled in. */
  ready?: boolean;
  busy: boolean;
  onSubmit: (password: string, method: SecondMethod) => void;
};

/** A new password and a quicker way to sign in: what newcomers choose, and customers on their first phone. */
export function NewSignIn({ children, ready = true, busy, onSubmit }: Props) {
  const [password, setPassword] = useState('');
  const [again, setAgain] = useState('');
  const [method, setMethod] = useState<SecondMethod>();
  const [biometrics, setBiometrics] = useState<'secondBioFace' | 'secondBioFP'>();

  useEffect(() => {
    const look = async () => {
      if (await hasBiometrics()) setBiometrics((await looksForFace()) ? 'secondBioFace' : 'secondBioFP');
    };
    look().catch(() => {});
  }, []);

  const fault = hasLooseEnds(password)
    ? 'application.password_ends'
    : PASSWORD_RULES.find(({ holds }) => !holds(password))?.error;
  const complete = ready && !fault && again === password && method;
  const option = (code: SecondMethod, name: keyof typeof METHODS) => (
    <RadioItem key={code} title={t(METHODS[name])} isSelect={method === code} onSelect={() => setMethod(code)} />
  );

  return (
    <View style={styles.form}>
      {children}
      <PasswordField
        toggles
        autoComplete="new-password"
        label={t('newEkyc.setupDataInfo.newPass')}
        placeholder={t('newEkyc.setupDataInfo.newPassPlaceholder')}
        value={password}
        onChangeText={setPassword}
        error={!!password && !!fault && t(fault)}
      />
      <PasswordField
        toggles
        autoComplete="new-password"
        label={t('newEkyc.setupDataInfo.confirmPass')}
        placeholder={t('newEkyc.setupDataInfo.confirmPassPlaceholder')}
        value={again}
        onChangeText={setAgain}
        error={!!again && again !== password && t('newEkyc.setupDataInfo.confirmPassError')}
      />
      <View style={styles.rules}>
        <Text style={styles.quiet}>{t('newEkyc.setupDataInfo.note')}</Text>
        {PASSWORD_RULES.map(({ holds, note }) => {
          const color = holds(password) ? Colors.color_check : Colors.gray300;
          return (
            <View key={note} accessible accessibilityState={{ checked: holds(password) }} style={styles.rule}>
              <Icon name="icon-circle-check" size={18} color={color} />
              <Text style={[styles.quiet, holds(password) && { color }]}>{t(note)}</Text>
            </View>
          );
        })}
      </View>
      <View accessibilityRole="radiogroup" style={styles.methods}>
        <Text style={styles.heading}>{t('newEkyc.setupDataInfo.setupSecond1')}</Text>
        <Text style={styles.quiet}>{t('newEkyc.setupDataInfo.setupSecond2')}</Text>
        {option('secondPin', 'secondPin')}
        {biometrics && option('secondBio', biometrics)}
        {option('setupLater', 'setupLater')}
      </View>
      <ConfirmButton
        text={t('newEkyc.verifyInfo.submit')}
        disabled={!complete}
        loading={busy}
        onPress={() => method && onSubmit(password, method)}
      />
    </View>
  );
}

/** Sets the chosen way up. `onDone` follows in every case: whoever declines simply signs in by password. */
export function useSecondMethod(activateFinger: () => ApiAction<unknown>, onDone: () => void) {
  const choosingPin = useRef(false);
  const done = useEffectEvent(onDone);
  useFocusEffect(
    useCallback(() => {
      if (!choosingPin.current) return;
      choosingPin.current = false;
      done();
    }, []),
  );

  return async (method: SecondMethod) => {
    if (method === 'secondPin') {
      choosingPin.current = true;
      return push('SetupPinScreen');
    }
    if (method === 'secondBio') {
      const result = await askBiometrics(t('login.active_fp'), t('action.action_cancel')).catch(() => 'unknown');
      if (result === 'ok') await askBank(activateFinger(), { repeatable: true });
    }
    onDone();
  };
}

const styles = StyleSheet.create({
  form: { gap: scaled(18) },
  rules: { gap: scaled(6), padding: scaled(14), borderRadius: Corners.card, backgroundColor: Colors.ground },
  rule: { flexDirection: 'row', alignItems: 'center', gap: scaled(8) },
  quiet: { color: Colors.quiet, flexShrink: 1 },
  methods: { gap: scaled(10) },
  heading: { fontSize: 16, fontWeight: 'bold' },
});
