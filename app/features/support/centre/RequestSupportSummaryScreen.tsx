import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { t } from '#/core/translator';
import { openLink } from '#/platform/links';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { contacts } from './contacts';
import { SupportEntry, SupportHeading, SupportPage } from './SupportEntry';

/** What the bank's chat calls the two choices; it speaks Vietnamese. */
const CHOICES = ['“Hỗ trợ khách hàng”', '“Yêu cầu hỗ trợ khác”'];

/** How to ask for help with anything but a transaction. */
export default function RequestSupportSummaryScreen() {
  const steps = [...CHOICES.map((choice) => [t('optrans.support_select'), choice]), [t('optrans.support_fill_all')]];
  return (
    <SupportPage title={t('optrans.create_new_request')}>
      <SupportHeading>{t('optrans.support_request_title')}</SupportHeading>
      <SupportEntry icon="message" title={t('optrans.support_in_zalo')} onPress={() => openLink(contacts.zalo)} />
      <SupportEntry
        icon="icon-ttr-share"
        title={t('optrans.support_in_fb')}
        onPress={() => openLink(contacts.facebook)}
      />
      <View style={styles.steps}>
        <Text style={styles.text}>{t('optrans.support_then')}</Text>
        {steps.map(([text, choice]) => (
          <View key={choice ?? text} style={styles.step}>
            <Text style={styles.strong}>•</Text>
            <Text style={styles.text}>
              {text} {!!choice && <Text style={styles.strong}>{choice}</Text>}
            </Text>
          </View>
        ))}
      </View>
      <SupportEntry icon="link" title={t('optrans.support_in_web')} onPress={() => openLink(contacts.contactPage)} />
    </SupportPage>
  );
}

const styles = StyleSheet.create({
  steps: { gap: scaled(8) },
  step: { flexDirection: 'row', gap: scaled(8) },
  text: { flexShrink: 1, lineHeight: 22, color: Colors.quiet },
  strong: { fontWeight: 'bold', lineHeight: 22 },
});
