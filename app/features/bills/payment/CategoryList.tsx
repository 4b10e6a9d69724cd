/*
 * Loads the payment categories of one transaction type and leaves the drawing of each to the
 * children function. What the store already holds and the running request are joined by keptIn
 * into one load, which Loaded turns into the list, a failure or an empty state. A pending link is
 * followed only once there is data.
 */
import { Fragment, type ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { EmptyState } from '#/components/messages/EmptyState';
import { Loaded } from '#/components/messages/Loaded';
import { keptIn, useLoad } from '#/core/load';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import type { BillPaymentCategory } from '../records';
import { productOperations } from '../state/product';
import { PendingLink } from './PendingLink';

type Props = {
  transType: 'BP' | 'RG';
  /** A link has led here, and goes on to what it names. */
  onLink?: (categories: readonly BillPaymentCategory[], index: number) => void;
  children: (category: BillPaymentCategory) => ReactNode;
};

/** The kinds of bills or top-ups that the bank offers. */
export function CategoryList({ transType, onLink, children }: Props) {
  // Bills and top-ups are stored under separate keys, so that the list of one is not shown for the
  // other.
  const known = useSelector(({ product }) => product.billPaymentCategories[transType]);
  const listed = useLoad(() => productOperations.getBillPaymentCategories({ transType, channel: 'MB' }));
  const categories = keptIn(known, listed);
  // The array drawn below is also the one handed to onLink, so the index in a link counts in the
  // order that the customer sees.
  const { data } = categories;
  return (
    <ScrollView>
      {data && onLink && <PendingLink goOn={(index) => onLink(data, index)} />}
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
