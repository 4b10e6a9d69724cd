import { privateDecrypt } from 'node:crypto';
import { answers, books, notYours, refuse, type SignedInCall, type Words } from '../call';
import { DAY, dayOf, written } from '../clock';
import { type Account, available, type Booking, effectOn, shown, unitsOf } from '../ledger';
import type { Card, Customer } from '../people';
import { settings } from '../settings';
import { stepsFor } from '../verification';

/** How the card system writes a card's state: for card screens, and for phone wallets. */
export const STATES = {
  ACTIVE: { status: 'Card OK', statusCode: '14' },
  LOCKED: { status: 'Customer Block', statusCode: '176' },
  INACTIVE: { status: 'Call Issuer', statusCode: '64' },
  LOST: { status: 'Block By Card Lost', statusCode: '41' },
} as const;
/** What a phone may ask a card to become. */
const WISHES: Record<string, Card['status']> = {
  UNLOCK: 'ACTIVE',
  'Card OK': 'ACTIVE',
  CUS_LOCK: 'LOCKED',
  'Lock Card Lost': 'LOST',
};

export const masked = (no: string) => `${no.slice(0, 6)}******${no.slice(-4)}`;

const cardRecord = ({ pin: _, ...card }: Card, customer: Customer, account?: Account) => ({
  ...card,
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

export const cardRecords = ({ bank, customer }: SignedInCall) =>
  customer.cards.map((card) => cardRecord(card, customer, bank.ledger.find(card.creditAccount ?? card.rbsNumber)));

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
const REPAYMENT = 'card-repayment';

function settle<Result>({ bank, customer, text }: SignedInCall, purpose: string): Result {
  const verification = bank.verifications.find(text('tokenTransaction') || text('sessionId'), customer);
  return bank.verifications.settle(purpose, verification, text('otpInput'));
}

/** Takes the proof of a change that was asked for through `verifyCard`. */
export const settleCardChange = (call: SignedInCall) => settle(call, CARD_CHANGE);

function changeStatus(call: SignedInCall) {
  const { text } = call;
  const card = cardOf(call, text('cardId') || text('cardIdEncode') || text('contractNumber'));
  const wish = WISHES[text('status')];
  if (!wish) throw refuse(400, ['Trạng thái thẻ không hợp lệ', 'The card cannot be set to this'], 'CD-001');
  if (card.status === 'LOST')
    throw refuse(400, ['Thẻ đã báo mất không thể mở lại', 'A card reported as lost stays blocked'], 'CD-007');
  settle(call, CARD_CHANGE);
  card.status = wish;
  return { cardId: card.cardId, status: STATES[wish].status };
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

const CHANNELS = {
  ECOM: 'EP',
  ATM_VNM: 'ATM_TXT',
  ATM_INT: 'ATM_TXT_INT',
  POS_VNM: 'POS_TXT',
  POS_INT: 'POS_TXT_INT',
  CONTACTLESS_VNM: 'CTL_TXT',
  CONTACTLESS_INT: 'CTL_TXT_INT',
} as const;
type Channel = keyof typeof CHANNELS;
const channels = Object.keys(CHANNELS) as Channel[];
const MOST_A_DAY = 100_000_000;

type Limits = Record<Channel, { on: boolean; amount: number }>;
const limitBook = books(() => new Map<string, Limits>());

function limitsOf({ bank }: SignedInCall, { cardId, cardType }: Card): Limits {
  const isLimited = (name: Channel) => cardType === 'D' || /^(ATM|CONTACTLESS)/.test(name);
  const book = limitBook(bank);
  if (!book.has(cardId))
    book.set(
      cardId,
      Object.fromEntries(
        channels.map((name) => [name, { on: !name.endsWith('_INT'), amount: isLimited(name) ? 20_000_000 : 0 }]),
      ) as Limits,
    );
  return book.get(cardId)!;
}

const LIMITS_REFUSED: Words = ['Thay đổi hạn mức không hợp lệ', 'These limits cannot be set'];

function setLimits(call: SignedInCall) {
  const { body, text } = call;
  const limits = limitsOf(call, cardOf(call, text('cardId') || text('contractNumber')));
  const codes = [text('eventCode'), ...((body.eventCodes as string[] | undefined) ?? [])].filter(Boolean);
  const switches = codes.map((code) => {
    const channel = channels.find((name) => [`ON_${CHANNELS[name]}`, `OFF_${CHANNELS[name]}`].includes(code));
    if (!channel) throw refuse(400, LIMITS_REFUSED, 'CD-002');
    return [channel, code.startsWith('ON_')] as const;
  });
  const wished = (body.cardUsageLimits as { usageCode: Channel; amountSetup: number }[] | undefined) ?? [];
  const isPossible = wished.every(
    ({ usageCode, amountSetup }) => channels.includes(usageCode) && amountSetup >= 0 && amountSetup <= MOST_A_DAY,
  );
  if (!isPossible) throw refuse(400, LIMITS_REFUSED, 'CD-002');
  settle(call, CARD_CHANGE);
  for (const [channel, on] of switches) limits[channel].on = on;
  for (const { usageCode, amountSetup } of wished) limits[usageCode].amount = Number(amountSetup);
  return {};
}

/** What a credit card owes, and the least that has to be paid of it. */
function owed({ balance, currency }: Account) {
  const full = shown(Math.max(0, -balance), currency);
  return { fullPayment: full, minPayment: Math.min(full, Math.max(Math.ceil(full * 0.05), 100_000)) };
}

function prepareRepayment(call: SignedInCall) {
  const { bank, customer, text } = call;
  const from = bank.payingAccountOf(customer, text('acctNo'));
  const units = unitsOf(text('amount').replace(/,/g, ''), from.currency);
  const [holder, card] = holderOf(call, (one) => one.contractNumber === text('contractNoEncode'));
  if (available(from) < units)
    throw refuse(400, ['Số dư khả dụng không đủ', 'The available balance is not enough'], 'LG-003');
  const isOwn = holder === customer;
  const verification = bank.verifications.prepare(customer, REPAYMENT, isOwn ? [] : stepsFor(customer), () =>
    bank.ledger.book(
      [
        [from.no, -units],
        [card.creditAccount!, units],
      ],
      {
        remark: `Thanh toan the ${masked(card.cardNo)}`,
        from: { no: from.no, name: customer.fullName },
        to: { no: masked(card.cardNo), name: holder.fullName },
      },
    ),
  );
  return isOwn ? bank.verifications.prepared(verification) : bank.verifications.challenge(verification);
}

/** Who holds a credit card of this bank, and the card. */
function holderOf({ bank }: SignedInCall, fits: (card: Card) => boolean): [Customer, Card] {
  for (const customer of bank.customers.values()) {
    const card = customer.cards.find((one) => one.creditAccount && fits(one));
    if (card) return [customer, card];
  }
  throw refuse(400, ['Không tìm thấy thẻ tín dụng này', 'There is no such credit card'], 'CD-003');
}

type Exchange = { transDate: string; localAmount: number; at: number };
const points = books(() => new Map<string, { used: number; exchanges: Exchange[] }>());
const WELCOME_POINTS = 5_000_000;
const POINTS_A_DONG = 10;

/** Of a list in order of time what lies between the two days that are asked about, newest first. */
function inPeriod<Entry extends { at: number }>({ text }: SignedInCall, entries: readonly Entry[]): Entry[] {
  const from = text('fromDate') ? dayOf(text('fromDate')) : 0;
  const to = text('toDate') ? dayOf(text('toDate')) + DAY : Number.POSITIVE_INFINITY;
  return entries.filter(({ at }) => at >= from && at < to).toReversed();
}
const earned = (account: Account, booking: Booking) => Math.max(0, Math.floor(-effectOn(account, booking) / 1_000));

function pointsOf(call: SignedInCall, name: string) {
  const account = creditAccountOf(call, name);
  const book = points(call.bank);
  if (!book.has(account.no)) book.set(account.no, { used: 0, exchanges: [] });
  const record = book.get(account.no)!;
  const collected = account.bookings.reduce((sum, booking) => sum + earned(account, booking), WELCOME_POINTS);
  return { account, record, balance: collected - record.used };
}

function exchangePoints(call: SignedInCall) {
  const { bank, text } = call;
  const { account, record, balance } = pointsOf(call, text('contractNumber'));
  const wished = Number(text('point'));
  if (!Number.isInteger(wished) || wished < 3_000_000 || wished > Math.min(balance, 9_000_000))
    throw refuse(400, ['Số điểm đổi không hợp lệ', 'This number of points cannot be exchanged'], 'CD-004');
  const units = Math.floor(wished / POINTS_A_DONG);
  bank.ledger.book(
    [
      [bank.ledger.own('rewards'), -units],
      [account.no, units],
    ],
    { remark: 'Hoan tien doi diem the' },
  );
  record.used += wished;
  const at = bank.clock.now();
  record.exchanges.unshift({ transDate: written(at, 'DD/MM/YYYY'), localAmount: wished, at });
  return { point: balance - wished };
}

const PRIVILEGES = [
  {
    code: 'LOUNGE_MC_CT',
    name: { vi: 'Phòng chờ sân bay', en: 'Airport lounge' },
    description: {
      vi: 'Miễn phí phòng chờ tại các sân bay trong nước và quốc tế',
      en: 'Free use of lounges at home and abroad',
    },
    totalOwnerHave: { vi: 'Không giới hạn', en: 'Unlimited' },
    totalOwnerUse: 0,
    totalRelativeUse: 0,
    totalRelativeLeft: 4,
  },
  {
    code: 'TRAVEL_INSURANCE',
    name: { vi: 'Bảo hiểm du lịch', en: 'Travel insurance' },
    description: { vi: 'Bảo hiểm cho chủ thẻ và gia đình', en: 'Insurance for the cardholder and the family' },
  },
];

function privileges(call: SignedInCall) {
  const { bank, text } = call;
  creditAccountOf(call, text('contractIdentifier'));
  const year = written(bank.clock.now(), 'YYYY');
  if (text('privilegeType') === 'FEE_FOREIGN') {
    const description = { vi: 'Miễn phí giao dịch ngoại tệ', en: 'No fee for payments in foreign currency' };
    return { data: { description, statementPeriod: year, totalAmount: 0, totalAmountFee: 0 } };
  }
  const period = { toDate: `31/12/${year}`, expFromDate: `01/01/${year}`, expToDate: `31/12/${year}` };
  return { data: PRIVILEGES.map((entry) => ({ ...entry, ...period, instruction: '' })) };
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
        transDetails: booking.remark,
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
    const { bank, customer, text } = call;
    const card = cardOf(call, text('contractNumber'));
    const rbsNumber = text('rbsNumber') && bank.payingAccountOf(customer, text('rbsNumber')).no;
    settle(call, CARD_CHANGE);
    card.rbsNumber = rbsNumber;
    return { rbsNumber };
  },
  changeCard: (call) => {
    const { bank, customer, text } = call;
    const card = cardOf(call, text('contractNumber'));
    const payment = text('payment');
    if (payment !== 'MINPAYMENT' && payment !== 'FULLPAYMENT')
      throw refuse(400, ['Hình thức trích nợ không hợp lệ', 'Choose how much is repaid'], 'CD-006');
    card.rbsNumber = bank.payingAccountOf(customer, text('rbsNumber')).no;
    card.payment = payment;
    return { rbsNumber: card.rbsNumber, payment };
  },
  cardChangeStatus: changeStatus,
  activeCard: changeStatus,
  setupPinCard: setPin,

  cardLimitStatus: (call) => {
    const { ATM_VNM, POS_VNM, CONTACTLESS_VNM, ECOM } = limitsOf(call, cardOf(call, call.text('contractNumber')));
    return {
      classifier: 'DA_NHAN_DIEN',
      isTransactionCompleted: true,
      atm: ATM_VNM.on,
      atmLimits: ATM_VNM.amount,
      pos: POS_VNM.on,
      posLimits: POS_VNM.amount,
      contactLess: CONTACTLESS_VNM.on,
      contactLessLimits: CONTACTLESS_VNM.amount,
      ecom: ECOM.on,
      ecomLimits: ECOM.amount,
    };
  },
  initProcessCardEvent: (call) => {
    const limits = limitsOf(call, cardOf(call, call.text('cardId')));
    return {
      classifier: 'DA_NHAN_DIEN',
      isTransactionCompleted: true,
      eventCard: channels.map((transactionType) => {
        const { on, amount } = limits[transactionType];
        return {
          transactionType,
          status: on ? 'ON' : 'OFF',
          amountSetup: amount,
          amountAvailable: amount || MOST_A_DAY,
          maxAmount: MOST_A_DAY,
          eventCode: `${on ? 'OFF' : 'ON'}_${CHANNELS[transactionType]}`,
          usageCode: transactionType,
        };
      }),
    };
  },
  settingLimitInCard: setLimits,
  completeProcessCardEventV2: setLimits,

  getContractBalance: (call) => owed(creditAccountOf(call, call.text('cardIdEncode'))),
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

  getPointCard: (call) => {
    const { balance } = pointsOf(call, call.text('cardId'));
    const expirationDate = `31/12/${written(call.bank.clock.now(), 'YYYY')}`;
    const issuingContract = cardOf(call, call.text('cardId')).contractNumber;
    return { resPointNumWay4: { point: balance, expirationPoint: 0, expirationDate, issuingContract } };
  },
  refundPointCard: exchangePoints,
  historyPointCard: (call) => {
    const account = creditAccountOf(call, call.text('cardNumber'));
    const collected = account.bookings.map((booking) => ({
      at: booking.at,
      transDetail: booking.remark,
      localAmount: earned(account, booking),
    }));
    const welcome = {
      // Before anything was bought with the card.
      at: (collected[0]?.at ?? call.bank.clock.now()) - 30 * DAY,
      transDetail: call.say(['Điểm chào mừng chủ thẻ', 'Welcome points']),
      localAmount: WELCOME_POINTS,
    };
    const loyalties = inPeriod(call, [welcome, ...collected])
      .filter(({ localAmount }) => localAmount > 0)
      .map(({ at, ...entry }) => ({ ...entry, transDate: written(at, 'DD/MM/YYYY') }));
    return { loyalties };
  },
  historyCashback: (call) => {
    const from = dayOf(call.text('fromDate'));
    const { exchanges } = pointsOf(call, call.text('cardNumber')).record;
    return { loyalties: exchanges.filter(({ at }) => at >= from).map(({ at: _, ...shownExchange }) => shownExchange) };
  },
  getPrivilegeCard: privileges,
  amountStatus: (call) => ({
    clientId: call.customer.cif,
    availablePoint: pointsOf(call, call.text('cardNumber')).balance,
    contractName: call.customer.fullName,
  }),
  redeemGetUrl: ({ customer, text, address }) => {
    if (text('customerId') !== customer.cif) throw notYours();
    return { url: `${address}/ZIVAVODiraza/vi/ca-nhan/doi-diem` };
  },
});
