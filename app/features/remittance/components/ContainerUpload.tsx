import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Section } from './Section';

type Props = {
  title: string;
  subTitle?: string;
  data: readonly { name: string }[];
  /** Steps follow one another; without it the entries only stand in a list. */
  visibleCol?: boolean;
};

/** Numbered steps, or things to have ready. */
export const ContainerUpload = ({ title, subTitle, data, visibleCol }: Props) => (
  <Section title={title} note={subTitle}>
    <View style={styles.list}>
      {data.map(({ name }, index) => (
        <View key={name} style={styles.entry}>
          {visibleCol && index < data.length - 1 && <View style={styles.line} />}
          <View style={[styles.circle, visibleCol && styles.full]}>
            <Text style={[styles.number, visibleCol && { color: Colors.white }]}>{index + 1}</Text>
          </View>
          <Text style={styles.name}>{name}</Text>
        </View>
      ))}
    </View>
  </Section>
);

const SIZE = scaled(28);

const styles = StyleSheet.create({
  list: { paddingHorizontal: scaled(16), paddingVertical: scaled(8) },
  entry: { flexDirection: 'row', alignItems: 'flex-start', gap: scaled(12), paddingBottom: scaled(12) },
  line: {
    position: 'absolute',
    top: SIZE,
    bottom: 0,
    left: SIZE / 2 - 1,
    width: 2,
    backgroundColor: Colors.brandTint,
  },
  circle: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
    backgroundColor: Colors.brandTint,
  },
  full: { backgroundColor: Colors.brand },
  number: { fontSize: 14, fontWeight: 'bold', color: Colors.brand },
  name: { flex: 1, lineHeight: SIZE },
});
