import { DAY } from '../clock';
import { bankOn, phoneOf } from '../testPhone';

const WAITING = { acfProductCode: 'ACF0682', creditContractNumber: 'HDTD-0682' };
const ORDER = { creditContractNumber: 'HDTD-0417', disbursedAmount: '150000000', rateTitle: 'Y', rateValue: 6.9 };
type Phone = ReturnType<typeof phoneOf>;

async function borrows({ ask, code }: Phone, order: typeof ORDER) {
  const prepared = await ask('loanSuggestPrepare', order);
  if (prepared.status !== 200) return prepared;
  return ask('loanSuggestComplete', { ...prepared.data, ...order, otpInput: code() });
}

test('a contract gives money only to whom it is for, and only once it is confirmed', async () => {
  const phone = phoneOf('hoainam');
  const { ask, code, bank } = phone;
  const stranger = phoneOf('thuha', bank);
  expect((await stranger.ask('checkContract', WAITING)).code).toBe('SL-001');
  expect((await stranger.ask('loanSuggestPrepare', ORDER)).status).toBe(400);
  expect((await ask('confirmContractPrepare')).code).toBe('SL-001');

  const order = { ...ORDER, creditContractNumber: 'HDTD-0682', rateTitle: 'N', rateValue: 8.9 };
  expect((await borrows(phone, order)).status).toBe(400);
  await ask('confirmContractInit', WAITING);
  const { data } = await ask('confirmContractPrepare');
  const proof = { ...data, otpInput: code() };
  expect((await ask('confirmContractComplete', { ...proof, ...WAITING, acfProductCode: 'ACF0417' })).status).toBe(400);
  expect((await ask('confirmContractComplete', { ...proof, ...WAITING })).status).toBe(200);
  expect((await ask('getAvailableContract')).data).toEqual([]);
  expect((await borrows(phone, order)).status).toBe(200);
});

test('loans keep to the limit and the agreed rate, and are taken back with interest when they are due', async () => {
  const phone = phoneOf('hoainam', bankOn('2026-01-05'));
  const { ask, code, bank } = phone;
  for (const wrong of [{ disbursedAmount: '150000001' }, { disbursedAmount: '0' }, { rateValue: 1 }])
    expect((await ask('loanSuggestPrepare', { ...ORDER, ...wrong })).status).toBe(400);

  // Two requests for the whole limit: the second finds it used.
  const { data } = await ask('loanSuggestPrepare', ORDER);
  const first = { ...data, otpInput: code() };
  expect((await ask('loanSuggestComplete', { ...first, ...ORDER, disbursedAmount: '1' })).status).toBe(400);
  const { data: loan } = await borrows(phone, ORDER);
  expect((await ask('loanSuggestComplete', { ...first, ...ORDER })).code).toBe('SL-002');

  const account = bank.ledger.find(loan.accNo.replace(/\D/g, ''))!;
  expect(account.balance).toBe(-150_000_000);
  bank.clock.forward(370 * DAY);
  await ask('accountList');
  expect(account).toMatchObject({ balance: 0, status: 'CLOS' });
  expect(account.bookings.at(-1)!.legs[2]![1]).toBe(10_350_000);
  expect(bank.ledger.total('VND')).toBe(0);
});

test('who cannot repay a loan on its day is told so once, and repays it as soon as the money is there', async () => {
  const phone = phoneOf('hoainam');
  const { ask, bank } = phone;
  const { data: loan } = await borrows(phone, ORDER);
  const payer = bank.ledger.find('1006886601')!;
  const pays = (units: number) =>
    bank.ledger.book(
      [
        [payer.no, units],
        [bank.ledger.own('shops'), -units],
      ],
      { remark: '' },
    );
  pays(-payer.balance);
  const before = bank.sms.length;
  bank.clock.forward(370 * DAY);
  await ask('accountList');
  expect(bank.sms.slice(before).map(({ text }) => text)).toEqual([expect.stringMatching(/1006887702 den han hom nay/)]);
  pays(200_000_000);
  bank.clock.forward(DAY);
  await ask('accountList');
  expect(bank.ledger.find(loan.accNo.replace(/\D/g, ''))!.status).toBe('CLOS');
});
