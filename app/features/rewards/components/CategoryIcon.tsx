import { useState } from 'react';
import { Image } from 'react-native';
import { RemoteSvgIcon } from '#/components/basics/RemoteSvgIcon';
import { Images } from '#/themes/images';

/** A category as the bank draws it, be that a drawing or a picture; the programme's own sign where neither can be had. */
export function CategoryIcon({ image = '', size }: { image?: string; size: number }) {
  const [failed, setFailed] = useState<string>();
  const box = { width: size, height: size };
  const general = <Image source={Images.explore_voucher} style={box} />;
  if (/svg(\?|$)/i.test(image)) return <RemoteSvgIcon item={{ fileUrl: image }} {...box} fallback={general} />;
  if (!image || image === failed) return general;
  return <Image source={{ uri: image }} resizeMode="contain" onError={() => setFailed(image)} style={box} />;
}
