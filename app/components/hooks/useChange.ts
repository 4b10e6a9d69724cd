import { useEffect, useEffectEvent, useRef } from 'react';

/** Follows a value that has changed. What is drawn for the first time stands where it belongs and has no way to go. */
export function useChange(value: unknown, follow: () => void) {
  const known = useRef(value);
  const changed = useEffectEvent(follow);
  useEffect(() => {
    if (known.current === value) return;
    known.current = value;
    changed();
  }, [value]);
}
