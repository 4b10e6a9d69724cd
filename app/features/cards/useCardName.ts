import { useEffect, useState } from 'react';
import { useSettled } from '#/components/hooks/useSettled';
import { useAsk } from '#/core/ask';
import { accountOperations } from '#/features/accounts/state/account';

/** Shorter numbers are still being typed. */
const COMPLETE = 15;

/** Who holds the card of a typed number. It is said for this very number only. */
export function useCardName(typed: string) {
  const cardNo = typed.replace(/\D/g, '');
  const settled = useSettled(cardNo, 500);
  const [found, setFound] = useState<{ cardNo: string; contractName?: string; contractNoEncode?: string }>();
  const [ask, looking] = useAsk();
  useEffect(() => {
    if (settled.length < COMPLETE) return;
    void ask(accountOperations.checkCardName({ cardNo: settled }), { repeatable: true }).then(
      (answer) => answer.ok && setFound({ ...answer.data, cardNo: settled }),
    );
  }, [settled]);
  return { holder: found?.cardNo === cardNo ? found : undefined, looking };
}
