import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EventTracker } from '#/analytics/EventTracker';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { useVisit } from '#/components/hooks/useVisit';
import { Page } from '#/components/pages/Page';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { ACCOUNT_TYPE } from '../codes';
import { FEWEST } from '../components/NumberSearch';
import { NumberSearchInput } from '../components/NumberSearchInput';
import { programmeOf } from '../programme';
import type { PremiumNumbersRoutes } from '../routes';
import { LONGEST } from '../useNumbers';

const INTRODUCTIONS = [
  ['quilla.sameAccountNumber', 'quilla.sameAccountNumberContent'],
  ['quilla.duplicateAccountNumber', 'quilla.duplicateAccountNumberContent'],
  ['quilla.advanceAccountNumber', 'quilla.advanceAccountNumberContent'],
  ['quilla.symmetricalAccountNumber', 'quilla.symmetricalAccountNumberContent'],
  ['quilla.tripleAccountNumber', 'quilla.tripleAccountNumberContent'],
  ['quilla.optionalNumber', 'quilla.optionalNumberContent'],
] as const;

const IntroductionItem = ({ title, text }: { title: string; text: string }) => (
  <View style={styles.card}>
    <Text style={styles.title}>{title}</Text>
    <Text style={styles.text}>{text}</Text>
  </View>
);

/** Which digits the number shall hold, and what kinds of number there are. */
export default function ChosenDigits({ route }: ScreenProps<PremiumNumbersRoutes['QuillaAccListScreen']>) {
  const programme = programmeOf(route.name);
  const [digits, setDigits] = useState('');
  useVisit(route.key, () =>
    EventTracker.log('quilla_number_account_apprb_enter_screenview', {
      data: { screen_name: route.name, ...(programme.isNewcomer && { screen_id: `id_${route.name}` }) },
    }),
  );
  const search = () => {
    push(programme.search, { accType: route.params?.accType ?? ACCOUNT_TYPE.TK_TU_CHON, searchKey: digits });
    setDigits('');
  };
  return (
    <Page ground title={t('quilla.customizedAccount')} {...programme.bar}>
      <NumberSearchInput
        value={digits}
        onChangeText={setDigits}
        onSearch={search}
        placeholder={t('quilla.input_placeholder')}
        least={FEWEST}
        maxLength={LONGEST}
      />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <View style={styles.hint}>
          <Icon name="info" size={16} color={Colors.quiet} />
          <Text style={styles.hintText}>{t('quilla.introHint')}</Text>
        </View>
        <Text accessibilityRole="header" style={styles.heading}>
          {t('quilla.introAccount')}
        </Text>
        {INTRODUCTIONS.map(([title, content]) => (
          <IntroductionItem key={title} title={t(title)} text={t(content)} />
        ))}
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { gap: scaled(12), paddingHorizontal: scaled(16), paddingBottom: scaled(32) },
  hint: { flexDirection: 'row', alignItems: 'center', gap: scaled(6) },
  hintText: { flex: 1, fontSize: 12, color: Colors.quiet },
  heading: { paddingTop: scaled(4), fontSize: 16, fontWeight: 'bold', color: Colors.text },
  card: { gap: scaled(4), padding: scaled(16), borderRadius: Corners.card, backgroundColor: Colors.white },
  title: { fontSize: 14, fontWeight: '600', color: Colors.brand },
  text: { fontSize: 14, lineHeight: 20, color: Colors.quiet },
});
