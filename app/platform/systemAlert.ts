import { Alert } from 'react-native';
import { whenInFront } from './appState';

export type AlertButton = { text: string; onPress?: () => void };

/** The phone's own dialog; it closes with any of its buttons. Android forgets one that comes up in the background. */
export const systemAlert = (title: string, message: string, buttons: AlertButton[]) =>
  whenInFront(() => Alert.alert(title, message, buttons, { cancelable: false }));
