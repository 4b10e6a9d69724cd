/*
 * Ends a card order that began with a cash withdrawal by QR code. The page has two faces, chosen
 * by isActivated: a working card leads on to the withdrawal, any other is offered for activation
 * first.
 */
import { popToPop, push, resetTo } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { useActivation } from '#/features/cards/useCardChallenge';
import { NewCardPage } from '../components/NewCardPage';
import type { CardOpeningRoutes } from '../routes';
import { useNewCard } from '../useNewCard';

/** The customer still stands before the ATM, and goes on with its code as soon as the card works. */
export default function CashCardOpened({ route }: ScreenProps<CardOpeningRoutes['CreateCardSuccess']>) {
  const { order, completeCard } = route.params;
  // The code travels with the order from the earlier screens and is handed on unchanged to the
  // withdrawal.
  const { qrCode = '' } = order;
  const { card, isActivated, loading } = useNewCard(completeCard);
  const [activate, activating] = useActivation();
  const withdraw = () => {
    // The finished order screens are left before the next one is pushed, so going back from there
    // does not run through them again.
    popToPop();
    push('CashByQr', { qrCode });
  };
  const showCard = () => {
    popToPop();
    if (card) push('CreditAcountScreen', { creditItem: card });
    else push('CreditScreen');
  };
  return isActivated ? (
    <NewCardPage
      order={order}
      message={t('cash_by_qr.success_01')}
      main={{ text: t('cash_by_qr.continue_cash'), onPress: withdraw }}
      other={{ text: t('card_credit.detail_card'), loading, onPress: showCard }}
    />
  ) : (
    <NewCardPage
      order={order}
      message={t('cash_by_qr.success_02')}
      main={{
        text: t('account.card_payment.active_card'),
        loading: loading || activating,
        // Activation needs a card to work on. If none was found, the button opens the card list
        // instead of doing nothing.
        onPress: () => (card ? activate(card) : showCard()),
      }}
      other={{ text: t('card_debit.back_home_debit_card'), onPress: () => resetTo('MainScreen') }}
    />
  );
}
