import { StyleSheet } from 'react-native';
import { Shimmer, ShimmerBlock } from '#/components/basics/Shimmer';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';

/** Stands in the place of boxes or rows that are on their way. */
export const PointsSkeleton = ({ heights }: { heights: readonly number[] }) => (
  <Shimmer style={styles.blocks}>
    {heights.map((height, place) => (
      <ShimmerBlock key={place} style={[styles.block, { height: scaled(height) }]} />
    ))}
  </Shimmer>
);

const styles = StyleSheet.create({
  blocks: { gap: scaled(12) },
  block: { borderRadius: Corners.card },
});
