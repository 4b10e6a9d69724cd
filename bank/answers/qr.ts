import { FieldID, QRPay, QRProvider, readLevel, VietQRService } from '../../app/features/qr/qrPay';
import { bondPaper } from '../bondPapers';
import { answers, books, refuse, type SignedInCall } from '../call';
import { written } from '../clock';
import { available, NO_MONEY, unitsOf } from '../ledger';
import { ATM_SERVICE, askedFor, checksumOf, discounted, merchantCode, readBasket } from '../merchants';
import { sourceOf } from './bills';
import { prepareProved } from './transfers';

/** Stands before the number of a list of transfers in the bank's own codes. */
export const BATCH_CODE = 'QZBBATCH';

const unreadable = () =>
  refuse(
    400,
    ['Mã QR không hợp lệ. Vui lòng quét mã khác.', 'This is no payment code. Please scan another.'],
    'QR-001',
  );

/** The number of our currency in payment codes. */
const DONG = '704';
const FIGURES = [FieldID.AMOUNT, FieldID.TIP_AND_FEE_AMOUNT, FieldID.TIP_AND_FEE_PERCENT];

/** A code that was changed or only half read has another checksum; one that asks for other money cannot be paid here. */
function whole(text: string): string {
  try {
    const fields: Record<string, string> = {};
    readLevel(text, (id, value) => Object.assign(fields, { [id]: value }));
    const { [FieldID.CURRENCY]: currency = DONG } = fields;
    const isSealed = checksumOf(text.slice(0, -4)) === text.slice(-4).toUpperCase();
    const isClear = FIGURES.every((id) => /^\d+(\.\d{1,2})?$/.test(fields[id] ?? '0'));
    if (isSealed && currency === DONG && isClear && new QRPay(text)) return text;
  } catch {
    // Not written as payment codes are.
  }
  throw unreadable();
}

/** Whether an ATM has shown this code: it gives cash to who confirms it. */
export const atmCode = (text: string) => new QRPay(whole(text)).provider.service === ATM_SERVICE;

/** Bills that are paid, by merchant and number. */
const paidBills = books(() => new Set<string>());

/** Pays a merchant whose codes were scanned: at the bank's prices, whatever the phone says. */
export function prepareBasket(call: SignedInCall) {
  const { bank, customer, text } = call;
  const { merchant, total } = readBasket(text('jsonQr'), whole);
  const amount = unitsOf(text('amount'));
  if (total !== undefined && total !== amount)
    throw refuse(
      400,
      ['Giá sản phẩm đã thay đổi. Vui lòng quét lại mã.', 'The price has changed. Please scan the code again.'],
      'QR-005',
    );
  const toPay = discounted(amount, text('code'));
  const from = sourceOf(call);
  if (available(from) < toPay) throw refuse(400, NO_MONEY, 'LG-003');
  const till = merchant.billOrProductId || merchant.terminalId;
  // A product has a number too, and is sold again and again.
  const isBill = merchant.billOrProductId && !merchant.productName;
  const bill = isBill ? `${merchant.merchantId} ${merchant.billOrProductId}` : '';
  const checkBill = () => {
    if (paidBills(bank).has(bill))
      throw refuse(400, ['Hoá đơn này đã được thanh toán', 'This bill has been paid'], 'QR-007');
  };
  checkBill();
  const perform = () => {
    checkBill();
    // The card may have been locked since.
    sourceOf(call);
    const booking = bank.ledger.book(
      [
        [from.no, -toPay],
        [bank.ledger.own('merchants'), toPay],
      ],
      {
        remark: [`Thanh toan QR ${till}`.trim(), `QR payment ${till}`.trim()],
        from: { no: from.no, name: customer.fullName },
        to: { no: merchant.merchantId, name: merchant.merchantName },
      },
    );
    if (bill) paidBills(bank).add(bill);
    return { booking };
  };
  return {
    ...prepareProved(call, 'topup', toPay, perform),
    previewData: {
      provider: merchant.merchantName,
      amount,
      discountedAmt: toPay,
      tranTime: written(bank.clock.now(), 'DD/MM/YYYY'),
    },
  };
}

/** Where goods are sent; nothing when the customer takes them along. */
export function checkDelivery({ body }: SignedInCall) {
  const { name, phone, address } = Object(body.addinfo);
  if (body.addinfo && !(name && phone && address))
    throw refuse(400, ['Địa chỉ giao hàng chưa đầy đủ', 'The delivery address is incomplete'], 'QR-006');
}

export const qrAnswers = answers({
  parseQrData: ({ text }) => {
    const scanned = text('qrData');
    if (scanned.startsWith(BATCH_CODE))
      return { service: 'TRANSFER', type: 'BATCH', batchno: scanned.slice(BATCH_CODE.length) };
    const paper = bondPaper(scanned);
    if (paper) return paper;
    const { provider, consumer, additionalData } = new QRPay(whole(scanned));
    const merchant = merchantCode(scanned);
    if (merchant) return merchant;
    if (atmCode(scanned)) return { service: 'NAPAS', type: 'QRCASH' };
    if (provider.name !== QRProvider.VIETQR || !consumer.bankBin || !consumer.bankNumber) throw unreadable();
    // All others name an account, those of merchants too.
    if (provider.service === VietQRService.BY_CARD_NUMBER)
      throw refuse(
        400,
        ['Ngân hàng chưa hỗ trợ mã QR chuyển tiền đến thẻ', 'Codes that pay into a card are not supported yet'],
        'QR-002',
      );
    return {
      service: 'NAPAS',
      bankId: consumer.bankBin,
      acctNo: consumer.bankNumber,
      amount: askedFor(scanned) || undefined,
      remark: additionalData.purpose,
    };
  },
  checkPromotioncode: ({ text }) => ({ discountedAmount: discounted(unitsOf(text('amount')), text('code')) }),
});
