import { Translator } from '#/core/translator';
import { Utils } from '#/core/utils';
import { accountOperations } from '#/features/accounts/state/account';
import { handleApplePayAfterChangeCardStatus } from '#/features/wallets/ApplePayCardDetailsServices';
import { type CreditItem, reloadCards } from './card';
import { CARD_STATUS, LOCK_CARD_REASONS } from './codes/cardDetail';
import type { Proof } from './components/CardProof';

/** What shows a card follows its new state, and so does the phone's wallet. */
export function statusChanged({ cardId }: CreditItem) {
  handleApplePayAfterChangeCardStatus(cardId);
  return reloadCards();
}

/** Asks for a new state of a card. A risk is a lock like any other, with a reason of its own. */
export function changeStatus(
  { cardId, contractNumber }: CreditItem,
  proof: Proof,
  status: string = CARD_STATUS.LOCK_BY_USER,
  reason?: string,
) {
  if (status === CARD_STATUS.UNLOCK) {
    const { sessionId, otpInput } = proof;
    return accountOperations.cardChangeStatus({ contractNumber, status, sessionId, otpInput, cardIdEncode: cardId });
  }
  const risky = reason === CARD_STATUS.LOCK_BY_RISK;
  const { CHANGE_STATUS_FROM_MOBILE_APP, CHANGE_STATUS_FROM_MOBILE_APP_FOR_RISK } = LOCK_CARD_REASONS;
  return accountOperations.cardChangeStatus({
    ...proof,
    cardId,
    status: risky ? CARD_STATUS.LOCK_BY_USER : status,
    reason: risky ? CHANGE_STATUS_FROM_MOBILE_APP_FOR_RISK : CHANGE_STATUS_FROM_MOBILE_APP,
    language: Utils.convertLanguage(Translator.currentLocale()),
  });
}
