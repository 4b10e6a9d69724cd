import { useState } from 'react';

/**
 * True from the first time on. What has never been open is not drawn, and what has been can still go with a movement.
 */
export function useEver(isNow: boolean) {
  const [ever, setEver] = useState(isNow);
  if (isNow && !ever) setEver(true);
  return ever;
}
