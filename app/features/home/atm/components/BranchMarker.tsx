import { Image, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { TextLink } from '#/components/basics/TextLink';
import { Touchable } from '#/components/basics/Touchable';
import { t } from '#/core/translator';
import { openMap } from '#/platform/links';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import type { Place } from '../places';

type On = { left: number; top: number };

/** A place of the bank; the sign's tip stands on it. */
export const BranchMarker = ({ on, name, onPress }: { on: On; name?: string; onPress: () => void }) => (
  <Touchable wait={0} onPress={onPress} accessibilityLabel={name?.trim()} style={[styles.marker, on]}>
    <Image source={Images.marker} style={styles.sign} resizeMode="contain" />
  </Touchable>
);

/** What the place is and where, above its sign, with the way there. */
export const MarkerNote = ({ on, place: { name = '', comments = '', at } }: { on: On; place: Place }) => (
  <View style={[styles.above, on]}>
    <View style={styles.note}>
      <Text selectable style={styles.text}>
        <Text style={styles.name}>{name.trim()}</Text>
        {`.\n${comments.trim()}`}
      </Text>
      {at && <TextLink text={t('product.atm.open_outside')} onPress={() => void openMap(at)} />}
    </View>
  </View>
);

const TOUCH = 40;
const WIDTH = 230;
/** Room for the longest address; what it does not need lets touches through. */
const HEIGHT = 240;

const styles = StyleSheet.create({
  marker: {
    position: 'absolute',
    width: TOUCH,
    height: TOUCH,
    marginLeft: -TOUCH / 2,
    marginTop: 6 - TOUCH,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: 6,
  },
  sign: { width: 28, height: 28 },
  above: {
    position: 'absolute',
    width: WIDTH,
    height: HEIGHT,
    marginLeft: -WIDTH / 2,
    marginTop: -HEIGHT - 32,
    justifyContent: 'flex-end',
    pointerEvents: 'box-none',
  },
  note: {
    paddingTop: 12,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: Colors.white,
    shadowColor: Colors.black,
    shadowOpacity: 0.18,
    shadowRadius: 10,
    shadowOffset: { width: 0, height: 3 },
    elevation: 6,
  },
  text: { fontSize: 14, lineHeight: 19, textAlign: 'center', color: Colors.neutral.color600 },
  name: { fontWeight: 'bold', color: Colors.neutral.color800 },
});
