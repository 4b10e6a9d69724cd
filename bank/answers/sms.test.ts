import { phoneOf } from '../testPhone';

const ACCOUNT = '1001886601';

test('a registration is paid once, however often it was prepared', async () => {
  const { bank, ask, code } = phoneOf('thuha');
  const account = bank.ledger.find(ACCOUNT)!;
  const before = account.balance;
  const order = {
    action: 'INSERT',
    feeAccount: ACCOUNT,
    feeInfo: { serviceCode: 'SMS-A1' },
    phones: [{ phoneNo: '0912345601' }],
    accountNumberInfos: [{ accountNumber: ACCOUNT }],
  };
  const prepares = async () => ({ ...(await ask('initiateSms', order)).data, otpInput: code() });
  const [first, second] = [await prepares(), await prepares()];
  expect((await ask('completeSms', first)).status).toBe(200);
  expect((await ask('completeSms', second)).status).not.toBe(200);
  expect(account.balance).toBe(before - 22_000);
});
