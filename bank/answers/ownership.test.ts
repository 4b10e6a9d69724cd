import type { Body } from '../call';
import { type Envelope, phoneOf } from '../testPhone';

const MINE = '1001886601';
const THEIRS = '1002886601';

test('only an own payment can be questioned, three times at most', async () => {
  const { bank, ask } = phoneOf('thuha');
  const paid = (no: string) =>
    bank.ledger.find(no)!.bookings.find(({ remark }) => remark === 'Mung sinh nhat chau')!.sn;
  const received = bank.ledger.find(MINE)!.bookings.find(({ remark }) => remark === 'Luong thang')!.sn;
  for (const coreSn of [paid(THEIRS), received, ''])
    for (const id of ['checkRequest', 'getListTrasacType', 'createRequest'] as const)
      expect((await ask(id, { coreSn, item: 'NOT_MINE' })).status).toBe(400);

  const coreSn = paid(MINE);
  const codes: string[] = [];
  for (const amount of [1, 2, 3])
    codes.push((await ask('createRequest', { coreSn, item: 'NOT_MINE', amount })).data.workOrderCode);
  expect(new Set(codes).size).toBe(3);
  expect((await ask('checkRequest', { coreSn })).data.count).toBe(3);
  expect((await ask('createRequest', { coreSn, item: 'NOT_MINE' })).status).toBe(400);
  const { data } = await ask('viewRequest', { workOrderCode: codes[0] });
  expect(data.data.requestDetail.transactionAmount).toBe(350_000);
  expect((await phoneOf('minhquan', bank).ask('viewRequest', { workOrderCode: codes[0] })).status).toBe(400);
});

test('a number costs what the bank had offered it for, and only whom it was offered to', async () => {
  const { bank, ask, code } = phoneOf('thuha');
  await ask('getAccountBTListInfo', { lastNumber: '888' });
  const wish = { accountChoose: '1006868888', productAccount: 'TKSD01', rolloutAcctNo: MINE, amount: 1 };
  for (const wrong of [{ accountChoose: '1009999999' }, { productAccount: 'X' }, { rolloutAcctNo: THEIRS }])
    expect((await ask('accountBTPrepare', { ...wish, ...wrong })).status).toBe(400);
  expect((await phoneOf('minhquan', bank).ask('checkAccountBTListInfo', wish)).status).toBe(400);

  const before = bank.ledger.find(MINE)!.balance;
  const { tokenTransaction } = (await ask('accountBTPrepare', wish)).data;
  const proof = { tokenTransaction, otpInput: code() };
  expect((await phoneOf('minhquan', bank).ask('accountBTComplete', proof)).status).toBe(400);
  expect((await ask('accountBTComplete', proof)).status).toBe(202);
  expect((await ask('accountBTComplete', proof)).status).toBe(400);
  expect(bank.ledger.find(MINE)!.balance).toBe(before - 1_760_000);
  expect(bank.ledger.find('1006868888')?.owner).toBe(bank.customerNamed('thuha')!.cif);
});

test('others see of an account what its holder shares, from when they have accepted it', async () => {
  const { bank, ask: give } = phoneOf('thuha');
  const { ask: receive } = phoneOf('duclong', bank);
  const wish = { accountNo: MINE, subAcctNo: '1004886601', creditShare: 'Y', minCreditAmount: '1000' };
  for (const wrong of [{ accountNo: THEIRS }, { subAcctNo: MINE }, { creditShare: 'N' }, { maxCreditAmount: '999' }])
    expect((await give('initNotificationSharing', { ...wish, ...wrong })).status).toBe(400);

  const proven = ({ data }: Envelope) => ({
    tokenTransaction: data.tokenTransaction,
    otpInput: bank.sms.at(-1)!.text.match(/\d{8}/)![0],
  });
  const proof = proven(await give('initNotificationSharing', wish));
  expect((await give('completeNotificationSharing', proof)).status).toBe(200);
  const [share] = (await receive('notificationSharing')).data.sharedList;
  expect(share).toMatchObject({ accountNo: MINE, status: 'PENDING' });

  Object.assign(bank.customerNamed('duclong')!, { phones: new Map([['phone', { activeCode: 'D' }]]) });
  const seen = async () => {
    const { data } = await receive('notifyFireBaseByCondition', { activeCode: 'D', type: 'SHARED' });
    return data.map((notice: Body) => notice.balanceTran);
  };
  const pay = (units: number) =>
    bank.ledger.book(
      [
        [MINE, units],
        [THEIRS, -units],
      ],
      { remark: 'Qua' },
    );
  const change = async (ask: typeof give, action: string) => {
    const transaction = proven(await ask('makeAuthTransaction'));
    return (await ask('updateNotificationSharing', { ...transaction, shareId: share.id, action })).status;
  };
  pay(1_001);
  expect(await seen()).toEqual([]);
  expect(await change(give, 'accept')).toBe(400);
  expect(await change(receive, 'accept')).toBe(200);
  for (const units of [1_000, 999, -5_000]) pay(units);
  expect(await seen()).toEqual(['+1,000']);
  expect((await receive('getSharedTransferHistory', { shareId: share.id })).status).toBe(400);
  expect(await change(receive, 'stop')).toBe(400);
  expect(await change(give, 'stop')).toBe(200);
  expect(await seen()).toEqual([]);
});
