/*
 * Shows one held bond under two tabs, its facts and its cash flow. The bond is taken from the
 * store when it is there, otherwise the list of bonds is asked for first. Its OWNCODE then leads
 * to the cash flow, and that single answer feeds both tabs: the summary completes the facts and
 * the rows fill the history. While the open tab lacks its half, the block at the bottom follows
 * whichever of the two requests is holding it up.
 */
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
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { PaymentCard } from '../../PaymentCard';
import type { InvestmentsRoutes } from '../../routes';
import { CouponNote } from '../components/pieces';
import { percentOf, profitOf } from '../rules';
import { type BondBalanceItem, bondOperations } from '../state';

type Params = InvestmentsRoutes['InforBondBalance'];

/**
 * ownCode wins over index, and when no bond has that code the result is undefined, without falling
 * back on the index. The default list is the store's, which is null until an answer has come.
 */
const bondAt = ({ index, ownCode }: Params, bonds = getState().bondBalance.dataObject) =>
  ownCode ? bonds?.find(({ OWNCODE }) => OWNCODE === ownCode) : bonds?.[index];

/**
 * The first word of each pair is the value of the tab state, the second the key of its label. The
 * state's type is derived from this list, so a new tab starts here.
 */
const TABS = [
  ['details', 'investmentBond.detailInfo'],
  ['flow', 'investmentBond.cashHistory'],
] as const;

/** One bond, the same one for as long as the page is open, and what it pays. */
export default function InforBondBalance({ route }: ScreenProps<Params>) {
  // The initializer runs on the first render only. A list that is reloaded in another order
  // therefore can't put a different bond under the same index.
  const [known] = useState(() => bondAt(route.params));
  const [tab, setTab] = useState<(typeof TABS)[number][0]>('details');
  // getBondBalance takes no argument, so this key only tells two cases apart: undefined when the
  // bond is known already, a defined value when the list is needed.
  const held = useLookup(known ? undefined : '', bondOperations.getBondBalance);
  // The fallback to an empty list matters: passing undefined would trigger the default parameter
  // of bondAt and read the store again.
  const bond = known ?? bondAt(route.params, held.data?.dataObject ?? []);
  // The code is undefined until a bond is found, so the cash flow comes second whenever the list
  // had to be fetched.
  const paid = useLookup(bond?.OWNCODE, bondOperations.getBondCashFollow);
  const { data: summary, cashfollow } = paid.data ?? {};
  // Each tab waits for its own half of one answer. With a summary but a null cashfollow the
  // details are complete while the history is not. An empty array is truthy and counts as loaded.
  const isLoaded = tab === 'details' ? !!summary : !!cashfollow;
  return (
    <Page ground title={t('bond.title')} subTitle={t('bond.info')}>
      <KindTabs tabs={TABS.map(([kind, label]) => [kind, t(label)] as const)} value={tab} onChange={setTab} />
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
                  amount={amountText(flow.amountValue1BondAfterTax, summary?.ccy)}
                  day={flow.realSettleDate}
                  onPress={() => push('BondCashFollow', { data: flow, ccy: summary?.ccy })}
                />
              ))}
            </View>
          </>
        )}
        {!isLoaded && (
          <Loaded<unknown> from={bond ? paid : held} failed={t('bond.flow_failed')}>
            {() => !bond && <EmptyState text={t('bond.gone')} />}
          </Loaded>
        )}
      </ScrollView>
    </Page>
  );
}

/**
 * Runs as soon as the bond is known, so ccy can still be undefined and arrives with the summary.
 * SUM_VALUES is a string: '' stays blank, but '0' is truthy and is formatted. A TOTALQTTY of 0 is
 * kept and shown as "0".
 */
const factsOf = (bond: BondBalanceItem, ccy?: string) => [
  { label: t('investmentBond.investmentValue'), content: bond.SUM_VALUES ? amountText(bond.SUM_VALUES, ccy) : '' },
  { label: t('investmentBond.bondNumber'), content: String(bond.TOTALQTTY ?? '') },
  { label: t('bond.term'), content: bond.PRODUCT_CODE ?? '' },
  { label: t('investmentBond.purchaseDate'), content: Utils.toStringServerDate(bond.BUYDATE) },
  { label: t('bond.expires'), content: Utils.toStringServerDate(bond.PRO_EXPIRE_DATE) },
  { label: t('bond.rate'), content: percentOf(bond.PRO_RATE) },
];

const styles = StyleSheet.create({
  content: { paddingBottom: scaled(32) },
  flows: { gap: scaled(12), paddingHorizontal: scaled(16) },
});
