import { StyleSheet } from 'react-native';
import { Shimmer, ShimmerBlock } from '#/components/basics/Shimmer';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';

/** Stands in the place of rows that are on their way. */
export const AccListSkeleton = ({ count = 6, height = 60 }: { count?: number; height?: number }) => (
  <Shimmer style={styles.rows}>
    {Array.from({ length: count }, (_, row) => (
      <ShimmerBlock key={row} style={[styles.row, { height: scaled(height) }]} />
    ))}
  </Shimmer>
);

const styles = StyleSheet.create({
  rows: { gap: scaled(10) },
  row: { borderRadius: Corners.card },
});
