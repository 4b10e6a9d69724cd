import { useEffect, useRef } from 'react';

/** Whether what the customer pressed is still there: the phone's wallet takes its time, and nobody is called back. */
export function useIsOpen() {
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return () => isOpen.current;
}
