import type { ReactNode } from 'react';
import { useCover } from '#/platform/cover';

/** What stands in here is money in the hands of whoever reads it: no picture of the screen shows it. */
export function Secret({ children }: { children: ReactNode }) {
  useCover();
  return children;
}
