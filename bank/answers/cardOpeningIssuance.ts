/*
 * Takes a customer with a limit granted in advance through applying for a credit card, from the
 * offer to the finished card. An application is held in memory per bank under two random names,
 * and the later steps find it again by either one. The order is fixed: preparing checks the
 * choices and stores a closure that can make the card, agreeing marks the contract, signing ties
 * the closure to a face check, and completing settles that check and forgets the application. The
 * contract itself is served as a PDF outside the signed-in calls, so it relies on what the
 * application has stored.
 */
import { randomUUID } from 'node:crypto';
import { COLOR_KEY_CARD } from '../../app/core/products';
import { answers, books, Content, notYours, openServices, refuse, type SignedInCall, type Words } from '../call';
import { pdfOf } from '../pdf';
import type { Card, Customer } from '../people';
import type { Verification } from '../verification';
import { type CreditProduct, checkPlace, issueCredit, PRODUCTS, RECEIVING } from './cardOpeningCredit';
import {
  AUTHORITY,
  CREDIT_DUTIES,
  CREDIT_TERMS,
  creditConditions,
  creditTermsAt,
  DISTRICTS,
  handOver,
  hasSecret,
  holderOf,
  PROVINCES,
  payingAccount,
  payingAccounts,
  plain,
  refuseOrder,
  WARDS,
  within,
} from './cardOpeningDesk';

const MILLION = 1_000_000;
const PURPOSE = 'card-issuance';

/** Whom the bank has granted a card before they asked for one, and how much each may owe. */
const GRANTED: Record<string, number> = { thuha: 100 * MILLION, minhquan: 80 * MILLION, ngocanh: 50 * MILLION };
/**
 * Holding one of these cards bars a customer from applying for either, because grantOf compares
 * the customer's cards with this same list.
 */
const FOR_ALL = PRODUCTS.filter(({ cardCode }) => ['VTAVRO1', 'VONLINE1'].includes(cardCode));

/**
 * Doubles as the check of who may apply: it throws unless the customer has a payment account, a
 * granted limit and none of the offered cards. The refusals come in that order, so a customer
 * without an account is told of that first.
 */
function grantOf(call: SignedInCall): number {
  const { userName, cards } = call.customer;
  if (!payingAccounts(call).length)
    throw refuseOrder(['Quý khách chưa có tài khoản thanh toán', 'You have no payment account'], 'CARD-0106');
  const maxLimit = GRANTED[userName];
  if (!maxLimit)
    throw refuseOrder(['Quý khách chưa có hạn mức được duyệt trước', 'No limit has been granted yet'], 'CARD-0107');
  if (cards.some(({ productCode }) => FOR_ALL.some(({ cardCode }) => cardCode === productCode)))
    throw refuseOrder(['Quý khách đã có thẻ tín dụng này', 'You already have this credit card'], 'CARD-0108');
  return maxLimit;
}

/**
 * The grant is checked before the code, so a customer who may not apply gets that refusal even for
 * a card that does not exist.
 */
function productOf(call: SignedInCall, code: string): CreditProduct {
  grantOf(call);
  const product = FOR_ALL.find(({ cardCode }) => cardCode === code);
  if (!product) throw refuseOrder(['Loại thẻ không hợp lệ', 'There is no such card']);
  return product;
}

/** One application: its contract is agreed to, signed and carried out once, and by nobody else. */
type Issuance = {
  tranSn: string;
  customer: Customer;
  product: CreditProduct;
  limit: number;
  holder: string;
  /** The contract is written in the applicant's language. */
  say: SignedInCall['say'];
  /**
   * Unset until the customer answers, and false again after any answer other than AGREED; sign
   * refuses in both cases.
   */
  agreed?: boolean;
  /**
   * Signing again replaces this, and complete then turns away the earlier verification.
   */
  signing?: Verification;
  /**
   * Issues the card when called. Until then an application has changed nothing on the customer's
   * side.
   */
  make: () => Card;
};

/**
 * Both names of an application lead to one and the same object, so an agreement given under
 * termMappingId is seen by sign, which looks under tranSn.
 */
const issuances = books(() => new Map<string, Issuance>());

/**
 * An unknown name and somebody else's application are refused alike, since a missing entry has no
 * customer to match. Customers are compared as objects, not by a number.
 */
function issuanceOf({ bank, customer }: SignedInCall, name: string): Issuance {
  const found = issuances(bank).get(name);
  if (found?.customer !== customer) throw notYours();
  return found;
}

/**
 * Does all the checking of an application up front and leaves the issuing to make, which runs only
 * when the signature is settled.
 */
function prepare(call: SignedInCall) {
  const { bank, customer, text, flag } = call;
  const product = productOf(call, text('cardCode'));
  const limit = Number(text('currentLimit'));
  // Text that is no number becomes NaN and fails the integer test. The granted limit itself may be
  // asked for: minhquan gets 80,000,000 but not 80,000,001.
  if (!Number.isInteger(limit) || limit < product.limitMin || limit > grantOf(call))
    throw refuseOrder(['Hạn mức không hợp lệ', 'This limit cannot be granted'], 'CD-013');
  // keepSecret is held back for make, so an application that is never signed does not reach that
  // step.
  const { holder, keepSecret } = holderOf(call);
  // Without a paymentAccount this stays an empty string and no account is looked up.
  const rbsNumber = text('paymentAccount') && payingAccount(call, text('paymentAccount')).no;
  const type = text('cardForm') === 'virtual' ? 'virtual' : 'physical';
  checkPlace(text('address'), type, !flag('receiveAtBranch'));
  const payment = text('minMaxBilling') === '1' ? 'FULLPAYMENT' : 'MINPAYMENT';
  const [termMappingId, tranSn] = [randomUUID(), randomUUID()];
  const make = () => {
    // Another application may have been carried out since.
    grantOf(call);
    keepSecret();
    return issueCredit(call, product, limit, { rbsNumber, type, payment, holder });
  };
  const issuance = { tranSn, customer, product, limit, holder, say: call.say, make };
  for (const name of [termMappingId, tranSn]) issuances(bank).set(name, issuance);
  return { termMappingId, tranSn, contractContent: `${call.address}/edge/card-contracts/${tranSn}.pdf` };
}

/**
 * Hands make to the verification instead of calling it, so that no card exists before the face
 * check is settled.
 */
function sign(call: SignedInCall) {
  const { bank, customer, text } = call;
  const issuance = issuanceOf(call, text('tranSn'));
  if (!issuance.agreed)
    throw refuseOrder(['Quý khách cần đồng ý với hợp đồng', 'The contract has not been agreed to'], 'CD-014');
  issuance.signing = bank.verifications.prepare(customer, PURPOSE, ['FACE_AUTHEN'], issuance.make);
  return { authVerificationId: issuance.signing.id };
}

/**
 * Checks the owner, the signature and the design before settling, because settle already hands
 * back the finished card and a refusal after it would come too late.
 */
function complete(call: SignedInCall) {
  const { bank, customer, text } = call;
  const signing = bank.verifications.find(text('authVerificationId'), customer);
  const { tranSn, product, ...issuance } = issuanceOf(call, text('tranSn'));
  // The verification has to be the one that sign stored for this application; one prepared for
  // another application does not fit.
  if (issuance.signing !== signing) throw notYours();
  const design = Object.values<string>(COLOR_KEY_CARD).find((key) => key === text('templateId'));
  if (!design) throw refuseOrder(['Màu thẻ không hợp lệ', 'There is no such design']);
  const card = bank.verifications.settle<Card>(PURPOSE, signing, '', 'COMPLETE');
  // Removes both names by their shared tranSn, as the request brings only one of them. From then
  // on the contract's address answers 404 and the application cannot be signed again.
  for (const [name, issuance] of issuances(bank)) if (issuance.tranSn === tranSn) issuances(bank).delete(name);
  // A valid templateId is required for either product, but it changes the picture only of cards
  // with this word in their name.
  if (product.cardName.includes('Tavro')) card.image = design;
  const { cardId, isActivated: active } = handOver(call, card);
  return { status: 200, data: { cardId, active } };
}

/** The post's lists know no codes of branches. */
const posted = (places: typeof PROVINCES) => places.map(({ id, name }) => ({ id, name }));

export const cardOpeningIssuanceAnswers = answers({
  // The fees are left out of the list; getCardFee gives them for one card at a time.
  getCreditCardOpening: (call) => ({
    maxLimit: grantOf(call),
    cardInfoList: FOR_ALL.map(({ openFee: _, annualFee: __, ...card }) => ({ ...card, cardContractId: card.cardCode })),
  }),
  getCustomerInfoForPreApprove: ({ customer: { fullName, certCode, gender, issueDate } }) => ({
    cardholderName: plain(fullName),
    certName: fullName.toUpperCase(),
    certCode,
    gender,
    certIssuedDate: issueDate,
    certIssuedPlace: AUTHORITY,
  }),
  getCardFee: (call) => {
    const { openFee, annualFee } = productOf(call, call.rest[0] ?? '');
    return { issuanceFee: { feeBase: openFee }, annualFee: { feeBase: annualFee } };
  },
  // The product is looked up only for its refusals; the conditions do not depend on it.
  creditCardInfo: (call) => {
    productOf(call, call.rest[0] ?? '');
    const { cardColorTemplate, listProvince } = creditConditions(call);
    return { cardColorTemplate, listProvince, isExistSecretQuestion: hasSecret(call) };
  },
  getReferralBranches: () => RECEIVING,
  getProvincesForPreApprove: () => posted(PROVINCES),
  getDistrictsForPreApprove: ({ text }) => posted(within(DISTRICTS, text('provinceId'))),
  getWardsForPreApprove: ({ text }) => posted(within(WARDS, text('districtId'))),
  // Unlike the lists for the post, this one keeps its entries whole, codes included.
  getDistrictsForBranch: ({ text }) => within(DISTRICTS, text('cityCode')),

  prepareIssuanceCard: prepare,
  getTermMappingIdForPreApprove: (call) => {
    issuanceOf(call, call.rest[0] ?? '');
    return { content: creditTermsAt(call) };
  },
  // Any status other than AGREED also takes back an agreement given before.
  confirmTermTNC: (call) => {
    issuanceOf(call, call.rest[0] ?? '').agreed = call.text('status') === 'AGREED';
    return { status: 200 };
  },
  makeTransPreApprove: sign,
  completeCardIssuance: complete,
});

/**
 * The locale is fixed, so 80000000 reads "80,000,000 VND" in contracts of either language.
 */
const dong = (amount: number) => `${amount.toLocaleString('en-US')} VND`;

const termsIn = (language: 0 | 1) =>
  new Content(
    'application/pdf',
    pdfOf(
      CREDIT_TERMS[language],
      CREDIT_DUTIES.map((duty) => duty[language]),
    ),
  );

export const cardOpeningIssuanceServices = openServices({
  // Nobody can guess the name, and it was given to the applicant alone.
  'GET card-contracts/{name}.pdf': ({ bank, path }) => {
    // No signed-in call stands behind this request, so the language and the facts come from the
    // stored application.
    const issuance = issuances(bank).get(path.name ?? '');
    if (!issuance) throw refuse(404, ['Không tìm thấy hợp đồng', 'There is no such contract']);
    const { customer, product, limit, holder, say } = issuance;
    const facts: [Words, string][] = [
      [['Chủ thẻ', 'Cardholder'], customer.fullName],
      [['Số giấy tờ', 'Document number'], customer.certCode],
      [['Loại thẻ', 'Card'], product.cardName],
      [['Tên in trên thẻ', 'Name on the card'], holder],
      [['Hạn mức', 'Credit limit'], dong(limit)],
      [['Phí phát hành', 'Issuing fee'], dong(product.openFee)],
      [['Phí thường niên', 'Annual fee'], dong(product.annualFee)],
    ];
    return new Content(
      'application/pdf',
      pdfOf(say(['HỢP ĐỒNG PHÁT HÀNH VÀ SỬ DỤNG THẺ TÍN DỤNG', 'CREDIT CARD CONTRACT']), [
        ...facts.map(([name, fact]) => `${say(name)}: ${fact}`),
        ...CREDIT_DUTIES.map(say),
      ]),
    );
  },
  'GET card-terms.pdf': () => termsIn(0),
  'GET card-terms-en.pdf': () => termsIn(1),
});
