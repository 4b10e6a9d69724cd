import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';

/** A number that goes to the clipboard when it is pressed. */
export function CopyableNumber({ children }: { children: string }) {
  const copy = () => {
    void Utils.copy(children);
    Utils.toast(t('application.copy'));
  };
  return (
    <Touchable onPress={copy} accessibilityLabel={`${t('spoken.copy')} ${children}`} style={styles.copy}>
      <Text style={styles.value}>{children}</Text>
      <Icon name="copy" size={18} color={Colors.brand} />
    </Touchable>
  );
}

type Props = {
  label: string;
  value?: string;
  color?: string;
  /** The row leads on. */
  onPress?: () => void;
  spoken?: string;
  /** No line under the last row of a card. */
  bottomline?: boolean;
  children?: ReactNode;
};

/** One fact of a virtual account. */
export function FactRow({ label, value, color, onPress, spoken, bottomline = true, children }: Props) {
  const row = [styles.row, bottomline && styles.line];
  const content = (
    <>
      <Text style={styles.label}>{label}</Text>
      {children ?? <Text style={[styles.value, color ? { color } : undefined]}>{value}</Text>}
      {onPress && <Icon name="icon-detail" size={16} color={Colors.brand} />}
    </>
  );
  if (!onPress) return <View style={row}>{content}</View>;
  return (
    <Touchable onPress={onPress} accessibilityLabel={spoken ?? label} style={row}>
      {content}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(8),
    minHeight: 48,
  },
  line: { borderBottomWidth: 1, borderBottomColor: Colors.line },
  label: { flex: 1, color: Colors.faint },
  value: { flexShrink: 1, fontWeight: '600', textAlign: 'right', color: Colors.text },
  copy: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: scaled(8), minHeight: 44 },
});
