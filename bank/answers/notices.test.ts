import { phoneOf } from '../testPhone';

test('balances of one moment follow from each other, the newest first', async () => {
  const { bank, ask } = phoneOf('thuha');
  Object.assign(bank.customerNamed('thuha')!, { phones: new Map([['phone', { activeCode: 'A' }]]) });
  const account = bank.ledger.find('1001886601')!;
  const before = account.balance;
  bank.clock.standAt(bank.clock.now(), () => {
    for (const units of [1_000, 2_000])
      bank.ledger.book(
        [
          [account.no, units],
          [bank.ledger.own('shops'), -units],
        ],
        { remark: '' },
      );
  });
  const { data } = await ask('notifyFireBaseByCondition', { activeCode: 'A' });
  const balances = data.slice(0, 2).map(({ overBalance }: { overBalance: string }) => overBalance);
  expect(balances).toEqual([3_000, 1_000].map((more) => (before + more).toLocaleString('en-US')));
});
