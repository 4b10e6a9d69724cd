import type { Body, Outcome } from '#/core/api/types';
import { askBank } from '#/core/ask';
import { t } from '#/core/translator';
import { endOf as paymentEndOf } from '#/flows/verification/usePayment';
import type { Filed } from '../records';
import { isDeclined, ttrOperations } from '../state';

type Sending = { token: string; outcome: Promise<Outcome<Filed | null>> };
let last: Sending | undefined;

/**
 * Sends the order that a verification was for. However often its result is drawn, also after a lock, the order goes out
 * once and the same outcome is shown. What has never left the phone goes out `anew` when the customer asks for it, and not
 * by itself when they come back.
 */
export function sendOrder(token: string, body: Body, anew = false) {
  if (anew || last?.token !== token) {
    // The result speaks for itself: a message that asks to try again would undo what it says.
    const unheard = [t('ttr.qzb_processing'), t('ttr.not_retry_transfer'), t('ttr.qzb_processing_note')].join('. ');
    const options = { tellsTimeout: true, tellsRefusal: true, unheard };
    last = { token, outcome: askBank(ttrOperations.createDocumentV2(body), options) };
  }
  return last.outcome;
}

export type Ended = 'sent' | 'processing' | 'declined' | 'refused' | 'unsent';

/** Only a clear no is one; whatever else did not arrive may have been carried out. */
export function endOf(outcome: Outcome<Filed | null>): Ended {
  if (!outcome.ok && outcome.failure.unsent) return 'unsent';
  if (outcome.ok && isDeclined(outcome.data)) return 'declined';
  if (outcome.ok && outcome.data?.isProcessing) return 'processing';
  const { end } = paymentEndOf(outcome, { proof: Boolean });
  if (end === 'done') return 'sent';
  return end === 'refused' || end === 'refusedCode' ? 'refused' : 'processing';
}
