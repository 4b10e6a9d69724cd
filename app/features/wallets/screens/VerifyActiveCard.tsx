/*
 * Unlocks or activates a card by a second factor, for Apple Pay and Google Pay alike.
 * useChangeCardStatusVerify opens it with the card, the challenge already begun, and what is to
 * follow. Confirmation gathers the proof and sends the request built here; changed refreshes the
 * lists that show the card, and goOn takes the customer further. The two wallets part ways in both
 * of these: Apple Pay returns through a callback, Google Pay pushes its next screen from here.
 */
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch } from '#/core/store';
import { Translator, t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { accountOperations } from '#/features/accounts/state/account';
import { reloadCards } from '#/features/cards/card';
import { handleApplePayAfterChangeCardStatus } from '../ApplePayCardDetailsServices';
import { getCardStatusConfigs, woken } from '../cardList';
import { Confirmation } from '../components/Confirmation';
import type { WalletsRoutes } from '../routes';

/**
 * Sent both as the new status and as the reason for the change, whether the card was locked or
 * new.
 */
const AWAKE = 'Card OK';
/**
 * The same text prefix as in useChangeCardStatusVerify, so the subtitle repeats the words of the
 * button in its first notice, such as "Unlock the card", followed by the product name.
 */
const area = 'valid_card_list_for_apple_pay';

/** Where the customer proves that a locked or new card is to work, so that it can go into the wallet. */
export default function VerifyActiveCard({ route }: ScreenProps<WalletsRoutes['VerifyActiveCard']>) {
  // The rest, then, holds what changeCardStatus spread into the route: isGooglePay and isDetail
  // for Google Pay, or onChangeCardStatusSuccess for Apple Pay. It stays one object so that a
  // check of isGooglePay also tells TypeScript which of the other fields exist.
  const { creditItem, verifyCard, ...then } = route.params;
  // Taken from the card as it was before the change. It chooses the words alone, as the request is
  // the same in both cases; a card with any other code, or none, gets the words for activation.
  const isLocked = getCardStatusConfigs(creditItem)?.nextErrorCode === 'CARD_LOCKED';
  // One text for two uses: Confirmation receives it among its words, and goOn shows it as a toast.
  const done = t(isLocked ? 'cards.unlocked' : 'cards.activated');
  // Refreshes what is shown of the card elsewhere. It is kept apart from goOn, so that renewing
  // the lists does not depend on moving to another screen.
  const changed = () => {
    // Not awaited: the general card list is renewed in the background for both wallets, and the
    // customer does not wait for it.
    void reloadCards();
    // Google Pay renews the same list that ListCardAddWallet loads; Apple Pay has its own handler,
    // which needs just the id.
    if (then.isGooglePay) dispatch(accountOperations.getListCardGgPay());
    else handleApplePayAfterChangeCardStatus(creditItem.cardId);
  };
  // The toast comes first because both ways out of here lead to another step.
  const goOn = () => {
    Utils.toast(done);
    // For Apple Pay the callback given by useApplePayCard runs choose again with the same cardId,
    // so the card and its wallet status are fetched afresh before anything opens. That is why no
    // updated card is passed here.
    if (!then.isGooglePay) return then.onChangeCardStatusSuccess();
    // creditItem still carries the state it had when this screen opened. The next screens get the
    // result of woken instead, or they would receive a card that still counts as locked or
    // inactive.
    const card = woken(creditItem);
    // isDetail comes from the caller of useGooglePayCard. With it the customer passes through the
    // introduction, marked by cardDetail; without it they go straight to adding the card.
    if (then.isDetail) push('IntroGooglePay', { creditItem: card, cardDetail: true });
    else push('DetailAddCard', { creditItem: card });
  };
  // The proof is spread first, so the fields named after it win if both hold the same key. The
  // card is identified by cardId alone, and the language is the app's current locale in the form
  // that convertLanguage gives.
  return (
    <Confirmation
      verifyCard={verifyCard}
      request={(proof) =>
        accountOperations.activeCardApplePayFlow({
          ...proof,
          status: AWAKE,
          reason: AWAKE,
          cardId: creditItem.cardId,
          language: Utils.convertLanguage(Translator.currentLocale()),
        })
      }
      subTitle={`${t(isLocked ? `${area}.card_locked_next_btn` : `${area}.inactive_card_next_btn`)}: ${creditItem.productName}`}
      words={{ refused: t(isLocked ? 'wallets.not_unlocked' : 'wallets.not_activated'), done }}
      open={{
        at: 'cards',
        unknown: `${t('outcome.change_accepted')}. ${t('wallets.see_in_list')}`,
      }}
      changed={changed}
      done={goOn}
    />
  );
}
