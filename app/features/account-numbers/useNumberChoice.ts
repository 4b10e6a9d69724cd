import { useState } from 'react';
import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import type { FengShuiWish } from './routes';
import { type FengShuiNumberRecord, fengshuiOperations } from './state/fengshui';

/** The number that the customer has picked out of a list; one that a new list no longer has is picked no more. */
export function useNumberChoice(
  { isHoros, isMale, date, acctNo }: FengShuiWish,
  list: readonly FengShuiNumberRecord[] = [],
) {
  const [picked, setPicked] = useState<string>();
  const [ask, busy] = useAsk();
  const chosen = list.find(({ accountNumber }) => accountNumber === picked);
  const choose = (number?: FengShuiNumberRecord) => setPicked(number?.accountNumber);
  const goOn = async () => {
    if (!chosen) return;
    const { ok } = await ask(fengshuiOperations.validateVA({ vaAccount: chosen.accountNumber }), { repeatable: true });
    if (ok) push('FengShuiInfoRegister', { isHoros, isMale, date, acctNo, selectedAcc: chosen });
  };
  return { chosen, choose, goOn, busy };
}
