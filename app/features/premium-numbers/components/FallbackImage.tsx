import { type ReactNode, useState } from 'react';
import { ImageBackground, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';
import { Helpers } from '#/themes/helpers';
import { Images } from '#/themes/images';

type Props = {
  /** Address of the bank's picture. */
  source?: string;
  /** One of the app's own, until the bank's is there and where it has none. */
  defaultImg?: number;
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  children?: ReactNode;
};

/** A picture that is never a hole. One that cannot be loaded says nothing about the next. */
export function FallbackImage({ source, defaultImg = Images.bgQuilla, style, imageStyle, children }: Props) {
  const [broken, setBroken] = useState<string>();
  const address = source && source !== broken ? source : undefined;
  return (
    <ImageBackground
      source={address ? { uri: address } : defaultImg}
      defaultSource={defaultImg}
      resizeMode="cover"
      onError={() => setBroken(address)}
      imageStyle={[Helpers.fullSize, imageStyle]}
      style={[{ overflow: 'hidden' }, style]}
    >
      {children}
    </ImageBackground>
  );
}
