import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Section } from '../components/Section';
import type { ChecklistItem } from '../records';
import { PaperTiles } from './PaperTiles';

type Props = {
  title: string;
  subTitle?: string;
  checkList?: readonly ChecklistItem[] | null;
  requestCode: string;
  isSingle?: boolean;
};

/** The papers that the bank has, to look at. Kinds without any are left out. */
export function DocumentFileView({ title, subTitle, checkList, requestCode, isSingle }: Props) {
  const held = (checkList ?? []).filter(({ attachments }) => attachments?.length);
  if (!held.length) return null;
  return (
    <Section title={title} note={subTitle}>
      {held.map(({ code, name, attachments = [] }, index) => (
        <View key={code} style={styles.item}>
          {!isSingle && <Text style={styles.name}>{`${index + 1}. ${name}`}</Text>}
          <PaperTiles
            name={name}
            papers={attachments.map(({ fileUuid, fileExtension }) => ({
              requestCode,
              checklistCode: code,
              fileId: fileUuid,
              isPdf: fileExtension?.toLowerCase() === 'pdf',
            }))}
          />
        </View>
      ))}
    </Section>
  );
}

const styles = StyleSheet.create({
  item: {
    gap: scaled(8),
    paddingHorizontal: scaled(16),
    paddingVertical: scaled(12),
    borderBottomWidth: 1,
    borderBottomColor: Colors.line,
  },
  name: { fontWeight: '600', lineHeight: scaled(20) },
});
