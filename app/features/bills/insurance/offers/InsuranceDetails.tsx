/*
 * Presents one offer: sliding banners on top, the text and conditions in the scrolling middle, and
 * a buy button that stays below. Name and insurer come from the offer in the route params, while
 * banners, description and conditions are the same constants for every offer. Buying passes the
 * offer on unchanged to the question of whom it is for.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { TextLink } from '#/components/basics/TextLink';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { PhotoSlider } from '#/components/pages/PhotoSlider';
import { navigate } from '#/core/navigation';
import ROUTES from '#/core/routeNames';
import type { ScreenProps } from '#/core/routes';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners, Type } from '#/themes/sizes';
import { OfferPage } from './OfferPage';
import { BANNERS, DESCRIPTION, FEATURES, type Offer } from './samples';

/**
 * Together with the line height this gives the height at which a text counts as long: 4 lines of
 * 22 make 88.
 */
const LINES = 4;
/**
 * Shared by the text style and the measurement below; if only one of them changed, the link to
 * read on would appear at the wrong length.
 */
const LINE_HEIGHT = 22;

/** Its first lines, until the customer wants to read it all. */
function TextContent({ text }: { text: string }) {
  const [isWhole, setWhole] = useState(false);
  // Known only after layout, since the number of lines depends on the width of the screen. A text
  // of three lines measures 66 and gets no link; one cut at four lines reaches 88 and does.
  const [isLong, setLong] = useState(false);
  return (
    <View>
      <Text
        numberOfLines={isWhole ? undefined : LINES}
        onLayout={({ nativeEvent }) => setLong(nativeEvent.layout.height >= LINES * LINE_HEIGHT)}
        style={styles.text}
      >
        {text}
      </Text>
      {isLong && !isWhole && <TextLink text="Xem thêm" onPress={() => setWhole(true)} />}
    </View>
  );
}

/** One offer of an insurer. */
export default function InsuranceDetails({ route }: ScreenProps<Offer>) {
  const offer = route.params;
  return (
    <OfferPage
      title={offer.insuranceName}
      top={
        <PhotoSlider
          autoplay
          interval={3000}
          height={scaled(160)}
          data={BANNERS()}
          contentRender={(picture) => <Image source={picture} style={styles.banner} />}
        />
      }
      footer={<ConfirmButton text="Mua ngay " onPress={() => navigate(ROUTES.GENDER_TYPE, offer)} />}
    >
      <Text style={styles.name}>{offer.insuranceName}</Text>
      <Text>{offer.insurance}</Text>
      <TextContent text={DESCRIPTION} />
      <View style={styles.panel}>
        <Text style={styles.strong}>Điều kiện và đặc tính</Text>
        {FEATURES.map((feature) => (
          <Text key={feature} style={styles.text}>{`• ${feature}`}</Text>
        ))}
      </View>
    </OfferPage>
  );
}

const styles = StyleSheet.create({
  banner: { width: '100%', height: '100%', resizeMode: 'cover' },
  name: { fontSize: Type.heading, fontWeight: 'bold' },
  text: { lineHeight: LINE_HEIGHT },
  strong: { fontWeight: 'bold' },
  panel: {
    gap: scaled(8),
    padding: scaled(16),
    borderWidth: 1,
    borderColor: Colors.line,
    borderRadius: Corners.card,
  },
});
