import { useState } from 'react';
import { Image, type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import { Images } from '#/themes/images';

type Props = { uri?: string; style?: StyleProp<ImageStyle> };

/** A voucher's picture; the programme's own stands there until it has come, and when it does not. */
export function VoucherThumbnail({ uri, style }: Props) {
  const [failed, setFailed] = useState<string>();
  return (
    <View style={[style, styles.frame]}>
      <Image source={Images.voucher_default} resizeMode="cover" style={styles.picture} />
      {!!uri && uri !== failed && (
        <Image source={{ uri }} resizeMode="cover" onError={() => setFailed(uri)} style={styles.picture} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  // A packaged picture has a size of its own.
  picture: { position: 'absolute', width: '100%', height: '100%' },
});
