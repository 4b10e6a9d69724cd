import { randomInt } from 'node:crypto';
import { books, refuse, type SignedInCall, type Words } from '../call';
import { closeLater, endsAfter } from '../cardLife';
import { written } from '../clock';
import { type Account, available } from '../ledger';
import { type Card, cardNumber } from '../people';
import { stepsFor } from '../verification';
import { accountRecord } from './accounts';

const OPENING = 'card-opening';
const PREFIX = { NAPAS: '970400', VISA: '436438', MASTER: '524394' };

/** Refuses an order that cannot be carried out as it is. */
export const refuseOrder = (words: Words, code = 'CD-005') => refuse(400, words, code);

/** Every new card begins as an order that its holder proves; a proved order makes one card. */
export function prepareOrder({ bank, customer }: SignedInCall, make: () => Card) {
  return bank.verifications.challenge(bank.verifications.prepare(customer, OPENING, stepsFor(customer), make));
}

export function provedOrder({ bank, customer, text }: SignedInCall): Card {
  const verification = bank.verifications.find(text('tokenTransaction'), customer);
  return bank.verifications.settle(OPENING, verification, text('otpInput'));
}

/** Plastic is activated by whoever has received it; any other card at once, if its holder wants that. */
export function handOver({ flag }: SignedInCall, card: Card) {
  if (card.type === 'virtual' && flag('isActive')) card.status = 'ACTIVE';
  return { cardId: card.cardId, isActivated: card.status === 'ACTIVE' };
}

export const completeOrder = (call: SignedInCall) => handOver(call, provedOrder(call));

export function checkFee(account: Account, fee: number) {
  if (available(account) < fee)
    throw refuseOrder(['Số dư không đủ để trả phí phát hành', 'The balance does not cover the fee'], 'LG-003');
}

export function charge({ bank }: SignedInCall, no: string, fee: number, remark: Words) {
  if (!fee) return;
  bank.ledger.book(
    [
      [no, -fee],
      [bank.ledger.own('fees'), fee],
    ],
    { remark },
  );
}

export function issue({ bank, customer }: SignedInCall, card: Partial<Card> & Pick<Card, 'cardName' | 'scheme'>): Card {
  const serial = String(randomInt(0, 10_000_000_000)).padStart(10, '0');
  const now = bank.clock.now();
  const made = {
    cardType: 'D',
    productCode: '',
    rbsNumber: '',
    type: 'virtual',
    ...card,
    // Without an account to take it from nothing is repaid by itself.
    payment: card.rbsNumber ? card.payment : undefined,
    cardId: `N${serial}`,
    cardNo: cardNumber(`${PREFIX[card.scheme]}?${serial.slice(1)}`),
    contractNumber: card.contractNumber ?? `NC${serial}`,
    status: 'INACTIVE',
    cardExpiredDate: endsAfter(5, now),
    cardDateOpen: written(now, 'YYYY-MM-DD'),
  } as const satisfies Card;
  customer.cards.push(made);
  closeLater(bank, made);
  return made;
}

/** Who issues identity cards. */
export const AUTHORITY = 'Cục Cảnh sát QLHC về TTXH';

/** As embossers and registers write a name. */
export const plain = (name: string) =>
  name
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replace(/đ/gi, 'D')
    .toUpperCase();

/** An own account in dong that can pay, however its number is written. */
export function payingAccount({ bank, customer }: SignedInCall, no: string): Account {
  const account = bank.payingAccountOf(customer, no.replace(/\D/g, ''));
  if (account.currency === 'VND') return account;
  throw refuseOrder(['Thẻ chỉ dùng với tài khoản VND', 'Cards only go with accounts in VND'], 'LG-004');
}

export const payingAccounts = ({ bank, customer }: SignedInCall) =>
  bank.ledger
    .ownedBy(customer.cif)
    .filter(({ kind, currency, status }) => kind === 'CA' && currency === 'VND' && status === 'ACTV')
    .map((account) => accountRecord(account, customer));

/** What customers answer when the bank asks on the telephone who they are. */
const secrets = books(() => new Map<string, string>());
export const hasSecret = ({ bank, customer }: SignedInCall) => secrets(bank).has(customer.cif);

/**
 * What stands on a card is embossed as it is sent. Keeps the answer to the card's security question with the finished
 * order; none is wanted of whoever has given one before.
 */
export function holderOf(call: SignedInCall) {
  const { bank, customer, text } = call;
  const holder = text('fullName');
  if (!/^(?=.{3,20}$)[A-Z]+( [A-Z]+)+$/.test(holder))
    throw refuseOrder(['Tên in trên thẻ không hợp lệ', 'This name cannot be printed on a card'], 'CD-009');
  const answer = text('secretAnswer').trim();
  if (answer ? !/^(?=.{6})[A-Z0-9 ]+$/.test(answer) : !hasSecret(call))
    throw refuseOrder(['Câu trả lời bảo mật không hợp lệ', 'The security answer cannot be used'], 'CD-010');
  return { holder, keepSecret: () => void (answer && secrets(bank).set(customer.cif, bank.seal(answer))) };
}

type Place = { code: string; id: string; name: string; within: string };
const places = (within: string, names: string[]): Place[] =>
  names.map((name, index) => {
    const code = `${within}${index + 1}`;
    return { code, id: code, name, within };
  });
export const PROVINCES = places('', ['Hà Nội', 'Đà Nẵng', 'TP. Hồ Chí Minh']);
export const DISTRICTS = [
  ...places('1', ['Hoàn Kiếm', 'Cầu Giấy']),
  ...places('2', ['Hải Châu', 'Sơn Trà']),
  ...places('3', ['Quận 1', 'Bình Thạnh']),
];
export const WARDS = DISTRICTS.flatMap(({ code }) => places(code, ['Phường 1', 'Phường 2', 'Phường 3']));
export const within = (list: Place[], code: string) => list.filter((place) => place.within === code);
export const branchesIn = (code: string) =>
  within(WARDS, code).map(({ name, code: subBranch }) => ({
    subBranch,
    branchCode: subBranch,
    branchName: `Phòng giao dịch ${DISTRICTS.find((one) => one.code === code)?.name} ${name.slice(-1)}`,
  }));

export const CREDIT_TERMS: Words = ['Điều khoản sử dụng thẻ tín dụng', 'Terms of use of credit cards'];
export const CREDIT_DUTIES: Words[] = [
  [
    'Chủ thẻ thanh toán ít nhất 5% dư nợ trước ngày đến hạn của mỗi kỳ sao kê.',
    'The cardholder repays at least 5% of the balance by the due date of each statement.',
  ],
  [
    'Lãi suất 29%/năm áp dụng cho phần dư nợ không được thanh toán đúng hạn.',
    'Interest of 29% a year is charged on what is not repaid in time.',
  ],
  [
    'Chủ thẻ báo ngay cho ngân hàng khi thẻ bị mất hoặc bị lộ thông tin.',
    'The cardholder tells the bank at once when the card is lost or its details are known to others.',
  ],
];

export const creditTermsAt = ({ address, say }: SignedInCall) =>
  `${address}/edge/${say(['card-terms.pdf', 'card-terms-en.pdf'])}`;

/** How many cards of a design are in stock. */
const STOCK = { ORANGE: 100, PINK: 100, BLUE: 100, YELLOW: 100, GREEN: 12 };

/** What a credit card can be made of, whoever asks for it. */
export const creditConditions = (call: SignedInCall) => ({
  paymentAccount: payingAccounts(call),
  cardColorTemplate: Object.entries(STOCK).map(([colorCode, value]) => ({ colorCode, value })),
  listProvince: PROVINCES,
  terms: creditTermsAt(call),
});
