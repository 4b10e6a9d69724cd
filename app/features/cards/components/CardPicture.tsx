/*
 * Draws a card as a stack of layers: the artwork, a veil for an inactive or a locked card, and on
 * top the number, the holder and the eye. CardPicture asks once whether the card is a Tavro card
 * and hands the answer to the overlays, which change their layout by it. The state is read from
 * the CreditItem at each render, and presses go out through onActiveCard and onShowData.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { t } from '#/core/translator';
import { common } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { scaled, window } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { type CreditItem, isBadDebtCard, isInactive, isLockedCard } from '../card';

/** Every picture has this height, so that nothing moves when the customer turns to the next card. */
export const CARD_HEIGHT = Math.round((window.width - 2 * scaled(28)) * (564 / 900));
/**
 * Widths follow from the rounded height, so that both shapes share it exactly. With a height of
 * 200, this one is 200 * 900 / 564, rounded to 319.
 */
const WIDE = { width: Math.round(CARD_HEIGHT * (900 / 564)) };
/**
 * With a height of 200, this is 200 * 567 / 900 = 126.
 */
const UPRIGHT = { width: Math.round(CARD_HEIGHT * (567 / 900)) };

type Props = { creditItem: CreditItem; onActiveCard: () => void; onShowData: () => void };

/** A card as it looks, with its state. */
export function CardPicture({ creditItem, onActiveCard, onShowData }: Props) {
  const isTavro = common.checkCardTavro(creditItem.title);
  // The order matters, as later layers lie above earlier ones. With the number layer last, the eye
  // of a locked card can still be pressed through its veil.
  return (
    <View style={[styles.card, isTavro ? UPRIGHT : WIDE]}>
      <Image source={common.getImageCardCreditNew(creditItem)} style={styles.art} resizeMode="cover" />
      {isInactive(creditItem) && <ActivateCardOverlay isTavro={isTavro} onActiveCard={onActiveCard} />}
      {isLockedCard(creditItem) && <CardLockOverlay isTavro={isTavro} creditItem={creditItem} />}
      <CardNumberOverlay isTavro={isTavro} creditItem={creditItem} onPress={onShowData} />
    </View>
  );
}

/** The picture of a Tavro card stands upright. */
type OverlayProps = { creditItem: CreditItem; isTavro: boolean };

/**
 * The whole veil is the button, not just the badge. The number layer above it lets touches through
 * and shows no eye on an inactive card, so a press on the holder's name activates as well.
 */
const ActivateCardOverlay = ({ isTavro, onActiveCard }: Pick<OverlayProps & Props, 'isTavro' | 'onActiveCard'>) => (
  <Touchable onPress={onActiveCard} style={[styles.veil, styles.dark, isTavro && styles.high]}>
    <Badge icon={isTavro ? undefined : 'icon-dv-the'} text={t('account.card_payment.active_card_confirm')} />
  </Touchable>
);

/**
 * This veil is a plain View without a press of its own. The shape is asked first: an upright card
 * gets no icon even when isBadDebtCard holds, and only a wide one chooses between 'warning' and
 * 'setting_pin'.
 */
const CardLockOverlay = ({ isTavro, creditItem }: OverlayProps) => (
  <View style={[styles.veil, styles.light, isTavro && styles.high]}>
    <Badge
      icon={isTavro ? undefined : isBadDebtCard(creditItem) ? 'warning' : 'setting_pin'}
      text={t('account.card_payment.locking_card')}
    />
  </View>
);

/**
 * The box-none setting keeps this layer from catching touches while its children still may, and
 * none on the texts takes them out too, which leaves only the eye to react. On an upright card
 * column-reverse puts the eye, the second child, above the texts.
 */
const CardNumberOverlay = ({ isTavro, creditItem, onPress }: OverlayProps & { onPress: () => void }) => (
  <View style={[styles.facts, isTavro && styles.stacked]} pointerEvents="box-none">
    <View style={styles.texts} pointerEvents="none">
      <Text numberOfLines={1} style={[styles.number, isTavro && styles.small]}>
        {creditItem.content}
      </Text>
      <Text numberOfLines={isTavro ? 2 : 1} style={[styles.holder, isTavro && styles.small]}>
        {creditItem.contractName}
      </Text>
    </View>
    {!isInactive(creditItem) && (
      <Touchable
        onPress={onPress}
        accessibilityLabel={t('cards.show_data')}
        hitSlop={6}
        style={[styles.eye, isTavro && styles.flush]}
      >
        <Icon name="icon-show" size={22} color={Colors.white} />
      </Touchable>
    )}
  </View>
);

/** On a narrow card the words stand alone. */
const Badge = ({ icon, text }: { icon?: IconName; text: string }) => (
  <View style={[styles.badge, !icon && styles.narrow]}>
    {icon && <Icon name={icon} size={18} color={Colors.white} />}
    <Text style={[styles.badgeText, !icon && styles.small]}>{text}</Text>
  </View>
);

/**
 * The clipping in card cuts artwork and veils to the rounded corners. In flush, the -11 undoes the
 * empty edge around the eye, (44 - 22) / 2, so that the icon starts level with the texts below it.
 * With a height of 200, high starts the badge 38 from the top.
 */
const styles = StyleSheet.create({
  card: { alignSelf: 'center', height: CARD_HEIGHT, borderRadius: Corners.card, overflow: 'hidden' },
  art: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  veil: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  dark: { backgroundColor: Colors.veil },
  light: { backgroundColor: Colors.veilLight },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(8),
    maxWidth: '92%',
    paddingVertical: scaled(10),
    paddingHorizontal: scaled(16),
    borderRadius: Corners.sheet,
    backgroundColor: Colors.veil,
  },
  /** Above the eye. */
  high: { justifyContent: 'flex-start', paddingTop: CARD_HEIGHT * 0.19 },
  narrow: { paddingHorizontal: scaled(10) },
  badgeText: { flexShrink: 1, fontSize: 14, fontWeight: '600', color: Colors.white },
  facts: {
    position: 'absolute',
    left: scaled(16),
    bottom: scaled(12),
    // The scheme's mark stands beside them.
    maxWidth: '60%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(8),
  },
  stacked: {
    maxWidth: '90%',
    left: scaled(10),
    bottom: scaled(32),
    flexDirection: 'column-reverse',
    // A long name keeps within the card.
    alignItems: 'stretch',
  },
  texts: { flexShrink: 1 },
  number: { fontSize: 16, fontWeight: '600', color: Colors.white },
  small: { fontSize: 12 },
  holder: { fontSize: 14, color: Colors.white },
  eye: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  flush: { marginLeft: -11 },
});
