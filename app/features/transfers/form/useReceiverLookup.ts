import { useEffect, useRef } from 'react';
import type { ApiAction } from '#/core/api/types';
import { useAsk } from '#/core/ask';
import { dispatch, getState } from '#/core/store';
import { transferOperations } from '../state/transfer';

/**
 * Looks up who receives a transfer. Once the screen has closed, or the customer types somebody else, a late answer no
 * longer changes the receiver in the form.
 */
export function useReceiverLookup() {
  const [ask, busy] = useAsk();
  const asked = useRef<ApiAction['meta']['body']>(undefined);
  const forget = () => {
    if (asked.current && getState().transfer.lookup === asked.current)
      dispatch(transferOperations.setScheduleTransfer({ lookup: null }));
  };
  useEffect(() => forget, []);
  return {
    busy,
    forget,
    lookUp: (action: ApiAction) => {
      asked.current = action.meta.body;
      return ask(action, { repeatable: true });
    },
  };
}
