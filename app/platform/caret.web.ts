import type { TextInputChangeEvent } from 'react-native';

export const caretIn = ({ target }: TextInputChangeEvent) => (target as unknown as HTMLInputElement).selectionEnd ?? 0;
