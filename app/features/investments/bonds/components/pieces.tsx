import { type ReactNode, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Collapsible } from '#/components/basics/Collapsible';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { InfoRows } from '#/components/lists/InfoRows';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import type { Fact } from '../rules';

export const CouponNote = () => (
  <View style={styles.note}>
    <Icon name="icon-interne" size={20} color={Colors.brand} />
    <Text style={styles.noteText}>{t('bond.coupon_note')}</Text>
  </View>
);

type SectionProps = { title: string; summary?: string; infos: readonly Fact[] };

/** Part of an order: its gist, and under it what only some want to read. */
export function BondOrderSection({ title, summary, infos }: SectionProps) {
  const [open, setOpen] = useState(false);
  return (
    <View style={styles.card}>
      <Touchable wait={0} onPress={() => setOpen(!open)} accessibilityState={{ expanded: open }} style={styles.head}>
        <View style={styles.gist}>
          <Text style={styles.title}>{title}</Text>
          <Text style={styles.summary}>{summary}</Text>
        </View>
        <Image source={open ? Images.icn_expand : Images.icn_select_box} resizeMode="contain" style={styles.toggle} />
      </Touchable>
      <Collapsible open={open}>
        <InfoRows infos={infos} />
      </Collapsible>
    </View>
  );
}

/** What the customer agrees to by going on. */
export const Agreed = ({ children }: { children: ReactNode }) => (
  <View style={styles.agreed}>
    <View style={styles.agreedTo}>{children}</View>
    <Image source={Images.icn_agree} style={styles.tick} />
  </View>
);

export const BondCard = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.card}>
    <Text accessibilityRole="header" style={[styles.title, styles.cardTitle]}>
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  note: { flexDirection: 'row', alignItems: 'center', gap: scaled(8), padding: scaled(16) },
  noteText: { flex: 1, fontSize: 14, lineHeight: 18, color: Colors.quiet },
  card: { borderRadius: Corners.card, overflow: 'hidden', backgroundColor: Colors.white },
  head: { flexDirection: 'row', alignItems: 'center', gap: scaled(12), minHeight: 64, padding: scaled(16) },
  gist: { flex: 1, gap: scaled(4) },
  title: { fontSize: 14, fontWeight: '600', color: Colors.brand },
  summary: { fontWeight: 'bold', lineHeight: 20 },
  toggle: { width: 16, height: 16 },
  agreed: { flexDirection: 'row', alignItems: 'center', gap: scaled(8) },
  agreedTo: { flexGrow: 1, flexShrink: 1 },
  tick: { width: 20, height: 20 },
  cardTitle: { padding: scaled(16), paddingBottom: 0 },
});
