import { issueOf, share } from './bonds';
import { books } from './call';

/** Bonds that one customer sells to another, once the buyer has paid. */
export type BondOrder = {
  id: string;
  buyer: string;
  seller: string;
  /** Accounts that pay and are paid. */
  from: string;
  to: string;
  symbol: string;
  count: number;
  /** Of one bond, in dong. */
  price: number;
  months: number;
  /** Who bears the bank's fee; the tax on the sale is the other one's. */
  feeFrom: 'buyer' | 'seller';
  state: 'ready' | 'inProcess' | 'unchecked';
  isPaid?: boolean;
};

/** In hundredths of a percent: of the price, of the fee, and of the price again. */
const FEE = 10;
const VAT = 1_000;
const SALES_TAX = 10;

/** What a deal costs whom. Nothing is rounded twice, so that all parts add up to what moves. */
export function costsOf({ price, count, feeFrom }: BondOrder) {
  const value = price * count;
  const fee = share(value, FEE);
  const charged = { fee, vat: share(fee, VAT) };
  const fees = charged.fee + charged.vat;
  const tax = share(value, SALES_TAX);
  const buyerPaysFee = feeFrom === 'buyer';
  const forBuyer = { fee: buyerPaysFee ? fees : 0, tax: buyerPaysFee ? 0 : tax };
  const total = value + forBuyer.fee + forBuyer.tax;
  return {
    value,
    buyFee: charged,
    sellFee: charged,
    tax,
    fees,
    forBuyer: { ...forBuyer, total },
    forSeller: total - fees - tax,
  };
}

export const bondOrders = books((bank) => {
  const orders: BondOrder[] = [];
  const offer = (
    buyerName: string,
    sellerName: string,
    symbol: string,
    count: number,
    feeFrom: BondOrder['feeFrom'],
    state: BondOrder['state'] = 'ready',
  ) => {
    const [buyer, seller] = [buyerName, sellerName].map((name) => bank.customerNamed(name)!.cif) as [string, string];
    const [from, to] = [buyer, seller].map((cif) => bank.ledger.ownedBy(cif)[0]!.no) as [string, string];
    const id = `GD2612${String(orders.length + 1).padStart(4, '0')}`;
    const { par: price } = issueOf(symbol);
    orders.push({ id, buyer, seller, from, to, symbol, count, price, months: 12, feeFrom, state });
  };
  offer('thuha', 'minhquan', 'QZB12601', 500, 'buyer');
  offer('thuha', 'minhquan', 'QZB12502', 300, 'seller');
  offer('thuha', 'minhquan', 'QZB12502', 100, 'buyer', 'inProcess');
  offer('thuha', 'minhquan', 'QZB12601', 50, 'buyer', 'unchecked');
  offer('minhquan', 'thuha', 'SLG12503', 20, 'seller');
  return orders;
});
