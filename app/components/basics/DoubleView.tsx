/*
 * Puts one rounded view inside another to give its content a raised look.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '#/themes/colors';
import { Corners } from '#/themes/sizes';

type Props = { containerStyle?: StyleProp<ViewStyle>; childContainer?: StyleProp<ViewStyle>; children?: ReactNode };

/** A raised face: the outer colour shows as a darker lower edge. */
export function DoubleView({ containerStyle, childContainer, children }: Props) {
  return (
    <View style={[styles.outer, containerStyle]}>
      <View style={[styles.inner, childContainer]}>{children}</View>
    </View>
  );
}

/**
 * The outer padding of 6 is the edge that shows below. The inner view has no background of its
 * own, so the caller gives it one through `childContainer`; without it the edge colour fills the
 * whole shape.
 */
const styles = StyleSheet.create({
  outer: { width: '55%', backgroundColor: Colors.edge, borderRadius: Corners.round, paddingBottom: 6 },
  inner: {
    width: '100%',
    borderRadius: Corners.round,
    paddingVertical: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
