/*
 * Lays out a secondary and a main action side by side, passing each Action's text, press handler
 * and state straight to a PillButton.
 */
import { StyleSheet, View } from 'react-native';
import { PillButton } from '#/components/buttons/Button';
import { ApplicationStyles } from '#/themes/applicationStyles';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';

/**
 * Spread into PillButton as it is, so the names must stay those of the button's props.
 */
type Action = { text: string; onPress: () => void; disabled?: boolean; loading?: boolean };

/** What can be done with a gift: two buttons of one width. */
export const CardButtons = ({ lesser, main }: { lesser: Action; main: Action }) => (
  <View style={[ApplicationStyles.confirmContainer, styles.row]}>
    <PillButton
      {...lesser}
      textColor={Colors.primary3}
      style={[ApplicationStyles.btnSecondary, styles.button, lesser.disabled && styles.dimmed]}
    />
    <PillButton {...main} style={styles.button} />
  </View>
);

/**
 * An equal flex gives both buttons the same width whatever their texts; dimmed is added only to a
 * disabled lesser button.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16, paddingHorizontal: 16 },
  button: { flex: 1, paddingHorizontal: scaled(8) },
  dimmed: { opacity: 0.36 },
});
