import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { PillButton } from '#/components/buttons/Button';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';

type Props = {
  /** Where the text alone would be too long to take in. */
  title?: string;
  text: ReactNode;
  /** What fills the list, where the customer can do that from here. */
  button?: string;
  buttonIcon?: IconName;
  onPress?: () => void;
  picture?: number;
  /** In place of a picture. */
  icon?: IconName;
};

/** Stands in the place of a list that has nothing in it. A list that could not be loaded has `RetryNotice`. */
export const EmptyState = ({
  title,
  text,
  button,
  buttonIcon,
  onPress,
  icon,
  picture = Images.img_list_empty_pref,
}: Props) => (
  <View style={styles.state}>
    {icon ? (
      <Icon name={icon} size={scaled(72)} color={Colors.gray4} />
    ) : (
      <Image source={picture} resizeMode="contain" style={styles.picture} />
    )}
    <View style={styles.texts}>
      {!!title && <Text style={styles.title}>{title}</Text>}
      <Text style={styles.text}>{text}</Text>
    </View>
    {!!button && (
      <PillButton
        text={button}
        icon={buttonIcon && <Icon name={buttonIcon} size={20} color={Colors.white} />}
        onPress={onPress}
        style={styles.button}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  state: { alignItems: 'center', gap: scaled(16), paddingHorizontal: scaled(32), paddingVertical: scaled(40) },
  picture: { width: scaled(120), height: scaled(96) },
  texts: { gap: scaled(8) },
  title: { fontSize: 16, fontWeight: 'bold', textAlign: 'center' },
  text: { color: Colors.quiet, textAlign: 'center', lineHeight: 22 },
  button: { gap: scaled(8) },
});
