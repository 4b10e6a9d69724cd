import { type HostInstance, Keyboard, Platform, type ScrollViewInstance, TextInput } from 'react-native';

/** Left free under the field: its frame and what it says. */
const BELOW = 16;

/** Scrolls the page around a field as far as the field is hidden, though never past its beginning. */
export function showField(field: HostInstance) {
  for (let around = field.parentElement; around; around = around.parentElement) {
    if (!('scrollTo' in around) || around.scrollHeight <= around.clientHeight) continue;
    const page = around.getBoundingClientRect();
    const { top, bottom } = field.getBoundingClientRect();
    const hidden = Math.min(bottom + BELOW - page.bottom, top - page.top);
    if (hidden > 0) (around as ScrollViewInstance).scrollTo({ y: around.scrollTop + hidden });
  }
}

/** An iPhone looks whether a field is in sight before the keyboard has made the page smaller, an Android phone after it. */
export function keepFieldInSight() {
  if (Platform.OS !== 'ios') return;
  Keyboard.addListener('keyboardDidShow', () => {
    const field = TextInput.State.currentlyFocusedInput();
    if (field) showField(field);
  });
}
