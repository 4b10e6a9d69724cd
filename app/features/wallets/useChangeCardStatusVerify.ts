import { useRef } from 'react';
import { callSupport } from '#/core/hotline';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { useCardChallenge } from '#/features/cards/useCardChallenge';
import type { WalletCard } from './applePay';
import { getCardStatusConfigs } from './cardList';
import type { Woken } from './routes';

const area = 'valid_card_list_for_apple_pay';
const NOTICES = {
  CARD_LOCKED: [`${area}.card_locked_msg`, `${area}.card_locked_next_btn`],
  INACTIVE_CARD: [`${area}.inactive_card_msg`, `${area}.inactive_card_next_btn`],
} as const;
/** Once the bank has not let the customer begin. */
const FAILED = {
  CARD_LOCKED: `${area}.unlock_card_failed_msg`,
  INACTIVE_CARD: `${area}.active_card_failed_msg`,
} as const;

/** A card that sleeps goes into no wallet: the customer wakes it with a second factor and goes on from there. */
export function useChangeCardStatusVerify() {
  const [challenge, busy] = useCardChallenge();
  const failed = useRef(new Set<string>());

  const changeCardStatus = async (card: WalletCard, then: Woken) => {
    failed.current.add(card.cardId);
    await challenge((verifyCard) => {
      failed.current.delete(card.cardId);
      push('VerifyActiveCard', { creditItem: card, verifyCard, ...then });
    });
  };
  /** False for a card that is awake. */
  const offerToWake = (card: WalletCard, then: Woken) => {
    const code = getCardStatusConfigs(card)?.nextErrorCode;
    if (!code) return false;
    const [message, button] = NOTICES[code];
    const again = failed.current.has(card.cardId);
    Utils.showActionAlert({
      message: t(again ? FAILED[code] : message),
      actionTex1: t(again ? `${area}.try_again` : button),
      action1: () => void changeCardStatus(card, then),
      ...(again && { subActionTex1: t(`${area}.call_support`), subAction1: callSupport }),
    });
    return true;
  };
  return [offerToWake, busy] as const;
}
