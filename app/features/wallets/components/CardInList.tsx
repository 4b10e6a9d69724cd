/*
 * Renders one row of the list from which a card is chosen: picture, name, kind, number, status tag
 * and an arrow. The whole row is one touch target and calls onPress whatever the card's status, so
 * dealing with a sleeping card is left to the caller. A card that isn't active gets a "running"
 * tag in both wallets, an active one a "done" tag for Google Pay alone.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { StatusTag } from '#/components/lists/StatusTag';
import { Translator } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Type } from '#/themes/sizes';
import type { WalletCard } from '../applePay';
import { isActiveCard } from '../cardList';
import { CardImage } from './CardImage';
import type { Wallet } from './Steps';

/**
 * The bank's value is part of the key: 'Credit' looks up common_apple_pay.card_type.Credit. When
 * the lookup gives null or undefined, the line stays empty.
 */
const getCardTypeText = ({ cardType }: WalletCard) => Translator.find(`common_apple_pay.card_type.${cardType}`) ?? '';
const getCardStatusText = ({ statusID }: WalletCard) =>
  Translator.find(`valid_card_list_for_apple_pay.card_in_list_status.${statusID}`) ?? '';

/**
 * For 'google_pay' the row leaves out the first five characters of the card number.
 */
type Props = { card: WalletCard; wallet: Wallet; onPress: () => void };

/** One card that can go into the wallet, and what keeps it from there. */
export const CardInList = ({ card, wallet, onPress }: Props) => (
  <Touchable onPress={onPress} style={styles.row}>
    <View style={styles.picture}>
      <CardImage card={card} />
    </View>
    <View style={styles.texts}>
      <Text numberOfLines={1} style={styles.name}>
        {card.productName}
      </Text>
      <Text style={styles.quiet}>{getCardTypeText(card)}</Text>
      <Text style={styles.quiet}>{wallet === 'google_pay' ? card.cardNumber.slice(5) : card.cardNumber}</Text>
      {isActiveCard(card) ? (
        wallet === 'google_pay' && <StatusTag kind="done" text={getCardStatusText(card)} />
      ) : (
        <StatusTag kind="running" text={getCardStatusText(card)} />
      )}
    </View>
    <Icon name="icon-detail" size={24} color={Colors.brand} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scaled(16), padding: scaled(16) },
  picture: { width: scaled(84) },
  texts: { flex: 1, gap: scaled(2) },
  name: { fontSize: Type.body, fontWeight: '600' },
  quiet: { fontSize: Type.caption, color: Colors.quiet },
});
