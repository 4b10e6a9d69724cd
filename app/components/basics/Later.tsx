import { type ReactNode, useDeferredValue } from 'react';

/** What is seen last, or not at first, is drawn right after the rest stands on the screen. */
export const Later = ({ children }: { children: ReactNode }) => useDeferredValue(true, false) && children;
