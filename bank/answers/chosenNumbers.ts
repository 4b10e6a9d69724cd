/*
 * Sells accounts whose last digits the customer picks, and serves the bank's public web pages. A
 * search builds free numbers with their prices and remembers them for that customer; checking and
 * ordering accept only numbers remembered there. Ordering prepares a verification whose step
 * charges fee and tax, opens the account and notes the booking's serial number. With that number
 * the customer can afterwards name the staff member who advised them. The web pages share one
 * bilingual layout and take the packages from the same table as the order form.
 */
import { readFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { mayOpenLuckyNumber } from '../../app/features/accounts/holdings';
import type { Bank } from '../bank';
import { answers, books, Content, openServices, Reply, refuse, type SignedInCall, type Words } from '../call';
import { available, NO_MONEY } from '../ledger';
import type { Customer } from '../people';
import { stepsFor } from '../verification';
import { accountRecord } from './accounts';

/**
 * In PRICES the amount is for one digit; in what numbersWith returns it is the price of the whole
 * number.
 */
type Offer = {
  /** Before the discount, in dong. */
  amount: number;
  /** Discount in per cent. */
  rate?: number;
};

/**
 * In per cent, charged on the fee after the discount.
 */
const VAT = 10;
/** What a number costs for each digit beyond the second that the customer chose. */
const PRICES: Offer[] = [
  { amount: 2_000_000, rate: 20 },
  { amount: 1_000_000 },
  { amount: 20_000_000 },
  { amount: 500_000 },
  { amount: 5_000_000, rate: 10 },
  { amount: 800_000 },
];
/** Between the branch and the chosen digits. */
const MIDDLES = ['6868', '1368', '8686', '2468', '7979', '3579', '3939', '5678', '6688', '1102'];

/**
 * The points are cut at each plus sign to make the rows of the package's page, so both languages
 * need the same number of points in the same order. The page field is the last part of that page's
 * address.
 */
const PACKAGES: { code: string; name: Words; points: Words; page: string }[] = [
  {
    code: 'TKSD01',
    name: ['Gói Tài lộc', 'Prosperity package'],
    points: [
      'Miễn phí chuyển tiền trên ứng dụng + Miễn phí duy trì tài khoản + Tặng thẻ ghi nợ quốc tế',
      'Free transfers in the app + No account fee + An international debit card as a present',
    ],
    page: 'goi-tai-loc',
  },
  {
    code: 'TKSD02',
    name: ['Gói Tiêu chuẩn', 'Standard package'],
    points: [
      'Miễn phí chuyển tiền trên ứng dụng + Số dư tối thiểu 50,000 VND',
      'Free transfers in the app + A minimum balance of 50,000 VND',
    ],
    page: 'goi-tieu-chuan',
  },
];

const KINDS: { name: Words; about: Words }[] = [
  {
    name: ['Tài khoản lộc phát', 'Fortune numbers'],
    about: [
      'Dãy số kết thúc bằng 68, 86 hoặc 888, mang ý nghĩa phát tài phát lộc. Phù hợp với khách hàng kinh doanh, buôn bán.',
      'Numbers that end in 68, 86 or 888 and stand for wealth. A favourite with people in business.',
    ],
  },
  {
    name: ['Tài khoản ngày sinh', 'Birthday numbers'],
    about: [
      'Chọn ngày, tháng, năm sinh của Quý khách hoặc người thân làm số tài khoản để dễ nhớ và dễ chia sẻ.',
      'Your own birthday or that of somebody dear to you: easy to remember and to share.',
    ],
  },
  {
    name: ['Tài khoản tam hoa, tứ quý', 'Repeated digits'],
    about: [
      'Ba hoặc bốn chữ số giống nhau liên tiếp, thể hiện sự bền vững và may mắn.',
      'Three or four equal digits in a row, for luck that lasts.',
    ],
  },
];

/** The numbers that each customer was shown, with their prices, and the openings that can still name who advised them. */
const offered = books(() => new Map<string, Map<string, Offer>>());
/**
 * Keyed by the serial number of the fee booking, which the app sends back as tranSn.
 */
const openings = books(() => new Map<string, { cif: string; saleCode?: string }>());

/**
 * The first three characters of the customer's first account number, or 100 for a customer without
 * accounts.
 */
const branchOf = ({ bank, customer }: SignedInCall) => bank.ledger.ownedBy(customer.cif)[0]?.no.slice(0, 3) ?? '100';

/**
 * The address ends in the package's page, which the last service in siteOpenServices looks up.
 */
const packages = ({ say, address }: SignedInCall) =>
  PACKAGES.map(({ code, name, points, page }) => ({
    productAccount: code,
    productName: say(name),
    description: say(points),
    urlProduct: `${address}/ZIVAVODiraza/vi/ca-nhan/${page}`,
  }));

/**
 * Shortens each middle so that middle and digits fill seven places after the branch: branch 100
 * and digits 6789 give 1006866789 from the middle 6868. Shortened middles can coincide, and the
 * set drops the repeats; six chosen digits leave one place and only seven different middles.
 */
function numbersWith(bank: Bank, branch: string, digits: string) {
  const middles = new Set(MIDDLES.map((middle) => middle.slice(0, 7 - digits.length)));
  return [...middles]
    .map((middle, index): [string, Offer] => {
      // Prices go round in turn, so the seventh middle has the first price again. They are given
      // out before taken numbers are filtered away, so a number keeps its price when a neighbour
      // is sold. Four digits at the first price cost 2,000,000 × 2 = 4,000,000, before the 20 per
      // cent discount.
      const { amount, rate } = PRICES[index % PRICES.length]!;
      return [branch + middle + digits, { amount: amount * (digits.length - 2), rate }];
    })
    .filter(([no]) => !bank.ledger.find(no));
}

const kindsOf = ({ say }: Pick<SignedInCall, 'say'>) =>
  KINDS.map(({ name, about }) => ({ accountName: say(name), description: say(about) }));

/** The same for newcomers, whose opening remembers itself what it was offered. */
export const offersOf = {
  kinds: kindsOf,
  // Unlike search, this answers bad digits, a bad branch or digits that are all zero with an empty
  // list instead of a refusal.
  numbers: (bank: Bank, branch: string, digits: string) =>
    /^\d{3,6}$/.test(digits) && /^\d{3}$/.test(branch) && Number(digits)
      ? numbersWith(bank, branch, digits).map(([accountNumber, offer]) => ({ accountNumber, ...offer }))
      : [],
};

function search(call: SignedInCall) {
  const { bank, customer, text } = call;
  const digits = text('lastNumber');
  // numbersWith relies on this range: fewer than three digits would bring the price to zero or
  // below, and seven would leave no place for a middle.
  if (!/^\d{3,6}$/.test(digits))
    throw refuse(400, ['Vui lòng chọn từ 3 đến 6 số', 'Please choose 3 to 6 digits'], 'CN-001');
  const about = { listProduct: packages(call), vat: `${VAT}%` };
  // Such numbers are the bank's own.
  if (!Number(digits)) return about;

  const offers = numbersWith(bank, branchOf(call), digits);
  // Adds to what earlier searches showed, so those numbers can still be ordered. If the same
  // number turns up again, the latest price counts: 1006866789 costs 4,000,000 when found through
  // 6789 and 8,000,000 through 866789, both before discount.
  offered(bank).set(customer.cif, new Map([...(offered(bank).get(customer.cif) ?? []), ...offers]));
  return { ...about, listAcctChoose: offers.map(([accountNumber, offer]) => ({ accountNumber, ...offer })) };
}

/** A number that this customer was offered and that nobody has taken since. */
function offerOf({ bank, customer, text }: SignedInCall): Offer & { no: string } {
  const no = text('accountChoose');
  // The price comes from what the bank remembered for this customer, so the request only has to
  // name the number.
  const offer = offered(bank).get(customer.cif)?.get(no);
  // Being offered a number does not reserve it; another customer may have opened it in the
  // meantime.
  if (offer && !bank.ledger.find(no)) return { no, ...offer };
  throw refuse(
    400,
    [
      'Số tài khoản này không còn. Vui lòng chọn số khác.',
      'This number is no longer available. Please choose another.',
    ],
    'CN-002',
  );
}

export function hasRoom({ bank, customer }: SignedInCall) {
  // Only CA and SA accounts are handed to the rule, which is the app's own function, so phone and
  // bank judge by the same one.
  const held = bank.ledger.ownedBy(customer.cif).filter(({ kind }) => kind === 'CA' || kind === 'SA');
  return mayOpenLuckyNumber(held.map(({ no }) => ({ acctNo: no })));
}

/**
 * The throwing form of hasRoom, for steps that must not go on without room.
 */
export function needsRoom(call: SignedInCall) {
  if (!hasRoom(call))
    throw refuse(
      400,
      ['Quý khách đã mở đủ số lượng tài khoản theo quy định', 'You have as many accounts as one customer may have'],
      'AC-027',
    );
}

/**
 * Checks everything and works out the price now, but moves no money: the closure open does that
 * when the verification is settled.
 */
function prepare(call: SignedInCall) {
  const { bank, customer, text } = call;
  const { no, amount, rate = 0 } = offerOf(call);
  const chosen = PACKAGES.find(({ code }) => code === text('productAccount'));
  if (!chosen) throw refuse(400, ['Gói sản phẩm không hợp lệ', 'This package is not offered'], 'CN-003');
  needsRoom(call);
  const from = bank.payingAccountOf(customer, text('rolloutAcctNo'));
  // With an amount of 4,000,000 and a rate of 20 the fee is 3,200,000 and the tax 320,000, so
  // 3,520,000 must be available. Both are rounded to whole dong.
  const fee = Math.round(((100 - rate) / 100) * amount);
  const tax = Math.round((fee * VAT) / 100);
  // An account in another currency gets the same refusal as one with too little money.
  if (from.currency !== 'VND' || available(from) < fee + tax) throw refuse(400, NO_MONEY, 'LG-003');

  const open = () => {
    // Both checks run again because the number may be gone or the last free place used since
    // prepare. The result is dropped: fee and tax stay as they were worked out above.
    offerOf(call);
    needsRoom(call);
    // The legs add up to zero, as in -3,520,000 + 3,200,000 + 320,000. The charge comes before the
    // opening, so if it throws no account is opened.
    const { sn } = bank.ledger.book(
      [
        [from.no, -fee - tax],
        [bank.ledger.own('fees'), fee],
        [bank.ledger.own('tax'), tax],
      ],
      {
        remark: [`Phi mo tai khoan so dep ${no}`, `Fee for lucky number ${no}`],
        from: { no: from.no, name: customer.fullName },
      },
    );
    const alias = call.say(['Tài khoản số đẹp', 'Lucky-number account']);
    bank.ledger.open({ no, kind: 'CA', currency: 'VND', owner: customer.cif, alias, facts: { package: chosen.code } });
    // Ties the booking to its customer, which getCustomerInforSaleCode checks before it accepts a
    // staff code.
    openings(bank).set(sn, { cif: customer.cif });
    return { tranSn: sn };
  };
  // The purpose text must match the one that accountBTComplete settles.
  const verification = bank.verifications.prepare(customer, 'chosen number', stepsFor(customer), open);
  return new Reply({ status: 202, data: bank.verifications.challenge(verification) });
}

/**
 * Staff are found among the bank's customers, by the staffCode on their record.
 */
const isStaff = (customers: Iterable<Customer>, code: string) =>
  [...customers].some(({ staffCode }) => staffCode === code);

export const chosenNumbersAnswers = answers({
  getAccountBTInitInfo: (call) => ({ productDes: kindsOf(call) }),
  // Each entry carries the same branchNo, taken from the customer's first account and not from the
  // account listed.
  getListAccPerfect: (call) =>
    call.bank.ledger
      .ownedBy(call.customer.cif)
      .filter(({ kind }) => kind === 'CA')
      .map((account) => ({ ...accountRecord(account, call.customer), branchNo: branchOf(call) })),
  getAccountBTListInfo: search,
  // The check is in the call: offerOf throws unless this customer was offered the number and it is
  // still free.
  checkAccountBTListInfo: (call) => {
    offerOf(call);
    return { status: 200 };
  },
  accountBTPrepare: prepare,
  accountBTComplete: ({ bank, customer, text }) =>
    new Reply({
      status: 202,
      data: bank.verifications.settle(
        'chosen number',
        bank.verifications.find(text('tokenTransaction'), customer),
        text('otpInput'),
      ),
    }),
  getCustomerInforSaleCode: ({ bank, customer, text }) => {
    const opening = openings(bank).get(text('tranSn'));
    const saleCode = text('saleCode').trim();
    // An unknown tranSn has no cif and fails the first comparison, just like another customer's. A
    // blank code is accepted and means that nobody is named.
    if (opening?.cif !== customer.cif || (saleCode && !isStaff(bank.customers.values(), saleCode)))
      throw refuse(400, ['Mã CBNV không đúng', 'There is no staff member with this code'], 'CN-005');
    // A later call replaces the code given before.
    opening.saleCode = saleCode;
    return { tranSn: text('tranSn') };
  },
});

/**
 * Read once when the module loads, so a missing font stops the import. As base64 it travels inside
 * the page, which then needs no second request.
 */
const FACE = readFileSync(resolve(__dirname, '../../app/assets/fonts/OpenSans-Regular.ttf'), 'base64');
export const FREE: Words = ['Miễn phí', 'Free'];
/**
 * For values that read alike in both languages.
 */
const SAME = (text: string): Words => [text, text];

/** Its address says nothing of the reader: Vietnamese first, English below. */
export function page(title: Words, rows: readonly (readonly [name: Words, value: Words])[]) {
  // Place 0 is Vietnamese and 1 is English, the order of every Words pair here. HTML allows a cell
  // or row to go without its end tag, as the next one or the end of the table closes it.
  const part = (lang: string, place: 0 | 1) =>
    `<section lang="${lang}"><h1>${title[place]}</h1><table>${rows
      .map(([name, value]) => `<tr><td>${name[place]}<td>${value[place]}`)
      .join('')}</table></section>`;
  return new Content(
    'text/html; charset=utf-8',
    `<!doctype html><html lang="vi"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${title[0]}</title><style>@font-face{font-family:Page;src:url(data:font/ttf;base64,${FACE})}
body{font:16px Page,sans-serif;margin:1.5em;color:#333}h1{font-size:1.3em;color:#FB6719}section+section{margin-top:2.5em}
td{padding:.6em .4em;border-bottom:1px solid #E4E5EB}td+td{text-align:right;font-weight:600}table{width:100%}</style>
${part('vi', 0)}${part('en', 1)}`,
  );
}

/** Pages of the bank's public site that the app shows. */
export const siteOpenServices = openServices({
  'GET vi/ca-nhan/bieu-mau-bieu-phi': () =>
    page(
      ['Biểu mẫu và biểu phí', 'Forms and fees'],
      [
        [['Mở tài khoản thanh toán', 'Opening a payment account'], FREE],
        [
          ['Mở tài khoản số đẹp', 'Opening a lucky-number account'],
          ['Theo số đã chọn', 'Depends on the number'],
        ],
        [['Thuế giá trị gia tăng', 'VAT'], SAME(`${VAT}%`)],
        [['Đóng tài khoản trong 12 tháng đầu', 'Closing an account within 12 months'], SAME('50,000 VND')],
      ],
    ),
  'GET vi/ca-nhan/vay-nhanh': () =>
    page(
      ['Vay nhanh Dravo', 'Dravo quick loans'],
      [
        [
          ['Hạn mức', 'Amount'],
          ['Đến 100,000,000 VND', 'Up to 100,000,000 VND'],
        ],
        [
          ['Thời hạn', 'Term'],
          ['3 – 36 tháng', '3 – 36 months'],
        ],
        [
          ['Giấy tờ', 'Documents'],
          ['Căn cước công dân', 'Identity card'],
        ],
      ],
    ),
  'GET vi/ca-nhan/dung-the-an-toan': () =>
    page(
      ['Dùng thẻ an toàn', 'Using your card safely'],
      [
        [
          ['Số thẻ, CVV, mã xác thực', 'Card number, CVV, codes'],
          ['Không đưa cho ai', 'Never share them'],
        ],
        [
          ['Mã PIN', 'PIN'],
          ['Che tay khi nhập', 'Cover your hand'],
        ],
        [
          ['Thẻ bị mất', 'Lost card'],
          ['Khoá ngay trên ứng dụng', 'Lock it in the app at once'],
        ],
      ],
    ),
  'GET vi/ca-nhan/doi-diem': () =>
    page(
      ['Đổi điểm lấy quà', 'Gifts for your points'],
      [
        [['Phiếu ăn uống', 'Meal vouchers'], SAME('✓')],
        [['Phiếu mua sắm', 'Shopping vouchers'], SAME('✓')],
        [['Dặm bay', 'Air miles'], SAME('✓')],
        [
          ['Nơi nhận quà', 'Where to collect them'],
          ['Chi nhánh gần nhất', 'Your nearest branch'],
        ],
      ],
    ),
  'GET vi/ca-nhan/{name}': ({ path }) => {
    const found = PACKAGES.find((one) => one.page === path.name);
    if (!found) throw refuse(404, ['Không tìm thấy trang', 'There is no such page']);
    // Gives one list of points for each language, which are then paired by position. TKSD02 yields
    // two rows, the first joining the Vietnamese wording with "Free transfers in the app".
    const [points, inEnglish] = found.points.map((text) => text.split('+').map((point) => point.trim()));
    return page(
      found.name,
      points!.map((point, place) => [[point, inEnglish![place]!], SAME('✓')]),
    );
  },
});
