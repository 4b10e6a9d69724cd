import { StyleSheet, View } from 'react-native';
import { MarkedText } from '#/components/basics/MarkedText';
import { Text } from '#/components/basics/Text';
import { Switch } from '#/components/fields/Switch';
import { IconCheckBox } from '#/components/fields/TermsCheckBox';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';

type Props = {
  autoBillOn: boolean;
  /** The terms are accepted. */
  checked: boolean;
  onSwitch: (on: boolean) => void;
  output: (checked: boolean) => void;
  clickRule: () => void;
};

/** Offers to have the bills to come paid automatically, on the bank's terms. */
export const AutoBillPaymentBlock = ({ autoBillOn, checked, onSwitch, output, clickRule }: Props) => (
  <View style={styles.block}>
    <View style={styles.row}>
      <Text style={styles.label}>{t('product.service_list.auto_payment')}</Text>
      <Switch isOn={autoBillOn} onToggle={onSwitch} accessibilityLabel={t('product.service_list.auto_payment')} />
    </View>
    {autoBillOn && (
      <View style={[styles.row, styles.terms]}>
        <IconCheckBox checked={checked} output={output} accessibilityLabel={t('certificatesOfDeposit.checkRules')} />
        <MarkedText style={styles.text} boldStyle={styles.link} onPressBold={clickRule}>
          {t('product.service_list.term')}
        </MarkedText>
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  block: { paddingHorizontal: scaled(16), backgroundColor: Colors.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: scaled(12), paddingVertical: scaled(14) },
  terms: { borderTopWidth: 1, borderTopColor: Colors.line },
  label: { flex: 1, fontWeight: 'bold', color: Colors.brand },
  text: { flex: 1, lineHeight: 22 },
  link: { color: Colors.brand, textDecorationLine: 'underline' },
});
