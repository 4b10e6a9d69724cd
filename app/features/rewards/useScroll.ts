import { useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { onNativeThread } from '#/components/basics/motion';

/** How far a page has scrolled, for what fades with it, and whether it has passed a point. */
export function useScroll(point: number) {
  const [y] = useState(() => new Animated.Value(0));
  const [isPast, setIsPast] = useState(false);
  const fade = (from: number, to: number, start = 0) =>
    y.interpolate({ inputRange: [from, to], outputRange: [start, 1 - start], extrapolate: 'clamp' });
  const onScroll = Animated.event([{ nativeEvent: { contentOffset: { y } } }], {
    ...onNativeThread,
    listener: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      setIsPast(nativeEvent.contentOffset.y > point),
  });
  return { fade, isPast, scroll: { onScroll, scrollEventThrottle: 16 } };
}
