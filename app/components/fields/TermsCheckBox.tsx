import type { StyleProp, ViewStyle } from 'react-native';
import { TickMark } from '#/components/basics/TickMark';
import { useCopy } from '#/components/hooks/useCopy';
import { isIPad } from '#/core/scaling';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Consent } from './Consent';

type Props = {
  checked?: boolean;
  /** Gets the wanted state. */
  output?: (checked: boolean) => void;
  disable?: boolean;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
};

const DISABLED = { backgroundColor: Colors.seperate };

/** The square box of terms. */
export const TermsTick = ({
  checked,
  size = 12,
  style,
}: {
  checked: boolean;
  size?: number;
  style?: StyleProp<ViewStyle>;
}) => (
  <TickMark
    checked={checked}
    size={scaled(22)}
    radius={scaled(4)}
    color={Colors.primary3}
    tickSize={scaled(size)}
    style={[{ borderWidth: isIPad ? 2 : 1 }, !checked && { borderColor: Colors.gray300 }, style]}
  />
);

type BoxProps = Props & {
  /** Presses within this time of the last one are dropped. */
  wait: number;
  boxStyle?: StyleProp<ViewStyle>;
};

function Box({ checked, output, disable, style, boxStyle, ...rest }: BoxProps) {
  const [shown, setShown] = useCopy(!!checked);
  const press = () => {
    output?.(!shown);
    // A ticked box waits for its owner to take the tick away.
    if (!checked) setShown(!shown);
  };
  return (
    <Consent {...rest} checked={shown} disabled={disable} onPress={press} hitSlop={13} style={style}>
      <TermsTick checked={shown} style={boxStyle} />
    </Consent>
  );
}

/** Takes one press a second, and is grey while it cannot be ticked. */
export const TermsCheckBox = (props: Props) => <Box {...props} wait={1000} boxStyle={props.disable && DISABLED} />;

/** Takes every press. */
export const IconCheckBox = (props: Props) => (
  <Box {...props} wait={0} style={props.disable ? DISABLED : props.style} />
);
