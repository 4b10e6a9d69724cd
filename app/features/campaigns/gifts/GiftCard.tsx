/*
 * Draws a gift card from top to bottom: logo, picture, words and whatever the caller adds. Colours
 * come from the chosen GreetingCard and fall back to those in plain, then to black. The picture is
 * loaded from its own address and gives way to an error drawing when there is none or it fails.
 */
import { type ComponentRef, type ReactNode, type Ref, useState } from 'react';
import { Image, type ImageStyle, StyleSheet, View, type ViewStyle } from 'react-native';
import { PictureGround } from '#/components/basics/PictureGround';
import { Text } from '#/components/basics/Text';
import { amountText } from '#/components/fields/AmountLabel';
import { layout } from '#/core/scaling';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { hasNotch, scaled, window } from '#/themes/scale';
import { OwnCorners } from '#/themes/sizes';
import type { GreetingCard } from './card';
import { LoadingImage } from './LoadingImage';

/**
 * Worked out once, when the module is loaded.
 */
export const isSmallPhone = layout.checkTypeDevices() === 'small' && !hasNotch;

/** Beside the card stands a margin of 16 points. */
export const CARD_WIDTH = Math.min(window.width, 480) - 32;

type Props = {
  /** What a picture of the card shows. */
  ref?: Ref<ComponentRef<typeof View>>;
  /**
   * Supplies only colours and background here; its picture has to be passed separately.
   */
  card?: GreetingCard;
  /** Address of the card's own picture. */
  picture?: string;
  /**
   * Applies to the picture and to the error drawing alike, so a failed load doesn't change the
   * layout.
   */
  pictureStyle?: ImageStyle;
  /**
   * Announced by the screen reader at once, interrupting other speech, where live regions are
   * supported.
   */
  headline?: string;
  name?: string;
  amount?: number | string;
  /**
   * A wish of Say "hi" is shown as “Say 'hi'”; an empty one draws nothing, not even the marks.
   */
  greeting?: string;
  /** Colours that the card leaves open. */
  plain?: { text: string; greeting: string };
  /**
   * Comes after the card's own style and so wins over it.
   */
  style?: ViewStyle;
  /**
   * Stands inside the View that ref points to, so a picture taken of the card includes it.
   */
  children?: ReactNode;
};

const BLACK = { text: Colors.black, greeting: Colors.black };

/** A gift as it is unwrapped: the card, who and how much, and the wish. */
export function GiftCard({ ref, card, picture, pictureStyle = styles.square, plain = BLACK, ...props }: Props) {
  // Under the bank's logo a stranger's words would pass for the bank's: they stand in quotation marks, and end none.
  const greeting = props.greeting && `“${props.greeting.replace(/["“”]/g, "'")}”`;
  // Without an address the card starts with the error drawing, and LoadingImage is never mounted.
  const [failed, setFailed] = useState(!picture);
  // An empty colour falls back just like a missing one. The title colour serves the headline and
  // the name.
  const colors = card?.props?.color;
  // A card whose background is 'blue' gets the green picture; any other value, or no card, gets
  // the orange one.
  const isGreen = colors?.background === 'blue';
  // The outer View has no look of its own, so Android could flatten it away; collapsable={false}
  // keeps a native view for ref to point to.
  return (
    <View ref={ref} collapsable={false} style={styles.whole}>
      <PictureGround
        source={isGreen ? Images.bgCardDefaultGreen : Images.bgCardDefaultOrange}
        resizeMode="stretch"
        style={[styles.card, props.style]}
      >
        <View style={styles.badge}>
          <Image source={Images.logo} resizeMode="contain" style={styles.logo} />
        </View>
        {failed ? (
          <View style={[styles.failed, pictureStyle]}>
            <Image source={Images.imageDefaultDragonError} resizeMode="contain" style={styles.sorry} />
            <Text style={[styles.line, { color: colors?.greeting || plain.greeting }]}>
              {t('lucky_money_2024.err_load_image')}
            </Text>
          </View>
        ) : (
          <LoadingImage
            source={{ uri: picture }}
            onError={() => setFailed(true)}
            style={[styles.picture, pictureStyle]}
          />
        )}
        <View style={styles.words}>
          {!!props.headline && (
            <Text accessibilityLiveRegion="assertive" style={[styles.line, { color: colors?.title || plain.text }]}>
              {props.headline}
            </Text>
          )}
          <Text style={[styles.name, { color: colors?.title || plain.text }]}>{props.name}</Text>
          <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.amount, { color: colors?.amount || plain.text }]}>
            {amountText(props.amount)}
          </Text>
          {!!greeting && <Text style={[styles.line, { color: colors?.greeting || plain.greeting }]}>{greeting}</Text>}
        </View>
        {props.children}
      </PictureGround>
    </View>
  );
}

/**
 * On a window 390 wide CARD_WIDTH is 358 and the square 326; from 480 up they stay at 448 and 416.
 * The error drawing keeps the ratio 142 to 128: 390 / 2.6 gives 150 wide and about 135 high.
 */
const styles = StyleSheet.create({
  /** The card fills the place that it is given. */
  whole: { flexGrow: 1 },
  card: { flexGrow: 1, alignItems: 'center', gap: scaled(16), paddingVertical: scaled(24), overflow: 'hidden' },
  badge: {
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: OwnCorners.greeting,
    backgroundColor: Colors.white09,
  },
  logo: { width: 120, height: 28 },
  square: { width: CARD_WIDTH - 32, height: CARD_WIDTH - 32 },
  picture: { borderRadius: OwnCorners.greeting },
  failed: { alignItems: 'center', justifyContent: 'center', gap: scaled(12) },
  sorry: { width: window.width / 2.6, height: ((window.width / 2.6) * 128) / 142 },
  words: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: scaled(8), paddingHorizontal: scaled(24) },
  name: { fontSize: 16, fontWeight: 'bold', textAlign: 'center' },
  amount: { fontSize: 28, fontWeight: 'bold', textAlign: 'center' },
  line: { lineHeight: scaled(21), textAlign: 'center' },
});
