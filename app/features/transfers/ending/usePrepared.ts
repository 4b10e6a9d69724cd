import { useEffect, useState } from 'react';
import type { RootState } from '#/core/house';
import { popToPop } from '#/core/navigation';
import { getState } from '#/core/store';

/**
 * What the bank had prepared when the screen opened; later answers about another transaction do not change it. Without
 * it there is nothing to confirm, and the customer is led to the first screen.
 */
export function usePrepared<Prepared>(from: (state: RootState) => Prepared | null) {
  const [prepared] = useState(() => from(getState()));
  useEffect(() => {
    if (!prepared) popToPop();
  }, [prepared]);
  return prepared;
}
