import { Image } from 'expo-image';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GamePictures } from '#/themes/artwork';
import type { AnimationName } from './animationNames';
import { animationOf } from './animations';

/** A packaged picture in the middle of the screen. */
export const Emblem = ({ picture }: { picture: keyof typeof GamePictures }) => (
  <View style={styles.middle}>
    <Image accessibilityLabel="" source={GamePictures[picture]} contentFit="contain" style={styles.emblem} />
  </View>
);

type Props = { name: AnimationName; still?: number /** Only on the still picture. */; children?: ReactNode };

/** Moves behind what stands on it. Without its file the picture that is packaged stands still in its place. */
export function Animation({ name, still, children }: Props) {
  const [failed, setFailed] = useState(false);
  return (
    <View style={StyleSheet.absoluteFill} pointerEvents="none">
      <Image
        accessibilityLabel=""
        source={failed ? still : { uri: animationOf(name) }}
        onError={() => setFailed(true)}
        contentFit="cover"
        style={StyleSheet.absoluteFill}
      />
      {failed && children}
    </View>
  );
}

const styles = StyleSheet.create({
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  emblem: { width: 240, height: 240 },
});
