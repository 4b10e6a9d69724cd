import { Fragment, type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { ScrollView } from 'react-native';
import { LoadingMark } from '#/components/basics/Loading';
import { RetryNotice } from '#/components/messages/RetryNotice';
import { useAsk } from '#/core/ask';
import { t } from '#/core/translator';
import { productOperations } from '../state/product';
import type { BillPaymentCategory } from '../types';

type Props = {
  transType: 'BP' | 'RG';
  onLoaded?: (categories: readonly BillPaymentCategory[]) => void;
  children: (category: BillPaymentCategory) => ReactNode;
};

/** The kinds of bills or top-ups that the bank offers. */
export function CategoryList({ transType, onLoaded, children }: Props) {
  const [categories, setCategories] = useState<readonly BillPaymentCategory[]>();
  const [failed, setFailed] = useState(false);
  const [ask, busy] = useAsk();
  const load = async () => {
    const answer = await ask(productOperations.getBillPaymentCategories({ transType, channel: 'MB' }), {
      repeatable: true,
    });
    setFailed(!answer.ok);
    if (!answer.ok) return;
    setCategories(answer.data ?? []);
    onLoaded?.(answer.data ?? []);
  };
  const open = useEffectEvent(load);
  useEffect(() => void open(), []);

  if (!categories)
    return failed && !busy ? <RetryNotice text={t('product.categories_failed')} onRetry={load} /> : <LoadingMark />;
  return (
    <ScrollView>
      {categories.map((category) => (
        <Fragment key={category.categoryCode}>{children(category)}</Fragment>
      ))}
    </ScrollView>
  );
}
