/*
 * Lets a customer exchange Kerno for airline miles. The phone reads the rate and the customer's
 * ceiling, looks up a member number, places an order, and then completes it. The order goes
 * through takeOrder, so the Kerno are spent only when its verification is settled, and
 * completeOrder returns the stored outcome.
 */
import type { Bank } from '../bank';
import { answers, notYours, refuse } from '../call';
import { balanceOf } from '../kerno';
import type { Customer } from '../people';
import { completeOrder, takeOrder } from './rewardsStore';

const EXCHANGE = { partnerCode: 'VNA', exchangeId: 'VNA01', sourcePoint: 15, targetPoint: 1 } as const;
const MOST = 50_000;

/**
 * Counted in miles, rounded down: 100,000 Kerno give floor(100,000 / 15) = 6,666 miles, which cost
 * 99,990. The cap of 50,000 miles takes effect from 750,000 Kerno.
 */
const mostOf = (bank: Bank, customer: Customer) =>
  Math.min(MOST, Math.floor(balanceOf(bank, customer) / EXCHANGE.sourcePoint));

/** Every customer of the bank flies with the airline, under a number of the airline's own. */
function memberOf(bank: Bank, number: string) {
  // Searches all customers, so the number may belong to somebody other than the caller.
  const customer = [...bank.customers.values()].find(({ cif }) => number === `90${cif}`);
  if (!customer)
    throw refuse(400, ['Không tìm thấy hội viên Lotusmiles này', 'There is no such Lotusmiles member'], 'LR-069');
  return { fullname: customer.fullName, memberNumber: number };
}

export const rewardsMilesAnswers = answers({
  lotusPointConfig: ({ bank, customer }) => [{ ...EXCHANGE, exchangeablePoint: mostOf(bank, customer) }],
  lotusMemberNo: ({ bank, text }) => memberOf(bank, text('memberNo')),
  getAuthLotusMiles: (call) => {
    const { bank, customer, text, body } = call;
    // Without a memberNo the number turns into the text "undefined", which matches no member and
    // is refused.
    const { memberNumber } = (body.memberNo ?? {}) as { memberNumber?: unknown };
    const member = memberOf(bank, String(memberNumber));
    if (text('exchangeId') !== EXCHANGE.exchangeId) throw notYours();
    // Anything but one to nine digits becomes 0, which the check below refuses.
    const miles = /^\d{1,9}$/.test(text('exchangePoint')) ? Number(text('exchangePoint')) : 0;
    const points = miles * EXCHANGE.sourcePoint;
    // The customer has agreed to a price: at another one nothing is exchanged.
    if (!miles || miles > mostOf(bank, customer) || text('transactionAmount') !== String(points))
      throw refuse(400, ['Số dặm muốn đổi không hợp lệ', 'This number of miles cannot be redeemed'], 'LR-066');
    const written = miles.toLocaleString('en-US');
    const { authVerificationId, transactionId } = takeOrder(call, {
      points,
      name: [`Đổi ${written} dặm Lotusmiles`, `${written} Lotusmiles`],
      deliver: () => ({ exchangePoint: miles, memberNo: member }),
    });
    return { authVerificationId, exchangeMilesTxnId: transactionId };
  },
  lotusExchange: (call) => completeOrder(call, call.text('exchangeMilesTxnId')),
});
