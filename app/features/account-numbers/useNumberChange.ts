import { useAsk } from '#/core/ask';
import { push, replace } from '#/core/navigation';
import { CHANGES, type Change } from './changes';
import type { AccountNumbersRoutes } from './routes';

type Alias = AccountNumbersRoutes['UnlinkVaScreen'];

export const numberOf = ({ vaNumber, account }: Alias) => ({ numberIdentify: vaNumber, accNo: account.acctNo });

/** Has the bank prepare a change; the customer then confirms it. */
export function useNumberChange(change: Change) {
  const [ask, busy] = useAsk();
  const begin = async (alias: Alias, again = false) => {
    const answer = await ask(CHANGES[change].prepare(numberOf(alias)), { repeatable: true });
    if (!answer.ok) return;
    const go = again ? replace : push;
    go(`${change}VaVerify`, { ...alias, proof: answer.data });
  };
  return { begin, busy };
}
