import { useState } from 'react';
import { amountText } from '#/components/fields/AmountLabel';
import type { Failure } from '#/core/api/types';
import { popN } from '#/core/navigation';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { type Ends, useEnding } from '#/flows/verification/useEnding';
import type { BillPaymentCompleteRequest, BillPaymentCompleteResult, PaymentOrder } from '../records';
import { productOperations } from '../state/product';
import { toPayOf } from './AmountFact';
import { maybeAutomatic } from './manageAutomatic';
import { usePrepare } from './usePrepare';

type OwnEnds = Pick<Ends<BillPaymentCompleteResult>, 'failed' | 'refused' | 'left'> & {
  /** Opens the receipt over the screen from which the form was opened. */
  receipt: (receipt: BillPaymentCompleteResult) => void;
  /** How the page that shows the payment calls the customer's code and whom it is paid to. */
  labels: { code: string; supplier: string };
  /** Without a failure the payment is done, or still open. */
  track?: (failure: Failure | undefined, isOpen: boolean) => void;
};

/** Six digits, from whichever form the card's own service writes. */
const dayMonthYear = (date?: string) => Utils.toStringServerDate(date).replace(/^(..)\/(..)\/..(..)$/, '$1$2$3');

/** The form and the confirmation: neither may stand under a result. */
const OWN_SCREENS = 2;

/** Has a prepared payment confirmed by the customer, completes it and leads to its result. */
export function useConfirmation({ request, isAutoBilling, card, ...order }: PaymentOrder) {
  const [prepared, setPrepared] = useState(order.prepared);
  const [isSpent, setSpent] = useState(false);
  const { prepare, preparing } = usePrepare();
  const { complete, busy } = useEnding();

  /** The bank honours a verification once: after one that came to nothing the payment is prepared anew. */
  const freshlyPrepared = async () => {
    if (!isSpent) return prepared;
    const answer = await prepare(request, isAutoBilling);
    if (!answer.ok) return undefined;
    setPrepared(answer.data);
    setSpent(false);
    if (toPayOf(answer.data.previewData) === toPayOf(prepared.previewData)) return answer.data;
    // Nobody pays a sum that was not on the screen.
    return void Utils.toast(t('product.sum_changed'));
  };

  const confirm = async ({ receipt, left, track, labels, ...ends }: OwnEnds) => {
    const now = await freshlyPrepared();
    if (!now) return;
    const { billPaymentComplete, autoBillPaymentComplete } = productOperations;
    const body: BillPaymentCompleteRequest = {
      transType: request.transType,
      paymentMethod: request.paymentMethod,
      tokenTransaction: now.tokenTransaction,
      cardHolderName: card?.contractName ?? null,
      cardDateOpen: card ? dayMonthYear(card.cardDateOpen) : null,
      cardExpiredDate: card?.cardExpiredDate ?? null,
    };
    const send = isAutoBilling ? autoBillPaymentComplete : billPaymentComplete;
    const spend = () => setSpent(true);
    const { customerCode, customerName, provider } = now.previewData;
    const known = { customerCode, customerName, subGroupName: provider, amount: toPayOf(now.previewData) };
    return complete<BillPaymentCompleteResult>(
      {
        authVerificationId: now.authVerificationId,
        provedFirst: true,
        request: () => send(body, { traceId: now.traceId }),
      },
      {
        ...ends,
        // What the bank's receipt leaves open is as it was confirmed.
        result: (paid) =>
          receipt({
            ...known,
            ...Object.fromEntries(Object.entries({ ...paid, ...paid?.data }).filter(([, value]) => value)),
          }),
        notProved: spend,
        left() {
          spend();
          left?.();
        },
        track(how, failure) {
          if (how === 'refusedCode') spend();
          else track?.(how === 'refused' ? failure : undefined, how === 'unknown');
        },
        // What was paid now comes first among what can be paid again.
        changed: () =>
          void dispatch(productOperations.getBillingHistory({ transType: request.transType, channel: 'MB' })),
        leave: () => popN(OWN_SCREENS),
        open: {
          at: 'accounts',
          unknown: isAutoBilling ? maybeAutomatic('product.auto_bill_manager') : undefined,
          facts: [
            { label: t('transfer.amount'), value: amountText(known.amount) },
            { label: labels.code, value: customerCode },
            { label: labels.supplier, value: provider },
          ],
        },
      },
    );
  };

  return { prepared, confirm, busy: preparing || busy };
}
