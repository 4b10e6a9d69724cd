import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Image, StyleSheet, View } from 'react-native';
import { onNativeThread } from '#/components/basics/motion';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { GamePictures } from '#/themes/artwork';
import { Colors } from '#/themes/colors';
import { scaled, window } from '#/themes/scale';

/** Each pig and its highlighted twin. */
const PICTURES = [
  ['HEO6', 'HEO_OPA_6'],
  ['HEO7', 'HEO_OPA_7'],
  ['HEO8', 'HEO_OPA_8'],
  ['HEO9', 'HEO_OPA_9'],
  ['HEO10', 'HEO_OPA_10'],
  ['HEO11', 'HEO_OPA_11'],
] as const;

const REST = 5;

/** A smashed pig is whole again after five seconds. */
function Smashed({ onWhole }: { onWhole: () => void }) {
  const [seconds, setSeconds] = useState(REST);
  const whole = useEffectEvent(onWhole);
  useEffect(() => {
    if (!seconds) return whole();
    const timer = setTimeout(() => setSeconds(seconds - 1), 1000);
    return () => clearTimeout(timer);
  }, [seconds]);
  return (
    <View>
      <Image source={GamePictures.HEO13} resizeMode="contain" style={styles.pig} />
      <Text style={styles.seconds}>{`00:0${seconds}`}</Text>
    </View>
  );
}

/** Pigs breathe, each in its own time. */
function Whole({ picture }: { picture: number }) {
  const [scale] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const beat = (toValue: number) => Animated.timing(scale, { toValue, duration: 300, ...onNativeThread });
    const breath = Animated.loop(Animated.sequence([beat(1.1), beat(1)]));
    const timer = setTimeout(() => breath.start(), Math.round(Math.random() * 1000));
    return () => {
      clearTimeout(timer);
      breath.stop();
    };
  }, [scale]);
  return <Animated.Image source={picture} resizeMode="contain" style={[styles.pig, { transform: [{ scale }] }]} />;
}

type Props = {
  pig: number;
  isSmashed: boolean;
  isLit: boolean;
  onPress: (pig: number) => void;
  onWhole: (pig: number) => void;
};

export function Pig({ pig, isSmashed, isLit, onPress, onWhole }: Props) {
  return (
    <View style={styles.place}>
      {isSmashed ? (
        <Smashed onWhole={() => onWhole(pig)} />
      ) : (
        <Touchable wait={0} accessibilityLabel={`Heo ${pig + 1}`} onPress={() => onPress(pig)}>
          <Whole picture={GamePictures[PICTURES[pig]![isLit ? 1 : 0]]} />
        </Touchable>
      )}
    </View>
  );
}

/** Three rows fit on the lowest phone, too. */
export const SIDE = Math.min(scaled(148), 0.16 * window.height);

const styles = StyleSheet.create({
  /** Two to a row, however small they are. */
  place: { width: '50%', alignItems: 'center' },
  pig: { width: SIDE, height: SIDE },
  seconds: {
    position: 'absolute',
    bottom: 0,
    alignSelf: 'center',
    fontSize: 16,
    fontWeight: 'bold',
    color: Colors.white,
  },
});
