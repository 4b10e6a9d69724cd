/*
 * Lets a customer pay off a credit card of this bank, their own or somebody else's. Looking up a
 * card number gives the holder's name and the contract number, which the preparation takes to find
 * the card again. The preparation checks account, amount and holder and returns a verification;
 * the money moves only when that is settled.
 */
import { answers, refuse, type SignedInCall } from '../call';
import { dueDay, owed } from '../cardLife';
import { written } from '../clock';
import { stopSuspected } from '../fraudList';
import { available, type Booking, NO_MONEY, unitsOf } from '../ledger';
import type { Card, Customer } from '../people';
import { stepsFor } from '../verification';
import { payingAccount } from './cardOpeningDesk';
import { creditAccountOf, masked, settle } from './cards';

const REPAYMENT = 'card-repayment';

function prepareRepayment(call: SignedInCall) {
  const { bank, customer, text } = call;
  const from = payingAccount(call, text('acctNo'));
  // Commas that group the digits are removed first, so "3,078,000" is read as 3078000.
  const units = unitsOf(text('amount').replace(/,/g, ''), from.currency);
  const [holder, card] = holderOf(call, (one) => one.contractNumber === text('contractNoEncode'));
  if (available(from) < units) throw refuse(400, NO_MONEY, 'LG-003');
  const isOwn = holder === customer;
  // Runs now and again when the payment is carried out, since the holder may have been reported in
  // between. One's own card is exempt.
  const checkHolder = () => stopSuspected(isOwn ? undefined : holder.reported);
  checkHolder();
  // A customer's own card needs no steps of proof, which is why the answer below is a prepared
  // verification and not a challenge.
  const verification = bank.verifications.prepare(customer, REPAYMENT, isOwn ? [] : stepsFor(customer), () => {
    checkHolder();
    return bank.ledger.book(
      [
        [from.no, -units],
        [card.creditAccount!, units],
      ],
      {
        remark: text('content').slice(0, 100) || [
          `Thanh toan the ${masked(card.cardNo)}`,
          `Repayment of card ${masked(card.cardNo)}`,
        ],
        from: { no: from.no, name: customer.fullName },
        to: { no: masked(card.cardNo), name: holder.fullName },
      },
    );
  });
  return isOwn ? bank.verifications.prepared(verification) : bank.verifications.challenge(verification);
}

/** Who holds a credit card of this bank, and the card. */
function holderOf({ bank }: SignedInCall, fits: (card: Card) => boolean): [Customer, Card] {
  // Searches all customers, and passes over cards without a credit account, so a debit card's
  // number is refused as not found.
  for (const customer of bank.customers.values()) {
    const card = customer.cards.find((one) => one.creditAccount && fits(one));
    if (card) return [customer, card];
  }
  throw refuse(400, ['Không tìm thấy thẻ tín dụng này', 'There is no such credit card'], 'CD-003');
}

export const cardRepaymentsAnswers = answers({
  getContractBalance: (call) => ({
    ...owed(creditAccountOf(call, call.text('cardIdEncode')), call.bank.clock.now()),
    nextBillingDate: written(dueDay(call.bank.clock.now()), 'DD/MM/YYYY'),
  }),
  checkCardName: (call) => {
    const wished = call.text('cardNo').replace(/\D/g, '');
    const [holder, card] = holderOf(call, ({ cardNo }) => cardNo === wished);
    return { contractName: holder.fullName, contractNoEncode: card.contractNumber };
  },
  prePayAPI: prepareRepayment,
  payAPI: (call) => {
    const { sn } = settle<Booking>(call, REPAYMENT);
    return { coreSn: sn, message: call.say(['Thanh toán thẻ thành công', 'Your card payment is done']) };
  },
});
