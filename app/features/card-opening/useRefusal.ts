import { useEffect } from 'react';
import { usePause } from '#/components/hooks/usePause';
import { callHotline } from '#/core/hotline';
import type { Load } from '#/core/load';
import { popToPop, replace } from '#/core/navigation';
import { callBank, findBranch, isToldNo, reasonOf, tellWays } from './notices';

/**
 * What the bank refuses leaves nothing to do on a page: the customer learns why, and whom to ask. True says that a box
 * tells it, and not the page.
 */
export function useRefusal({ failure }: Load<unknown>, title: string) {
  const pause = usePause();
  // Without the bank's own word the page itself offers to ask again.
  const isTold = !!failure && isToldNo(failure);
  useEffect(() => {
    if (!isTold) return;
    const call = () => {
      popToPop();
      callHotline();
    };
    void pause(0).then(() =>
      tellWays(
        title,
        reasonOf(failure),
        [
          { ...callBank, go: call },
          { ...findBranch, go: () => replace('ATMScreen') },
        ],
        popToPop,
      ),
    );
  }, [failure]);
  return isTold;
}
