import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, type ViewStyle } from 'react-native';

type Props = {
  /** How far below its place it begins, in points. */
  from: number;
  duration: number;
  style?: ViewStyle;
  children: ReactNode;
};

/** Shows its content on its way up to its place. */
export function Arrival({ from, duration, style, children }: Props) {
  const [shown] = useState(() => new Animated.Value(0));
  useEffect(
    () =>
      Animated.timing(shown, {
        toValue: 1,
        duration,
        easing: Easing.out(Easing.cubic),
        useNativeDriver: true,
      }).start(),
    [],
  );
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [from, 0] });
  return <Animated.View style={[style, { opacity: shown, transform: [{ translateY }] }]}>{children}</Animated.View>;
}
