import { type ComponentType, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Radio } from '#/components/fields/Radio';
import { Topbar } from '#/components/pages/Topbar';
import type { ScreenProps } from '#/core/routes';
import { type Language, Translator } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import type { DevRoutes } from '../routes';
import { artSamples } from '../samples/art';
import { baseSamples } from '../samples/base';
import { boxSamples } from '../samples/boxes';
import { fieldSamples } from '../samples/fields';
import { flowSamples } from '../samples/flows';
import { lentSamples } from '../samples/lent';

const samples: Record<string, ComponentType> = {
  ...baseSamples,
  ...boxSamples,
  ...fieldSamples,
  ...flowSamples,
  ...lentSamples,
  ...artSamples,
};

const LANGUAGES: [Language, string][] = [
  ['vi', 'Tiếng Việt'],
  ['en', 'English'],
];

export default function Gallery({ route }: Partial<ScreenProps<DevRoutes['Gallery']>>) {
  const { only, language: first = Translator.locale } = route?.params ?? {};
  const [language, setLanguage] = useState(first);
  // Components read the language while they draw.
  Translator.locale = language;
  const shown = Object.entries(samples).filter(([name]) => !only || name === only);
  return (
    <View key={language} style={styles.screen}>
      {!only && <Topbar title="Gallery" disableRightIcon customRightWidget={<View style={{ width: scaled(52) }} />} />}
      {!only && (
        <View style={styles.languages}>
          {LANGUAGES.map(([code, name]) => (
            <Radio key={code} text={name} checked={language === code} onPress={() => setLanguage(code)} />
          ))}
        </View>
      )}
      <FlatList
        data={shown}
        keyExtractor={([name]) => name}
        renderItem={({ item: [name, Sample] }) => (
          <View testID={name} style={styles.sample}>
            <Text style={styles.name}>{name}</Text>
            <Sample />
          </View>
        )}
        contentContainerStyle={styles.list}
        keyboardShouldPersistTaps="handled"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.mainBg },
  languages: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: scaled(16),
    padding: scaled(12),
    backgroundColor: Colors.white,
  },
  list: { padding: scaled(16), gap: scaled(16) },
  sample: {
    backgroundColor: Colors.white,
    borderRadius: scaled(8),
    padding: scaled(16),
    gap: scaled(12),
    overflow: 'hidden',
  },
  name: { fontSize: 12, color: Colors.gray300 },
});
