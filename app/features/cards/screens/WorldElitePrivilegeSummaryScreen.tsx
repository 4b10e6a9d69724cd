import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Page } from '#/components/pages/Page';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';

/** What a premium card gives its holder, in two sentences. */
export default function WorldElitePrivilegeSummaryScreen() {
  return (
    <Page ground title={t('account.card_payment.detail_card')} subTitle={t('account.card_payment.detail')}>
      <View style={styles.box}>
        <Text style={styles.title}>{t('account.card_payment.world_elite_card.your_privilege')}</Text>
        <Text style={styles.text}>• {t('account.card_payment.world_elite_card.detail_screen_des_firs')}</Text>
        <Text style={styles.text}>• {t('account.card_payment.world_elite_card.detail_sub_fee')}</Text>
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: scaled(8),
    margin: scaled(12),
    padding: scaled(16),
    borderRadius: Corners.card,
    backgroundColor: Colors.white,
  },
  title: { fontSize: 16, fontWeight: 'bold' },
  text: { lineHeight: scaled(21) },
});
