import { useEffect, useState } from 'react';

/** What was typed, once the customer has paused: lists do not jump at every key. */
export function useSettled(typed: string, pause = 300) {
  const [settled, setSettled] = useState(typed);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(typed), pause);
    return () => clearTimeout(timer);
  }, [typed, pause]);
  return settled;
}
