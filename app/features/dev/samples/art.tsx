import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '#/components/basics/Icon';
import { glyphs } from '#/components/basics/IconGlyphs';
import { Text } from '#/components/basics/Text';
import { BankLogos, CardArt, GamePictures, SupplierLogos, TopUpLogos } from '#/themes/artwork';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';

const Cells = ({ names, draw }: { names: string[]; draw: (name: string) => ReactNode }) => (
  <View style={styles.cells}>
    {names.map((name) => (
      <View key={name} style={styles.cell}>
        {draw(name)}
        <Text style={styles.name}>{name}</Text>
      </View>
    ))}
  </View>
);

const pictures = (table: Record<string, number>) => () => (
  <Cells
    names={Object.keys(table)}
    draw={(name) => <Image source={table[name]} style={styles.picture} resizeMode="contain" />}
  />
);

/** Every icon and picture under the name that screens ask for. */
export const artSamples = {
  Icon: () => (
    <Cells
      names={[...Object.keys(glyphs), 'apple_pay_home', 'ico_Halden', 'loyalty_v2']}
      draw={(name) => <Icon name={name as IconName} size={28} color={Colors.primary2} />}
    />
  ),
  Images: pictures(Images),
  CardArt: pictures(CardArt),
  BankLogos: pictures(BankLogos),
  SupplierLogos: pictures(SupplierLogos),
  TopUpLogos: pictures(TopUpLogos),
  GamePictures: pictures(GamePictures),
};

const styles = StyleSheet.create({
  cells: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  cell: { width: 80, alignItems: 'center', justifyContent: 'flex-end', gap: 4 },
  picture: { width: 76, height: 64, backgroundColor: Colors.gray150 },
  name: { fontSize: 9, textAlign: 'center' },
});
