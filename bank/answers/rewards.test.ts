/*
 * Drives the rewards programme through a test phone, from preparing a purchase to the points that
 * are left. Purchases follow one path: ask for a verification, pass it, then buy with the
 * transaction's id. After points have moved, the tests compare the balance with the sum of the
 * history, so a movement that is counted in only one of them shows up.
 */
import { DAY } from '../clock';
import { phoneOf } from '../testPhone';

type Phone = ReturnType<typeof phoneOf>;

/**
 * Wide enough to take in every movement that a test makes, also after its clock has gone forward.
 */
const YEARS = { startDate: '20000101000000', endDate: '21001231235959' };
const points = async ({ ask }: Phone) => (await ask('getMyPoint')).data.totalPoint as number;

/** The history says how the balance came about. */
async function agrees(phone: Phone) {
  // A page holds at most 100 items, so the sum agrees with the balance only while the history is
  // no longer than that.
  const { items } = (await phone.ask('myHistoryPoint', { ...YEARS, size: 100 })).data;
  // Amounts arrive without a sign, and type 1 means points going out: 500 of type 1 counts as
  // -500.
  const signed = items.map((one: { transactionType: number; transactionAmount: number }) =>
    one.transactionType ? -one.transactionAmount : one.transactionAmount,
  );
  expect(signed.reduce((sum: number, one: number) => sum + one, 0)).toBe(await points(phone));
  return items;
}

/**
 * Passes the first step alone, and looks the verification up as thuha's, so it cannot prove
 * anything for another customer.
 */
async function prove({ bank, code }: Phone, authVerificationId: string) {
  const verification = bank.verifications.find(authVerificationId, bank.customerNamed('thuha'));
  bank.verifications.start(verification, verification.steps[0]!);
  bank.verifications.check(verification, verification.steps[0]!, code());
}

test('a voucher is bought once, by whom it was prepared for and only when that is proved', async () => {
  const mine = phoneOf('thuha');
  // Built on the first phone's bank, so both customers meet the same transactions.
  const theirs = phoneOf('duclong', mine.bank);
  const before = await points(mine);
  const { authVerificationId, transactionId } = (await mine.ask('getAuthVerificationId', { voucherId: 'AB12' })).data;
  // Nothing is proved yet, so the right customer is refused as well.
  expect((await mine.ask('buyVoucher', { transactionId })).status).toBe(400);

  await prove(mine, authVerificationId);
  // Now the purchase is proved, and what is refused is the other customer.
  expect((await theirs.ask('buyVoucher', { transactionId })).status).toBe(400);
  const first = await mine.ask('buyVoucher', { transactionId });
  expect(first.data).toMatchObject({ transactionId, voucherId: 'AB12', transactionAmount: 500 });
  // The same request again has to give the same answer; the balance below shows that 500 went only
  // once.
  expect(await mine.ask('buyVoucher', { transactionId })).toEqual(first);
  expect(await points(mine)).toBe(before - 500);
  expect((await agrees(mine))[0]).toMatchObject({ transactionType: 1, transactionAmount: 500 });

  const { cif } = mine.bank.customerNamed('thuha')!;
  // Type 0 counts the vouchers still to be used and type 1 the used ones, as the move from one to
  // the other below shows.
  const held = async (type: number) => (await mine.ask('getMyVoucher', { type, cif })).data.totalElements;
  expect((await theirs.ask('useVoucer', { transactionId })).status).toBe(400);
  expect([await held(0), await held(1)]).toEqual([1, 0]);
  // Using a voucher twice is no error, since a phone may ask again when the first answer was lost.
  for (const _ of ['at the till', 'again after no answer'])
    expect((await mine.ask('useVoucer', { transactionId })).data.usageStatusConfirmed).toBe(1);
  expect([await held(0), await held(1)]).toEqual([0, 1]);
});

// The wishes lean on the goods list: TET1 ended before the bank's first day and BIEN2 costs
// 58,000. The last case changes the customer instead, because with isEkyc set there is no rank.
test.each([
  ['nobody sells it', { voucherId: 'XX' }, {}, 'LR-004'],
  ['it has run out', { voucherId: 'TET1' }, {}, 'LR-205'],
  ['it costs more than there is', { voucherId: 'BIEN2' }, {}, 'LR-204'],
  ['the customer has no rank yet', { voucherId: 'AB12' }, { isEkyc: true }, 'LR-207'],
])('a voucher cannot be bought when %s', async (_, wish, facts, code) => {
  const { bank, ask } = phoneOf('thuha');
  Object.assign(bank.customerNamed('thuha')!, facts);
  expect((await ask('getAuthVerificationId', wish)).code).toBe(code);
});

test('miles cost what the bank says, whatever the phone has worked out', async () => {
  const phone = phoneOf('thuha');
  const before = await points(phone);
  const [rate] = (await phone.ask('lotusPointConfig')).data;
  const member = (await phone.ask('lotusMemberNo', { memberNo: '9001000001' })).data;
  expect((await phone.ask('lotusMemberNo', { memberNo: '123' })).code).toBe('LR-069');
  const wish = { exchangeId: rate.exchangeId, memberNo: member, exchangePoint: '1000', transactionAmount: '15000' };
  const most = rate.exchangeablePoint;
  // Each entry spoils one thing in a wish that is otherwise right. At 15 points a mile, 1,000
  // miles cost 15,000, so 15 is a wrong price, while the third entry is priced correctly but asks
  // for one mile more than allowed.
  for (const wrong of [
    { transactionAmount: '15' },
    { exchangePoint: '0', transactionAmount: '0' },
    { exchangePoint: String(most + 1), transactionAmount: String((most + 1) * 15) },
    { memberNo: {} },
  ])
    expect((await phone.ask('getAuthLotusMiles', { ...wish, ...wrong })).status).toBe(400);

  const { authVerificationId, exchangeMilesTxnId } = (await phone.ask('getAuthLotusMiles', wish)).data;
  await prove(phone, authVerificationId);
  expect((await phone.ask('lotusExchange', { exchangeMilesTxnId })).data).toMatchObject({
    transactionAmount: 15_000,
    exchangePoint: 1_000,
  });
  expect(await points(phone)).toBe(before - 15_000);
  await agrees(phone);
});

test('payments earn Kerno, and what runs out first is spent first', async () => {
  const phone = phoneOf('thuha');
  const { bank, ask } = phone;
  const before = await points(phone);
  const expiring = async () => (await ask('getMyPoint')).data.expiredPointBalance;
  expect(await expiring()).toBe(1_500);
  bank.ledger.book(
    [
      ['1001886601', -123_999],
      [bank.ledger.own('suppliers'), 123_999],
    ],
    { remark: 'Tien dien' },
  );
  // One point for each full 1,000 dong: 123,999 earns 123 and the remaining 999 earn nothing.
  expect(await points(phone)).toBe(before + 123);
  expect((await agrees(phone))[0]).toMatchObject({ originalAmount: 123_999, transDes: 'Tien dien' });

  const { authVerificationId, transactionId } = (await ask('getAuthVerificationId', { voucherId: 'AB12' })).data;
  await prove(phone, authVerificationId);
  await ask('buyVoucher', { transactionId });
  // The voucher's 500 came out of the 1,500 that run out first, which leaves 1,000 to expire.
  expect(await expiring()).toBe(1_000);
  bank.clock.forward(22 * DAY);
  // After 22 days the remaining 1,000 are gone as well, while the 123 just earned are still there.
  expect(await points(phone)).toBe(before + 123 - 500 - 1_000);
  await agrees(phone);
});
