import type { ComponentProps } from 'react';
import { FieldInputCardPayment } from './FieldInputCardPayment';

type Field = ComponentProps<typeof FieldInputCardPayment>;
type Shared = 'title' | 'placeholder' | 'isNumber' | 'isNumberToText' | 'maxLength' | 'content' | 'onChange';

type Props = Pick<Field, Shared | 'onBlurValue' | 'inputRef' | 'bottomline' | 'multiline' | 'value'> & {
  /** What the field shows; its owner keeps it. */
  contentValue?: string;
};

/** One line of an exchange form, with the amount in words below it. */
export const FieldInputFXPayment = ({ contentValue, value, ...props }: Props) => (
  <FieldInputCardPayment {...props} value={contentValue ?? value} />
);
