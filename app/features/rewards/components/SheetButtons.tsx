import { StyleSheet, View } from 'react-native';
import { PillButton } from '#/components/buttons/Button';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { OwnCorners } from '#/themes/sizes';
import { LinearGradientButton } from './LinearGradientButton';

type Props = { onReset: () => void; onApply: () => void };

/** At the foot of a sheet in which something is chosen. */
export const SheetButtons = ({ onReset, onApply }: Props) => (
  <View style={styles.row}>
    <PillButton text={t('loyalty_v2.reset')} textColor={Colors.brand} onPress={onReset} wait={0} style={styles.reset} />
    <LinearGradientButton title={t('loyalty_v2.apply')} onClick={onApply} extraStyle={styles.half} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, padding: scaled(16) },
  half: { flex: 1 },
  reset: {
    flex: 1,
    paddingHorizontal: 0,
    borderRadius: OwnCorners.rewards,
    borderWidth: 1,
    borderColor: Colors.brand,
    backgroundColor: Colors.white,
  },
});
