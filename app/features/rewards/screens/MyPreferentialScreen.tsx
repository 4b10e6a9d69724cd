import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { EventTracker } from '#/analytics/EventTracker';
import { PagedRows } from '#/components/lists/PagedRows';
import { KindTabs } from '#/components/pages/KindTabs';
import { getPreviousScreenName, navigate, pop, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { LinearGradientButton } from '../components/LinearGradientButton';
import { Nothing, RewardsFrame } from '../components/RewardsFrame';
import { VoucherStamp } from '../components/StatusBadge';
import { VoucherRow } from '../components/VoucherRow';
import type { VoucherRecord } from '../records';
import type { RewardsRoutes } from '../routes';
import { firstVouchers, loyaltyOperations } from '../state';
import { usePages } from '../usePages';

/** As the bank numbers them. */
const TABS = ['unused', 'used', 'expired'] as const;
type Tab = (typeof TABS)[number];

const ItemMyVoucher = ({ item }: { item: VoucherRecord }) => (
  <VoucherRow
    picture={item.image}
    title={item.transactionName}
    onPress={() =>
      push('VoucherDetailScreen', { vId: item.id ?? item.voucherId ?? '', itemVoucher: item, paramRequest: true })
    }
  >
    <VoucherStamp voucher={item} />
  </VoucherRow>
);

/** The vouchers that the customer owns. */
export default function MyPreferentialScreen({ route }: ScreenProps<RewardsRoutes['MyPreferentialScreen']>) {
  const { isHome } = route.params ?? {};
  const pages = usePages<VoucherRecord, Tab>('unused', (tab, page) =>
    loyaltyOperations.getMyVoucher(firstVouchers(TABS.indexOf(tab), page)),
  );
  const { wanted } = pages;
  // One that was used or bought meanwhile belongs in another tab now.
  const count = useSelector(({ loyalty_v2 }) => loyalty_v2.myTotalVoucherValid);
  const known = useRef(count);
  const recount = useEffectEvent(() => {
    if (known.current !== null && known.current !== count && !pages.list.loading) pages.ask(wanted);
    known.current = count;
  });
  useEffect(() => recount(), [count]);
  const isAsking = pages.next.loading;
  const tellViewed = useEffectEvent(() =>
    EventTracker.log('apprb_loyalty_my_voucher_screenview', {
      data: {
        screen_name: 'MyPreferentialScreen',
        previous_screen_name: isHome ? 'VoucherSuccessFailScreen' : getPreviousScreenName(),
      },
    }),
  );
  useEffect(() => void tellViewed(), [wanted]);
  useEffect(() => {
    if (isAsking) tellViewed();
  }, [isAsking]);
  return (
    <RewardsFrame title={t('loyalty_v2.myPreferential')} onBack={() => navigate('QZBRewardsScreen')}>
      <KindTabs
        value={wanted}
        onChange={pages.ask}
        tabs={[
          ['unused', t('loyalty_v2.voucherUnused')],
          ['used', t('loyalty_v2.voucherUsed')],
          ['expired', t('loyalty_v2.voucherExpired')],
        ]}
      />
      <PagedRows
        pages={pages}
        contentContainerStyle={styles.list}
        empty={
          <Nothing
            picture={Images.voucher_empty}
            title={t('loyalty_v2.voucher_not_found')}
            text={t('loyalty_v2.voucher_discover')}
          >
            <LinearGradientButton
              title={t('loyalty_v2.exploreVoucher')}
              onClick={() => {
                pop();
                navigate('VoucherStoreScreen', { fromParams: true });
              }}
              extraStyle={styles.button}
            />
          </Nothing>
        }
      >
        {(voucher) => <ItemMyVoucher item={voucher} />}
      </PagedRows>
    </RewardsFrame>
  );
}

const styles = StyleSheet.create({
  list: { paddingTop: scaled(16) },
  button: { alignSelf: 'stretch' },
});
