/*
 * Shows the outcome of a card order and offers two ways on: to the new card or back home.
 * useNewCard looks for the card, and resultOf turns the order and the activation state into the
 * message, the button text and the target screen. Taps and the visit are reported only for
 * pre-approved cards.
 */
import { useVisit } from '#/components/hooks/useVisit';
import { popToPop, push, resetTo } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { CardWallet } from '#/features/wallets/CardWallet';
import { NewCardPage } from '../components/NewCardPage';
import { issuanceEvents, useIssuanceView } from '../issuanceEvents';
import { resultOf } from '../opened';
import type { CardOpeningRoutes } from '../routes';
import { useNewCard } from '../useNewCard';

/** How every order of a card ends. */
export default function CardOpened({ route }: ScreenProps<CardOpeningRoutes['SuccessCardOpenDebit']>) {
  const { order, completeCard } = route.params;
  const { flow, credit, fromOpenAccount } = order;
  // The card can be absent, so showCard has a branch for that; the main button shows `loading`
  // meanwhile.
  const { card, isActivated, loading } = useNewCard(completeCard);
  const { message, button, leadsTo } = resultOf(order, isActivated);
  const isGranted = flow === 'preApproved';
  useIssuanceView(route.name);
  useVisit(route.key, () => isGranted && issuanceEvents.opened(order));

  const tellTap = (text: string, target: string) =>
    isGranted && issuanceEvents.tapped('cardservice_cc_open_credit_card_success_tap', text, target);
  const goHome = () => {
    tellTap(t('card_debit.back_home_debit_card'), 'HomeScreen');
    resetTo('MainScreen');
  };
  // Without a card the list opens. Another target than the list gets the card itself. When the
  // target is the list, the card goes along for switching on unless it is physical; an order
  // without credit details counts as not physical.
  const showCard = () => {
    tellTap(button, leadsTo);
    popToPop();
    // The customer finds it in the list in a moment.
    if (!card) push('CreditScreen', { fromOpenAccount });
    else if (leadsTo !== 'CreditScreen') push(leadsTo, { creditItem: card, fromOpenAccount });
    else
      push('CreditScreen', { fromOpenAccount, ...(credit?.form !== 'physical' && { isSwitch: true, itemCard: card }) });
  };
  return (
    <NewCardPage
      order={order}
      message={message}
      main={{ text: button, loading, onPress: showCard }}
      other={{ text: t('card_debit.back_home_debit_card'), onPress: goHome }}
    >
      {card && isActivated && !credit && <CardWallet cardId={card.cardId} />}
    </NewCardPage>
  );
}
