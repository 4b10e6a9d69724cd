import type { ApiAction } from '#/core/api/types';
import { popDownTo, popToPop } from '#/core/navigation';
import { t } from '#/core/translator';
import { useEnding } from '#/flows/verification/useEnding';
import type { AutoListParams } from '../params';

/** Ends an automatic payment. Unless that is done, the customer is led back to those that still run. */
export function useAutoDeletion({ title_topBar }: AutoListParams) {
  const { complete, busy } = useEnding();
  const remove = (request: () => ApiAction<unknown>, showResult: () => void) =>
    complete(
      { request },
      {
        words: { refused: t('product.auto_not_deleted'), done: t('product.service_list.delete_success') },
        leave: () => popDownTo('AutoManagerBillScreen'),
        open: { at: { name: title_topBar, open: () => {} } },
        result() {
          popToPop();
          showResult();
        },
      },
    );
  return [remove, busy] as const;
}
