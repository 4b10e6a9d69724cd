/*
 * Lays a picture under its children; they come later in the same container, so they are drawn over
 * it.
 */
import type { ReactNode } from 'react';
import {
  Image,
  type ImageProps,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Helpers } from '#/themes/helpers';

type Props = Omit<ImageProps, 'style' | 'children'> & {
  /**
   * Applied last, so it can override the filling size and position.
   */
  pictureStyle?: StyleProp<ImageStyle>;
  /**
   * For the container, whose size the picture follows.
   */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A picture behind all that stands on it, and as large. */
export const PictureGround = ({ pictureStyle, style, children, ...picture }: Props) => (
  <View accessibilityIgnoresInvertColors style={style}>
    <Image {...picture} style={[StyleSheet.absoluteFill, Helpers.fullSize, pictureStyle]} />
    {children}
  </View>
);
