import { useRef, useState } from 'react';
import { type FlatList, StyleSheet, View } from 'react-native';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { trackingDataCache } from '#/analytics/trackingDataCache';
import { NumberOffer } from '#/components/accounts/NumberOffer';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { Rows } from '#/components/lists/Rows';
import { noIn } from '#/core/answers';
import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { feeOf } from '../chosenNumberPrice';
import type { ChosenNumberRoutes } from '../chosenNumberRoutes';
import { ChosenNumberPage } from '../components/ChosenNumberPage';
import { accountBTOperations, type PerfectNumberOffer } from '../state/accountBT';
import { useNewcomer } from '../useNewcomer';

type Order = 'rising' | 'falling';

const ORDERS = [
  ['rising', 'chosen_number.rising', 'chevron-up'],
  ['falling', 'chosen_number.falling', 'chevron-down'],
] as const;

/** The numbers that the bank offers for the wished digits. */
export default function ListAccountPerfectNumber({
  route,
}: ScreenProps<ChosenNumberRoutes['ListAccountPerfectNumber']>) {
  const { lastNumber, branchNo, response } = route.params;
  const newcomer = useNewcomer(route.name);
  const [offers, setOffers] = useState(() => (response.listAcctChoose ?? []) as PerfectNumberOffer[]);
  const [order, setOrder] = useState<Order>();
  // A place in the grid: after sorting it holds another number.
  const [place, setPlace] = useState(-1);
  const [ask, waiting] = useAsk();
  const grid = useRef<FlatList>(null);
  const currentItem = offers[place];

  const sort = (next: Order) => {
    const sign = next === 'rising' ? 1 : -1;
    setOrder(next);
    setOffers([...offers].sort((a, b) => sign * ((a.amount ?? 0) - (b.amount ?? 0))));
    grid.current?.scrollToOffset({ offset: 0, animated: true });
  };
  const check = async () => {
    if (!currentItem) return;
    const { accountNumber: accountChoose } = currentItem;
    if (newcomer)
      AppsflyerTracker.logBizEvent('ONBOARDING_REGISTER_NICE_NUMBER_ACCOUNT', {
        customer_info: { nice_account_no: accountChoose, mobile_no: trackingDataCache.ON_BOARDING_DATA.mobile_no },
        register_time: Date.now(),
      });
    const answer = await ask(accountBTOperations.numbersFor(newcomer?.token).check({ accountChoose }), {
      repeatable: true,
    });
    if (!answer.ok) return;
    const refusal = noIn(answer.data);
    if (refusal) return Utils.toast(refusal.message || t('application.interrupted'));
    if (newcomer) return push('InforAccBTEKYC', { currentItem });
    const { listProduct, vat } = response;
    push('InforAccountPerfect', { listProduct, currentItem, vat: vat ?? 0, firstNumber: branchNo, lastNumber });
  };

  return (
    <ChosenNumberPage
      onHome={newcomer?.toStart}
      subTitle={t('chosen_number.choose')}
      waiting={waiting}
      disabled={!currentItem}
      onContinue={check}
    >
      {!!offers.length && (
        <View style={styles.bar}>
          <Text style={styles.label}>{t('chosen_number.sort')}</Text>
          {ORDERS.map(([name, text, icon]) => (
            <Touchable
              key={name}
              wait={0}
              accessibilityState={{ selected: name === order }}
              onPress={() => sort(name)}
              style={[styles.order, name === order && styles.chosenOrder]}
            >
              <Text style={[styles.orderText, name === order && { color: Colors.brand }]}>{t(text)}</Text>
              <Icon name={icon} size={14} color={name === order ? Colors.brand : Colors.gray300} />
            </Touchable>
          ))}
        </View>
      )}
      <Rows
        ref={grid}
        data={offers}
        numColumns={2}
        extraData={place}
        keyExtractor={(_, index) => String(index)}
        role="radiogroup"
        columnWrapperStyle={styles.row}
        contentContainerStyle={styles.grid}
        renderItem={({ item, index }) => (
          <NumberOffer
            number={item.accountNumber}
            price={feeOf(item)}
            listPrice={item.rate ? item.amount : undefined}
            chosen={index === place}
            onPress={() => setPlace(index)}
          />
        )}
      />
    </ChosenNumberPage>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: scaled(8), padding: scaled(16) },
  label: { fontSize: 14, color: Colors.quiet },
  order: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(4),
    minHeight: 44,
    paddingHorizontal: scaled(12),
    borderRadius: Corners.round,
    borderWidth: 1,
    borderColor: Colors.transparent,
    backgroundColor: Colors.ground,
  },
  chosenOrder: { borderColor: Colors.brand, backgroundColor: Colors.white },
  orderText: { fontSize: 14 },
  grid: { paddingHorizontal: scaled(16), paddingBottom: scaled(16), gap: scaled(12) },
  row: { justifyContent: 'space-between' },
});
