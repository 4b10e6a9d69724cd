import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';

type Props = {
  title?: string;
  titleSize?: number;
  /** Explains the row, below it. */
  content?: string;
  /** At the right end of the title. */
  titleRight?: ReactNode;
  /** At the right end of the row. */
  right?: ReactNode;
  bottomline?: boolean;
  onPress?: () => void;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** The hint of a field for another value than those offered. */
export const OTHER_VALUE = 'Nhập giá trị khác';

/** A field that stands as close to its label as a fact does, and is still easy to hit. */
export const rowField = { height: 44, marginVertical: -12 } as const;

/** One labelled fact or question of a payment form. */
export function FormRow({
  title,
  titleSize = 14,
  content,
  titleRight,
  right,
  bottomline,
  onPress,
  style,
  children,
  ...rest
}: Props) {
  const row = [styles.row, bottomline && styles.line, style];
  const inside = (
    <>
      <View style={styles.facts}>
        {(!!title || !!titleRight) && (
          <View style={[styles.titleRow, !!titleRight && styles.pressable]}>
            {!!title && <Text style={[styles.title, { fontSize: titleSize }]}>{title}</Text>}
            {titleRight}
          </View>
        )}
        {children}
        {!!content && <Text style={styles.content}>{content}</Text>}
      </View>
      {right}
    </>
  );
  if (!onPress) return <View style={row}>{inside}</View>;
  return (
    <Touchable {...rest} onPress={onPress} style={row}>
      {inside}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(8),
    paddingVertical: scaled(12),
    paddingHorizontal: scaled(16),
    backgroundColor: Colors.white,
  },
  line: { borderBottomWidth: 1, borderBottomColor: Colors.gray200 },
  facts: { flex: 1, gap: scaled(4) },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  /** A field reaches over its label, but not over what can be pressed there. */
  pressable: { zIndex: 1 },
  title: { flexShrink: 1, fontWeight: 'bold', color: Colors.primary2 },
  content: { fontSize: 14, color: Colors.gray2 },
});
