/*
 * Lets the customer pick one of their credit cards to be replaced, and passes it on to the next
 * screen once a note has been accepted. Two loads feed the list: the contract ids that may be
 * replaced, and the cards themselves, which are read from the store. The rows are worked out anew
 * on each render from both, and the choice is kept as an id beside them. The confirm button opens
 * the note, and only accepting the note moves on.
 */
import { useState } from 'react';
import { Image, RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { TickMark } from '#/components/basics/TickMark';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { Choice } from '#/components/fields/Radio';
import { EmptyState } from '#/components/messages/EmptyState';
import { Loaded } from '#/components/messages/Loaded';
import { ParsedTextAlert } from '#/components/messages/ParsedTextAlert';
import { Page } from '#/components/pages/Page';
import { keptIn, useLoad } from '#/core/load';
import { push } from '#/core/navigation';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { common } from '#/core/utils';
import { creditItem } from '#/features/accounts/holdings';
import { isInactive, isLockedCard, listCards, stateOf } from '#/features/cards/card';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { getListCardAccept, isSubCard } from '../reissue';
import { openCardOperations } from '../state/opencard';

/** The credit cards that the bank can replace. */
export default function CardListScreen() {
  // The rows come from the store, not from the result of listCards below; that load is used here
  // for its progress, its failure and its retry.
  const list = useSelector(({ account }) => account.cardList);
  const replaceable = useLoad(openCardOperations.getListContractId);
  const listed = useLoad(listCards);
  // An id is kept instead of the card, because creditItem builds the rows anew on every render and
  // a refresh can change what they hold.
  const [chosenId, setChosenId] = useState<string>();
  const [noting, setNoting] = useState(false);

  // The store's cards are narrowed by the loaded contract ids before they are turned into rows.
  // With no rows, the page shows the progress or failure of the contract ids until those have
  // data, and after that the state of the card list. The text for an empty list is thus kept for a
  // list that has really been loaded.
  const cards = getListCardAccept(list, replaceable.data).map(creditItem);
  // If a refresh removes the chosen card, nothing is found and the confirm button is disabled
  // again, although chosenId still holds the old id.
  const itemCard = cards.find(({ cardId }) => cardId === chosenId);
  // Both loads are repeated, since either can change which cards are listed. The pull-down spinner
  // shows only while there are rows; without them, the block for the empty list reports the
  // progress.
  const refresh = () => void [replaceable, listed].map(({ retry }) => retry());
  const goOn = () => {
    // This screen stays in the stack below the next one, so a note left open would still be there
    // when the customer comes back.
    setNoting(false);
    // The card is looked up again on each render and may have dropped out of the list while the
    // note was open; in that case the note just closes.
    if (itemCard) push('OcrReissueCardScreen', { itemCard });
  };
  return (
    <Page ground title={t('account.reissue_screen.title')} subTitle={t('account.reissue_screen.popup_title')}>
      <ScrollView
        contentContainerStyle={styles.content}
        refreshControl={
          <RefreshControl
            refreshing={cards.length > 0 && (replaceable.loading || listed.loading)}
            onRefresh={refresh}
            tintColor={Colors.brand}
          />
        }
      >
        {!cards.length && (
          <View style={styles.none}>
            <Loaded<unknown>
              from={replaceable.data ? keptIn(list, listed) : replaceable}
              failed={t('cards.not_loaded')}
            >
              {() => <EmptyState text={t('account.reissue_screen.none')} />}
            </Loaded>
          </View>
        )}
        {cards.map((card) => (
          <Choice
            key={card.cardId}
            role="radio"
            checked={card.cardId === chosenId}
            accessibilityLabel={`${card.title} ${card.content}`}
            onPress={() => setChosenId(card.cardId)}
            style={styles.card}
          >
            <TickMark checked={card.cardId === chosenId} size={24} />
            <Image source={common.getImageCardCreditNew(card)} resizeMode="contain" style={styles.picture} />
            <View style={styles.facts}>
              <Text style={styles.name}>{card.title}</Text>
              <Text style={styles.quiet}>{card.content}</Text>
              <Text style={styles.quiet}>
                {t(isSubCard(card) ? 'account.reissue_screen.sub_card' : 'account.reissue_screen.main_card')} ·{' '}
                <Text style={isInactive(card) || isLockedCard(card) ? styles.stopped : styles.working}>
                  {stateOf(card)}
                </Text>
              </Text>
            </View>
          </Choice>
        ))}
      </ScrollView>
      <ConfirmButton disabled={!itemCard} onPress={() => setNoting(true)} />
      <ParsedTextAlert
        visible={noting}
        handleModal={setNoting}
        title={t('account.reissue_screen.popup_note_title')}
        content={t('account.reissue_screen.popup_note_content')}
        titleButton={t('application.title_confirm')}
        textClose={t('view_card.come_back')}
        onAccept={goOn}
        onClose={() => setNoting(false)}
      />
    </Page>
  );
}

/**
 * The `stopped` colour marks a card that is inactive or locked, and `working` marks the others.
 */
const styles = StyleSheet.create({
  content: { gap: scaled(12), padding: scaled(12) },
  none: { alignItems: 'center', padding: scaled(24) },
  card: { gap: scaled(12), padding: scaled(16), borderRadius: Corners.card, backgroundColor: Colors.white },
  picture: { width: scaled(72), height: scaled(46) },
  facts: { flex: 1, gap: scaled(2) },
  name: { fontSize: 16, fontWeight: '600' },
  quiet: { fontSize: 14, color: Colors.quiet },
  working: { fontSize: 14, color: Colors.successInk },
  stopped: { fontSize: 14, color: Colors.errorInk },
});
