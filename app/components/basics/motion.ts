import { useEffect, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';

/** Animations that only move, scale or fade run on the phone's own thread; a browser has none. */
export const onNativeThread = { useNativeDriver: Platform.OS !== 'web' };

export const linear = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, { toValue, duration, easing: Easing.linear, ...onNativeThread }).start();

/** A value that runs after its target. */
export function useFollowing(target: number, duration: number) {
  const [value] = useState(() => new Animated.Value(target));
  useEffect(() => linear(value, target, duration), [target]);
  return value;
}
