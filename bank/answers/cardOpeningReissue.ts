import type { Bank } from '../bank';
import { answers, books, notYours, type SignedInCall } from '../call';
import { shown } from '../ledger';
import type { Customer } from '../people';
import { checkPlace } from './cardOpeningCredit';
import {
  AUTHORITY,
  charge,
  checkFee,
  completeOrder,
  creditConditions,
  handOver,
  issue,
  payingAccount,
  plain,
  prepareOrder,
  refuseOrder,
} from './cardOpeningDesk';
import { cardOf, creditAccountOf } from './cards';
import { type Capture, openCapture } from './openingByPicture';

const DELIVERY_FEE = 30_000;
const REPLACEMENT_FEE = 50_000;
const LIFE = 30 * 60_000;

/** What customers have pictured of themselves, by the name of the capture. */
const captures = books(() => new Map<string, Capture>());
/** Until when a customer is known to be the person on the papers. It serves for one card. */
const known = books(() => new Map<string, number>());

/** For a while the bank takes it that a customer is the person on the papers. */
export const passIdentityCheck = (bank: Bank, { cif }: Customer) => known(bank).set(cif, bank.clock.now() + LIFE);

const squeezed = (name: string) => plain(name).replace(/\s+/g, ' ').trim();

/** The phone says what the card says; only what the vendor has seen, beside the face that belongs to it, counts. */
function verify(call: SignedInCall) {
  const { bank, customer, text } = call;
  const { card, requests } = captures(bank).get(text('requestId')) ?? {};
  const isSeen = [...(requests?.values() ?? [])].includes('match') && card?.certCode === text('certCode');
  captures(bank).delete(text('requestId'));
  const fields = {
    certName: squeezed(text('certName')) === squeezed(customer.fullName),
    certCode: text('certCode') === customer.certCode,
    gender: text('gender') === customer.gender,
    certIssuedDate: text('certIssuedDate') === customer.issueDate,
    certIssuedPlace: text('certIssuedPlace') === AUTHORITY,
  };
  if (isSeen && Object.values(fields).every(Boolean)) passIdentityCheck(bank, customer);
  return Object.entries(fields).map(([field, isRight]) => ({
    field,
    value: text(field),
    status: isSeen && isRight,
  }));
}

function prepare(call: SignedInCall) {
  const { bank, customer, text, flag } = call;
  if ((known(bank).get(customer.cif) ?? 0) < bank.clock.now())
    throw refuseOrder(['Quý khách cần xác minh giấy tờ trước', 'Please have your identity checked first'], 'CD-015');
  const old = cardOf(call, text('contractIdentifier'));
  if (!old.creditAccount) throw notYours();
  const type = text('cardForm') === 'virtual' ? 'virtual' : 'physical';
  // An address travels in small letters, a branch as its code.
  checkPlace(text('address'), type, text('address').includes(','));
  const paying = payingAccount(call, text('paymentAccount') || old.rbsNumber);
  const fee = type === 'physical' ? DELIVERY_FEE + REPLACEMENT_FEE : 0;
  checkFee(paying, fee);
  return prepareOrder(call, () => {
    // Two orders for one card make one new card.
    cardOf(call, old.cardId);
    charge(call, paying.no, fee, ['Phi phat hanh lai the', 'Card replacement fee']);
    known(bank).delete(customer.cif);
    const { cardName, scheme, productCode, creditAccount, contractNumber, holder } = old;
    const payment = flag('minMaxBilling') ? 'FULLPAYMENT' : 'MINPAYMENT';
    const kept = { cardName, scheme, productCode, creditAccount, contractNumber, holder } as const;
    const image = cardName.toUpperCase().includes('TAVRO') ? text('templateId') : old.image;
    const made = issue(call, { ...kept, cardType: 'C', type, image, payment, rbsNumber: paying.no });
    customer.cards.splice(customer.cards.indexOf(old), 1);
    handOver(call, made);
    return made;
  });
}

export const cardOpeningReissueAnswers = answers({
  getListContractId: ({ customer }) =>
    customer.cards.filter(({ cardType }) => cardType === 'C').map(({ productCode }) => productCode),
  getOCRToken: ({ bank, customer }) => {
    const { access, capture } = openCapture(bank, customer);
    const xrequestId = crypto.randomUUID();
    captures(bank).set(xrequestId, capture);
    const exprireAt = new Date(bank.clock.now() + LIFE).toISOString();
    return { respDomain: { access_key: access, secret: access }, xrequestId, exprireAt };
  },
  verifyCustomerInfoV2: verify,
  initReissueCreditCard: (call) => {
    const card = call.customer.cards.find(({ productCode }) => productCode === call.text('cardCode'));
    const { floor = 0, currency } = creditAccountOf(call, card?.cardId ?? '');
    return {
      maxLimit: shown(-floor, currency),
      deliveryFee: DELIVERY_FEE,
      replacementFee: REPLACEMENT_FEE,
      ...creditConditions(call),
    };
  },
  prepareCardReissueCredit: prepare,
  completeReissueCreditCard: completeOrder,
});
