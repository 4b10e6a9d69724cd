import { useState } from 'react';
import { usePause } from '#/components/hooks/usePause';
import type { Failure } from '#/core/api/types';
import { useAsk } from '#/core/ask';
import { callSupport } from '#/core/hotline';
import { pop, push } from '#/core/navigation';
import { storeService } from '#/core/storage/storeService';
import { type TextKey, t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { AuthTransactionService } from '#/flows/verification/client';
import { callBank, findBranch, tellWays } from './notices';
import { preApproveOperations } from './state/preApprove';
import { useCardAccounts } from './useCardAccounts';

/** Why a customer can have no credit card, and what there is to do beside calling the bank. */
type OpenCardErrorEntry = { content: TextKey; onCancel?: typeof findBranch; onClose?: () => void };

const content = <Name extends string>(name: Name) => `pre_approve.open_card_online_menu.error.${name}.content` as const;

const ErrorOpenCardOnlineMenuObject = {
  errorNotActiveAccount: { content: content('not_active_account'), onClose: pop },
  errorCifNotInList: { content: content('cif_not_in_list'), onCancel: findBranch },
  errorCifHadCredit: { content: content('cif_had_credit'), onCancel: findBranch },
  errorLimit: { content: content('errorLimit'), onClose: pop },
} satisfies Record<string, OpenCardErrorEntry>;

type ErrorKey = keyof typeof ErrorOpenCardOnlineMenuObject;

/** The bank's own codes for them. */
const ERROR_CODES = new Map<string, ErrorKey>([
  ['CARD-0106', 'errorNotActiveAccount'],
  ['CARD-0107', 'errorCifNotInList'],
  ['CARD-0108', 'errorCifHadCredit'],
  ['CARD-0110', 'errorLimit'],
]);

function tell(key: ErrorKey) {
  const { content, onCancel, onClose }: OpenCardErrorEntry = ErrorOpenCardOnlineMenuObject[key];
  tellWays(
    t('pre_approve.open_card_online_menu.error_title'),
    t(content),
    [{ ...callBank, go: callSupport }, onCancel],
    onClose,
  );
}

function handleCreditCardOpeningError({ code, answered, message }: Failure) {
  const key = ERROR_CODES.get(code);
  if (key) tell(key);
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
  const pause = usePause();
  const [isCheckingPreApproved, setChecking] = useState(false);

  const checkCreditCardIssuance = async () => {
    const usable = accounts.length ? accounts : await load();
    if (!usable) return;
    if (!usable.length) return tell('errorNotActiveAccount');
    const opening = await ask(preApproveOperations.getCreditCardOpening({ isCardApproval: false }), {
      repeatable: true,
      tellsRefusal: true,
    });
    if (opening.ok) return true;
    handleCreditCardOpeningError(opening.failure);
  };
  const checkNfcAndSoftToken = async () => {
    const has = await handleCheckNfcAndSoftToken();
    // The customer may look at another page by now.
    await pause(0);
    if (!has) Utils.toast(t('application.interrupted'));
    return has;
  };
  const onOpenCreditPress = async () => {
    setChecking(true);
    const has = (await checkCreditCardIssuance()) && (await checkNfcAndSoftToken());
    setChecking(false);
    if (!has) return;
    if (has.hasNfc && has.hasSoftToken) push('NoteScreen');
    else push('CheckSoftTokenAndNFC', has);
  };
  return { isCheckingPreApproved, onOpenCreditPress };
}
