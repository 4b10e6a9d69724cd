/*
 * Shows a heading, a picture and the list of cards from which the customer picks one for the
 * wallet. Loaded turns the `from` value into rows, an empty state or a failure text, and a press
 * on a row hands that card to onChoose. Beside this the screen may ask the bank for the customer's
 * own card list, which CardImage reads from the store.
 */
import { useEffect } from 'react';
import { Image, type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native';
import { Loading } from '#/components/basics/Loading';
import { Text } from '#/components/basics/Text';
import { EmptyState } from '#/components/messages/EmptyState';
import { Loaded } from '#/components/messages/Loaded';
import { Page } from '#/components/pages/Page';
import { askBank } from '#/core/ask';
import type { Load } from '#/core/load';
import { getState } from '#/core/store';
import { t } from '#/core/translator';
import { listCards } from '#/features/cards/card';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners, Type } from '#/themes/sizes';
import type { WalletCard } from '../applePay';
import { CardInList } from './CardInList';
import type { Wallet } from './Steps';

type Props = {
  wallet: Wallet;
  title: string;
  heading: string;
  picture: ImageSourcePropType;
  listTitle: string;
  from: Load<WalletCard[]>;
  /**
   * While true, Loading is drawn after the list, which stays mounted beneath.
   */
  busy: boolean;
  /**
   * Sleeping cards come through here too, as the list doesn't filter by status.
   */
  onChoose: (card: WalletCard) => void;
};

/** The customer's cards, each with its way into the phone's wallet. */
export function ChooseCard({ wallet, title, heading, picture, listTitle, from, busy, onChoose }: Props) {
  // The colours of some cards stand only in the customer's own list.
  useEffect(() => {
    // Runs once on mount and asks only if the store holds no cards. The result isn't awaited:
    // CardImage selects from the same account.cardList, so a picture that waits for its colours is
    // drawn when the card's entry arrives.
    if (!getState().account.cardList.length) void askBank(listCards(), { tellsTimeout: true, tellsRefusal: true });
  }, []);
  return (
    <Page ground title={title} background={Colors.ground}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text accessibilityRole="header" style={styles.heading}>
          {heading}
        </Text>
        <Image source={picture} resizeMode="contain" style={styles.picture} />
        <Text style={styles.listTitle}>{listTitle}</Text>
        <View style={styles.list}>
          <Loaded
            from={from}
            failed={t('wallets.cards_not_loaded')}
            empty={<EmptyState text={t('wallets.no_cards')} />}
          >
            {(cards) =>
              cards.map((card, index) => (
                <View key={card.cardId} style={index > 0 && styles.line}>
                  <CardInList card={card} wallet={wallet} onPress={() => onChoose(card)} />
                </View>
              ))
            }
          </Loaded>
        </View>
      </ScrollView>
      {busy && <Loading style={styles.busy} />}
    </Page>
  );
}

/**
 * The hidden overflow clips the rows to the rounded corners. The line is drawn above every row but
 * the first, so three cards have two lines between them.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: scaled(16), paddingBottom: scaled(32) },
  heading: { fontSize: Type.strong, fontWeight: '600', textAlign: 'center' },
  picture: { alignSelf: 'center', width: scaled(178), height: scaled(178), marginVertical: scaled(16) },
  listTitle: { marginBottom: scaled(8), fontSize: Type.body, fontWeight: '600' },
  list: { borderRadius: Corners.card, overflow: 'hidden', backgroundColor: Colors.white },
  line: { borderTopWidth: 1, borderTopColor: Colors.line },
  busy: { backgroundColor: Colors.veilLight },
});
