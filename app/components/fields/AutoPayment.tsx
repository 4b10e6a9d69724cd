import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Note } from '#/components/sheets/Note';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Radio } from './Radio';
import { Switch } from './Switch';

type SwitchProps = { text: string; isOn: boolean; onToggle: (on: boolean) => void };

const SwitchRow = ({ text, isOn, onToggle }: SwitchProps) => (
  <View style={styles.row}>
    <Text style={styles.title}>{text}</Text>
    <Switch isOn={isOn} onToggle={onToggle} accessibilityLabel={text} />
  </View>
);

type TermsProps = { checked: boolean; onPress: () => void; children: ReactNode };

const Terms = ({ checked, onPress, children }: TermsProps) => (
  <View style={styles.row}>
    <Radio checked={checked} onPress={onPress} text={t('product.confirm_content_policy')} style={styles.terms} />
    {children}
  </View>
);

type Rules = { required: { value: true; message: string } };

type Props = {
  /** Told whether bills to come are paid automatically: only with the terms accepted. */
  onIsSchedule: (agreed: boolean) => void;
  /** The form that must not go on before the terms are accepted. */
  register: (field: 'agree', rules: Rules) => void;
  setValue: (field: 'agree', value: boolean) => void;
  unregister: (field: 'agree') => void;
  policyTitle?: string;
  policyContent?: ReactNode;
};

/** Has the bills to come paid automatically, once the customer accepts the terms. */
export function RegisAutoPayAndConfirm({ policyTitle, policyContent, ...form }: Props) {
  const [isOn, setOn] = useState(false);
  const [agreed, setAgreed] = useState(false);

  const tell = useEffectEvent(() => {
    form.onIsSchedule(agreed);
    form.setValue('agree', agreed);
  });
  useEffect(tell, [agreed]);
  const ask = useEffectEvent(() => {
    if (!isOn) return form.unregister('agree');
    form.register('agree', { required: { value: true, message: t('product.service_list.error_accept_term') } });
  });
  useEffect(ask, [isOn]);

  const leave = useEffectEvent(() => {
    form.onIsSchedule(false);
    form.unregister('agree');
  });
  // Shown only for suppliers that take automatic payments: nothing stays registered or asked for unseen.
  useEffect(() => () => leave(), []);

  const toggle = (on: boolean) => {
    setOn(on);
    if (!on) setAgreed(false);
  };
  return (
    <View style={styles.block}>
      <SwitchRow text={t('product.service_list.auto_payment')} isOn={isOn} onToggle={toggle} />
      {isOn && (
        <Terms checked={agreed} onPress={() => setAgreed(!agreed)}>
          <Note noteIcon="icon-lichsu" noteSize={28} noteText="" title={policyTitle} content={policyContent} />
        </Terms>
      )}
    </View>
  );
}

export function RegisterAutoPayment() {
  const [isOn, setOn] = useState(false);
  return (
    <View style={styles.block}>
      <SwitchRow text="Đăng ký thanh toán tự động" isOn={isOn} onToggle={setOn} />
    </View>
  );
}

export function ConfirmTermsChecked() {
  const [checked, setChecked] = useState(false);
  return (
    <View style={styles.block}>
      <Terms checked={checked} onPress={() => setChecked(!checked)}>
        <Icon name="icon-lichsu" size={28} color={Colors.brand} />
      </Terms>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: scaled(16), backgroundColor: Colors.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: scaled(12), minHeight: scaled(56) },
  title: { flex: 1, fontWeight: 'bold', color: Colors.brand },
  terms: { flex: 1, minHeight: 44 },
});
