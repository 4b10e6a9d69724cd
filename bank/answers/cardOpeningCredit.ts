/*
 * Sells credit cards to the bank's staff and keeps what applications for a credit card need as
 * well: the products, the check of where a card is sent, and the making of a card with its own
 * account. A staff order is checked when it is prepared; the card, its account and its fee come
 * into being when it is proved, and the chosen design is put on last. The lists of places narrow
 * from province to district to ward or branch. Pictures of the cards are read from the app's
 * assets.
 */
import { readFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { COLOR_KEY_CARD } from '../../app/core/products';
import { answers, Content, openServices, refuse, type SignedInCall } from '../call';
import type { Card } from '../people';
import {
  branchesIn,
  charge,
  creditConditions,
  DISTRICTS,
  handOver,
  holderOf,
  issue,
  PROVINCES,
  payingAccount,
  prepareOrder,
  provedOrder,
  refuseOrder,
  WARDS,
  within,
} from './cardOpeningDesk';

const MILLION = 1_000_000;

export type CreditProduct = {
  cardCode: string;
  cardName: string;
  /** Path of its picture at the card service. */
  cardImageUrl: string;
  /**
   * Either lines of text or, as with MAFFLUENT1, a JSON list of sections with a title and
   * sometimes points; whatever shows it has to cope with both.
   */
  description: string;
  descriptionEng: string;
  detailUrl: string;
  /**
   * Owed on the card's own account from its issue; at 0 nothing is booked.
   */
  openFee: number;
  annualFee: number;
  /**
   * The smallest limit that can be asked for, itself included.
   */
  limitMin: number;
  scheme: Card['scheme'];
};

export const PRODUCTS: CreditProduct[] = [
  {
    cardCode: 'VTAVRO1',
    cardName: 'Visa Tavro',
    cardImageUrl: '/images/tavroChip',
    description:
      '- Năm màu thẻ để chọn\n- Hoàn tiền 5% cho giao dịch trực tuyến\n- Miễn lãi tới 55 ngày\n- Rút tiền bằng thẻ phi vật lý\n- Trả góp 0% tại hơn 100 đối tác (*)\n(*) Theo danh sách của từng thời kỳ',
    descriptionEng:
      '- Five colours to choose from\n- 5% cash back on online purchases\n- Up to 55 days without interest\n- Cash with the virtual card\n- Instalments at 0% with over 100 partners (*)\n(*) As listed at the time',
    detailUrl: 'https://www.bank.example/cards/tavro',
    openFee: 0,
    annualFee: 299_000,
    limitMin: 10 * MILLION,
    scheme: 'VISA',
  },
  {
    cardCode: 'VTRAVEL1',
    cardName: 'Visa Travel Signature',
    cardImageUrl: '/images/travel',
    description: '- Tích dặm cho mọi chi tiêu\n- Phòng chờ sân bay 4 lần mỗi năm\n- Bảo hiểm du lịch toàn cầu',
    descriptionEng: '- Miles for everything you buy\n- Four lounge visits a year\n- Travel insurance worldwide',
    detailUrl: 'https://www.bank.example/cards/travel',
    openFee: 100_000,
    annualFee: 899_000,
    limitMin: 100 * MILLION,
    scheme: 'VISA',
  },
  {
    cardCode: 'MAFFLUENT1',
    cardName: 'Visa Affluent',
    cardImageUrl: '/images/massAffluent',
    description: JSON.stringify([
      { title: 'Hoàn tiền', des: ['10% cho ăn uống', '5% cho mua sắm'] },
      { title: 'Miễn phí thường niên năm đầu' },
    ]),
    descriptionEng: JSON.stringify([
      { title: 'Cash back', des: ['10% on food and drink', '5% on shopping'] },
      { title: 'No annual fee in the first year' },
    ]),
    detailUrl: 'https://www.bank.example/cards/affluent',
    openFee: 0,
    annualFee: 0,
    limitMin: 20 * MILLION,
    scheme: 'VISA',
  },
  {
    cardCode: 'VONLINE1',
    cardName: 'Visa Online',
    cardImageUrl: '/images/online',
    description: '- Hoàn tiền 3% khi mua sắm trực tuyến\n- Miễn phí phát hành',
    descriptionEng: '- 3% cash back on online purchases\n- No issuing fee',
    detailUrl: 'https://www.bank.example/cards/online',
    openFee: 0,
    annualFee: 199_000,
    limitMin: 10 * MILLION,
    scheme: 'VISA',
  },
];
const STAFF_LIMIT = 200 * MILLION;

/** Branches that can be named beside the sale code of whoever recommended the card. */
export const RECEIVING = [
  { name: 'Chi nhánh Hà Nội', codeInCore: '0011' },
  { name: 'Chi nhánh Đà Nẵng', codeInCore: '0021' },
  { name: 'Chi nhánh Sài Gòn', codeInCore: '0031' },
];

function staffOnly({ customer }: SignedInCall) {
  if (customer.staffCode) return;
  throw refuse(
    400,
    ['Chương trình này dành cho cán bộ nhân viên của ngân hàng', 'This offer is for members of our staff'],
    'CO-002',
  );
}

/**
 * Staff membership is checked first, so anybody else gets CO-002 whatever card they name.
 */
function staffProduct(call: SignedInCall) {
  staffOnly(call);
  const product = PRODUCTS.find(({ cardCode }) => cardCode === call.text('cardCode'));
  if (!product) throw refuseOrder(['Loại thẻ không hợp lệ', 'There is no such card']);
  return product;
}

/** A credit card owes on an account of its own, down to its limit. */
export function issueCredit(call: SignedInCall, product: CreditProduct, limit: number, card: Partial<Card>): Card {
  const { cardCode: productCode, cardName, scheme, openFee } = product;
  // The caller's fields are spread first, so they cannot change the type, name, scheme or product
  // set after them.
  const made = issue(call, { ...card, cardType: 'C', cardName, scheme, productCode });
  // The number is 99 and the last eight digits of the card's id: N0123456789 gives 9923456789. The
  // floor is the limit below zero, so a limit of 120 million lets the balance sink to
  // -120,000,000.
  const { no } = call.bank.ledger.open({
    no: `99${made.cardId.slice(-8)}`,
    kind: 'CC',
    currency: 'VND',
    owner: call.customer.cif,
    alias: cardName,
    floor: -limit,
  });
  // issue has already put this same object among the customer's cards, so the account number
  // reaches the card there.
  made.creditAccount = no;
  // Needs the account to be open. A Travel card thus begins with 100,000 owed, and no other
  // account of the customer is touched.
  charge(call, no, openFee, [`Phi phat hanh ${cardName}`, `Issuing fee ${cardName}`]);
  return made;
}

/** Where plastic goes: to a branch that exists, or by post. Any other card stays with the head office. */
export function checkPlace(place: string, type: Card['type'], byPost = false) {
  // Only the code of a ward counts as a branch: 111 does, while 11 is a district and does not. A
  // virtual card needs exactly HO even if byPost is set; by post, four parts with a comma and a
  // space between them are enough.
  const isBranch = WARDS.some(({ code }) => code === place);
  if (!(type === 'virtual' ? place === 'HO' : byPost ? place.split(', ').length >= 4 : isBranch))
    throw refuseOrder(['Nơi nhận thẻ không hợp lệ', 'The card cannot be sent there'], 'CD-012');
}

function prepareStaffCard(call: SignedInCall) {
  const { text } = call;
  const product = staffProduct(call);
  // Text that is no number gives NaN and an empty one 0, and both are refused below. For VTRAVEL1,
  // 100 and 200 million themselves are still granted.
  const limit = Number(text('currentLimit'));
  if (!Number.isInteger(limit) || limit < product.limitMin || limit > STAFF_LIMIT)
    throw refuseOrder(['Hạn mức không hợp lệ', 'This limit cannot be granted'], 'CD-013');
  const { holder, keepSecret } = holderOf(call);
  // An empty paymentAccount stays empty and is not looked up: the card then has no account to be
  // repaid from.
  const rbsNumber = text('paymentAccount') && payingAccount(call, text('paymentAccount')).no;
  const type = text('cardForm') === 'virtual' ? 'virtual' : 'physical';
  checkPlace(text('address'), type);
  const payment = text('minMaxBilling') === '1' ? 'FULLPAYMENT' : 'MINPAYMENT';
  // Runs when the order is proved. The secret answer waits until then too, so an abandoned order
  // does not replace an earlier answer.
  return prepareOrder(call, () => {
    keepSecret();
    return issueCredit(call, product, limit, { rbsNumber, type, payment, holder });
  });
}

function completeStaffCard(call: SignedInCall) {
  // Looked up before the order is settled, because a proved order is used up: a wrong design must
  // not cost the customer the order.
  const design = Object.values<string>(COLOR_KEY_CARD).find((key) => key === call.text('templateId'));
  if (!design) throw refuseOrder(['Màu thẻ không hợp lệ', 'There is no such design']);
  return handOver(call, Object.assign(provedOrder(call), { image: design }));
}

export const cardOpeningCreditAnswers = answers({
  listCardCredit: (call) => {
    staffOnly(call);
    return { cardInfoList: PRODUCTS, maxLimit: STAFF_LIMIT };
  },
  initCardCredit: (call) => ({
    cardCode: staffProduct(call).cardCode,
    maxLimit: STAFF_LIMIT,
    listBranch: RECEIVING,
    ...creditConditions(call),
  }),
  prepareCardCredit: prepareStaffCard,
  completeCardCredit: completeStaffCard,

  creditCardGetProvince: () => PROVINCES,
  // Places are found by the code of the one around them: city 1 gives districts 11 and 12, and
  // district 11 gives wards 111 to 113.
  creditCardGetDistrict: ({ text }) => within(DISTRICTS, text('cityCode')),
  creditCardGetDistrictForAddress: ({ text }) => within(DISTRICTS, text('provinceId')),
  creditCardGetWards: ({ text }) => within(WARDS, text('districtId')),
  creditCardGetSubbranch: ({ text }) => branchesIn(text('idDistrict')),
});

const ART = resolve(__dirname, '../../app/assets/cards');

/** Pictures of the cards that the bank offers. */
export const cardOpeningServices = openServices({
  'GET card/images/{name}': ({ path }) => {
    const name = path.name ?? '';
    // Letters, digits and underscores only, so no slash or dot can lead the path out of the
    // folder. An empty name fails too.
    if (!/^\w+$/.test(name)) throw refuse(404, ['Không có hình ảnh', 'There is no such picture']);
    return new Content('image/webp', readFileSync(join(ART, `${name}@3x.webp`)));
  },
});
