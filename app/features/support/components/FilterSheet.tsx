import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { PillButton } from '#/components/buttons/Button';
import { ModalSelect } from '#/components/pickers/ModalSelect';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';

type Props = {
  visible: boolean;
  onClose: () => void;
  heading: string;
  onReset: () => void;
  onApply: () => void;
  /** Two fields side by side. */
  children: ReactNode;
};

/** Bounds that narrow a list once they are applied. */
export const FilterSheet = ({ visible, onClose, heading, onReset, onApply, children }: Props) => (
  <ModalSelect visible={visible} handleModal={onClose} title={t('fengshui.filter_title')} maxHeight={250}>
    <View style={styles.body}>
      <Text style={styles.heading}>{heading}</Text>
      <View style={styles.row}>{children}</View>
      <View style={styles.row}>
        <PillButton
          text={t('fengshui.reset')}
          textColor={Colors.brand}
          onPress={onReset}
          style={[styles.part, styles.plain]}
        />
        <PillButton text={t('optrans.filter_btn')} onPress={onApply} style={styles.part} />
      </View>
    </View>
  </ModalSelect>
);

const styles = StyleSheet.create({
  body: { gap: scaled(14), padding: scaled(16) },
  heading: { fontSize: 16, fontWeight: 'bold' },
  row: { flexDirection: 'row', gap: scaled(12) },
  part: { flex: 1 },
  plain: { borderWidth: 1, borderColor: Colors.brand, backgroundColor: Colors.white },
});
