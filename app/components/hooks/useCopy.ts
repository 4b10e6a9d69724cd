import { useState } from 'react';

/**
 * A value of the component's own that starts as the owner's, or as `start`, and becomes the owner's whenever that changes.
 */
export function useCopy<Value>(given: Value, start = given) {
  const [copy, setCopy] = useState({ given, now: start });
  if (!Object.is(copy.given, given)) setCopy({ given, now: given });
  const now = Object.is(copy.given, given) ? copy.now : given;
  return [now, (next: Value) => setCopy({ given, now: next })] as const;
}
