import { privateDecrypt, randomInt } from 'node:crypto';
import { answers, books, notYours, refuse, type SignedInCall, type Words } from '../call';
import { DAY, dayOf, written } from '../clock';
import { type Account, available, type Booking, effectOn, shown, unitsOf } from '../ledger';
import { type Card, type Customer, cardNumber } from '../people';
import { settings } from '../settings';
import { stepsFor, type Verification } from '../verification';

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
  contractName: customer.fullName,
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
const OPENING = 'card-opening';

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

const DEBIT_PRODUCTS = [
  {
    supplier: 'NAPAS',
    cardCode: 'NAPAS1',
    cardName: 'Thẻ ghi nợ nội địa',
    description: '• Rút tiền tại mọi ATM trong nước • Thanh toán trực tuyến',
    descriptionEng: '• Cash at every ATM in the country • Online payments',
    openFee: 0,
    annualFee: 0,
  },
  {
    supplier: 'VISA',
    cardCode: 'VDEBIT1',
    cardName: 'Visa Debit',
    description: '• Thanh toán toàn cầu • Chạm để thanh toán',
    descriptionEng: '• Pays everywhere in the world • Contactless',
    openFee: 0,
    annualFee: 100_000,
  },
  {
    supplier: 'MASTER',
    cardCode: 'MDEBIT1',
    cardName: 'Mastercard Debit',
    description: '• Hoàn tiền khi mua sắm • Thanh toán toàn cầu',
    descriptionEng: '• Cash back on purchases • Pays everywhere in the world',
    openFee: 50_000,
    annualFee: 100_000,
  },
] as const;
const PREFIX = { NAPAS: '970400', VISA: '436438', MASTER: '524394' };

/** What a verified opening has made; whether it is active at once is said with the code. */
function complete(call: SignedInCall) {
  const card = settle<Card>(call, OPENING);
  if (call.flag('isActive')) card.status = 'ACTIVE';
  return { cardId: card.cardId, isActivated: card.status === 'ACTIVE' };
}

function issue({ bank, customer }: SignedInCall, card: Partial<Card> & Pick<Card, 'cardName' | 'scheme'>): Card {
  const serial = String(randomInt(0, 10_000_000_000)).padStart(10, '0');
  const now = bank.clock.now();
  const made = {
    cardType: 'D',
    productCode: '',
    rbsNumber: '',
    type: 'virtual',
    ...card,
    cardId: `N${serial}`,
    cardNo: cardNumber(`${PREFIX[card.scheme]}?${serial.slice(1)}`),
    contractNumber: card.contractNumber ?? `NC${serial}`,
    status: 'INACTIVE',
    cardExpiredDate: written(now + 5 * 365 * DAY, 'MM/YYYY').replace('/20', '/'),
    cardDateOpen: written(now, 'YYYY-MM-DD'),
  } as const satisfies Card;
  customer.cards.push(made);
  return made;
}

function prepareDebitCard(call: SignedInCall) {
  const { bank, customer, text } = call;
  const { no } = bank.payingAccountOf(customer, text('paymentAccount'));
  const product = DEBIT_PRODUCTS.find(({ cardCode }) => cardCode === text('cardCode'));
  if (!product) throw refuse(400, ['Loại thẻ không hợp lệ', 'There is no such card'], 'CD-005');
  const open = () => {
    charge(call, no, product.openFee, `Phi phat hanh ${product.supplier}`);
    return issue(call, {
      cardName: product.cardName,
      scheme: product.supplier,
      productCode: product.cardCode,
      rbsNumber: no,
    });
  };
  return challenge(call, open);
}

const challenge = ({ bank, customer }: SignedInCall, perform: () => unknown) => {
  const verification: Verification = bank.verifications.prepare(customer, OPENING, stepsFor(customer), perform);
  return bank.verifications.challenge(verification);
};

const charge = ({ bank }: SignedInCall, no: string, fee: number, remark: string) => {
  if (!fee) return;
  bank.ledger.book(
    [
      [no, -fee],
      [bank.ledger.own('fees'), fee],
    ],
    { remark },
  );
};

const DELIVERY_FEE = 30_000;
const REPLACEMENT_FEE = 50_000;

function prepareReissue(call: SignedInCall) {
  const { text } = call;
  const old = cardOf(call, text('contractIdentifier'));
  const account = creditAccountOf(call, old.cardId);
  const type = text('cardForm') === 'virtual' ? 'virtual' : 'physical';
  const paying = call.bank.payingAccountOf(call.customer, text('paymentAccount') || old.rbsNumber).no;
  return challenge(call, () => {
    if (type === 'physical') charge(call, account.no, DELIVERY_FEE + REPLACEMENT_FEE, 'Phi phat hanh lai the');
    const { cardName, scheme, productCode, creditAccount, contractNumber } = old;
    const payment = call.flag('minMaxBilling') ? 'FULLPAYMENT' : 'MINPAYMENT';
    const kept = { cardName, scheme, productCode, rbsNumber: paying, creditAccount, contractNumber, payment } as const;
    const made = issue(call, { ...kept, cardType: 'C', type, image: text('templateId') || old.image });
    call.customer.cards.splice(call.customer.cards.indexOf(old), 1);
    // Plastic is activated by who has received it.
    if (type === 'virtual' && call.flag('isActive')) made.status = 'ACTIVE';
    return made;
  });
}

type Place = { code: string; id: string; name: string; within: string };
const places = (within: string, names: string[]): Place[] =>
  names.map((name, index) => {
    const code = `${within}${index + 1}`;
    return { code, id: code, name, within };
  });
const PROVINCES = places('', ['Hà Nội', 'Đà Nẵng', 'TP. Hồ Chí Minh']);
const DISTRICTS = [
  ...places('1', ['Hoàn Kiếm', 'Cầu Giấy']),
  ...places('2', ['Hải Châu', 'Sơn Trà']),
  ...places('3', ['Quận 1', 'Bình Thạnh']),
];
const WARDS = DISTRICTS.flatMap(({ code }) => places(code, ['Phường 1', 'Phường 2', 'Phường 3']));
const within = (list: Place[], code: string) => list.filter((place) => place.within === code);
const branchesIn = (code: string) =>
  within(WARDS, code).map(({ name, code: subBranch }) => ({
    subBranch,
    branchCode: subBranch,
    branchName: `Phòng giao dịch ${DISTRICTS.find((one) => one.code === code)?.name} ${name.slice(-1)}`,
  }));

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

  getListContractId: ({ customer }) =>
    customer.cards.filter(({ cardType }) => cardType === 'C').map(({ productCode }) => productCode),
  initReissueCreditCard: (call) => {
    const { bank, customer, text, address } = call;
    const card = customer.cards.find(({ productCode }) => productCode === text('cardCode'));
    const account = creditAccountOf(call, card?.cardId ?? '');
    const paying = bank.ledger
      .ownedBy(customer.cif)
      .filter(({ kind, currency, status }) => kind === 'CA' && currency === 'VND' && status === 'ACTV');
    return {
      maxLimit: shown(-(account.floor ?? 0), account.currency),
      paymentAccount: paying.map((one) => ({
        acctNo: one.no,
        status: one.status,
        accountInString: one.no,
        alias: one.alias,
        availableBalance: shown(available(one), one.currency),
      })),
      cardColorTemplate: ['ORANGE', 'PINK', 'BLUE', 'YELLOW', 'GREEN'].map((colorCode) => ({ colorCode, value: 100 })),
      listProvince: PROVINCES,
      terms: `${address}/documents/Decree13.pdf`,
      deliveryFee: DELIVERY_FEE,
      replacementFee: REPLACEMENT_FEE,
    };
  },
  prepareCardReissueCredit: prepareReissue,
  completeReissueCreditCard: complete,
  creditCardGetProvince: () => PROVINCES,
  creditCardGetDistrict: ({ text }) => within(DISTRICTS, text('cityCode')),
  creditCardGetDistrictForAddress: ({ text }) => within(DISTRICTS, text('provinceId')),
  creditCardGetWards: ({ text }) => within(WARDS, text('districtId')),
  creditCardGetSubbranch: ({ text }) => branchesIn(text('idDistrict')),

  getListProduct: ({ bank, customer, text }) => {
    bank.payingAccountOf(customer, text('paymentAccount'));
    return DEBIT_PRODUCTS;
  },
  initCardDebit: ({ customer }) => ({ fullName: customer.fullName, cardholderName: customer.fullName }),
  prepareCardDebit: prepareDebitCard,
  completeCardDebit: complete,
});
