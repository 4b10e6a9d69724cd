import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { PillButton } from '#/components/buttons/Button';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';

type Props = {
  text: ReactNode;
  /** What fills the list, where the customer can do that from here. */
  button?: string;
  onPress?: () => void;
  picture?: number;
};

/** Stands in the place of a list that has nothing in it. A list that could not be loaded has `RetryNotice`. */
export const EmptyState = ({ text, button, onPress, picture = Images.img_list_empty_pref }: Props) => (
  <View style={styles.state}>
    <Image source={picture} resizeMode="contain" style={styles.picture} />
    <Text style={styles.text}>{text}</Text>
    {!!button && <PillButton text={button} onPress={onPress} />}
  </View>
);

const styles = StyleSheet.create({
  state: { alignItems: 'center', gap: scaled(16), paddingHorizontal: scaled(32), paddingVertical: scaled(40) },
  picture: { width: scaled(120), height: scaled(96) },
  text: { color: Colors.quiet, textAlign: 'center', lineHeight: 22 },
});
