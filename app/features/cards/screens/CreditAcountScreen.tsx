/*
 * Shows one card from the customer's card list, with a carousel to change the card, a row of
 * action tiles and a lower part that holds details, history or gifts. The list lives in the store;
 * the screen keeps only the id of the shown card and looks the card up on each render, so a
 * changed list reaches the figures, the tiles and the lock control together. The debt, the history
 * and the card actions come from hooks that are given the shown card, so a swipe moves them all to
 * the next one. Tiles either change the lower part, show the card's data or open another screen
 * with the card.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useState } from 'react';
import { RefreshControl, StyleSheet, View } from 'react-native';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { Text } from '#/components/basics/Text';
import { TextLink } from '#/components/basics/TextLink';
import { ActionCarousel } from '#/components/buttons/ActionCarousel';
import { Switch } from '#/components/fields/Switch';
import { HISTORY_ROW_HEIGHT, HistoryRow } from '#/components/lists/HistoryRow';
import { InfoRows } from '#/components/lists/InfoRows';
import { LongList } from '#/components/lists/LongList';
import { EmptyState } from '#/components/messages/EmptyState';
import { Loaded, LookupNote } from '#/components/messages/Loaded';
import { Page } from '#/components/pages/Page';
import { PageCarousel } from '#/components/pages/PageCarousel';
import { useLoad } from '#/core/load';
import { push, resetTo } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch, useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { accountText } from '#/core/utils/figures';
import { cardTransaction, creditItem as itemOf } from '#/features/accounts/holdings';
import { CardWallet } from '#/features/wallets/CardWallet';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import {
  type CreditItem,
  expiryOf,
  hasPin,
  isInactive,
  isLockedCard,
  isPremium,
  listCards,
  money,
  stateOf,
} from '../card';
import type { CardAction } from '../codes/cardDetail';
import { CARD_HEIGHT, CardPicture } from '../components/CardPicture';
import { CardSummaryRows } from '../components/CardSummaryRows';
import { loyaltyOperations } from '../loyalty/state';
import { type CardMenu, getCardMenus } from '../menus';
import type { CardsRoutes } from '../routes';
import { tellGesture, useCardActions } from '../useCardActions';
import { type Owed, useCardHistory, useOwed } from '../useCardFacts';

type Props = ScreenProps<CardsRoutes['CreditAcountScreen']>;

/**
 * What the lower part of the screen shows. 'gifts' is for credit cards only: the tile is offered
 * to no other card, and show() leaves that part when a card of another type comes up.
 */
type Part = 'details' | 'history' | 'gifts';

/**
 * Unknown amounts are reported as 0 and an unknown due date as an empty string, so a 0 in the
 * event does not prove that the balance or the limit is zero.
 */
const tellView = (card: CreditItem, owed?: Owed) =>
  AppsflyerTracker.logScreenViewEvent('CREDIT_PAYMENT_SCREENVIEW_INFO_CREDITCARD', {
    screen_name: 'info_creditcard',
    customer_info: {
      my_credit_card_number: card.content,
      available_balances_credit: card.availableBalance ?? 0,
      card_limt: card.creditLimit ?? 0,
      available_balances: card.availableBalance ?? 0,
      due_payment_date: owed?.nextBillingDate ?? '',
      type_credit_card: card.title,
    },
  });

/** One card among all that the customer holds: how it looks, what it owes, and everything that can be done with it. */
export default function CreditAcountScreen({ route }: Props) {
  // With fromOpenAccount, going back resets the navigation to MainScreen instead of returning to
  // the screen before.
  const { creditItem, fromOpenAccount } = route.params;
  const list = useSelector(({ account }) => account.cardList);
  // Only the id is state. A stored card object would keep its old lock state and balance after the
  // list is loaded again.
  const [shownId, setShownId] = useState(creditItem.cardId);
  const [view, setView] = useState<Part>('details');
  const [refreshing, setRefreshing] = useState(false);
  // A card may have been locked meanwhile, and not only from here.
  const listed = useLoad(listCards, { eachVisit: true });

  const all = list.map(itemOf);
  // Gives undefined for an id that the list does not have, which lets the lookups below fall
  // through to the next choice.
  const find = (id: string) => all.find(({ cardId }) => cardId === id);
  // A card that is gone gives way to the one that was opened, which the list may still lack.
  const card = find(shownId) ?? find(creditItem.cardId) ?? creditItem;
  // The card found above comes from this same array, so the comparison by identity holds within a
  // render. With an empty list, all is [] and cards becomes [creditItem], which puts the card at
  // index 0; without this the carousel would start at -1. The joined ids are the key of the
  // carousel: when a card is added, removed or moved, it mounts anew and starts at the shown card.
  const cards = all.includes(card) ? all : [card];
  const { activate, switchLock, showData, dialogs } = useCardActions(card);
  // owed may be undefined, and the rows of the details allow for it: without a fullPayment,
  // factsOf gives the due date no content, and the filter drops that row.
  const { owed, load: owing } = useOwed(card);
  const history = useCardHistory(card, view === 'history');

  // Reads the card and the debt of the latest render when it is called. As dependencies of the
  // focus effect they would send the view event again on each change.
  const tell = useEffectEvent(() => tellView(card, owed));
  const isKnown = !owing.loading;
  // The event waits until the debt is no longer loading, so that it can carry the due date. It
  // goes out on each focus after that, and again if loading starts and ends while the screen is in
  // focus.
  useFocusEffect(
    useCallback(() => {
      if (isKnown) tell();
    }, [isKnown]),
  );

  const refresh = async () => {
    setRefreshing(true);
    // The history is reloaded only while it is in view; otherwise the second entry is a plain
    // false, which Promise.all accepts as already done. The spinner stays until the slower of the
    // two is back.
    await Promise.all([listed.retry(), view === 'history' && history.load.retry()]);
    setRefreshing(false);
  };
  // Called when the carousel moves. The chosen part stays as it is, so somebody reading the
  // history of one card sees the history of the next after a swipe.
  const show = (next: CreditItem) => {
    setShownId(next.cardId);
    // A debit card has no gifts.
    if (view === 'gifts' && next.cardType !== 'C') setView('details');
  };
  // Keyed by the whole CardAction type, so an action added there does not compile until it has a
  // handler here. The tiles find their handler by their type.
  const acts: Record<CardAction, () => void> = {
    DETAIL: () => setView('details'),
    HISTORY: () => {
      tellGesture('history');
      setView('history');
    },
    PAY: () => push('CardService', { creditItem: card }),
    LOYALTY: () => {
      // Dispatched before the push, so the reset has been sent by the time the loyalty screen
      // opens for this card.
      dispatch(loyaltyOperations.resetLoyalty());
      push('DetailLoyaltyScreen', { creditItem: card });
    },
    VIEW_CARD: showData,
    WEMC_HISTORY: () => push('WorldEliteCardCashBackScreen', { creditItem: card }),
    WEMC_PRIVILEGE: () => push('WorldEliteCardPrivilegeScreen', { creditItem: card }),
    CHANGE_GIFT: () => setView('gifts'),
    PIN_CHANGE: () => push('CardPINChangeScreen', { creditItem: card }),
    SETTING_CARD: () => push('SettingCard', { creditItem: card }),
  };
  const menus = getCardMenus({ dataCredit: list, creditItem: card });
  const isCredit = card.cardType === 'C';
  // The order of the pushes is the order of the tiles. An active credit card that is not premium
  // and has a PIN gets detail, history, payment, setup, loyalty, viewCard, exchangeGift and pin.
  // An inactive debit card that is not premium keeps detail and history, with pin added if hasPin
  // says so.
  const tiles: CardMenu[] = [
    { ...menus.detail, active: view === 'details' },
    { ...menus.history, active: view === 'history' },
  ];
  if (isCredit) tiles.push(menus.payment);
  if (!isInactive(card)) tiles.push(menus.setup);
  // The else belongs to isPremium: a premium card gets its two own tiles in place of loyalty, and
  // gets them even while it is inactive.
  if (isPremium(card)) tiles.push(menus.cashBackElite, menus.privilege);
  else if (isCredit && !isInactive(card)) tiles.push(menus.loyalty);
  if (!isInactive(card)) tiles.push(menus.viewCard);
  if (isCredit && !isInactive(card)) tiles.push({ ...menus.exchangeGift, active: view === 'gifts' });
  if (hasPin(card)) tiles.push(menus.pin);
  // Outside the history the list has no rows and consists of its header and footer only. In the
  // history an empty array brings up the footer that shows the state of the load or the note that
  // there is nothing.
  const rows = view === 'history' ? history.rows : [];
  return (
    <Page
      ground
      title={t('account.card_payment.detail_card')}
      onBack={fromOpenAccount ? () => resetTo('MainScreen') : undefined}
    >
      <LongList
        data={rows}
        rowHeight={HISTORY_ROW_HEIGHT}
        refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} tintColor={Colors.brand} />}
        header={
          <View style={styles.head}>
            <PageCarousel
              key={cards.map(({ cardId }) => cardId).join()}
              loop={false}
              startAt={cards.indexOf(card)}
              height={CARD_HEIGHT}
              onIndexChanged={(index) => show(cards[index]!)}
            >
              {cards.map((one) => (
                <CardPicture key={one.cardId} creditItem={one} onActiveCard={activate} onShowData={showData} />
              ))}
            </PageCarousel>
            <View style={styles.facts}>
              <Text style={styles.name}>{card.title}</Text>
              {isCredit && <Text style={styles.caption}>{t('account.card_payment.available_balance')}</Text>}
              {isCredit && <Text style={styles.amount}>{money(card.availableBalance)}</Text>}
            </View>
            <ActionCarousel data={tiles} onAction={({ type }) => acts[type]()} />
            <CardWallet cardId={card.cardId} />
          </View>
        }
        footer={
          view === 'gifts' ? (
            <CardSummaryRows contractNumber={card.contractNumber} />
          ) : view === 'details' ? (
            <View style={styles.details}>
              {listed.failure && <LookupNote from={listed} failed={t('cards.not_loaded')} />}
              <InfoRows infos={factsOf(card, owed, !listed.failure).filter(({ content }) => content)} />
              {!isInactive(card) && (
                <View style={styles.lock}>
                  <View style={styles.lockTexts}>
                    <Text style={styles.lockTitle}>{t('cards.lock')}</Text>
                    <Text style={styles.hint}>{t('cards.lock_hint')}</Text>
                  </View>
                  {listed.failure ? (
                    // A switch would say how the card stands, which nobody knows now.
                    <TextLink
                      text={t(isLockedCard(card) ? 'cards.unlock' : 'modal_lock_card.btn_complete')}
                      onPress={switchLock}
                    />
                  ) : (
                    <Switch isOn={isLockedCard(card)} onToggle={switchLock} accessibilityLabel={t('cards.lock')} />
                  )}
                </View>
              )}
            </View>
          ) : (
            !rows.length && (
              <View style={styles.none}>
                <Loaded<unknown> from={history.load} failed={t('account.history_not_loaded')}>
                  {() => <EmptyState text={t('cards.no_history')} />}
                </Loaded>
              </View>
            )
          )
        }
      >
        {(row, index) => (
          <View style={styles.row}>
            <HistoryRow
              time={[row.transferDate, row.transferTime].filter(Boolean).join(' ')}
              remark={row.transDetails}
              isCredit={row.transType === '+'}
              amount={row.transAmount}
              currencyCode={row.currencyCode}
              last={index === rows.length - 1}
              onPress={() => push('ExchangeDetailScreen', cardTransaction(row, card.content))}
            />
          </View>
        )}
      </LongList>
      {dialogs}
    </Page>
  );
}

/** What the bank said of a card's state some time ago may be wrong by now. */
const factsOf = (card: CreditItem, owed: Owed | undefined, isNew: boolean) => [
  { label: t('cards.state'), content: isNew ? stateOf(card) : undefined },
  { label: t('cards.credit_limit'), content: money(card.creditLimit) },
  { label: t('account.title_checkBox_2'), content: money(owed?.fullPayment) },
  { label: t('account.title_checkBox_1'), content: money(owed?.minPayment) },
  { label: t('cards.due'), content: owed?.fullPayment ? owed.nextBillingDate : undefined },
  { label: t('view_account_card.link_account'), content: accountText(card.rbsNumber) },
  { label: t('overdraft.fromOnlineSaving.expireDate'), content: expiryOf(card.cardExpiredDate) },
];

const styles = StyleSheet.create({
  head: { paddingTop: scaled(16), backgroundColor: Colors.white },
  facts: { alignItems: 'center', paddingTop: scaled(12), paddingBottom: scaled(16), gap: scaled(2) },
  name: { marginHorizontal: scaled(24), fontSize: 16, fontWeight: 'bold', textAlign: 'center' },
  caption: { fontSize: 14, color: Colors.quiet },
  amount: { fontSize: 28, fontWeight: 'bold', color: Colors.brand },
  details: { gap: scaled(12), paddingBottom: scaled(32) },
  lock: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(16),
    padding: scaled(16),
    borderRadius: Corners.card,
    backgroundColor: Colors.white,
  },
  lockTexts: { flex: 1, gap: scaled(2) },
  lockTitle: { fontSize: 16, fontWeight: '600' },
  hint: { fontSize: 14, lineHeight: scaled(19), color: Colors.faint },
  row: { flex: 1, backgroundColor: Colors.white },
  none: { alignItems: 'center', padding: scaled(24), backgroundColor: Colors.white },
});
