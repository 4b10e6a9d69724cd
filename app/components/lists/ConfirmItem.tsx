/*
 * Draws one fact of a confirmation: a title, the values that were given stacked beneath it, and an
 * optional check mark at the right. Two helpers inside the component, one for text and one for
 * money, decide whether a value gets a line, so the same null test holds for both kinds. The
 * foreign variant changes only the default currency and hands everything else on. No state is
 * kept; the props alone decide what is drawn.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Tick } from '#/components/basics/TickMark';
import { AmountLabel } from '#/components/fields/AmountLabel';
import { OldPrice } from '#/components/fields/OldPrice';
import { Colors } from '#/themes/colors';
import { Metrics } from '#/themes/metrics';

type IconProps = { size?: number; color?: string };

/**
 * The tick lies over the icon in an absolutely filled view that centres it, at half the icon's
 * size: 26 gives a tick of 13. A given color paints both; without one each takes its own default.
 */
export function ConfirmIcon({ size = 26, color }: IconProps) {
  return (
    <View style={styles.icon}>
      <Icon name="icon-circle-check" size={size} color={color || Colors.seperate} />
      <View style={[StyleSheet.absoluteFill, styles.icon]}>
        <Tick size={size / 2} color={color || Colors.color_check} />
      </View>
    </View>
  );
}

type Amount = number | string | null;

type Props = {
  title?: string;
  content?: string | null;
  /** The amount before a discount, struck through. */
  discountAmount?: Amount;
  amount?: Amount;
  subContent?: string | null;
  subContent2?: string | null;
  subAmount?: Amount;
  currencyCode?: string;
  icon?: boolean;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  contentStyle?: StyleProp<TextStyle>;
  subStyle?: StyleProp<TextStyle>;
  discountAmountStyle?: StyleProp<TextStyle>;
};

/** One fact of a transaction to confirm. What is absent takes no line. */
export function ConfirmItem({ title = '', currencyCode = 'VND', icon = true, style, ...props }: Props) {
  // The caller's style stands last, so it wins key by key and leaves the other base keys in place.
  const content = [styles.content, props.contentStyle];
  const sub = [styles.sub, props.subStyle];
  // Only null and undefined are left out. An empty string still draws a Text and takes its gap in
  // the column.
  const line = (text: string | null | undefined, look: StyleProp<TextStyle>) =>
    text != null && <Text style={look}>{text}</Text>;
  // Compared with null because 0 is a real amount and must be shown. A plain truth test would also
  // leave a bare 0 inside the View, which React Native refuses outside a Text.
  const sum = (value: Amount | undefined, look: StyleProp<TextStyle>) =>
    value != null && <AmountLabel value={value} currency={currencyCode} style={look} />;
  return (
    <View accessible style={[styles.row, style]}>
      <View style={styles.column}>
        <Text style={[styles.title, props.titleStyle]}>{title}</Text>
        {line(props.content, content)}
        {props.discountAmount != null && (
          <OldPrice value={props.discountAmount} currency={currencyCode} style={props.discountAmountStyle} />
        )}
        {sum(props.amount, content)}
        {line(props.subContent, sub)}
        {line(props.subContent2, sub)}
        {sum(props.subAmount, sub)}
      </View>
      {icon && <ConfirmIcon />}
    </View>
  );
}

/**
 * The default of '' below matters: an undefined currency passed on would become VND in
 * ConfirmItem.
 */
type ForeignProps = Omit<Props, 'discountAmount' | 'discountAmountStyle' | 'subContent2'>;

/** The same for a transaction in another currency. */
export const ConfirmItemFX = ({ currencyCode = '', ...props }: ForeignProps) => (
  <ConfirmItem {...props} currencyCode={currencyCode} />
);

const styles = StyleSheet.create({
  icon: { alignItems: 'center', justifyContent: 'center' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.small,
    paddingVertical: Metrics.small,
    backgroundColor: Colors.white,
    borderBottomWidth: 1,
    borderBottomColor: Colors.line,
  },
  column: { flex: 1, gap: Metrics.tiny },
  title: { color: Colors.brand, fontWeight: 'bold' },
  content: { fontWeight: 'bold', color: Colors.textBlack },
  sub: { color: Colors.text },
});
