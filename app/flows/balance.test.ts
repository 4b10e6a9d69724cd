import type { ApiAction } from '#/core/api/types';
import { balanceFor } from './balance';

const list = { type: 'LIST', meta: {} } as ApiAction<unknown>;
const [account, card] = [
  { acctNo: '1', availableBalance: '100' },
  { cardId: 'C', availableBalance: 100 },
];

test.each([
  ['enough', 100, account, undefined, 100],
  ['more by now', 101, account, { ok: true, data: [{ acctNo: '2' }, { acctNo: '1', availableBalance: 500 }] }, 500],
  ['more on a card by now', 101, card, { ok: true, data: [{ cardId: 'C', availableBalance: 500 }] }, 500],
  ['too little, and no answer', 101, account, { ok: false }, 100],
])('a source with %s', async (_, amount, source, answer, balance) => {
  const ask = jest.fn().mockResolvedValue(answer);
  expect(await balanceFor(amount, source, ask, list)).toBe(balance);
  expect(ask).toHaveBeenCalledTimes(answer ? 1 : 0);
});
