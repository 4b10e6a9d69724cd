import { Image, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { Translator, t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { rowStyle } from '../../rowStyle';
import type { Place } from '../places';

function distanceOf({ away }: Place) {
  if (away === undefined) return undefined;
  const [number, unit] = away < 1000 ? [Math.round(away / 10) * 10, 'm'] : [away / 1000, 'km'];
  return `${number.toLocaleString(Translator.currentLocale(), { maximumFractionDigits: number < 10 ? 1 : 0 })} ${unit}`;
}

type Props = { place: Place; onPress: (place: Place) => void };

export function ItemBranchBank({ place, onPress }: Props) {
  const { name = '', comments = '', at } = place;
  return (
    <Touchable
      disabled={!at}
      onPress={() => onPress(place)}
      accessibilityHint={at && t('product.atm.open_map')}
      style={styles.row}
    >
      <View style={styles.facts}>
        <Text style={styles.name}>{name.trim()}</Text>
        <Text style={styles.address}>{comments.trim()}</Text>
      </View>
      {at && (
        <View style={styles.way}>
          <Image source={Images.marker} style={styles.marker} resizeMode="contain" />
          {place.away !== undefined && <Text style={styles.distance}>{distanceOf(place)}</Text>}
        </View>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: rowStyle,
  facts: { flex: 1, gap: scaled(4) },
  name: { fontWeight: 'bold' },
  address: { fontSize: 14, color: Colors.gray400 },
  way: { alignItems: 'center', minWidth: scaled(64), gap: scaled(2) },
  marker: { width: scaled(20), height: scaled(20) },
  distance: { fontSize: 12, color: Colors.gray400 },
});
