import type { TextInputChangeEvent } from 'react-native';

/** Where typing has left the caret. */
export const caretIn = ({ nativeEvent: { text, selection } }: TextInputChangeEvent) => selection?.end ?? text.length;
