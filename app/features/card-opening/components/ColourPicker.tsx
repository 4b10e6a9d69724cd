import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '#/components/basics/Touchable';
import { common } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';

const INK: Record<string, readonly [string, string]> = {
  PINK: Colors.pinkGradient,
  BLUE: Colors.blueGradient,
  YELLOW: Colors.yellowGradient,
  GREEN: Colors.greenGradient,
};

type Props = { colours: readonly string[]; chosen?: string; onChoose: (colour: string) => void };

/** The colours in which a card can be had, with a dot above the chosen one. */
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
        style={styles.choice}
      >
        <View style={[styles.dot, colour === chosen && styles.chosen]} />
        <LinearGradient
          colors={INK[colour] ?? Colors.orangeGradient}
          start={{ x: 0, y: 0.5 }}
          end={{ x: 1, y: 0.5 }}
          style={styles.colour}
        />
      </Touchable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: scaled(12) },
  choice: { alignItems: 'center', gap: scaled(8) },
  dot: { width: 6, height: 6, borderRadius: Corners.round },
  chosen: { backgroundColor: Colors.brand },
  colour: { width: 50, height: 50, borderRadius: Corners.round },
});
