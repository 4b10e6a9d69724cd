import { useEffect, useRef } from 'react';

/** Waits within a component. What was to follow does not happen once the component has closed. */
export function usePause() {
  const waits = useRef({ timers: new Set<ReturnType<typeof setTimeout>>(), closed: false });
  useEffect(() => {
    const { current } = waits;
    current.closed = false;
    return () => {
      current.closed = true;
      for (const timer of current.timers) clearTimeout(timer);
    };
  }, []);
  return (ms: number) =>
    new Promise<void>((resolve) => {
      if (waits.current.closed) return;
      const timer = setTimeout(() => {
        waits.current.timers.delete(timer);
        resolve();
      }, ms);
      waits.current.timers.add(timer);
    });
}
