/*
 * Books straight into the ledger and checks what the phone's list of balance changes then says
 * about fees and balances. Both tests start from listener, which hands out the bank and a function
 * that reads that same bank through notifyFireBaseByCondition. A booking made through the bank
 * therefore shows up at the next call of told.
 */
import type { Leg } from '../ledger';
import { phoneOf } from '../testPhone';

const [MAIN, SECOND] = ['1001886601', '1001886602'] as const;

/** A phone that shows what its customer is told of the newest bookings. */
function listener() {
  const { bank, ask } = phoneOf('thuha');
  // The open answers know a customer by the active code of one of their phones, so this code must
  // equal the one that told sends.
  Object.assign(bank.customerNamed('thuha')!, { phones: new Map([['phone', { activeCode: 'A' }]]) });
  const told = async () => (await ask('notifyFireBaseByCondition', { activeCode: 'A' })).data;
  return { bank, told };
}

test('a notice names the fee to whoever has paid it', async () => {
  const { bank, told } = listener();
  const [banks, fees] = ['banks', 'fees'].map((purpose) => bank.ledger.own(purpose)) as [string, string];
  const book = (legs: Leg[], feeFrom?: string) => bank.ledger.book(legs, { remark: '', feeFrom });
  book([
    [MAIN, -103_300],
    [banks, 100_000],
    [fees, 3_300],
  ]);
  book([
    [banks, -100_000],
    [fees, -3_300],
    [MAIN, 103_300],
  ]);
  const abroad: Leg[] = [
    [MAIN, -40_000_000],
    [banks, 40_000_000],
    [SECOND, -860_000],
    [fees, 860_000],
  ];
  book(abroad, SECOND);
  // The three bookings make four movements on these two accounts, because the one abroad touches
  // both. Sorting the pairs keeps the check independent of their order.
  const facts = (await told()).slice(0, 4).map(({ acctNo, vat }: Record<string, string>) => [acctNo, vat]);
  expect(facts.sort()).toEqual([
    [MAIN, '0'],
    [MAIN, '0'],
    [MAIN, '3,300'],
    [SECOND, '860,000'],
  ]);
});

test('balances of one moment follow from each other, the newest first', async () => {
  const { bank, told } = listener();
  const account = bank.ledger.find(MAIN)!;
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
  // The newest comes first, so the balance after both bookings, 1,000 + 2,000 = 3,000 more, stands
  // above the one after the first.
  const balances = (await told()).slice(0, 2).map(({ overBalance }: { overBalance: string }) => overBalance);
  expect(balances).toEqual([3_000, 1_000].map((more) => (before + more).toLocaleString('en-US')));
});
