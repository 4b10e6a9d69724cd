import { useEffect, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Shimmer, ShimmerBlock } from '#/components/basics/Shimmer';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { window } from '#/themes/scale';
import { Corners, Type } from '#/themes/sizes';
import { type HomeBanner, loadMarketingBanners } from '../banners';

const HEIGHT = (window.width - 42) / 2.5;
const GAP = 8;
const ALONE = window.width - 40;
/** Beside others a banner lets the next one be seen. */
const IN_ROW = window.width - 64;

const Waiting = ({ width }: { width: number }) => (
  <Shimmer speed={2500} style={StyleSheet.absoluteFill}>
    <ShimmerBlock style={[styles.picture, { width }]} />
  </Shimmer>
);

type BannerProps = { banner: HomeBanner; width: number; isAside: boolean; onPress: () => void; onFail: () => void };

function Banner({ banner, width, isAside, onPress, onFail }: BannerProps) {
  const [isLoaded, setIsLoaded] = useState(false);
  return (
    <Touchable onPress={onPress} accessibilityLabel={t('homeNew.banner')} style={isAside && styles.aside}>
      <Image
        source={{ uri: banner.imageLink }}
        onLoad={() => setIsLoaded(true)}
        onError={onFail}
        resizeMode="cover"
        style={[styles.picture, { width }]}
      />
      {!isLoaded && <Waiting width={width} />}
    </Touchable>
  );
}

/** What the marketing team shows between the services and the partners; always of the same height. */
export function BannerStrip({ isLoading, onPress }: { isLoading: boolean; onPress: (banner: HomeBanner) => void }) {
  const [banners, setBanners] = useState<HomeBanner[]>();
  const [shown, setShown] = useState(0);
  useEffect(() => {
    loadMarketingBanners().then(setBanners, () => setBanners([]));
  }, []);

  const width = banners?.length === 1 ? ALONE : IN_ROW;
  if (isLoading || !banners)
    return (
      <View style={styles.strip}>
        <Waiting width={ALONE} />
      </View>
    );
  if (!banners.length)
    return (
      <View style={styles.strip}>
        <Image source={Images.default_banner_1} resizeMode="cover" style={[styles.picture, { width: ALONE }]} />
        <Text style={styles.words}>{t('homeNew.own_banner')}</Text>
      </View>
    );
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      decelerationRate="fast"
      snapToInterval={width + GAP}
      scrollEventThrottle={64}
      onScroll={({ nativeEvent }) => setShown(Math.round(nativeEvent.contentOffset.x / (width + GAP)))}
      style={styles.row}
      contentContainerStyle={styles.inRow}
    >
      {banners.map((banner, index) => (
        <Banner
          key={banner.key}
          banner={banner}
          width={width}
          isAside={index !== Math.min(shown, banners.length - 1)}
          onPress={() => onPress(banner)}
          onFail={() => setBanners((held) => held?.filter(({ key }) => key !== banner.key))}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { height: HEIGHT },
  row: { height: HEIGHT, marginHorizontal: -20, flexGrow: 0 },
  inRow: { paddingHorizontal: 20, gap: GAP },
  aside: { opacity: 0.7 },
  words: {
    position: 'absolute',
    left: 24,
    bottom: 24,
    width: '52%',
    fontSize: Type.strong,
    fontWeight: '600',
    color: Colors.white,
  },
  picture: { height: HEIGHT, borderRadius: Corners.card },
});
