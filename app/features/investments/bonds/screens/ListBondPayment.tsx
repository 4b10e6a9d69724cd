/*
 * Loads the orders that wait for payment and shows each as a card. Pressing a card first asks
 * whyNot whether the order can go on, then either opens DetailCommandBond or shows the reason. The
 * list is drawn from the answer of this screen's own load, not from listBondPayment in the store.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { amountText } from '#/components/fields/AmountLabel';
import { EmptyState } from '#/components/messages/EmptyState';
import { Loaded } from '#/components/messages/Loaded';
import { Page } from '#/components/pages/Page';
import { useLoad } from '#/core/load';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { whyNot } from '../rules';
import { type BondPaymentOrder, bondOperations } from '../state';

/**
 * Only undefined means that the order may be paid; the test is not for truthiness, so even an
 * empty reason would stop it. A refused order gives a toast and the customer stays on the list. An
 * accepted one is passed on whole, and the detail page reads it from there without a request of
 * its own.
 */
const open = (order: BondPaymentOrder) => {
  const reason = whyNot(order);
  if (reason === undefined) push('DetailCommandBond', { item: order });
  else Utils.toast(reason);
};

/** Bonds that wait for the customer's payment. */
export default function ListBondPayment() {
  // VerifyBondPayment can lead back to this list after a payment, so it is loaded on each visit. A
  // list loaded once would still be the one from before that payment.
  const load = useLoad(bondOperations.getListBondPayment, { eachVisit: true });
  // Keeps "no answer yet" apart from "no orders": undefined stays undefined, while a null answer
  // or one without data becomes an empty list. So { data: null } gives [] and { data: [a] } gives
  // [a]. The spread carries the other fields of the load along for Loaded.
  const orders = { ...load, data: load.data === undefined ? undefined : (load.data?.data ?? []) };
  return (
    <Page ground title={t('bond.payment')} subTitle={t('bond.orders')}>
      <ScrollView contentContainerStyle={styles.list}>
        <Loaded from={orders} failed={t('bond.orders_failed')} empty={<EmptyState text={t('bond.no_orders')} />}>
          {(found) =>
            found.map((order) => (
              <Touchable key={order.exorderId} onPress={() => open(order)} style={styles.order}>
                <View style={styles.head}>
                  <Text style={styles.symbol}>{order.symbol}</Text>
                  <Image source={Images.arrowRight} resizeMode="contain" style={styles.arrow} />
                </View>
                <View style={styles.row}>
                  <Text style={styles.label}>{t('bond.order_id')}</Text>
                  <Text>{order.exorderId}</Text>
                </View>
                <View style={styles.row}>
                  <Text style={styles.label}>{t('bond.order_value')}</Text>
                  <Text style={styles.amount}>{amountText(order.matchVal)}</Text>
                </View>
              </Touchable>
            ))
          }
        </Loaded>
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  list: { padding: scaled(16), gap: scaled(12) },
  order: { padding: scaled(16), gap: scaled(10), borderRadius: Corners.card, backgroundColor: Colors.white },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingBottom: scaled(10),
    borderBottomWidth: 1,
    borderBottomColor: Colors.line,
  },
  symbol: { fontSize: 16, fontWeight: 'bold' },
  arrow: { width: 16, height: 16 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: scaled(12) },
  label: { color: Colors.quiet },
  amount: { fontWeight: 'bold' },
});
