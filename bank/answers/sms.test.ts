/*
 * Tests the registration for balance messages as a customer's phone meets it: what is charged,
 * which accounts are offered, and how the paid months follow one another and end. The tests ask
 * the services and then read the ledger, clock and sent messages of the bank behind the phone.
 */
import { DAY, dayOf, written } from '../clock';
import { bankOn, phoneOf } from '../testPhone';

const ACCOUNT = '1001886601';
const ORDER = {
  action: 'INSERT',
  feeAccount: ACCOUNT,
  feeInfo: { serviceCode: 'SMS-A1' },
  phones: [{ phoneNo: '0912345601' }],
  accountNumberInfos: [{ accountNumber: ACCOUNT }],
};

test('a registration is paid once, however often it was prepared', async () => {
  const { bank, ask, code } = phoneOf('thuha');
  const account = bank.ledger.find(ACCOUNT)!;
  const before = account.balance;
  // Both are prepared before either is completed, so both pass the first check; the second fails
  // when it is judged anew.
  const prepares = async () => ({ ...(await ask('initiateSms', ORDER)).data, otpInput: code() });
  const [first, second] = [await prepares(), await prepares()];
  expect((await ask('completeSms', first)).status).toBe(200);
  expect((await ask('completeSms', second)).status).not.toBe(200);
  // SMS-A1 costs 20,000 and a tenth in tax, so one phone pays 22,000.
  expect(account.balance).toBe(before - 22_000);
});

test('an account that may be overdrawn is offered like any other', async () => {
  const { bank, ask } = phoneOf('thuha');
  bank.ledger.find(ACCOUNT)!.floor = -80_000_000;
  expect((await ask('accountListSms', { excludeOd: true })).data).toMatchObject([{ acctNo: ACCOUNT }]);
});

test('messages are paid to the same day of each month, and the last one says that they end', async () => {
  const { bank, ask, code } = phoneOf('thuha', bankOn('2027-01-31'));
  const account = bank.ledger.find(ACCOUNT)!;
  await ask('completeSms', { ...(await ask('initiateSms', { ...ORDER, autoRenew: 1 })).data, otpInput: code() });
  const paidUntil = async () => written((await ask('getInfoSms')).data.data.expireTime, 'DD/MM');
  const days = [await paidUntil()];
  for (const month of ['2027-03-01', '2027-04-01']) {
    bank.clock.forward(dayOf(month) - bank.clock.now());
    days.push(await paidUntil());
  }
  // Months are counted from 31 January each time, so the short February does not pull March down
  // to the 28th.
  expect(days).toEqual(['28/02', '31/03', '30/04']);
  bank.ledger.book(
    [
      [ACCOUNT, -account.balance],
      [bank.ledger.own('shops'), account.balance],
    ],
    { remark: 'Mua sam' },
  );
  // This passes 30 April, when the emptied account cannot pay.
  bank.clock.forward(31 * DAY);
  expect((await ask('getInfoSms')).data.phones).toEqual([]);
  expect(bank.sms.at(-1)!.text).toMatch(/SMS bien dong so du da dung/);
});
