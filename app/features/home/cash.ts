import type { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import { accountOperations } from '#/features/accounts/state/account';
import { tellNotAllowed } from '#/flows/lookOnly';

/** Cash without a card is for customers who may move money, not only look at it. */
export async function openCash(ask: ReturnType<typeof useAsk>[0]) {
  const answer = await ask(accountOperations.getAccountPackage(), { repeatable: true, leadsOn: true });
  const inquiry = answer.ok ? answer.data?.inquiry : undefined;
  if (inquiry === true) tellNotAllowed();
  if (inquiry === false) push('ListCashScreen');
}
