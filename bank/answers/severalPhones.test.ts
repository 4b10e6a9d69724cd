/*
 * Plays out what happens when one customer acts from several phones, or when things change between
 * preparing and proving. Most tests prepare on one side, change the shared bank, and then
 * complete, expecting a refusal with its own code and no money moved. The others cover limits,
 * PINs and keys after a new password, and the counting of guesses.
 */
import { createHash, createPrivateKey, sign } from 'node:crypto';
import type { RequestId } from '../../app/core/house';
import { Bank } from '../bank';
import type { Body } from '../call';
import { shownByAtm } from '../merchants';
import { phoneOf } from '../testPhone';
import { activate, MOST_FAILURES } from './auth';

/**
 * Both phones are given the same Bank, so whatever one changes is what the other finds. Their
 * names, a and b, also identify them where a test passes uiid.
 */
function phonesOf(userName: string) {
  const bank = new Bank();
  const [a, b] = ['a', 'b'].map((name) => phoneOf(userName, bank, false, name)) as [Phone, Phone];
  return { a, b, bank, customer: bank.customerNamed(userName)! };
}
type Phone = ReturnType<typeof phoneOf>;

const cash = (amount = 2_000_000): Body => ({
  cardNumber: 'V01000004',
  acctNo: '1004886601',
  amount,
  feeAmount: 3_300,
  qrCode: shownByAtm('970499', 'ATM00123'),
});

test.each<[string, RequestId, Body, RequestId]>([
  ['cash', 'prepareTransaction', cash(), 'completeTransaction'],
  ['a bill', 'payBillCard', { serviceId: 22, contractNo: 'HD01', amount: 50_000 }, 'completePayBillCard'],
])('a card that was locked on another phone no longer pays for %s', async (_, prepare, order, complete) => {
  const { a, bank, customer } = phonesOf('duclong');
  const account = bank.ledger.find('1004886601')!;
  const before = account.balance;
  const { cards } = customer;
  // The order is spread last, so cash keeps its own cardNumber, while the bill has none and takes
  // the first card with a credit account.
  const { data } = await a.ask(prepare, {
    cardNumber: cards.find((card) => card.creditAccount)?.contractNumber,
    ...order,
  });
  // The code is fetched while the cards still work, which leaves the lock as the reason for the
  // refusal.
  const proof = { tokenTransaction: data.tokenTransaction, otpInput: a.code() };
  for (const card of cards) card.status = 'LOCKED';
  expect((await a.ask(complete, proof)).code).toBe('CD-016');
  expect(account.balance).toBe(before);
});

test('cash that was prepared first and proved later keeps the limits all the same', async () => {
  const { a, bank } = phonesOf('duclong');
  const before = bank.ledger.find('1004886601')!.balance;
  const proofs: Body[] = [];
  // Eight orders of 2,000,000 make 16,000,000, and each is prepared while none has been booked, so
  // a check at preparation alone would let them all through.
  for (let time = 0; time < 8; time++) {
    const { data } = await a.ask('prepareTransaction', cash());
    proofs.push({ tokenTransaction: data.tokenTransaction, otpInput: a.code() });
  }
  for (const proof of proofs) await a.ask('completeTransaction', proof);
  // The bound is 10,016,500: five withdrawals of 2,000,000 and five fees of 3,300. Single answers
  // are not looked at, only what has left the account.
  expect(before - bank.ledger.find('1004886601')!.balance).toBeLessThanOrEqual(10_000_000 + 5 * 3_300);
});

test('two phones order the same cash at the same time, and both get their code', async () => {
  const { a, b } = phonesOf('thuha');
  const order = { account: '1001886601', amount: 500_000, phone: '0912345601' };
  // The hash covers account, amount and phone number, joined by slashes. Both phones therefore
  // send the same tranSn, and their proofs must still be kept apart.
  const tranSn = createHash('sha256').update('1001886601/500000/0912345601').digest('hex');
  for (const phone of [a, b]) {
    const { data } = await phone.ask('cbcGenerateToken', { tranSn });
    await phone.ask('cbcVerifyToken', { tokenTransaction: data.tokenTransaction, otpInput: phone.code() });
  }
  // Both proofs exist before the first code is made. Each phone then gets one code, and its second
  // try is refused because the proof has been used.
  for (const phone of [a, b]) {
    expect((await phone.ask('createCashByCode', order)).status).toBe(200);
    expect((await phone.ask('createCashByCode', order)).code).toBe('AT-060');
  }
});

test('after a new password an old finger key is told so and locks nothing, and the PIN still opens', async () => {
  const { b, bank, customer } = phonesOf('thuha');
  const { activeCode } = activate(bank, customer, 'b');
  await b.ask('setPinCode', { pinCode: '2580' });
  // The answer got lost, and the customer sets it again; nobody else can.
  expect((await b.ask('setPinCode', { pinCode: '2580' })).status).toBe(200);
  // Without oldPinCode the new digest is compared with the stored one, so other digits are refused
  // while a repeat of 2580 passes.
  expect((await b.ask('setPinCode', { pinCode: '1479' })).code).toBe('AU-004');
  // The key pair is fetched before the password is reset, which makes it the old key in the
  // attempts below.
  const { privateKey, userKey } = (await b.ask('getPrivateKeyFingerprint')).data;

  const forgotten = {
    userName: 'thuha',
    certificateNo: customer.certCode,
    issueDate: customer.issueDate,
    acctNo: '1001886601',
  };
  const { tokenTransaction } = (await b.ask('forgotPassOTP', forgotten)).data;
  await b.ask('forgotCompleteOTP', { tokenTransaction, otpInput: b.code() });
  const me = { activeCode, uiid: 'b' };
  // The loop makes one attempt more than MOST_FAILURES, each signed with the key that was handed
  // out. All get the same answer, which shows that they do not add up to a lock.
  for (let time = 0; time <= MOST_FAILURES; time++) {
    const dataEncoded = sign('sha1', Buffer.from(String(time)), createPrivateKey(privateKey)).toString('hex');
    expect((await b.ask('loginByBio', { ...me, userKey, time, dataEncoded })).code).toBe('AU-010');
  }
  expect((await b.ask('loginByPin', { ...me, pinCode: '2580' })).status).toBe(200);
});

test("a forgotten password comes in the reader's language, and guesses at a customer count whatever a phone calls itself", async () => {
  const { bank, ask, code } = phoneOf('thuha', undefined, true);
  const { certCode: certificateNo, issueDate } = bank.customerNamed('thuha')!;
  const right = { userName: 'thuha', certificateNo, issueDate, acctNo: '1001886601' };
  const { tokenTransaction } = (await ask('forgotPassOTP', right)).data;
  await ask('forgotCompleteOTP', { tokenTransaction, otpInput: code() });
  expect(bank.sms.at(-1)!.text).toMatch(/^Your new password is/);

  // Each wrong guess comes under another uiid, from 0 upwards. If failures were kept by phone the
  // count would start anew each time; instead even the right details are refused afterwards.
  for (let uiid = 0; uiid < MOST_FAILURES; uiid++)
    expect((await ask('forgotPassOTP', { ...right, uiid, certificateNo: '1' })).code).toBe('AU-007');
  expect((await ask('forgotPassOTP', { ...right, uiid: 'new' })).code).toBe('AU-006');
});

test('an SMS registration that has changed elsewhere is not changed back, and costs nothing', async () => {
  const { a, b, bank } = phonesOf('thuha');
  const [mine, other] = ['0912345601', '0987654321'];
  const order = (action: string, phones: string[], oldPhones: string[] = []) => ({
    action,
    feeAccount: '1001886601',
    feeInfo: { serviceCode: 'SMS-A1', totalFee: 0 },
    phones: phones.map((phoneNo) => ({ phoneNo })),
    oldPhones,
    accountNumberInfos: [{ accountNumber: '1001886601' }],
  });
  // A refusal at the first step has no data and is returned as it is, so callers see its code
  // instead of a failure in the second step.
  const change = async (phone: Phone, body: Body) => {
    const started = await phone.ask('initiateSms', body);
    return started.data ? phone.ask('completeSms', { ...started.data, otpInput: phone.code() }) : started;
  };
  const both = [mine!, other!];
  await change(a, order('INSERT', both));
  expect((await change(a, order('UPDATE', [mine!], both))).status).toBe(200);
  // The balance is taken after the first phone's last change, so the comparison below covers the
  // refused update alone.
  const { balance } = bank.ledger.find('1001886601')!;
  // The second phone still names both numbers as the old ones, though only the first is left; that
  // mismatch is what gets refused.
  expect((await change(b, order('UPDATE', both, both))).code).toBe('SM-002');
  expect((await a.ask('getInfoSms')).data.phones).toEqual([mine]);
  expect(bank.ledger.find('1001886601')!.balance).toBe(balance);
});

test('what another phone has ended already is called by its name', async () => {
  const { a, b, bank } = phonesOf('thuha');
  const settles = async (phone: Phone) => {
    const { data } = await phone.ask('createSettlementOnline', { fdAcc: '1001888801', bnfAcc: '1001886601' });
    return { tokenTransaction: data.tokenTransaction, otpInput: phone.code() };
  };
  // Both settlements of the same deposit are prepared before either is completed, so the second
  // proof meets a deposit that has just ended.
  const [first, second] = [await settles(a), await settles(b)];
  expect((await a.ask('completeSettlementOnline', first)).status).toBe(200);
  expect(await b.ask('completeSettlementOnline', second)).toMatchObject({ code: 'SV-011' });

  const invitation = { accountNo: '1001886601', subAcctNo: '1003886601', creditShare: 'Y' };
  const shared = (await a.ask('initNotificationSharing', invitation)).data;
  await a.ask('completeNotificationSharing', { ...shared, otpInput: a.code() });
  const change = async (phone: Phone, action: string) => {
    // The id is read through the giver's phone, as sharingList holds what the asker gives away.
    // New shares are appended, so the last one is the invitation made above.
    const shareId = (await a.ask('notificationSharing')).data.sharingList.at(-1).id;
    const { tokenTransaction } = (await phone.ask('makeAuthTransaction')).data;
    return phone.ask('updateNotificationSharing', { tokenTransaction, otpInput: a.code(), action, shareId });
  };
  expect((await change(a, 'stop')).status).toBe(200);
  // The giver's stop turned the pending invitation INACTIVE, and accept is allowed from PENDING
  // only.
  expect(await change(phoneOf('ngocanh', bank), 'accept')).toMatchObject({ code: 'SH-005' });
});
