/*
 * Lists the running automatic payments of one kind, picked by type_screen, and opens one of them
 * on a tap. The rows are read from two slices of the store, product and vetc, while the two loads
 * refresh those slices and tell whether the list is still loading or has failed. Toll orders get
 * the TOLL mark on the way in, and the detail screen goes by that mark when it chooses whom to
 * ask. The tapped row travels on as items, beside the parameters this screen was given.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { Rows } from '#/components/lists/Rows';
import { EmptyState } from '#/components/messages/EmptyState';
import { Loaded } from '#/components/messages/Loaded';
import { Page } from '#/components/pages/Page';
import { keptIn, useLoad, useLookup } from '#/core/load';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { vetcOperations } from '#/features/topup/state/vetc';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { Panel } from '../payment/Panel';
import type { BillsRoutes } from '../routes';
import { productOperations } from '../state/product';

/** What marks a toll account among the other orders. */
export const TOLL = 'VETC';

/** What the bank pays every month without being asked again: bills, or top-ups with those of toll accounts. */
export default function AutoManagerBillScreen({ route }: ScreenProps<BillsRoutes['AutoManagerBillScreen']>) {
  const { title_topBar, type_screen } = route.params;
  // Any value but 'BP' counts as the top-up side, which shows toll orders too.
  const isBills = type_screen === 'BP';
  const orders = useSelector(({ product }) => product.dataQueryScheduleBill);
  const tolls = useSelector(({ vetc }) => vetc.queryData);
  // Also on the way back from one of them, which may be gone.
  const eachVisit = { eachVisit: true };
  const billed = useLoad(() => productOperations.getDataQueryScheduleBill(), eachVisit);
  // A list of bills passes undefined in place of a key, as it shows no toll orders and has no use
  // for their answer.
  const tolled = useLookup(isBills ? undefined : '', () => vetcOperations.querySchedule(), eachVisit);

  // Boolean() makes a missing isBP count as false: for 'BP' an order with isBP true stays and one
  // without the flag goes, and for top-ups it is the other way round. The toll's serviceType and
  // serviceName come after the spread so that they win over fields of the same name in the toll
  // itself.
  const listed = [
    ...orders.filter(({ isBP }) => Boolean(isBP) === isBills),
    ...(isBills ? [] : tolls.map((toll) => ({ ...toll, serviceType: TOLL, serviceName: t('vetc.title') }))),
  ];
  // The footer follows one load at a time: that of the tolls while it is loading or has failed,
  // otherwise that of the orders. A toll failure is therefore told even when the orders came
  // through.
  return (
    <Page ground title={t(title_topBar)}>
      <Panel title={t('product.auto_running')}>
        <Rows
          data={listed}
          keyExtractor={({ id }) => id}
          contentContainerStyle={styles.rows}
          renderItem={({ item }) => (
            <Touchable
              onPress={() => push('DetailAutoManagerBillScreen', { ...route.params, items: item })}
              style={styles.row}
            >
              <View style={styles.facts}>
                <Text style={styles.kind}>{item.serviceType}</Text>
                <Text style={styles.name}>{item.serviceName}</Text>
              </View>
              <Text style={styles.code}>{item.customerCode}</Text>
            </Touchable>
          )}
          ListFooterComponent={
            <Loaded
              from={keptIn(listed, tolled.failure || tolled.loading ? tolled : billed)}
              failed={t('application.list_not_loaded')}
              empty={
                <EmptyState
                  title={t('product.no_auto')}
                  text={t(isBills ? 'product.auto_from_bill' : 'product.auto_from_toll')}
                />
              }
            />
          }
        />
      </Panel>
    </Page>
  );
}

/**
 * The customer code may shrink and takes half the row at most, so a long one can't push the
 * service name out.
 */
const styles = StyleSheet.create({
  rows: { padding: scaled(16), gap: scaled(12) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(12),
    minHeight: 64,
    padding: scaled(14),
    borderRadius: Corners.card,
    borderWidth: 1,
    borderColor: Colors.line,
  },
  facts: { flex: 1, gap: scaled(2) },
  kind: { fontSize: 14, color: Colors.quiet },
  name: { fontWeight: '600' },
  code: { flexShrink: 1, maxWidth: '50%', fontWeight: 'bold', textAlign: 'right' },
});
