/*
 * Sells vouchers for Kerno, and provides the two-step order that the miles exchange uses as well.
 * takeOrder checks the balance and registers a verification whose callback spends the points and
 * delivers; completeOrder settles that verification and reports the stored outcome. For a voucher,
 * delivering means drawing its code and putting it into the customer's wallet, which the later
 * list and use requests read. Orders and wallets are both looked up by bank, and an order has to
 * be taken before it can be completed.
 */
import { randomInt } from 'node:crypto';
import { plainText } from '../../app/core/utils/plainText';
import type { Bank } from '../bank';
import { answers, books, type Call, notYours, refuse, type SignedInCall, type Words } from '../call';
import { DAY, endOfDay } from '../clock';
import { checkBalance, spend } from '../kerno';
import type { Customer } from '../people';
import { stepsFor } from '../verification';
import { moment, pageOf, pictureAt, rankOf } from './rewards';
import { CATEGORIES, CONDITION, type CodeForm, descriptionOf, GOODS, type Good, shopsOf } from './rewardsGoods';
import { NO_SOFT_TOKEN } from './softToken';

/**
 * No end means that the order has not been carried out yet; once set, it replays the result or the
 * refusal.
 */
type Order = { cif: string; verification: string; end?: () => object };
const orders = books(() => new Map<string, Order>());

/** What came of it, to be told again to whoever asks again. */
function endOf(carryOut: () => object): () => object {
  // The work runs here, at once, and not when the returned function is called. A refusal is kept
  // rather than thrown, so the verification callback finishes normally and the customer meets the
  // refusal in completeOrder, each time it is asked for.
  try {
    const result = carryOut();
    return () => result;
  } catch (refusal) {
    return () => {
      throw refusal;
    };
  }
}

type Purchase = {
  points: number;
  /** Stands in the customer's history. */
  name: Words;
  /** Hands over what was paid for; yields what the customer reads of it. */
  deliver: (transactionId: string) => object;
};

/** Takes an order that is paid in Kerno once the customer has proved it. */
export function takeOrder({ bank, customer }: SignedInCall, { points, name, deliver }: Purchase) {
  if (customer.securityTypeMB === 'SO' && !customer.softToken) throw refuse(400, NO_SOFT_TOKEN, 'AT-100');
  // An early check, so that a hopeless order is turned down before the customer proves anything.
  // The points are taken later by spend, when the balance may be different.
  checkBalance(bank, customer, points);
  const held = orders(bank);
  // Numbered by the size of the map: the first order is KN00000001. This stays unique only as long
  // as orders are never removed from the map.
  const transactionId = `KN${String(held.size + 1).padStart(8, '0')}`;
  // The callback needs the order and the order needs the id that prepare returns, so the
  // verification is filled in afterwards.
  const order: Order = { cif: customer.cif, verification: '' };
  const { id } = bank.verifications.prepare(customer, transactionId, stepsFor(customer), () => {
    order.end = endOf(() => {
      // Spending comes first: if it throws, deliver is not reached and nothing is handed over.
      spend(bank, customer, points, name);
      return { ...deliver(transactionId), transactionId, transactionAmount: points };
    });
  });
  order.verification = id;
  held.set(transactionId, order);
  return { authVerificationId: id, transactionId };
}

/** Carries an order out once, however often it is asked for. */
export function completeOrder({ bank, customer }: SignedInCall, transactionId: string): object {
  const order = orders(bank).get(transactionId);
  // An unknown order and somebody else's get the same refusal, so the answer does not tell whether
  // the number exists.
  if (!order || order.cif !== customer.cif) throw notYours();
  // Only an order without an outcome is settled. A repeated request skips this and reads the
  // outcome again, without a second payment or a second voucher.
  if (!order.end) {
    const verification = bank.verifications.find(order.verification, customer);
    bank.verifications.settle(transactionId, verification, '', 'COMPLETE');
  }
  // The assertion relies on settle having either run the callback, which sets end, or thrown.
  return order.end!();
}

/**
 * A voucher without until does not expire; used is either true or absent.
 */
type Owned = { good: Good; transactionId: string; codes: string[]; at: number; until?: number; used?: true };
/** The vouchers that each customer has bought. */
const wallets = books(() => new Map<string, Owned[]>());
/**
 * For a customer without vouchers this is a new empty list that is not in the map, so adding to it
 * would be lost. Buying therefore stores a whole new list.
 */
const ownedBy = (bank: Bank, { cif }: Customer) => wallets(bank).get(cif) ?? [];

/**
 * Built as text, because a number would lose its leading zeros.
 */
const digits = (count: number) => Array.from({ length: count }, () => randomInt(10)).join('');
const CODES: Record<CodeForm, (good: Good) => string> = {
  QR: ({ id }) => `${id}${digits(8)}`,
  card: () => `PIN:${digits(13)},SERIAL:${digits(11)}`,
  ticket: ({ id }) => `PIN:${id}${digits(6)},PASS:${digits(4)}`,
};

/** Days are counted from the bank's first one. */
const lastsUntil = (bank: Bank, { until }: Good) =>
  until === undefined ? undefined : endOfDay(bank.began + until * DAY);
const startOf = (bank: Bank, { from }: Good) => bank.began + from * DAY;
/**
 * The last moment itself still counts as valid, and something without an end is never over.
 */
const isOver = (bank: Bank, until?: number) => until !== undefined && until < bank.clock.now();
/**
 * A good with from 2 and until 10 is sold from two days after the bank began to the end of the day
 * that lies ten days after it.
 */
const isOnSale = (bank: Bank, good: Good) =>
  startOf(bank, good) <= bank.clock.now() && !isOver(bank, lastsUntil(bank, good));

/**
 * Does not look at the dates of sale: details can be read of a good that is no longer sold, and
 * buy has to check for itself.
 */
const goodOf = (id: string) => {
  const good = GOODS.find((one) => one.id === id);
  if (!good) throw refuse(400, ['Voucher không tồn tại', 'There is no such voucher'], 'LR-004');
  return good;
};

/**
 * The id is the position in CATEGORIES, counted from C1, so reordering that list changes the ids.
 * A code that is not in it gives C0.
 */
const category = (code: string) => `C${CATEGORIES.findIndex(([one]) => one === code) + 1}`;

function listed(call: Call, good: Good) {
  const until = lastsUntil(call.bank, good);
  return {
    id: good.id,
    name: call.say(good.name),
    avatar: pictureAt(call, good.brand.picture),
    pointPrice: good.price,
    expiredDate: until && moment(until),
  };
}

/**
 * Applied both to the name and to what is sought, so that accents and capitals make no difference
 * on either side.
 */
const plain = (text: string) => plainText.clean_vietnamese(text).toLowerCase();

/** What is on sale under a name, written with or without its accents. */
function offered(call: Call, name: string) {
  // With no name given, every good on sale matches, which is how the lists are shown without a
  // search.
  const sought = plain(name.trim());
  return GOODS.filter((good) => isOnSale(call.bank, good) && plain(call.say(good.name)).includes(sought));
}

/**
 * 0 is ready to use, 1 used, 2 expired. Use is tested first, so a used voucher stays at 1 after
 * its last day.
 */
const stateOf = (bank: Bank, { used, until }: Owned) => {
  if (used) return 1;
  return isOver(bank, until) ? 2 : 0;
};

/**
 * The optional used flag travels in the rest and is put back for stateOf; dropping it would show
 * used vouchers as unused.
 */
const owned = (call: Call, { good, transactionId, codes, at, until, ...voucher }: Owned) => ({
  voucherId: good.id,
  transactionId,
  transactionName: call.say(good.name),
  image: pictureAt(call, good.brand.picture),
  transactionDate: moment(at),
  expiredDate: until && moment(until),
  usageStatusConfirmed: stateOf(call.bank, { good, transactionId, codes, at, until, ...voucher }),
  dealCodes: codes,
});

function detail(call: Call, id: string) {
  const good = goodOf(id);
  const { avatar, ...record } = listed(call, good);
  return {
    ...record,
    avatar,
    galleries: [avatar, pictureAt(call, 'shops')],
    startDate: moment(startOf(call.bank, good)),
    description: call.say(descriptionOf(good)),
    condition: call.say(CONDITION),
    productAddresses: shopsOf(good.brand),
  };
}

function buy(call: SignedInCall) {
  const { bank, customer, text } = call;
  const good = goodOf(text('voucherId'));
  if (!isOnSale(bank, good))
    throw refuse(400, ['Voucher không còn hiệu lực', 'This voucher is not available'], 'LR-205');
  if (!rankOf(bank, customer))
    throw refuse(400, ['Hạng của Quý khách chưa được cập nhật', 'Your rank has not been updated yet'], 'LR-207');
  const name: Words = [`Đổi Kerno lấy ${good.name[0]}`, `Kerno redeemed for ${good.name[1]}`];
  return takeOrder(call, {
    points: good.price,
    name,
    // Runs after the points are spent. The code is drawn here, so an order that is never completed
    // uses none, and a repeated request reads the same code from the stored outcome. The expiry
    // follows the good's own last day, not the day of purchase.
    deliver: (transactionId) => {
      const at = bank.clock.now();
      const voucher = { good, transactionId, codes: [CODES[good.form](good)], at, until: lastsUntil(bank, good) };
      // The newest voucher goes to the front, which is the order in which the customer's list is
      // paged.
      wallets(bank).set(customer.cif, [voucher, ...ownedBy(bank, customer)]);
      return { ...owned(call, voucher), voucherName: call.say(good.name) };
    },
  });
}

export const rewardsStoreAnswers = answers({
  getCategoryLoyalty: ({ address }) =>
    CATEGORIES.map(([code, icon, [name, nameEn]]) => ({
      id: category(code),
      code: `CAT.${code}`,
      name,
      nameEn,
      image: `${address}/edge/icons/${icon}.svg`,
    })),
  getHotDeals: (call) =>
    offered(call, call.text('productName'))
      .filter(({ isHot }) => isHot)
      .map((good) => listed(call, good)),
  searchHotDeals: (call) =>
    offered(call, call.text('productName'))
      .filter(({ isHot }) => isHot)
      .map((good) => listed(call, good)),
  searchVoucher: (call) => {
    const [wanted, order] = [call.text('categoryId'), call.text('sort')];
    // Without a categoryId every category passes; otherwise it is compared with the C-number that
    // getCategoryLoyalty hands out.
    const found = offered(call, call.text('name')).filter(
      ({ brand }) => !wanted || category(brand.category) === wanted,
    );
    // Any other sort gives undefined and leaves the goods in the order of GOODS. Sorting in place
    // is harmless to that list, because found is a filtered copy.
    const direction = { 'pointPrice,asc': 1, 'pointPrice,desc': -1 }[order];
    if (direction) found.sort((a, b) => direction * (a.price - b.price));
    const page = pageOf(found, call);
    return { ...page, items: page.items.map((good) => listed(call, good)) };
  },
  getVoucherDetail: (call) => detail(call, call.rest[0] ?? ''),
  getVoucherDetailFromDeepLink: (call) => detail(call, call.rest[0] ?? ''),
  getMyVoucher: (call) => {
    const { bank, customer, body, text } = call;
    if (text('cif') !== customer.cif) throw notYours();
    // The type uses the numbers of stateOf; without one, the vouchers ready to use are listed.
    const found = ownedBy(bank, customer).filter((voucher) => stateOf(bank, voucher) === Number(body.type ?? 0));
    const page = pageOf(found, call);
    return { ...page, items: page.items.map((voucher) => owned(call, voucher)) };
  },
  getAuthVerificationId: buy,
  buyVoucher: (call) => completeOrder(call, call.text('transactionId')),
  useVoucer: ({ bank, customer, text }) => {
    // This is the very object in the wallet, so setting used on it is enough and nothing has to be
    // stored again.
    const voucher = ownedBy(bank, customer).find(({ transactionId }) => transactionId === text('transactionId'));
    if (!voucher) throw notYours();
    // Only an unused voucher can have state 2. One that was used in time and asked about after its
    // last day still gets the normal answer.
    if (stateOf(bank, voucher) === 2)
      throw refuse(400, ['Voucher đã hết hạn sử dụng', 'This voucher has expired'], 'LR-206');
    // Whoever got no answer asks again, and stands at the till: the voucher is used already, and that is no fault.
    voucher.used = true;
    return { usageStatusConfirmed: 1, status: 1 };
  },
});
