import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { TickMark } from '#/components/basics/TickMark';
import { Touchable } from '#/components/basics/Touchable';
import { Choice } from '#/components/fields/Radio';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';

type Props<Place> = {
  /** Keep the same list between redraws: a new one begins with its first entry. */
  data?: readonly Place[];
  /** Told all places, each with whether it is the chosen one, after every change. */
  getItemSelect: (places: (Place & { checked: boolean; index: number })[]) => void;
  onEditItem: (index: number) => void;
  onDeleteItem: (index: number) => void;
};

const NONE: readonly never[] = [];

/** Where goods are handed over. */
export function SelectSalePoint<Place extends { name: string; address: string; phone: string }>({
  data = NONE,
  ...props
}: Props<Place>) {
  const [pick, setPick] = useState({ data, index: 0 });
  const chosen = pick.data === data ? pick.index : 0;
  const report = useEffectEvent(() =>
    props.getItemSelect(data.map((place, index) => ({ ...place, checked: index === chosen, index }))),
  );
  useEffect(report, [data, chosen]);
  return (
    <View accessibilityRole="radiogroup">
      {data.map(({ name, address, phone }, index) => (
        <View key={index} style={styles.row}>
          <Choice
            role="radio"
            checked={index === chosen}
            onPress={() => setPick({ data, index })}
            accessibilityLabel={`${name}, ${address}, ${phone}`}
            hitSlop={0}
            style={styles.place}
          >
            <TickMark checked={index === chosen} size={scaled(24)} />
            <View style={styles.facts}>
              <Text style={styles.name}>{name}</Text>
              <Text style={styles.address}>{address}</Text>
              <Text>{phone}</Text>
            </View>
          </Choice>
          <Touchable
            onPress={() => props.onEditItem(index)}
            accessibilityLabel={`${t('spoken.edit')}: ${name}`}
            style={styles.action}
          >
            <Icon name="edit" size={20} color={Colors.brand} />
          </Touchable>
          <Touchable
            onPress={() => props.onDeleteItem(index)}
            accessibilityLabel={`${t('spoken.delete')}: ${name}`}
            style={styles.action}
          >
            <Icon name="delete" size={20} color={Colors.brand} />
          </Touchable>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', borderBottomWidth: 1, borderBottomColor: Colors.line },
  place: { flex: 1, gap: scaled(12), paddingVertical: scaled(12), paddingLeft: scaled(16) },
  facts: { flex: 1, gap: scaled(2) },
  name: { fontWeight: 'bold' },
  address: { color: Colors.faint },
  action: { width: 44, height: 48, alignItems: 'center', justifyContent: 'center' },
});
