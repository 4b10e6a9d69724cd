import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { Page } from '#/components/pages/Page';
import { push, type RouteName } from '#/core/navigation';
import { type TextKey, t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';

const WAYS: readonly [title: TextKey, where: TextKey, route: RouteName][] = [
  ['cash_by_code.cash_by_code', 'cash_by_qr.only_qzb', 'ManagerListCashByCode'],
  ['cash_by_qr.cash_by_qr', 'cash_by_qr.all_bank', 'CashQrTutorial'],
];

/** The ways to cash without a card. */
export default function ListCashScreen() {
  return (
    <Page ground title={t('cash_by_qr.cash_not_card')}>
      {WAYS.map(([title, where, route]) => (
        <Touchable key={route} onPress={() => push(route)} style={styles.tile}>
          <View style={styles.facts}>
            <Text style={styles.title}>{t(title)}</Text>
            <Text style={styles.where}>{t(where)}</Text>
          </View>
          <Icon name="icon-detail" size={22} color={Colors.brand} />
        </Touchable>
      ))}
    </Page>
  );
}

const styles = StyleSheet.create({
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(12),
    marginHorizontal: scaled(16),
    marginTop: scaled(16),
    padding: scaled(20),
    borderRadius: Corners.card,
    backgroundColor: Colors.white,
  },
  facts: { flex: 1, gap: scaled(4) },
  title: { fontSize: 16, fontWeight: 'bold' },
  where: { color: Colors.quiet },
});
