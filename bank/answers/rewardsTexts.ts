/*
 * Holds the wording of the rewards programme in Vietnamese and English: the ranks with their
 * benefits and criteria, the lines of the printed papers, and the texts and documents looked up by
 * code. Small builders turn pairs of words, Vietnamese first, into the records that are sent. Most
 * records are built once on loading and shared by all who read them, so a reader must not change
 * them. Documents are functions of the call, because some contain links that depend on its address
 * and language.
 */
import type { Call, Words } from '../call';

/**
 * The description is a string even where it holds a title and a text: html packs those as JSON,
 * which the reader has to parse.
 */
type Item = { content: string; contentEn: string; contentType: 'HTML' | 'URI' | 'TEXT' | 'PDF'; description?: string };

/**
 * Without the second argument there is no description key at all, since spreading undefined adds
 * nothing.
 */
const html = ([content, contentEn]: Words, more?: readonly [title: Words, text: Words]): Item => ({
  content,
  contentEn,
  contentType: 'HTML',
  ...(more && {
    description: JSON.stringify({
      title: more[0][0],
      titleEn: more[0][1],
      content: more[1][0],
      contentEn: more[1][1],
    }),
  }),
});

/**
 * The locale is fixed, so the Vietnamese texts group with commas too: 2000 is written 2,000.
 */
const number = (value: number) => value.toLocaleString('en-US');

/**
 * One object shared by all four ranks; a change to it shows in each of them.
 */
const transfers = html(
  ['<b>Miễn phí</b> chuyển tiền trên ứng dụng', '<b>Free</b> transfers in the app'],
  [
    ['Miễn phí chuyển tiền', 'Free transfers'],
    [
      'Áp dụng cho chuyển tiền trong nước bằng VND từ tài khoản thanh toán của Quý khách.',
      'For domestic transfers in VND from your payment accounts.',
    ],
  ],
);
/**
 * The amount goes into both languages from one argument, so they cannot disagree: birthday(1_500)
 * reads 1,500 Kerno in each.
 */
const birthday = (points: number) =>
  html([
    `Tặng <orange>${number(points)} Kerno</orange> nhân dịp sinh nhật`,
    `<orange>${number(points)} Kerno</orange> for your birthday`,
  ]);
const lounge = (visits: number) =>
  html(
    [`<b>${visits} lượt</b> phòng chờ sân bay mỗi năm`, `<b>${visits} visits</b> a year to airport lounges`],
    [
      ['Phòng chờ sân bay', 'Airport lounges'],
      [
        'Quý khách xuất trình thẻ QZB và thẻ lên máy bay tại quầy. Người đi cùng tính thêm một lượt.',
        'Show your QZB card and boarding pass at the desk. A companion counts as one more visit.',
      ],
    ],
  );
const line = html(['Tổng đài riêng, phục vụ <b>24/7</b>', 'A hotline of your own, <b>24/7</b>']);
const desk = html(['Quầy ưu tiên tại chi nhánh', 'Priority counters at our branches']);
/**
 * The percentage is a string so that it appears exactly as written, such as 0.1. It is wording
 * only; no interest is calculated from it here.
 */
const savings = (percent: string) =>
  html([`Cộng thêm <b>${percent}%/năm</b> lãi suất tiết kiệm`, `<b>${percent}% a year</b> more on savings`]);
/**
 * Explains the extra savings rate, so it stands directly after savings in the ranks that have one.
 */
const footnote = html([
  '<i>(*) Lãi suất cộng thêm áp dụng cho khoản gửi từ 6 tháng</i>',
  '<i>(*) The extra rate is for deposits of 6 months or more</i>',
]);

/**
 * The assets are given in millions of VND, unlike least, which is in single Kerno: 1_000 reads as
 * 1,000 million VND. The second line begins with "Or" because it is an alternative to the first,
 * so the order of the lines matters.
 */
const criteria = (least: number, assets: number) => [
  html(
    [
      `Tích luỹ từ <b>${number(least)} Kerno</b> qua chi tiêu`,
      `<b>${number(least)} Kerno</b> or more earned by paying`,
    ],
    [
      ['Kerno xét hạng', 'Kerno that count'],
      ['Kerno được tặng không tính vào điểm xét hạng.', 'Kerno that were given to you do not count towards your rank.'],
    ],
  ),
  html([
    `Hoặc số dư bình quân từ <b>${number(assets)} triệu VND</b>`,
    `Or an average balance of <b>${number(assets)} million VND</b>`,
  ]),
  html(['Không có nợ quá hạn tại ngày xét hạng', 'No overdue debt on the day of the review']),
];

/**
 * Each list after assets becomes a package of its own: diamond has two, with 2 and 5 benefits. A
 * least of 0 marks the rank that needs no earning; its criteria are a single line and assets is
 * not used. Several codes can lead to one rank, as SILVER and SILVER_PLUS do.
 */
const rank = (
  picture: string,
  codes: readonly string[],
  name: Words,
  least: number,
  assets: number,
  ...benefits: Item[][]
) => ({
  picture,
  codes,
  name: name[0],
  nameEn: name[1],
  least,
  packageBenefits: benefits.map((items) => ({ benefits: items })),
  criteria: least
    ? criteria(least, assets)
    : [html(['Là khách hàng cá nhân của QZB', 'You are a personal customer of QZB'])],
});

/** From the lowest to the highest, with the Kerno that earn each. */
export const RANKS = [
  rank('member', ['MEMBER'], ['Thành viên', 'Member'], 0, 0, [transfers, birthday(200)]),
  rank('silver', ['SILVER', 'SILVER_PLUS'], ['Bạc', 'Silver'], 2_000, 50, [transfers, birthday(500), line]),
  rank(
    'gold',
    ['GOLD'],
    ['Vàng', 'Gold'],
    5_000,
    200,
    [transfers, birthday(1_500)],
    [savings('0.1'), footnote, lounge(2), line],
  ),
  rank(
    'diamond',
    ['DIAMOND'],
    ['Kim cương', 'Diamond'],
    100_000,
    1_000,
    [transfers, birthday(5_000)],
    [savings('0.3'), footnote, lounge(12), line, desk],
  ),
];

/**
 * Each pair is one line of the paper in both languages. The lines are broken by hand and indented
 * with spaces, so a longer sentence has to be split again in both, keeping the pairs level. The
 * sample card number begins with 90, the same prefix that memberOf expects in front of a
 * customer's cif.
 */
export const PAPERS = {
  mechanism: [
    ['Cơ chế tích luỹ Kerno', 'How you earn Kerno'],
    ['Mỗi 1,000 VND thanh toán: 1 Kerno', '1 Kerno for every 1,000 VND you pay:'],
    ['  - mua sắm bằng thẻ QZB', '  - shopping with your QZB card'],
    ['  - thanh toán hoá đơn trên ứng dụng', '  - bills paid in the app'],
    ['  - thanh toán bằng mã QR', '  - payments by QR code'],
    ['Kerno có hiệu lực 12 tháng.', 'Kerno are valid for 12 months.'],
    ['Kerno hết hạn trước được dùng trước.', 'Those that expire first are spent first.'],
  ],
  terms: [
    ['Điều khoản QZB Rewards', 'Terms of QZB Rewards'],
    ['1. Mọi khách hàng cá nhân của QZB được', '1. Every personal customer of QZB'],
    ['   tham gia chương trình miễn phí.', '   takes part free of charge.'],
    ['2. Kerno không quy đổi thành tiền mặt và', '2. Kerno are not paid out in cash and'],
    ['   không chuyển nhượng.', '   cannot be passed on.'],
    ['3. Kerno đã đổi thành voucher hoặc dặm bay', '3. Kerno that were redeemed are not'],
    ['   không được hoàn lại.', '   given back.'],
    ['4. Hạng được cập nhật hàng tháng.', '4. Ranks are reviewed every month.'],
  ],
  lotusmiles: [
    // Short lines: it opens enlarged.
    ['Số thẻ hội viên', 'Your card number'],
    ['1. Mặt trước thẻ:', '1. On your card:'],
    ['   10 chữ số dưới tên', '   10 digits below'],
    ['   hội viên, ví dụ', '   your name, such as'],
    ['   9001000001', '   9001000001'],
    ['2. Ứng dụng hãng bay:', '2. In the airline’s app,'],
    ['   mục Tài khoản', '   under Account'],
    ['3. Thư chào mừng', '3. In your welcome'],
    ['   hội viên mới', '   letter'],
  ],
} as const satisfies Record<string, readonly Words[]>;
/**
 * Works because PAPERS is checked with satisfies instead of being annotated with the Record type,
 * which would widen the names to any string.
 */
export type PaperName = keyof typeof PAPERS;

/**
 * The key is part of the file name: terms leads to terms.pdf, or to terms-en.pdf for an English
 * call. Renaming a key changes the link.
 */
export const paperAt = ({ address, english }: Call, name: PaperName) =>
  `${address}/edge/rewards/papers/${name}${english ? '-en' : ''}.pdf`;

/**
 * The Vietnamese name is also the id, whatever the language. Two entries must therefore not share
 * a name, and rewording one changes its id.
 */
const entry = ([name, nameEn]: Words, text: Words) => ({ id: name, name, nameEn, ...html(text) });
const group = ([name, nameEn]: Words, ...children: ReturnType<typeof entry>[]) => ({ name, nameEn, children });

/**
 * Some facts here are repeated elsewhere and have to change together: the 12 months also stand in
 * the mechanism paper, and the 5th of the month in RANK_UPDATE_TIME_NOTICE.
 */
const FAQ = [
  group(
    ['Kerno là gì?', 'What are Kerno?'],
    entry(
      ['Kerno dùng để làm gì?', 'What can I do with Kerno?'],
      [
        '<p>Quý khách dùng Kerno để đổi:</p><ul><li>voucher của các đối tác</li><li>dặm bay Lotusmiles</li></ul>',
        '<p>You can redeem Kerno for:</p><ul><li>our partners’ vouchers</li><li>Lotusmiles</li></ul>',
      ],
    ),
    entry(
      ['Kerno có hiệu lực bao lâu?', 'How long are Kerno valid?'],
      [
        '<p>Kerno có hiệu lực <b>12 tháng</b> kể từ ngày được cộng.</p>',
        '<p>Kerno are valid for <b>12 months</b> from the day you earn them.</p>',
      ],
    ),
  ),
  group(
    ['Đổi và sử dụng voucher', 'Redeeming and using vouchers'],
    entry(
      ['Voucher đã đổi nằm ở đâu?', 'Where are my vouchers?'],
      [
        '<p>Chọn biểu tượng hộp quà ở góc trên trang QZB Rewards.</p>',
        '<p>Press the gift at the top of the QZB Rewards page.</p>',
      ],
    ),
    entry(
      ['Tôi dùng voucher thế nào?', 'How do I use a voucher?'],
      [
        '<p>Tại quầy thu ngân, mở voucher, chọn <b>Dùng ngay</b> và đưa mã cho nhân viên quét.</p>',
        '<p>At the till, open the voucher, press <b>Use now</b> and have the code scanned.</p>',
      ],
    ),
  ),
  group(
    ['Hạng thành viên', 'Ranks'],
    entry(
      ['Khi nào hạng được cập nhật?', 'When is my rank updated?'],
      ['<p>Muộn nhất vào ngày 05 hàng tháng.</p>', '<p>By the 5th of each month.</p>'],
    ),
  ),
];

/**
 * The order counts: GUIDE numbers the steps by their position.
 */
const STEPS: readonly Words[] = [
  ['Mở voucher tại quầy thu ngân và chọn <b>Dùng ngay</b>.', 'Open the voucher at the till and press <b>Use now</b>.'],
  ['Đưa mã cho nhân viên quét.', 'Have the code scanned.'],
  ['Kiểm tra số tiền còn lại trước khi thanh toán.', 'Check what is left to pay.'],
];

/**
 * Each row holds the name and the text, both in Vietnamese and then English, followed by the
 * picture and the priority. The priorities, 1, 3 and 2, differ from the order of the rows. The
 * doubled backslash puts a backslash and an n into the text instead of a line break, so turning it
 * into one is left to the reader.
 */
const MILES = [
  [
    'Đổi nhanh',
    'Quick',
    'Dặm được cộng trong vòng 24 giờ.\\nKhông cần giấy tờ.',
    'Miles arrive within 24 hours.\\nNo documents are needed.',
    'time',
    1,
  ],
  ['Tỷ lệ đổi', 'Rate', 'Không mất thêm phí.', 'There is no fee.', 'rate', 3],
  [
    'Đổi cho người thân',
    'For your family',
    'Nhập số thẻ của bất kỳ hội viên nào.',
    'Enter any member’s number.',
    'family',
    2,
  ],
] as const;

/** The texts that the programme keeps by code. */
export const TEXTS = {
  parameters: {
    BENEFITS_NOTE: [
      '<b>Quyền lợi ưu tiên</b> & <b>Tiêu chí phân hạng</b> có thể thay đổi theo chính sách của QZB từng thời kỳ',
      '<b>Priority benefits</b> & <b>ranking criteria</b> may change with the policies of QZB',
    ],
    RANK_UPDATE_TIME_NOTICE: [
      '<p>Hạng của Quý khách sẽ được cập nhật muộn nhất <strong>vào ngày 05 hàng tháng</strong></p>',
      '<p>Your rank will be updated by <strong>the 5th of each month</strong></p>',
    ],
  } as Record<string, Words | undefined>,
  documents: {
    // The type lets a lookup give undefined, so whoever asks for a document by code has to deal
    // with an unknown one. FAQ ignores the call and returns the same list each time.
    FAQ: () => FAQ,
    // The content is a link to the paper, not its text, which is why the type is PDF.
    TC: (call) => [{ id: 'TC', name: '', contentType: 'PDF', content: paperAt(call, 'terms') }],
    // Positions start at 0 and priorities at 1, so the three steps get 1, 2 and 3.
    GUIDE: () => STEPS.map((words, index) => ({ ...html(words), priority: index + 1 })),
    GUIDE_VNA: (call) => [{ content: paperAt(call, 'lotusmiles') }],
    // The description carries the address of a picture here: time becomes miles-time.webp. The
    // texts themselves go into content and contentEn.
    EXCHANGE_POINT_VNA: ({ address }) =>
      MILES.map(([name, nameEn, content, contentEn, picture, priority]) => ({
        name,
        nameEn,
        content,
        contentEn,
        description: `${address}/edge/rewards/pictures/miles-${picture}.webp`,
        priority,
      })),
  } as Record<string, ((call: Call) => object[]) | undefined>,
};
