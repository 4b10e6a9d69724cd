import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { eventBus } from './eventBus';

/** Hears an event for as long as the component is there. */
export function useEvent<Payload>(event: string, hear: (payload: Payload) => void) {
  const latest = useEffectEvent(hear);
  useEffect(() => {
    const listener = (payload: Payload) => latest(payload);
    eventBus.on(event, listener);
    return () => eventBus.removeListener(event, listener);
  }, [event]);
}

/**
 * A function to open another screen with. What that one tells reaches this screen also when a lock has had both of them
 * drawn anew meanwhile.
 */
export function useHandedOn<Told extends unknown[]>(name: string, hear: (...told: Told) => void) {
  const event = `${name} ${useRoute().key}`;
  useEvent<Told>(event, (told) => hear(...told));
  return (...told: Told) => eventBus.emit(event, told);
}
