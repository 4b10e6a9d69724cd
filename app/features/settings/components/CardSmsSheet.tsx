import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Switch } from '#/components/fields/Switch';
import { ModalSelect } from '#/components/pickers/ModalSelect';
import { t } from '#/core/translator';
import { scaled } from '#/themes/scale';

type Props = {
  visible?: boolean;
  isOn: boolean;
  handleModal: (visible: boolean) => void;
  onSwitchChange: (isOn: boolean) => void;
};

/** Whether the bank sends a message for each payment with the credit card. */
export const CardSmsSheet = ({ visible = false, isOn, handleModal, onSwitchChange }: Props) => (
  <ModalSelect visible={visible} handleModal={handleModal} title={t('setting.sms_notify_manager')} maxHeight={100}>
    <View style={styles.row}>
      <Text style={styles.text}>{t('setting.card_sms')}</Text>
      <Switch isOn={isOn} onToggle={onSwitchChange} accessibilityLabel={t('setting.card_sms')} />
    </View>
  </ModalSelect>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 100, paddingHorizontal: scaled(28) },
  text: { flex: 1, lineHeight: 21 },
});
