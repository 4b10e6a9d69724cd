import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { PageCarousel } from '#/components/pages/PageCarousel';
import { Popup, useShut } from '#/components/sheets/Popup';
import { pop } from '#/core/navigation';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled, window } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import type { VoucherDetailRecord } from '../records';
import { VoucherThumbnail } from './VoucherThumbnail';

const HEIGHT = Math.max(0.5625 * window.width, 210);

/** The voucher's own picture first, each once. */
const picturesOf = ({ avatar, galleries }: VoucherDetailRecord) =>
  avatar && galleries?.[0] !== avatar ? [avatar, ...(galleries ?? [])] : (galleries ?? []);

const Back = ({ top, onPress }: { top: number; onPress: () => void }) => (
  <Touchable accessibilityLabel={t('spoken.icon-back')} onPress={onPress} style={[styles.back, { top: top + 8 }]}>
    <Icon name="icon-back" size={18} color={Colors.white} />
  </Touchable>
);
type PageProps = { index: number; count: number; bottom?: number };
const Page = ({ index, count, bottom = scaled(16) }: PageProps) => (
  <Text style={[styles.page, { bottom }]}>{`${index + 1}/${Math.max(count, 1)}`}</Text>
);

type ViewerProps = { pictures: string[]; currentIndexImg?: number; onClose: () => void };

/** The pictures as large as the screen lets them be. */
function ModalCarouselSlideVoucherDetail({ pictures, currentIndexImg, onClose }: ViewerProps) {
  const { top } = useSafeAreaInsets();
  const shut = useShut();
  const [index, setIndex] = useState(currentIndexImg ?? 0);
  return (
    <Popup visible={currentIndexImg !== undefined} shut={shut} dim={1} align="center" onBack={onClose}>
      <PageCarousel startAt={currentIndexImg} dots={false} onIndexChanged={setIndex}>
        {pictures.map((uri) => (
          <Image key={uri} source={{ uri }} resizeMode="contain" style={styles.large} />
        ))}
      </PageCarousel>
      <Page index={index} count={pictures.length} bottom={window.height / 4} />
      <Back top={top} onPress={onClose} />
    </Popup>
  );
}

type SlideProps = { uri: string; place: number; onClickImg: (place: number) => void };
const ItemCarouselSlide = ({ uri, place, onClickImg }: SlideProps) => (
  <Touchable accessibilityLabel={t('loyalty_v2.picture', { number: place + 1 })} onPress={() => onClickImg(place)}>
    <VoucherThumbnail uri={uri} style={styles.picture} />
  </Touchable>
);

/** The voucher's pictures side by side; a tap shows one large. */
export function HeaderSlideVoucherDetail({ detail }: { detail: VoucherDetailRecord }) {
  const { top } = useSafeAreaInsets();
  const pictures = picturesOf(detail);
  const [index, setIndex] = useState(0);
  const [opened, setOpened] = useState<number>();
  return (
    <View style={styles.strip}>
      {pictures.length ? (
        <PageCarousel dots={false} height={HEIGHT} onIndexChanged={setIndex}>
          {pictures.map((uri, place) => (
            <ItemCarouselSlide key={uri} uri={uri} place={place} onClickImg={setOpened} />
          ))}
        </PageCarousel>
      ) : (
        <VoucherThumbnail style={styles.picture} />
      )}
      <Page index={index} count={pictures.length} />
      <Back top={top} onPress={pop} />
      <ModalCarouselSlideVoucherDetail
        key={opened}
        pictures={pictures}
        currentIndexImg={opened}
        onClose={() => setOpened(undefined)}
      />
    </View>
  );
}

const veil = Colors.dusk;

const styles = StyleSheet.create({
  strip: {
    height: HEIGHT,
    overflow: 'hidden',
    borderBottomLeftRadius: Corners.sheet,
    borderBottomRightRadius: Corners.sheet,
    backgroundColor: Colors.line,
  },
  picture: { width: window.width, height: HEIGHT },
  large: { width: window.width, height: window.width },
  back: {
    position: 'absolute',
    left: scaled(16),
    width: 44,
    height: 44,
    borderRadius: Corners.round,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: veil,
  },
  page: {
    position: 'absolute',
    right: scaled(16),
    paddingVertical: 3,
    paddingHorizontal: 12,
    borderRadius: Corners.card,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 18,
    color: Colors.white,
    backgroundColor: veil,
  },
});
