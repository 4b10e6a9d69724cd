import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider } from '#/components/basics/Divider';
import { Text } from '#/components/basics/Text';
import { FloatingLabel } from '#/components/fields/FloatingLabel';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import type { LimitRow } from '../state';

type Props = { item: LimitRow; index: number; onChangeValue?: (index: number, row: LimitRow) => void };

export const LIMIT_NAMES = { limitDay: 'setting.limitDay', limitDealMax: 'setting.limitTime' } as const;

const typedOf = ({ limitDay, limitDealMax }: LimitRow) => ({
  limitDay: String(limitDay ?? ''),
  limitDealMax: String(limitDealMax ?? ''),
});

/** How much may leave in a day and at once by one kind of payment. */
export function LimitItem({ item, index, onChangeValue }: Props) {
  const [given, setGiven] = useState(item);
  const [typed, setTyped] = useState(() => typedOf(item));
  if (given !== item) {
    setGiven(item);
    setTyped(typedOf(item));
  }
  const change = (field: keyof typeof typed) => (text: string) => {
    const next = { ...typed, [field]: text };
    setTyped(next);
    onChangeValue?.(index, {
      ...item,
      limitDay: Number(next.limitDay),
      limitDealMax: Number(next.limitDealMax),
    });
  };
  return (
    <View style={styles.card}>
      <Text style={styles.name}>{item.displayName}</Text>
      {(['limitDay', 'limitDealMax'] as const).map((field) => (
        <View key={field}>
          <Divider />
          <FloatingLabel
            isAmount
            rightText="VND"
            accessibilityLabel={`${item.displayName}: ${t(LIMIT_NAMES[field])}`}
            maxLength={20}
            value={typed[field]}
            onChangeText={change(field)}
            labelStyle={styles.label}
          >
            {t(LIMIT_NAMES[field])}
          </FloatingLabel>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: scaled(16), gap: 8, borderRadius: Corners.card, backgroundColor: Colors.white },
  name: { fontWeight: 'bold', color: Colors.brand },
  label: { marginTop: 8, fontSize: 12, color: Colors.holder },
});
