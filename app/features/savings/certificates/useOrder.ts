import { useState } from 'react';
import { navigate, popDownTo, push, type RouteName } from '#/core/navigation';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { confirmOperation } from '#/features/auth/verification/confirmOperation';
import { type PaymentEnd, usePayment } from '#/features/auth/verification/usePayment';
import { type BackTo, getMessageByCode, showErrorMessagesByRes, useAnswers } from './answers';
import type { Prepared, Whole } from './records';
import type { FailedOrder, OrderResult } from './routes';
import { certificatesOfDepositOperations as operations } from './state';

type Completed = Whole<{ confirmTime?: string }>;
type Settings = {
  /** A purchase is completed by a service of its own. */
  completeBy?: 'complete' | 'completeTrans';
  backTo?: BackTo;
};

/** Has a prepared order accepted, proved by the customer and carried out: the one way for everything done with certificates. */
export function useOrder({ completeBy = 'completeTrans', backTo }: Settings = {}) {
  const [answerTo, asking] = useAnswers();
  const [proving, setProving] = useState(false);
  const { pay, busy } = usePayment();

  const confirm = async (
    { orderId, tncTermMappingId }: Prepared,
    deals: readonly object[] = [],
  ): Promise<PaymentEnd<Completed> | undefined> => {
    if (!orderId || !tncTermMappingId) {
      showErrorMessagesByRes(undefined, backTo);
      return;
    }
    if (!(await answerTo(operations.tncConfirm(tncTermMappingId), backTo))) return;
    const made = await answerTo(operations.makeTrans(orderId, deals), backTo);
    if (!made) return;
    const { authVerificationId = '' } = made;
    setProving(true);
    const how = await confirmOperation(authVerificationId, { onElsewhere: () => setProving(false) });
    setProving(false);
    if (how === 'left') {
      Utils.toast(t('vefiry.not_paid'));
      navigate('HomeScreen');
      return;
    }
    if (how === 'refused') return { end: 'refused' };
    if (how !== 'done') return;
    return pay<Completed>({
      verified: true,
      request: () => operations[completeBy]({ orderId, authVerificationId }),
    });
  };
  /** For a screen without a button of its own: covers it only while the customer proves nothing. */
  const waiting = asking || busy;
  return { confirm, waiting, busy: waiting || proving };
}

type Ends = {
  /** The list that the customer goes on with. */
  over?: RouteName;

  result: (confirmTime?: string) => OrderResult;
  failed: FailedOrder;
  told?: (done: boolean, confirmTime?: string) => void;
};

/** Leads to what the end of an order has to show. */
export function showEnd(ended: PaymentEnd<Completed> | undefined, { result, failed, told, over = 'SaveScreen' }: Ends) {
  if (!ended || ended.end === 'left' || ended.end === 'codeWanted') return;
  popDownTo(over);
  if (ended.end === 'done') {
    const confirmTime = ended.answer?.data?.confirmTime;
    push('ResultRequest', result(confirmTime));
    return told?.(true, confirmTime);
  }
  // Nobody knows yet whether it was carried out: that is neither done nor a reason to try again.
  if (ended.end === 'unknown' || ended.end === 'accepted') return push('ResultRequest', { ...result(), isOpen: true });
  told?.(false);
  const failure = 'failure' in ended ? ended.failure : undefined;
  push('FailedCODScreen', { ...failed, message: failed.message ?? getMessageByCode(failure) });
}
