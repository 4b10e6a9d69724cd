import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageCarousel } from '#/components/pages/PageCarousel';
import { scaled, window } from '#/themes/scale';
import { AccListSkeleton } from './components/AccListSkeleton';
import { QuillaProductCard } from './QuillaProductCard';

type Props = { data: readonly ComponentProps<typeof QuillaProductCard>[]; isLoading?: boolean };

const CARD = scaled(311);
const ROOM = scaled(16);

/** Groups of products side by side: the next one looks in. */
export const QuillaProductCarousel = ({ data, isLoading }: Props) => (
  <PageCarousel loop={false} width={ROOM + CARD} stripWidth={window.width} activeDotStyle={{ width: 24 }}>
    {isLoading
      ? [1, 2].map((place) => (
          <View key={place} style={styles.page}>
            <AccListSkeleton count={1} height={394} />
          </View>
        ))
      : data.map((card) => (
          <View key={card.item.title} style={styles.page}>
            <QuillaProductCard {...card} />
          </View>
        ))}
  </PageCarousel>
);

const styles = StyleSheet.create({ page: { paddingLeft: ROOM, paddingVertical: ROOM } });
