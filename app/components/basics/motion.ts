import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';

/**
 * Animations that only move, scale or fade run on the phone's own thread; a browser has none. Lists wait for what counts as
 * an interaction before they draw more rows: a mark that turns on a covered screen would hold them up for ever.
 */
export const onNativeThread = { useNativeDriver: Platform.OS !== 'web', isInteraction: false };

export const linear = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, { toValue, duration, easing: Easing.linear, ...onNativeThread }).start();

/** A value that runs after its target. It stands still as long as that does not change. */
export function useFollowing(target: number, duration: number, way: Partial<Animated.TimingAnimationConfig> = {}) {
  const [value] = useState(() => new Animated.Value(target));
  const last = useRef(target);
  useEffect(() => {
    if (last.current === target) return;
    last.current = target;
    Animated.timing(value, { toValue: target, duration, easing: Easing.linear, ...onNativeThread, ...way }).start();
  }, [target]);
  return value;
}
