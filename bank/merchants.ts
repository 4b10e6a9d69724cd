import { crc16_ccitt, FieldID, QRPay, QRProviderGUID, readLevel, VietQRService } from '../app/features/qr/qrPay';
import { refuse } from './call';
import { settings } from './settings';

type Merchant = {
  name: string;
  serviceCode: string;
  /** What is sold by codes of its own. */
  products?: Record<string, { name: string; price: number }>;
};

/** Who takes payments by code, by the number that stands in the codes. */
const MERCHANTS: Record<string, Merchant> = {
  '0101234501': { name: 'Cà phê Góc Phố', serviceCode: 'QRPOS' },
  '0101234502': {
    name: 'Tạp hoá Hạnh Phúc',
    serviceCode: 'QRSHOP',
    products: {
      SP001: { name: 'Trà sen Tây Hồ 100 g', price: 185_000 },
      SP002: { name: 'Bánh cốm Hàng Than', price: 60_000 },
      SP003: { name: 'Mật ong rừng 500 ml', price: 240_000 },
      // Sold by weight: the customer says what the scales have shown.
      SP004: { name: 'Cam Cao Phong', price: 0 },
    },
  },
};

/** Share of the price that a promotion takes off, and where it ends. */
const PROMOTIONS: Record<string, { percent: number; most: number }> = {
  QRTET10: { percent: 10, most: 50_000 },
  GOCPHO: { percent: 20, most: 30_000 },
};

const TILL = 'QRDIEMBAN';
const PRODUCT = 'QRSANPHAM';

/** What a code asks for, with the fee that its seller adds: a fixed one, or one in per cent. */
export function askedFor(text: string) {
  const fields: Record<string, string> = {};
  readLevel(text, (id, value) => Object.assign(fields, { [id]: value }));
  const amount = Number(fields[FieldID.AMOUNT] ?? 0);
  const fee = {
    '02': Number(fields[FieldID.TIP_AND_FEE_AMOUNT]),
    '03': (amount * Number(fields[FieldID.TIP_AND_FEE_PERCENT])) / 100,
  }[fields[FieldID.TIP_AND_FEE_TYPE] ?? ''];
  return amount && Math.trunc(amount + (fee || 0));
}

/** What a merchant's code says, with name and price as the bank knows them. Nothing for a code of another kind. */
export function merchantCode(text: string) {
  const { additionalData } = new QRPay(text);
  const ids: Record<string, string> = {};
  let tag62 = '';
  readLevel(text, (id, value) => {
    if (id === '26') readLevel(value, (part, content) => Object.assign(ids, { [part]: content }));
    if (id === '62') tag62 = value;
  });
  const merchantId = ids['01'] ?? '';
  const merchant = Object.hasOwn(MERCHANTS, merchantId) ? MERCHANTS[merchantId] : undefined;
  if (ids['00'] !== QRProviderGUID.VNPAY || !merchant) return undefined;
  const { billNumber = '', terminal = '', purpose = '' } = additionalData;
  const product = Object.hasOwn(merchant.products ?? {}, billNumber) ? merchant.products?.[billNumber] : undefined;
  return {
    service: 'MERCHANT',
    qrType: product ? PRODUCT : TILL,
    payType: product ? '03' : '01',
    qrIndentify: 'VNPAY',
    merchantId,
    merchantName: merchant.name,
    serviceCode: merchant.serviceCode,
    terminalId: terminal,
    billOrProductId: billNumber,
    productName: product?.name,
    price: product?.price ?? askedFor(text),
    purpose,
    tag62,
  };
}

/** What an ATM's code asks for, where a transfer's says how the receiver is named. */
export const ATM_SERVICE = 'QRCASH';

/** The checksum goes over the letters as they travel, of which an accented one has several. */
export const checksumOf = (text: string) => crc16_ccitt(Buffer.from(text).toString('latin1')).toUpperCase();

const field = (id: string, value: string) => value && id + String(value.length).padStart(2, '0') + value;
const sealed = (...fields: string[]) => {
  const text = `${field('00', '01')}${field('01', '12')}${fields.join('')}6304`;
  return text + checksumOf(text);
};

/** A merchant's code as its till prints it. */
export const printedCode = (merchantId: string, terminal: string, { bill = '', amount = 0 } = {}) =>
  sealed(
    field('26', field('00', QRProviderGUID.VNPAY) + field('01', merchantId)),
    field('53', '704'),
    field('54', amount ? String(amount) : ''),
    field('58', 'VN'),
    field('62', field('01', bill) + field('07', terminal)),
  );

/** The code that a payer of any bank scans to send an amount to a number of this one. */
export const transferCode = (no: string, amount: number, purpose: string) =>
  sealed(
    field(
      '38',
      field('00', QRProviderGUID.VIETQR) +
        field('01', field('00', settings.bankId) + field('01', no)) +
        field('02', VietQRService.BY_ACCOUNT_NUMBER),
    ),
    field('53', '704'),
    field('54', String(amount)),
    field('58', 'VN'),
    field('62', field('08', purpose)),
  );

/** The code that an ATM of any bank shows to who wants cash without a card. */
export const shownByAtm = (bankBin: string, terminal: string) =>
  sealed(
    field(
      '38',
      field('00', QRProviderGUID.VIETQR) +
        field('01', field('00', bankBin) + field('01', terminal)) +
        field('02', ATM_SERVICE),
    ),
    field('53', '704'),
    field('58', 'VN'),
  );

const NOT_ONE: [string, string] = ['Nội dung thanh toán không hợp lệ', 'This basket cannot be paid'];

/** The merchant of a basket that the phone has sent, and what its products cost together; a till has no fixed price. */
export function readBasket(json: string, read: (text: string) => string) {
  let items: { qrInfor?: unknown; quantity?: unknown }[];
  try {
    items = JSON.parse(json).item;
  } catch {
    throw refuse(400, NOT_ONE, 'QR-003');
  }
  const codes = (Array.isArray(items) ? items : []).slice(0, 11).map(({ qrInfor, quantity }) => ({
    code: merchantCode(read(String(qrInfor))),
    count: Number(quantity),
  }));
  const first = codes[0]?.code;
  const isProducts = first?.qrType === PRODUCT;
  const fits = codes.every(
    ({ code, count }) =>
      code?.merchantId === first?.merchantId &&
      code?.qrType === first?.qrType &&
      Number.isInteger(count) &&
      count >= 0 &&
      count <= 100,
  );
  if (!first || !fits || codes.length > (isProducts ? 10 : 1)) throw refuse(400, NOT_ONE, 'QR-003');
  return {
    merchant: first,
    total: codes.some(({ code }) => isProducts && code?.price)
      ? codes.reduce((sum, { code, count }) => sum + code!.price * count, 0)
      : undefined,
  };
}

/** What is left to pay with a promotion; without a code, everything. */
export function discounted(amount: number, promotion: string) {
  const code = promotion.trim().toUpperCase();
  if (!code) return amount;
  if (!Object.hasOwn(PROMOTIONS, code))
    throw refuse(
      400,
      ['Mã giảm giá không đúng hoặc đã hết hạn', 'This discount code is invalid or has expired'],
      'QR-004',
    );
  const { percent, most } = PROMOTIONS[code]!;
  return amount - Math.min(Math.floor((amount * percent) / 100), most);
}
