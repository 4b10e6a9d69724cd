import { Config } from '#/core/config';
import { accountCode, crc16_ccitt, QRPay } from './qrPay';
import { generateQR, purposeOf } from './state/accountCode';

const BANK = Config.BANKID;
const ACCOUNT = '10018866010001';
const consumer = `0006${BANK}0114${ACCOUNT}`;
const guid = (code: string) => `0010${code}`;
const data = `01${consumer.length}${consumer}`;
const service = '0208QRIBFTTA';
const provider = (id: string, ...parts: string[]) => id + parts.join('').length + parts.join('');
const VIETQR = guid('A000000727');

const nobody = { provider: {}, consumer: {}, additionalData: {} };
const vietqr = { fieldId: '38', guid: 'A000000727', name: 'VIETQR', service: 'QRIBFTTA' };
const somebody = { bankBin: BANK, bankNumber: ACCOUNT };
const purpose = '62120808Tien nha';

test.each<[string, string | undefined, object]>([
  ['nothing', undefined, nobody],
  [
    'an account',
    `000201${provider('38', VIETQR, data, service)}5802VN`,
    { ...nobody, provider: vietqr, consumer: somebody },
  ],
  [
    'an account, an amount, a purpose and a wrong checksum',
    `${provider('38', VIETQR, data, service)}540550000${purpose}63040000`,
    { provider: vietqr, consumer: somebody, amount: '50000', additionalData: { purpose: 'Tien nha' } },
  ],
  [
    'data before the provider that explains it',
    provider('38', data, VIETQR),
    { ...nobody, provider: { fieldId: '38', guid: 'A000000727' } },
  ],
  [
    'a merchant',
    provider('26', guid('A000000775'), '0104SHOP'),
    { ...nobody, provider: { fieldId: '26', guid: 'A000000775', name: 'VNPAY' } },
  ],
  ['a value that ends too soon', '542012345', { ...nobody, amount: '12345' }],
])('a code with %s is read', (_, text, read) => expect({ ...new QRPay(text) }).toEqual(read));

test.each(['540x12345', 'https://bank.example/pay', 'Xin chào'])('%s is no payment code', (text) =>
  expect(() => new QRPay(text)).toThrow(),
);

test.each([
  ['dong', 'QRIBFTTA', '540550000', true],
  ['dong with decimals', 'QRIBFTTA', '5303704540850000.00', true],
  ['dollars', 'QRIBFTTA', '53038405406100.00', false],
  ['a thousand times as much', 'QRIBFTTA', '540950000.000', false],
  ['money for a card', 'QRIBFTTC', '540550000', false],
])('a shared code that asks for %s', (_, kind, asked, isRead) => {
  const read = () => accountCode(provider('38', VIETQR, data, `0208${kind}`) + asked);
  if (isRead) expect(read()).toMatchObject({ consumer: somebody });
  else expect(read).toThrow();
});

test.each([
  ['123456789', '29b1'],
  ['abc', '514a'],
  ['', 'ffff'],
])('the checksum of "%s" is %s', (text, sum) => expect(crc16_ccitt(text)).toBe(sum));

test.each<[Parameters<typeof generateQR>, string, string]>([
  [[ACCOUNT], '010211', '53037045802VN6304'],
  [[ACCOUNT, 'Tien nha'], '010211', '53037045802VN6304'],
  [[ACCOUNT, '', 0], '010212', '5303704540105802VN6304'],
  [[ACCOUNT, '', '150000'], '010212', '530370454061500005802VN6304'],
  [[ACCOUNT, 'Tien nha', 150000], '010212', `530370454061500005802VN${purpose}6304`],
  [['100188660'], '010211', '53037045802VN6304'],
])('the code for %j can be read by every bank', (asked, begins, ends) => {
  const code = generateQR(...asked);
  expect(code.slice(6, 12)).toBe(begins);
  expect(code.slice(0, -4).endsWith(ends)).toBe(true);
  expect(code.slice(-4)).toBe(crc16_ccitt(code.slice(0, -4)).toUpperCase());
  expect(new QRPay(code)).toMatchObject({ provider: vietqr, consumer: { bankBin: BANK, bankNumber: asked[0] } });
});

test('what does not fit into a code makes none', () => {
  expect(generateQR('', 'Tien nha', 150000)).toBe('');
  expect(() => generateQR(ACCOUNT, 'Tiền nhà', 150000)).toThrow(RangeError);
  expect(() => generateQR(ACCOUNT, 'x'.repeat(96), 150000)).toThrow(RangeError);
  expect(generateQR(ACCOUNT, purposeOf(`${'x'.repeat(94)}…`), 150000)).toContain('x.6304');
});
