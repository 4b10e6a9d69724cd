import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DashedLine } from '#/components/basics/DashedLine';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { VoucherThumbnail } from './VoucherThumbnail';

type Props = { picture?: string; title?: string; note?: string; onPress: () => void; children: ReactNode };

/** A voucher in a list. */
export const VoucherRow = ({ picture, title, note, onPress, children }: Props) => (
  <Touchable onPress={onPress} style={styles.card}>
    <VoucherThumbnail uri={picture} style={styles.picture} />
    <View style={styles.facts}>
      {!!note && <Text style={styles.note}>{note}</Text>}
      <Text numberOfLines={2} style={styles.title}>
        {title}
      </Text>
      <View style={styles.foot}>
        <DashedLine dashColor={Colors.grayDivider} />
        <View style={styles.value}>{children}</View>
      </View>
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    marginHorizontal: scaled(16),
    marginBottom: scaled(12),
    borderRadius: Corners.card,
    overflow: 'hidden',
    backgroundColor: Colors.white,
  },
  picture: { width: scaled(132), minHeight: scaled(112) },
  facts: { flex: 1, padding: scaled(12), gap: 2 },
  note: { fontSize: 12, lineHeight: 17, color: Colors.quiet },
  title: { fontSize: 14, lineHeight: 20, fontWeight: '600', color: Colors.title_blue },
  foot: { marginTop: 'auto', paddingTop: 8, gap: 8 },
  value: { alignItems: 'flex-end' },
});
