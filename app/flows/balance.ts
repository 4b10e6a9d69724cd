import type { ApiAction } from '#/core/api/types';
import type { useAsk } from '#/core/ask';

type Source = { acctNo?: string; cardId?: string; availableBalance?: number | string };

/**
 * An account or a card with what it holds, as its form knows it. Money may have come since: where that would not do for
 * `amount`, the bank is asked for the `list` anew before anybody is refused. The next page shows what was found.
 */
export async function sourceFor<Own extends Source>(
  amount: number,
  source: Own,
  ask: ReturnType<typeof useAsk>[0],
  list: ApiAction<unknown>,
): Promise<Own> {
  if (!(amount > Number(source.availableBalance))) return source;
  // Without an answer what is known stands, and the form says why it stops: no second message covers that.
  const answer = await ask(list, { tellsTimeout: true, tellsRefusal: true });
  const sources = (answer.ok && answer.data ? answer.data : []) as readonly Source[];
  const now = sources.find(({ acctNo, cardId }) =>
    source.acctNo ? acctNo === source.acctNo : cardId === source.cardId,
  );
  return now ? { ...source, availableBalance: now.availableBalance } : source;
}

/** The same for whoever hands on nothing but the balance. */
export const balanceFor = async (...asked: Parameters<typeof sourceFor>) =>
  Number((await sourceFor(...asked)).availableBalance);
