import { ScrollView, StyleSheet } from 'react-native';
import { BondGroup } from '#/components/accounts/BondGroup';
import { EmptyState } from '#/components/messages/EmptyState';
import { Loaded } from '#/components/messages/Loaded';
import { Page } from '#/components/pages/Page';
import { useLoad } from '#/core/load';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { scaled } from '#/themes/scale';
import { totalOf } from '../rules';
import { bondOperations } from '../state';

/** All bonds that the customer holds, and what they are worth together. */
export default function BondBalance() {
  const bonds = useSelector(({ bondBalance }) => bondBalance.dataObject);
  const load = useLoad(bondOperations.getBondBalance);
  return (
    <Page ground title={t('bond.portfolio_title')}>
      <ScrollView contentContainerStyle={styles.content}>
        <Loaded
          from={{ ...load, data: bonds ?? undefined }}
          failed={t('bond.portfolio_failed')}
          empty={<EmptyState text={t('investmentBond.emptyList')} />}
        >
          {(held) => <BondGroup bonds={held} total={totalOf(held)} />}
        </Loaded>
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { padding: scaled(12), paddingBottom: scaled(32) },
});
