import { useState } from 'react';
import {
  Animated,
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Text } from '#/components/basics/Text';
import { TextLink } from '#/components/basics/TextLink';
import { PillButton } from '#/components/buttons/Button';
import { Popup, useShut } from '#/components/sheets/Popup';
import { Colors } from '#/themes/colors';
import { window } from '#/themes/scale';
import { Corners } from '#/themes/sizes';

export type PopupAsk = {
  show?: boolean;
  onRequestClose: () => void;
  onRequestDetail: () => void;
  slideAnimationDuration?: number;
  overlayStyle?: StyleProp<ViewStyle>;
};

type Props = PopupAsk & {
  title?: string;
  heading?: string;
  picture?: ImageSourcePropType;
  text?: string;
  detail: string;
  close: string;
};

/** A card with a picture, a few words and a way on, over the darkened home. */
export function PicturePopup({ show = false, onRequestClose, onRequestDetail, ...props }: Props) {
  const { slideAnimationDuration = 250, overlayStyle, title, heading, picture, text, detail, close } = props;
  const [hasNoPicture, setHasNoPicture] = useState(false);
  const shut = useShut();
  const opacity = shut.interpolate({ inputRange: [0, 1], outputRange: [1, 0] });
  return (
    <Popup
      visible={show}
      shut={shut}
      duration={slideAnimationDuration}
      dim={0.7}
      align="center"
      onBackdrop={onRequestClose}
      onBack={onRequestClose}
    >
      <Animated.View
        role="alertdialog"
        aria-modal
        aria-label={title || heading}
        style={[styles.card, overlayStyle, { opacity }]}
      >
        {!!title && (
          <Text accessibilityRole="header" numberOfLines={2} style={styles.title}>
            {title}
          </Text>
        )}
        {!!heading && (
          <Text accessibilityRole="header" style={styles.title}>
            {heading}
          </Text>
        )}
        {picture && !hasNoPicture && (
          <Image source={picture} onError={() => setHasNoPicture(true)} resizeMode="contain" style={styles.picture} />
        )}
        {!!text && (
          <Text numberOfLines={4} style={styles.text}>
            {text}
          </Text>
        )}
        <View style={styles.buttons}>
          <PillButton text={detail} onPress={onRequestDetail} />
          <TextLink text={close} onPress={onRequestClose} />
        </View>
      </Animated.View>
    </Popup>
  );
}

const WIDTH = Math.min(window.width - 48, 400);

const styles = StyleSheet.create({
  card: {
    width: WIDTH,
    paddingTop: 20,
    gap: 12,
    borderRadius: Corners.sheet,
    backgroundColor: Colors.white,
    overflow: 'hidden',
  },
  title: { paddingHorizontal: 20, fontSize: 16, fontWeight: 'bold', textAlign: 'center', color: Colors.grayBlack },
  picture: { width: WIDTH, height: WIDTH / 2 },
  text: { paddingHorizontal: 20, lineHeight: 21, textAlign: 'center', color: Colors.quiet },
  buttons: { paddingHorizontal: 20, paddingBottom: 8, gap: 4 },
});
