import { ScrollView, StyleSheet } from 'react-native';
import { Loaded } from '#/components/messages/Loaded';
import { Page } from '#/components/pages/Page';
import { keptIn, useLoad } from '#/core/load';
import { t } from '#/core/translator';
import { inVnd } from '#/features/accounts/holdings';
import { scaled, window } from '#/themes/scale';
import type { SavingAccount } from '../state/records';
import { saveOperations } from '../state/save';
import { SavingGroup } from './SavingGroup';

type Props = { title?: string; price?: number; savings: readonly SavingAccount[]; scrolls?: boolean };

/** A page for one group of savings. Whoever comes by a link has seen none of them yet. */
export function SavingList({ title, savings, price = inVnd(savings, 'currentCashValue'), scrolls }: Props) {
  const all = useLoad(saveOperations.getListSaveAcount);
  return (
    <Page ground title={t('product.saving')}>
      <ScrollView contentContainerStyle={styles.content}>
        <Loaded from={keptIn(savings, all)} failed={t('saving.not_loaded')}>
          {() => (
            <SavingGroup
              title={title}
              amount={price}
              savings={savings}
              styleScrollView={scrolls && { maxHeight: window.height / 1.4 }}
            />
          )}
        </Loaded>
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { padding: scaled(12) },
});
