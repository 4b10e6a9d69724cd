import type { ReactNode } from 'react';
import { FormRow, rowField } from './FormRow';
import { TextInput, type TextInputProps } from './TextInput';

type Props = Omit<TextInputProps, 'style' | 'onChange' | 'children'> & {
  title?: string;
  /** The colour of a star behind the title. */
  star?: string;
  onChange?: (text: string) => void;
  /** The keyboard's "done". */
  onSummit?: () => void;
  color?: string;
  /** The form can't go on without it. */
  missing?: boolean | string;
  /** What is wrong with what was written. */
  error?: string | false;
  /** At the right end of the row. */
  right?: ReactNode;
  /** Below the field. */
  children?: ReactNode;
};

/** A titled line to write in. */
export const FieldInput = ({
  title,
  star,
  onChange,
  onSummit,
  color,
  missing,
  error,
  right,
  children,
  ...input
}: Props) => (
  <FormRow title={title} star={star} bottomline missing={missing} error={error} right={right}>
    <TextInput
      accessibilityLabel={title}
      autoCorrect={false}
      maxLength={60}
      returnKeyType="done"
      {...input}
      onChangeText={onChange}
      onSubmitEditing={onSummit}
      style={[rowField, !!color && { color }]}
    />
    {children}
  </FormRow>
);
