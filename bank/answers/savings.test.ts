import { Bank } from '../bank';
import type { Body, SignedInCall } from '../call';
import { DAY, dayOf, written } from '../clock';
import { interestOf } from '../deposits';
import { shown } from '../ledger';
import { savingsAnswers } from './savings';

/** What a customer's phone asks for, without the wire. */
function phoneOf(bank: Bank, userName: string) {
  const customer = bank.customerNamed(userName)!;
  const ask = (id: keyof typeof savingsAnswers, body: Body = {}) => {
    bank.catchUp();
    const text = (field: string) => String(body[field] ?? '');
    const call = { bank, customer, body, text, flag: (field: string) => text(field) === 'true' };
    // biome-ignore lint/suspicious/noExplicitAny: the tests look into answers of every shape
    return savingsAnswers[id]!({ ...call, say: ([words]: string[]) => words } as unknown as SignedInCall) as any;
  };
  const main = bank.ledger.ownedBy(customer.cif)[0]!;
  const open = (category: string, productType: string, amount: number, more: Body = {}) => {
    const { tokenTransaction } = ask('savingCreateSavingOnline', {
      category,
      productType,
      fromAcc: main.no,
      amount,
      ...more,
    });
    const { lblReceiptNo } = ask('savingCompleteSavingOnline', { tokenTransaction });
    return bank.ledger.find(lblReceiptNo.replaceAll('-', ''))!;
  };
  const settle = (fdAcc: string, more: Body = {}) => {
    const { tokenTransaction } = ask('createSettlementOnline', { fdAcc, bnfAcc: main.no, ...more });
    const otpInput = /\d{8}/.exec(bank.sms.at(-1)!.text)![0];
    return ask('completeSettlementOnline', { tokenTransaction, otpInput });
  };
  return { ask, open, settle, main, customer };
}

test.each([
  ['a year at 5.8%', 100_000_000, 580, '2026-01-05', '2027-01-05', 5_800_000],
  ['a leap year has a day more', 100_000_000, 580, '2028-01-05', '2029-01-05', 5_815_890],
  ['half a dong counts as a whole one', 36_500_000, 1, '2026-01-05', '2026-01-06', 10],
  ['nothing on the first day', 100_000_000, 580, '2026-01-05', '2026-01-05', 0],
])('interest: %s', (_, units, rate, since, until, dong) => {
  expect(interestOf([{ units, since: dayOf(since) + 20 * 3_600_000 }], rate, dayOf(until))).toBe(dong);
});

test('a saving earns its interest at the end of the term and goes on; the books balance', () => {
  const bank = new Bank();
  const { ask, open, main } = phoneOf(bank, 'thuha');
  const saving = open('FS', 'FSRM012', 50_000_000, { renewMatter: 'N' });
  const paidOut = open('FS', 'FSRM012', 50_000_000, { ddAccount: main.no });
  const before = main.balance;
  const days = (dayOf(written(bank.clock.now(), 'YYYY-MM-DD')) + 365 * DAY - bank.clock.now()) / DAY;
  bank.clock.forward((days + 0.1) * DAY);
  bank.catchUp();
  expect(shown(saving.balance, 'VND')).toBe(52_900_000);
  expect(paidOut.balance).toBe(50_000_000);
  const renewed = ask('fdAccountList').find(({ acctNo }: { acctNo: string }) => acctNo === saving.no);
  expect(renewed.openingStringDate).toBe(written(bank.clock.now(), 'DD/MM/YYYY'));
  expect(main.balance - before).toBeGreaterThanOrEqual(2_900_000);
  expect(bank.ledger.total('VND')).toBe(0);
});

test('taken out early, a saving pays the demand rate, and interest paid in advance comes back', () => {
  const bank = new Bank();
  const { open, settle, main } = phoneOf(bank, 'thuha');
  const start = main.balance;
  const ordinary = open('FS', 'FSRM006', 10_000_000);
  const inAdvance = open('FSRN', 'FSRM006RN', 10_000_000);
  expect(main.balance).toBeGreaterThan(start - 20_000_000);
  bank.clock.forward(73 * DAY);
  settle(ordinary.no);
  settle(inAdvance.no);
  expect(main.balance - start).toBe(2 * 4_000);
  expect([ordinary.status, inAdvance.status]).toEqual(['CLOS', 'CLOS']);
});

test.each([
  ['FSDK', 'FSRM012DK', 130],
  ['FSRN', 'FSRM012RN', 130],
  ['FS', 'FSRM012', 1],
])('the figures of a saving (%s) add up to what arrives when it is closed early', (category, productType, days) => {
  const bank = new Bank();
  const { ask, open, settle, main } = phoneOf(bank, 'thuha');
  const saving = open(category, productType, 50_000_000);
  bank.clock.forward(days * DAY);
  const { currentCashValue, interestAmount, penaltyAmount } = ask('fdAccountList').find(
    ({ acctNo }: { acctNo: string }) => acctNo === saving.no,
  );
  const before = main.balance;
  settle(saving.no);
  expect(main.balance - before).toBe(currentCashValue + interestAmount - penaltyAmount);
});

test('part of a saving can be taken out where the product allows it, never more than it holds', () => {
  const bank = new Bank();
  const { open, settle, ask, main } = phoneOf(bank, 'thuha');
  const saving = open('FSPW', 'FSRM012PW', 30_000_000);
  const order = { fdAcc: saving.no, bnfAcc: main.no, isFullSettle: false };
  expect(() => ask('createSettlementOnline', { ...order, beneficiaryAmount: 30_000_001 })).toThrow(/more than/);
  settle(saving.no, { isFullSettle: false, beneficiaryAmount: 5_000_000 });
  expect(saving.balance).toBe(25_000_000);
  settle(saving.no, { isFullSettle: true, beneficiaryAmount: 1 });
  expect(saving.status).toBe('CLOS');
});

test('money is added now or by schedule, until a month before the term ends', () => {
  const bank = new Bank();
  const { open, ask, main } = phoneOf(bank, 'thuha');
  const saving = open('FSOV', 'FSRM006OV', 1_000_000);
  const day = (days: number) => written(bank.clock.now() + days * DAY, 'YYYY-MM-DD');
  const order = { fromAcc: main.no, toAcc: saving.no, amount: 50_000 };
  const now = ask('savingCreateCAtoFD', { ...order, isNow: true });
  ask('savingCompleteCAtoFD', { tokenTransaction: now.tokenTransaction });
  expect(saving.balance).toBe(1_050_000);

  const dates = { isNow: false, freqCode: 'M', freq: 2, startedTime: day(1), expiredTime: day(120) };
  const later = ask('savingCreateCAtoFD', { ...order, ...dates });
  ask('savingCompleteCAtoFDSchedule', { tokenTransaction: later.tokenTransaction });
  bank.clock.forward(130 * DAY);
  bank.catchUp();
  expect(saving.balance).toBe(1_150_000);

  const untilTheEnd = { ...order, isNow: false, freqCode: 'D', startedTime: day(1), expiredTime: day(45) };
  expect(() => ask('savingCreateCAtoFD', untilTheEnd)).toThrow(/30 days/);
  expect(() => ask('savingCreateCAtoFD', { ...order, amount: 49_999, isNow: true })).toThrow(/minimum/);
  bank.clock.forward(40 * DAY);
  expect(() => ask('savingCreateCAtoFD', { ...order, isNow: true })).toThrow(/30 days/);
});

test('payments into a saving end with it, and nobody hears of them again', () => {
  const bank = new Bank();
  const { open, settle, ask, main } = phoneOf(bank, 'thuha');
  const saving = open('FSOV', 'FSRM012OV', 1_000_000);
  const day = (days: number) => written(bank.clock.now() + days * DAY, 'YYYY-MM-DD');
  const monthly = { isNow: false, freqCode: 'M', startedTime: day(1), expiredTime: day(300) };
  const order = ask('savingCreateCAtoFD', { ...monthly, fromAcc: main.no, toAcc: saving.no, amount: 50_000 });
  ask('savingCompleteCAtoFDSchedule', { tokenTransaction: order.tokenTransaction });
  bank.clock.forward(40 * DAY);
  bank.catchUp();
  expect(saving.balance).toBe(1_100_000);
  settle(saving.no);
  const told = bank.sms.length;
  bank.clock.forward(300 * DAY);
  bank.catchUp();
  expect(bank.sms).toHaveLength(told);
});

test("nobody opens, settles or feeds a saving out of somebody else's pocket, nor uses a token twice", () => {
  const bank = new Bank();
  const mine = phoneOf(bank, 'thuha');
  const theirs = phoneOf(bank, 'minhquan');
  const saving = mine.open('FSOV', 'FSRM006OV', 1_000_000);
  const order = { category: 'FS', productType: 'FSRM006', amount: 1_000_000 };
  const { tokenTransaction } = mine.ask('savingCreateSavingOnline', { ...order, fromAcc: mine.main.no });
  const attempts = [
    () => theirs.ask('savingCreateSavingOnline', { ...order, fromAcc: mine.main.no }),
    () => theirs.ask('savingCompleteSavingOnline', { tokenTransaction }),
    () => theirs.ask('createSettlementOnline', { fdAcc: saving.no, bnfAcc: theirs.main.no }),
    () => mine.ask('createSettlementOnline', { fdAcc: saving.no, bnfAcc: theirs.main.no }),
    () => theirs.ask('savingCreateCAtoFD', { fromAcc: mine.main.no, toAcc: saving.no, amount: 50_000, isNow: true }),
  ];
  for (const attempt of attempts) expect(attempt).toThrow();
  mine.ask('savingCompleteSavingOnline', { tokenTransaction });
  expect(() => mine.ask('savingCompleteSavingOnline', { tokenTransaction })).toThrow(/no longer valid/);
});
