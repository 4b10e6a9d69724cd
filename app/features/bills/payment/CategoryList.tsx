import { Fragment, type ReactNode, useEffect, useEffectEvent } from 'react';
import { ScrollView } from 'react-native';
import { EmptyState } from '#/components/messages/EmptyState';
import { Loaded } from '#/components/messages/Loaded';
import { keptIn, useLoad } from '#/core/load';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import type { BillPaymentCategory } from '../records';
import { productOperations } from '../state/product';

type Props = {
  transType: 'BP' | 'RG';
  onLoaded?: (categories: readonly BillPaymentCategory[]) => void;
  children: (category: BillPaymentCategory) => ReactNode;
};

/** The kinds of bills or top-ups that the bank offers. */
export function CategoryList({ transType, onLoaded, children }: Props) {
  const known = useSelector(({ product }) => product.billPaymentCategories[transType]);
  const listed = useLoad(() => productOperations.getBillPaymentCategories({ transType, channel: 'MB' }));
  const categories = keptIn(known, listed);
  const tell = useEffectEvent(() => categories.data && onLoaded?.(categories.data));
  useEffect(() => void tell(), [categories.data]);
  return (
    <ScrollView>
      <Loaded
        from={categories}
        failed={t('product.categories_failed')}
        empty={<EmptyState text={t('product.no_categories')} />}
      >
        {(found) => found.map((category) => <Fragment key={category.categoryCode}>{children(category)}</Fragment>)}
      </Loaded>
    </ScrollView>
  );
}
