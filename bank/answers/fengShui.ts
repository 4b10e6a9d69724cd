import type { Bank } from '../bank';
import { answers, notYours, refuse, type SignedInCall } from '../call';
import { readingOf } from './birthReading';
import { begin, pay, taxIn } from './numberPurchases';
import { type Birth, numberNamed, numberOf } from './virtualAccounts';

/** By the length of the number, in dong and with tax; every lucky pair in it costs as much again. */
const PRICES: Record<number, number> = { 7: 5_500_000, 8: 2_200_000, 9: 550_000 };
/** In per cent of the list price. */
const DISCOUNT = 20;
const LUCKY = ['68', '86', '39', '79', '88', '99', '66', '38', '83', '36', '63', '89'];

function offerOf(accountNumber: string) {
  const pairs = LUCKY.filter((pair) => accountNumber.includes(pair)).length;
  const originalPrice = PRICES[accountNumber.length]! * (1 + pairs);
  const price = (originalPrice * (100 - DISCOUNT)) / 100;
  return { accountNumber, price, originalPrice, taxAmount: taxIn(price), feeCode: `FS${accountNumber.length}${pairs}` };
}

const isFree = (bank: Bank, number: string) => !numberNamed(bank, number) && !bank.ledger.find(number);

/** Free numbers that end with the wished digits. */
function search({ bank, text }: SignedInCall) {
  const digits = text('keyword');
  const length = Number(text('length'));
  if (!/^\d{0,6}$/.test(digits) || !PRICES[length])
    throw refuse(400, ['Vui lòng nhập tối đa 6 chữ số', 'Please type up to 6 digits'], 'VA-005');
  // Such numbers are the bank's own.
  if (digits && !Number(digits)) return [];
  const beginnings = LUCKY.flatMap((first, at) => {
    const next = (step: number) => LUCKY[(at * step + 3) % LUCKY.length];
    return [first + next(5) + next(7) + next(1) + first, first + next(7) + next(1) + next(5) + first];
  });
  const numbers = new Set(beginnings.map((beginning) => beginning.slice(0, length - digits.length) + digits));
  return [...numbers]
    .filter((number) => isFree(bank, number))
    .slice(0, Number(text('numberOfRecord')))
    .map(offerOf);
}

function birthIn({ text }: SignedInCall): Birth {
  const dateOfBirth = text('dateOfBirth');
  if (!/^\d{4}-\d{2}-\d{2}$/.test(dateOfBirth))
    throw refuse(400, ['Ngày sinh không hợp lệ', 'This date of birth is not valid'], 'VA-006');
  return { type: text('type') === '2' ? '2' : '1', dateOfBirth, gender: text('gender') };
}

/** A number of the kind that is offered, and still free. */
function wished({ bank, text }: SignedInCall) {
  const number = text('vaAccount');
  if (/^\d{7,9}$/.test(number) && isFree(bank, number)) return number;
  throw refuse(
    400,
    [
      'Số tài khoản này không còn. Vui lòng chọn số khác.',
      'This number is no longer available. Please choose another.',
    ],
    'VA-007',
  );
}

export const fengShuiAnswers = answers({
  fengshuiSuggestion: (call) => readingOf(birthIn(call), call.say),
  fengshuiFindByKey: search,
  fengshuiFindByKeyComment: search,
  fengshuiValidateVA: (call) => offerOf(wished(call)),
  fengshuiPrePay: (call) => {
    const vaNumber = wished(call);
    return begin(call, {
      vaNumber,
      vaType: 'P',
      acctNo: call.text('relatedAccount'),
      payer: call.text('paymentAccount'),
      fee: offerOf(vaNumber).price,
      birth: birthIn(call),
    });
  },
  fengshuiPay: pay,
  getFengshuiInfoByVA: ({ bank, customer, text, say }) => {
    const { birth } = numberOf(bank, customer, text('vaNumber'));
    if (!birth) throw notYours();
    return { ...birth, ...readingOf(birth, say) };
  },
});
