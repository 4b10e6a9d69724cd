import { Image, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { group } from '#/core/utils/amounts';
import { Images } from '#/themes/images';

type Props = { points?: number | string; sign?: '+' | '-'; size?: number; style?: StyleProp<TextStyle> };

/** A number of Kerno with their coin. */
export const Kerno = ({ points, sign, size = 16, style }: Props) => (
  <View style={styles.row}>
    <Text numberOfLines={1} style={[{ fontSize: size, lineHeight: size * 1.4, fontWeight: 'bold' }, style]}>
      {sign && `${sign} `}
      {group(points ?? 0)}
    </Text>
    <Image source={Images.KernoIcon} accessibilityLabel="Kerno" style={{ width: size * 1.15, height: size * 1.15 }} />
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 6 } });
