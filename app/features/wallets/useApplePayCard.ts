import { useState } from 'react';
import { getScreenName, push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { ApplePayCardDetailsServices, IN_WALLET } from './ApplePayCardDetailsServices';
import type { WalletCard } from './applePay';
import { useChangeCardStatusVerify } from './useChangeCardStatusVerify';
import { useIsOpen } from './useIsOpen';

const area = 'valid_card_list_for_apple_pay.error';
const tellInWallet = () =>
  Utils.showActionAlert({
    message: t(`${area}.digitized.content`),
    actionTex1: t(`${area}.digitized.nextTitle`),
    showAction2: false,
  });

const WAITING: Partial<Record<string, 'pending_local' | 'pending_remote'>> = {
  pendingIDVLocal: 'pending_local',
  pendingIDVRemote: 'pending_remote',
};

type From = {
  /** Where a card leads that can be added. */
  open: (card: WalletCard) => void;
  /** Where one leads that this phone pays with already; without it the customer is told so. */
  openAdded?: (card: WalletCard) => void;
};

/** What a press on a card does, decided anew each time: by the bank's list and by what the phone's wallet says. */
export function useApplePayCard({ open, openAdded = tellInWallet }: From) {
  const [checking, setChecking] = useState(false);
  const [offerToWake, waking] = useChangeCardStatusVerify();
  const isOpen = useIsOpen();

  const choose = async (cardId: string) => {
    const place = getScreenName();
    setChecking(true);
    const {
      applePayCard: card,
      sdkStatus = '',
      sdkPendingDeviceName: deviceName = '',
    } = (await ApplePayCardDetailsServices.of(cardId).fetchWithCache()) ?? {};
    setChecking(false);
    // Whoever has gone elsewhere meanwhile, or turned to another card, is not called back.
    if (!isOpen() || getScreenName() !== place) return;
    if (!card) return Utils.toast(t('common_apple_pay.common_error'));
    if (sdkStatus === IN_WALLET) return openAdded(card);
    if (offerToWake(card, { onChangeCardStatusSuccess: () => void choose(cardId) })) return;
    const waits = WAITING[sdkStatus];
    if (!waits) return open(card);
    Utils.showActionAlert({
      message: t(`${area}.${waits}.content`, { deviceName }),
      actionTex1: t(`${area}.${waits}.nextTitle`),
      action1: () => open(card),
    });
  };
  return [choose, checking || waking] as const;
}

/** From the card's own page, and from wherever one card stands alone. */
export const fromCard: From = {
  open: (card) => push('IntroduceApplePay', { card }),
  openAdded: (card) => push('AddCardSuccess', { card }),
};
