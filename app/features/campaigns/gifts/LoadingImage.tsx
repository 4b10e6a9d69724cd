/*
 * Draws an image and lays a loading mark over it between the image's load start and load end
 * events. Load end follows failure as well as success, so the mark goes away in both cases, while
 * onError still reaches the caller through the spread props.
 */
import { type ReactNode, useState } from 'react';
import { Image, type ImageProps, StyleSheet, View } from 'react-native';
import { LoadingMark } from '#/components/basics/Loading';

type Props = Pick<ImageProps, 'source' | 'resizeMode' | 'onError' | 'style'> & { children?: ReactNode };

/** A picture from the bank, with the turning mark over it until it is there. */
export function LoadingImage({ style, children, ...image }: Props) {
  // Starts false, so an image that fires no load start is not covered by the mark.
  const [isLoading, setIsLoading] = useState(false);
  return (
    <View>
      <Image
        {...image}
        onLoadStart={() => setIsLoading(true)}
        onLoadEnd={() => setIsLoading(false)}
        style={style}
        accessibilityIgnoresInvertColors
      />
      {children}
      {isLoading && (
        <View style={styles.over}>
          <LoadingMark />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  over: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
