import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '#/themes/colors';
import { onNativeThread } from './motion';

type Props = {
  /** Milliseconds from one gleam to the next. */
  speed?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Blocks in the place of what is still loading; those of one shimmer gleam together. */
export function Shimmer({ speed = 1500, style, children }: Props) {
  const [gleam] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const half = { duration: speed / 2, easing: Easing.inOut(Easing.ease), ...onNativeThread };
    const steps = [0.35, 1].map((toValue) => Animated.timing(gleam, { toValue, ...half }));
    const loop = Animated.loop(Animated.sequence(steps));
    loop.start();
    return () => loop.stop();
  }, [gleam, speed]);
  return (
    <Animated.View aria-hidden style={[style, { opacity: gleam }]}>
      {children}
    </Animated.View>
  );
}

export const ShimmerBlock = ({ style }: { style?: StyleProp<ViewStyle> }) => <View style={[styles.block, style]} />;

const styles = StyleSheet.create({ block: { backgroundColor: Colors.actionSkeleton } });
