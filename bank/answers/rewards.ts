/*
 * Answers what the rewards screens ask about ranks, points and history, and serves the programme's
 * papers and pictures. Points are not stored here: balance, rank and history are all read from the
 * Kerno movements, so they follow from one source. The history is filtered first, then cut into a
 * page, and only that page is turned into the phone's format. Papers and pictures go through the
 * open services, whose handlers take just a name from the path.
 */
import { readFileSync } from 'node:fs';
import { basename, resolve } from 'node:path';
import type { Bank } from '../bank';
import { answers, type Call, Content, openServices, refuse, type Words } from '../call';
import { written } from '../clock';
import { balanceOf, expiringOf, type Movement, movementsOf } from '../kerno';
import { remarkFor } from '../ledger';
import { pdfOf } from '../pdf';
import type { Customer } from '../people';
import { PAPERS, type PaperName, paperAt, RANKS, TEXTS } from './rewardsTexts';

/** The rewards programme's own way to write a moment: these texts sort by time. */
export const moment = (at: number) => written(at, 'YYYYMMDDHHmmss');

export type Field = 'page' | 'size';

/** One page of a list, as the programme's lists are sent. */
export function pageOf<Item>(all: readonly Item[], { body }: Pick<Call, 'body'>) {
  // Takes the default for what is missing, not whole or below the least: a size of 0 becomes 10
  // and a page of -1 becomes 0.
  const whole = (field: Field, least: number, otherwise: number) => {
    const value = Number(body[field] ?? otherwise);
    return Number.isInteger(value) && value >= least ? value : otherwise;
  };
  // Pages count from 0 and a size is cut to 100, so page 2 with size 10 gives items 20 to 29, and
  // a size of 250 gives 100. A page past the end is empty but still carries the totals.
  const [number, size] = [whole('page', 0, 0), Math.min(whole('size', 1, 10), 100)];
  return {
    items: all.slice(number * size, (number + 1) * size),
    number,
    size,
    totalElements: all.length,
    totalPages: Math.ceil(all.length / size),
  };
}

/**
 * Only movements that come from a payment count, so spending points or letting them run out does
 * not lower a rank. The rank is the last one whose least is reached, which needs RANKS to be in
 * rising order.
 */
const earnedIn = (movements: readonly Movement[]) =>
  movements.reduce((sum, { points, payment }) => sum + (payment ? points : 0), 0);

/** Grows with what the customer's payments have earned. Who was never seen at the bank is ranked once that is done. */
export const rankOf = (bank: Bank, customer: Customer) =>
  customer.isEkyc ? undefined : RANKS.findLast(({ least }) => least <= earnedIn(movementsOf(bank, customer)));

/**
 * Takes the call first, so that the result can be passed straight to map. The sign of the points
 * moves into transactionType, 0 for points coming in and 1 for the rest, and the payment's fields
 * are left out altogether when there is no payment.
 */
const record =
  ({ say, english }: Call) =>
  ({ sn, at, points, name, payment, paid }: Movement) => ({
    id: sn,
    transactionId: sn,
    transactionDate: moment(at),
    transactionType: points > 0 ? 0 : 1,
    transactionAmount: Math.abs(points),
    transactionStatus: 0,
    transactionName: say(name),
    ...(payment && {
      originalAmount: paid,
      originalPoint: points,
      transDes: remarkFor({ english }, payment),
      postDate: moment(payment.at),
      originalTranCode: payment.sn,
    }),
  });

export const pictureAt = ({ address }: Call, name: string) => `${address}/edge/rewards/pictures/${name}.webp`;

export const rewardsAnswers = answers({
  // The threshold is taken out and not sent. A rank may go by several codes, and getMyRank answers
  // with the first of them.
  getListRank: (call) => ({
    data: RANKS.map(({ codes: code, picture, least: _, ...rank }) => ({
      ...rank,
      code,
      iconUrl: pictureAt(call, `${picture}-card`),
      bannerUrl: pictureAt(call, `${picture}-banner`),
    })),
  }),
  getMyRank: ({ bank, customer }) => ({ rankCode: rankOf(bank, customer)?.codes[0] ?? '' }),
  getMyPoint: ({ bank, customer }) => {
    // When nothing is about to run out, the balance is 0 and the date stays undefined.
    const next = expiringOf(bank, customer);
    return {
      cif: customer.cif,
      pointTypeId: 'KERNO',
      totalPoint: balanceOf(bank, customer),
      expiredPointBalance: next?.points ?? 0,
      expiredDate: next && moment(next.until),
    };
  },
  myHistoryPoint: (call) => {
    const { bank, customer, text, body } = call;
    const kind = text('searchType');
    const rules = Array.isArray(body.typeCode) ? body.typeCode : undefined;
    // Moments are compared as text, which works because they run from year to second in fixed
    // widths. The start counts to the second, the end only by its first 8 digits: an end of
    // 20240131120000 still takes in a movement at 20240131235000. An empty start or end sets no
    // bound.
    const [from, to] = [text('startDate'), text('endDate').slice(0, 8)];
    const found = movementsOf(bank, customer).filter(({ at, points, rule }) => {
      const day = moment(at);
      // A period ends with its last day: the newest movement may be a moment ahead of the phone's clock.
      const isWithin = day >= from && (!to || day.slice(0, 8) <= to);
      // Kind 0 keeps points coming in and 1 those going out; another value, or none, keeps both.
      const isOfKind = (kind !== '0' || points > 0) && (kind !== '1' || points < 0);
      return isWithin && isOfKind && (!rules || rules.includes(rule));
    });
    // Paged after filtering, so the totals count what was found and not the whole history.
    const page = pageOf(found, call);
    return { ...page, items: page.items.map(record(call)) };
  },
  getPointMechanism: (call) => ({ data: [{ criteria: [{ content: paperAt(call, 'mechanism') }] }] }),
  getParameterByCode: ({ rest: [code = ''] }) => {
    const [value, valueEn] = TEXTS.parameters[code] ?? [];
    return { value, valueEn };
  },
  getFaqsLoyalty: (call) => TEXTS.documents[call.rest[0] ?? '']?.(call) ?? [],
});

const unknown = () => refuse(404, ['Không tìm thấy tài liệu', 'There is no such document']);

export const rewardsOpenServices = openServices({
  'GET rewards/papers/{name}.pdf': ({ path: { name = '' } }) => {
    // The name mechanism-en gives the paper mechanism and a set language mark. A name that does
    // not fit leaves the paper empty, which the next check refuses.
    const [, paper = '', english] = /^([a-z]+)(-en)?$/.exec(name) ?? [];
    // Looks at own keys only, because a name such as constructor fits the pattern and would be
    // found on the prototype.
    if (!Object.hasOwn(PAPERS, paper)) throw unknown();
    const inLanguage = (words: Words) => words[english ? 1 : 0];
    // The first entry of a paper is its title and the rest are its lines.
    const [title, ...lines] = PAPERS[paper as PaperName].map(inLanguage);
    return new Content('application/pdf', pdfOf(title!, lines));
  },
  'GET rewards/pictures/{name}.webp': ({ path: { name = '' } }) => {
    try {
      // Only the last part of the name is used, so a name with directories in it still reads from
      // the pictures folder. A failed read ends in the same 404 as an unknown paper.
      return new Content('image/webp', readFileSync(resolve(__dirname, '../pictures', `${basename(name)}@2x.webp`)));
    } catch {
      throw unknown();
    }
  },
});
