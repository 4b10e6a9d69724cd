/*
 * Drives the campaign answers from outside, through test phones that can share one bank, and
 * checks statuses, balances and lists. The first test takes a gift from its signed order through
 * the code to the receiver's view, and shows what a third customer gets instead. The second ties a
 * picture to a booked transfer, and the third counts turns before and after playing. The steps
 * within a test build on each other, so their order matters.
 */
import { DAY } from '../clock';
import { luckyMoney } from '../luckyMoney';
import { phoneOf, signed } from '../testPhone';

const MINE = '1001886601';
const THEIRS = '1002886601';
const GIFT = {
  type: 'N',
  fromAcc: MINE,
  toBenefitAcc: THEIRS,
  amount: '50000',
  purpose: 'li xi',
  isNow: true,
  greeting: 'Chúc mừng năm mới',
  idCard: 'blossom',
};

test('a gift moves once, by its own proof, and only the two people between whom it went can see it', async () => {
  const { bank, ask, code } = phoneOf('thuha');
  const other = phoneOf('minhquan', bank);
  const stranger = phoneOf('duclong', bank);
  const before = bank.ledger.find(MINE)!.balance;
  // Each change is merged in before signing, so the refusal comes from the rules for gifts and not
  // from a broken signature. 9999 lies one dong under the least amount.
  for (const wrong of [
    { amount: '9999' },
    { amount: '10000001' },
    { idCard: 'none' },
    { fromAcc: THEIRS },
    { isNow: false },
  ])
    expect((await ask('transferSendOTPLuckyMoney', signed({ ...GIFT, ...wrong }))).status).toBe(400);
  // Here the amount changes after signing, so the checksum no longer fits the body.
  expect((await ask('transferSendOTPLuckyMoney', { ...signed(GIFT), amount: '60000' })).status).toBe(400);

  const { tokenTransaction } = (await ask('transferSendOTPLuckyMoney', signed(GIFT))).data;
  await ask('sendOTPOnly', { tokenTransaction });
  // Only a transaction that the bank itself trusts goes without a code.
  expect((await ask('transferCompleteLuckyMoney', { tokenTransaction, otpInput: '' })).status).toBe(230);
  const proof = { tokenTransaction, otpInput: code() };
  // A token made for a gift cannot be used in the step for plain transfers, even with a right
  // code. The next line shows that this attempt did not use the token up.
  expect((await ask('transferVerify', { tokenTransaction, authStr: code(), type: 'VERIFY' })).status).toBe(400);
  expect((await ask('transferCompleteLuckyMoney', proof)).data.egcCode).toMatch(/^LX/);
  // Sending the same proof again is refused, so the balance below falls by 50,000 and not by
  // 100,000.
  expect((await ask('transferCompleteLuckyMoney', proof)).status).toBe(400);
  expect(bank.ledger.find(MINE)!.balance).toBe(before - 50_000);

  const tranId = luckyMoney(bank).gifts[0]!.id;
  expect((await other.ask('luckyMoneyNotifyDetail', { tranId })).data).toMatchObject({ amount: 50_000, fromAcc: MINE });
  expect((await stranger.ask('luckyMoneyNotifyDetail', { tranId })).status).toBe(400);
  expect((await stranger.ask('luckyMoneyHistoryReceived', {})).data).toEqual([]);

  bank.clock.forward(26 * DAY);
  const { winners } = (await phoneOf('duclong', bank).ask('listWinnerLuckyMoney', {})).data;
  expect(winners.LIXI_1).toEqual([
    { accountName: 'Nguyễn T*** H***', phoneNumber: '091*****01', giftCode: expect.any(String) },
  ]);
});

test('a picture joins only a transfer that was made just so, and only once', async () => {
  const { bank, ask } = phoneOf('thuha');
  const customer = bank.customerNamed('thuha')!;
  // Booked straight into the ledger with service N and a named receiver, because the search for a
  // transfer compares just these, along with an effect of -70,000 on the sender's account.
  bank.ledger.book(
    [
      [MINE, -70_000],
      [THEIRS, 70_000],
    ],
    { remark: 'li xi', service: 'N', from: { no: MINE, name: customer.fullName }, to: { no: THEIRS, name: '' } },
  );
  const claim = { fromAccountNo: MINE, toBenefitAccount: THEIRS, amount: '70000', idImg: '1' };
  // One claim has another amount, one starts from an account of somebody else, and one names a
  // picture that does not exist.
  for (const wrong of [{ amount: '80000' }, { fromAccountNo: THEIRS, toBenefitAccount: MINE }, { idImg: '9' }])
    expect((await ask('updateLuckyMoney', { ...claim, ...wrong })).status).toBe(400);
  expect((await ask('updateLuckyMoney', claim)).status).toBe(200);
  expect((await ask('updateLuckyMoney', claim)).status).toBe(400);
  expect((await ask('getListLuckyMoney', { listAccountNo: `'${MINE}'` })).data.luckyMoneyHistory).toHaveLength(1);
  // One foreign number refuses the whole call; it is not merely left out of the list.
  expect((await ask('getListLuckyMoney', { listAccountNo: `'${MINE}','${THEIRS}'` })).status).toBe(400);
});

test('the bank counts the turns: no more are played than are left, and none twice', async () => {
  const { ask } = phoneOf('thuha');
  const waiting = async () =>
    (await ask('getAllTurns', {})).data.filter(({ status }: { status: string }) => status === 'WAIT').length;
  const left = await waiting();
  // The count read again afterwards shows that a refused request costs no turn.
  for (const turn of [0, -3, 1.5, 7, 'x']) expect((await ask('poundingPig', { turn })).status).toBe(400);
  expect(await waiting()).toBe(left);
  expect((await ask('poundingPig', { turn: 6 })).data).toHaveLength(2);
  expect(await waiting()).toBe(left - 6);
  expect((await ask('poundingPig', { turn: 6 })).status).toBe(400);
});
