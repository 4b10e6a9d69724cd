import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef } from 'react';
import { inView } from '#/core/ask';
import { whenJudged } from '#/core/session';

/**
 * Waits within a component. What was to follow happens once the customer looks at its screen, and not at all once the
 * component has closed.
 */
export function usePause() {
  const place = use(NavigationContext);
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
      const timer = setTimeout(async () => {
        waits.current.timers.delete(timer);
        // Whoever is away looks at nothing, and the session may lock when they are back.
        await new Promise<void>(whenJudged);
        await inView(place);
        if (!waits.current.closed) resolve();
      }, ms);
      waits.current.timers.add(timer);
    });
}
