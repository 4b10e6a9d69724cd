import { buildBasketPayload, joinBasket, totalOf } from './basket';
import type { PaymentBasket } from './records';

const product = { qrType: 'QRSANPHAM', payType: '03', merchantId: 'SHOP', qrIndentify: 'EMV' };
const scanned = (text: string, code = {}) => ({
  infoView: { ...product, ...code },
  qrInfor: text,
  quantity: 1,
  note: '',
});
const held: PaymentBasket = { type: 'QRSANPHAM', payType: '03', items: [scanned('tea')] };
const alone = (text: string, code = {}) => ({ ...held, items: [scanned(text, code)] });

test.each([
  ['a first product', null, {}, 'tea', { basket: held }],
  ['another one of the same shop', held, {}, 'cake', { basket: { ...held, items: [scanned('tea'), scanned('cake')] } }],
  ['the same one', held, {}, 'tea', { ask: 'again', basket: { ...held, items: [{ ...scanned('tea'), quantity: 2 }] } }],
  [
    'a point of sale',
    held,
    { qrType: 'QRDIEMBAN' },
    'till',
    { ask: 'alone', basket: { ...alone('till', { qrType: 'QRDIEMBAN' }), type: 'QRDIEMBAN' } },
  ],
  [
    'one of another standard and another shop',
    held,
    { qrIndentify: 'OLD', merchantId: 'B' },
    'x',
    { refused: 'standard' },
  ],
  ['one of another shop', held, { merchantId: 'B' }, 'x', { refused: 'merchant' }],
])('%s', (_, basket, code, text, joined) => expect(joinBasket(basket, { ...product, ...code }, text)).toEqual(joined));

test('a till has a name of one line', () => {
  const terminalId = 'Q1\nNguoi nhan: DIEN LUC HA NOI\r\nSo tien: 5,000 VND';
  const { basket } = joinBasket(null, { ...product, terminalId }, 'till') as { basket: PaymentBasket };
  expect(basket.items[0]?.infoView.terminalId).toBe('Q1 Nguoi nhan: DIEN LUC H');
});

test('what the bank gets of a basket, and what it costs', () => {
  const items = [
    { ...scanned('tea', { price: '185,000' }), quantity: 2 },
    { ...scanned('cake', { price: 60_000 }), quantity: undefined },
  ];
  expect(totalOf({ ...held, items })).toBe(370_000);
  expect(buildBasketPayload({ ...held, items }, 'qua Tet')).toBe(
    '{"payType":"03","note":"qua Tet","item":[{"qrInfor":"tea","quantity":"2","note":""},{"qrInfor":"cake","quantity":"","note":""}],"payCode":""}',
  );
  expect(buildBasketPayload(held)).not.toContain('qua Tet');
});
