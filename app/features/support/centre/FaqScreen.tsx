import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Collapsible } from '#/components/basics/Collapsible';
import { MarkedText } from '#/components/basics/MarkedText';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { Page } from '#/components/pages/Page';
import { Translator, t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { QUESTIONS } from './questions';

/** Questions that many ask; one answer is open at a time. */
export default function FaqScreen() {
  const [open, setOpen] = useState<number>();
  return (
    <Page ground title={t('faq.title')} subTitle={t('faq.desc')}>
      <ScrollView>
        {QUESTIONS[Translator.locale].map(({ stt, question, answer }) => (
          <View key={stt} style={styles.entry}>
            <Touchable
              wait={0}
              onPress={() => setOpen(open === stt ? undefined : stt)}
              accessibilityState={{ expanded: open === stt }}
              style={styles.question}
            >
              <Text style={styles.strong}>{`${stt}. ${question}`}</Text>
            </Touchable>
            <Collapsible open={open === stt}>
              <MarkedText style={styles.answer}>{answer}</MarkedText>
            </Collapsible>
          </View>
        ))}
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  entry: { borderBottomWidth: 1, borderBottomColor: Colors.line },
  question: { justifyContent: 'center', minHeight: 56, paddingHorizontal: scaled(16), paddingVertical: scaled(12) },
  strong: { fontWeight: 'bold', lineHeight: 21 },
  answer: { padding: scaled(16), lineHeight: 22, backgroundColor: Colors.white },
});
