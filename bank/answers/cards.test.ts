import { Bank } from '../bank';
import { Refusal, type SignedInCall } from '../call';
import { cardRepaymentsAnswers } from './cardRepayments';
import { cardsAnswers } from './cards';
import { settingsAnswers } from './settings';

const all = { ...cardsAnswers, ...cardRepaymentsAnswers, ...settingsAnswers };
type Answers = typeof all;

function at(userName = 'thuha') {
  const bank = new Bank();
  const ask = (id: keyof Answers, body: Record<string, unknown> = {}, as = userName) => {
    const customer = bank.customerNamed(as)!;
    const text = (field: string) => String(body[field] ?? '');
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
  const code = () => bank.sms.at(-1)!.text.match(/\d{8}/)![0];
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
  expect(() => ask('cardChangeStatus', { ...lock, ...used, otpInput: '1', cardId: mine!.cardId })).toThrow();
  ask('cardChangeStatus', { ...lock, ...used, cardId: mine!.cardId });
  expect(ask('listCardNew').map(({ status }: { status: string }) => status)).toEqual(['Card OK', 'Customer Block']);
  const unlock = { status: 'UNLOCK', cardIdEncode: mine!.cardId, contractNumber: mine!.contractNumber };
  expect(() => ask('cardChangeStatus', { ...unlock, ...proof() })).toThrow();
  const { sessionId } = ask('sendOTP', { transaction: ask('makerTransaction').message });
  ask('cardChangeStatus', { ...unlock, sessionId, otpInput: code() });
  expect(mine!.status).toBe('ACTIVE');
});

test('a repayment takes from the account what the card owes less, once', () => {
  const { bank, ask } = at();
  const card = bank.customerNamed('thuha')!.cards[1]!;
  const before = bank.ledger.find(card.rbsNumber)!.balance;
  expect(ask('getContractBalance', { cardIdEncode: card.cardId })).toMatchObject({
    fullPayment: 3_240_000,
    minPayment: 162_000,
  });
  const body = { acctNo: card.rbsNumber, contractNoEncode: card.contractNumber, amount: '3240000', content: 'Tra no' };
  const { tokenTransaction, isTrust } = ask('prePayAPI', body);
  expect(isTrust).toBe(true);
  ask('payAPI', { tokenTransaction });
  expect(() => ask('payAPI', { tokenTransaction })).toThrow();
  expect(bank.ledger.find(card.rbsNumber)!.bookings.at(-1)!.remark).toBe('Tra no');
  expect(ask('getContractBalance', { cardIdEncode: card.cardId }).fullPayment).toBe(0);
  expect(bank.ledger.find(card.rbsNumber)!.balance).toBe(before - 3_240_000);
  const dollars = bank.ledger.ownedBy(bank.customerNamed('thuha')!.cif).find(({ currency }) => currency === 'USD')!;
  for (const acctNo of [bank.customerNamed('ngocanh')!.cards[0]!.rbsNumber, dollars.no])
    expect(() => ask('prePayAPI', { ...body, acctNo, amount: '100' })).toThrow(Refusal);
});
