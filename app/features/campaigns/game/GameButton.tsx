import { Image, type ImageStyle, type StyleProp } from 'react-native';
import { Touchable } from '#/components/basics/Touchable';
import { GamePictures } from '#/themes/artwork';
import { playSound } from './sounds';

type Props = {
  picture: keyof typeof GamePictures;
  label: string;
  onPress: () => void;
  disabled?: boolean;
  /** Heard with the press; some buttons have a sound of their own. */
  silent?: boolean;
  style?: StyleProp<ImageStyle>;
};

/** The game's buttons are pictures. */
export const GameButton = ({ picture, label, onPress, disabled, silent, style }: Props) => (
  <Touchable
    accessibilityLabel={label}
    disabled={disabled}
    onPress={() => {
      if (!silent) playSound('touch');
      onPress();
    }}
  >
    <Image source={GamePictures[picture]} resizeMode="contain" style={style} />
  </Touchable>
);
