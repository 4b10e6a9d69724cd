/*
 * Runs the answers about cards against a whole bank in memory, without a server or a phone. A
 * helper builds a bank, today's or one set to a given day, and a function that calls an answer by
 * name as a chosen customer. One-time codes are read from the bank's own text messages. Tests
 * about dates push the bank's clock forward and, where something has to fall due, let the bank
 * catch up before looking at the result.
 */
import { Bank } from '../bank';
import { Refusal, type SignedInCall } from '../call';
import { DAY, dayOf } from '../clock';
import type { Card } from '../people';
import { bankOn } from '../testPhone';
import { cardLoyaltyAnswers } from './cardLoyalty';
import { cardPointsAnswers } from './cardPoints';
import { cardRepaymentsAnswers } from './cardRepayments';
import { cardsAnswers } from './cards';
import { settingsAnswers } from './settings';

const all = {
  ...cardsAnswers,
  ...cardRepaymentsAnswers,
  ...cardLoyaltyAnswers,
  ...cardPointsAnswers,
  ...settingsAnswers,
};
type Answers = typeof all;

/** The bank's clock goes on while a test runs. */
const MINUTE = 60_000;

/** Today, unless the day matters. */
function at(userName = 'thuha', day?: string) {
  const bank = day ? bankOn(day) : new Bank();
  const ask = (id: keyof Answers, body: Record<string, unknown> = {}, as = userName) => {
    const customer = bank.customerNamed(as)!;
    const text = (field: string) => String(body[field] ?? '');
    // Carries only what these answers need: rest, address and english are absent, so an answer
    // that reads them finds undefined.
    const call = {
      bank,
      customer,
      body,
      text,
      flag: (field: string) => text(field) === 'true',
      say: ([vi]: string[]) => vi,
    };
    // biome-ignore lint/suspicious/noExplicitAny: answers of every shape
    return (all[id] as (call: SignedInCall) => any)(call as unknown as SignedInCall);
  };
  // Reads the newest message only, so it has to be called right after the request that sent the
  // code.
  const code = () => bank.sms.at(-1)!.text.match(/\d{8}/)![0];
  // The request comes before the code is read, because it is what sends the message.
  const proof = () => {
    const { tokenTransaction } = ask('verifyCard');
    return { tokenTransaction, otpInput: code() };
  };
  return { bank, ask, proof, code };
}

test('a card changes for its holder alone, and for one proof once', () => {
  const { bank, ask, proof, code } = at();
  const [mine, theirs] = ['thuha', 'ngocanh'].map((name) => bank.customerNamed(name)!.cards[1]!);
  const lock = { status: 'CUS_LOCK' };
  expect(() => ask('cardChangeStatus', { ...lock, ...proof(), cardId: theirs!.cardId })).toThrow();
  const used = proof();
  // A wrong code does not use up the proof: the same token works on the next line with the right
  // one.
  expect(() => ask('cardChangeStatus', { ...lock, ...used, otpInput: '1', cardId: mine!.cardId })).toThrow();
  ask('cardChangeStatus', { ...lock, ...used, cardId: mine!.cardId });
  expect(ask('listCardNew').map(({ status }: { status: string }) => status)).toEqual(['Card OK', 'Customer Block']);
  const unlock = { status: 'UNLOCK', cardIdEncode: mine!.cardId, contractNumber: mine!.contractNumber };
  // The proof that locks a card does not unlock it; that takes the session from makerTransaction
  // and sendOTP.
  expect(() => ask('cardChangeStatus', { ...unlock, ...proof() })).toThrow();
  const { sessionId } = ask('sendOTP', { transaction: ask('makerTransaction').message });
  ask('cardChangeStatus', { ...unlock, sessionId, otpInput: code() });
  expect(mine!.status).toBe('ACTIVE');
});

test('a request that the network sends twice is neither refused nor carried out again', () => {
  const { bank, ask, proof } = at();
  const [card, credit] = bank.customerNamed('thuha')!.cards as [Card, Card];
  const lost = { status: 'Lock Card Lost', cardId: card.cardId, ...proof() };
  ask('cardChangeStatus', lost);
  expect(() => ask('cardChangeStatus', lost)).toThrow('has been used');
  const exchange = { contractNumber: credit.contractNumber, point: 3_000_000 };
  // The first call exchanges the points and the second falls within the ten seconds of a
  // repetition, so both give the same balance. Carried out twice, the balances would differ.
  expect(ask('refundPointCard', exchange)).toEqual(ask('refundPointCard', exchange));
});

test('a repayment takes from the account what the card owes less, once', () => {
  const { bank, ask } = at();
  const card = bank.customerNamed('thuha')!.cards[1]!;
  const before = bank.ledger.find(card.rbsNumber)!.balance;
  expect(ask('getContractBalance', { cardIdEncode: card.cardId })).toMatchObject({
    fullPayment: 3_240_000,
    minPayment: 162_000,
  });
  // 3,240,000 less the 162,000 paid first leaves 3,078,000, so the second repayment clears the
  // card exactly.
  const body = { acctNo: card.rbsNumber, contractNoEncode: card.contractNumber, amount: '3078000', content: 'Tra no' };
  ask('payAPI', ask('prePayAPI', { ...body, amount: '162000' }));
  expect(ask('getContractBalance', { cardIdEncode: card.cardId })).toMatchObject({
    fullPayment: 3_078_000,
    minPayment: 0,
  });
  const { tokenTransaction, isTrust } = ask('prePayAPI', body);
  // Paying one's own card asks for no further proof, so the token can be settled at once.
  expect(isTrust).toBe(true);
  ask('payAPI', { tokenTransaction });
  expect(() => ask('payAPI', { tokenTransaction })).toThrow();
  expect(bank.ledger.find(card.rbsNumber)!.bookings.at(-1)!.remark).toBe('Tra no');
  expect(ask('getContractBalance', { cardIdEncode: card.cardId }).fullPayment).toBe(0);
  expect(bank.ledger.find(card.rbsNumber)!.balance).toBe(before - 3_240_000);
  const dollars = bank.ledger.ownedBy(bank.customerNamed('thuha')!.cif).find(({ currency }) => currency === 'USD')!;
  // Neither another customer's account nor one's own account in dollars can pay.
  for (const acctNo of [bank.customerNamed('ngocanh')!.cards[0]!.rbsNumber, dollars.no])
    expect(() => ask('prePayAPI', { ...body, acctNo, amount: '100' })).toThrow(Refusal);
});

test('what has to be paid of a card, and until when, changes with the statement alone', () => {
  const { bank, ask } = at('thuha', '2026-12-25');
  const card = bank.customerNamed('thuha')!.cards[1]!;
  // Moves the clock to a day by the difference, so the days have to be asked for in rising order.
  const on = (day: string) => {
    bank.clock.forward(dayOf(day) - bank.clock.now());
    const { minPayment, nextBillingDate } = ask('getContractBalance', { cardIdEncode: card.cardId });
    return [minPayment, nextBillingDate];
  };
  expect(on('2026-12-26')).toEqual([162_000, '15/01/2027']);
  // More than the 162,000 due, so nothing has to be paid until the next statement; 2,000,000 of
  // the debt remain.
  const repayment = { acctNo: card.rbsNumber, contractNoEncode: card.contractNumber, amount: '1240000' };
  ask('payAPI', ask('prePayAPI', repayment));
  expect(on('2027-01-15')).toEqual([0, '15/01/2027']);
  bank.ledger.book(
    [
      [card.creditAccount!, -6_000_000],
      [bank.ledger.own('shops'), 6_000_000],
    ],
    { remark: 'Mua sam' },
  );
  // The new purchase of 6,000,000 is not yet on a statement and changes nothing. A day later the
  // debt of 8,000,000 is, and 5 percent of it makes 400,000.
  expect(on('2027-01-20')).toEqual([0, '15/01/2027']);
  expect(on('2027-01-21')).toEqual([400_000, '15/02/2027']);
});

// The columns are the holder's choice, the money in the paying account and what the bank is
// expected to take.
test.each([
  ['all of it', 'FULLPAYMENT', 184_000_000, 3_240_000],
  ['the least', 'MINPAYMENT', 184_000_000, 162_000],
  ['what is there', 'FULLPAYMENT', 1_000_000, 1_000_000],
])('on the due day the bank takes what the holder has chosen: %s', (_, payment, balance, taken) => {
  const { bank, ask } = at('thuha', '2026-12-25');
  const card = bank.customerNamed('thuha')!.cards[1]!;
  const [payer, debt] = [card.rbsNumber, card.creditAccount!].map((no) => bank.ledger.find(no)!);
  // Brings the paying account to exactly the wanted balance, whether money has to be added or
  // taken away.
  bank.ledger.book(
    [
      [payer!.no, balance - payer!.balance],
      [bank.ledger.own('banks'), payer!.balance - balance],
    ],
    { remark: '' },
  );
  ask('changeCard', { contractNumber: card.contractNumber, rbsNumber: card.rbsNumber, payment });
  const due = dayOf(ask('getContractBalance', { cardIdEncode: card.cardId }).nextBillingDate);
  // Stops a minute before the due day ends, so the collection has to happen within that day and
  // not after it.
  bank.clock.forward(due + DAY - MINUTE - bank.clock.now());
  bank.catchUp();
  expect(payer!.balance).toBe(balance - taken);
  expect(debt!.balance).toBe(taken - 3_240_000);
  // A message is expected only when the money falls short: 3,240,000 owed less 1,000,000 taken
  // leaves the 2,240,000 it names.
  expect(bank.sms.map(({ text }) => text)).toEqual(
    taken < balance ? [] : [expect.stringContaining('2,240,000 VND trong hom nay')],
  );
});

test('a card works to the end of the month that is printed on it', () => {
  const { bank, ask, proof } = at('thuha', '2026-12-25');
  const card = bank.customerNamed('thuha')!.cards[1]!;
  const status = () => ask('listCardNew')[1].status;
  // The last day of the printed month still counts; only the day after it closes the card, and
  // then not even a valid proof opens it again.
  bank.clock.forward(dayOf('2029-12-31') - bank.clock.now());
  bank.catchUp();
  expect(status()).toBe('Card OK');
  bank.clock.forward(DAY);
  bank.catchUp();
  expect(status()).toBe('Card Closed');
  expect(() => ask('cardChangeStatus', { ...proof(), cardId: card.cardId, status: 'Card OK' })).toThrow(/expired/);
});

test('a new cash-back category begins with the next statement', () => {
  const { bank, ask } = at();
  const { cardId } = bank.customerNamed('thuha')!.cards[1]!;
  const chosen = () =>
    ask('loyaltyCard', { cardId }).msgData.find(({ selected }: { selected: boolean }) => selected).id;
  const told = () => ask('cardGroupHistoryLoyalty', { cardId, type: 'CARD_GROUP' });
  ask('setCardGroupLoyalty', { cardId, cardGroup: 'education' });
  const [now, next] = told();
  expect(dayOf(next.dateTo) - dayOf(now.dateTo)).toBe(DAY);
  // The second entry's date is the moment of change: a minute before it the old category still
  // holds, and at it the new one takes over and the list shrinks to one entry.
  bank.clock.forward(dayOf(next.dateTo) - MINUTE - bank.clock.now());
  bank.catchUp();
  expect(chosen()).toBe('ecom');
  bank.clock.forward(MINUTE);
  bank.catchUp();
  expect(chosen()).toBe('education');
  expect(told()).toHaveLength(1);
});

test('a card that the bank has closed keeps its points; one that its owner has locked can give them', () => {
  const { bank, ask } = at();
  const card = bank.customerNamed('thuha')!.cards[1]!;
  const exchange = { contractNumber: card.contractNumber, point: 3_000_000 };
  const cashback = () => {
    const { termMappingId, requestKey } = ask('getPointLoyalty', { cardId: card.cardId });
    return ask('requestLoyalty', { issuingContract: card.contractNumber, point: 100_000, termMappingId, requestKey });
  };
  // The status is set directly on the card, because here the bank closes it and not its holder.
  card.status = 'CLOSED';
  expect(() => ask('refundPointCard', exchange)).toThrow(Refusal);
  expect(cashback).toThrow('of this card');
  card.status = 'LOCKED';
  expect(ask('refundPointCard', exchange)).toMatchObject({ point: expect.any(Number) });
});

test('premium points last to the end of their year, as the bank says all along', () => {
  const { bank, ask } = at();
  const { cardId, contractNumber, creditAccount } = bank.customerNamed('thuha')!.cards[1]!;
  const points = () => ask('getPointCard', { cardId }).resPointNumWay4;
  ask('refundPointCard', { contractNumber, point: 3_000_000 });
  const { point, expirationPoint, expirationDate } = points();
  // The welcome of 5,000,000 less 3,000,000 leaves about 2,000,000. The bound is loose, as
  // purchases add to it.
  expect([point > 1_900_000, expirationPoint]).toEqual([true, point]);
  // A minute before the year ends the points are all there; a minute later none are, the welcome
  // included.
  bank.clock.forward(dayOf(expirationDate) + DAY - MINUTE - bank.clock.now());
  expect(points().point).toBe(point);
  bank.clock.forward(MINUTE);
  expect(points().point).toBe(0);
  bank.ledger.book(
    [
      [creditAccount!, -5_000_000],
      [bank.ledger.own('shops'), 5_000_000],
    ],
    { remark: 'Mua sam' },
  );
  // Spending in the new year starts from nothing: 5,000,000 dong bring 5,000 points, and the
  // welcome is not given again.
  expect(points()).toMatchObject({ point: 5_000, expirationPoint: 5_000 });
});
