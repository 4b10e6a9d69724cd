import { useState } from 'react';
import { Image, type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import { Images } from '#/themes/images';

type Props = { uri?: string; style?: StyleProp<ImageStyle> };

/** A voucher's picture; the programme's own stands there until it has come, and when it does not. */
export function VoucherThumbnail({ uri, style }: Props) {
  const [failed, setFailed] = useState<string>();
  return (
    <View style={[style, styles.frame]}>
      <Image source={Images.voucher_default} resizeMode="cover" style={StyleSheet.absoluteFill as ImageStyle} />
      {!!uri && uri !== failed && (
        <Image
          source={{ uri }}
          resizeMode="cover"
          onError={() => setFailed(uri)}
          style={StyleSheet.absoluteFill as ImageStyle}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
