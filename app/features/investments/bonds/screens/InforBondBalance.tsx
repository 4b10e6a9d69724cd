import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { amountText } from '#/components/fields/AmountLabel';
import { InfoRows } from '#/components/lists/InfoRows';
import { EmptyState } from '#/components/messages/EmptyState';
import { Loaded } from '#/components/messages/Loaded';
import { KindTabs } from '#/components/pages/KindTabs';
import { Page } from '#/components/pages/Page';
import { useLookup } from '#/core/load';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { getState } from '#/core/store';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { PaymentCard } from '../../PaymentCard';
import type { InvestmentsRoutes } from '../../routes';
import { CouponNote } from '../components/pieces';
import { percentOf, profitOf } from '../rules';
import { type BondBalanceItem, bondOperations } from '../state';

type Params = InvestmentsRoutes['InforBondBalance'];

const bondAt = ({ index, ownCode }: Params, bonds = getState().bondBalance.dataObject) =>
  ownCode ? bonds?.find(({ OWNCODE }) => OWNCODE === ownCode) : bonds?.[index];

const TABS = [
  ['details', 'Thông tin chi tiết'],
  ['flow', 'Lịch sử dòng tiền'],
] as const;

/** One bond, the same one for as long as the page is open, and what it pays. */
export default function InforBondBalance({ route }: ScreenProps<Params>) {
  const [known] = useState(() => bondAt(route.params));
  const [tab, setTab] = useState<(typeof TABS)[number][0]>('details');
  const held = useLookup(known ? undefined : '', bondOperations.getBondBalance);
  const bond = known ?? bondAt(route.params, held.data?.dataObject ?? []);
  const paid = useLookup(bond?.OWNCODE, bondOperations.getBondCashFollow);
  const { data: summary, cashfollow } = paid.data ?? {};
  const isLoaded = tab === 'details' ? !!summary : !!cashfollow;
  return (
    <Page ground title="Trái phiếu" subTitle="Thông tin trái phiếu">
      <KindTabs tabs={TABS} value={tab} onChange={setTab} />
      <ScrollView contentContainerStyle={styles.content}>
        {tab === 'details' ? (
          bond && <InfoRows color={Colors.brand} infos={[...factsOf(bond, summary?.ccy), ...profitOf(summary)]} />
        ) : (
          <>
            <CouponNote />
            <View style={styles.flows}>
              {cashfollow?.map((flow, place) => (
                <PaymentCard
                  key={place}
                  kind={flow.flowType}
                  amount={amountText(flow.amountValue1BondAfterTax ?? 0, summary?.ccy)}
                  day={flow.realSettleDate}
                  onPress={() => push('BondCashFollow', { data: flow, ccy: summary?.ccy })}
                />
              ))}
            </View>
          </>
        )}
        {!isLoaded && (
          <Loaded<unknown> from={bond ? paid : held} failed="Chưa tải được dòng tiền của trái phiếu.">
            {() => !bond && <EmptyState text="Quý khách không còn nắm giữ trái phiếu này." />}
          </Loaded>
        )}
      </ScrollView>
    </Page>
  );
}

const factsOf = (bond: BondBalanceItem, ccy?: string) => [
  { label: 'Giá trị đầu tư', content: bond.SUM_VALUES ? amountText(bond.SUM_VALUES, ccy) : '' },
  { label: 'Số lượng trái phiếu', content: String(bond.TOTALQTTY ?? '') },
  { label: 'Kỳ hạn', content: bond.PRODUCT_CODE ?? '' },
  { label: 'Ngày mua', content: Utils.toStringServerDate(bond.BUYDATE) },
  { label: 'Ngày đáo hạn', content: Utils.toStringServerDate(bond.PRO_EXPIRE_DATE) },
  { label: 'Lãi suất', content: percentOf(bond.PRO_RATE) },
];

const styles = StyleSheet.create({
  content: { paddingBottom: scaled(32) },
  flows: { gap: scaled(12), paddingHorizontal: scaled(16) },
});
