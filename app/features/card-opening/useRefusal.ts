import { useEffect } from 'react';
import { usePause } from '#/components/hooks/usePause';
import { callHotline } from '#/core/hotline';
import type { Load } from '#/core/load';
import { popToPop, replace } from '#/core/navigation';
import { callBank, findBranch, isToldNo, reasonOf, tellWays } from './notices';

/** What the bank refuses leaves nothing to do on a page: the customer learns why, and whom to ask. */
export function useRefusal({ failure }: Load<unknown>, title: string) {
  const pause = usePause();
  useEffect(() => {
    // Without the bank's own word the page itself offers to ask again.
    if (!failure || !isToldNo(failure)) return;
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
}
