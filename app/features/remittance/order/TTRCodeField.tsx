/*
 * Keeps the typed text in a local copy that starts from `defaultValue`, reports each edit to the
 * caller at once and reports the text again when the field loses focus.
 */
import { FieldInput } from '#/components/fields/FieldInput';
import type { TextInputProps } from '#/components/fields/TextInput';
import { useCopy } from '#/components/hooks/useCopy';

type Props = Pick<TextInputProps, 'editable' | 'maxLength' | 'keyboardType'> & {
  /**
   * Not read here: it travels on to `FieldInput` with the remaining props.
   */
  title: string;
  placeHolder?: string;
  defaultValue?: string;
  onChangeCode?: (code: string) => void;
  onBlurInput?: (code: string) => void;
};

/** A code in capitals, to type or to read. */
export function TTRCodeField({ placeHolder, defaultValue = '', onChangeCode, onBlurInput, ...input }: Props) {
  const [code, setCode] = useCopy(defaultValue);
  return (
    <FieldInput
      {...input}
      placeholder={placeHolder}
      autoCapitalize="characters"
      value={code}
      onBlur={() => onBlurInput?.(code)}
      onChange={(text) => {
        setCode(text);
        onChangeCode?.(text);
      }}
    />
  );
}
