import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Endless } from '#/platform/Endless';
import { Colors } from '#/themes/colors';

type Props = {
  /** Milliseconds from one gleam to the next. */
  speed?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Blocks in the place of what is still loading; those of one shimmer gleam together. */
export const Shimmer = ({ speed = 1500, style, children }: Props) => (
  <Endless motion="gleam" duration={speed} style={style}>
    {children}
  </Endless>
);

export const ShimmerBlock = ({ style }: { style?: StyleProp<ViewStyle> }) => <View style={[styles.block, style]} />;

const styles = StyleSheet.create({ block: { backgroundColor: Colors.actionSkeleton } });
