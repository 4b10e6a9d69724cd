/*
 * Takes a newcomer from a phone number to a signed-in customer through a series of HTTP services.
 * The first POST stores an Opening under a random id, and the later calls load it through
 * openingOf and write their progress on it. The order is kept by that shared record: phone proof,
 * card, confirmation, face proof, additional data, registration, password. The customer record
 * itself is made in the last step, so an application that stops earlier leaves nothing among the
 * bank's customers. isNew and welcome are also used by the opening by pictures.
 */
import { randomUUID } from 'node:crypto';
import type { Bank } from '../bank';
import { books, type Call, openServices, refuse } from '../call';
import type { Customer } from '../people';
import type { Prover } from '../verification';
import { activate } from './auth';
import { type Chip, mustBeValid, takeChip } from './identity';
import { openInbox } from './notices';
import { OFFICES, OPENING_CHOICES, OPENING_TERMS } from './openingTerms';

/**
 * PHONE and FACE are the keys of both checks and proved, and the purpose under which a
 * verification is prepared and settled, so the same constant has to be used on both sides.
 */
const PHONE = 'opening: phone';
const FACE = 'opening: face';
/**
 * One hour in milliseconds, counted from the first call; no later step extends it.
 */
const LIFE = 60 * 60_000;

/** Somebody who is opening an account from afar, and how far they have come. */
type Opening = {
  /**
   * Sent back by the app in the Ekyc-Token header; knowing the id in the path is not enough.
   */
  token: string;
  until: number;
  /**
   * The device id from the first call, not a telephone number; the number is in who.mobile.
   */
  phone: string;
  who: Prover;
  /** The verification of each proof, and which of them were given. */
  checks: Record<string, string>;
  /**
   * Filled by the callback that ask hands to the verification, and by nothing else here.
   */
  proved: Set<string>;
  /**
   * Set once the chip was read, is valid and belongs to no customer yet.
   */
  card?: Chip;
  isConfirmed?: boolean;
  email?: string;
  isRegistered?: boolean;
  /** Who they have become. */
  customer?: Customer;
};

/**
 * Keyed by the id that appears in the path, not by the token.
 */
const openings = books(() => new Map<string, Opening>());

/** An opening belongs to who holds its token. */
function openingOf({ bank, path, header }: Call): Opening {
  // An unknown id, a wrong token and a passed deadline end in the same refusal. The comparison is
  // strict, so an opening is already over at the very millisecond of until.
  const found = openings(bank).get(path.id!);
  if (found && found.token === header('Ekyc-Token') && found.until > bank.clock.now()) return found;
  throw refuse(
    400,
    [
      'Phiên mở tài khoản đã hết hạn. Quý khách vui lòng bắt đầu lại.',
      'Your application has timed out. Please start again.',
    ],
    'OB-065',
  );
}

/**
 * As an assertion it also narrows types: after inTurn(card && isRegistered) the compiler knows
 * that card is set. Undefined, false and an empty string are all refused.
 */
function inTurn(isReady: unknown): asserts isReady {
  if (!isReady) throw refuse(400, ['Vui lòng thực hiện lần lượt các bước', 'Please go step by step'], 'OB-002');
}

/** Asked only once it is proved whose number or card it is: nobody learns that way who banks here. */
export function isNew(bank: Bank, is: (customer: Customer) => boolean, status = 400) {
  // Goes through all customers with the caller's own test, so one function serves for number, card
  // or both. The status can be chosen because the opening by pictures answers with 500 after its
  // code.
  if ([...bank.customers.values()].some(is))
    throw refuse(status, ['Quý khách đã có tài khoản tại ngân hàng', 'You have an account with us already'], 'OB-064');
}

/**
 * A proof that was already given is not settled a second time, so the app can repeat a completing
 * call whose answer was lost.
 */
function prove({ bank }: Call, { checks, proved }: Opening, what: string) {
  if (!proved.has(what)) bank.verifications.settle(what, bank.verifications.find(checks[what] ?? ''), '', 'COMPLETE');
}

/**
 * Prepares a verification and remembers its id for prove. Asking again replaces the remembered id,
 * so prove then looks at the newest verification; a proof already in the set stays there.
 */
function ask({ bank }: Call, { who, checks, proved }: Opening, what: string, type: 'SMS' | 'FACE_AUTHEN') {
  const done = () => void proved.add(what);
  checks[what] = bank.verifications.prepare(who, what, [type], done, true).id;
  return checks[what];
}

/** A customer like all others, who has yet to choose an account. */
export function welcome(
  bank: Bank,
  { who, email = '' }: Pick<Opening, 'who' | 'email'>,
  card: Chip,
  password: string,
): Customer {
  // Follows the size of the map: with 7 customers the next cif is 01000008. This relies on
  // customers not being removed, or a number could come up twice.
  const cif = `0100${String(bank.customers.size + 1).padStart(4, '0')}`;
  // The card is spread first so that the fields written after it win. The mobile number serves as
  // user name until a caller sets another, as the opening by pictures does. The password is kept
  // sealed, and later checks seal the input again and compare the results.
  const customer: Customer = {
    ...card,
    cif,
    userName: who.mobile,
    mobile: who.mobile,
    email,
    onboardingCollectionStatus: 'COLLECTED',
    password: bank.seal(password),
    passwordFailures: 0,
    loginCount: 1,
    isNew: true,
    isPwdExpired: false,
    firstLoginSteps: [],
    securityTypeMB: 'SM',
    consent: true,
    faceRegistered: true,
    isEkyc: true,
    english: who.english,
    phones: new Map(),
    cards: [],
  };
  bank.customers.set(cif, customer);
  openInbox(bank, cif);
  return customer;
}

/**
 * Sent to the app with each position as its order, from 0 for REGISTRATION to 6 for
 * CUSTOMER_ADDITIONAL. The services do not consult this list; their order is kept by inTurn.
 */
const STEPS = [
  'REGISTRATION',
  'VERIFY_OTP',
  'CUSTOMER_GUIDELINE',
  'VERIFY_NFC',
  'VERIFY_CUSTOMER_DATA',
  'VERIFY_FACE_AUTH',
  'CUSTOMER_ADDITIONAL',
];

const ROOT = 'onboarding-service/client-api/v1/ekyc';

/**
 * Each key is a method and a path. Codes may come as one value or as a list, which is why they are
 * wrapped and flattened before the search; a missing value matches no term.
 */
export const openingOpenServices = openServices({
  'POST tnc/client-api/v1/ekyc/term-contents': ({ body, address }) => ({
    termContents: OPENING_TERMS.filter(({ code }) => [body.termCodes].flat().includes(code)).map((terms) =>
      'document' in terms
        ? { ...terms, type: 'FILE', content: `${address}/ZIVAVODiraza/static/v2/${terms.document}.pdf` }
        : { ...terms, type: 'HTML' },
    ),
  }),
  // An unknown name gets an empty list, not a refusal.
  [`GET ${ROOT}/config/{name}`]: ({ path: { name = '' } }) => ({ name, value: OPENING_CHOICES[name] ?? [] }),

  [`POST ${ROOT}`]: (call) => {
    const { bank, body, english, text } = call;
    // Exactly ten digits, the first of them 0.
    if (!/^0\d{9}$/.test(text('phoneNumber')))
      throw refuse(400, ['Số điện thoại không hợp lệ', 'This is not a valid phone number'], 'OB-003');
    // Each of the opening terms must be among the accepted codes; extra codes do no harm.
    if (!OPENING_TERMS.every(({ code }) => [body.tncCodes].flat().includes(code)))
      throw refuse(400, ['Vui lòng đồng ý với các điều khoản', 'Please accept the terms first'], 'OB-005');
    const opening: Opening = {
      token: randomUUID(),
      until: bank.clock.now() + LIFE,
      phone: text('deviceId'),
      who: { mobile: text('phoneNumber'), english },
      checks: {},
      proved: new Set(),
    };
    // Separate from the token, so that the id can stand in paths while the token travels in a
    // header.
    const id = randomUUID();
    openings(bank).set(id, opening);
    return {
      id,
      accessToken: opening.token,
      authVerificationId: ask(call, opening, PHONE, 'SMS'),
      step: { steps: STEPS.map((step, order) => ({ step, order })) },
    };
  },
  [`POST ${ROOT}/{id}/complete-verify-phone`]: (call) => {
    const opening = openingOf(call);
    prove(call, opening, PHONE);
    // Runs again on a repeated call, although prove then has nothing left to settle.
    isNew(call.bank, ({ mobile }) => mobile === opening.who.mobile);
    return {};
  },
  [`POST ${ROOT}/{id}/read-card`]: (call) => {
    const { bank, text } = call;
    const opening = openingOf(call);
    inTurn(opening.proved.has(PHONE));
    // The device id is the one stored at the beginning, not one named in this call.
    const chip = takeChip(bank, text('encryptedData'), opening.phone);
    mustBeValid(bank, chip);
    isNew(bank, ({ certCode }) => certCode === chip.certCode);
    // Stored after both checks, so a refused card leaves the opening as it was.
    opening.card = chip;
    // Renames the chip's fields to those that the app expects, such as certCode to icNumber.
    const { fullName, birthday: dob, gender, certCode: icNumber, issueDate, certExpires, address } = chip;
    return {
      fullName: fullName.toUpperCase(),
      dob,
      gender: gender === 'F' ? 'FEMALE' : 'MALE',
      nationality: 'Việt Nam',
      icNumber,
      icIssueDate: issueDate,
      icExpirationDate: certExpires,
      address,
    };
  },
  [`POST ${ROOT}/{id}/complete-customer-data`]: (call) => {
    const opening = openingOf(call);
    // There must be a card before its data can be confirmed.
    inTurn(opening.card);
    opening.isConfirmed = true;
    return {};
  },
  [`POST ${ROOT}/{id}/init-face-auth`]: (call) => {
    const opening = openingOf(call);
    // The face is asked for after the card's data were confirmed, and complete-face-auth then
    // settles the verification made here.
    inTurn(opening.isConfirmed);
    return { authVerificationId: ask(call, opening, FACE, 'FACE_AUTHEN') };
  },
  [`POST ${ROOT}/{id}/complete-face-auth`]: (call) => {
    prove(call, openingOf(call), FACE);
    return {};
  },

  [`GET ${ROOT}/{id}/branches`]: (call) => {
    // Called for its check alone: the list goes out just to the holder of a running opening.
    openingOf(call);
    return { branches: OFFICES };
  },
  /** The office of the colleague who has brought the newcomer. */
  [`GET ${ROOT}/{id}/branch`]: (call) => {
    openingOf(call);
    const { bank, text } = call;
    // The test for a staffCode comes first so that an empty referral code cannot match customers
    // who have none.
    const isOurs = [...bank.customers.values()].some(
      ({ staffCode }) => staffCode && staffCode === text('referralCode'),
    );
    // Whichever colleague is found, the answer is the first office; without a match it is null.
    return isOurs ? OFFICES[0] : null;
  },
  [`POST ${ROOT}/{id}/additional-data`]: (call) => {
    const { text } = call;
    const opening = openingOf(call);
    inTurn(opening.proved.has(FACE));
    // Compares the app's field with the values of one list of choices. A list that does not exist
    // gives undefined, which counts as not offered.
    const isOffered = (list: string, field: string) =>
      OPENING_CHOICES[list]?.some(({ optionValue }) => optionValue === text(field));
    const isComplete =
      isOffered('INCOME_SOURCE', 'incomeCode') &&
      isOffered('INCOME_RANGE', 'incomeValue') &&
      isOffered('OCCUPATION', 'occupationCode') &&
      isOffered('POSITION', 'occupationPosition') &&
      OFFICES.some(({ hubCode }) => hubCode === text('hubCode')) &&
      text('email').includes('@');
    if (!isComplete) throw refuse(400, ['Vui lòng điền đủ thông tin', 'Please fill in everything'], 'OB-004');
    // Holds at least an @ by now, so complete-register can take a non-empty email as the sign that
    // this step was done.
    opening.email = text('email');
    return {};
  },
  [`POST ${ROOT}/{id}/complete-register`]: (call) => {
    const opening = openingOf(call);
    const { email, card } = opening;
    inTurn(email);
    // Without this mark complete-setting refuses to take a password.
    opening.isRegistered = true;
    return { email, icNumber: card?.certCode };
  },
  /** They are a customer once there is a password: whoever leaves before that can begin again. */
  [`POST ${ROOT}/{id}/complete-setting`]: (call) => {
    const { bank, text } = call;
    const opening = openingOf(call);
    const { card, who, isRegistered } = opening;
    inTurn(card && isRegistered);
    // Five characters are refused, six are enough.
    if (text('password').length < 6)
      throw refuse(400, ['Mật khẩu chưa đủ mạnh', 'The password is not strong enough'], 'OB-006');
    // A repeated call skips the creation and goes on to the password comparison, so it cannot make
    // a second customer.
    if (!opening.customer) {
      // Checked once more because another opening with the same number or card may have been
      // finished since the earlier steps.
      isNew(bank, ({ mobile, certCode }) => mobile === who.mobile || certCode === card.certCode);
      opening.customer = welcome(bank, opening, card, text('password'));
    }
    // Asked for again because the first answer was lost, it lets in only who chose the password.
    if (opening.customer.password !== bank.seal(text('password')))
      throw refuse(
        400,
        [
          'Mật khẩu đã được đặt ở lần nhập trước. Quý khách vui lòng nhập lại mật khẩu đó.',
          'You have already chosen a password. Please enter that one.',
        ],
        'OB-002',
      );
    // Reached by the first call and by a repeat with the same password; the device is the one that
    // began the opening.
    return activate(bank, opening.customer, opening.phone);
  },
});
