import { answers, books, Reply, refuse, type SignedInCall, type Words } from '../call';
import { DAY, written } from '../clock';
import { available, type Booking, NO_MONEY } from '../ledger';
import { personAt } from '../otherBanks';
import { mixed } from '../suppliers';
import { prepareProved } from './transfers';

const INSURER = 'Prudential';
/** How the bank's bill service names it. */
const SERVICE = '820001';
/** A premium can be paid this long before its day. */
const AHEAD = 45 * DAY;
const QUARTER = 91 * DAY;

type Policy = {
  owner: string;
  /** "IF" in force, "PS" waiting for its first premium, "LA" lapsed. */
  status: 'IF' | 'PS' | 'LA';
  premium: number;
  paidTo: number;
  /** What the insurer has advanced: premiums that were not paid, and a loan on the policy. */
  apl: number;
  opl: number;
};

/** By the last digit of the policy's number; all others are in force with a premium due. */
const KINDS: Record<string, Partial<Policy> & { paidFor?: number }> = {
  5: { status: 'PS', paidFor: 0 },
  6: { apl: 1_200_000, opl: 8_000_000 },
  7: { paidFor: 2 * QUARTER },
  8: { status: 'LA', paidFor: -4 * QUARTER },
};

/** Holds the premium that is due. */
const REINSTATEMENT = 'CR';
const OTHER_FEES = {
  [REINSTATEMENT]: ['Khôi phục hiệu lực hợp đồng', 'Reinstate the policy'],
  TU: ['Đóng thêm vào hợp đồng', 'Pay more into the policy'],
  RI: ['Cấp lại bộ hợp đồng', 'Issue the policy documents again'],
} as const satisfies Record<string, Words>;

const policies = books(() => new Map<string, Policy>());

/** Every policy has a number of 8 or 9 digits; those that end in 0000 belong to nobody. */
function policyAt({ bank }: Pick<SignedInCall, 'bank'>, no: string): Policy {
  if (!/^\d{8,9}$/.test(no) || no.endsWith('0000'))
    throw refuse(400, ['Số hợp đồng không đúng', 'There is no policy with this number'], 'PR-001');
  const known = policies(bank).get(no);
  if (known) return known;
  const seed = mixed(no);
  const { paidFor = 14 * DAY, ...kind } = KINDS[no.at(-1)!] ?? {};
  const policy: Policy = {
    owner: personAt(seed),
    status: 'IF',
    premium: 1_000 * (900 + (seed % 4_100)),
    apl: 0,
    opl: 0,
    ...kind,
    paidTo: bank.clock.now() + paidFor,
  };
  policies(bank).set(no, policy);
  return policy;
}

const dueOf = ({ premium, paidTo }: Policy, now: number) => (paidTo - now < AHEAD ? premium : 0);

/** Only a policy that has lapsed can be taken up again. */
const feesOf = ({ status }: Policy) =>
  Object.entries(OTHER_FEES).filter(([code]) => code !== REINSTATEMENT || status === 'LA');

type Payment = { premium: number; repaid: number; other: number; feeCode: string };

/** What a payment is made of, as far as the policy takes it today. */
function readPayment({ bank, text }: SignedInCall, policy: Policy): Payment {
  const [amount, premium, other] = ['amount', 'premiumAmount', 'othersAmount'].map((field) => Number(text(field)));
  const repaid = amount! - premium! - other!;
  const feeCode = text('otherFeeCode');
  if (premium && other && feeCode === REINSTATEMENT)
    throw refuse(
      400,
      [
        'Phí khôi phục hiệu lực đã gồm phí bảo hiểm định kỳ. Vui lòng chọn một trong hai khoản.',
        'The fee for reinstating the policy includes the premium due. Please choose one of the two.',
      ],
      'PR-004',
    );
  const fits =
    [amount, premium, other, repaid].every((part) => Number.isSafeInteger(part) && part! >= 0) &&
    amount! > 0 &&
    (!premium || premium === dueOf(policy, bank.clock.now())) &&
    (!other || feesOf(policy).some(([code]) => code === feeCode)) &&
    repaid <= (policy.status === 'IF' ? policy.apl + policy.opl : 0);
  if (fits) return { premium: premium!, repaid, other: other!, feeCode };
  throw refuse(
    400,
    [
      'Khoản cần đóng đã thay đổi, vui lòng tra cứu lại hợp đồng',
      'What is due has changed, please look the policy up again',
    ],
    'PR-002',
  );
}

/** Whoever pays back all of one of the two means that one; otherwise advanced premiums come before the loan. */
function settle(policy: Policy, { premium, repaid, other, feeCode }: Payment, now: number) {
  const toAdvance = repaid === policy.opl ? 0 : Math.min(policy.apl, repaid);
  policy.apl -= toAdvance;
  policy.opl -= repaid - toAdvance;
  if (!premium && !(feeCode === REINSTATEMENT && other >= policy.premium)) return;
  policy.status = 'IF';
  policy.paidTo = Math.max(policy.paidTo, now) + QUARTER;
}

type Paid = { booking: Booking; policyNum: string; policy: Policy; amount: number };

function prepare(call: SignedInCall) {
  const { bank, customer, text } = call;
  const policyNum = text('contractNo');
  const policy = policyAt(call, policyNum);
  readPayment(call, policy);
  const amount = Number(text('amount'));
  const from = bank.payingAccountOf(customer, text('rolloutAccountNo'));
  if (from.currency !== 'VND')
    throw refuse(400, ['Vui lòng chọn tài khoản VND', 'Please choose a VND account'], 'TR-008');
  if (available(from) < amount) throw refuse(400, NO_MONEY, 'LG-003');
  return prepareProved(call, 'premium', amount, (): Paid => {
    // Looked at again: the premium may have been paid in the meantime.
    const payment = readPayment(call, policy);
    const booking = bank.ledger.book(
      [
        [from.no, -amount],
        [bank.ledger.own('insurers'), amount],
      ],
      {
        remark: [`Dong phi bao hiem ${policyNum}`, `Insurance premium ${policyNum}`],
        from: { no: from.no, name: customer.fullName },
        to: { no: policyNum, name: INSURER },
      },
    );
    settle(policy, payment, booking.at);
    return { booking, policyNum, policy, amount };
  });
}

function complete({ bank, customer, text, say }: SignedInCall) {
  const verification = bank.verifications.find(text('tokenTransaction'), customer);
  const { result, ...state } = bank.verifications.complete<Paid>(
    'premium',
    verification,
    text('authStr'),
    text('type') || undefined,
  );
  if (!result) return new Reply({ status: 202, data: state });
  const { booking, policyNum, policy, amount } = result;
  return new Reply({
    status: 202,
    message: say(['Đóng phí bảo hiểm thành công', 'Your premium has been paid']),
    data: {
      ...state,
      provider: INSURER,
      policyNum,
      poName: policy.owner,
      amount,
      tranSn: booking.sn,
      tranDate: written(booking.at, 'HH:mm DD/MM/YYYY'),
    },
  });
}

const named = (fees: ReturnType<typeof feesOf>, say: SignedInCall['say']) =>
  fees.map(([code, words]) => ({ code, name: say(words) }));

export const insuranceAnswers = answers({
  checkBillPru: (call) => {
    if (call.text('serviceId') !== SERVICE)
      throw refuse(400, ['Công ty bảo hiểm chưa được hỗ trợ', 'This insurer is not supported yet'], 'PR-003');
    const policy = policyAt(call, call.text('contactNo'));
    const { owner, status, paidTo, apl, opl } = policy;
    const partnerInfo = {
      poName: owner,
      policyStatus: status,
      apl,
      opl,
      otherFees: named(feesOf(policy), call.say),
      paidToDate: written(paidTo, 'DD/MM/YYYY'),
      premiumAmount: dueOf(policy, call.bank.clock.now()),
    };
    return [{ partnerInfo }];
  },
  payBillPru: prepare,
  payBillPruComplete: complete,
  getListFeePrudential: ({ say }) => named(Object.entries(OTHER_FEES), say),
});
