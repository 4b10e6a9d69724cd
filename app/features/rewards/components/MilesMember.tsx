import { Image, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import type { LotusMember } from '../records';

/** Who gets the miles. */
export const MilesMember = ({ member }: { member: LotusMember }) => (
  <View style={styles.row}>
    <Image source={Images.lotusmiles} resizeMode="contain" style={styles.logo} />
    <View style={styles.fill}>
      {!!member.fullname && <Text style={styles.name}>{member.fullname}</Text>}
      <Text style={styles.number}>Lotusmiles • {member.memberNumber}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  logo: { width: 36, height: 36 },
  fill: { flex: 1 },
  name: { fontSize: 16, lineHeight: 23, fontWeight: '600', color: Colors.title_blue },
  number: { fontSize: 14, lineHeight: 19, color: Colors.quiet },
});
