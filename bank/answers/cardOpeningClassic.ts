/*
 * Takes applications for credit cards in three steps. creditCardInit gives the application a
 * number, creditCardPrepare checks the filled-in form against what was kept under that number and
 * turns it into an order, and creditCardComplete makes the card once the order is proved. The
 * steps are tied together by a map, one for each bank, from the number to the customer and the
 * product.
 */
import { randomInt } from 'node:crypto';
import { answers, books, notYours, type SignedInCall } from '../call';
import { checkPlace, issueCredit, PRODUCTS } from './cardOpeningCredit';
import {
  CREDIT_DUTIES,
  CREDIT_TERMS,
  completeOrder,
  creditConditions,
  hasSecret,
  payingAccount,
  payingAccounts,
  plain,
  prepareOrder,
  refuseOrder,
} from './cardOpeningDesk';

const MOST = 50_000_000;
/**
 * VTRAVEL1 drops out, as it starts at 100 million; the other three start at 10 or 20 million and
 * stay.
 */
const CARDS = PRODUCTS.filter(({ limitMin }) => limitMin <= MOST);

const termsFor = ({ say }: SignedInCall) =>
  `<h3>${say(CREDIT_TERMS)}</h3>${CREDIT_DUTIES.map((duty, index) => `<p>${index + 1}. ${say(duty)}</p>`).join('')}`;

/** Applications that customers have begun, by their numbers. */
const begun = books(() => new Map<string, { cif: string; cardCode: string }>());

function prepare(call: SignedInCall) {
  const { bank, customer, text, flag } = call;
  const known = begun(bank).get(text('tranSn'));
  const product = CARDS.find(({ cardCode }) => cardCode === known?.cardCode);
  if (!product || known?.cif !== customer.cif) throw notYours();
  // An empty amount becomes 0 and text that is no number NaN; neither gets past the next check.
  const limit = Number(text('amountCredit'));
  if (!Number.isInteger(limit) || limit < product.limitMin || limit > MOST)
    throw refuseOrder(['Hạn mức không hợp lệ', 'This limit cannot be granted'], 'CD-013');
  if (!text('scretAnswer'))
    throw refuseOrder(['Vui lòng trả lời câu hỏi bảo mật', 'Please answer the security question']);
  checkPlace(text('subBranch'), 'physical');
  // Without automatic repayment the account stays empty, and issue then leaves the payment out as
  // well.
  const rbsNumber = flag('isAutoDept') ? payingAccount(call, text('rolloutAcctNo')).no : '';
  const payment = text('minOrMaxBilling') === '1' ? 'FULLPAYMENT' : 'MINPAYMENT';
  return prepareOrder(call, () => {
    // Done as the card is made and not before, so an order that is never proved leaves the
    // application open.
    begun(bank).delete(text('tranSn'));
    return issueCredit(call, product, limit, { rbsNumber, payment, type: 'physical' });
  });
}

export const cardOpeningClassicAnswers = answers({
  creditCardListInfo: (call) => ({
    listCreditCardInfo: CARDS.map((card) => ({ ...card, cardImageUrl: `card${card.cardImageUrl}` })),
    creditCardMax: MOST,
    // Whoever has shown how much they owe and repay is offered all of it.
    typeCreditCardMax: call.customer.cards.some(({ cardType }) => cardType === 'C') ? '1' : '0',
    // Only that there is one: the answer itself is sealed.
    securityName: hasSecret(call) ? 'DA DANG KY' : null,
    shortName: plain(call.customer.fullName),
    regNumber: call.customer.certCode,
  }),
  creditCardInit: (call) => {
    const cardCode = CARDS.find((card) => card.cardCode === call.text('cardCode'))?.cardCode;
    if (!cardCode) throw refuseOrder(['Loại thẻ không hợp lệ', 'There is no such card']);
    // The upper bound is excluded; the number has ten digits in any case.
    const tranSn = String(randomInt(1_000_000_000, 9_999_999_999));
    begun(call.bank).set(tranSn, { cif: call.customer.cif, cardCode });
    const { listProvince } = creditConditions(call);
    const terms = termsFor(call);
    return { cardCode, liabilityContract: null, accounts: payingAccounts(call), tranSn, listProvince, terms };
  },
  creditCardPrepare: prepare,
  creditCardComplete: completeOrder,
});
