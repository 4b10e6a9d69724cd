import type { ApiAction } from '#/core/api/types';
import type { useAsk } from '#/core/ask';

type Source = { acctNo?: string; cardId?: string; availableBalance?: number | string };

/**
 * What an account or a card holds, as its form knows it. Money may have come since: where that would not do for `amount`,
 * the bank is asked for the `list` anew before anybody is refused.
 */
export async function balanceFor(
  amount: number,
  source: Source,
  ask: ReturnType<typeof useAsk>[0],
  list: ApiAction<unknown>,
): Promise<number> {
  const known = Number(source.availableBalance);
  if (!(amount > known)) return known;
  // Without an answer what is known stands, and the form says why it stops: no second message covers that.
  const answer = await ask(list, { tellsTimeout: true, tellsRefusal: true });
  const sources = (answer.ok && answer.data ? answer.data : []) as readonly Source[];
  const now = sources.find(({ acctNo, cardId }) =>
    source.acctNo ? acctNo === source.acctNo : cardId === source.cardId,
  );
  return Number((now ?? source).availableBalance);
}
