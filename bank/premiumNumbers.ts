import { numberNamed } from './answers/virtualAccounts';
import type { Bank } from './bank';
import { books, refuse } from './call';
import type { Customer } from './people';

export type Product = 'TK_TU_CHON' | 'TK_TU_VI' | 'TK_CUNG_HOANG_DAO' | 'TK_THAN_SO_HOC' | 'TK_MIEN_PHI';
export const FREE = 'TK_MIEN_PHI';
const PAID: readonly string[] = ['TK_TU_CHON', 'TK_TU_VI', 'TK_CUNG_HOANG_DAO', 'TK_THAN_SO_HOC'];

/** In dong; the total has the tax in it. */
export type Fee = { standardAmount: number; standardVAT: number; standardTotalAmount: number; feeCode: string };
export type Offer = { accountNo: string; type: string; fee: Fee; feeOriginal?: Fee };

const VAT = 10;
/** What a number of nine digits costs for the rarest thing in it. Each digit less doubles the price. */
const RARITIES = [
  { type: 'VVIP', is: /(\d)\1{3}/, amount: 4_000_000 },
  { type: 'VIP', is: /(\d)\1{2}|(\d\d)\2/, amount: 2_000_000, discount: 20 },
  { type: 'LUCKY', is: /68|86|79|39/, amount: 1_000_000 },
  { type: 'PLAIN', is: /./, amount: 500_000 },
];
const LONGEST = 9;
const SHORTEST = 6;

function feeOf(amount: number, feeCode: string): Fee {
  const standardVAT = Math.round((amount * VAT) / 100);
  return { standardAmount: amount, standardVAT, standardTotalAmount: amount + standardVAT, feeCode };
}

/** The eight digits of a birthday, the day first. */
export const birthDigits = ({ birthday }: Customer) => birthday.split('-').reverse().join('');

/** What a number costs this customer as such a product; nothing for a number that is not sold as one. */
export function offerOf(customer: Customer, accountNo: string, product: string): Offer | undefined {
  if (!/^[1-9]\d*$/.test(accountNo)) return undefined;
  if (product === FREE) {
    const isOwnDay = accountNo.length === 10 && accountNo.endsWith(birthDigits(customer));
    return isOwnDay ? { accountNo, type: 'BIRTHDAY', fee: feeOf(0, 'QB00') } : undefined;
  }
  const { length } = accountNo;
  if (!PAID.includes(product) || length < SHORTEST || length > LONGEST) return undefined;
  const { type, amount, discount = 0 } = RARITIES.find(({ is }) => is.test(accountNo))!;
  const full = amount * 2 ** (LONGEST - length);
  const feeCode = `QN${length}${type}`;
  return {
    accountNo,
    type,
    fee: feeOf((full * (100 - discount)) / 100, feeCode),
    ...(discount && { feeOriginal: feeOf(full, feeCode) }),
  };
}

/** A number that waits for its money, and what became of it. */
export type Sale = Offer & {
  cif: string;
  product: Product;
  since: number;
  until: number;
  paymentType: 'ACCT' | 'QR';
  officerId?: string;
  /** Of a newcomer's registration, which asks for the code by it. */
  token?: string;
  /** Where anybody can pay for it. */
  payAt?: string;
  isPaid?: boolean;
  isOpen?: boolean;
};

export const sales = books(() => [] as Sale[]);

/** A number is kept for whoever has paid for it, and for a while for whoever wants to. */
export const isKept = (bank: Bank, { isPaid, isOpen, until }: Sale) => isPaid || isOpen || until > bank.clock.now();

export const isFree = (bank: Bank, no: string, { cif }: Customer) =>
  !bank.ledger.find(no) &&
  !numberNamed(bank, no) &&
  !sales(bank).some((sale) => sale.accountNo === no && sale.cif !== cif && isKept(bank, sale));

/** So many numbers with the same digits are looked at; nobody turns more pages. */
const MOST = 90;

/** Free numbers of a length that hold these digits, always in the same order. */
export function numbersWith(bank: Bank, customer: Customer, digits: string, length: number, product: string) {
  const room = length - digits.length;
  if (room < 0) return [];
  const found = new Set<string>();
  const count = 10 ** room;
  for (let at = 0; at < Math.min(count, 4 * MOST) && found.size < MOST; at++) {
    // A step that shares no factor with ten meets every filling once.
    const filling = room ? String((at * 7919 + 68) % count).padStart(room, '0') : '';
    const number = at % 3 === 2 && product !== FREE ? digits + filling : filling + digits;
    if (offerOf(customer, number, product) && isFree(bank, number, customer)) found.add(number);
  }
  return [...found].map((number) => offerOf(customer, number, product)!);
}

export const notFree = (no: string) =>
  refuse(
    400,
    [
      `Số tài khoản <b>${no}</b> không còn. Quý khách vui lòng chọn số khác.`,
      `The number <b>${no}</b> is no longer free. Please choose another one.`,
    ],
    'AC-046',
  );
