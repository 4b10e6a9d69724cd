/*
 * Tests savings from the outside, through the requests that a customer's phone sends. The helper
 * saver wraps the two steps of opening and of closing, and gives access to the bank behind the
 * phone, so that balances are read straight from the ledger. Time passes only when a test moves
 * the clock; where renewals or scheduled payments are expected, catchUp has to follow before the
 * balances are read.
 */
import type { RequestId } from '../../app/core/house';
import type { Bank } from '../bank';
import type { Body } from '../call';
import { DAY, dayOf, written } from '../clock';
import { interestOf } from '../deposits';
import { shown } from '../ledger';
import { bankOn, phoneOf } from '../testPhone';

/** A customer's phone with which savings are opened and closed; what the bank refuses is thrown. */
function saver(userName: string, bank?: Bank) {
  // Passing a bank puts a second customer into the same one, which the test with two customers
  // needs.
  const phone = phoneOf(userName, bank, true);
  // A refusal becomes an exception with the bank's own message, so tests can match its wording
  // with toThrow.
  const ask = async (id: RequestId, body: Body = {}) => {
    const { status, message, data } = await phone.ask(id, body);
    if (status >= 400) throw new Error(message);
    return data;
  };
  const main = phone.bank.ledger.ownedBy(phone.bank.customerNamed(userName)!.cif)[0]!;
  // The answer to the first request is sent as the body of the second, which takes the token from
  // it. The receipt number is grouped with dashes that the ledger does not know. What comes back
  // is the ledger's own account, so its balance and status stay current during the test.
  const open = async (category: string, productType: string, amount: number, more: Body = {}) => {
    const order = { category, productType, fromAcc: main.no, amount, ...more };
    const { lblReceiptNo } = await ask('savingCompleteSavingOnline', await ask('savingCreateSavingOnline', order));
    return phone.bank.ledger.find(lblReceiptNo.replaceAll('-', ''))!;
  };
  // The code is read only after the settlement has been prepared.
  const settle = async (fdAcc: string, more: Body = {}) => {
    const { tokenTransaction } = await ask('createSettlementOnline', { fdAcc, bnfAcc: main.no, ...more });
    return ask('completeSettlementOnline', { tokenTransaction, otpInput: phone.code() });
  };
  return { bank: phone.bank, ask, open, settle, main };
}

// The rate is in hundredths of a percent: 100,000,000 at 580 gives 5,800,000 for 365 days. The
// leap year counts 366 days over the same 365, so 5,800,000 * 366 / 365 = 5,815,890.
test.each([
  ['a year at 5.8%', 100_000_000, 580, '2026-01-05', '2027-01-05', 5_800_000],
  ['a leap year has a day more', 100_000_000, 580, '2028-01-05', '2029-01-05', 5_815_890],
  ['half a dong counts as a whole one', 36_500_000, 1, '2026-01-05', '2026-01-06', 10],
  ['nothing on the first day', 100_000_000, 580, '2026-01-05', '2026-01-05', 0],
])('interest: %s', (_, units, rate, since, until, dong) => {
  // The money arrives at eight in the evening, yet the whole first day counts: interest goes by
  // calendar days, not by full periods of 24 hours.
  expect(interestOf([{ units, since: dayOf(since) + 20 * 3_600_000 }], rate, dayOf(until))).toBe(dong);
});

test('a saving earns its interest at the end of the term and goes on; the books balance', async () => {
  const { bank, ask, open, main } = saver('thuha', bankOn('2026-01-05'));
  // With renewMatter N the interest joins the principal: 50,000,000 at 5.8% becomes 52,900,000.
  // The second saving keeps the default, so its principal stays the same and 2,900,000 goes to the
  // main account.
  const saving = await open('FS', 'FSRM012', 50_000_000, { renewMatter: 'N' });
  const paidOut = await open('FS', 'FSRM012', 50_000_000, { ddAccount: main.no });
  const before = main.balance;
  // The clock may stand at any hour, so this measures to the start of the day 365 days on. The
  // extra 0.1 day then lands safely past the end of the term.
  const days = (dayOf(written(bank.clock.now(), 'YYYY-MM-DD')) + 365 * DAY - bank.clock.now()) / DAY;
  bank.clock.forward((days + 0.1) * DAY);
  bank.catchUp();
  expect(shown(saving.balance, 'VND')).toBe(52_900_000);
  expect(paidOut.balance).toBe(50_000_000);
  // The renewed saving keeps its number, and its opening date is the day on which the new term
  // began.
  const renewed = (await ask('fdAccountList')).find(({ acctNo }: { acctNo: string }) => acctNo === saving.no);
  expect(renewed.openingStringDate).toBe(written(bank.clock.now(), 'DD/MM/YYYY'));
  expect(main.balance - before).toBeGreaterThanOrEqual(2_900_000);
  // Every movement takes from one account what it gives to another, so all the accounts in VND
  // together come to zero.
  expect(bank.ledger.total('VND')).toBe(0);
});

test('taken out early, a saving pays the demand rate, and interest paid in advance comes back', async () => {
  const { bank, open, settle, main } = saver('thuha');
  const start = main.balance;
  const ordinary = await open('FS', 'FSRM006', 10_000_000);
  const inAdvance = await open('FSRN', 'FSRM006RN', 10_000_000);
  // Of the 20,000,000 paid in, part has come back at once as the interest in advance.
  expect(main.balance).toBeGreaterThan(start - 20_000_000);
  bank.clock.forward(73 * DAY);
  await settle(ordinary.no);
  await settle(inAdvance.no);
  // 73 days are a fifth of a year, so 4,000 on 10,000,000 means 0.2% a year. The saving paid in
  // advance ends with the same gain, because its earlier interest is taken back.
  expect(main.balance - start).toBe(2 * 4_000);
  expect([ordinary.status, inAdvance.status]).toEqual(['CLOS', 'CLOS']);
});

test.each([
  ['FSDK', 'FSRM012DK', 130],
  ['FSRN', 'FSRM012RN', 130],
  ['FS', 'FSRM012', 1],
])(
  'the figures of a saving (%s) add up to what arrives when it is closed early',
  async (category, productType, days) => {
    const { bank, ask, open, settle, main } = saver('thuha');
    const saving = await open(category, productType, 50_000_000);
    bank.clock.forward(days * DAY);
    // The figures are read before the closing, on the same day, and must predict exactly what
    // reaches the main account.
    const { currentCashValue, interestAmount, penaltyAmount } = (await ask('fdAccountList')).find(
      ({ acctNo }: { acctNo: string }) => acctNo === saving.no,
    );
    const before = main.balance;
    await settle(saving.no);
    expect(main.balance - before).toBe(currentCashValue + interestAmount - penaltyAmount);
  },
);

test('part of a saving can be taken out where the product allows it, never more than it holds', async () => {
  const { open, settle, ask, main } = saver('thuha');
  const saving = await open('FSPW', 'FSRM012PW', 30_000_000);
  const order = { fdAcc: saving.no, bnfAcc: main.no, isFullSettle: false };
  // One dong more than the balance is already refused.
  await expect(ask('createSettlementOnline', { ...order, beneficiaryAmount: 30_000_001 })).rejects.toThrow(/more than/);
  await settle(saving.no, { isFullSettle: false, beneficiaryAmount: 5_000_000 });
  expect(saving.balance).toBe(25_000_000);
  // A full settlement ignores the amount sent with it: the saving closes, although only 1 was
  // asked for.
  await settle(saving.no, { isFullSettle: true, beneficiaryAmount: 1 });
  expect(saving.status).toBe('CLOS');
});

test('money is added now or by schedule, until a month before the term ends', async () => {
  const { bank, open, ask, main } = saver('thuha');
  const saving = await open('FSOV', 'FSRM006OV', 1_000_000);
  const day = (days: number) => written(bank.clock.now() + days * DAY, 'YYYY-MM-DD');
  const order = { fromAcc: main.no, toAcc: saving.no, amount: 50_000 };
  const now = await ask('savingCreateCAtoFD', { ...order, isNow: true });
  await ask('savingCompleteCAtoFD', { tokenTransaction: now.tokenTransaction });
  expect(saving.balance).toBe(1_050_000);

  // Every second month from tomorrow, up to day 120, leaves room for two payments; a third would
  // fall after the last date. Hence 1,050,000 + 2 * 50,000 = 1,150,000 below.
  const dates = { isNow: false, freqCode: 'M', freq: 2, startedTime: day(1), expiredTime: day(120) };
  const later = await ask('savingCreateCAtoFD', { ...order, ...dates });
  await ask('savingCompleteCAtoFDSchedule', { tokenTransaction: later.tokenTransaction });
  bank.clock.forward(130 * DAY);
  bank.catchUp();
  expect(saving.balance).toBe(1_150_000);

  // After 130 days a term of six months has less than two months left, so a last payment 45 days
  // from now falls within the final 30 days.
  const untilTheEnd = { ...order, isNow: false, freqCode: 'D', startedTime: day(1), expiredTime: day(45) };
  await expect(ask('savingCreateCAtoFD', untilTheEnd)).rejects.toThrow(/30 days/);
  await expect(ask('savingCreateCAtoFD', { ...order, amount: 49_999, isNow: true })).rejects.toThrow(/minimum/);
  // 170 days in, the final 30 days have begun, and even an immediate payment is refused.
  bank.clock.forward(40 * DAY);
  await expect(ask('savingCreateCAtoFD', { ...order, isNow: true })).rejects.toThrow(/30 days/);
});

test('payments into a saving end with it, and nobody hears of them again', async () => {
  const { bank, open, settle, ask, main } = saver('thuha');
  const saving = await open('FSOV', 'FSRM012OV', 1_000_000);
  const day = (days: number) => written(bank.clock.now() + days * DAY, 'YYYY-MM-DD');
  const monthly = { isNow: false, freqCode: 'M', startedTime: day(1), expiredTime: day(300) };
  const order = await ask('savingCreateCAtoFD', { ...monthly, fromAcc: main.no, toAcc: saving.no, amount: 50_000 });
  await ask('savingCompleteCAtoFDSchedule', { tokenTransaction: order.tokenTransaction });
  bank.clock.forward(40 * DAY);
  bank.catchUp();
  // Within 40 days two monthly payments fall due, the first of them on day 1.
  expect(saving.balance).toBe(1_100_000);
  await settle(saving.no);
  // Counted after the closing, which may send messages of its own. Any message from a leftover
  // payment during the next 300 days would raise the number.
  const told = bank.sms.length;
  bank.clock.forward(300 * DAY);
  bank.catchUp();
  expect(bank.sms).toHaveLength(told);
});

test("nobody opens, settles or feeds a saving out of somebody else's pocket, nor uses a token twice", async () => {
  const mine = saver('thuha');
  const theirs = saver('minhquan', mine.bank);
  const saving = await mine.open('FSOV', 'FSRM006OV', 1_000_000);
  const order = { category: 'FS', productType: 'FSRM006', amount: 1_000_000 };
  const { tokenTransaction } = await mine.ask('savingCreateSavingOnline', { ...order, fromAcc: mine.main.no });
  // Kept as functions so that each request is sent only when its turn comes, and a refusal is
  // caught by its own expectation.
  const attempts = [
    () => theirs.ask('savingCreateSavingOnline', { ...order, fromAcc: mine.main.no }),
    () => theirs.ask('savingCompleteSavingOnline', { tokenTransaction }),
    () => theirs.ask('createSettlementOnline', { fdAcc: saving.no, bnfAcc: theirs.main.no }),
    () => mine.ask('createSettlementOnline', { fdAcc: saving.no, bnfAcc: theirs.main.no }),
    () => theirs.ask('savingCreateCAtoFD', { fromAcc: mine.main.no, toAcc: saving.no, amount: 50_000, isNow: true }),
  ];
  for (const attempt of attempts) await expect(attempt()).rejects.toThrow();
  // The token still works for its owner after the other customer's failed try, and only once.
  await mine.ask('savingCompleteSavingOnline', { tokenTransaction });
  await expect(mine.ask('savingCompleteSavingOnline', { tokenTransaction })).rejects.toThrow(/no longer valid/);
});
