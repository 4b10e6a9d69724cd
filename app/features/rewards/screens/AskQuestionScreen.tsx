import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Collapsible } from '#/components/basics/Collapsible';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { Loaded } from '#/components/messages/Loaded';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Card, RewardsFrame } from '../components/RewardsFrame';
import { inLanguage } from '../language';
import type { FaqGroup } from '../records';
import { loyaltyOperations } from '../state';
import { useLoyalty } from '../useLoyalty';

function Group({ name, nameEn, children }: FaqGroup) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Card style={styles.group}>
      <Touchable
        wait={0}
        accessibilityState={{ expanded: isOpen }}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.row}
      >
        <Text style={styles.heading}>{inLanguage(name, nameEn)}</Text>
        <Icon name={isOpen ? 'icon-ttr-up' : 'icon-ttr-down'} size={20} color={Colors.quiet} />
      </Touchable>
      <Collapsible open={isOpen}>
        {children?.map((entry, index) => (
          <Touchable
            key={entry.id ?? index}
            onPress={() => push('TermDetaiScreen', { content: entry })}
            style={[styles.row, styles.question]}
          >
            <Text style={styles.fill}>{inLanguage(entry.name, entry.nameEn)}</Text>
            <Icon name="icon-detail" size={16} color={Colors.quiet} />
          </Touchable>
        ))}
      </Collapsible>
    </Card>
  );
}

/** What customers ask about the programme. */
export default function AskQuestionScreen() {
  const page = useLoyalty('listFaqsComplete', () => loyaltyOperations.getFaqsLoyalty('FAQ'));
  return (
    <RewardsFrame title={t('loyalty_v2.askedQuestion')}>
      <Loaded from={page}>
        {(groups) => (
          <ScrollView contentContainerStyle={styles.page}>
            {groups.map((group, index) => (
              <Group key={index} {...group} />
            ))}
          </ScrollView>
        )}
      </Loaded>
    </RewardsFrame>
  );
}

const styles = StyleSheet.create({
  page: { gap: scaled(12), paddingTop: scaled(4), paddingBottom: scaled(32) },
  group: { paddingVertical: 4 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 52, gap: 12 },
  heading: { flex: 1, fontSize: 16, lineHeight: 23, fontWeight: '600', color: Colors.title_blue },
  question: { borderTopWidth: 1, borderTopColor: Colors.line },
  fill: { flex: 1 },
});
