/*
 * Buys virtual account numbers through two customers' phones on one shared bank, and checks the
 * reading of birth years against a table. In the first test both customers order the same nickname
 * before either has paid. The first to confirm gets it, and the other must be refused without
 * losing money.
 */
import { phoneOf } from '../testPhone';
import { readingOf } from './birthReading';

const MINE = '1001886601';
const THEIRS = '1002886601';

test('a number costs what the bank says, is given out once, and only for an own account', async () => {
  const { bank, ask, code } = phoneOf('thuha');
  const other = phoneOf('duclong', bank);
  const [theirs] = bank.ledger.ownedBy(bank.customerNamed('duclong')!.cif);
  // The price sent along is deliberately absurd. The balance below still falls by 110,000, which
  // shows that the fee comes from the bank.
  const wish = { vaAccount: 'thuha_91', relatedAccountNo: MINE, paymentAccountNo: MINE, price: 1 };
  // Each entry spoils one field of an otherwise good wish.
  for (const wrong of [{ vaAccount: 'QuanTran88' }, { vaAccount: 'mina' }, { relatedAccountNo: THEIRS }])
    expect((await ask('initializeTVesk', { ...wish, ...wrong })).status).toBe(400);
  // The number is another customer's, so the check answers 2 and the purchase itself is refused as
  // well.
  const phone = { numberIdentify: bank.customerNamed('duclong')!.mobile, accNo: MINE };
  expect((await ask('checkIdentifyNumber', phone)).data).toEqual({ checkResults: 2 });
  expect((await ask('buyNumberIdentify', phone)).status).toBe(400);

  const before = bank.ledger.find(MINE)!.balance;
  // Written in capitals, this is still the same nickname, since names are compared in upper case.
  const same = { vaAccount: 'THUHA_91', relatedAccountNo: theirs!.no };
  const { tokenTransaction: theirToken } = (await other.ask('initializeTVesk', same)).data;
  const late = { tokenTransaction: theirToken, authStr: code(), type: 'VERIFY' };
  const { tokenTransaction } = (await ask('initializeTVesk', wish)).data;
  const proof = { tokenTransaction, authStr: code(), type: 'VERIFY' };
  expect((await other.ask('completeTVesk', proof)).status).toBe(400);
  expect((await ask('completeTVesk', proof)).data.completed).toBe(true);
  // A token pays once: were the second attempt accepted, the balance would be down by 220,000.
  expect((await ask('completeTVesk', proof)).status).toBe(400);
  expect(bank.ledger.find(MINE)!.balance).toBe(before - 110_000);

  // Whoever was slower pays nothing.
  const { balance } = theirs!;
  expect((await other.ask('completeTVesk', late)).status).toBe(400);
  expect((await other.ask('initializeTVesk', same)).status).toBe(400);
  expect(theirs!.balance).toBe(balance);
});

test.each([
  ['1984', '2', 'Giáp Tý', 'Cấn', 'Kim'],
  ['1988', '1', 'Mậu Thìn', 'Chấn', 'Mộc'],
  ['1991', '1', 'Tân Mùi', 'Ly', 'Thổ'],
  ['1996', '1', 'Bính Tý', 'Tốn', 'Thuỷ'],
  ['2001', '2', 'Tân Tỵ', 'Đoài', 'Kim'],
])('the lunar year %s, sex %s, is %s with the palace %s and the element %s', (year, gender, ...read) => {
  // A 30th of the second month can exist in the lunar calendar but never in the Gregorian one, so
  // the reading must not pass through an ordinary date.
  const { namAmLich, cungMenh, nguHanh } = readingOf(
    { type: '1', dateOfBirth: `${year}-02-30`, gender },
    ([vietnamese]) => vietnamese,
  ) as Record<string, string>;
  expect([namAmLich, cungMenh, nguHanh]).toEqual(read);
});
