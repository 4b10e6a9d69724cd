import { useState } from 'react';
import { scaled } from '#/themes/scale';
import { TextInput, type TextInputProps } from './TextInput';

/** A free-text field as tall as what is written in it. */
export function ExpandingTextInput({ style, ...rest }: TextInputProps) {
  const [content, setContent] = useState(0);
  const height = Math.max(50, content + 15);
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
      style={[{ paddingTop: 0, textAlignVertical: 'top' }, style, { height: height / scaled(1) }]}
    />
  );
}
