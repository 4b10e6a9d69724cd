import { useState } from 'react';

/**
 * What the customer has chosen for one value: a voucher for a bill, a tick under its terms. It is gone as soon as the
 * value changes, and what is chosen late for an older value never counts.
 */
export function useChosenFor<Choice>(value: unknown, none: Choice) {
  const subject = JSON.stringify(value);
  const [held, hold] = useState({ subject, choice: none });
  if (held.subject !== subject) hold({ subject, choice: none });
  const choice = held.subject === subject ? held.choice : none;
  return [choice, (next: Choice) => hold({ subject, choice: next })] as const;
}
