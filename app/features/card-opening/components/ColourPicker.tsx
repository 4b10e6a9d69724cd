import { StyleSheet, View } from 'react-native';
import { Tick } from '#/components/basics/TickMark';
import { Touchable } from '#/components/basics/Touchable';
import { common } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';

const INK: Record<string, string> = {
  ORANGE: '#FF8A34',
  PINK: '#F4689B',
  BLUE: '#3D8BE8',
  YELLOW: '#FBB321',
  GREEN: '#2DB579',
};

type Props = { colours: readonly string[]; chosen?: string; onChoose: (colour: string) => void };

/** The colours in which a card can be had. */
export const ColourPicker = ({ colours, chosen, onChoose }: Props) => (
  <View accessibilityRole="radiogroup" style={styles.row}>
    {colours.map((colour) => (
      <Touchable
        key={colour}
        wait={0}
        accessibilityRole="radio"
        accessibilityLabel={common.getColorTavroLabel(colour)}
        accessibilityState={{ checked: colour === chosen }}
        onPress={() => onChoose(colour)}
        style={[styles.colour, { backgroundColor: INK[colour] ?? INK.ORANGE }]}
      >
        {colour === chosen && <Tick size={22} color={Colors.white} />}
      </Touchable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: scaled(12) },
  colour: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: Colors.white,
  },
});
