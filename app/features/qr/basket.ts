import { digitsOf } from '#/components/fields/amount';
import type { BasketItem, ParsedQrCode, PaymentBasket } from './records';

const PRODUCT = 'QRSANPHAM';
const TILL = 'QRDIEMBAN';
export const MAX_ITEMS = 10;
export const MAX_QUANTITY = 100;

export const isOfProducts = ({ type }: PaymentBasket) => type === PRODUCT;

/** Whether the merchant gets a message with the money. */
export const takesContent = ({ type }: PaymentBasket) => type === PRODUCT || type === TILL;

export const priceOf = ({ infoView }: BasketItem) => Number(digitsOf(infoView.price)) || 0;

/** What everything in the basket costs, in dong. */
export const totalOf = ({ items }: PaymentBasket) =>
  items.reduce((sum, item) => sum + priceOf(item) * (item.quantity ?? 0), 0);

/** Without a single price the customer says what is paid. */
export const hasPrices = ({ items }: PaymentBasket) => items.some(priceOf);

export const countOf = ({ items }: PaymentBasket) => items.reduce((sum, { quantity = 0 }) => sum + quantity, 0);

/** The basket as the bank reads it: what was scanned and how often, never a price. */
export const buildBasketPayload = ({ payType, items }: PaymentBasket, note?: string) =>
  JSON.stringify({
    payType,
    note,
    item: items.map((item) => ({ qrInfor: item.qrInfor, quantity: String(item.quantity ?? ''), note: item.note })),
    payCode: '',
  });

export type Joined =
  /** Goes on at once. */
  | { basket: PaymentBasket }
  /** Goes on when the customer wants it: this code alone, or one more of the same. */
  | { ask: 'alone' | 'again'; basket: PaymentBasket }
  /** Cannot be paid together with what is in the basket. */
  | { refused: 'standard' | 'merchant' };

/** What the code itself says of the till has room for a name, not for lines that look like the bank's own. */
const tillOf = ({ terminalId }: ParsedQrCode) =>
  terminalId && {
    terminalId: terminalId
      .replace(/[\s\p{C}]+/gu, ' ')
      .trim()
      .slice(0, 25),
  };

/** Puts a scanned code into the basket, if the two can be paid together. */
export function joinBasket(held: PaymentBasket | null | undefined, code: ParsedQrCode, text: string): Joined {
  const item: BasketItem = { infoView: { ...code, ...tillOf(code) }, qrInfor: text, quantity: 1, note: '' };
  const alone = { type: code.qrType, payType: code.payType, items: [item] };
  const first = held?.items[0]?.infoView;
  if (!held || !first) return { basket: alone };
  if (code.qrType !== PRODUCT) return { ask: 'alone', basket: alone };
  if (code.qrIndentify !== first.qrIndentify) return { refused: 'standard' };
  if (code.merchantId !== first.merchantId) return { refused: 'merchant' };
  const isHeld = ({ qrInfor }: BasketItem) => qrInfor === text;
  if (!held.items.some(isHeld)) return { basket: { ...held, items: [...held.items, item] } };
  const items = held.items.map((one) =>
    isHeld(one) ? { ...one, quantity: Math.min((one.quantity ?? 0) + 1, MAX_QUANTITY) } : one,
  );
  return { ask: 'again', basket: { ...held, items } };
}
