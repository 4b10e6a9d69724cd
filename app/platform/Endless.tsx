import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';

type Props = {
  motion: 'turn' | 'gleam';
  /** Milliseconds for one round. */
  duration: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

const looks = (at: Animated.Value) => ({
  turn: { transform: [{ rotate: at.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] }) }] },
  gleam: { opacity: at.interpolate({ inputRange: [0, 0.25, 0.5, 0.75, 1], outputRange: [1, 0.675, 0.35, 0.675, 1] }) },
});

/** Moves its content for as long as it is there. A screen reader passes it by. */
export function Endless({ motion, duration, style, children }: Props) {
  const [at] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const way = { toValue: 1, duration, easing: Easing.linear, useNativeDriver: true, isInteraction: false };
    const loop = Animated.loop(Animated.timing(at, way));
    loop.start();
    return () => loop.stop();
  }, [at, duration]);
  return (
    <Animated.View aria-hidden style={[style, looks(at)[motion]]}>
      {children}
    </Animated.View>
  );
}
