/*
 * Decides what happens when a customer presses a card for Google Pay. choose asks the phone's
 * wallet for the card's status, wayOf turns the answer into a function that navigates or shows a
 * message, and choose runs that function once busy is cleared. A card already in the wallet goes
 * to the success screen, a waiting VISA card is activated at once, and others are woken first if
 * need be and then go to DetailAddCard. The helpers for success, failure and reloading are
 * exported for other code that adds cards.
 */
import { useState } from 'react';
import { usePause } from '#/components/hooks/usePause';
import { popToPop, push } from '#/core/navigation';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { accountOperations } from '#/features/accounts/state/account';
import { CardProcessingStage } from '#/features/cards/codes/cardDetail';
import type { WalletCard } from './applePay';
import { checkCardStatusGooglePay, D1ActiveCardGgPay } from './googlePay';
import { useChangeCardStatusVerify } from './useChangeCardStatusVerify';

/**
 * Also serves as a result of wayOf, which returns it uncalled so that the toast appears after busy
 * has been cleared.
 */
export const tellNotAdded = () => Utils.toast(t('google_pay.message_error_add_card'));

/** The phone pays with the card from now on. */
export function showInGooglePay(card: WalletCard) {
  // Must come before the push: a pop after it would act on the success screen that has just been
  // opened.
  popToPop();
  push('AddCardGooglePaySuccess', { card });
}
/**
 * Runs getListCardAddGgPay, which is not the operation behind ListCardAddWallet; that one is
 * getListCardGgPay. The dispatch result is returned, so a caller can wait for it, though activate
 * does not.
 */
export const reloadGooglePay = () => dispatch(accountOperations.getListCardAddGgPay());

/** What a press on a card does: by what the phone's wallet says of it, and then by the card's own state. */
export function useGooglePayCard({ isDetail }: { isDetail?: boolean } = {}) {
  // Covers the time from the press until the next step is known. The later second-factor challenge
  // has its own flag, waking.
  const [busy, setBusy] = useState(false);
  const [offerToWake, waking] = useChangeCardStatusVerify();
  const pause = usePause();

  // Finishes a card that the wallet holds but has not verified. It returns the navigation instead
  // of doing it, so that choose keeps control of when the screen changes. If D1ActiveCardGgPay
  // rejects, neither the reload nor the success screen follows, and the catch in wayOf turns the
  // failure into the toast.
  const activate = async (card: WalletCard) => {
    await D1ActiveCardGgPay(card);
    reloadGooglePay();
    return () => showInGooglePay(card);
  };
  // Resolves to a function in each case and leaves calling it to choose. Activation is the
  // exception in that its real work is done here, while the customer still sees busy.
  const wayOf = async (card: WalletCard) => {
    // The wallet is asked at each press, as the card may have been added or removed since the list
    // was loaded.
    const status = (await checkCardStatusGooglePay(card))?.status;
    // A missing result and a result without a status are treated alike: nothing is known of the
    // card, so it is not opened for adding.
    if (!status) return tellNotAdded;
    // Pushed directly and not through showInGooglePay, so the screens below stay and the customer
    // can go back to choose another card.
    if (status === CardProcessingStage.DIGITIZED) return () => push('AddCardGooglePaySuccess', { card });
    // Both conditions must hold. A PENDING_IDV card with productType VISA is activated here; a
    // PENDING_IDV card of another type falls through and is treated like one that still has to be
    // added.
    if (status === CardProcessingStage.PENDING_IDV && card.productType === 'VISA')
      return activate(card).catch(() => tellNotAdded);
    // offerToWake shows its notice and returns true for a card that is locked or inactive, and the
    // way on then leads through VerifyActiveCard. False means that the card is awake, so
    // DetailAddCard opens at once. The call sits inside the returned function because it already
    // puts a notice on the screen.
    return () => {
      if (!offerToWake(card, { isGooglePay: true, isDetail })) push('DetailAddCard', { creditItem: card });
    };
  };
  // The order matters: find the way, pause, clear busy, then go. Navigating earlier would open the
  // next screen while this one still counts as busy.
  const choose = async (card: WalletCard) => {
    setBusy(true);
    const go = await wayOf(card);
    // Stands between the wallet's answer and any visible effect, so clearing busy and moving on
    // both depend on this pause resolving.
    await pause(0);
    setBusy(false);
    go();
  };
  // By the time the customer accepts the offer to wake a card, choose has ended and busy is false
  // again. waking keeps the caller's screen busy during the challenge that follows.
  return [choose, busy || waking] as const;
}
