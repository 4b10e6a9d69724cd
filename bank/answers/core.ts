/*
 * Answers what the app asks at start and for its home screen, keeps profile pictures, and serves
 * pictures, icons and PDF documents. Home entries point to the icon service, which draws them from
 * the app's own glyphs. An uploaded photo is kept in memory under a random name, which is stored
 * on the customer and later fetches the picture.
 */
import { randomUUID } from 'node:crypto';
import { existsSync, readFileSync } from 'node:fs';
import { basename, resolve } from 'node:path';
import { drawings } from '../../app/components/basics/IconGlyphs';
import { Bank } from '../bank';
import { answers, books, type Call, Content, openAnswers, openServices, refuse } from '../call';
import { luckyMoneyCampaign, megaGameCampaign } from '../luckyMoney';
import { record } from './auth';

/**
 * The icon must be a key of drawings, so the type check catches an entry that the icon service
 * could not draw.
 */
type Entry = [icon: keyof typeof drawings, vietnamese: string, english: string, route: string, code?: string];

/**
 * The order here is the order on the screen: priority is the position counted from 1.
 */
const MENU: Entry[] = [
  ['swap', 'Chuyển tiền', 'Transfer', 'TransferScreen'],
  ['qrScan', 'Quét mã QR', 'Scan QR code', 'ScanQrScreen'],
  ['billPay', 'Thanh toán hoá đơn', 'Pay bills', 'HistoryBillPayment'],
  ['mobileTopup', 'Nạp tiền điện thoại', 'Top-up', 'RechargeScreen'],
  ['piggy', 'Tiết kiệm', 'Savings', 'SaveScreen'],
  ['card', 'Dịch vụ thẻ', 'Cards', 'CreditScreen'],
  ['cash', 'Rút tiền không\u00a0cần\u00a0thẻ', 'Cardless cash', 'ListCashScreen'],
  ['mobileShield', 'Soft Token', 'Soft Token', 'SoftTokenScreen'],
  ['globeMoney', 'Chuyển tiền quốc tế', 'Transfers abroad', 'TTRIntroduceScreen'],
  ['umbrella', 'Bảo hiểm', 'Insurance', 'InsuranceScreen'],
  ['bond', 'Trái phiếu', 'Bonds', 'InvestBond'],
  ['loan', 'Thấu chi trực tuyến', 'Overdraft', 'OverDraftOnlineScreen'],
];
/**
 * Each entry takes its priority from the same position in PARTNER_PLACES: tv, the fourth, gets 8
 * and game, the last, gets 7. A new entry needs a place there too, or its priority is undefined.
 */
const PARTNERS: Entry[] = [
  ['plug', 'Điện', 'Electricity', 'ElectricPayment', 'electricity'],
  ['drop', 'Nước', 'Water', 'ElectricPayment', 'water'],
  ['wifi', 'Internet', 'Internet', 'ElectricPayment', 'internet'],
  ['tv', 'Truyền hình', 'Television', 'ElectricPayment', 'tv'],
  ['mobile', 'Thẻ điện thoại', 'Phone cards', 'BuyCardRechargeScreen', 'mobile_card'],
  ['car', 'Thu phí không dừng', 'Toll account', 'VETCScreen', 'vetc'],
  ['game', 'Thẻ game', 'Game cards', 'MarketPlacePayment', 'game'],
];
/** Places 3 to 5 of the partner list belong to the app. */
const PARTNER_PLACES = [1, 2, 6, 8, 9, 10, 7];

/**
 * The list's position, 0 or 1, starts the id and decides the type. Electricity becomes 10 and the
 * eleventh menu entry 010, which stay distinct because ids are text.
 */
const homeItems = ({ address }: Call) =>
  [MENU, PARTNERS].flatMap((list, kind) =>
    list.map(([icon, nameVn, nameEn, navigationValue, serviceTypeCode = ''], index) => ({
      id: `${kind}${index}`,
      type: kind ? 'PARTNER' : 'MENU',
      status: 1,
      priority: kind ? PARTNER_PLACES[index] : index + 1,
      nameVn,
      nameEn,
      fileUrl: `${address}/edge/icons/${icon}.svg`,
      navigationType: 'IN_APP',
      navigationValue,
      serviceTypeCode,
    })),
  );

export const coreOpenAnswers = openAnswers({
  getPublicKey: () => ({ publicKey: Bank.keys.publicKey }),
  registerDeviceToken: () => ({}),
  checkAppVersion: () => ({ isForceUpdate: false }),
  getImageBackground: () => ({}),
  getImageBackgroundV2: () => ({}),
  getConfigHome: (call) => ({ homeItems: homeItems(call) }),
  getConfigFloatButton: ({ bank, address }) => [luckyMoneyCampaign(bank, address), megaGameCampaign(bank)],
});

const photos = books(() => new Map<string, Buffer>());
const MOST_BYTES = 2_000_000;

export const coreAnswers = answers({
  uploadProfilePicture: async ({ bank, customer, body }) => {
    // A request without a file becomes an empty buffer, which then fails the JPEG test and gets
    // the same refusal.
    const photo = body.fileData instanceof Blob ? Buffer.from(await body.fileData.arrayBuffer()) : Buffer.alloc(0);
    // JPEG data begins with the bytes FF D8; nothing after them is examined. A photo of exactly
    // 2,000,000 bytes still passes.
    const isJpeg = photo.subarray(0, 2).toString('hex') === 'ffd8';
    if (!isJpeg || photo.length > MOST_BYTES)
      throw refuse(400, ['Ảnh không hợp lệ', 'This photo cannot be used'], 'CM-410');
    const name = randomUUID();
    photos(bank).set(name, photo);
    // Removes the former picture while the customer still refers to it, so this must come before
    // the new name is stored.
    if (customer.profilePicture) photos(bank).delete(customer.profilePicture);
    customer.profilePicture = name;
    return { message: name };
  },
  getCustomerInfo: ({ customer, session }) => record(customer, session.phone),
  commonUpdatePushId: () => ({}),
});

export function document(name = '') {
  // basename drops any directories, so ../a is looked up as a.pdf in the documents folder.
  const file = resolve(__dirname, '../documents', `${basename(name)}.pdf`);
  if (!existsSync(file)) throw refuse(404, ['Không tìm thấy tài liệu', 'There is no such document']);
  return new Content('application/pdf', readFileSync(file));
}

export const coreOpenServices = openServices({
  'GET servlet/CmsImageServlet': ({ bank, text }) => {
    // The id is the name that uploadProfilePicture returned as message; after a new upload the
    // former name gives 404.
    const photo = photos(bank).get(text('attachmentId'));
    if (!photo) throw refuse(404, ['Không tìm thấy hình', 'There is no such picture']);
    return new Content('image/jpeg', photo);
  },
  'GET static/v2/{name}.pdf': ({ path }) => document(path.name),
  'GET icons/{name}.svg': ({ path }) => {
    // A glyph has outlines and perhaps a filled part. An unknown name falls back to an empty list,
    // so lines is undefined and the reply is 404; without a filled part the second path stays
    // empty and draws nothing.
    const [lines, solid]: readonly (string | undefined)[] = drawings[path.name as keyof typeof drawings] ?? [];
    if (lines === undefined) throw refuse(404, ['Không tìm thấy hình', 'There is no such picture']);
    const pen = 'fill="none" stroke="#FB6719" stroke-width="1.6" stroke-linecap="round" stroke-linejoin="round"';
    return new Content(
      'image/svg+xml',
      `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24"><path d="${lines}" ${pen}/><path d="${solid ?? ''}" fill="#FB6719"/></svg>`,
    );
  },
});
