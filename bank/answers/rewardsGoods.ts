/*
 * Holds the catalogue of the rewards shop: categories, brands, the goods made from them, and the
 * texts and shops shown with a good. The brand and good helpers fill in what most entries share,
 * so a table row names only what differs. Names and texts are pairs with Vietnamese first and
 * English second, and other code picks by that position. Days are counted from the bank's first
 * day and not as dates, so the catalogue keeps its shape whenever the bank starts.
 */
import type { Words } from '../call';

/** Kinds of vouchers, and the icon of each. */
export const CATEGORIES: readonly [code: string, icon: string, name: Words][] = [
  ['FOOD', 'shop', ['Ẩm thực', 'Food']],
  ['FASHION', 'bag', ['Thời trang', 'Fashion']],
  ['TECH', 'headset', ['Công nghệ', 'Technology']],
  ['TRAVEL', 'plane', ['Du lịch', 'Travel']],
  ['ENTERTAINMENT', 'ticket', ['Giải trí', 'Leisure']],
  ['SERVICE', 'heartHand', ['Dịch vụ', 'Services']],
  ['INVEST', 'invest', ['Đầu tư', 'Investing']],
  ['TOPUP', 'mobileTopup', ['Nạp tiền', 'Top-up']],
];

/**
 * The shops field is a number and not a list: it says how many entries of STREETS the brand takes,
 * from the top.
 */
type Brand = { name: Words; category: string; picture: string; shops: number };
/**
 * The names come last as a rest parameter, which makes both languages compulsory in each row.
 */
const brand = (category: string, picture: string, shops: number, ...name: [string, string]): Brand => ({
  name,
  category,
  picture,
  shops,
});

/**
 * The keys double as the type of the brand argument of good, so a misspelt brand fails to compile.
 */
const BRANDS = {
  phoco: brand('FOOD', 'coffee', 12, 'Cà phê Phố Cổ', 'Phố Cổ Coffee'),
  hangthan: brand('FOOD', 'noodles', 3, 'Bún chả Hàng Than', 'Hàng Than Noodles'),
  hoamai: brand('FOOD', 'basket', 8, 'Siêu thị Hoa Mai', 'Hoa Mai Supermarket'),
  lualinh: brand('FASHION', 'clothes', 5, 'Thời trang Lụa Linh', 'Lụa Linh Fashion'),
  buocxa: brand('FASHION', 'clothes', 4, 'Giày Bước Xa', 'Bước Xa Shoes'),
  amvang: brand('TECH', 'sound', 6, 'Âm thanh Âm Vang', 'Âm Vang Audio'),
  trithuc: brand('ENTERTAINMENT', 'books', 7, 'Nhà sách Tri Thức', 'Tri Thức Books'),
  anhsao: brand('ENTERTAINMENT', 'cinema', 2, 'Rạp phim Ánh Sao', 'Ánh Sao Cinema'),
  bienxanh: brand('TRAVEL', 'beach', 1, 'Khu nghỉ dưỡng Biển Xanh', 'Biển Xanh Resort'),
  bonmua: brand('SERVICE', 'taxi', 0, 'Taxi Bốn Mùa', 'Bốn Mùa Taxi'),
  antam: brand('SERVICE', 'pharmacy', 10, 'Nhà thuốc An Tâm', 'An Tâm Pharmacy'),
  tichvang: brand('INVEST', 'gold', 3, 'Vàng bạc Tích Vàng', 'Tích Vàng Gold'),
  baove: brand('INVEST', 'gold', 0, 'Quỹ mở Vững Bền', 'Vững Bền Fund'),
  songviet: brand('TOPUP', 'phone', 0, 'Sóng Việt', 'Sóng Việt Mobile'),
} as const;

/** How a voucher's code is shown at the till: to be scanned, as a card with its serial, or as a ticket with its password. */
export type CodeForm = 'QR' | 'card' | 'ticket';
export type Good = {
  id: string;
  brand: Brand;
  /** In Kerno. */
  price: number;
  name: Words;
  form: CodeForm;
  isHot: boolean;
  /** Days from the bank's first day. */
  from: number;
  /**
   * Counted like from. It stays undefined for goods that are given no last day, such as TT50.
   */
  until?: number;
};

type More = Partial<Pick<Good, 'name' | 'form' | 'isHot' | 'from'>>;
/**
 * Writes the name from the brand and the value in dong, so the AB12 row becomes "50,000 VND
 * voucher at Phố Cổ Coffee" at a price of 500. The value is kept nowhere else. Since more is
 * spread last, it replaces the defaults: the QR form, not hot, and on sale from day -30.
 */
const good = (id: string, of: keyof typeof BRANDS, dong: number, price: number, until?: number, more: More = {}) => {
  const { name } = BRANDS[of];
  const worth = dong.toLocaleString('en-US');
  const words: Words = [`Voucher ${worth} VND tại ${name[0]}`, `${worth} VND voucher at ${name[1]}`];
  return { id, brand: BRANDS[of], price, name: words, form: 'QR', isHot: false, from: -30, until, ...more } as Good;
};
const hot = { isHot: true };

/**
 * The rewards test relies on some rows: AB12 at 500, BIEN2 costing more than thuha has, and TET1
 * being over. TET1 ran from day -30 to day -3, so it has ended when the bank starts, and HE1 does
 * not begin until day 30.
 */
export const GOODS: readonly Good[] = [
  good('AB12', 'phoco', 50_000, 500, 60, hot),
  good('PC100', 'phoco', 100_000, 980, 60),
  good('HT40', 'hangthan', 40_000, 400, 45, hot),
  good('HT90', 'hangthan', 90_000, 880, 45),
  good('HM100', 'hoamai', 100_000, 1_000, 90, hot),
  good('HM200', 'hoamai', 200_000, 1_950, 90),
  good('HM500', 'hoamai', 500_000, 4_800, 90),
  good('LL150', 'lualinh', 150_000, 1_400, 40, hot),
  good('LL300', 'lualinh', 300_000, 2_750, 40),
  good('BX200', 'buocxa', 200_000, 1_850, 75),
  good('AV250', 'amvang', 250_000, 2_300, 80, hot),
  good('AV900', 'amvang', 900_000, 8_200, 80),
  good('TT50', 'trithuc', 50_000, 450),
  good('TT120', 'trithuc', 120_000, 1_100),
  good('AS01', 'anhsao', 90_000, 850, 30, {
    ...hot,
    form: 'ticket',
    name: ['Vé xem phim 2D tại Rạp phim Ánh Sao', 'A 2D film at Ánh Sao Cinema'],
  }),
  good('AS02', 'anhsao', 200_000, 1_800, 30, {
    form: 'ticket',
    name: ['Vé đôi kèm bắp nước tại Rạp phim Ánh Sao', 'Two seats and popcorn at Ánh Sao Cinema'],
  }),
  good('BIEN1', 'bienxanh', 1_000_000, 9_500, 150),
  good('BIEN2', 'bienxanh', 3_000_000, 58_000, 150, {
    name: ['Hai đêm nghỉ tại Khu nghỉ dưỡng Biển Xanh', 'Two nights at Biển Xanh Resort'],
  }),
  good('TX30', 'bonmua', 30_000, 300, 25, hot),
  good('TX80', 'bonmua', 80_000, 780, 25),
  good('AT100', 'antam', 100_000, 950, 120),
  good('AT300', 'antam', 300_000, 2_800, 120),
  good('TV500', 'tichvang', 500_000, 5_000, 55),
  good('VB200', 'baove', 200_000, 2_000, 55),
  good('SV50', 'songviet', 50_000, 500, 200, {
    form: 'card',
    name: ['Thẻ nạp Sóng Việt 50,000 VND', 'Sóng Việt top-up card, 50,000 VND'],
  }),
  good('SV100', 'songviet', 100_000, 990, 200, {
    form: 'card',
    name: ['Thẻ nạp Sóng Việt 100,000 VND', 'Sóng Việt top-up card, 100,000 VND'],
  }),
  // Links to these are still about, or are about already.
  good('TET1', 'hoamai', 100_000, 900, -3),
  good('HE1', 'bienxanh', 500_000, 4_500, 200, { from: 30 }),
];

/**
 * The order matters, because brands take their shops from the top: three shops are all in Hà Nội,
 * and the sixth is the first in Đà Nẵng. There are 12 entries, as many as the largest brand asks
 * for, and a higher number would quietly give no more than these.
 */
const STREETS = [
  ['Hoàn Kiếm', '12 Hàng Bông, Hoàn Kiếm, Hà Nội'],
  ['Cầu Giấy', '241 Xuân Thuỷ, Cầu Giấy, Hà Nội'],
  ['Đống Đa', '88 Láng Hạ, Đống Đa, Hà Nội'],
  ['Hai Bà Trưng', '35 Phố Huế, Hai Bà Trưng, Hà Nội'],
  ['Tây Hồ', '7 Quảng An, Tây Hồ, Hà Nội'],
  ['Hải Châu', '160 Bạch Đằng, Hải Châu, Đà Nẵng'],
  ['Sơn Trà', '19 Võ Nguyên Giáp, Sơn Trà, Đà Nẵng'],
  ['Quận 1', '54 Nguyễn Huệ, Quận 1, TP. Hồ Chí Minh'],
  ['Quận 3', '201 Võ Văn Tần, Quận 3, TP. Hồ Chí Minh'],
  ['Thủ Đức', '3 Võ Văn Ngân, Thủ Đức, TP. Hồ Chí Minh'],
  ['Ninh Kiều', '28 Hai Bà Trưng, Ninh Kiều, Cần Thơ'],
  ['Ngô Quyền', '72 Lạch Tray, Ngô Quyền, Hải Phòng'],
] as const;

/**
 * A shop's name joins the brand's Vietnamese name and the place in both languages, as in "Bún chả
 * Hàng Than Hoàn Kiếm". Brands with 0 shops get an empty list.
 */
export const shopsOf = ({ name, shops }: Brand) =>
  STREETS.slice(0, shops).map(([place, address]) => ({ name: `${name[0]} ${place}`, address, locationName: place }));

/**
 * The text goes in as markup and is not escaped; the bold words in CONDITIONS depend on that.
 */
const item = (text: string) => `<li>${text}</li>`;

/**
 * Cards and tickets share one text, as both show a code in the app; only the QR form speaks of a
 * bill at the brand.
 */
export const descriptionOf = ({ name, brand, form }: Good): Words => [
  `<p><strong>${name[0]}</strong></p><p>${form === 'QR' ? `Áp dụng cho toàn bộ hoá đơn tại ${brand.name[0]}.` : 'Nhận mã ngay trên ứng dụng, dùng được trong ngày.'}</p>`,
  `<p><strong>${name[1]}</strong></p><p>${form === 'QR' ? `Good for the whole bill at ${brand.name[1]}.` : 'The code comes at once and can be used the same day.'}</p>`,
];

const CONDITIONS: readonly Words[] = [
  [
    'Mỗi voucher dùng cho <b>một</b> hoá đơn, không quy đổi thành tiền mặt.',
    'One voucher for <b>one</b> bill. It is not paid out in cash.',
  ],
  ['Không hoàn lại phần giá trị chưa dùng hết.', 'What is left of its value is not returned.'],
  ['Kerno đã đổi không được hoàn lại.', 'Kerno that were redeemed are not given back.'],
];
/**
 * Built once when the module loads: one list for each language, at the same positions as in Words.
 * The cast is needed because map gives a plain array of strings and not a pair.
 */
export const CONDITION: Words = [0, 1].map(
  (language) => `<ul>${CONDITIONS.map((words) => item(words[language as 0 | 1])).join('')}</ul>`,
) as unknown as Words;
