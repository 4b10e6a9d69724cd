import { noIn } from '#/core/answers';
import type { Outcome } from '#/core/api/types';
import { type Away, type AwayEnd, tellAway, useHold } from '#/core/hold';
import { t } from '#/core/translator';
import { endOf as paymentEndOf } from '#/flows/verification/usePayment';
import type { Filed } from '../records';
import type { VerifyParams } from '../routes';
import { isDeclined, ttrOperations } from '../state';

type Filing = Outcome<Filed | null>;
let last: { token: string; outcome: Promise<Filing> } | undefined;

/**
 * Sends the order that a verification was for. However often its result is drawn, also after a lock, the order goes out
 * once and the same outcome is shown. What has never left the phone goes out `anew` when the customer asks for it, and not
 * by itself when they come back.
 */
export function sendOrder(token: string, send: (heard: (outcome: Filing) => void) => void, anew = false) {
  if (anew || last?.token !== token) last = { token, outcome: new Promise(send) };
  return last.outcome;
}

export type Ended = 'sent' | 'processing' | 'declined' | 'refused' | 'unsent';

/** Only a clear no is one; whatever else did not arrive may have been carried out. */
export function endOf(outcome: Filing): Ended {
  if (!outcome.ok && outcome.failure.unsent) return 'unsent';
  if (outcome.ok && isDeclined(outcome.data)) return 'declined';
  if (outcome.ok && outcome.data?.isProcessing) return 'processing';
  const { end } = paymentEndOf(outcome, { proof: Boolean });
  if (end === 'done') return 'sent';
  return end === 'refused' || end === 'refusedCode' ? 'refused' : 'processing';
}

const inOrders = (...said: string[]) => [...said, t('ttr.qzb_processing_note')].join('. ');

/** What the result would have said, for whom a lock has taken it from. */
const away = (): Away => ({
  done: inOrders(t('ttr.transfer_success')),
  refused: t('vefiry.not_paid'),
  unknown: inOrders(t('ttr.qzb_processing'), t('ttr.not_retry_transfer')),
});

function endAway(outcome: Filing): AwayEnd {
  const end = endOf(outcome);
  if (end === 'sent') return ['done'];
  if (end === 'processing') return ['unknown'];
  return ['refused', outcome.ok ? noIn({ message: outcome.data?.message }) : outcome.failure];
}

/** For the page that shows what has become of the order. */
export function useOrder({ tokenResponse, bodyGW }: VerifyParams) {
  const { send } = useHold();
  const out = async (heard: (outcome: Filing) => void) => {
    const order = ttrOperations.createDocumentV2(bodyGW);
    const outcome = await send(order, away(), endAway, { tellsRefusal: true, heard });
    // The session has ended with this answer. The sign-in that comes now would take the page away unread.
    if (!outcome.ok && outcome.failure.status === '401') tellAway(away(), ...endAway(outcome));
  };
  return (anew?: boolean) => sendOrder(tokenResponse.tokenTransaction ?? '', out, anew);
}
