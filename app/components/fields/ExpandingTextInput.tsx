import { useState } from 'react';
import { scaled } from '#/themes/scale';
import { TextInput, type TextInputProps } from './TextInput';

type Props = TextInputProps & {
  /** The row ends below the last line, however far the field itself can be pressed. */
  inRow?: boolean;
};

/** What a phone and a browser count as the text's own height too. */
const BELOW = 30;

/** A free-text field as tall as what is written in it. */
export function ExpandingTextInput({ style, inRow, ...rest }: Props) {
  const [content, setContent] = useState(0);
  const height = Math.max(50, inRow ? content : content + 15);
  return (
    <TextInput
      returnKeyType="done"
      submitBehavior="blurAndSubmit"
      {...rest}
      multiline
      onContentSizeChange={({ nativeEvent }) => {
        // A browser gives the field's own height while the text still fits into it.
        if (nativeEvent.contentSize.height !== height) setContent(nativeEvent.contentSize.height);
      }}
      // Measured on this phone, while the field takes design points.
      style={[
        { paddingTop: 0, textAlignVertical: 'top' },
        inRow && { paddingBottom: BELOW, marginBottom: -BELOW },
        style,
        { height: height / scaled(1) },
      ]}
    />
  );
}
