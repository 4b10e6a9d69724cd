import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Loaded } from '#/components/messages/Loaded';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled, window } from '#/themes/scale';
import { OwnType } from '#/themes/sizes';
import { Paper } from '../components/DocumentPage';
import { LoyaltyHtmlView } from '../components/LoyaltyHtmlView';
import { Card, RewardsFrame } from '../components/RewardsFrame';
import { inLanguage } from '../language';
import type { FaqEntry } from '../records';
import type { RewardsRoutes } from '../routes';
import { loyaltyOperations } from '../state';
import { useLoyalty } from '../useLoyalty';

const Entry = ({ content, contentEn, contentType }: FaqEntry) =>
  contentType === 'PDF' ? (
    <View style={styles.paper}>
      <Paper address={content} />
    </View>
  ) : (
    <Card>
      {contentType === 'HTML' ? <LoyaltyHtmlView value={inLanguage(content, contentEn)} /> : <Text>{content}</Text>}
    </Card>
  );

const Page = ({ entries }: { entries: readonly FaqEntry[] }) => {
  const [first, ...others] = entries;
  // A paper on its own has the whole page.
  if (first?.contentType === 'PDF' && !others.length) return <Paper address={first.content} />;
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {entries.map((entry, index) => (
        <Entry key={index} {...entry} />
      ))}
    </ScrollView>
  );
};

function Terms() {
  const page = useLoyalty('listQuesComplete', () => loyaltyOperations.getFaqsLoyalty('TC'));
  return (
    <RewardsFrame title={t('loyalty_v2.termCondition')}>
      <Loaded from={page}>{(entries) => <Page entries={entries} />}</Loaded>
    </RewardsFrame>
  );
}

/** The answer to a question, or the programme's terms. */
export default function TermDetaiScreen({ route }: ScreenProps<RewardsRoutes['TermDetaiScreen']>) {
  const { content } = route.params ?? {};
  if (!content) return <Terms />;
  return (
    <RewardsFrame title={t('loyalty_v2.askedQuestion')}>
      <Text accessibilityRole="header" style={styles.question}>
        {inLanguage(content.name, content.nameEn)}
      </Text>
      <Page entries={[content]} />
    </RewardsFrame>
  );
}

const styles = StyleSheet.create({
  page: { gap: scaled(12), paddingTop: scaled(4), paddingBottom: scaled(32) },
  paper: { height: 0.7 * window.height },
  question: {
    marginHorizontal: scaled(24),
    marginBottom: scaled(12),
    fontSize: OwnType.rewardsTitle,
    lineHeight: 26,
    fontWeight: '600',
    color: Colors.title_blue,
  },
});
