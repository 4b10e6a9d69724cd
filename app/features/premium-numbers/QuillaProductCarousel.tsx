import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { PageCarousel } from '#/components/pages/PageCarousel';
import { scaled } from '#/themes/scale';
import { AccListSkeleton } from './components/AccListSkeleton';
import { QuillaProductCard } from './QuillaProductCard';

type Props = { data: readonly ComponentProps<typeof QuillaProductCard>[]; isLoading?: boolean };

/** Groups of products side by side. */
export const QuillaProductCarousel = ({ data, isLoading }: Props) => (
  <PageCarousel loop={false} activeDotStyle={{ width: 24 }}>
    {isLoading
      ? [1, 2].map((place) => (
          <View key={place} style={{ padding: scaled(16) }}>
            <AccListSkeleton count={1} height={394} />
          </View>
        ))
      : data.map((card) => (
          <View key={card.item.title} style={{ padding: scaled(16) }}>
            <QuillaProductCard {...card} />
          </View>
        ))}
  </PageCarousel>
);
