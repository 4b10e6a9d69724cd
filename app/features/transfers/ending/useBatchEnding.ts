import { amountText } from '#/components/fields/AmountLabel';
import { REFUSED_CODE } from '#/core/api/refusals';
import { navigate, push } from '#/core/navigation';
import { t } from '#/core/translator';
import { type Ends, useEnding } from '#/flows/verification/useEnding';
import type { Completion } from '#/flows/verification/usePayment';
import type { BatchRecord, BatchVerifyResult } from '../records';

/** How the transfers of a list end. A wrong code ends them too: the customer scans the list's code again. */
export function useBatchEnding(listBatch: BatchRecord | null) {
  const { complete, busy } = useEnding();
  return {
    busy,
    complete: (
      completion: Completion<BatchVerifyResult>,
      others?: Pick<Ends<BatchVerifyResult>, 'codeWanted' | 'notProved'>,
    ) =>
      complete(completion, {
        ...others,
        result: (batchVerify) =>
          push('TransferBatchSuccess', { listBatch, batchVerify, message: batchVerify?.message }),
        open: {
          at: 'accounts',
          facts: [
            { label: t('transfer.amount'), value: amountText(listBatch?.totalAmount) },
            ...(listBatch?.items ?? []).map((item) => ({
              label: item.beneficiaryName ?? '',
              value: amountText(item.amount),
            })),
          ],
        },
        left: () => navigate('HomeScreen'),
        oneCode: true,
        failed: (failure) => (failure?.status === REFUSED_CODE ? { message: t('batch_transfer.wrong_code') } : {}),
      }),
  };
}
