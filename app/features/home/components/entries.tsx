import { Image } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { RemoteSvgIcon } from '#/components/basics/RemoteSvgIcon';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { type HomeItem, titleOf } from '../homeItems';
import type { GridEntry } from './EntryGrid';

type Press = (item: HomeItem) => void;

/** The bank's drawing, the app's picture or glyph; an entry without any has a general one. */
function Emblem({ item, size, glyph }: { item: HomeItem; size: number; glyph: number }) {
  const { fileUrl, icon } = item;
  const picture = (source: number) => (
    <Image source={source} style={{ width: size, height: size }} resizeMode="contain" />
  );
  const general = picture(Images.service_default);
  if (typeof fileUrl === 'string')
    return <RemoteSvgIcon item={{ fileUrl }} width={size} height={size} fallback={general} />;
  if (fileUrl) return picture(fileUrl);
  if (typeof icon === 'string') return icon ? <Icon name={icon} size={glyph} color={Colors.brand} /> : general;
  return icon ? picture(icon) : general;
}

const keyOf = (item: HomeItem, index: number) => `${item.id ?? item.navigationValue}-${index}`;

/** Entries of the service menu; those of the partners stand a little smaller. */
export const gridEntries = (items: readonly HomeItem[], onPress: Press, [size, glyph] = [36, 40]): GridEntry[] =>
  items.map((item, index) => ({
    key: keyOf(item, index),
    title: titleOf(item),
    icon: <Emblem item={item} size={size!} glyph={glyph!} />,
    onPress: () => onPress(item),
  }));
