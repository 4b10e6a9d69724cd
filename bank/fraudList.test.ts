/*
 * Checks that money stops when its receiver is put on the fraud list between the preparation of a
 * payment and its completion. One table takes the ways of paying through the same steps: prepare,
 * request a code, report the customer, complete. Two more tests cover a plan that is already
 * running and the loading of prepaid cards. The bank's ledger and texts are read directly, beside
 * what the phone is told.
 */
import type { RequestId } from '../app/core/house';
import type { Body } from './call';
import { DAY, written } from './clock';
import { SUPPLIERS } from './suppliers';
import { type Envelope, phoneOf, signed } from './testPhone';

const [MINE, THEIRS] = ['1001886601', '1002886601'];
type Ask = ReturnType<typeof phoneOf>['ask'];

/**
 * Returns a function that still waits for the phone, so that it fits the table. The extra fields
 * come last and replace the defaults.
 */
const transfer = (more: Body) => (ask: Ask) =>
  ask(
    'transferPrepare',
    signed({ type: 'N', fromAcc: MINE, toBenefitAcc: THEIRS, amount: '50000', purpose: '', ...more }),
  );
/**
 * A function, so that the date is worked out when a case runs and not when the table is built.
 */
const tomorrow = () => ({
  isNow: false,
  validatedDate: written(Date.now() + DAY, 'YYYY-MM-DD'),
  frqType: 'D',
  endType: 'L',
});
const elsewhere = { toBenefitBankId: '203', toBenefitAcc: '19030999' };

test.each<[way: string, prepare: (ask: Ask) => Promise<Envelope>, completes: RequestId]>([
  ['a transfer', transfer({}), 'transferVerify'],
  ['a planned transfer', (ask) => transfer(tomorrow())(ask), 'transferVerify'],
  ['a fast transfer', transfer({ ...elsewhere, type: 'A' }), 'transferVerifySML'],
  ['a transfer to a card', transfer({ ...elsewhere, type: 'C' }), 'transferVerifySML'],
  [
    'a normal transfer',
    transfer({ ...elsewhere, type: 'Y', toBenefitName: 'LE VAN AN', toBenefitBranchId: '20301' }),
    'transferVerify',
  ],
  [
    'a split transfer',
    (ask) => ask('prepareBatchSML', { ...elsewhere, type: 'A', fromAcc: MINE, amount: '1000000' }),
    'completeBatchSML',
  ],
  [
    'a list',
    async (ask) => {
      // The stored list is fetched first, and its items and account are sent back as the order.
      const { items, rolloutAccountNo } = (await ask('getListBatch', { batchNo: '0100000101' })).data;
      return ask('batchTransferPrepare', { items, rolloutAccountNo });
    },
    'batchVerify',
  ],
  [
    'lucky money',
    (ask) =>
      ask(
        'transferSendOTPLuckyMoney',
        signed({ type: 'N', fromAcc: MINE, toBenefitAcc: THEIRS, amount: '50000', isNow: true, idCard: 'blossom' }),
      ),
    'transferCompleteLuckyMoney',
  ],
  [
    'a repaid card',
    (ask) => ask('prePayAPI', { acctNo: MINE, contractNoEncode: 'CC01000002', amount: '50000' }),
    'payAPI',
  ],
  [
    'a bond',
    async (ask) => {
      const held = await ask('holdOrder', { exorderId: 'GD26120001' });
      // A successful answer carries another envelope in its data, and that one is handed on. A
      // refusal has no data, so the outer envelope with its code is returned.
      return held.data ?? held;
    },
    'confirmBondPayment',
  ],
])('%s brings nothing to somebody who got on the fraud list before the code', async (_, prepare, completes) => {
  const { bank, ask, code } = phoneOf('thuha');
  const accounts = [MINE, THEIRS].map((no) => bank.ledger.find(no!)!);
  // Reads the live accounts at each call, so the same function serves before and after.
  const balances = () => accounts.map(({ balance }) => balance);
  const before = balances();
  const { tokenTransaction } = (await prepare(ask)).data;
  await ask('sendOTPOnly', { tokenTransaction });
  // The report has to come after the preparation and the code, because an earlier one would
  // already show at the preparation.
  bank.customerNamed('minhquan')!.reported = 'BLOCK';
  // One proof holds the fields of the different completing requests, so every row can send the
  // same one.
  const proof = { tokenTransaction, authStr: code(), otpInput: code(), type: 'VERIFY', exorderId: 'GD26120001' };
  expect((await ask(completes, signed(proof))).code).toBe('TR-014');
  expect(balances()).toEqual(before);
  const { code: refused, data } = await prepare(ask);
  // A fresh attempt is either refused with a code or prepared with a warning; both count as
  // noticed.
  expect(refused ?? data.warningCode).toMatch(/^(TR-014|BLOCK)$/);
});

test('a planned payment stops once its receiver is on the fraud list, and the customer is told why', async () => {
  const { bank, ask, code } = phoneOf('thuha');
  const { tokenTransaction } = (await transfer(tomorrow())(ask)).data;
  await ask('sendOTPOnly', { tokenTransaction });
  expect((await ask('transferVerify', { tokenTransaction, authStr: code(), type: 'VERIFY' })).status).toBe(202);
  // Copies the number, which stays the starting point while the account goes on changing.
  const { balance } = bank.ledger.find(THEIRS!)!;
  const paidAfterDays = async () => {
    bank.clock.forward(2 * DAY);
    // The request itself matters here, not its answer: it makes the bank carry out what fell due.
    await ask('accountList');
    return bank.ledger.find(THEIRS!)!.balance - balance;
  };
  const paid = await paidAfterDays();
  expect(paid).toBeGreaterThan(0);
  bank.customerNamed('minhquan')!.reported = 'BLOCK';
  // The function returns the total since the start, so an equal figure means that nothing was
  // added in the two further days.
  expect(await paidAfterDays()).toBe(paid);
  expect(bank.sms.at(-1)!.text).toMatch(/khong bi tru tien.*gian lan/);
});

test('a prepaid card that was reported is not loaded', async () => {
  const { serviceId } = SUPPLIERS.find(({ categoryCode }) => categoryCode === 'RG_PPC')!;
  const order = { serviceId, from: MINE, amount: '50000', tranDate: written(Date.now(), 'YYYY-MM-DD') };
  const load = async (toCard: string) => (await phoneOf('thuha').ask('sendOTPPrepaidCard', { ...order, toCard })).code;
  // Each card is tried on a phone of its own, and the results keep the order of the cards: the
  // first is refused, the second gets no error code.
  expect(await Promise.all(['9704180000000999', '9704180000000018'].map(load))).toEqual(['TR-014', undefined]);
});
