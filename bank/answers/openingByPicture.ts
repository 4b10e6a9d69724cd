/*
 * Opens an account by an SMS code and pictures of a card and a face. verifyOTP turns a right code
 * into an Attempt under a token, and getTSToken gives access to its Capture, which the
 * identity/capture services fill. keepCard moves the card from the Capture to the Attempt when the
 * four pictures belong together. After verifyCustomerInfo and saveAdditionInfo, one of two
 * registering answers creates the customer and account through register, and activeEKYC activates
 * the phone. Attempt and Capture are shared by reference, so what a service pictures is at once
 * visible to the answers.
 */
import { createHash, randomUUID } from 'node:crypto';
import type { Bank } from '../bank';
import { books, type Call, openAnswers, openServices, refuse, type Words } from '../call';
import { available } from '../ledger';
import type { Customer } from '../people';
import { settings } from '../settings';
import type { Verification } from '../verification';
import { activate } from './auth';
import { FREE, offersOf, page } from './chosenNumbers';
import { type Chip, cardBefore, mustBeValid } from './identity';
import { isNew, welcome } from './opening';
import { openFirstAccount } from './openingAccount';
import { OFFICES, OPENING_CHOICES } from './openingTerms';

const PHONE = 'opening by picture: phone';
const LIFE = 60 * 60_000;
/** What can leave the account in a month. */
const LIMIT = 30 * 100_000_000;

/** One capture with the vendor's kit: what was pictured, by the name of each picture and of each request. */
export type Capture = {
  /**
   * Set by the front picture; the back is refused until then.
   */
  card?: Chip;
  /** Whom the bank knows well: they carry the card that it has on record. */
  customer?: Customer;
  pictures: Map<string, string>;
  requests: Map<string, string>;
};

/** Somebody who opens an account by pictures of their card and face. All that counts is tied to the proved number. */
type Attempt = {
  /**
   * Taken from the settled verification, not from what the app says in a later call.
   */
  mobile: string;
  english: boolean;
  until: number;
  /** What has begun it, in case the answer was lost. */
  proof: string;
  /**
   * Kept so that asking again for access returns the same key and the same capture.
   */
  access?: string;
  capture: Capture;
  /** The pictures were taken, belong together, and are this person's. */
  card?: Chip;
  /** Names those pictures, also when the opening is taken up again. */
  requestIdDetail?: string;
  /**
   * Set by verifyCustomerInfo and not carried over to a new attempt, even when the card is.
   */
  isConfirmed?: boolean;
  email?: string;
  /**
   * Everything this attempt was shown, by account number, with the amounts from which the price is
   * worked out.
   */
  offers: Map<string, { amount: number; rate?: number }>;
  /**
   * One number at a time: choosing another replaces it, and the earlier serial number stops
   * working.
   */
  held?: { tranSn: string; no: string; price: number };
  customer?: Customer;
  acctNo?: string;
};

const attempts = books(() => new Map<string, Attempt>());
const newCapture = (customer?: Customer): Capture => ({ customer, pictures: new Map(), requests: new Map() });

/** Captures by the access that a phone was given for them. */
const captures = books(() => new Map<string, Capture>());
/**
 * Takes a customer, for whom a new capture is made, or an existing capture, told apart by the
 * pictures field. An existing one is stored itself and not copied, which is what ties an attempt
 * to its pictures.
 */
export function openCapture(bank: Bank, of: Customer | Capture) {
  const access = randomUUID();
  const capture = 'pictures' in of ? of : newCapture(of);
  captures(bank).set(access, capture);
  return { access, capture };
}

function attemptOf({ bank, text }: Call): Attempt {
  // The token is the key of the map here, so there is no second value to compare.
  const found = attempts(bank).get(text('token'));
  if (found && found.until > bank.clock.now()) return found;
  throw refuse(
    408,
    [
      'Phiên mở tài khoản đã hết hạn. Quý khách vui lòng bắt đầu lại.',
      'Your application has timed out. Please start again.',
    ],
    'EK-408',
  );
}
/**
 * TypeScript accepts an arrow function as an assertion only if its name has an explicit type,
 * hence the annotation.
 */
const inTurn: (isReady: unknown) => asserts isReady = (isReady) => {
  if (!isReady) throw refuse(400, ['Vui lòng thực hiện lần lượt các bước', 'Please go step by step'], 'EK-002');
};

/** Everything that the app sent, but for what travels with every request. */
function checkSum({ body }: Call) {
  // cs cannot be part of its own sum; whatever else the app sent stays in, including fields that
  // no answer reads.
  const { cs, lang: _, tokenNo: __, ...summed } = body;
  // Sorting makes the sum independent of the order in which fields were sent: b = 2 and a = 1 give
  // 12, then the salt. Null and missing values count as empty text.
  const joined = Object.keys(summed)
    .sort()
    .map((key) => String(summed[key] ?? ''))
    .join('');
  const right = createHash('sha256')
    .update(joined + settings.checksumSalt)
    .digest('hex');
  if (cs !== right) throw refuse(400, ['Yêu cầu không hợp lệ', 'This request is not valid'], 'EK-010');
}

/**
 * Reads district and city from the last two parts of the address: '1 A, B, C' gives district B and
 * city C. An address with a single part becomes the district and leaves the city empty.
 */
const places = OFFICES.map((office) => {
  const [district = '', city = ''] = office.hubAddress.split(', ').slice(-2);
  return { ...office, district, city };
});
/**
 * Drops repeated names and uses the name as its own code, so getDistrict and getSubbranch can
 * compare the code they receive directly with a place.
 */
const named = (names: string[]) => [...new Set(names)].map((name) => ({ code: name, name }));

/**
 * The points are one text with an asterisk between them, not a list.
 */
const PACKAGE: { name: Words; points: Words } = {
  name: ['Khởi đầu', 'Starter'],
  points: [
    'Miễn phí chuyển tiền trên ứng dụng*Miễn phí duy trì tài khoản*Miễn phí thông báo biến động số dư',
    'Free transfers in the app*No account fee*Free notices of balance changes',
  ],
};

/** A card counts once both sides, the face and their match were pictured in one capture. */
function keepCard(call: Call) {
  // Incomplete pictures are not refused here; the attempt comes back with whatever card it already
  // had. That lets somebody who resumes with an empty capture go on with the card and
  // requestIdDetail of the earlier attempt.
  const attempt = attemptOf(call);
  const { card, requests } = attempt.capture;
  const requestIdDetail = call.text('requestIdDetail');
  const ids = requestIdDetail.split('|');
  // Each id must stand at its own place and come from this capture; a missing one is looked up as
  // an empty string and fails.
  const isWhole = ['front', 'back', 'selfie', 'match'].every((what, place) => requests.get(ids[place] ?? '') === what);
  if (card && isWhole) {
    // Both checks throw before the assignment, so an expired card or one of an existing customer
    // never reaches the attempt.
    mustBeValid(call.bank, card);
    isNew(call.bank, ({ certCode }) => certCode === card.certCode);
    Object.assign(attempt, { card, requestIdDetail });
  }
  return attempt;
}

/** What a chosen number costs is taken as soon as there is money for it. */
function owe({ ledger }: Bank, no: string, price: number) {
  // A free account has price 0 and owes nothing from the start.
  let isOwed = price > 0;
  // Looks at the account whenever the ledger calls its listeners, and waits while the available
  // money is below the price.
  ledger.listen(() => {
    const account = ledger.find(no);
    if (!isOwed || !account || available(account) < price) return;
    // Cleared before the booking, because the booking may itself wake this listener and the price
    // must be taken once.
    isOwed = false;
    const remark: Words = [`Phi mo tai khoan so dep ${no}`, `Fee for lucky number ${no}`];
    // The two entries cancel out: what leaves the account arrives in the fees.
    ledger.book(
      [
        [no, -price],
        [ledger.own('fees'), price],
      ],
      { remark },
    );
  });
}

/**
 * Shared by both ways to register. Without a held number, no stays undefined and openFirstAccount
 * picks the next free one, at price 0.
 */
function register(call: Call, { no, price = 0 }: Partial<NonNullable<Attempt['held']>> = {}) {
  const { bank, text } = call;
  checkSum(call);
  const attempt = attemptOf(call);
  const { card, mobile, email, english } = attempt;
  // An email implies that the card's data were confirmed, since saveAdditionInfo insists on it.
  inTurn(card && email);
  // Asked for again because the first answer was lost, it is the same account.
  if (!attempt.customer) {
    // Repeated here because the number or card may have become a customer's since it was proved.
    isNew(bank, (one) => one.mobile === mobile || one.certCode === card.certCode);
    // Must come before welcome, so that a taken name leaves no half-made customer behind.
    freeName(bank, text('userName'));
    attempt.customer = welcome(bank, { who: { mobile, english }, email }, card, text('password'));
    // welcome has set the mobile number as user name; the chosen one replaces it in lower case, so
    // MinhChau is stored as minhchau.
    attempt.customer.userName = text('userName').toLowerCase();
    attempt.acctNo = openFirstAccount(bank, attempt.customer, no);
    owe(bank, attempt.acctNo, price);
  }
  // Holds at once for a customer just created. On a repeat it gives the account number only to
  // whoever sends the same password.
  inTurn(attempt.customer.password === bank.seal(text('password')));
  // limitAmount comes to 3,000,000,000.
  return { acctNo: attempt.acctNo, limitAmount: LIMIT };
}

/**
 * Only looks and reserves nothing, which is why register asks again after checkUserName.
 */
function freeName(bank: Bank, name: string) {
  if (bank.customerNamed(name))
    throw refuse(400, ['Tên đăng nhập đã có người sử dụng', 'This user name is already taken'], 'EK-020');
}

/** A code that takes no more tries says so; the phone then waits for another one. */
function checkCode(bank: Bank, verification: Verification, code: string) {
  try {
    bank.verifications.settle(PHONE, verification, code);
  } catch (error) {
    // While each step still has its until, the original error goes on to the phone. Once one has
    // lost it, the refusal changes to status 500.
    if (verification.steps.every(({ until }) => until)) throw error;
    throw refuse(
      500,
      [
        'Quý khách đã nhập sai mã quá số lần cho phép. Vui lòng yêu cầu mã mới.',
        'Too many wrong codes. Please ask for a new one.',
      ],
      'EK-003',
    );
  }
}

/** What an opening begins with, and what an earlier one has left of the card. */
const beginning = ({ say }: Call, token: string, { proof, card, requestIdDetail }: Attempt) => ({
  token,
  xRequest: proof.split(',')[0],
  listProvince: named(places.map(({ city }) => city)),
  lstComboEmployment: OPENING_CHOICES.INCOME_RANGE!.map(({ optionValue: code, optionName }) => ({
    code,
    name: say([optionName.vi_VN, optionName.en_US]),
  })),
  ...(card && {
    flagRetry: 'Y',
    dataEkycRetry: { ...Object.fromEntries(printed(card).map(pair)), requestIdDetail },
  }),
});

export const openingByPictureOpenAnswers = openAnswers({
  sendOTPVerify: ({ bank, text, english }) => {
    const mobile = text('mobile');
    // The app must send the same hash of number, device, word and time; a changed number or a
    // different order of the parts is refused.
    const requestId = createHash('sha256')
      .update(mobile + text('deviceId') + settings.codeRequestWord + text('clientTime'))
      .digest('hex');
    if (!/^0\d{9}$/.test(mobile) || requestId !== text('requestId'))
      throw refuse(400, ['Số điện thoại không hợp lệ', 'This is not a valid phone number'], 'EK-001');
    // No callback is given, because verifyOTP settles the code itself and then creates the
    // attempt.
    const verification = bank.verifications.prepare({ mobile, english }, PHONE, ['SMS'], undefined, true);
    bank.verifications.start(verification, verification.steps[0]!);
    return { sessionId: verification.id, otpTranSn: verification.token };
  },
  verifyOTP: (call) => {
    const { bank, text, english } = call;
    // Session id and code joined by a comma; beginning takes the part before the comma as
    // xRequest.
    const proof = [text('sessionId'), text('otpInput')].join();
    // Searched before the code is settled, because a used code would be refused. A repeat thus
    // gets the token of the attempt that it began.
    const begun = [...attempts(bank)].find(([, one]) => one.proof === proof && one.until > bank.clock.now());
    if (begun) return beginning(call, ...begun);
    const verification = bank.verifications.find(text('sessionId'));
    const { mobile } = verification.who;
    checkCode(bank, verification, text('otpInput'));
    // The code is used up, as after too many wrong ones: the phone goes on saying why.
    isNew(bank, (one) => one.mobile === mobile, 500);
    // An earlier attempt for the same number that kept a card and made no customer. Its until is
    // not looked at, so pictures from an application that has timed out still count.
    const [before] = [...attempts(bank).values()].filter((one) => one.mobile === mobile && one.card && !one.customer);
    const { card, requestIdDetail } = before ?? {};
    const until = bank.clock.now() + LIFE;
    // The capture starts empty, while card and requestIdDetail come from the earlier attempt if
    // there was one.
    const attempt = { mobile, english, until, proof, capture: newCapture(), offers: new Map(), card, requestIdDetail };
    const token = randomUUID();
    attempts(bank).set(token, attempt);
    return beginning(call, token, attempt);
  },
  getTSToken: (call) => {
    const attempt = attemptOf(call);
    attempt.access ??= openCapture(call.bank, attempt.capture).access;
    // Access is said to end with the attempt; until is in milliseconds, as Date expects.
    return { accessKey: attempt.access, secret: attempt.access, exprireAt: new Date(attempt.until).toISOString() };
  },
  // Does nothing but check that the attempt is still running.
  saveLog: (call) => void attemptOf(call),
  ekycSaveImageECM: () => null,
  /** Whoever is interrupted from here on needs no new pictures. */
  ekycSaveLogRetryTS: (call) => void keepCard(call),

  /** The card's data are the vendor's own; what the phone says has to agree with them. */
  verifyCustomerInfo: (call) => {
    const { bank, text } = call;
    const attempt = keepCard(call);
    const { card } = attempt;
    // Three things must hold: a card was kept, its number is the one sent, and the request ids are
    // those under which it was kept.
    if (!card || card.certCode !== text('idNumber') || attempt.requestIdDetail !== text('requestIdDetail'))
      throw refuse(400, ['Thông tin không khớp với thẻ căn cước', 'This is not what the card says'], 'EK-004');
    // keepCard skips this check when the card was carried over from an earlier attempt, so it is
    // made here in any case.
    isNew(bank, ({ certCode }) => certCode === card.certCode);
    attempt.isConfirmed = true;
    return { data: { enableEKYC: 1 } };
  },
  saveAdditionInfo: (call) => {
    const { text, say, address } = call;
    const attempt = attemptOf(call);
    inTurn(attempt.isConfirmed);
    if (!text('email').includes('@') || !text('currentAddress'))
      throw refuse(400, ['Vui lòng điền đủ thông tin', 'Please fill in everything'], 'EK-005');
    attempt.email = text('email');
    const linkDesc = `${address}/ZIVAVODiraza/vi/mo-tai-khoan/goi-khoi-dau`;
    return { lstItemSuggest: [{ code: 'KD01', name: say(PACKAGE.name), descCombo: say(PACKAGE.points), linkDesc }] };
  },
  getDistrict: (call) => {
    attemptOf(call);
    // The cityCode is the city's name, as listProvince sent it.
    return named(places.filter(({ city }) => city === call.text('cityCode')).map(({ district }) => district));
  },
  getSubbranch: (call) => {
    attemptOf(call);
    return places
      .filter(({ district }) => district === call.text('idDistrict'))
      .map(({ hubName: branchName, hubCode: subBranch, hubAddress: address }) => ({ branchName, subBranch, address }));
  },
  checkUserName: (call) => {
    attemptOf(call);
    freeName(call.bank, call.text('username'));
    return {};
  },
  sendRegister: (call) => register(call),

  getAccountBTInitInfoEKYC: (call) => {
    attemptOf(call);
    return { productDes: offersOf.kinds(call) };
  },
  getAccountBTListInfoEKYC: (call) => {
    const attempt = attemptOf(call);
    const Item = offersOf.numbers(call.bank, call.text('firstNumber'), call.text('lastNumber'));
    // Offers of several searches add up, so a number from an earlier list can still be chosen.
    for (const offer of Item) attempt.offers.set(offer.accountNumber, offer);
    return { listAcctChoose: { Item } };
  },
  /** Only a number that was offered, and only with the serial number that came for it. */
  checkAccountBTListInfoEKYC: (call) => {
    const attempt = attemptOf(call);
    const no = call.text('accountChoose');
    const offer = attempt.offers.get(no);
    // The number must have been shown to this attempt, and may have been opened by somebody else
    // since then.
    if (!offer || call.bank.ledger.find(no))
      throw refuse(400, ['Số tài khoản này không còn', 'This number is no longer available'], 'CN-002');
    const { amount, rate = 0 } = offer;
    // The rate is a percentage off: an amount of 4,000,000 with rate 20 costs 3,200,000, and
    // without a rate the full amount is due. The price comes from the stored offer, not from the
    // request.
    attempt.held = { no, tranSn: randomUUID(), price: Math.round(((100 - rate) / 100) * amount) };
    return { status: 200, data: { tranSn: attempt.held.tranSn } };
  },
  sendRegisterDataCifAccBT: (call) => {
    const { held } = attemptOf(call);
    // Both the serial number and the account number must fit the latest hold. The hold is not
    // cleared afterwards, so a repeated request still passes.
    inTurn(held && held.tranSn === call.text('tranSn') && held.no === call.text('accountChoose'));
    return register(call, held);
  },

  activeEKYC: (call) => {
    const { bank, text } = call;
    const { customer } = attemptOf(call);
    // There is a customer only after registering, so an earlier call is refused like a wrong
    // password.
    inTurn(customer && customer.password === bank.seal(text('password')));
    return activate(bank, customer, text('deviceId'));
  },
});

const pair = ({ field, value }: { field: string; value: string }) => [field, value];
/**
 * Splits the name by words: A B C D gives last name A, middle name B C and first name D. A single
 * word becomes the last name and leaves the others empty.
 */
const printed = (card: Chip) => {
  const [last_name = '', ...names] = card.fullName.toUpperCase().split(' ');
  return Object.entries({
    last_name,
    middle_name: names.slice(0, -1).join(' '),
    first_name: names.at(-1) ?? '',
    id: card.certCode,
    name: card.fullName.toUpperCase(),
    dob: card.birthday,
    gender: card.gender === 'F' ? 'NỮ' : 'NAM',
    address: card.address,
    nationality: 'VIỆT NAM',
    card_type: 'vn.cccd_new',
    card_label: 'vn.cccd_new',
    issue_date: card.issueDate,
    expiry_date: card.certExpires,
    issue_place: 'Cục Cảnh sát QLHC về TTXH',
  }).map(([field, value]) => ({ field, value, confidenceScore: 0.98, confidenceVerdict: 'sure' }));
};

/** The smallest picture there is: what stands for the kit has no camera. */
const PIXEL = 'R0lGODlhAQABAIAAAAAAAP///yH5BAEAAAAALAAAAAABAAEAAAIBRAA7';

/**
 * Finds the capture by access key alone and sets no deadline of its own.
 */
function captureOf({ bank, text }: Call): Capture {
  const found = captures(bank).get(text('accessKey'));
  if (found) return found;
  throw refuse(403, ['Phiên chụp không hợp lệ', 'This capture is not valid'], 'access_denied_exception');
}
/**
 * Hands out two ids for two uses: keepCard later checks the request id, and the match service
 * looks up the image id.
 */
function picture(capture: Capture, what: string) {
  const [requestId, image_id] = [randomUUID(), randomUUID()];
  capture.requests.set(requestId, what);
  capture.pictures.set(image_id, what);
  return { requestId, image: { image_id, raw_image_base64: PIXEL } };
}

/** The page of the package, and what stands for the vendor's service where the phone is a browser. */
export const openingByPictureOpenServices = openServices({
  'GET vi/mo-tai-khoan/goi-khoi-dau': () =>
    page(
      ['Gói Khởi đầu', 'Starter package'],
      [
        [['Chuyển tiền trên ứng dụng', 'Transfers in the app'], FREE],
        [['Duy trì tài khoản', 'Account fee'], FREE],
        [['Thông báo biến động số dư', 'Notices of balance changes'], FREE],
      ],
    ),
  'POST identity/capture/front': (call) => {
    const capture = captureOf(call);
    const { certCode, issueDate } = capture.customer ?? {};
    const card = cardBefore(call);
    // For a known customer picturing the card on record, the issue date on record replaces the
    // pictured one. A newcomer has no customer here, so the card stays as it is.
    capture.card = issueDate && card.certCode === certCode ? { ...card, issueDate } : card;
    return { ...picture(capture, 'front'), infos: printed(capture.card) };
  },
  'POST identity/capture/back': (call) => {
    const capture = captureOf(call);
    // The back repeats the data read from the front, so the front has to come first.
    inTurn(capture.card);
    return { ...picture(capture, 'back'), infos: printed(capture.card) };
  },
  'POST identity/capture/selfie': (call) => picture(captureOf(call), 'selfie'),
  'POST identity/capture/match': (call) => {
    const capture = captureOf(call);
    const { bank, text } = call;
    // Both images must come from this capture and be of the right kind; a front sent as the selfie
    // does not pass.
    const isPair =
      capture.pictures.get(text('selfieId')) === 'selfie' && capture.pictures.get(text('cardId')) === 'front';
    const isSame = isPair && bank.verifications.faceMatches;
    // A failed match still gets a request id, but one that is not recorded, so keepCard will not
    // find a match under it.
    const { requestId } = isSame ? picture(capture, 'match') : { requestId: randomUUID() };
    return { requestId, score: isSame ? 0.96 : 0.2, matchResult: isSame ? 'matched' : 'unmatched' };
  },
});
