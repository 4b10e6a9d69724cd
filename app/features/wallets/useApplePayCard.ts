import { useState } from 'react';
import { usePause } from '#/components/hooks/usePause';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { useHandedOn } from '#/core/useEvent';
import { Utils } from '#/core/utils';
import { ApplePayCardDetailsServices, IN_WALLET } from './ApplePayCardDetailsServices';
import type { WalletCard } from './applePay';
import { useChangeCardStatusVerify } from './useChangeCardStatusVerify';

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
  const pause = usePause();

  const woken = useHandedOn('woken', (cardId: string) => void choose(cardId));
  const choose = async (cardId: string) => {
    setChecking(true);
    // A card can have left the wallet, or have been verified there, since the wallet was asked last.
    const {
      applePayCard: card,
      sdkStatus = '',
      sdkPendingDeviceName,
    } = (await ApplePayCardDetailsServices.of(cardId).fetchWithoutCache()) ?? {};
    // Whoever has turned to another card meanwhile is not called back.
    await pause(0);
    setChecking(false);
    if (!card) return Utils.toast(t('common_apple_pay.common_error'));
    if (sdkStatus === IN_WALLET) return openAdded(card);
    if (offerToWake(card, { onChangeCardStatusSuccess: () => woken(cardId) })) return;
    const waits = WAITING[sdkStatus];
    if (!waits) return open(card);
    Utils.showActionAlert({
      message: t(`${area}.${waits}.content`, { deviceName: sdkPendingDeviceName || t('wallets.other_device') }),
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
