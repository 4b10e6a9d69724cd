import { StyleSheet, View } from 'react-native';
import { LazyTabs } from '#/components/pages/LazyTabs';
import { Topbar } from '#/components/pages/Topbar';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { LuckyMoneyHistoryReceived, LuckyMoneyHistorySent } from '../GiftHistory';

/** The gifts that the customer was given, and those that the customer gave. */
export default function LuckyMoneyHistory2024() {
  return (
    <View style={styles.page}>
      <Topbar
        title={t('lucky_money_2024.lucky_money_lowercase')}
        subTitle={t('lucky_money_2024.lucky_money_history')}
      />
      <LazyTabs
        tabs={[
          ['LuckyMoneyHistoryReceived', t('lucky_money_2024.received'), <LuckyMoneyHistoryReceived key="received" />],
          ['LuckyMoneyHistorySent', t('lucky_money_2024.sent'), <LuckyMoneyHistorySent key="sent" />],
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.ground } });
