import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { useMissing } from './missing';
import { Faulty } from './TextInput';

type Props = {
  title?: string;
  titleSize?: number;
  /** The colour of a star behind the title, where a part of the form marks what it can't do without. */
  star?: string;
  /** The title in the brand's colour, as pickers of accounts and cards have it. */
  strong?: boolean;
  /** An answer that the form can't do without is not there yet; a text says more than "please fill this in". */
  missing?: boolean | string;
  /** What is wrong with the answer; the form can't go on with it. */
  error?: string | false | null;
  /** Explains the row, below it. */
  content?: string;
  /** At the right end of the title. */
  titleRight?: ReactNode;
  /** At the right end of the row. */
  right?: ReactNode;
  bottomline?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** The hint of a field for another value than those offered. */
export const OTHER_VALUE = 'Nhập giá trị khác';

/** A field that stands as close to its label as a fact does, and is still easy to hit. */
export const rowField = { height: 44, marginVertical: -12 } as const;

/** A second press within this time (ms) belongs to the first; a later one wants the question again, to choose anew. */
const DOUBLE_TAP = 400;

/** One labelled fact or question of a payment form. */
export function FormRow({
  title,
  titleSize = 14,
  star,
  strong,
  missing = false,
  error,
  content,
  titleRight,
  right,
  bottomline,
  onPress,
  style,
  children,
}: Props) {
  const { place, isShown } = useMissing(!!missing || !!error);
  const prompt = missing === true ? t(onPress ? 'application.choose_this' : 'application.enter_this') : missing;
  const fault = error || (isShown && prompt);
  const row = [styles.row, bottomline && styles.line, !!fault && styles.fault, style];
  const inside = (
    <>
      <View style={styles.facts}>
        {(!!title || !!titleRight) && (
          <View style={[styles.titleRow, !!titleRight && styles.pressable]}>
            {!!title && (
              <Text style={[styles.title, strong && styles.strong, { fontSize: titleSize }]}>
                {title}
                {!!star && <Text style={{ fontSize: titleSize, color: star }}>{'\u00a0*'}</Text>}
              </Text>
            )}
            {titleRight}
          </View>
        )}
        <Faulty name={title} error={fault} style={styles.hint}>
          {children}
          {!!content && <Text style={styles.content}>{content}</Text>}
        </Faulty>
      </View>
      {right}
    </>
  );
  return (
    <View ref={place} collapsable={false}>
      {onPress ? (
        <Touchable wait={DOUBLE_TAP} onPress={onPress} style={row}>
          {inside}
        </Touchable>
      ) : (
        <View style={row}>{inside}</View>
      )}
    </View>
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
  line: { borderBottomWidth: 1, borderBottomColor: Colors.line },
  fault: { borderBottomWidth: 1, borderBottomColor: Colors.error },
  facts: { flex: 1, gap: scaled(4) },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  /** A field reaches over its label, but not over what can be pressed there. */
  pressable: { zIndex: 1 },
  title: { flexShrink: 1, color: Colors.quiet },
  strong: { fontWeight: 'bold', color: Colors.brand },
  content: { fontSize: 14, color: Colors.gray2 },
  hint: { fontSize: 12, color: Colors.errorInk },
});
