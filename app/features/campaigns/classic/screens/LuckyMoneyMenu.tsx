/*
 * Leads to the lucky money pages: choosing a card, the customer's own code and the history. Each
 * row hands `MenuRows` a text key, an icon with its size and a screen name, which must match a
 * registered screen.
 */
import { StyleSheet, View } from 'react-native';
import { MenuRows } from '#/components/lists/MenuRows';
import { TopbarNew } from '#/components/pages/Topbar';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';

/** Lucky money as a transfer with a picture. */
export default function LuckyMoneyMenu() {
  return (
    <View style={styles.page}>
      <TopbarNew title={t('luckymoney.luckymoney')} />
      <MenuRows
        rows={[
          ['luckymoney.create_title', ['create-lixi', 28], 'CreateLuckyMoney'],
          ['luckymoney.qr_title', ['home_qr_new', 26], 'LuckyMoneyQR'],
          ['luckymoney.title', ['lixi', 28], 'LuckyMoneyHistory'],
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.ground } });
