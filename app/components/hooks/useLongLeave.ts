import { useEffect, useEffectEvent } from 'react';
import { Config } from '#/core/config';
import { watchAppState } from '#/platform/appState';

const LONG = Config.SREEN_TIMEOUT * 60_000;

/** Runs when the app comes to the front after so long away that a session would have locked. */
export function useLongLeave(run: () => void) {
  const latest = useEffectEvent(run);
  useEffect(() => {
    let since = Number.POSITIVE_INFINITY;
    const leave = () => {
      since = Math.min(since, Date.now());
    };
    return watchAppState({
      onInactive: leave,
      onBackground: leave,
      onActive: () => {
        if (Date.now() - since > LONG) latest();
        since = Number.POSITIVE_INFINITY;
      },
    });
  }, []);
}
