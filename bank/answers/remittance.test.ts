/*
 * Plays customers' phones against the bank and checks what becomes of money sent abroad or
 * exchanged. `sender` gives a test one phone with helpers that go through requests: papers are
 * uploaded and attached, an order is priced and prepared, proved in two steps and then created.
 * That order counts, because creating is refused before the proof. `judge` speaks for the bank by
 * approving an application, returning it or asking back. Several phones can share one bank, and
 * balances are read straight from its ledger.
 */
import type { Bank } from '../bank';
import type { Body } from '../call';
import { DAY } from '../clock';
import { rates } from '../exchange';
import { judge, REVIEW } from '../remittances';
import { settings } from '../settings';
import { type Envelope, phoneOf } from '../testPhone';
import { softTokenCode } from '../verification';

/** A customer's phone with which money is sent abroad. */
function sender(userName: string, known?: Bank) {
  // Handing in a bank that exists already lets a second phone work on the same ledger and clock,
  // which the checks with another customer rely on.
  const { bank, ask, call } = phoneOf(userName, known, true);
  const customer = bank.customerNamed(userName)!;
  const application = (method: string, code: string, body: Body = {}) =>
    call({ method, path: `cross-exchange/v1/application/${code}`, body });
  const main = bank.ledger.ownedBy(customer.cif)[0]!;
  const files = async (code: string) => (await ask('applicationSearch', { code })).data.items;

  async function attach(requestCode: string, checklistCode: string, content = '%PDF-1.7') {
    const sent = await ask('uploadTTRDocument', {
      files: new File([content], 'paper.pdf'),
      module_code: 'chuyentien_qt',
      module_app_id: requestCode,
      api_key: settings.documentKey,
    });
    if (!sent.data) return sent;
    return ask('attachFileChecklist', { requestCode, checklistCode, fileId: sent.data.data[0].uuid });
  }
  async function prepare(code: string, order: Body = {}) {
    const asked = {
      amount: 2_500,
      currency: 'AUD',
      feeType: 'OUR',
      paymentAccNo: main.no,
      feeAccNo: main.no,
      ...order,
    };
    const { data: told } = await ask('ttrExchangeRate', { ...asked, type: 'CT_TD_RB_OL' });
    // Amount and fee are rounded to whole dong separately and then added, and the balance is
    // expected to fall by exactly this total. Rounding the sum can differ: 0.5 and 0.5 give 2
    // apart but 1 together.
    const total = Math.round(asked.amount * told.exchangeRate) + Math.round(told.fee.sumDisplay);
    const prepared = await ask('ttrPrepare', { tranSn: code, amount: total });
    return { asked, total, prepared };
  }
  // An order is confirmed in two steps, a code from the soft token and then a face. The code is
  // made from the `tranId` inside the challenge, so the challenge has to be asked for first.
  async function prove({ data }: Envelope) {
    const { tokenTransaction } = data;
    const { data: challenge } = await ask('sendOTPOnly', { tokenTransaction });
    const { tranId } = JSON.parse(challenge.qrString);
    const authStr = softTokenCode(customer.softToken!.secret, tranId);
    const first = await ask('ttrVerify', { tokenTransaction, authStr, type: 'VERIFY' });
    const verification = bank.verifications.find(tokenTransaction, customer);
    const face = verification.steps[1]!;
    // The face step is played inside the bank and not through requests: starting it gives an
    // access, with which a face is taken and put into `shown` for the check. It has to be done
    // before COMPLETE is sent.
    const { access } = bank.verifications.start(verification, face);
    face.shown = [bank.verifications.takeFace(access)!];
    bank.verifications.check(verification, face, '');
    return [first, await ask('ttrVerify', { tokenTransaction, authStr, type: 'COMPLETE' })];
  }
  const create = (refRequestCode: string, order: Body) =>
    ask('ttrApplicationCreateV2', { type: 'CT_TD_RB_OL', data: { refRequestCode, requestCodeError: null, ...order } });
  return { bank, customer, ask, application, main, files, attach, prepare, prove, create };
}

/**
 * Complete apart from its papers. `more` is spread last, so a test can spoil one field and leave
 * the others valid.
 */
const school = (paymentAccNo: string, more: Body = {}) => ({
  type: 'CT_TD_RB_OL_HMHS',
  data: {
    currency: 'AUD',
    purposeCode: 'CTO1.01.002',
    amount: 4_000,
    beneficiaryAccountNumber: '112233',
    beneficiaryBankCode: 'KOALAU2S',
    beneficiaryName: 'HARBOUR COLLEGE',
    beneficiaryAddress: 'SYDNEY',
    paymentAccNo,
    transitCode: '062000',
    remark: 'DEPOSIT',
    customerName: 'NGUYEN THU HA',
    customerAddress: 'HA NOI',
    ...more,
  },
});

test('a file goes to the bank complete, comes back for a correction and is approved', async () => {
  const { bank, ask, application, main, files, attach } = sender('thuha');
  const { data } = await ask('ttrApplicationCreate', school(main.no));
  const code: string = data.requestCode;
  expect(await files('APPLICATION_PROCESS')).toHaveLength(0);
  const send = async (more?: Body) => (await application('PUT', code, school(main.no, more))).data;
  expect(await send()).toMatchObject({ code: -1, message: /missing/ });
  // The name ends in pdf but the content does not begin like one, and the first bytes decide.
  expect((await attach(code, 'ADMISSION', 'MZ no paper')).status).toBe(400);
  for (const paper of ['ADMISSION', 'RELATION']) await attach(code, paper);

  // The papers are there by now, so each row has a single fault and must be reported with the part
  // of the form it belongs to. An amount of 0, for example, is read as undefined, and a purpose
  // that begins with CTO1 needs an amount, which gives NLOL05.
  for (const [wrong, inputErrorCode] of [
    [{ transitCode: '013001' }, 'NLOL03'],
    [{ beneficiaryBankCode: 'KOALAU9X' }, 'NLOL03'],
    [{ paymentAccNo: '1002886601' }, 'NLOL01'],
    [{ amount: 0 }, 'NLOL05'],
  ] as const)
    expect(await send(wrong)).toMatchObject({ code: -1, inputErrorCode });
  // Sending twice gives the same answer: the first hands the file in, the second finds it in
  // process and does not hand it in again.
  expect(await send()).toEqual({ requestCode: code });
  expect(await send()).toEqual({ requestCode: code });

  judge(bank, code, { wrong: ['NLOL06'], papers: ['ADMISSION'] });
  expect((await application('GET', code)).data).toMatchObject({
    inputErrorCode: 'NLOL06',
    checklist: [{ code: 'ADMISSION', attachments: [] }],
  });
  const corrected = { remark: 'DEPOSIT STUDENT 1' };
  // Correcting the text is not enough while the paper that the bank wants again is missing.
  expect((await send(corrected)).code).toBe(-1);
  await attach(code, 'ADMISSION');
  expect(await send(corrected)).toEqual({ requestCode: code });
  expect((await attach(code, 'ADMISSION')).status).toBe(400);
  judge(bank, code);
  // After approval the same data still passes as a repeat, but another remark is declined, because
  // the approval holds for what was stated.
  expect(await send(corrected)).toEqual({ requestCode: code });
  expect((await send({ remark: 'SOMETHING ELSE' })).code).toBe(-1);
  // The leaps add up: 61 and then 120 days put the last look 181 days after the first. The
  // approval ends before the papers do, so the second look finds the approval expired and the
  // papers still good.
  const approved = async (later: number) => {
    bank.clock.forward(later);
    return sender('thuha', bank).files('APPLICATION_APPROVE');
  };
  expect(await approved(REVIEW)).toMatchObject([{ requestCode: code, expiredApprove: false }]);
  expect(await approved(61 * DAY)).toMatchObject([{ expiredApprove: true, expiredDocument: false }]);
  // Old papers do not get it approved once more.
  expect(await approved(120 * DAY)).toMatchObject([{ expiredDocument: true }]);
  // A lapsed file may be sent again under its old code, so what stops it here is the lack of
  // papers and not its state.
  const renewed = await sender('thuha', bank).application('PUT', code, school(main.no));
  expect(renewed.data).toMatchObject({ code: -1, message: /missing/ });
});

test('an order is paid once, for what was confirmed, by whom it belongs to', async () => {
  const { bank, customer, main, files, prepare, prove, create, ask, application } = sender('thanhmai');
  const code = (await files('APPLICATION_APPROVE')).find(
    ({ amount }: { amount: number }) => amount === 2_500,
  ).requestCode;
  const before = main.balance;
  const { asked, total, prepared } = await prepare(code);
  expect((await create(code, asked)).status).toBe(400);
  const [first, last] = await prove(prepared);
  expect([first!.data.completed, last!.data.completed]).toEqual([false, true]);
  // The rate that was confirmed holds, whatever has happened to it since.
  rates(bank).AUD.sell = 17_000;
  const { data: order } = await create(code, asked);
  expect(order).toMatchObject({ isProcessing: false });
  expect(main.balance).toBe(before - total);
  expect(await create(code, asked)).toMatchObject({ status: 400, code: 'AT-060' });
  expect((await prepare(code)).prepared.status).toBe(400);

  // This customer knows the code and later the receipt number, but both belong to someone else at
  // the same bank.
  const other = sender('minhquan', bank);
  expect((await other.application('GET', code)).status).toBe(400);
  expect((await other.prepare(code)).prepared.status).toBe(400);
  const receipt = { transactionRemitNo: order.transactionRemitNo };
  expect((await ask('ttrSendEmailTransaction', receipt)).status).toBe(200);
  expect((await other.ask('ttrSendEmailTransaction', receipt)).status).toBe(400);
  expect((await ask('ttrPrepare', { tranSn: code, amount: total - 1 })).status).toBe(400);
  // The flag is set on the bank's own record, and the phone that worked a moment ago is refused on
  // services and answers alike.
  customer.isEkyc = true;
  for (const answer of [application('GET', code), ask('applicationSearch'), ask('ttrPrepare', { tranSn: code })])
    expect((await answer).code).toBe('CT-014');
  // What leaves one account arrives in another, so each of these currencies has to add up to zero
  // over the whole ledger.
  for (const currency of ['VND', 'AUD', 'USD', 'JPY'] as const) expect(bank.ledger.total(currency)).toBe(0);
});

test('what was confirmed for one amount does not pay another', async () => {
  const { bank, files, prepare, prove, create, main } = sender('thanhmai');
  const living = (await files('APPLICATION_APPROVE')).find(
    ({ currency, expiredApprove }: { currency: string; expiredApprove: boolean }) =>
      currency === 'USD' && !expiredApprove,
  ).requestCode;
  const { asked, prepared } = await prepare(living, { amount: 500, currency: 'USD' });
  await prove(prepared);
  const before = main.balance;
  expect((await create(living, { ...asked, amount: 900 })).data.code).toBe(-1);
  expect(main.balance).toBe(before);
  expect((await prepare(living, { amount: 4_900, currency: 'USD' })).prepared.code).toBe('CT-013');

  // The rate holds a quarter of an hour from when it was told, not from each step after that.
  const slow = await prepare(living, { amount: 500, currency: 'USD' });
  // Ten minutes before the proof and six after it make sixteen since the rate was told, one too
  // many, although the proof itself is six minutes old.
  bank.clock.forward(10 * 60_000);
  await prove(slow.prepared);
  bank.clock.forward(6 * 60_000);
  expect((await create(living, slow.asked)).data).toMatchObject({ code: -1, message: /rate/ });
  expect(main.balance).toBe(before);
});

test('a question about an order costs its fee once, and only where something is changed', async () => {
  const { bank, ask, application, main } = sender('thanhmai');
  const { data: orders } = await ask('ttrGetTransferHistory', { code: 'APPLICATION_REMITTANCE' });
  const about = (status: string) =>
    orders.items.find((one: { transactionStatus: string }) => one.transactionStatus === status).transactionRemitNo;
  // The fee of 1 is what the phone claims. The bank takes its own, 220,000 for TS001 and nothing
  // for TS002.
  const question = (purposeCode: string, refRemitNo = about('SUCCESS')) => ({
    type: 'CT_TS_RB_OL',
    data: { refRemitNo, purposeCode, remark: 'WHERE IS IT', feeAccNo: main.no, fee: { sumDisplay: 1 } },
  });
  expect((await ask('ttrApplicationCreate', question('TS002', about('ERROR')))).data.code).toBe(-1);
  for (const [purposeCode, fee] of [
    ['TS001', 220_000],
    ['TS002', 0],
  ] as const) {
    const before = main.balance;
    const code = (await ask('ttrApplicationCreate', question(purposeCode))).data.requestCode;
    // The first sending is new; the second is recognised as under way, which `isProcessing` tells
    // the phone.
    for (const isProcessing of [false, true])
      expect((await application('PUT', code, question(purposeCode))).data).toMatchObject({ isProcessing });
    // A phone that has heard nothing may write the same in a new application.
    const again = (await ask('ttrApplicationCreate', question(purposeCode))).data.requestCode;
    const known = { requestCode: code, isProcessing: true };
    expect((await application('PUT', again, question(purposeCode))).data).toEqual(known);
    // Three sendings have gone out by now, two of one application and one of another, and the fee
    // has left the account once.
    expect(before - main.balance).toBe(fee);
    expect((await application('GET', code)).data.fee?.sumDisplay ?? 0).toBe(fee);
    expect((await application('POST', `${code}/close`)).status).toBe(400);
    expect((await sender('minhquan', bank).application('GET', code)).status).toBe(400);

    // The bank asks back and takes one reply. The same words again pass as a repeat, other words
    // do not.
    judge(bank, code, { asks: true });
    const reply = (feedback: string) => application('PUT', `${code}/feedback`, { feedback });
    expect([await reply('HERE'), await reply('HERE'), await reply('THERE')]).toMatchObject([
      { status: 200 },
      { status: 200 },
      { status: 400 },
    ]);
  }
});

test('currency is sold once, from own accounts, at the rate that was seen', async () => {
  const { bank, ask, main, customer } = sender('thanhmai');
  const { data } = await ask('crossExchangeInit');
  const [from] = data.fromAccounts;
  const dollars = bank.ledger.find(from.acctNo)!;
  // `amountConverted` does not fit the amount: the bank works out the sum itself, and the 9 has no
  // effect on the balances below.
  const sale = { fromAccount: from.acctNo, toAccount: main.no, amount: '100.50', rate: 24_650, amountConverted: '9' };
  const others = bank.ledger.ownedBy(bank.customerNamed('minhquan')!.cif);
  for (const wrong of [
    { amount: '100000' },
    { amount: '0' },
    { fromAccount: others.find(({ currency }) => currency === 'USD')!.no },
    { toAccount: others[0]!.no },
    { toAccount: from.acctNo },
  ])
    expect((await ask('crossExchangePrepare', { ...sale, ...wrong })).status).toBe(400);

  // The rate moves after the phone has read it, so the bank answers with both rates and gives no
  // token until the new one is sent.
  rates(bank).USD.buy = 24_700;
  expect((await ask('crossExchangePrepare', sale)).data).toEqual({ oldRate: 24_650, newRate: 24_700 });
  const { data: prepared } = await ask('crossExchangePrepare', { ...sale, rate: 24_700 });
  const { tokenTransaction, qrString } = prepared;
  const before = [main.balance, dollars.balance] as const;
  const otpInput = softTokenCode(customer.softToken!.secret, JSON.parse(qrString).tranId);
  const statuses = [];
  for (const _ of [1, 2]) statuses.push((await ask('crossExchangeCompleted', { tokenTransaction, otpInput })).status);
  expect(statuses).toEqual([200, 400]);
  // 100.50 dollars at 24,700 are 2,482,350 dong. Dollar balances are kept in cents, so 10,050
  // leave that account.
  expect([main.balance, dollars.balance]).toEqual([before[0] + 2_482_350, before[1] - 100_50]);
  for (const currency of ['VND', 'USD'] as const) expect(bank.ledger.total(currency)).toBe(0);
});
