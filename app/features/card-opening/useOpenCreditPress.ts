import { useState } from 'react';
import type { Failure } from '#/core/api/types';
import { useAsk } from '#/core/ask';
import { getScreenName, pop, push } from '#/core/navigation';
import { storeService } from '#/core/storage/storeService';
import { type TextKey, t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { AuthTransactionService } from '#/features/auth/verification/client';
import { callBank, findBranch, tellWays } from './notices';
import { preApproveOperations } from './state/preApprove';
import { useCardAccounts } from './useCardAccounts';

type Reason = { text: TextKey; hasBranch?: true; leaves?: true };
const NO_ACCOUNT: Reason = { text: 'pre_approve.open_card_online_menu.error.not_active_account.content', leaves: true };

/** Why the bank grants no credit card, by its own codes. */
const REASONS: Record<string, Reason | undefined> = {
  'CARD-0106': NO_ACCOUNT,
  'CARD-0107': { text: 'pre_approve.open_card_online_menu.error.cif_not_in_list.content', hasBranch: true },
  'CARD-0108': { text: 'pre_approve.open_card_online_menu.error.cif_had_credit.content', hasBranch: true },
  'CARD-0110': { text: 'pre_approve.open_card_online_menu.error.errorLimit.content', leaves: true },
};

const tell = ({ text, hasBranch, leaves }: Reason) =>
  tellWays(
    t('pre_approve.open_card_online_menu.error_title'),
    t(text),
    [callBank, hasBranch && findBranch],
    leaves && pop,
  );

function tellOpeningError({ code, answered, message }: Failure) {
  const reason = REASONS[code];
  if (reason) tell(reason);
  else if (answered) Utils.toast(message || t('application.interrupted'));
}

/** What a credit card that is signed on the phone needs: the chip of the identity card, read before, and a soft token. */
export async function handleCheckNfcAndSoftToken() {
  const [status, key] = await Promise.all([
    AuthTransactionService.checkBiometricsStatus().catch(() => undefined),
    storeService.getSoftTokenKey().catch(() => undefined),
  ]);
  return status && { hasNfc: !!status.data?.collected, hasSoftToken: !!key?.privateKey };
}

/** The way to a credit card: whoever can have one, and has what it takes, goes on; the others learn what is missing. */
export function useOpenCreditPress() {
  const { accounts, load } = useCardAccounts();
  const [ask] = useAsk();
  const [isCheckingPreApproved, setChecking] = useState(false);

  const check = async () => {
    const usable = accounts.length ? accounts : await load();
    if (!usable) return;
    if (!usable.length) return tell(NO_ACCOUNT);
    const opening = await ask(preApproveOperations.getCreditCardOpening({ isCardApproval: false }), {
      repeatable: true,
      tellsRefusal: true,
    });
    if (!opening.ok) return tellOpeningError(opening.failure);
    const has = await handleCheckNfcAndSoftToken();
    if (!has) return Utils.toast(t('application.interrupted'));
    return has;
  };
  const onOpenCreditPress = async () => {
    const askedOn = getScreenName();
    setChecking(true);
    const has = await check();
    setChecking(false);
    // Whoever has gone elsewhere meanwhile is not called back.
    if (!has || getScreenName() !== askedOn) return;
    if (has.hasNfc && has.hasSoftToken) push('NoteScreen');
    else push('CheckSoftTokenAndNFC', has);
  };
  return { isCheckingPreApproved, onOpenCreditPress };
}
