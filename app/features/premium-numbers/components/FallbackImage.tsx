import { type ReactNode, useState } from 'react';
import type { ImageStyle, StyleProp, ViewStyle } from 'react-native';
import { PictureGround } from '#/components/basics/PictureGround';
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
    <PictureGround
      source={address ? { uri: address } : defaultImg}
      defaultSource={defaultImg}
      resizeMode="cover"
      onError={() => setBroken(address)}
      pictureStyle={imageStyle}
      style={[{ overflow: 'hidden' }, style]}
    >
      {children}
    </PictureGround>
  );
}
