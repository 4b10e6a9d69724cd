import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '#/components/basics/Text';
import { amounts } from '#/core/utils/amounts';
import { Helpers } from '#/themes/helpers';

type Props = {
  value?: number | string | null;
  currency?: string;
  style?: StyleProp<TextStyle>;
  /** "+" before an amount that came in. */
  positiveSign?: boolean;
  currencyParentheses?: boolean;
  /** Amount and currency as two texts side by side, each with its own style. */
  isBPHistory?: boolean;
  amountStyle?: StyleProp<TextStyle>;
  currencyStyle?: StyleProp<TextStyle>;
};

const plain = (value: Props['value']) =>
  String(value ?? '')
    .replace(/,/g, '')
    .trim();

/** What is not known must read neither as a debt nor as nothing. */
const UNKNOWN = '-';

/** An amount with its sign. */
export function signedAmount(value: Props['value'], positiveSign = false): string {
  const amount = plain(value);
  if (!amount || Number.isNaN(Number(amount))) return UNKNOWN;
  const sign = Number(amount) < 0 ? '-' : positiveSign && Number(amount) > 0 ? '+' : '';
  return sign + amounts.displayAmount(amount.replace(/^[+-]/, ''));
}

/** Does not break: an amount and its currency stay on one line. */
const GAP = '\u00a0';

/** An amount with its currency, for where one text is wanted. */
export function amountText(value: Props['value'], currency?: string | null): string {
  const amount = signedAmount(value);
  return amount === UNKNOWN ? amount : amount + GAP + (currency ?? 'VND');
}

export function AmountLabel({ value, currency, style, positiveSign, currencyParentheses, ...rest }: Props) {
  const amount = signedAmount(value, positiveSign);
  const code = currency && amount !== UNKNOWN ? GAP + (currencyParentheses ? `(${currency})` : currency) : '';
  if (!rest.isBPHistory) return <Text style={style}>{amount + code}</Text>;
  return (
    <View style={[Helpers.row, style as StyleProp<ViewStyle>]}>
      <Text style={rest.amountStyle}>{amount}</Text>
      {!!code && <Text style={rest.currencyStyle}>{code}</Text>}
    </View>
  );
}
