import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Animated, PanResponder, StyleSheet, View } from 'react-native';
import { onNativeThread } from '#/components/basics/motion';

type Props = {
  /** How far the row opens, in points. */
  width: number;
  open: boolean;
  onOpen: (open: boolean) => void;
  /** Shows for a moment that there is something behind the row. */
  preview?: boolean;
  onPreviewed?: () => void;
  behind: ReactNode;
  children: ReactNode;
};

const PREVIEW = { after: 1000, width: 40 };
const slide = (at: Animated.Value, toValue: number) =>
  Animated.timing(at, { toValue, duration: 200, ...onNativeThread });

/** A row that a swipe to the left takes off what lies behind it. */
export function SwipeRow({ width, open, onOpen, preview, onPreviewed, behind, children }: Props) {
  const [at] = useState(() => new Animated.Value(0));
  const rest = open ? -width : 0;

  useEffect(() => slide(at, rest).start(), [at, rest]);
  const previewed = useEffectEvent(() => onPreviewed?.());
  useEffect(() => {
    if (!preview) return;
    // Whoever opens the row first knows; the preview would close it again.
    if (open) return previewed();
    const peek = Animated.sequence([Animated.delay(PREVIEW.after), slide(at, -PREVIEW.width), slide(at, 0)]);
    peek.start(({ finished }) => finished && previewed());
    return () => peek.stop();
  }, [preview, open, at]);

  const settle = (dx: number) => {
    const opens = rest + dx < -width / 2;
    slide(at, opens ? -width : 0).start();
    if (opens !== open) onOpen(opens);
  };
  const drag = PanResponder.create({
    onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > 10 && Math.abs(dx) > 2 * Math.abs(dy),
    onPanResponderMove: (_, { dx }) => at.setValue(Math.max(-width, Math.min(0, rest + dx))),
    onPanResponderRelease: (_, { dx }) => settle(dx),
    onPanResponderTerminate: (_, { dx }) => settle(dx),
  });
  return (
    <View style={styles.frame}>
      <View aria-hidden={!open} importantForAccessibility={open ? 'auto' : 'no-hide-descendants'} style={styles.behind}>
        {behind}
      </View>
      <Animated.View {...drag.panHandlers} style={{ transform: [{ translateX: at }] }}>
        {children}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' }, behind: StyleSheet.absoluteFill });
