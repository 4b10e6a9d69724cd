import { type ReactNode, useState } from 'react';
import { TickMark } from '#/components/basics/TickMark';
import { useCopy } from '#/components/hooks/useCopy';
import { Colors } from '#/themes/colors';
import { Choice } from './Radio';

type Look = {
  /** Fill while empty. */
  backgroundColor?: string;
  /** Fill once ticked. */
  color?: string;
  borderColor?: string;
  borderWidth?: number;
  borderRadius?: number;
  size?: number;
};

type Props = Look & {
  style?: Look;
  checked?: boolean;
  disabled?: boolean;
  /** Cleared, a tap only reports the state and the owner changes it. */
  autoChangeSelected?: boolean;
  name?: string;
  onChange?: (name: string | undefined, checked: boolean) => void;
  children?: ReactNode;
  accessibilityLabel?: string;
};

/** A check box that reports its name with its state. Only `checked` follows the owner after the first showing. */
export function TickCheckBox({ checked = false, style, children, accessibilityLabel, ...props }: Props) {
  const [own] = useState({ ...style, ...props });
  const {
    size = 20,
    backgroundColor = Colors.white,
    color = Colors.white,
    borderColor = Colors.black,
    borderWidth = 1,
  } = own;
  const [ticked, setTicked] = useCopy(checked);
  const press = () => {
    const next = own.autoChangeSelected === false ? ticked : !ticked;
    setTicked(next);
    props.onChange?.(own.name, next);
  };
  return (
    <Choice
      role="checkbox"
      checked={ticked}
      disabled={own.disabled}
      accessibilityLabel={accessibilityLabel ?? own.name}
      onPress={press}
    >
      <TickMark
        checked={ticked}
        size={size}
        radius={own.borderRadius ?? size}
        tickSize={size / 2}
        style={{ backgroundColor: ticked ? color : backgroundColor, borderColor, borderWidth }}
      >
        {children}
      </TickMark>
    </Choice>
  );
}
