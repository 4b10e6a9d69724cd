import { answers, books, notYours, refuse, type SignedInCall } from './call';
import { stepsFor, type Verification } from './verification';

/** Credit limits that were agreed on at a branch; the customer authorises them with the code on the paper. */
const OFFERS = {
  QRQZBPL260101: {
    cif: '01000001',
    id: '260101',
    productType: ['Thẻ tín dụng', 'Credit card'],
    productName: 'Visa Travel',
    amount: 50_000_000,
    content: [
      'Cấp hạn mức thẻ tín dụng, kỳ sao kê ngày 20',
      'A limit for your credit card, with a statement on the 20th',
    ],
  },
  QRQZBPL260102: {
    cif: '01000002',
    id: '260102',
    productType: ['Vay tiêu dùng', 'Personal loan'],
    productName: 'QZB Smart Loan',
    amount: 120_000_000,
    content: ['Hạn mức vay 24 tháng, lãi suất 12%/năm', 'A loan for 24 months at 12% a year'],
  },
} as const;

/** The codes on the papers, by whom they are for. */
export const CREDIT_CODES = Object.fromEntries(
  Object.entries(OFFERS).map(([code, { cif, productName }]) => [`${productName}: ${cif}`, code]),
);

const PURPOSE = 'credit-offer';

/** What the customers have begun to authorise, and what is done. */
const begun = books(() => new Map<string, Verification>());
const accepted = books(() => new Set<string>());

function offerOf({ bank, customer }: SignedInCall, wanted: (code: string, id: string) => boolean, mayBeDone = false) {
  const found = Object.entries(OFFERS).find(([code, { id }]) => wanted(code, id))?.[1];
  if (found?.cif !== customer.cif) throw notYours();
  if (accepted(bank).has(found.id) && !mayBeDone)
    throw refuse(400, ['Quý khách đã xác nhận hạn mức này', 'You have authorised this limit already'], 'LD-001');
  return found;
}
const offerAt = (call: SignedInCall, mayBeDone?: boolean) => offerOf(call, (_, id) => id === call.rest[0], mayBeDone);

export const creditOfferAnswers = answers({
  initQrLdp: (call) => {
    const { id, productType, productName, amount, content } = offerOf(call, (code) => code === call.text('hash'));
    return { id, productType: call.say(productType), productName, amount, currency: 'VND', content: call.say(content) };
  },
  verifyQrLdp: (call) => {
    const { id } = offerAt(call);
    const verification = call.bank.verifications.prepare(call.customer, PURPOSE, stepsFor(call.customer), () =>
      accepted(call.bank).add(id),
    );
    begun(call.bank).set(id, verification);
    return { verificationId: verification.id };
  },
  /** Whoever has not proved it gets no limit; the phone is told so as the outcome, however often it asks. */
  completeQrLdp: (call) => {
    const { id } = offerAt(call, true);
    if (accepted(call.bank).has(id)) return { status: 'SUCCESS' };
    const verification = begun(call.bank).get(id);
    if (!verification || verification.steps.some(({ passed }) => !passed)) return { status: 'FAILED' };
    call.bank.verifications.settle(PURPOSE, verification, '', 'COMPLETE');
    return { status: 'SUCCESS' };
  },
});
