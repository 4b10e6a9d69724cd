/*
 * Sells virtual account numbers, either the customer's own mobile number or a nickname, for a fee.
 * Both ways lead through order, which checks the wish and hands the actual purchase to the bank's
 * verifications as a function to run on confirmation. Money moves and the number is given out only
 * there, after the same checks have been made again. A nickname is ordered with begin and
 * confirmed with pay; a phone number is challenged at once and settled with its code.
 */
import { checkTVeskFormat, LONGEST_NICKNAME } from '../../app/features/account-numbers/nickname';
import { answers, notYours, openServices, Reply, refuse, type SignedInCall, type Words } from '../call';
import { available, NO_MONEY } from '../ledger';
import { stepsFor } from '../verification';
import { FREE, page } from './chosenNumbers';
import { heldOn, MOST, numberNamed, numbers, type VirtualAccount } from './virtualAccounts';

/** What a number of the customer's own costs once, in dong and with tax. */
const FEES = { phone: 55_000, nickname: 110_000 };
/** In per cent of what a number costs without it. */
const VAT = 10;
/**
 * The price already contains the tax, so the share is 10 out of 110: a fee of 110,000 holds 10,000
 * and one of 55,000 holds 5,000. Rounding keeps it in whole dong.
 */
export const taxIn = (price: number) => Math.round((price * VAT) / (100 + VAT));

const PURPOSE = 'virtual account purchase';
const TERMS = 'vi/dieu-khoan/tai-khoan-phong-cach';

const TAKEN: Words = ['Tên hoặc số này đã có người sử dụng', 'This name or number is already taken'];
const FULL: Words = [
  'Tài khoản thanh toán đã có đủ số tài khoản ảo',
  'This payment account has as many virtual accounts as it can have',
];

/**
 * The number will stand for acctNo, while the fee may come from another account of the customer.
 * Without a payer, acctNo pays.
 */
type Wish = Pick<VirtualAccount, 'vaNumber' | 'vaType' | 'birth'> & { acctNo: string; fee: number; payer?: string };

/** Prepares a purchase; the fee leaves the account and the number is given out when the customer has confirmed it. */
function order({ bank, customer }: SignedInCall, { vaNumber, vaType, birth, fee, ...wish }: Wish) {
  // From here on the number of the account that was found is used, not the text of the request.
  const { no: acctNo, kind, currency } = bank.payingAccountOf(customer, wish.acctNo);
  if (kind !== 'CA' || currency !== 'VND') throw notYours();
  const payer = bank.payingAccountOf(customer, wish.payer || acctNo);
  // Runs when the purchase is ordered and again when it is confirmed. In between, somebody else
  // may have taken the number, the account may have filled up or the money may be gone. Numbers of
  // real accounts count as taken too.
  const mayBuy = () => {
    if (numberNamed(bank, vaNumber) || bank.ledger.find(vaNumber)) throw refuse(400, TAKEN, 'VA-002');
    if (heldOn(bank, acctNo).length >= MOST) throw refuse(400, FULL, 'VA-003');
    if (payer.currency !== 'VND' || available(payer) < fee) throw refuse(400, NO_MONEY, 'LG-003');
  };
  mayBuy();
  const steps = stepsFor(customer, fee);
  // A refusal comes before the booking, so it leaves neither a charge nor a number behind. The
  // three legs add up to zero: for a nickname -110,000 from the payer, 100,000 to the fees and
  // 10,000 to the tax.
  const buy = () => {
    mayBuy();
    const { sn } = bank.ledger.book(
      [
        [payer.no, -fee],
        [bank.ledger.own('fees'), fee - taxIn(fee)],
        [bank.ledger.own('tax'), taxIn(fee)],
      ],
      {
        remark: [`Phi dang ky tai khoan ao ${vaNumber}`, `Fee for virtual account ${vaNumber}`],
        from: { no: payer.no, name: customer.fullName },
      },
    );
    numbers(bank).push({ owner: customer.cif, acctNo, vaType, vaNumber, status: 'ACTIVE', isMaster: 'N', birth });
    return { tranSn: sn };
  };
  const verification = bank.verifications.prepare(customer, PURPOSE, steps, buy);
  // The face flag is raised only if this purchase asks for a face and the customer has none
  // registered, not for everybody without one.
  return {
    verification,
    prepared: {
      ...bank.verifications.prepared(verification),
      isFaceNotRegistered: steps.includes('FACE_AUTHEN') && !customer.faceRegistered,
      invalidAuthMethod: false,
    },
  };
}

/**
 * The search is tied to the customer, so a token from another customer's order does not confirm
 * anything.
 */
const pending = ({ bank, customer, text }: SignedInCall) => bank.verifications.find(text('tokenTransaction'), customer);

/** The soft token's code belongs to a request of its own; everybody else is asked at once. */
export function begin(call: SignedInCall, wish: Wish) {
  const { verification, prepared } = order(call, wish);
  // These customers get only the prepared order here; their challenge comes from fengshuiSendOTP,
  // called with the order's token.
  if (call.customer.securityTypeMB === 'SO') return prepared;
  return { ...prepared, ...call.bank.verifications.challenge(verification) };
}
/** This service says that it has taken on what is done already. */
const taken = (data: object) => new Reply({ status: 202, data });
export const pay = (call: SignedInCall) =>
  taken(call.bank.verifications.complete(PURPOSE, pending(call), call.text('authStr'), call.text('type')));

/** The nickname asked for, as it is kept. */
function nickname({ bank, text }: SignedInCall) {
  // Upper case makes thuha_91 and THUHA_91 one name, both when looking for an owner and when
  // storing it.
  const name = text('vaAccount').toUpperCase();
  // The format check returns something truthy when it finds a fault, so a result here means that
  // the name is refused.
  if (checkTVeskFormat(name) || name.length > LONGEST_NICKNAME)
    throw refuse(400, ['Tên này không hợp lệ', 'This name cannot be used'], 'VA-004');
  // Also looked up in mayBuy, but validateVaTVesk calls only this function and has to report a
  // taken name before there is an order.
  if (numberNamed(bank, name)) throw refuse(400, TAKEN, 'VA-002');
  return name;
}

/** Why a number cannot stand for the account: it does already, it is not the customer's own, or the account is full. */
function phoneCheck({ bank, customer, text }: SignedInCall) {
  const { no } = bank.payingAccountOf(customer, text('accNo'));
  // The order decides which reason is given: a number that is not the customer's gives 2, one
  // already in use 1, a full account 3, and 0 means that it can be bought.
  if (text('numberIdentify') !== customer.mobile) return 2;
  if (numberNamed(bank, customer.mobile)) return 1;
  return heldOn(bank, no).length >= MOST ? 3 : 0;
}

export const numberPurchasesAnswers = answers({
  validateVaTVesk: (call) => {
    nickname(call);
    // The name goes back as it was typed; only the stored one is in upper case.
    return { accountNumber: call.text('vaAccount'), price: FEES.nickname };
  },
  initializeTVesk: (call) =>
    begin(call, {
      vaNumber: nickname(call),
      vaType: 'N',
      acctNo: call.text('relatedAccountNo'),
      payer: call.text('paymentAccountNo'),
      fee: FEES.nickname,
    }),
  completeTVesk: pay,
  fengshuiSendOTP: (call) => taken(call.bank.verifications.challenge(pending(call))),

  getDataVA: ({ customer, address }) => ({
    phone: customer.mobile,
    fee: FEES.phone,
    term: `${address}/ZIVAVODiraza/${TERMS}`,
  }),
  checkIdentifyNumber: (call) => ({ checkResults: phoneCheck(call) }),
  buyNumberIdentify: (call) => {
    // The earlier check only informs the phone, so ownership is tested again here. Whether the
    // number is taken or the account full is left to order.
    if (call.text('numberIdentify') !== call.customer.mobile) throw notYours();
    const wish = { vaNumber: call.customer.mobile, vaType: 'M', acctNo: call.text('accNo'), fee: FEES.phone } as const;
    const { verification } = order(call, wish);
    // Unlike a nickname, this is challenged at once whatever the customer's security type, and
    // only the challenge is returned.
    return call.bank.verifications.challenge(verification);
  },
  completeBuyNumberIdentify: (call) => call.bank.verifications.settle(PURPOSE, pending(call), call.text('otp')),
});

/**
 * Figures read the same in both languages, so one text fills both places.
 */
const amount = (fee: number): Words => {
  const text = `${fee.toLocaleString('en-US')} VND`;
  return [text, text];
};

export const numberPurchasesOpenServices = openServices({
  // The route and the link given by getDataVA share TERMS, so the two change together. The fees
  // and the limit shown are the very constants that purchases use.
  [`GET ${TERMS}`]: () =>
    page(
      ['Điều khoản tài khoản ảo', 'Terms of virtual accounts'],
      [
        [
          ['Số tài khoản ảo trên một tài khoản thanh toán', 'Virtual accounts for one payment account'],
          [String(MOST), String(MOST)],
        ],
        [['Phí đăng ký số điện thoại', 'Fee for a phone number'], amount(FEES.phone)],
        [['Phí đăng ký nickname', 'Fee for a nickname'], amount(FEES.nickname)],
        [['Huỷ liên kết', 'Unlinking'], FREE],
      ],
    ),
});
