import { randomUUID } from 'node:crypto';
import type { Bank } from '../bank';
import { answers, books, type Call, openServices, refuse, type SignedInCall, type Words } from '../call';
import { DAY, dayOf, written } from '../clock';
import type { Customer } from '../people';

/** What the chip of an identity card holds. */
export type Chip = Pick<
  Customer,
  'fullName' | 'birthday' | 'gender' | 'certCode' | 'issueDate' | 'certExpires' | 'address'
>;
type Holder = Omit<Chip, 'issueDate' | 'certExpires'>;

/** Somebody whom the bank does not know yet. */
const NEWCOMER: Holder = {
  fullName: 'Bùi Minh Châu',
  birthday: '1999-11-02',
  gender: 'F',
  certCode: '001199004512',
  address: '25 Trần Phú, Ba Đình, Hà Nội',
};

/** One update of a customer's identity data; it takes one card and is confirmed once. */
type Collection = { id: string; cif: string; until: number; chip?: Chip; isDone?: boolean };

const LIFE = 15 * 60_000;
/** From then on the app says that a card is about to expire. */
const NOTICE = 30;

const collections = books(() => new Map<string, Collection>());
/** What the reading kit has taken off chips, by the only name under which it travels. Each counts once. */
const reads = books(() => new Map<string, { phone: string; chip: Chip }>());

const day = (date: string) => written(dayOf(date), 'DD/MM/YYYY');
const daysLeft = (bank: Bank, expires: string) => Math.floor((dayOf(expires) - bank.clock.now()) / DAY) + 1;

/** People carry a card that was renewed lately, whatever the bank knows of it; or an old one that has run out. */
const cardOf = (bank: Bank, { fullName, birthday, gender, certCode, address }: Holder, isOld: boolean): Chip => {
  const at = (days: number) => written(bank.clock.now() + days * DAY, 'YYYY-MM-DD');
  const dates = isOld ? { issueDate: at(-5020), certExpires: at(-20) } : { issueDate: at(-20), certExpires: at(5000) };
  return { fullName, birthday, gender, certCode, address, ...dates };
};

/** The fields of a card by the names that the app shows them under. */
const shown = ({ fullName, birthday, gender, certCode, issueDate, certExpires }: Chip, say: SignedInCall['say']) => ({
  name: fullName.toUpperCase(),
  dateOfBirth: day(birthday),
  gender: say(gender === 'F' ? ['Nữ', 'Female'] : ['Nam', 'Male']),
  nationality: 'Việt Nam',
  idCard: certCode,
  dateOfIssuance: day(issueDate),
  dateOfExpiry: day(certExpires),
});

const no = (code: string, words: Words) => refuse(400, words, `OB-${code}`);
const OVER: Words = [
  'Phiên cập nhật đã hết hạn. Vui lòng bắt đầu lại.',
  'The update took too long. Please start again.',
];

function collectionOf({ bank, customer }: SignedInCall, id = ''): Collection {
  const found = collections(bank).get(id);
  if (found?.cif !== customer.cif || found.until < bank.clock.now()) throw no('005', OVER);
  return found;
}

/** The papers are settled, for the customer and for the phone whose first sign-in asked for them. */
function settle({ customer, session }: SignedInCall) {
  customer.firstLoginSteps = customer.firstLoginSteps.filter((step) => step !== 'IDENTITY');
  const phone = customer.phones.get(session.phone);
  if (phone) phone.wantsIdentity = false;
}

function start(call: SignedInCall) {
  const { bank, customer } = call;
  const { onboardingCollectionStatus: status, certExpires, cif } = customer;
  if (status === 'PENDING_CORVANE')
    throw no('053', [
      'Ngân hàng đã nhận dữ liệu của Quý khách và sẽ thông báo khi hoàn tất.',
      'We have your data and will tell you when everything is done.',
    ]);
  if (status === 'COLLECTED' && daysLeft(bank, certExpires) > NOTICE) {
    settle(call);
    throw no('013', ['Ngân hàng đã có dữ liệu căn cước mới nhất.', 'We have the latest data of your identity card.']);
  }
  const id = randomUUID();
  collections(bank).set(id, { id, cif, until: bank.clock.now() + LIFE });
  return { id };
}

const EXPIRED: Words = [
  'Thẻ căn cước đã hết hạn. Quý khách vui lòng dùng thẻ còn hiệu lực.',
  'This identity card has expired. Please use a valid one.',
];

/** A card that has run out says nothing of anybody. */
export function mustBeValid(bank: Bank, { certExpires }: Chip) {
  if (daysLeft(bank, certExpires) < 0) throw no('049', EXPIRED);
}

/** What was read on a phone, once. */
export function takeChip(bank: Bank, name: string, phone: string): Chip {
  const read = reads(bank).get(name);
  reads(bank).delete(name);
  if (read?.phone === phone) return read.chip;
  throw no('046', [
    'Dữ liệu đọc được chưa đầy đủ. Vui lòng giữ yên thẻ và thử lại.',
    'Only part of the chip was read. Please keep the card still and try again.',
  ]);
}

/** Opens what was read, and takes it only from this customer's own valid card. */
function readCard(call: SignedInCall, id?: string) {
  const { bank, customer, session, text, say } = call;
  const collection = collectionOf(call, id);
  const chip = takeChip(bank, text('encryptedData'), session.phone);
  if (chip.certCode !== customer.certCode)
    throw no('048', [
      'Thẻ căn cước này không khớp với thông tin của Quý khách tại ngân hàng.',
      'This identity card does not match the details we hold for you.',
    ]);
  mustBeValid(bank, chip);
  collection.chip = chip;
  const [now, next] = [shown(customer, say), shown(chip, say)];
  const keyModifies = Object.keys(next).filter((key) => now[key as keyof typeof now] !== next[key as keyof typeof now]);
  return { id: collection.id, ...next, keyModifies };
}

/** Asked for again, because the first answer was lost, it changes nothing more. */
function confirm(call: SignedInCall) {
  const { customer, rest } = call;
  const collection = collectionOf(call, rest[0]);
  if (!collection.chip) throw no('018', OVER);
  if (collection.isDone) return {};
  collection.isDone = true;
  const { issueDate, certExpires } = collection.chip;
  Object.assign(customer, { issueDate, certExpires, faceRegistered: true, onboardingCollectionStatus: 'COLLECTED' });
  settle(call);
  return {};
}

export const identityAnswers = answers({
  newCustomerInformation: ({ bank, customer }) => {
    const { onboardingCollectionStatus, certExpires, issueDate, fullName, certCode, mobile, email, address } = customer;
    const left = daysLeft(bank, certExpires);
    return {
      onboardingCollectionStatus,
      certExpirationDays: left > NOTICE ? undefined : left,
      certVerificationDate: certExpires,
      certIssuedDate: issueDate,
      cifAcctName: fullName.toUpperCase(),
      certCode,
      mobile,
      email,
      address,
    };
  },
  biometricsCollectionStatus: ({ customer }) => ({ status: customer.onboardingCollectionStatus }),
  biometricsCollection: (call) => (call.rest[1] === 'read-card' ? readCard(call, call.rest[0]) : start(call)),
  biometricsCollectionConfirm: confirm,
});

/** The card that lies before a phone: its owner's, unless somebody else is named, who may be new to the bank. */
export function cardBefore({ bank, text }: Call): Chip {
  const phone = text('deviceId');
  const owner = [...bank.customers.values()].find(({ phones }) => phones.has(phone));
  const holder = text('holder');
  const known = holder === 'newcomer' ? undefined : (bank.customerNamed(holder) ?? owner);
  return cardOf(bank, known ?? NEWCOMER, holder === 'expired');
}

/** Stands for the kit that reads chips, where the phone is a browser. */
export const identityOpenServices = openServices({
  'POST identity/chip': (call) => {
    const { bank, text } = call;
    const encryptedData = randomUUID();
    reads(bank).set(encryptedData, { phone: text('deviceId'), chip: cardBefore(call) });
    return {
      encryptedData,
      requestTimestamp: String(bank.clock.now()),
      requestSession: randomUUID(),
      requestRound: '1',
    };
  },
});
