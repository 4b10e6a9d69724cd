import { notYours, refuse, type Words } from './call';
import { written } from './clock';
import { personAt } from './otherBanks';

/** "BP" bills, "RG" top-ups. */
type Family = 'BP' | 'RG';

type Category = {
  family: Family;
  name: Words;
  /** Least and most that a month costs, in thousand dong. */
  costs: readonly [number, number];
  /** Supplier names by the code of their mark. */
  suppliers: Record<number, string>;
  /** Customers are known by their phone number. */
  byPhone?: true;
  /** Number of the group in the catalogues that know services by groups. */
  groupType?: string;
  /** Still served by the older catalogue alone. */
  isOld?: true;
  /** Not in the list that customers choose from. */
  unlisted?: true;
};

const CARRIERS = { 72: 'Viettel', 73: 'Mobifone', 74: 'Vinaphone', 75: 'Vietnamobile', 76: 'Gmobile' };
const numbered = (first: number, names: string) =>
  Object.fromEntries(names.split(', ').map((name, place) => [first + place, name]));

/** In the order in which customers find them. None of the suppliers but the carriers exists. */
const CATEGORIES: Record<string, Category> = {
  BP_PPM: {
    family: 'BP',
    name: ['Di động trả sau', 'Postpaid mobile'],
    costs: [80, 450],
    suppliers: { 72: CARRIERS[72], 73: CARRIERS[73], 74: CARRIERS[74] },
    byPhone: true,
  },
  BP_ELE: {
    family: 'BP',
    name: ['Tiền điện', 'Electricity'],
    costs: [180, 1_900],
    suppliers: numbered(
      1,
      'Điện lực Sông Hồng, Điện lực Bến Nghé, Điện lực Trường Sơn, Điện lực Cửu Long, Điện lực Ba Vì',
    ),
  },
  BP_WAT: {
    family: 'BP',
    name: ['Tiền nước', 'Water'],
    costs: [45, 320],
    suppliers: numbered(
      13,
      'Cấp nước Hồ Tây, Cấp nước Sông Hàn, Cấp nước Đồng Nai, Cấp nước Gia Định, Cấp nước Hạ Long, Cấp nước Bình Minh',
    ),
  },
  BP_TLV: {
    family: 'BP',
    name: ['Truyền hình', 'Television'],
    costs: [66, 290],
    suppliers: { 46: 'Truyền hình Sao Mai', 49: 'Truyền hình Cánh Diều', 52: 'K Plus' },
  },
  BP_ITN: {
    family: 'BP',
    name: ['Internet', 'Internet'],
    costs: [165, 400],
    suppliers: { 45: 'Cáp quang Tia Chớp', 48: 'Mạng Bầu Trời', 51: 'Net Bốn Phương' },
  },
  BP_HMP: {
    family: 'BP',
    name: ['Điện thoại cố định', 'Landline'],
    costs: [22, 150],
    suppliers: { 47: 'Viễn thông Kinh Bắc', 50: 'Viễn thông Phương Nam' },
  },
  BP_TIK: {
    family: 'BP',
    name: ['Vé máy bay, tàu xe', 'Travel tickets'],
    costs: [350, 4_200],
    suppliers: { 60: 'Đường sắt Thống Nhất', 61: 'Xe khách Đường Xa' },
  },
  BP_INF: {
    family: 'BP',
    name: ['Bảo hiểm - Tài chính', 'Insurance and finance'],
    costs: [500, 5_000],
    suppliers: { 82: 'Bảo hiểm An Tâm' },
    isOld: true,
  },
  BP_TUT: {
    family: 'BP',
    name: ['Học phí', 'Tuition fees'],
    costs: [900, 6_500],
    suppliers: { 62: 'Trường Tiểu học Hoa Sen', 63: 'Đại học Thăng Long Mới' },
  },
  RG_MOB: {
    family: 'RG',
    name: ['Nạp tiền điện thoại', 'Mobile top-up'],
    costs: [0, 0],
    suppliers: CARRIERS,
    byPhone: true,
    groupType: '0',
  },
  RB_MBC: {
    family: 'RG',
    name: ['Mua mã thẻ', 'Buy top-up cards'],
    costs: [0, 0],
    suppliers: CARRIERS,
    groupType: '0',
  },
  RG_TUT: {
    family: 'RG',
    name: ['Nộp phí, học phí', 'School and other fees'],
    costs: [0, 0],
    suppliers: { 62: 'Trường Tiểu học Hoa Sen', 63: 'Đại học Thăng Long Mới', 64: 'Trung tâm Ngoại ngữ Chân Trời' },
    groupType: '5',
  },
  RG_VETC: {
    family: 'RG',
    name: ['Nạp tiền tài khoản thu phí', 'Top up a toll account'],
    costs: [0, 0],
    suppliers: {},
  },
  RG_GAM: {
    family: 'RG',
    name: ['Nạp tiền game', 'Game top-up'],
    costs: [0, 0],
    suppliers: { 65: 'Rồng Lửa Online', 66: 'Phi Đội Sao Băng' },
    groupType: '2',
    unlisted: true,
  },
  RG_PPC: {
    family: 'RG',
    name: ['Nạp tiền thẻ trả trước', 'Load a prepaid card'],
    costs: [0, 0],
    suppliers: { 67: 'Thẻ trả trước' },
    groupType: '6',
    unlisted: true,
  },
};

/** Sells several packages at a time, of which a customer pays one. */
const PACKAGES = '160018';

/** Numbers in the older catalogue that the app knows: who takes automatic payments, and who wants bills in their order. */
const SERVICE_IDS: Partial<Record<string, number>> = {
  Viettel: 100028,
  Mobifone: 130,
  Vinaphone: 131,
  'Điện lực Sông Hồng': 11,
  'Điện lực Bến Nghé': 16,
  'Viễn thông Kinh Bắc': 23,
  'Bảo hiểm An Tâm': 22,
};
/** Does not say what is owed. */
export const WITHOUT_BILLS = 22;

export type Supplier = Category & {
  categoryCode: string;
  serviceCode: string;
  serviceId: number;
  subGroupCode: number;
  title: string;
};

const codeOf = (categoryCode: string, mark: number, place: number) =>
  categoryCode === 'BP_TLV' && mark === 52 ? PACKAGES : String(110_000 + place * 1_000 + mark);

export const SUPPLIERS: readonly Supplier[] = Object.entries(CATEGORIES).flatMap(([categoryCode, category], place) =>
  Object.entries(category.suppliers).map(([mark, title]) => {
    const subGroupCode = Number(mark);
    const serviceCode = codeOf(categoryCode, subGroupCode, place);
    const serviceId = (category.family === 'BP' && SERVICE_IDS[title]) || Number(serviceCode);
    return { ...category, categoryCode, serviceCode, serviceId, subGroupCode, title };
  }),
);

export const categoriesOf = (family: string) =>
  Object.entries(CATEGORIES).filter(([, category]) => category.family === family && !category.unlisted);

export function supplierAt(serviceCode: string): Supplier {
  const supplier = SUPPLIERS.find((one) => one.serviceCode === serviceCode);
  if (!supplier) throw notYours();
  return supplier;
}

export type Bill = { billId: string; paymentPeriod: string; amount: number };

export const TOP_UPS = [10_000, 20_000, 50_000, 100_000, 200_000, 300_000, 500_000];

/** Spreads neighbouring numbers. */
export const mixed = (text: string) =>
  [...text].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 1_000_003, 7) * 7_919;

/** The last months, newest first, as "2026-11". */
function monthsBefore(at: number, count: number) {
  const [year = 0, month = 0] = written(at, 'YYYY-MM').split('-').map(Number);
  return Array.from({ length: count }, (_, back) =>
    new Date(Date.UTC(year, month - 2 - back, 1)).toISOString().slice(0, 7),
  );
}

/**
 * What a supplier would have a customer pay, paid or not: always the same for one code, with a new bill each month. Codes
 * that end in 0000 belong to nobody.
 */
export function billsAt(supplier: Supplier, code: string, at: number): { holder?: string; bills: Bill[] } {
  const { byPhone, family, costs, serviceCode, categoryCode } = supplier;
  if (!(byPhone ? /^0\d{9,10}$/ : /^[A-Z\d-]{5,20}$/i).test(code) || code.endsWith('0000'))
    throw refuse(
      400,
      byPhone
        ? ['Số điện thoại không đúng', 'This phone number is incorrect']
        : ['Mã khách hàng không đúng', 'There is no customer with this code'],
      'BP-001',
    );
  if (family === 'RG')
    return { bills: TOP_UPS.map((amount) => ({ billId: `${serviceCode}-${amount}`, paymentPeriod: '', amount })) };
  const seed = mixed(code.toUpperCase());
  const [least, most] = costs;
  const bills = monthsBefore(at, serviceCode === PACKAGES ? 3 : categoryCode === 'BP_TIK' ? 1 : 1 + (seed % 3)).map(
    (month) => ({
      billId: `${serviceCode}-${code}-${month}`,
      paymentPeriod: categoryCode === 'BP_TIK' ? '' : month.split('-').reverse().join('/'),
      amount: 1_000 * (least + (mixed(code + month) % (most - least))),
    }),
  );
  return { holder: personAt(seed), bills };
}

/** Whether a customer picks one bill, or pays all that are open. */
export const sellsOne = ({ family, serviceCode }: Supplier) => family === 'RG' || serviceCode === PACKAGES;
