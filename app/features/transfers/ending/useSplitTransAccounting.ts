import { push, type RouteName } from '#/core/navigation';
import { type Ends, useEnding } from '#/flows/verification/useEnding';
import type { Completion } from '#/flows/verification/usePayment';
import type { SplitResultParams } from '../interbankRoutes';
import type { SplitCompleteResult, SplitOtpResult, SplitPrepareResult } from '../records';
import { reportFailure, trackEnd } from '../tracking';
import { orderFacts } from './orderFacts';
import { offerNormalTransfer } from './useTransAccounting';

/** How a transfer in several parts ends, whichever proof the customer gave. */
export function useSplitTransAccounting(
  prepared: SplitPrepareResult | null,
  challenge?: SplitOtpResult,
  redoTransaction: RouteName = 'InterbankTransfer',
) {
  const { complete, busy } = useEnding();
  return {
    busy,
    complete: (
      completion: Completion<SplitCompleteResult>,
      facts: SplitResultParams,
      {
        done,
        ...others
      }: Pick<Ends<SplitCompleteResult>, 'codeWanted' | 'left' | 'notProved'> & { done?: () => void } = {},
    ) =>
      complete(completion, {
        ...others,
        result: (answer) => {
          push('SplitTransferSuccess', { ...prepared, ...answer, ...facts, redoTransaction });
          done?.();
        },
        open: { at: facts.isNow === false ? 'schedules' : 'accounts', facts: orderFacts(prepared) },
        failed: () => ({ redoTransaction, isQRTransfer: facts.isQRTransfer }),
        takesRefusal: (failure) => offerNormalTransfer(prepared, failure, prepared?.lblAmountBatch),
        track: (how, failure) => {
          if (how === 'done') trackEnd(how, prepared, { ...facts, challenge });
          if (how === 'refused' && prepared) reportFailure(prepared, { ...facts, challenge }, failure);
        },
      }),
  };
}
