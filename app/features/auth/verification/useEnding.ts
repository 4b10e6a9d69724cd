import type { FailedParams } from '#/components/results/Failed';
import type { Failure } from '#/core/api/types';
import { popToPop, push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { type Completion, usePayment } from './usePayment';

/** Lies over the result's params when no answer came: nobody knows yet whether the money moved. */
export type NoAnswer = { isNow?: undefined; hideTitle: true; paramsMessage: string; showButton: false };

/** Where a flow leads once the bank has spoken, or has not. */
export type Ends<Answer> = {
  /** Opens the result over the first screen. */
  result: (answer?: Answer, noAnswer?: NoAnswer) => void;
  /** What the failure screen gets. */
  failed: (failure?: Failure) => FailedParams;
  /** The bank wants one more soft-token code for the same transaction. Without it the flow ends as refused. */
  codeWanted?: (answer: Answer) => void;
  /** The customer has left a further step. Without it the flow ends on the first screen. */
  left?: () => void;
  /** A wrong code ends the flow as any refusal does. */
  oneCode?: boolean;
  /** True when the flow deals with this refusal itself and stays. */
  takesRefusal?: (failure: Failure) => boolean;
  /** For analytics. */
  told?: (how: 'done' | 'unknown' | 'refusedCode' | 'refused', failure?: Failure) => void;
};

/**
 * Stays to be read when the bank's notice has gone: why, and that no money has left. A fault at the bank promises
 * nothing: it may have come after the payment.
 */
export const refusalText = (failure?: Failure) =>
  [failure?.answered && failure.message, t(Number(failure?.status) >= 500 ? 'vefiry.look_first' : 'vefiry.not_paid')]
    .filter(Boolean)
    .join('\n\n');

/** Completes a payment and leads to what its end has to show. After a wrong code the screen stays for another one. */
export function useEnding() {
  const { pay, busy } = usePayment();

  const complete = async <Answer>(completion: Completion<Answer>, ends: Ends<Answer>) => {
    const fail = (failure?: Failure) => {
      popToPop();
      push('Failed', { message: refusalText(failure), ...ends.failed(failure) });
    };
    const ended = await pay(completion);
    switch (ended?.end) {
      case 'done':
      case 'accepted':
        ends.told?.('done');
        popToPop();
        return ends.result(ended.answer);
      case 'unknown':
        ends.told?.('unknown', ended.failure);
        popToPop();
        return ends.result(undefined, {
          isNow: undefined,
          hideTitle: true,
          paramsMessage: t('application.mess_timeout'),
          showButton: false,
        });
      case 'refusedCode':
        ends.told?.('refusedCode', ended.failure);
        return ends.oneCode && fail(ended.failure);
      case 'codeWanted':
        return ends.codeWanted ? ends.codeWanted(ended.answer) : fail();
      case 'left':
        Utils.toast(t('vefiry.not_paid'));
        return (ends.left ?? popToPop)();
      case 'refused':
        if (ended.failure && ends.takesRefusal?.(ended.failure)) return;
        ends.told?.('refused', ended.failure);
        return fail(ended.failure);
    }
  };
  return { complete, busy };
}
