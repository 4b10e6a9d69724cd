import { randomUUID } from 'node:crypto';
import type { Bank } from '../bank';
import {
  answers,
  books,
  Content,
  notYours,
  openServices,
  refuse,
  type SignedInCall,
  type Words,
  wordsFor,
} from '../call';
import { startOfDay, written } from '../clock';
import type { Customer } from '../people';
import { plannedOn, type Schedule } from '../schedules';
import { stepsFor } from '../verification';
import type { Order } from './transfers';

type Limit = { day: number; deal: number };

/** What other banks take in one fast transfer, in dong. */
export const FAST_MOST = 50_000_000;

/** Limits are kept for three kinds of transfer; fast ones by account and by card share theirs. */
const KINDS = {
  inside: ['Chuyển tiền trong ngân hàng', 'Transfers within the bank'],
  fast: ['Chuyển nhanh 24/7', 'Fast transfers 24/7'],
  normal: ['Chuyển tiền thường', 'Standard transfers'],
} as const satisfies Record<string, Words>;
type Kind = keyof typeof KINDS;
const ALL = Object.keys(KINDS) as Kind[];
const KIND_OF: Record<Order['kind'], Kind> = { N: 'inside', A: 'fast', C: 'fast', Y: 'normal' };

type Package = Limit & { groupLimitId: number; name: Words };

/** From the lowest up. The first one is for accounts that were opened from afar. */
const PACKAGES: Package[] = [
  { groupLimitId: 1, name: ['Gói Khởi đầu', 'Starter'], day: 100_000_000, deal: 50_000_000 },
  { groupLimitId: 2, name: ['Gói Tiêu chuẩn', 'Standard'], day: 300_000_000, deal: 100_000_000 },
  { groupLimitId: 3, name: ['Gói Nâng cao', 'Plus'], day: 1_000_000_000, deal: 300_000_000 },
];

type Kept = { group: Package; own: Partial<Record<Kind, Limit>>; spent: Partial<Record<Kind, number>>; day: string };
const kept = books(() => new Map<string, Kept>());

/** A customer's limits, and what has left for others today. */
function bookOf(bank: Bank, { cif, isEkyc }: Customer): Kept {
  const today = written(bank.clock.now(), 'YYYY-MM-DD');
  const book = kept(bank).get(cif) ?? { group: PACKAGES[isEkyc ? 0 : 1]!, own: {}, spent: {}, day: today };
  kept(bank).set(cif, book);
  if (book.day !== today) Object.assign(book, { spent: {}, day: today });
  return book;
}

const sum = (orders: Pick<Order, 'units'>[]) => orders.reduce((all, { units }) => all + units, 0);
const spentIn = ({ spent }: Kept, kinds = ALL) => kinds.reduce((all, kind) => all + (spent[kind] ?? 0), 0);

/** Above the customer's own limit, or above what the bank allows: then a higher package would help who may have one. */
const tooMuch = (words: Words, code: string, isAboveAll: boolean, { isEkyc }: Customer) =>
  refuse(400, words, code, isAboveAll && isEkyc ? { isAllowUpgradeLimit: true } : undefined);

export function checkDeal(bank: Bank, customer: Customer, { kind, units }: Pick<Order, 'kind' | 'units'>) {
  const { group, own } = bookOf(bank, customer);
  const most = (own[KIND_OF[kind]] ?? group).deal;
  if (units > most)
    throw tooMuch(
      ['Số tiền vượt quá hạn mức một giao dịch', 'The amount is above the limit of one transaction'],
      'TR-005',
      units > group.deal,
      customer,
    );
}

/** What a single transfer has to keep on whatever day it leaves: a planned one that never could is refused at once. */
export function checkSingle(bank: Bank, customer: Customer, order: Pick<Order, 'kind' | 'units'>) {
  if (KIND_OF[order.kind] === 'fast' && order.units > FAST_MOST)
    throw refuse(
      400,
      ['Số tiền vượt quá hạn mức một lần chuyển nhanh', 'The amount is above the limit of one fast transfer'],
      'TR-005',
    );
  checkDeal(bank, customer, order);
}

/** Each order has to keep the limit of one transaction, and all together those of the day. */
export function checkLimits(bank: Bank, customer: Customer, orders: Order[]) {
  const book = bookOf(bank, customer);
  for (const order of orders) checkSingle(bank, customer, order);
  const isAboveAll = orders.length > 0 && spentIn(book) + sum(orders) > book.group.day;
  const isAboveOwn = ALL.some((kind) => {
    const ofKind = orders.filter((order) => KIND_OF[order.kind] === kind);
    return ofKind.length > 0 && spentIn(book, [kind]) + sum(ofKind) > (book.own[kind] ?? book.group).day;
  });
  if (isAboveAll || isAboveOwn)
    throw tooMuch(
      ['Số tiền vượt quá hạn mức giao dịch trong ngày', 'The amount is above your daily limit'],
      'TR-006',
      isAboveAll,
      customer,
    );
}

/**
 * What a transfer has to be proved with: small ones that leave on the same day, also those planned for it, are no way around
 * the face.
 */
export function stepsForTransfer({ bank, customer }: SignedInCall, units: number, schedule?: Schedule) {
  const today = startOfDay(bank.clock.now());
  const day = schedule?.first ?? today;
  const spent = day === today ? spentIn(bookOf(bank, customer)) : 0;
  return stepsFor(customer, units, spent + plannedOn(bank, customer, day) + units);
}

export function countSpending(bank: Bank, customer: Customer, { kind, units }: Order) {
  const { spent } = bookOf(bank, customer);
  spent[KIND_OF[kind]] = (spent[KIND_OF[kind]] ?? 0) + units;
}

/** What fast transfers may still carry: by the customer's own limits, and by the highest that the bank allows. */
function leftToday({ bank, customer }: SignedInCall) {
  const book = bookOf(bank, customer);
  const { day, deal } = book.own.fast ?? book.group;
  const left = book.group.day - spentIn(book);
  return {
    leftLimitAmount: Math.min(left, day - spentIn(book, ['fast'])),
    leftMaxLimitAmount: left,
    isAllowUpgradeLimit: Boolean(customer.isEkyc),
    maxLimit247: FAST_MOST,
    perTimeMaxLimitAmount: book.group.deal,
    perTimeMaxAmount: deal,
    splitAmount: FAST_MOST,
  };
}

const UNREADABLE: Words = ['Hạn mức không hợp lệ', 'These limits are not valid'];

function faultOf({ day, deal }: Limit, most: Limit): Words | undefined {
  const isAmount = (value: unknown) => Number.isSafeInteger(value) && Number(value) >= 0;
  if (!isAmount(day) || !isAmount(deal)) return UNREADABLE;
  const amount = (units: number) => `${units.toLocaleString('en-US')} VND`;
  if (day > most.day)
    return [`Hạn mức ngày tối đa là ${amount(most.day)}`, `The daily limit can be at most ${amount(most.day)}`];
  if (deal > most.deal)
    return [
      `Hạn mức mỗi giao dịch tối đa là ${amount(most.deal)}`,
      `The limit per transaction can be at most ${amount(most.deal)}`,
    ];
  if (deal > day)
    return ['Hạn mức mỗi giao dịch lớn hơn hạn mức ngày', 'The limit per transaction is above the daily limit'];
  return undefined;
}

/** The limits that the customer wishes for; refused with a word on each kind that cannot have them. */
function wishedLimits({ bank, customer, text, say }: SignedInCall) {
  type Row = { moduleId?: Kind; limitDay?: number; limitDealMax?: number };
  let rows: Row[];
  try {
    rows = [JSON.parse(text('limitTransfer'))].flat();
  } catch {
    throw refuse(400, UNREADABLE, 'LM-001');
  }
  const { group } = bookOf(bank, customer);
  const wished: Partial<Record<Kind, Limit>> = {};
  const told = rows.map((row) => {
    const { moduleId: kind, limitDay, limitDealMax } = row ?? {};
    const [day, deal] = [limitDay, limitDealMax].map((limit) => Number.parseFloat(String(limit))) as [number, number];
    if (!kind || !Object.hasOwn(KINDS, kind)) throw refuse(400, UNREADABLE, 'LM-001');
    wished[kind] = { day, deal };
    const fault = faultOf({ day, deal }, group);
    return { displayName: say(KINDS[kind]), ...(fault && { messageError: say(fault) }) };
  });
  if (told.some(({ messageError }) => messageError)) throw refuse(400, UNREADABLE, 'LM-002', told);
  return wished;
}

/** Video calls that a customer was given the address of. */
const calls = books(() => new Map<string, { customer: Customer; until: number }>());
const CALL_WAITS = 10 * 60_000;

function callOf(bank: Bank, room = '') {
  const call = calls(bank).get(room);
  if (!call || call.until < bank.clock.now()) throw notYours();
  return call;
}

const higherThan = (group: Package) => PACKAGES.filter(({ groupLimitId }) => groupLimitId > group.groupLimitId);

const packageRecord = ({ say }: Pick<SignedInCall, 'say'>, { groupLimitId, name, day, deal }: Package) => ({
  groupLimitId,
  name: say(name),
  limitModules: ALL.map((kind) => ({ displayName: say(KINDS[kind]), limitDaySys: day, limitDealMaxSys: deal })),
});

export const limitsAnswers = answers({
  leftLimitAmount: leftToday,
  getLimitTransaction: ({ bank, customer, say }) => {
    const { group, own } = bookOf(bank, customer);
    return ALL.map((kind) => {
      const { day, deal } = own[kind] ?? group;
      const most = { limitDaySys: group.day, limitDealMaxSys: group.deal };
      return { moduleId: kind, displayName: say(KINDS[kind]), limitDay: day, limitDealMax: deal, ...most };
    });
  },
  validateLimitTransaction: (call) => {
    wishedLimits(call);
    return {};
  },
  setLimitTransaction: (call) => {
    Object.assign(bookOf(call.bank, call.customer).own, wishedLimits(call));
    return {};
  },

  getHighLimitTransaction: (call) => {
    const { group } = bookOf(call.bank, call.customer);
    return {
      isEkyc: Boolean(call.customer.isEkyc),
      currentLimitTransaction: packageRecord(call, group),
      listUpgradeLimitTransaction: higherThan(group).map((one) => packageRecord(call, one)),
    };
  },
  getLinkVideoCall: ({ bank, customer, address }) => {
    if (!customer.isEkyc) return { isEkyc: false };
    const room = randomUUID();
    calls(bank).set(room, { customer, until: bank.clock.now() + CALL_WAITS });
    return { isEkyc: true, overTime: false, link: `${address}/edge/video-call/${room}` };
  },
  checkEkycVideoCall: (call) => ({
    isEkyc: Boolean(call.customer.isEkyc),
    currentLimitTransaction: packageRecord(call, bookOf(call.bank, call.customer).group),
  }),
});

const page = (content: string) =>
  new Content(
    'text/html; charset=utf-8',
    `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>Video call</title>
<style>body{font:17px system-ui;margin:0;min-height:100vh;display:grid;place-content:center;gap:1em;padding:2em;
background:#14203f;color:#fff;text-align:center}button{font:inherit;padding:.8em 1.4em;margin:.3em;border:0;
border-radius:2em;background:#fb6719;color:#fff}</style>${content}`,
  );

/** In place of the person who would be at the other end: the caller decides what the bank has found. */
export const limitsOpenServices = openServices({
  'GET video-call/{room}': ({ bank, path }) => {
    const { customer } = callOf(bank, path.room);
    const say = (words: Words) => wordsFor(customer, words);
    const offers = higherThan(bookOf(bank, customer).group);
    const buttons = offers.map((one) => `<button name="package" value="${one.groupLimitId}">${say(one.name)}</button>`);
    const words = say(['Giấy tờ và khuôn mặt trùng khớp. Gói hạn mức mới:', 'ID and face match. The new package:']);
    return page(`<p>${words}</p><form method="post">${buttons.join('')}</form>`);
  },
  'POST video-call/{room}': ({ bank, path, text }) => {
    const { customer } = callOf(bank, path.room);
    const book = bookOf(bank, customer);
    const group = higherThan(book.group).find(({ groupLimitId }) => String(groupLimitId) === text('package'));
    if (!group) throw notYours();
    Object.assign(book, { group, own: {} });
    customer.isEkyc = false;
    calls(bank).delete(path.room ?? '');
    return page(
      `<p>${wordsFor(customer, ['Đã xác minh xong. Quý khách có thể đóng cuộc gọi.', 'Done. You may close the call.'])}</p>`,
    );
  },
});
