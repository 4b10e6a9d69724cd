import type { KeyboardEvent } from 'react';

/** React Native's controls take the space bar only as buttons; boxes, radios, switches and tabs are pressed by it too. */
export const pressedBySpace = {
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    const { key, target, currentTarget } = event;
    if (key !== ' ' || target !== currentTarget || /^(button|link)$/.test(currentTarget.role ?? '')) return;
    event.preventDefault();
    currentTarget.click();
  },
};
