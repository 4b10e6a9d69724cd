import { Image, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { rowStyle } from '../../rowStyle';
import { isOnMap, type Place } from '../places';

type Props = { place: Place; onPress: (place: Place) => void };

export function ItemBranchBank({ place, onPress }: Props) {
  const { name, comments } = place;
  return (
    <Touchable
      disabled={!isOnMap(place)}
      onPress={() => onPress(place)}
      accessibilityHint={t('product.atm.open_map')}
      style={styles.row}
    >
      <View style={styles.facts}>
        <Text style={styles.name}>{name?.trim()}</Text>
        <Text style={styles.address}>{comments?.trim()}</Text>
      </View>
      {isOnMap(place) && <Image source={Images.marker} style={styles.marker} resizeMode="contain" />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: rowStyle,
  facts: { flex: 1, gap: scaled(4) },
  name: { fontWeight: 'bold' },
  address: { fontSize: 14, color: Colors.quiet },
  marker: { width: scaled(20), height: scaled(20) },
});
