/*
 * Holds the constant contracts, offers, packages and texts that the offer screens draw. Repeated
 * parts are filled in by position in a list, so the order of the entries matters. Several texts
 * are used by the screens as list keys and therefore have to be unique within their list.
 */
import { Images } from '#/themes/images';

/** Examples of what insurers offer: the area shows them until a partner brings its own. */
export type Offer = {
  id: number;
  insuranceName: string;
  title: string;
  /** Mark of the insurer among those who send bills. */
  logo: number;
  /**
   * Name of the insurer, shown below the title of the offer.
   */
  insurance: string;
  subTitle: { title: string }[];
  /**
   * Text ready to show, with separators and currency, so it cannot be calculated with.
   */
  minPrice: string;
};

const INSURER = 'Bảo hiểm An Tâm';
/**
 * Wraps plain names into the shape that an offer expects: 'Nha khoa' becomes an object with that
 * title.
 */
const benefits = (...titles: string[]) => titles.map((title) => ({ title }));

/**
 * The three types differ only in type and id. The id takes its last digit from the place, so the
 * first ends in 001 and the third in 003.
 */
export const CONTRACTS = ['Vàng', 'Bạc', 'Bạch kim'].map((type, place) => ({
  id: `AT-2026-00${place + 1}`,
  insuranceName: INSURER,
  type,
  bank: 'QZB',
  fullName: 'NGUYEN VAN A',
  dateExpiration: '31/12/2027',
  info: 'Bảo hiểm sức khoẻ toàn diện',
}));
/**
 * Derived from the list, so a field added to the entries above is part of the type at once.
 */
export type Contract = (typeof CONTRACTS)[number];

export const OFFERS: Offer[] = [
  {
    id: 1,
    insuranceName: 'Sức khoẻ trọn đời',
    title: 'An tâm chữa bệnh, vững bước tương lai',
    logo: 82,
    insurance: INSURER,
    subTitle: benefits('Nội trú', 'Ngoại trú', 'Thai sản', 'Nha khoa', 'Tai nạn'),
    minPrice: '1,200,000 VND',
  },
  {
    id: 2,
    insuranceName: 'Tai nạn cá nhân',
    title: 'Bảo vệ mọi lúc, mọi nơi',
    logo: 82,
    insurance: INSURER,
    subTitle: benefits('Tai nạn', 'Trợ cấp nằm viện', 'Vận chuyển cấp cứu'),
    minPrice: '180,000 VND',
  },
  {
    id: 3,
    insuranceName: 'Du lịch muôn phương',
    title: 'Đi thật xa, về bình an',
    logo: 82,
    insurance: INSURER,
    subTitle: benefits('Huỷ chuyến', 'Hành lý', 'Y tế ở nước ngoài', 'Tai nạn'),
    minPrice: '95,000 VND',
  },
];

/**
 * Matched to the package names by position: the third package takes 2,400,000. A new package needs
 * a fee at the same place, or its text would read undefined.
 */
const FEES = ['600,000', '1,200,000', '2,400,000', '4,800,000', '9,600,000'];
/**
 * Benefits double from one package to the next: at place 2 the main one is 100 times 4, so 400,
 * and the yearly one 200. The non-breaking space keeps amount and currency on one line.
 */
export const PACKAGES = ['Gói Đồng', 'Gói Bạc', 'Gói Vàng', 'Gói Bạch Kim', 'Gói Kim cương'].map((name, place) => ({
  name,
  mainBenefit: `${100 * 2 ** place} triệu đồng`,
  yearBenefit: `${50 * 2 ** place} triệu đồng mỗi năm`,
  fee: `${FEES[place]}\u00a0VND`,
}));

/**
 * A function, so the images are read at the call, and each call returns a new array.
 */
export const BANNERS = () => [Images.intro1, Images.intro2, Images.intro3, Images.default_banner_1];

export const DESCRIPTION =
  'Chương trình chi trả chi phí khám chữa bệnh cho người được bảo hiểm tại các bệnh viện trên toàn quốc. Quý khách được bảo lãnh viện phí tại hơn 300 cơ sở y tế liên kết và không phải ứng tiền trước. Với các cơ sở khác, Quý khách gửi hồ sơ trực tuyến và nhận tiền trong vòng 15 ngày làm việc. Hợp đồng có thời hạn một năm và được tái tục với cùng quyền lợi.';

export const FEATURES = [
  'Người được bảo hiểm từ 15 ngày tuổi đến 65 tuổi',
  'Không cần khám sức khoẻ trước khi tham gia',
  'Phạm vi bảo hiểm: Việt Nam',
  'Thời gian chờ với bệnh thông thường: 30 ngày',
  'Thời hạn hợp đồng: 1 năm',
];
