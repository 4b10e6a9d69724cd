import { offerTerms } from './agreements';
import type { Bank } from './bank';
import { books, notYours, refuse, type SignedInCall } from './call';
import { DAY, endOfDay, startOfDay, written } from './clock';
import { interestOf, monthsAfter } from './deposits';

/** Whether a certificate may be sold back before its term ends. */
export type Flex = 'Y' | 'N';
export type Offer = { months: number; rate: number; flex: Flex };

export type Holding = Offer & {
  id: string;
  owner: string;
  code: string;
  symbol: string;
  /** Can be traded, so it tells its paper's figures and not a term. */
  tradable: boolean;
  units: number;
  account: string;
  bought: number;
  /** The term that runs now. */
  since: number;
  until: number;
  /** "P" until the seller has agreed, then "D". */
  status: 'P' | 'D';
  /** The last coupon of one that can be traded, after tax. */
  coupon?: { paid: number; units: number };
  /** Why one that can be traded was not paid out as agreed. */
  unpaid?: 'FAILTPAYMENT' | 'FAILLEG2';
  seller: string;
  buyer: string;
  resale?: { status: 'PT' | 'DT'; asked: number; rate: number; units: number; payday: number; account: string };
  extension?: Offer & { agreed: boolean };
  change?: { kind: ChangeKind; confirmed: boolean; decideBy: number; until?: number; buyer?: string };
};
export type ChangeKind = 'CHGPAYDAY' | 'CHG3P';

const SELLER = 'CTCP Đầu tư Sao Khuê';
const BUYER = 'CTCP Tài chính An Phú';
const TRADABLE = 'BOND0001';

export const PAR = 100_000;
const COUPON = 700;
/** Early resale opens and closes so long after the start and before the end of a term. */
const RESALE = { first: 30 * DAY, last: 7 * DAY };
const PAID_AFTER = 2 * DAY;
/** A certificate can go on for another term from so long before its end to the day before. */
const EXTENSION = { first: 60 * DAY, last: DAY };
/** Sellers and buyers look through their orders once an hour. */
export const PARTNERS_ANSWER = 3_600_000;
const ORDER_LIFE = 30 * 60_000;

/** Hundredths of a percent a year, by months. The right to sell early costs part of it. */
const RATES: Record<number, number> = { 1: 430, 3: 480, 6: 560, 9: 580, 12: 630 };
const FLEX_COSTS = 40;
export const OFFERS: Offer[] = [
  ...[1, 3, 6, 9, 12].map((months) => ({ months, rate: RATES[months]!, flex: 'N' as const })),
  ...[3, 6, 12].map((months) => ({ months, rate: RATES[months]! - FLEX_COSTS, flex: 'Y' as const })),
];
export const productOf = ({ months, flex }: Offer) => `CD${months}M${flex}`;
export function offerOf(productId: string) {
  const offer = OFFERS.find((one) => productOf(one) === productId);
  if (!offer) throw refuse(400, ['Vui lòng chọn kỳ hạn', 'Please choose a term'], 'CD-001');
  return offer;
}

export const date = (at?: number) => (at === undefined ? undefined : written(at, 'YYYY-MM-DD'));
export const percent = (rate: number) => rate / 100;
export const interest = ({ units, since, until, rate }: Pick<Holding, 'units' | 'since' | 'until' | 'rate'>) =>
  interestOf([{ units, since }], rate, until);
export const valueAtEnd = (term: Parameters<typeof interest>[0]) => term.units + interest(term);
/** The term that follows, once the buyer has agreed to it. */
export const nextTerm = ({ until, units }: Holding, { months, rate }: Offer) => ({
  units,
  rate,
  since: until,
  until: monthsAfter(until, months),
});

const serials = books(() => ({ last: 0 }));
export const nextSerial = (bank: Bank) => ++serials(bank).last;

export const held = books((bank) => {
  const all: Holding[] = [];
  for (const { cif, userName } of bank.customers.values()) {
    if (userName !== 'thuha' && userName !== 'minhquan') continue;
    const own = (units: number, offer: Offer, days: number, more: Partial<Holding> = {}) => {
      const since = bank.clock.now() - days * DAY;
      const account = bank.ledger.ownedBy(cif)[0]!.no;
      all.push(newHolding(nextSerial(bank), cif, units, offer, account, since, { status: 'D', ...more }));
    };
    own(50_000_000, { months: 12, rate: 590, flex: 'Y' }, 155);
    own(30_000_000, { months: 6, rate: 560, flex: 'N' }, 160);
    const decideBy = endOfDay(bank.clock.now() + 5 * DAY);
    if (userName === 'minhquan') {
      const coupon = { paid: bank.clock.now() - 12 * DAY, units: 665_000 };
      own(20_000_000, { months: 12, rate: 590, flex: 'Y' }, 100, { tradable: true, coupon });
      own(15_000_000, { months: 12, rate: 630, flex: 'N' }, 40, { tradable: true, unpaid: 'FAILTPAYMENT' });
      own(25_000_000, { months: 9, rate: 580, flex: 'N' }, 60, {
        change: { kind: 'CHG3P', confirmed: false, decideBy, buyer: 'CTCP Đầu tư Hải Đăng' },
      });
    } else
      own(20_000_000, { months: 9, rate: 580, flex: 'N' }, 100, {
        change: { kind: 'CHGPAYDAY', confirmed: false, decideBy, until: monthsAfter(decideBy, 7) },
      });
  }
  for (const holding of all) {
    keepTerm(bank, all, holding);
    const { change } = holding;
    // What the customer has not agreed to in time is off, and everything else is open again.
    if (change)
      bank.later(change.decideBy, () => {
        if (!change.confirmed) holding.change = undefined;
      });
  }
  return all;
});

export function newHolding(
  serial: number,
  owner: string,
  units: number,
  offer: Offer,
  account: string,
  since: number,
  more: Partial<Holding>,
): Holding {
  const code = String(serial).padStart(4, '0');
  return {
    ...offer,
    id: `CD${owner}${code}`,
    owner,
    code: `CCTG${owner.slice(-4)}${code}`,
    symbol: `SKCD${written(since, 'YYYYMM').slice(2)}`,
    tradable: false,
    units,
    account,
    bought: since,
    since,
    until: monthsAfter(since, offer.months),
    status: 'P',
    seller: SELLER,
    buyer: BUYER,
    ...more,
  };
}

/** Pays what a certificate has become into the account that the customer named. */
export function pay(bank: Bank, { code }: Holding, account: string, principal: number, earned: number) {
  const target = bank.ledger.find(account);
  bank.ledger.book(
    [
      [bank.ledger.own('certificates'), -principal],
      [bank.ledger.own('interest'), -earned],
      [target?.status === 'ACTV' ? account : bank.ledger.own('unclaimed'), principal + earned],
    ],
    { remark: [`Thanh toan chung chi tien gui ${code}`, `Certificate of deposit ${code} paid out`] },
  );
}

/** At the end of its term a certificate is sold to the buyer, or goes on for the term that was agreed. */
export function keepTerm(bank: Bank, all: Holding[], holding: Holding) {
  const { until } = holding;
  bank.later(until, () => {
    if (holding.until !== until || !all.includes(holding)) return;
    const { extension } = holding;
    if (!extension?.agreed) {
      pay(bank, holding, holding.account, holding.units, interest(holding));
      all.splice(all.indexOf(holding), 1);
      return;
    }
    pay(bank, holding, holding.account, 0, interest(holding));
    const { months, flex } = extension;
    Object.assign(holding, { months, flex, ...nextTerm(holding, extension), extension: undefined });
    keepTerm(bank, all, holding);
  });
}

export const paper = ({ symbol, units, bought }: Pick<Holding, 'symbol' | 'units' | 'bought'>) => ({
  symbol,
  parValue: PAR,
  vol: units / PAR,
  totalPrice: units,
  issuanceDate: date(monthsAfter(bought, -2)),
  maturityDate: date(monthsAfter(bought, 34)),
  coupon: percent(COUPON),
});

const isQuiet = ({ status, resale, extension, change }: Holding) => status === 'D' && !resale && !extension && !change;

/** What the buyer pays for a certificate today: half its rate, for the days that it was held. */
export function resaleToday(bank: Bank, { units, since, rate }: Holding) {
  const payday = bank.clock.now() + PAID_AFTER;
  const early = Math.round(rate / 2);
  return { payday, rate: early, units: units + interest({ units, since, until: payday, rate: early }) };
}
const resaleWindow = ({ since, until }: Holding) => ({
  first: startOfDay(since + RESALE.first),
  last: endOfDay(until - RESALE.last),
});
export const mayBeResold = (bank: Bank, holding: Holding) => {
  const { first, last } = resaleWindow(holding);
  const now = bank.clock.now();
  return holding.flex === 'Y' && isQuiet(holding) && first <= now && now <= last;
};
export const mayGoOn = (bank: Bank, holding: Holding) => {
  const left = holding.until - bank.clock.now();
  return !holding.tradable && isQuiet(holding) && left <= EXTENSION.first && left >= EXTENSION.last;
};

/** What the customer may do with a certificate now. */
function choices(bank: Bank, holding: Holding) {
  const today = resaleToday(bank, holding);
  const { first, last } = resaleWindow(holding);
  return {
    butiOnNextEnd: mayGoOn(bank, holding) ? 1 : 0,
    enablePrepay: mayBeResold(bank, holding) ? 'Y' : 'N',
    ...(holding.flex === 'Y' &&
      isQuiet(holding) && {
        enablePrepayFdate: date(first),
        enablePrepayTdate: date(last),
        prePayTemp: [
          {
            expectedNetAmountReceived: today.units,
            expectedInterestRate: percent(today.rate),
            issueDate: date(today.payday),
          },
        ],
      }),
  };
}

export function record(bank: Bank, holding: Holding) {
  const { id, code, units, status, bought, until, resale, extension, change } = holding;
  const next = extension && { ...extension, ...nextTerm(holding, extension) };
  // Once the buyer has agreed, the customer reads of the term that the certificate goes on for.
  const term = next?.agreed ? next : holding;
  const proposed = change && { statusTran: '', dueDate: date(change.decideBy) };
  // The buyer agrees to the sale at the end once the certificate is the customer's.
  const isSold = status === 'D' && bank.clock.now() - bought >= 2 * PARTNERS_ANSWER;
  return {
    ...paper(holding),
    ...choices(bank, holding),
    seacctId: id,
    ownCode: code,
    investmentValue: units,
    status,
    payDate: date(term.until),
    orderId: change && id,
    tranType: change?.kind,
    productCode: holding.tradable ? TRADABLE : 'CDTERM',
    productId: productOf(holding),
    caSymbol: holding.symbol,
    bankAccount: holding.account,
    purchaseDate: date(bought),
    terms: term.months,
    termsType: 'M',
    flexStatus: term.flex,
    interestRate: percent(term.rate),
    expectedProfit: interest(term),
    realValue: valueAtEnd(term),
    buyContract: status === 'D' ? `${id}-buy` : undefined,
    sellContract: isSold ? `${id}-sell` : undefined,
    cashFollow: holding.coupon && {
      realSettleDate: date(holding.coupon.paid),
      amountValue1BondAfterTax: holding.coupon.units,
    },
    bondReason: holding.unpaid,
    fullNameBuy: holding.buyer,
    timeServer: written(bank.clock.now(), 'YYYY-MM-DD HH:mm:ss'),
    payment: isQuiet(holding)
      ? { statusTran: isSold ? 'A' : 'S', payDate: date(until), valueTT: valueAtEnd(holding) }
      : undefined,
    changeProdDetail:
      next && !next.agreed
        ? {
            status: 'PG',
            maturityDateGH: date(next.until),
            interestRateGH: percent(next.rate),
            val: units,
            realValueGH: valueAtEnd(next),
          }
        : undefined,
    prePayDetail: resale && {
      status: resale.status,
      requestDate: date(resale.asked),
      preInterestRate: percent(resale.rate),
      prePayAmount: resale.units,
      val: units,
      preExpectDate: date(resale.payday),
    },
    changePayDate:
      change?.kind === 'CHGPAYDAY'
        ? {
            ...proposed,
            statusTran: change.confirmed ? 'P3D' : 'PCD',
            newPayDate: date(change.until),
            newPaymentValue: units + interest({ ...holding, until: change.until! }),
          }
        : undefined,
    change3P:
      change?.kind === 'CHG3P'
        ? { ...proposed, statusTran: change.confirmed ? 'P3P' : 'PCP', newFullNameBuy: change.buyer }
        : undefined,
  };
}

export function holdingOf({ bank, customer }: SignedInCall, id: string) {
  const holding = held(bank).find((one) => one.id === id && one.owner === customer.cif);
  if (!holding) throw notYours();
  return holding;
}

type Order = {
  cif: string;
  terms: string;
  until: number;
  /** Checks what the order covers, and says what it does once the customer has confirmed it. */
  ready: (deals: string[]) => () => void;
};
export const orders = books(() => new Map<string, Order>());

/** An order waits until its terms are accepted and the customer has proved who confirms it. It is carried out once. */
export function order({ bank, customer }: SignedInCall, ready: Order['ready']) {
  const orderId = `OD${customer.cif}${String(orders(bank).size + 1).padStart(5, '0')}`;
  const terms = offerTerms(bank, customer);
  orders(bank).set(orderId, { cif: customer.cif, terms, until: bank.clock.now() + ORDER_LIFE, ready });
  return { orderId, tncTermMappingId: terms };
}

export function orderOf({ bank, customer, text }: SignedInCall) {
  const found = orders(bank).get(text('orderId'));
  if (found?.cif !== customer.cif || found.until < bank.clock.now())
    throw refuse(400, ['Lệnh không còn hiệu lực', 'This order is no longer valid'], 'CD-002');
  return found;
}

/** A change of the day or of the buyer holds once the customer and then the buyer have agreed to it. */
export function agreeToChange(bank: Bank, holding: Holding) {
  const { change } = holding;
  if (!change || change.confirmed) throw notYours();
  change.confirmed = true;
  bank.later(bank.clock.now() + PARTNERS_ANSWER, () => {
    const { until = holding.until, buyer = holding.buyer } = change;
    Object.assign(holding, { until, buyer, change: undefined });
    keepTerm(bank, held(bank), holding);
  });
}

/** Changes that wait for the customer. */
export const changesOf = (bank: Bank, cif: string) =>
  held(bank).filter(({ owner, change }) => owner === cif && change && !change.confirmed);
