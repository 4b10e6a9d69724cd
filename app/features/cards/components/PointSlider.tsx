/*
 * Turns a touch on a track into a number of points between LEAST and cap, and draws the thumb
 * where the value lies. The value belongs to the owner: move converts a position into points,
 * restingAt settles it, and onChange reports it. Screen reader steps skip the position but pass
 * through restingAt too.
 */
import { useRef, useState } from 'react';
import { PanResponder, StyleSheet, View } from 'react-native';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { LEAST, restingAt } from '../points';

type Props = { value: number; cap: number; onChange: (value: number) => void };

const THUMB = 28;

/** Chooses how many points to exchange, in whole steps. */
export function PointSlider({ value, cap, onChange }: Props) {
  const [width, setWidth] = useState(0);
  const start = useRef(0);
  // At least 1, because a cap equal to LEAST would otherwise divide by zero below.
  const span = Math.max(1, cap - LEAST);
  // The thumb's left edge travels the width less the thumb: 328 leaves 300. Before the first
  // layout the width is 0, and the minimum of 1 keeps the division valid.
  const way = Math.max(1, width - THUMB);
  const at = Math.min(1, Math.max(0, (value - LEAST) / span));
  // With a way of 300, x = 150 gives LEAST plus half the span, before restingAt settles it.
  // Positions beyond the ends are clamped first.
  const move = (x: number) => onChange(restingAt(LEAST + (Math.min(way, Math.max(0, x)) / way) * span, cap));
  const drag = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onPanResponderTerminationRequest: () => false,
    onPanResponderGrant: ({ nativeEvent }) => {
      // Half the thumb is taken off so that its centre lands under the finger: a touch at 164
      // gives 150. The drawn parts ignore touches, so locationX is measured from the slider
      // itself.
      start.current = nativeEvent.locationX - THUMB / 2;
      move(start.current);
    },
    onPanResponderMove: (_, { dx }) => move(start.current + dx),
  });
  return (
    <View
      {...drag.panHandlers}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={t('account.card_payment.world_elite_card.slider')}
      aria-valuemin={LEAST}
      aria-valuemax={cap}
      aria-valuenow={value}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) =>
        onChange(restingAt(value + (nativeEvent.actionName === 'increment' ? 1 : -1) * 1_000_000, cap))
      }
      style={styles.slider}
    >
      <View pointerEvents="none" style={styles.track} />
      <View pointerEvents="none" style={[styles.track, styles.done, { width: at * way + THUMB / 2 }]} />
      <View pointerEvents="none" style={[styles.thumb, { left: at * way }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  slider: { height: 44, justifyContent: 'center' },
  track: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: 6,
    borderRadius: Corners.round,
    backgroundColor: Colors.line,
  },
  done: { right: undefined, backgroundColor: Colors.brand },
  thumb: {
    position: 'absolute',
    width: THUMB,
    height: THUMB,
    borderRadius: THUMB / 2,
    borderWidth: scaled(3),
    borderColor: Colors.brand,
    backgroundColor: Colors.white,
  },
});
