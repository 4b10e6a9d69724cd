import { randomBytes } from 'node:crypto';
import { COLOR_KEY_CARD } from '../app/core/products';
import type { Bank } from './bank';
import { closeLater, endsAfter, lastStatement, repayCards } from './cardLife';
import { DAY } from './clock';
import { keepTerm } from './deposits';
import type { Report } from './fraudList';
import type { About } from './ledger';
import { bankAt, holderAt } from './otherBanks';
import { rememberRemittances } from './remittances';
import { settings } from './settings';

/** A phone on which the customer has signed in, and what opens the session there. */
export type Phone = {
  activeCode: string;
  /** What the first sign-in still wants; nothing else is open on this phone until then. */
  wantsFace: boolean;
  wantsIdentity: boolean;
  wantsPassword: boolean;
  /** Digest of the PIN as the phone knows it. */
  pin?: string;
  failures: number;
  bio?: { userKey: string; publicKey: string; used: Set<string> };
};

export const isSettled = (phone?: Phone) => !phone?.wantsFace && !phone?.wantsIdentity && !phone?.wantsPassword;

export type SoftToken = {
  secret: string;
  pin: string;
  failures: number;
  /** The phone that holds it, the key that closes what is sent to it, and the PIN closed with it. */
  phone?: string;
  publicKey?: string;
  pinCode?: string;
};

export type Customer = {
  cif: string;
  userName: string;
  fullName: string;
  mobile: string;
  email: string;
  /** National identity number, and from when to when the card holds that the bank knows. */
  certCode: string;
  issueDate: string;
  certExpires: string;
  /** How far the bank has got with the chip of that card and the customer's face. */
  onboardingCollectionStatus: 'NOT_COLLECTED' | 'COLLECTED' | 'PENDING_CORVANE' | 'FAILED' | 'FAILED_REDO';
  birthday: string;
  gender: 'M' | 'F';
  address: string;
  password: string;
  passwordFailures: number;
  /** 0 until the first password was changed. */
  loginCount: number;
  /** Has only just become a customer: there is nothing yet that they did before. */
  isNew?: boolean;
  /** Has to choose a new password at the next sign-in on a new phone. */
  isPwdExpired: boolean;
  /** What a first sign-in on a phone asks for beside the SMS code. */
  firstLoginSteps: ('IDENTITY' | 'FACE_AUTHEN')[];
  securityTypeMB: 'SM' | 'SO' | 'FP';
  /** Agreed to the use of personal data. */
  consent: boolean;
  faceRegistered: boolean;
  /** Opened the account from afar; the bank has yet to see the customer's face beside the papers. */
  isEkyc?: boolean;
  /** May look at the money but not move it. */
  looksOnly?: boolean;
  /** Others have reported this customer: whoever sends money there is warned, or stopped. */
  reported?: Report;
  staffCode?: string;
  /** Names the photo that the customer has chosen. */
  profilePicture?: string;
  english: boolean;
  /** Phones that were activated, by device id. */
  phones: Map<string, Phone>;
  softToken?: SoftToken;
  /** The phone that signs transactions after a fingerprint or face, and the public half of its key. */
  fingerKey?: { phone: string; publicKey: string };
  cards: Card[];
};

export type Card = {
  cardId: string;
  cardNo: string;
  cardName: string;
  /** The name on it, where that is not the customer's as the bank writes it. */
  holder?: string;
  cardType: 'C' | 'D';
  /** Of its line; the app draws the card by it. */
  productCode: string;
  scheme: 'NAPAS' | 'VISA' | 'MASTER';
  /** Design of a line that comes in several colours. */
  image?: string;
  contractNumber: string;
  /** The account that pays, and for a credit card the one that owes. */
  rbsNumber: string;
  creditAccount?: string;
  status: 'ACTIVE' | 'LOCKED' | 'INACTIVE' | 'LOST' | 'OVERDUE' | 'CLOSED';
  type: 'physical' | 'virtual';
  /** As printed on it. */
  cardExpiredDate: string;
  cardDateOpen: string;
  /** How much of a credit card's debt its account pays by itself. */
  payment?: 'MINPAYMENT' | 'FULLPAYMENT';
  /** Sealed. */
  pin?: string;
};

function hasCheckDigit(number: string) {
  const sum = Array.from(number, Number).reduceRight((total, digit, index) => {
    const value = (number.length - index) % 2 ? digit : digit * 2;
    return total + (value > 9 ? value - 9 : value);
  }, 0);
  return sum % 10 === 0;
}
/** A card number as the card schemes make them: the digit at "?" is the one that makes its check digit right. */
export const cardNumber = (pattern: string) =>
  Array.from({ length: 10 }, (_, digit) => pattern.replace('?', String(digit))).find(hasCheckDigit)!;

const CREDIT_LINES = [
  { cardName: 'World Elite', productCode: 'MCWELITE1', scheme: 'MASTER', prefix: '524394' },
  { cardName: 'Visa Travel', productCode: 'VTRAVEL1', scheme: 'VISA', prefix: '436438' },
  { cardName: 'Visa Tavro', productCode: 'VTAVRO1', scheme: 'VISA', prefix: '436438', image: COLOR_KEY_CARD.PINK },
  { cardName: 'Visa Dining', productCode: 'VDINING1', scheme: 'VISA', prefix: '436438' },
] as const;

/** Ordinary, paid into bit by bit, and taken out bit by bit. */
const ONLINE_SAVINGS = ['FS', 'FSOV', 'FSPW'];

/** Have a card without plastic, with which ATMs pay out by QR code. */
const CARDLESS = ['minhquan', 'duclong'];

type Person = Pick<Customer, 'userName' | 'fullName' | 'securityTypeMB' | 'gender' | 'birthday'> &
  Partial<Customer> & { about: string };

/** Whom one can sign in as. All share the machine's demonstration password. */
export const PEOPLE: Person[] = [
  {
    userName: 'thuha',
    fullName: 'Nguyễn Thu Hà',
    securityTypeMB: 'SM',
    gender: 'F',
    birthday: '1991-04-12',
    about: 'codes by SMS',
  },
  {
    userName: 'minhquan',
    fullName: 'Trần Minh Quân',
    securityTypeMB: 'SO',
    gender: 'M',
    birthday: '1988-09-30',
    about: 'soft token',
  },
  {
    userName: 'ngocanh',
    fullName: 'Lê Ngọc Anh',
    securityTypeMB: 'FP',
    gender: 'F',
    birthday: '1995-01-25',
    about: 'fingerprint or face, once it is set up on the phone',
  },
  {
    userName: 'duclong',
    fullName: 'Phạm Đức Long',
    securityTypeMB: 'SM',
    gender: 'M',
    birthday: '1979-12-05',
    about: '10,000 transactions',
  },
  {
    userName: 'khanhlinh',
    fullName: 'Võ Khánh Linh',
    securityTypeMB: 'SM',
    gender: 'F',
    birthday: '2003-07-19',
    loginCount: 0,
    isEkyc: true,
    isNew: true,
    about: 'newcomer, has to change the first password',
  },
  {
    userName: 'hoainam',
    fullName: 'Đặng Hoài Nam',
    securityTypeMB: 'SM',
    gender: 'M',
    birthday: '1985-03-08',
    staffCode: 'NV00682',
    about: 'bank staff',
  },
  {
    userName: 'thanhmai',
    fullName: 'Hoàng Thanh Mai',
    securityTypeMB: 'SO',
    gender: 'F',
    birthday: '1976-10-21',
    about: 'soft token; a son studies abroad',
  },
];

/** The bank's first day: everybody has an account, and every dong in it came from somewhere. */
export function moveIn(bank: Bank) {
  const { ledger, clock } = bank;
  const now = clock.now();
  PEOPLE.forEach(({ about: _, ...person }, index) => {
    const n = index + 1;
    const cif = `0100${String(n).padStart(4, '0')}`;
    const customer: Customer = {
      cif,
      mobile: `09123456${String(n).padStart(2, '0')}`,
      email: `${person.userName}@example.com`,
      certCode: `0${person.birthday.slice(2, 4)}1${person.birthday.slice(2, 4)}00${String(n).padStart(4, '0')}`,
      issueDate: '2021-06-15',
      certExpires: '2036-06-15',
      onboardingCollectionStatus: 'COLLECTED',
      address: `${12 * n} Lý Thường Kiệt, Hoàn Kiếm, Hà Nội`,
      password: bank.seal(settings.password),
      passwordFailures: 0,
      loginCount: 12,
      isPwdExpired: false,
      firstLoginSteps: [],
      consent: true,
      faceRegistered: true,
      english: false,
      phones: new Map(),
      cards: [],
      ...person,
    };
    if (person.securityTypeMB === 'SO')
      customer.softToken = { secret: randomBytes(20).toString('hex'), pin: bank.seal(settings.pin), failures: 0 };
    bank.customers.set(cif, customer);

    const account = (tail: string) => `10${String(n).padStart(2, '0')}88${tail}`;
    const pay = (no: string, units: number, remark: About['remark'], at: number) => {
      const { currency } = ledger.find(no)!;
      const from = { no: '', name: 'CONG TY CP HOA SEN', bank: 'NH Song Lam' };
      const to = { no, name: customer.fullName };
      ledger.book(
        [
          [ledger.own('banks', currency), -units],
          [no, units],
        ],
        { remark, at, from, to, service: 'Y', channel: 'IBS' },
      );
    };

    const main = account('6601');
    const opened = now - 900 * DAY;
    ledger.open({
      no: main,
      kind: 'CA',
      currency: 'VND',
      owner: cif,
      alias: 'Tài khoản thanh toán',
      opened,
      facts: { isMaster: 'Y' },
    });
    // Covers the purchases before the first salary: no balance was ever below zero.
    pay(main, 2_350_000, ['Nop tien mo tai khoan', 'First deposit'], opened);
    pay(main, 184_500_000, 'Luong thang', now - 20 * DAY);
    ledger.book(
      [
        [main, -350_000],
        [ledger.own('banks'), 350_000],
      ],
      {
        remark: 'Mung sinh nhat chau',
        at: now - 6 * DAY,
        service: 'Y',
        from: { no: main, name: customer.fullName },
        to: FAMILY,
      },
    );
    if (person.isNew) return;

    const second = account('6602');
    const dollars = `10031${String(n).padStart(2, '0')}603`;
    ledger.open({ no: second, kind: 'SA', currency: 'VND', owner: cif, alias: 'Chi tiêu gia đình', opened });
    ledger.open({ no: dollars, kind: 'CA', currency: 'USD', owner: cif, alias: 'Tài khoản ngoại tệ', opened });
    pay(second, 12_350_000, 'Chuyen khoan tiet kiem gia dinh', now - 12 * DAY);
    pay(dollars, 1_250_75, 'Overseas salary', now - 9 * DAY);

    const loan = account('7701');
    const granted = 600_000_000;
    ledger.open({
      no: loan,
      kind: 'LN',
      currency: 'VND',
      owner: cif,
      alias: 'Vay mua nhà',
      opened,
      floor: -granted,
      facts: { originalBalance: granted, interestRate: 0.085, months: 180 },
    });
    ledger.book(
      [
        [loan, -granted],
        [ledger.own('houses'), granted],
      ],
      { remark: ['Giai ngan khoan vay', 'Loan paid out'], at: opened, channel: 'BRN' },
    );
    ledger.book(
      [
        [ledger.own('houses'), -88_000_000],
        [loan, 88_000_000],
      ],
      { remark: ['Tra no goc', 'Loan repayment'], at: now - 30 * DAY, channel: 'BRN' },
    );

    const deposits = [
      { tail: '8801', units: 100_000_000, months: 6, rate: 0.052, alias: 'Tiết kiệm du lịch', online: true },
      { tail: '8802', units: 250_000_000, months: 12, rate: 0.058, alias: 'Tiết kiệm tại quầy', online: false },
    ];
    for (const { tail, units, months, rate, alias, online } of deposits) {
      const no = account(tail);
      const since = now - 45 * DAY;
      const category = online ? ONLINE_SAVINGS[index % ONLINE_SAVINGS.length]! : 'TQ';
      const facts = { category, months, interestRate: rate, online, payTo: main };
      ledger.open({ no, kind: 'FD', currency: 'VND', owner: cif, alias, opened: since, facts });
      pay(no, units, ['Mo tai khoan tiet kiem', 'Savings account opened'], since);
      keepTerm(bank, ledger.find(no)!);
    }

    const credit = account('9901');
    ledger.open({
      no: credit,
      kind: 'CC',
      currency: 'VND',
      owner: cif,
      alias: 'Thẻ tín dụng',
      opened,
      floor: -50_000_000,
    });
    ledger.book(
      [
        [credit, -3_240_000],
        [ledger.own('shops'), 3_240_000],
      ],
      // Stands on the last statement, whatever day it is.
      { remark: 'SIEU THI HOA MAI', at: Math.min(now - 4 * DAY, lastStatement(now) - DAY) },
    );
    const cardExpiredDate = endsAfter(3, now);
    const card = { status: 'ACTIVE', type: 'physical', cardExpiredDate, cardDateOpen: '2024-12-02' } as const;
    const { prefix, ...line } = CREDIT_LINES[index % CREDIT_LINES.length]!;
    customer.cards.push(
      {
        ...card,
        cardId: `D${cif}`,
        cardNo: cardNumber(`970400${String(n).padStart(2, '0')}000?1234`),
        cardName: 'Thẻ ghi nợ nội địa',
        cardType: 'D',
        productCode: 'NAPAS1',
        scheme: 'NAPAS',
        contractNumber: `DC${cif}`,
        rbsNumber: main,
      },
      {
        ...card,
        cardId: `C${cif}`,
        ...line,
        cardNo: cardNumber(`${prefix}${String(n).padStart(2, '0')}000?5678`),
        cardType: 'C',
        contractNumber: `CC${cif}`,
        rbsNumber: main,
        creditAccount: credit,
      },
    );
    if (CARDLESS.includes(person.userName))
      customer.cards.push({
        ...card,
        type: 'virtual',
        cardId: `V${cif}`,
        cardNo: cardNumber(`970400${String(n).padStart(2, '0')}000?9012`),
        cardName: 'Thẻ ghi nợ phi vật lý',
        cardType: 'D',
        productCode: 'CARD_DUVA_VCCS',
        scheme: 'NAPAS',
        contractNumber: `VC${cif}`,
        rbsNumber: main,
      });

    for (const card of customer.cards) closeLater(bank, card);

    const days = person.userName === 'duclong' ? 10_000 : 40;
    everydayLife(bank, customer, main, days);
    if (person.userName === 'thanhmai') rememberRemittances(bank, customer, ledger.find(main)!);
  });
  for (const { bookings } of ledger.all()) bookings.sort((a, b) => a.at - b.at);
  repayCards(bank);
}

const SHOPS = [
  'SIEU THI HOA MAI',
  'CA PHE PHO CO',
  'NHA SACH TRI THUC',
  'TAXI BON MUA',
  'NHA THUOC AN TAM',
  'BUN CHA HANG THAN',
];
const FAMILY = { no: '190310135', name: holderAt('203', '190310135'), bank: bankAt('203').bankName };

/** Three purchases, then the family pays its share: always the same, so that two runs show the same history. */
function everydayLife({ ledger, clock }: Bank, { fullName }: Customer, no: string, count: number) {
  const first = clock.now() - 89 * DAY;
  const me = { no, name: fullName };
  let spent = 0;
  for (let index = 0; index < count; index++) {
    const at = Math.round(first + ((index + 1) / (count + 1)) * 88 * DAY);
    if (index % 4 === 3) {
      ledger.book(
        [
          [no, spent],
          [ledger.own('banks'), -spent],
        ],
        { remark: 'Gop tien sinh hoat', at, service: 'Y', from: FAMILY, to: me },
      );
      spent = 0;
      continue;
    }
    const name = SHOPS[index % SHOPS.length]!;
    const units = 20_000 + ((index * 7_919) % 480) * 1_000;
    const to = { no: `2011${10_000 + (index % 97)}`, name, bank: 'NH Song Lam' };
    ledger.book(
      [
        [no, -units],
        [ledger.own('shops'), units],
      ],
      { remark: [`Thanh toan ${name}`, `Payment ${name}`], at, from: me, to, channel: 'POS' },
    );
    spent += units;
  }
}
