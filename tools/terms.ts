// Prints what the bank hands out as PDF files, terms and guides: `npx tsx tools/terms.ts`, after a text has changed.
import { readFileSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { asHtml, PERSONAL_DATA_TERMS } from '../app/features/onboarding/constants/personalDataTerms';
import { GUIDES } from './guides';
import { findChromium } from './setup.mjs';

type Line = readonly [vietnamese: string, english: string];

const POINTS: Line[] = [
  [
    'Thẻ tín dụng hạng cao nhất tích điểm cho mỗi giao dịch mua sắm.',
    'The highest line of credit cards earns points with every purchase.',
  ],
  [
    'Mỗi lần đổi từ 3,000,000 đến 9,000,000 điểm; 10 điểm đổi được 1 VND.',
    'You can redeem 3,000,000 to 9,000,000 points at a time; 10 points are worth 1 VND.',
  ],
  [
    'Tiền hoàn được ghi có vào thẻ ngay sau khi đổi. Điểm đã đổi không lấy lại được.',
    'Cashback is credited to your card at once. Redeemed points cannot be restored.',
  ],
  ['Điểm hết hạn vào ngày 31/12 hàng năm.', 'Points expire on 31 December of each year.'],
  [
    'Thẻ đang đóng hoặc bị ngân hàng khoá không đổi được điểm.',
    'The points of a closed or blocked card cannot be redeemed.',
  ],
];
const REWARDS: Line[] = [
  ['Mỗi 100 VND chi tiêu bằng thẻ được 1 điểm.', 'Every 100 VND spent with the card earns 1 point.'],
  [
    '1 điểm đổi được 1 VND. Mỗi lần đổi 100,000, 200,000, 500,000 hoặc 1,000,000 điểm.',
    '1 point is worth 1 VND. You can redeem 100,000, 200,000, 500,000 or 1,000,000 points at a time.',
  ],
  [
    'Tiền hoàn được ghi có vào thẻ ngay sau khi đổi. Điểm đã đổi không lấy lại được.',
    'Cashback is credited to your card at once. Redeemed points cannot be restored.',
  ],
  [
    'Thẻ đang đóng hoặc bị ngân hàng khoá không đổi được điểm.',
    'The points of a closed or blocked card cannot be redeemed.',
  ],
];
const SMS: Line[] = [
  [
    'Ngân hàng gửi tin nhắn về biến động số dư của các tài khoản đã đăng ký đến các số điện thoại đã đăng ký.',
    'We send messages about balance changes of the registered accounts to the registered phone numbers.',
  ],
  [
    'Phí tính theo tháng và theo số điện thoại, thu trước từ tài khoản trả phí, đã gồm thuế GTGT.',
    'The fee is charged per month and phone number, in advance and including VAT, from the account that pays.',
  ],
  [
    'Khi bật tự động gia hạn, phí của tháng kế tiếp được thu khi tháng đã trả phí kết thúc. Nếu tài khoản không đủ tiền, dịch vụ dừng.',
    'With automatic renewal, the fee of the next month is taken when the paid month ends. If the balance is too low, the service stops.',
  ],
  [
    'Người giữ số điện thoại đã đăng ký đọc được số dư của Quý khách. Quý khách chịu trách nhiệm chọn số điện thoại.',
    'Whoever has a registered phone number can read your balance. You are responsible for the numbers that you choose.',
  ],
  [
    'Quý khách có thể thay đổi hoặc huỷ dịch vụ bất cứ lúc nào. Phí đã thu không được hoàn lại.',
    'You can change or cancel the service at any time. Fees that were paid are not returned.',
  ],
];
const SHARING: Line[] = [
  [
    'Quý khách cho phép ngân hàng gửi thông báo biến động số dư của tài khoản đã chọn đến người nhận đã chọn.',
    'You allow us to tell the receivers that you choose about balance changes of the account that you choose.',
  ],
  [
    'Người nhận chỉ nhận thông báo sau khi đồng ý, và chỉ trong phạm vi số tiền mà Quý khách đặt.',
    'Receivers are told only once they have accepted, and only of amounts within the range that you set.',
  ],
  [
    'Khi chia sẻ lịch sử giao dịch, người nhận xem được các giao dịch của tài khoản trong 90 ngày gần nhất.',
    'If you share the transaction history, receivers see the transactions of the last 90 days.',
  ],
  [
    'Quý khách và người nhận có thể dừng chia sẻ bất cứ lúc nào.',
    'You and the receivers can stop the sharing at any time.',
  ],
];
const LUCKY_MONEY: Line[] = [
  [
    'Chương trình dành cho khách hàng cá nhân gửi lì xì trên ứng dụng trong thời gian diễn ra chương trình.',
    'The event is for personal customers who send lucky money in the app while it runs.',
  ],
  [
    'Mỗi lần gửi lì xì từ 10,000 VND đến một khách hàng của ngân hàng, Quý khách nhận một mã dự thưởng.',
    'Every gift of at least 10,000 VND to another of our customers earns you one code.',
  ],
  [
    'Ngân hàng quay số chọn ngẫu nhiên trong các mã dự thưởng và công bố kết quả trên ứng dụng.',
    'We draw the winners at random among all codes and announce them in the app.',
  ],
  [
    'Cơ cấu giải thưởng: 1 giải Nhất, 2 giải Nhì và 5 giải Ba. Mỗi mã chỉ trúng một giải.',
    'There are 1 first, 2 second and 5 third prizes. A code can win one prize only.',
  ],
  [
    'Khách hàng trúng thưởng chịu thuế thu nhập theo quy định của pháp luật.',
    'Winners pay income tax as the law provides.',
  ],
  [
    'Apple và Google không tài trợ và không liên quan đến chương trình.',
    'Apple and Google do not sponsor this event and have no part in it.',
  ],
];
const inOneLanguage = (title: string, lines: readonly string[]) =>
  `<h3>${title}</h3><ol>${lines.map((line) => `<li>${line}</li>`).join('')}</ol>`;
/** Vietnamese first, English below: whoever accepts the terms can read them. */
const document = (title: Line, lines: readonly Line[]) =>
  title
    .map((heading, place) =>
      inOneLanguage(
        heading,
        lines.map((line) => line[place]!),
      ),
    )
    .join('');
const FILES: Record<string, string> = {
  'card-points': document(['Điều khoản hoàn tiền', 'Cashback terms'], POINTS),
  'card-rewards': document(['Điều khoản đổi điểm thẻ', 'Terms of redeeming card points'], REWARDS),
  'sms-banking': document(['Điều khoản dịch vụ SMS biến động số dư', 'Terms of balance changes by SMS'], SMS),
  'balance-sharing': document(['Điều khoản chia sẻ biến động số dư', 'Terms of sharing balance changes'], SHARING),
  'lucky-money': document(['Thể lệ chương trình Lì xì năm mới', 'Rules of New Year lucky money'], LUCKY_MONEY),
  Decree13: asHtml(PERSONAL_DATA_TERMS.vi),
  Decree13_en: asHtml(PERSONAL_DATA_TERMS.en),
  ...Object.fromEntries(
    Object.entries(GUIDES).map(([name, { vi, en }]) => [
      name,
      [vi, en].map(([title, ...steps]) => inOneLanguage(title, steps)).join(''),
    ]),
  ),
};
const face = (file: string, weight: string) =>
  `@font-face { font-family: Terms; font-weight: ${weight}; src: url(data:font/ttf;base64,${readFileSync(`app/assets/fonts/${file}.ttf`, 'base64')}) }`;
const LOOK = `<meta charset="utf-8"><style>
  ${face('OpenSans-Regular', 'normal')}
  ${face('OpenSans-Bold', 'bold')}
  body { font: 15px/1.6 Terms; color: #333 }
  h3 { font-size: 22px; color: #FB6719 }
  li { margin: 0 0 10px; padding-left: 4px }
  p { margin: 0 0 10px }
  p.title { font-weight: bold; margin-top: 18px }
</style>`;

async function print() {
  const browser = await chromium.launch({ executablePath: findChromium() });
  const page = await browser.newPage();
  for (const [name, text] of Object.entries(FILES)) {
    await page.setContent(LOOK + text);
    await page.pdf({
      path: `bank/documents/${name}.pdf`,
      width: '414px',
      height: '736px',
      margin: { top: '24px', bottom: '24px', left: '20px', right: '20px' },
    });
  }
  await browser.close();
}
void print();
