import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { PillButton } from '#/components/buttons/Button';
import { Page } from '#/components/pages/Page';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import type { SupportRoutes } from '../routes';

const STEPS = [
  'optrans.warning_invest_step1',
  'optrans.warning_invest_step2',
  'optrans.warning_invest_step3',
  'optrans.warning_invest_step4',
] as const;

/** Before a card payment is questioned: a card that somebody else uses should be locked first. */
export default function OptransWarningInvestScreen({
  route,
}: ScreenProps<SupportRoutes['OptransWarningInvestScreen']>) {
  return (
    <Page title={t('optrans.waring_invest_title')}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text style={styles.text}>{t('optrans.warning_invest_content_title')}</Text>
        <Text style={styles.text}>
          {t('optrans.warning_invest_please')}{' '}
          <Text style={styles.urgent}>{t('optrans.warning_invest_lock_card')}</Text>{' '}
          {t('optrans.warning_invest_step_title')}
        </Text>
        {STEPS.map((step) => (
          <Text key={step} style={styles.text}>
            • {t(step)}
          </Text>
        ))}
        <Text style={styles.text}>{t('optrans.warning_invest_or')}</Text>
      </ScrollView>
      <View style={styles.foot}>
        <PillButton
          text={t('optrans.lock_card')}
          textColor={Colors.brand}
          onPress={() => push('CreditScreen')}
          style={styles.plain}
        />
        <PillButton text={t('optrans.continue')} onPress={() => push('InvestiageScreenOpts', route.params)} />
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { gap: scaled(12), padding: scaled(20) },
  text: { fontSize: 16, lineHeight: 24 },
  urgent: { fontWeight: 'bold', color: Colors.urgent },
  foot: { gap: scaled(12), padding: scaled(20) },
  plain: { borderWidth: 1, borderColor: Colors.brand, backgroundColor: Colors.white },
});
