/*
 * Opens debit cards and shows what they cost. An order is prepared from a paying account, a
 * product and the holder's details; once it is proved, the fee is taken and the card issued. The
 * answers that come before tell the phone what to show, or refuse early what the order would be
 * refused for as well. The public pages read their fees from the same product list as the orders.
 */
import { answers, Content, openServices, refuse, type SignedInCall, type Words } from '../call';
import { pdfOf } from '../pdf';
import { accountRecord } from './accounts';
import {
  charge,
  checkFee,
  completeOrder,
  hasSecret,
  holderOf,
  issue,
  payingAccount,
  prepareOrder,
  refuseOrder,
} from './cardOpeningDesk';
import { cardNameFor } from './cards';
import { FREE, page } from './chosenNumbers';

/**
 * The first text of a group becomes its title and the others its points: ['A', 'b', 'c'] is
 * written as a section with title A and des b and c.
 */
const sections = (...list: [title: string, ...des: string[]][]) =>
  JSON.stringify(list.map(([title, ...des]) => ({ title, des })));

/**
 * supplier differs from product to product and goes into the remark of the fee; scheme is shared
 * by two of them and picks the first digits of the card number. as const keeps the schemes as
 * exact words, which issue asks for.
 */
const PRODUCTS = [
  {
    supplier: 'VISA',
    scheme: 'VISA',
    cardCode: 'VDEBIT1',
    cardName: 'Visa Debit',
    description: '- Thanh toán toàn cầu\n- Chạm để thanh toán\n- Quản lý hạn mức ngay trên ứng dụng',
    descriptionEng: '- Pays everywhere in the world\n- Contactless\n- You set its limits in the app',
    openFee: 0,
    annualFee: 100_000,
  },
  {
    supplier: 'MASTER',
    scheme: 'MASTER',
    cardCode: 'MDEBIT1',
    cardName: 'Mastercard Debit',
    description:
      '- Hoàn tiền 1% khi mua sắm trực tuyến\n- Thanh toán toàn cầu\n- Bảo hiểm du lịch tới 500 triệu VND (*)\n- Ưu đãi tại hơn 200 nhà hàng và khách sạn\n- Miễn phí rút tiền tại ATM của QZB\n(*) Áp dụng khi mua vé bằng thẻ',
    descriptionEng:
      '- 1% cash back on online purchases\n- Pays everywhere in the world\n- Travel insurance up to VND 500 million (*)\n- Offers at more than 200 restaurants and hotels\n- Free cash at QZB ATMs\n(*) For tickets that were paid with the card',
    openFee: 50_000,
    annualFee: 100_000,
  },
  {
    supplier: 'MASTER PEXARO',
    scheme: 'MASTER',
    cardCode: 'MCPEXARO1',
    cardName: 'Mastercard Pexaro',
    description: sections(
      ['<b>Chi tiêu</b>', 'Hoàn tiền tới 5% cho ăn uống', 'Miễn phí giao dịch ngoại tệ'],
      ['<b>Du lịch</b>', 'Phòng chờ sân bay 2 lần mỗi năm'],
    ),
    descriptionEng: sections(
      ['<b>Spending</b>', 'Up to 5% cash back on food and drink', 'No fee for foreign currencies'],
      ['<b>Travel</b>', 'Two visits to airport lounges a year'],
    ),
    openFee: 0,
    annualFee: 300_000,
    annualFeeUrl: 'https://www.bank.example/fees/pexaro',
  },
  {
    supplier: 'NAPAS',
    scheme: 'NAPAS',
    cardCode: 'CARD_DUVA_VCCS',
    cardName: 'Thẻ ghi nợ phi vật lý',
    description: '• Rút tiền bằng mã QR tại mọi ATM trong nước\n• Thanh toán trực tuyến bằng số thẻ',
    descriptionEng: '• Cash by QR code at every ATM in the country\n• Online payments with the card number',
    openFee: 0,
    annualFee: 0,
  },
] as const;

const MOST_INTERNATIONAL = 3;

/** Cards that were opened from afar are few, so that nobody gathers them. */
function mayOpen({ customer }: SignedInCall) {
  // Cards that are not activated yet count as well; lost, physical, credit and NAPAS cards do not.
  // The new card is not among them at this point, so with two held a third can be opened, and with
  // three no more.
  const held = customer.cards.filter(
    ({ cardType, scheme, type, status }) =>
      cardType === 'D' && scheme !== 'NAPAS' && type === 'virtual' && status !== 'LOST',
  );
  if (held.length >= MOST_INTERNATIONAL)
    throw refuseOrder(
      [
        `Quý khách đã có ${MOST_INTERNATIONAL} thẻ ghi nợ quốc tế phi vật lý`,
        `You already have ${MOST_INTERNATIONAL} virtual international debit cards`,
      ],
      'CD-011',
    );
}

function productOf({ text }: SignedInCall) {
  const product = PRODUCTS.find(({ cardCode }) => cardCode === text('cardCode'));
  if (!product) throw refuseOrder(['Loại thẻ không hợp lệ', 'There is no such card']);
  return product;
}

/**
 * Refuses what it can before the customer is asked for a code. Money, secret answer and card are
 * touched only in the function handed to prepareOrder.
 */
function prepare(call: SignedInCall) {
  const account = payingAccount(call, call.text('paymentAccount'));
  const { cardCode: productCode, cardName, scheme, openFee, supplier } = productOf(call);
  // The NAPAS card is exempt, so it can still be opened beside three international ones.
  if (scheme !== 'NAPAS') mayOpen(call);
  const { holder, keepSecret } = holderOf(call);
  // Only looks and takes nothing: MDEBIT1 needs 50,000 available, while a free card passes with an
  // empty account.
  checkFee(account, openFee);
  return prepareOrder(call, () => {
    // The fee goes first: should the booking throw, no answer is kept and no card is issued.
    charge(call, account.no, openFee, [`Phi phat hanh ${supplier}`, `Issuing fee ${supplier}`]);
    keepSecret();
    // Neither type nor cardType is given, so issue makes a virtual debit card. rbsNumber ties it
    // to the account that paid the fee.
    return issue(call, { cardName, scheme, productCode, rbsNumber: account.no, holder });
  });
}

/** By whom customers were won, as far as somebody was named when they came. */
const WON_BY: Record<string, string> = { khanhlinh: 'NV00682' };

export const cardOpeningDebitAnswers = answers({
  validateOpenDebitCard: (call) => {
    mayOpen(call);
    return {};
  },
  getListProduct: (call) => {
    // Called for its refusal alone: without an account that a card can go with there is no list.
    payingAccount(call, call.text('paymentAccount'));
    return PRODUCTS.map(({ scheme: _, ...product }) => ({ ...product, cardName: cardNameFor(call, product) }));
  },
  initCardDebit: (call) => {
    productOf(call);
    const { fullName } = call.customer;
    // A question means that an answer is already kept, and holderOf then accepts an empty one;
    // with null the order has to bring an answer.
    return { fullName, cardholderName: fullName, secretQuestion: hasSecret(call) ? 'TEN TRUONG HOC DAU TIEN' : null };
  },
  initCardDebitFromCasa: (call) => ({
    selectedAcc: accountRecord(payingAccount(call, call.text('paymentAccount')), call.customer),
    saleCode: WON_BY[call.customer.userName],
  }),
  prepareCardDebit: prepare,
  completeCardDebit: completeOrder,
});

/** In both languages: the page has one address. */
const TERMS = [
  '1. Thẻ ghi nợ chi tiêu trong phạm vi số dư của tài khoản liên kết.',
  '2. Phí phát hành được thu một lần khi mở thẻ, phí thường niên được thu mỗi năm.',
  '3. Chủ thẻ giữ kín số thẻ, mã PIN và mã CVV, và khoá thẻ ngay khi nghi ngờ bị lộ.',
  '4. Chủ thẻ có thể đóng thẻ bất cứ lúc nào tại chi nhánh.',
  '',
  '1. A debit card spends what the linked account holds.',
  '2. The issuing fee is taken once, the annual fee every year.',
  '3. The cardholder keeps the card number, PIN and CVV secret, and locks the card at once if others may know them.',
  '4. The card can be closed at a branch at any time.',
];
/** The page about each scheme, on the bank's public site. */
const PAGES: Record<string, string | undefined> = {
  'the-ghi-no-noi-dia': 'NAPAS',
  'visa-debit': 'VISA',
  'mastercard-debit': 'MASTER',
};

export const cardOpeningPages = openServices({
  'GET vi/ca-nhan/the/dieu-khoan-the-ghi-no.pdf': () =>
    new Content('application/pdf', pdfOf('Điều khoản thẻ ghi nợ / Debit card terms', TERMS)),
  'GET vi/ca-nhan/the/{name}': ({ path }) => {
    // A name that is not in PAGES gives undefined, which equals no supplier. mastercard-debit
    // finds MDEBIT1 and not the Pexaro card, whose supplier is MASTER PEXARO.
    const product = PRODUCTS.find(({ supplier }) => supplier === PAGES[path.name ?? '']);
    if (!product) throw refuse(404, ['Không tìm thấy trang', 'There is no such page']);
    // A fee of 50000 is written as 50,000 VND in both languages; 0 gives the words of FREE instead
    // of an amount.
    const written = (fee: number): Words => {
      const amount = `${fee.toLocaleString('en-US')} VND`;
      return fee ? [amount, amount] : FREE;
    };
    return page(
      [product.cardName, product.cardName],
      [
        [['Phí phát hành', 'Issuing fee'], written(product.openFee)],
        [['Phí thường niên', 'Annual fee'], written(product.annualFee)],
      ],
    );
  },
});
