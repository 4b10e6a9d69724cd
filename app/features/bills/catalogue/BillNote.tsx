import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { type TextKey, t } from '#/core/translator';
import { scaled } from '#/themes/scale';
import { billNoteTexts } from './texts';

const [, ...LINES] = Object.keys(billNoteTexts) as TextKey[];

/** The terms of automatic payments, which belong to the older catalogue and come with the app. */
export const BillNote = () => (
  <View style={styles.lines}>
    {LINES.map((key) => (
      <Text key={key} style={[styles.line, key.endsWith('title') && styles.title]}>
        {t(key)}
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({
  lines: { gap: scaled(8), padding: scaled(16), paddingBottom: scaled(48) },
  line: { lineHeight: scaled(22) },
  title: { fontWeight: 'bold' },
});
