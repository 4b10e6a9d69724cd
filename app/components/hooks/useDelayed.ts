import { useEffect, useRef, useState } from 'react';

/** Something that shows a moment after it was asked for, and never once it was called off. */
export function useDelayed() {
  const [visible, setVisible] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const stop = () => {
    clearTimeout(timer.current);
    timer.current = undefined;
  };
  useEffect(() => stop, []);
  const show = (delay: number) => {
    timer.current ??= setTimeout(() => {
      timer.current = undefined;
      setVisible(true);
    }, delay);
  };
  const hide = () => {
    stop();
    setVisible(false);
  };
  return { visible, show, hide };
}
