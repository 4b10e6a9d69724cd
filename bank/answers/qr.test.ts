/*
 * Tests how scanned payment codes are read and how a bill is paid with one. The tables alter a
 * single field of a good code, and the last test leads two customers of one bank through the same
 * bill.
 */
import { checksumOf, printedCode, transferCode } from '../merchants';
import { type Envelope, phoneOf } from '../testPhone';

/** A code with one of its fields changed, sealed anew. */
const changed = (code: string, field: string, by: string) => {
  // The last four characters are the checksum. Without a new one, each altered code would be
  // refused for that and the field would go untested.
  const text = code.slice(0, -4).replace(field, by);
  return text + checksumOf(text);
};
/**
 * A field is two digits of id, two of length, then the value: 54, 05, 50000. The altered amounts
 * keep their lengths right, so it is the value that is judged.
 */
const AMOUNT = '540550000';

test.each([
  ['dollars', '5303704', '5303840', false],
  ['a power of ten', AMOUNT, '54031e6', false],
  ['less than nothing', AMOUNT, '5402-5', false],
  ['thousandths', AMOUNT, '540950000.000', false],
  ['dong with decimals', AMOUNT, '540850000.00', true],
  ['no amount', AMOUNT, '', true],
])('a code that asks for %s', async (_, field, by, isRead) => {
  const { ask } = phoneOf('thuha');
  for (const code of [transferCode('1002886601', 50_000, ''), printedCode('0101234501', 'QUAY01', { amount: 50_000 })])
    expect((await ask('parseQrData', { qrData: changed(code, field, by) })).code).toBe(isRead ? undefined : 'QR-001');
});

const SERVICE = '0208QRIBFTTA';
// The fixed fee adds 5,000 to 50,000; 12.5 per cent of 50,000 is 6,250, hence 56,250. Changing the
// first 02 to 03 renames the service field, and the account is still read.
test.each<[string, field: string, by: string, read: object]>([
  ['letters with accents', '5802VN', '5802VN5910Cà phê Phố', { data: { amount: 50_000 } }],
  ['an account, but no word of it', SERVICE, SERVICE.replace('02', '03'), { data: { acctNo: '1002886601' } }],
  ['a card', SERVICE, '0208QRIBFTTC', { code: 'QR-002' }],
  ['a fixed fee', AMOUNT, `${AMOUNT}55020256045000`, { data: { amount: 55_000 } }],
  ['a fee in per cent', AMOUNT, `${AMOUNT}550203570412.5`, { data: { amount: 56_250 } }],
  ['a fee that takes money away', AMOUNT, `${AMOUNT}5502025605-5000`, { code: 'QR-001' }],
])('a code that names %s', async (_, field, by, read) => {
  const code = changed(transferCode('1002886601', 50_000, ''), field, by);
  expect(await phoneOf('thuha').ask('parseQrData', { qrData: code })).toMatchObject(read);
});

test('a bill is paid once at its merchant, by whoever pays first, and can be paid after a refusal', async () => {
  const { bank, ...hers } = phoneOf('thuha');
  const his = phoneOf('duclong', bank);
  const account = bank.ledger.find('1001886601')!;
  const prepare = ({ ask }: Pick<typeof his, 'ask'>, rolloutAccountNo: string, merchant = '0101234501') => {
    const item = [{ qrInfor: printedCode(merchant, 'QUAY01', { bill: 'HD000123', amount: 250_000 }), quantity: '1' }];
    return ask('sendOTPRecharge', { rolloutAccountNo, amount: 250_000, jsonQr: JSON.stringify({ item }) });
  };
  const pay = async ({ ask, code }: Omit<typeof his, 'bank'>, { data: { tokenTransaction } }: Envelope) => {
    await ask('sendOTPOnlyRecharge', { tokenTransaction });
    return (await ask('completeRecharge', { tokenTransaction, authStr: code(), type: 'VERIFY' })).code;
  };

  // Both are prepared while the bill is open and the money is there, so their refusals can only
  // come at completion.
  const [poor, again] = [await prepare(hers, account.no), await prepare(hers, account.no)];
  const balance = account.balance;
  account.balance = 0;
  expect(await pay(hers, poor)).toBe('LG-003');
  // The failed booking has not marked the bill as paid, which is why he can pay it next.
  account.balance = balance;
  expect(await pay(his, await prepare(his, '1004886601'))).toBeUndefined();
  expect(await pay(hers, again)).toBe('QR-007');
  expect((await prepare(hers, account.no)).code).toBe('QR-007');
  expect(account.balance).toBe(balance);
  // The same bill number at another merchant is a different bill.
  expect(await pay(hers, await prepare(hers, account.no, '0101234502'))).toBeUndefined();
});
