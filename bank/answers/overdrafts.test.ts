import { DAY, written } from '../clock';
import { monthsAfter } from '../deposits';
import { available } from '../ledger';
import { phoneOf } from '../testPhone';

const ACCOUNT = '1001886601';
const SAVING = '1001888801';
const FIRST = JSON.stringify({ 1: [] });
const WITH_SAVING = JSON.stringify({ 1: [SAVING] });

type Phone = ReturnType<typeof phoneOf>;

const orderFrom = ({ bank }: Phone) => ({
  fdList: SAVING,
  rolloutAcctNo: ACCOUNT,
  purpose: '46',
  odLimitReq: 80_000_000,
  expireDate: written(monthsAfter(bank.clock.now(), 12), 'DD/MM/YYYY'),
});

async function proves(phone: Phone, id: 'overdraftCompleteRegister' | 'overdraftCompleteClose', prepared: object) {
  return phone.ask(id, { ...prepared, otpInput: phone.code() });
}
async function opens(phone: Phone, more = {}) {
  const { data, status } = await phone.ask('overdraftSendOTPRegister', { ...orderFrom(phone), ...more });
  if (status !== 200) return { status, data };
  await phone.ask('sendOTPOnly', data);
  return proves(phone, 'overdraftCompleteRegister', data);
}
async function closes(phone: Phone, data: string) {
  const prepared = await phone.ask('overdraftPrepareClose', { accountNumber: ACCOUNT, data });
  return prepared.status === 200 ? proves(phone, 'overdraftCompleteClose', prepared.data) : prepared;
}
/** Spends down to so much below zero. */
function owes({ bank }: Phone, units: number) {
  const account = bank.ledger.find(ACCOUNT)!;
  bank.ledger.book(
    [
      [ACCOUNT, -account.balance - units],
      [bank.ledger.own('shops'), account.balance + units],
    ],
    { remark: 'Mua sam' },
  );
  return account;
}

test('an overdraft reaches as far as its saving secures, costs interest, and closes once it is paid back', async () => {
  const phone = phoneOf('thuha');
  const { bank, ask } = phone;
  const account = bank.ledger.find(ACCOUNT)!;
  const before = available(account);
  const turns = async () => (await ask('getAllTurns')).data.length;
  const turnsBefore = await turns();
  expect((await opens(phone)).data).toMatchObject({ odLimitAmount: 80_000_000 });
  expect(available(account)).toBe(before + 80_000_000);
  expect(await turns()).toBe(turnsBefore + 1);
  expect((await ask('createSettlementOnline', { fdAcc: SAVING, bnfAcc: ACCOUNT })).code).toBe('SV-010');
  expect((await ask('creationInfo')).data.FDList).toEqual([]);

  expect(() => owes(phone, 80_000_001)).toThrow();
  owes(phone, 36_500_000);
  bank.clock.forward(10 * DAY);
  const { data } = await ask('getRegistedOverDraffInfo', { accountNumber: ACCOUNT });
  expect(data.odAccount.accruedInterestOverdraf).toBe(75_000);
  expect((await closes(phone, FIRST)).message).toContain('36,575,000 VND');
  expect(available(account)).toBe(43_500_000);

  owes(phone, -100_000);
  expect((await closes(phone, FIRST)).status).toBe(200);
  expect([account.balance, account.floor]).toEqual([25_000, 0]);
  expect(bank.ledger.find(SAVING)).toMatchObject({ status: 'ACTV', facts: { category: 'FS' } });
  expect((await ask('creationInfo')).data.FDList).toHaveLength(1);
  expect(bank.ledger.total('VND')).toBe(0);
});

test('a saving that is settled with its overdraft pays what is owed', async () => {
  const phone = phoneOf('thuha');
  await opens(phone);
  const account = owes(phone, 80_000_000);
  expect((await closes(phone, WITH_SAVING)).status).toBe(200);
  expect(account.balance).toBeGreaterThanOrEqual(20_000_000);
  expect(phone.bank.ledger.find(SAVING)!.status).toBe('CLOS');
  expect((await phone.ask('getOverdraftList')).data.odAccount).toEqual([]);
});

test('a second saving adds to the same overdraft, up to the same last day', async () => {
  const phone = phoneOf('thuha');
  const { ask, bank } = phone;
  await opens(phone);
  const wish = { category: 'FS', productType: 'FSRM006', fromAcc: ACCOUNT, amount: 10_000_000 };
  await ask('savingCompleteSavingOnline', (await ask('savingCreateSavingOnline', wish)).data);
  const [{ receiptNo: fdList, odLimitReq }] = (await ask('creationInfo')).data.FDList;
  const second = { fdList, odLimitReq };
  const sooner = written(monthsAfter(bank.clock.now(), 6), 'DD/MM/YYYY');
  expect((await opens(phone, { ...second, rolloutAcctNo: '1001886602' })).status).toBe(400);
  expect((await opens(phone, { ...second, expireDate: sooner })).status).toBe(400);
  expect((await opens(phone, second)).status).toBe(202);
  expect(bank.ledger.find(ACCOUNT)!.floor).toBe(-88_000_000);
  expect((await closes(phone, FIRST)).status).toBe(200);
  expect(bank.ledger.find(ACCOUNT)!.floor).toBe(-8_000_000);
});

const paysBack = ({ bank }: Phone, units: number) =>
  bank.ledger.book(
    [
      [bank.ledger.own('banks'), -units],
      [ACCOUNT, units],
    ],
    { remark: 'Tra no' },
  );

test('who pays what the account says owes nothing, and their own money is no debt', async () => {
  const phone = phoneOf('thuha');
  await opens(phone);
  owes(phone, 10_000_000);
  const total = async () => (await phone.ask('caSaDetail', { accNo: ACCOUNT })).data.tongTienThanhToan;
  phone.bank.clock.forward(10 * DAY);
  expect(await total()).toBe(10_020_548);
  paysBack(phone, 10_020_547);
  expect(await total()).toBe(1);
  for (const more of [1, 5_000_000]) {
    paysBack(phone, more);
    expect(await total()).toBe(0);
  }
});

test('after its last day there is no credit left, and who pays what the account says is free at once', async () => {
  const phone = phoneOf('thuha');
  const { bank, ask } = phone;
  await opens(phone);
  const account = owes(phone, 50_000_000);
  const owed = async () => (await ask('caSaDetail', { accNo: ACCOUNT })).data;
  bank.clock.forward(10 * DAY);
  expect(await owed()).toMatchObject({ laiThauChi: 102_740, duNoGoc: 50_000_000, tongTienThanhToan: 50_102_740 });
  bank.clock.forward(360 * DAY);
  expect((await ask('creationInfo')).code).toBe('OD-001');
  expect(account.floor).toBe(0);
  expect(bank.sms.at(-1)!.text).toMatch(/1001886601 da het han/);
  const { tongTienThanhToan: total } = await owed();
  paysBack(phone, total - 1);
  expect((await ask('creationInfo')).code).toBe('OD-001');
  expect(await owed()).toMatchObject({ tongTienThanhToan: 1 });
  paysBack(phone, 1);
  expect((await ask('creationInfo')).data.FDList).toHaveLength(1);
  expect(account.balance).toBe(0);
  expect(bank.ledger.total('VND')).toBe(0);
});

test('the bank goes by its own books, whatever the phone says', async () => {
  const phone = phoneOf('thuha');
  const order = orderFrom(phone);
  for (const wrong of [
    { fdList: '1002888801' },
    { fdList: '1001888802' },
    { rolloutAcctNo: '1002886601' },
    { odLimitReq: 90_000_000 },
    { expireDate: '01/01/2050' },
    { purpose: '0' },
  ])
    expect((await phone.ask('overdraftSendOTPRegister', { ...order, ...wrong })).status).toBe(400);

  // Two requests for one saving: the second finds it taken.
  const one = await phone.ask('overdraftSendOTPRegister', order);
  await opens(phone);
  await phone.ask('sendOTPOnly', one.data);
  expect((await proves(phone, 'overdraftCompleteRegister', one.data)).status).toBe(400);

  const stranger = phoneOf('minhquan', phone.bank);
  for (const data of [FIRST, WITH_SAVING])
    expect((await stranger.ask('overdraftPrepareClose', { accountNumber: ACCOUNT, data })).status).toBe(400);
  for (const data of ['', '{"1":["1001888802"]}', '{"2":[]}', 'null'])
    expect((await closes(phone, data)).status).toBe(400);
});

test('an unsecured overdraft keeps to the approved limit and is paid back from other accounts at its end', async () => {
  const phone = phoneOf('thuha');
  const { bank, ask } = phone;
  const order = { odLimitAmount: '30000000', rolloutAcctNo: ACCOUNT, isAutoDept: true };
  const prepare = (more = {}) => ask('overdraftPrepareRegisterNN', { ...order, ...more });
  for (const wrong of [{ odLimitAmount: '9999999' }, { odLimitAmount: '50000001' }, { rolloutAcctNo: '1002886601' }])
    expect((await prepare(wrong)).status).toBe(400);
  expect((await ask('overdraftInit')).code).toBe('OD-006');

  const one = await prepare();
  const proof = { ...one.data, otpInput: phone.code() };
  expect((await ask('overdraftStaffComplete', proof)).status).toBe(400);
  expect((await ask('overdraftCompleteRegisterNN', proof)).data.odLimitAmount).toBe(30_000_000);
  expect((await prepare({ odLimitAmount: '20000001' })).code).toBe('OD-009');
  expect((await ask('getPaymentAccount')).data.accounts.map(({ acctNo }: { acctNo: string }) => acctNo)).toEqual([
    '1001886602',
  ]);

  const account = owes(phone, 30_000_000);
  expect(() => owes(phone, 30_000_001)).toThrow();
  bank.clock.forward(370 * DAY);
  await ask('accountList');
  expect(account.balance).toBeGreaterThan(-30_000_000);
  expect(bank.ledger.find('1001886602')!.balance).toBeLessThan(12_350_000);
  expect(bank.ledger.total('VND')).toBe(0);
});
