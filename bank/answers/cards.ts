import { privateDecrypt } from 'node:crypto';
import { answers, notYours, type Reader, refuse, type SignedInCall } from '../call';
import { DAY, dayOf, written } from '../clock';
import { type Account, available, effectOn, remarkFor, shown } from '../ledger';
import type { Card, Customer } from '../people';
import { settings } from '../settings';
import { stepsFor } from '../verification';
import { payingAccount } from './cardOpeningDesk';
import { prove } from './settings';

/** How the card system writes a card's state: for card screens, and for phone wallets. */
export const STATES = {
  ACTIVE: { status: 'Card OK', statusCode: '14' },
  LOCKED: { status: 'Customer Block', statusCode: '176' },
  INACTIVE: { status: 'Call Issuer', statusCode: '64' },
  LOST: { status: 'Block By Card Lost', statusCode: '41' },
  /** Its holder is behind with repayments. */
  OVERDUE: { status: 'Card Do not honor - Credit Card', statusCode: '5' },
  /** The month that is printed on it is over. */
  CLOSED: { status: 'Card Closed', statusCode: '109' },
} as const;
/** What a phone may ask a card to become. */
const WISHES: Record<string, Card['status']> = {
  UNLOCK: 'ACTIVE',
  'Card OK': 'ACTIVE',
  CUS_LOCK: 'LOCKED',
  'Lock Card Lost': 'LOST',
};

export const masked = (no: string) => `${no.slice(0, 6)}******${no.slice(-4)}`;

/** The names of cards that are no brand. */
const CARD_NAMES: Record<string, string> = {
  'Thẻ ghi nợ nội địa': 'Domestic debit card',
  'Thẻ ghi nợ phi vật lý': 'Virtual debit card',
};
export const cardNameFor = ({ english }: Reader, { cardName }: Pick<Card, 'cardName'>) =>
  (english && CARD_NAMES[cardName]) || cardName;

const cardRecord = (reader: Reader, { pin: _, ...card }: Card, customer: Customer, account?: Account) => ({
  ...card,
  cardName: cardNameFor(reader, card),
  ...STATES[card.status],
  cardNo: masked(card.cardNo),
  cardCode: card.scheme,
  creditProductCode: card.productCode,
  contractName: card.holder ?? customer.fullName,
  // Its middle part names the line of cards.
  issContract: `001-${card.cardType === 'C' ? 'P' : card.scheme === 'VISA' ? 'E' : 'S'}-${card.contractNumber}`,
  availableBalance: account && shown(available(account), account.currency),
  creditLimit: card.creditAccount && account ? shown(-(account.floor ?? 0), account.currency) : undefined,
  currencyCode: 'VND',
  isActive: card.status !== 'INACTIVE',
  cardExpiredDate: card.cardExpiredDate.split('/').toReversed().join(''),
  accountName: customer.fullName,
  checkAvailable: 'N',
  productType: card.scheme,
  image: card.image ?? '',
});

export const cardRecords = ({ bank, customer, english }: SignedInCall) =>
  customer.cards.map((card) =>
    cardRecord({ english }, card, customer, bank.ledger.find(card.creditAccount ?? card.rbsNumber)),
  );

/** One of the customer's own cards, by any of its names; somebody else's is as good as unknown. */
export function cardOf({ customer }: SignedInCall, name: string): Card {
  const card = customer.cards.find((one) => name && [one.cardId, one.contractNumber, one.cardNo].includes(name));
  if (!card) throw notYours();
  return card;
}

export const creditAccountOf = (call: SignedInCall, name: string): Account => {
  const { creditAccount } = cardOf(call, name);
  if (!creditAccount) throw notYours();
  return call.bank.accountOf(call.customer, creditAccount);
};

// Changes of a card are proved first and named afterwards, so this proof is for one change of any card of the customer.
const CARD_CHANGE = 'card-change';

const proofOf = ({ bank, customer, text }: SignedInCall) =>
  bank.verifications.find(text('tokenTransaction') || text('sessionId'), customer);

export const settle = <Result>(call: SignedInCall, purpose: string): Result =>
  call.bank.verifications.settle(purpose, proofOf(call), call.text('otpInput'));

/** Takes the proof of a change that was asked for through `verifyCard`. */
export const settleCardChange = (call: SignedInCall) => settle(call, CARD_CHANGE);

function changeStatus(call: SignedInCall) {
  const { text } = call;
  const card = cardOf(call, text('cardId') || text('cardIdEncode') || text('contractNumber'));
  const wish = WISHES[text('status')];
  if (!wish) throw refuse(400, ['Trạng thái thẻ không hợp lệ', 'The card cannot be set to this'], 'CD-001');
  // Whoever reports a card lost twice with one proof has done it.
  if (wish === 'LOST') proofOf(call);
  if (card.status === 'LOST')
    throw refuse(400, ['Thẻ đã báo mất không thể mở khoá lại', 'A card reported as lost stays blocked'], 'CD-007');
  if (card.status === 'OVERDUE')
    throw refuse(400, ['Thẻ đang bị khoá do nợ quá hạn', 'This card is blocked until its debt is repaid'], 'CD-009');
  if (card.status === 'CLOSED') throw refuse(400, ['Thẻ đã hết hạn', 'This card has expired'], 'CD-010');
  // Opening a locked card again is a transaction of its own.
  if (text('status') === 'UNLOCK') prove(call, text('otpInput'));
  else settle(call, CARD_CHANGE);
  card.status = wish;
  return { cardId: card.cardId, status: STATES[wish].status };
}

/** Of a list in order of time what lies between the two days that are asked about, newest first. */
export function inPeriod<Entry extends { at: number }>({ text }: SignedInCall, entries: readonly Entry[]): Entry[] {
  const from = text('fromDate') ? dayOf(text('fromDate')) : 0;
  const to = text('toDate') ? dayOf(text('toDate')) + DAY : Number.POSITIVE_INFINITY;
  return entries.filter(({ at }) => at >= from && at < to).toReversed();
}
function openPin(sealed: string) {
  try {
    return privateDecrypt(settings.cardKey, Buffer.from(sealed, 'base64')).toString();
  } catch {
    return '';
  }
}

function setPin(call: SignedInCall) {
  const { bank, text } = call;
  const card = cardOf(call, text('cardId'));
  const pin = openPin(text('newPin'));
  if (
    card.status !== 'ACTIVE' ||
    card.type !== 'physical' ||
    !(card.cardType === 'C' ? /^\d{4}$/ : /^\d{6}$/).test(pin)
  )
    throw refuse(400, ['Không thể tạo mã PIN cho thẻ này', 'This card cannot get this PIN'], 'CD-008');
  settle(call, CARD_CHANGE);
  card.pin = bank.seal(pin);
  return {};
}

export const cardsAnswers = answers({
  listCardNew: cardRecords,
  cardList: cardRecords,
  cardFull: cardRecords,
  optransGetListHisCard: (call) => {
    const { bank, text } = call;
    const card = cardOf(call, text('cardId') || text('contractNoEncode'));
    const account = bank.ledger.find(card.creditAccount ?? card.rbsNumber);
    const paid = account
      ? inPeriod(call, account.bookings).filter(({ channel }) => card.creditAccount || channel === 'POS')
      : [];
    const history = paid.map((booking) => {
      const units = effectOn(account!, booking);
      return {
        transferDate: written(booking.at, 'DD/MM/YYYY'),
        transferTime: written(booking.at, 'HH:mm'),
        transDate: written(booking.at, 'YYYY-MM-DD'),
        transDetails: remarkFor(call, booking),
        transType: units < 0 ? '-' : '+',
        transAmount: shown(Math.abs(units), account!.currency),
        currencyCode: account!.currency,
        typeCard: card.cardType,
        typeTransaction: booking.channel,
        rbsNumber: card.rbsNumber,
        authCode: booking.sn.slice(-6),
        rrn: booking.sn,
        targetNumber: masked(card.cardNo),
      };
    });
    return { data: { cardNo: masked(card.cardNo), history } };
  },

  verifyCard: ({ bank, customer }) =>
    bank.verifications.challenge(bank.verifications.prepare(customer, CARD_CHANGE, stepsFor(customer))),
  viewInfoCard: (call) => {
    const card = cardOf(call, call.text('contractNumber'));
    settle(call, CARD_CHANGE);
    // The security code follows from the card: the bank keeps no list of them.
    return { cardNumber: card.cardNo, cvv: call.bank.seal(card.cardNo).replace(/\D/g, '').slice(0, 3) };
  },
  updateAccount: (call) => {
    const { text } = call;
    const card = cardOf(call, text('contractNumber'));
    const rbsNumber = text('rbsNumber') && payingAccount(call, text('rbsNumber')).no;
    settle(call, CARD_CHANGE);
    card.rbsNumber = rbsNumber;
    return { rbsNumber };
  },
  changeCard: (call) => {
    const { text } = call;
    const card = cardOf(call, text('contractNumber'));
    const payment = text('payment');
    if (payment !== 'MINPAYMENT' && payment !== 'FULLPAYMENT')
      throw refuse(400, ['Hình thức trích nợ không hợp lệ', 'Choose how much is repaid'], 'CD-006');
    card.rbsNumber = payingAccount(call, text('rbsNumber')).no;
    card.payment = payment;
    return { rbsNumber: card.rbsNumber, payment };
  },
  cardChangeStatus: changeStatus,
  activeCard: changeStatus,
  setupPinCard: setPin,
});
