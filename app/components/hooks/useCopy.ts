import { useState } from 'react';

/** A value of the component's own that starts as the owner's, and becomes it again whenever the owner's changes. */
export function useCopy<Value>(given: Value) {
  const [copy, setCopy] = useState({ given, now: given });
  if (!Object.is(copy.given, given)) setCopy({ given, now: given });
  const now = Object.is(copy.given, given) ? copy.now : given;
  return [now, (next: Value) => setCopy({ given, now: next })] as const;
}
