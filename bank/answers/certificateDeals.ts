/*
 * Shows a customer the certificate deals that wait for a decision and carries out those that are
 * agreed to. They come from two sources: proposed changes to the customer's own certificates, and
 * a market list per bank that belongs to one dealer. Listing joins the two and cuts out a page.
 * Ordering first checks the chosen ids against both, then returns an action that books the money,
 * takes the deals off the market and agrees to the changes.
 */
import type { Bank } from '../bank';
import { answers, books, notYours, type SignedInCall } from '../call';
import {
  agreeToChange,
  type ChangeKind,
  changesOf,
  date,
  type Holding,
  order,
  paper,
  percent,
  record,
} from '../certificates';
import { DAY, written } from '../clock';
import { monthsAfter } from '../deposits';
import type { Customer } from '../people';

/**
 * Serves twice: as the page size when the phone names none, and as the most ids in one order.
 */
const MOST_DEALS = 100;

/** A deal of a customer who deals in certificates: one to sell, or one to buy back. */
type MarketDeal = {
  id: string;
  owner: string;
  account: string;
  list: 'sell' | 'buy' | 'early';
  idType: string;
  units: number;
  value: number;
  rate: number;
  created: number;
  due: number;
  other: string;
};
const BUYS = ['MUA', 'GIAHAN', 'MUATHAYDOINGAYTT', 'MUATHAYDOI3P', 'TATTOAN'];
const PEOPLE = ['Nguyễn Văn Bình', 'Lê Thị Mai', 'Hoàng Minh Tú', 'Phan Thu Trang'];

/** One customer deals in certificates, and has more to do than fits on one page. */
const market = books((bank): MarketDeal[] => {
  // The bank must know this customer, and the customer must have an account, or the list cannot be
  // built.
  const dealer = bank.customerNamed('duclong')!;
  const now = bank.clock.now();
  // Figures follow from the index, so they repeat on every start. Index 8 in 'sell' gives id
  // 'sell9', 11,500,000 units, a value of 11,658,000 and a creation time 8 days back.
  const deal = (list: MarketDeal['list'], idType: string, index: number): MarketDeal => {
    const units = 11_000_000 + (index % 7) * 500_000;
    const created = now - (index % 30) * DAY;
    return {
      id: `${list}${index + 1}`,
      owner: dealer.cif,
      account: bank.ledger.ownedBy(dealer.cif)[0]!.no,
      list,
      idType,
      units,
      value: units + 150_000 + index * 1_000,
      rate: 560,
      created,
      due: monthsAfter(created, 6),
      other: PEOPLE[index % PEOPLE.length]!,
    };
  };
  // The index starts again in each group, so ids stay unique through the list's name in front. The
  // 130 sales exceed what one order may hold.
  return [
    ...Array.from({ length: 130 }, (_, index) => deal('sell', 'BAN', index)),
    ...BUYS.map((idType, index) => deal('buy', idType, index)),
    ...Array.from({ length: 6 }, (_, index) => deal('early', 'MUATRUOCHAN', index)),
  ];
});

const LISTS = { BATCH_SELL: 'sell', BATCH_BUYBACK: 'buy', BATCH_BUY_BEFORE_MATURITY: 'early' } as const;
type OrderType = keyof typeof LISTS | ChangeKind;
/**
 * Looks at own keys alone, so a type such as 'toString' from the phone does not pass as a batch.
 */
const isBatch = (type: string): type is keyof typeof LISTS => Object.hasOwn(LISTS, type);

/**
 * The array is new but the deals in it are the market's own objects, which `carryOut` relies on to
 * recognise them.
 */
const dealsOf = (bank: Bank, cif: string, list: MarketDeal['list']) =>
  market(bank).filter((deal) => deal.owner === cif && deal.list === list);

const changeRecord = (bank: Bank, holding: Holding) => {
  // Takes `change` out so that it does not end up in the answer. Holdings must come from
  // `changesOf`, which the `!` rests on.
  const { change, ...more } = { change: holding.change!, ...record(bank, holding) };
  // The fields after the spread win: `dueDate` becomes the last day to decide, and date and buyer
  // are the proposed ones where there are any.
  return {
    ...more,
    id: holding.id,
    realValue: more.changePayDate?.newPaymentValue ?? more.realValue,
    customerType: 'KH',
    idType: change.kind,
    dueDate: date(change.decideBy),
    newPayDate: date(change.until ?? holding.until),
    refFullName: change.buyer ?? holding.buyer,
  };
};
const marketRecord = ({ id, account, list, idType, units, value, rate, created, due, other }: MarketDeal) => {
  const goesOn = idType === 'GIAHAN';
  // The value travels under one of three names, by list and kind. The symbol for a deal of January
  // 2026 ends in '2601'.
  return {
    ...paper({ symbol: `SKCD${written(created, 'YYYYMM').slice(2)}`, units, bought: created }),
    id,
    customerType: 'TYPE_3P',
    idType,
    ownCode: `GD${id.toUpperCase()}`,
    bankAccount: account,
    investmentValue: units,
    ...(list === 'early' ? { realValueTT: value } : goesOn ? { realValueEx: value } : { realValue: value }),
    createdDate: date(created),
    purchaseDate: date(created),
    payDate: date(due),
    newPayDate: date(due),
    interestRate: percent(rate),
    totalInterestRate: percent(rate),
    refFullName: other,
  };
};

function listDeals({ bank, customer: { cif }, text }: SignedInCall) {
  // The first of several types counts. An unknown one gives undefined, which matches no deal, so
  // the list is empty.
  const list = LISTS[text('type').split(',')[0] as keyof typeof LISTS];
  const all = [
    ...(list === 'sell' ? changesOf(bank, cif).map((holding) => changeRecord(bank, holding)) : []),
    ...dealsOf(bank, cif, list)
      .toSorted((a, b) => (text('sortType') === 'GIATRITHUCNHAN_TT' ? a.value - b.value : a.created - b.created))
      .map(marketRecord),
  ];
  // Sorting touches the market deals alone, with changes in front; reversing turns the whole list,
  // so changes then come last.
  if (text('orderBy') === 'DESC') all.reverse();
  // A missing, zero or unreadable size becomes 100. Pages count from 1: page 2 of size 20 starts
  // at index 20.
  const size = Number(text('pageSize')) || MOST_DEALS;
  const start = (Number(text('pageNumber') || 1) - 1) * size;
  return { content: all.slice(start, start + size), totalElements: all.length };
}

/** Selling brings the dealer what the customers paid; buying back costs what the certificates are worth by now. */
const effect = ({ list, idType, units, value }: MarketDeal) => {
  if (list === 'sell') return units;
  return idType === 'TATTOAN' ? 0 : -value;
};

function carryOut(bank: Bank, deals: MarketDeal[]) {
  // An order may consist of changes alone and then has no deals to book.
  const first = deals[0];
  if (!first) return;
  const units = deals.reduce((sum, deal) => sum + effect(deal), 0);
  const all = market(bank);
  // Another order may have taken a deal since this one was checked. Looking before the booking
  // keeps money from moving twice, and keeps `indexOf` below from giving -1.
  if (deals.some((deal) => !all.includes(deal))) throw notYours();
  // Deals of kind 'TATTOAN' add nothing; an order of just those books nothing but still clears
  // them.
  if (units)
    bank.ledger.book(
      [
        [first.account, units],
        [bank.ledger.own('certificates'), -units],
      ],
      {
        remark:
          units > 0
            ? [`Ban ${deals.length} chung chi tien gui`, `Certificates of deposit sold: ${deals.length}`]
            : [`Mua lai ${deals.length} chung chi tien gui`, `Certificates of deposit bought back: ${deals.length}`],
      },
    );
  for (const deal of deals) all.splice(all.indexOf(deal), 1);
}

/** Prepares the customer's word on deals that wait for it; which ones is said with the order itself. */
function prepareDeals(call: SignedInCall) {
  const { bank, customer, text } = call;
  const type = text('orderType') as OrderType;
  if (!isBatch(type) && type !== 'CHGPAYDAY' && type !== 'CHG3P') throw notYours();
  return order(call, (given) => {
    const ids = new Set(given);
    const changes =
      type === 'BATCH_BUYBACK' || type === 'BATCH_BUY_BEFORE_MATURITY'
        ? []
        : changesOf(bank, customer.cif).filter(
            ({ id, change }) => ids.has(id) && (isBatch(type) || change?.kind === type),
          );
    const deals = isBatch(type) ? dealsOf(bank, customer.cif, LISTS[type]).filter(({ id }) => ids.has(id)) : [];
    // An id that is unknown or belongs to another list leaves the count short, and the whole order
    // is refused. Ids given twice count once.
    if (!ids.size || ids.size > MOST_DEALS || changes.length + deals.length !== ids.size) throw notYours();
    return () => {
      // Comes first because it can still refuse, before any change has been agreed to.
      carryOut(bank, deals);
      for (const holding of changes) agreeToChange(bank, holding);
    };
  });
}

/** How many deals wait for a customer. */
export const waitingDeals = (bank: Bank, { cif }: Customer) =>
  changesOf(bank, cif).length + market(bank).filter(({ owner }) => owner === cif).length;

export const certificateDealsAnswers = answers({
  getTrans3P: listDeals,
  prePare3P: prepareDeals,
  verify_3p: ({ bank, customer }) => ({
    isValid: market(bank).some(({ owner }) => owner === customer.cif) ? 'Y' : 'N',
  }),
});
