/*
 * Lists the customer's cards in a credit and a debit group, below entries for paying a card,
 * ordering one online and opening the lending app. Cards and accounts are read from the store, and
 * each is paired with a load that tells whether the list can be relied on yet. Actions that need
 * one of these lists go through useOnceLoaded, whose callbacks handle both data and failure.
 * Linking a card to another account takes four steps in order: choose the card, pick the account,
 * pass the card challenge, then confirm on the verification screen.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { EventTracker } from '#/analytics/EventTracker';
import { AccountGroupCard } from '#/components/accounts/AccountGroupCard';
import { SourceAccountField } from '#/components/accounts/SourceAccountSheet';
import { Loader } from '#/components/basics/Loading';
import { useVisit } from '#/components/hooks/useVisit';
import { MenuItem } from '#/components/lists/MenuItem';
import { EmptyState } from '#/components/messages/EmptyState';
import { Loaded } from '#/components/messages/Loaded';
import { Page } from '#/components/pages/Page';
import { reasonIn } from '#/core/answers';
import { reInitPrefixDeeplink } from '#/core/deepLinks/pending';
import { usePendingLink } from '#/core/deepLinks/usePendingLink';
import { keptIn, useLoad, useLookup } from '#/core/load';
import { push, resetTo } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { common, Utils } from '#/core/utils';
import { accountOperations } from '#/features/accounts/state/account';
import type { PaymentAccount } from '#/features/accounts/state/records';
import { WalletBanner } from '#/features/wallets/WalletBanner';
import { useLendingApp } from '#/flows/useLendingApp';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { type CreditItem, cardRow, isLinkable, isPexaro, listCards } from '../card';
import type { CardsRoutes } from '../routes';
import { useCardChallenge } from '../useCardChallenge';
import { useOnceLoaded } from '../useOnceLoaded';

type Props = ScreenProps<CardsRoutes['CreditScreen']>;

/** All cards of the customer, and the services around them. */
export default function CreditScreen({ route }: Props) {
  // The screen can be opened without params; all three values are then undefined, which means no
  // card to open at once and the usual way back.
  const { isSwitch, itemCard, fromOpenAccount } = route.params ?? {};
  const cardList = useSelector(({ account }) => account.cardList);
  const accounts = useSelector(({ account }) => account.accountPayment);
  const [linked, setLinked] = useState<CreditItem>();
  const [refreshing, setRefreshing] = useState(false);
  const cards = useLoad(listCards);
  const known = keptIn(cardList, cards);
  // The lookup gets a key only while the store has no accounts, so accounts that are already there
  // serve as they are.
  const sources = keptIn(accounts, useLookup(accounts.length ? undefined : '', accountOperations.getAcountList));
  const [challenge, challenging] = useCardChallenge();
  const [openLendingApp, opening] = useLendingApp();
  const picker = useRef<{ show: () => void }>(null);

  const rows = cardList.map((card) => cardRow(card, accounts));
  const credit = rows.filter(({ cardType }) => cardType === 'C');
  // A card that isPexaro accepts belongs here whatever its cardType. A card of neither type that
  // it does not accept appears in no group.
  const debit = rows.filter((card) => card.cardType === 'D' || isPexaro(card));

  // Pulling down reloads the cards only; the accounts stay as they were.
  const refresh = async () => {
    setRefreshing(true);
    await cards.retry();
    setRefreshing(false);
  };
  // fromOpenAccount is handed on, so going back from the card's own screen leads to MainScreen
  // too.
  const open = (creditItem: CreditItem) => push('CreditAcountScreen', { creditItem, fromOpenAccount });
  useEffect(() => {
    EventTracker.log('cardservice_credit_screenview');
  }, []);
  // Needs both isSwitch and itemCard: the visit then goes straight on to that card, with this list
  // left beneath it.
  useVisit(route.key, () => isSwitch && itemCard && open(itemCard));
  // Sent on each focus, also on coming back from a card, while the event above goes out once per
  // mount. The empty dependency list keeps renders from sending it again.
  useFocusEffect(
    useCallback(() => {
      AppsflyerTracker.logScreenViewEvent('CREDIT_PAYMENT_SCREENVIEW_CARD_SERVICES', { screen_name: 'card_services' });
    }, []),
  );
  // Both flows end at the same screen, but only CCRegister calls reInitPrefixDeeplink, and does so
  // before the push. Other flows are ignored here.
  usePendingLink(({ deeplinkFlow }) => {
    if (deeplinkFlow === 'CCRegister') reInitPrefixDeeplink();
    if (deeplinkFlow === 'CCRegister' || deeplinkFlow === 'CardOpen') push('OpenOnlineCardScreen');
  });

  const [pickAccount, listing] = useOnceLoaded(sources, () =>
    sources.data ? picker.current?.show() : Utils.toast(reasonIn(sources.failure) ?? t('application.interrupted')),
  );
  // The card is remembered before the sheet opens, because the sheet marks its present account as
  // the default and link() needs to know which card the choice is for. For a title that
  // checkSubCard matches, nothing happens.
  const chooseAccount = (card: CreditItem) => {
    if (common.checkSubCard(card.title)) return;
    setLinked(card);
    pickAccount();
  };
  const link = (accountCache: PaymentAccount) => {
    // Picking the account that the card is already linked to ends here, so no challenge is asked
    // for a change that changes nothing.
    if (!linked || accountCache.acctNo === linked.rbsNumber) return;
    void challenge((verifyCard) =>
      push('VerifyViewCard', { verifyCard, isAccount: true, dataInfoCard: linked, accountCache }),
    );
  };
  const [findOwn, finding] = useOnceLoaded(known, () => {
    // The first credit card is offered for payment, or else the first debit row that isPexaro
    // accepts. With neither, creditItem is undefined. If the cards could not be loaded, the
    // customer may try again through this same function or go on without a card and type a number.
    if (known.data) return push('CardService', { creditItem: credit[0] ?? debit.find(isPexaro) });
    Utils.showActionAlert({
      message: reasonIn(known.failure) ?? t('cards.not_loaded'),
      actionTex1: t('application.try_again'),
      action1: findOwn,
      subActionTex1: t('product.input_card_number'),
      subAction1: () => push('CardService'),
    });
  });
  const repay = () => {
    AppsflyerTracker.logGestureEvent('CREDIT_PAYMENT_CARD_SERVICES_TAP_BUTTON_PAYMENT_CREDIT_CARD', {
      screen_name: 'card_services',
    });
    findOwn();
  };
  const openOnline = () => {
    EventTracker.log('cardservice_cc_onboard_tap');
    push('OpenOnlineCardScreen');
  };
  // The amount of the credit group is the largest available balance, not the sum: balances of
  // 5,000,000 and 2,000,000 show 5,000,000. The group is drawn only with at least one card, since
  // Math.max of nothing is -Infinity. While finding is true the inline load state is hidden, as
  // the Loader already shows the wait.
  return (
    <Page
      ground
      title={t('account.title_credit_screen')}
      onBack={fromOpenAccount ? () => resetTo('MainScreen') : undefined}
    >
      <ScrollView
        contentContainerStyle={styles.content}
        refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} tintColor={Colors.brand} />}
      >
        <View>
          <MenuItem text={t('account.title_payment_card')} icon="account_thanhtoan2" onPress={repay} />
          <MenuItem text={t('account.open_online_card_screen')} icon="account_dvthe" onPress={openOnline} />
          <MenuItem text={t('product.dravo')} icon="product_loan" onPress={openLendingApp} />
          <WalletBanner />
        </View>
        {!finding && (
          <Loaded
            from={known}
            failed={t('cards.not_loaded')}
            empty={
              <View style={styles.none}>
                <EmptyState text={t('cards.none')} />
              </View>
            }
          />
        )}
        {credit.length > 0 && (
          <AccountGroupCard
            expand
            iconName="icon-dv-the"
            title={t('account.title_credit')}
            currencyCode="VND"
            amount={Math.max(...credit.map(({ availableBalance }) => Number(availableBalance)))}
            data={credit}
            onItemPress={(index) => {
              AppsflyerTracker.logGestureEvent('CREDIT_PAYMENT_CARD_SERVICES_TAP_BUTTON_ITEM_CREDIT_CARD', {
                screen_name: 'card_services',
              });
              // The group is given this same array as its data, so the index cannot miss as long
              // as both stay in the same order.
              open(credit[index]!);
            }}
          />
        )}
        {debit.length > 0 && (
          <AccountGroupCard
            expand
            hidePayment
            iconName="icon-dv-the"
            title={t('account.title_pexrao_card')}
            data={debit}
            onItemPress={(index) => open(debit[index]!)}
            onChooseAccount={chooseAccount}
          />
        )}
      </ScrollView>
      <SourceAccountField
        ref={picker}
        data={accounts.filter(isLinkable)}
        defaultValue={linked?.rbsNumber ?? undefined}
        onSelect={link}
      />
      <Loader modalVisible={challenging || opening || finding || listing} />
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { gap: scaled(12), padding: scaled(12), paddingBottom: scaled(32) },
  none: { alignItems: 'center', padding: scaled(24) },
});
