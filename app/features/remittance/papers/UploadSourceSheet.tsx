/*
 * Offers the three sources of a paper and a way out in a bottom sheet. A row with a source reports
 * it through `onChoose`, and the row without one closes the sheet.
 */
import { StyleSheet } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { Sheet } from '#/components/sheets/Sheet';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import type { Source } from './stage';

/**
 * `as const` keeps the sources as literal types, so they fit `Source` without a cast. The missing
 * source marks the cancel row and also makes its text bold.
 */
const ROWS = [
  ['ttr.take_photo', 'camera'],
  ['ttr.upload_image_from_lib', 'pictures'],
  ['ttr.upload_from_lib', 'files'],
  ['ttr.cancel', undefined],
] as const;

/**
 * Choosing does not call `onClose`, so the parent must hide the sheet itself in `onChoose`.
 */
type Props = { visible: boolean; title: string; onChoose: (source: Source) => void; onClose: () => void };

/** Where a paper comes from. */
export const UploadSourceSheet = ({ visible, title, onChoose, onClose }: Props) => (
  <Sheet visible={visible} title={title} onClose={onClose}>
    {ROWS.map(([text, source]) => (
      <Touchable key={text} onPress={() => (source ? onChoose(source) : onClose())} style={styles.row}>
        <Text style={!source && styles.cancel}>{t(text)}</Text>
      </Touchable>
    ))}
  </Sheet>
);

const styles = StyleSheet.create({
  row: {
    minHeight: scaled(52),
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: Colors.line,
    backgroundColor: Colors.white,
  },
  cancel: { fontWeight: 'bold' },
});
