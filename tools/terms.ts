// Prints what the bank hands out as PDF files, terms and guides: `npx tsx tools/terms.ts`, after a text has changed.
import { readFileSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { asHtml, PERSONAL_DATA_TERMS } from '../app/features/onboarding/constants/personalDataTerms';
import { GUIDES } from './guides';
import { findChromium } from './setup.mjs';

const guides = Object.entries(GUIDES).map(([name, [title, ...steps]]) => [
  name,
  `<h3>${title}</h3><ol>${steps.map((step) => `<li>${step}</li>`).join('')}</ol>`,
]);
const POINTS = [
  'Thẻ tín dụng hạng cao nhất tích điểm cho mỗi giao dịch mua sắm.',
  'Mỗi lần đổi từ 3.000.000 đến 9.000.000 điểm; 10 điểm đổi được 1 VND.',
  'Tiền hoàn được ghi có vào thẻ ngay sau khi đổi. Điểm đã đổi không lấy lại được.',
  'Điểm hết hạn vào ngày 31/12 hằng năm.',
  'Thẻ đang đóng hoặc bị ngân hàng khóa không đổi được điểm.',
];
const REWARDS = [
  'Mỗi 100 VND chi tiêu bằng thẻ được 1 điểm.',
  '1 điểm đổi được 1 VND. Mỗi lần đổi 100.000, 200.000, 500.000 hoặc 1.000.000 điểm.',
  'Tiền hoàn được ghi có vào thẻ ngay sau khi đổi. Điểm đã đổi không lấy lại được.',
  'Thẻ đang đóng hoặc bị ngân hàng khóa không đổi được điểm.',
];
const SMS = [
  'Ngân hàng gửi tin nhắn về biến động số dư của các tài khoản đã đăng ký đến các số điện thoại đã đăng ký.',
  'Phí tính theo tháng và theo số điện thoại, thu trước từ tài khoản trả phí, đã gồm thuế GTGT.',
  'Khi bật tự động gia hạn, phí của tháng kế tiếp được thu khi tháng đã trả phí kết thúc. Nếu tài khoản không đủ tiền, dịch vụ dừng.',
  'Người giữ số điện thoại đã đăng ký đọc được số dư của Quý khách. Quý khách chịu trách nhiệm chọn số điện thoại.',
  'Quý khách có thể thay đổi hoặc huỷ dịch vụ bất cứ lúc nào. Phí đã thu không được hoàn lại.',
];
const SHARING = [
  'Quý khách cho phép ngân hàng gửi thông báo biến động số dư của tài khoản đã chọn đến người nhận đã chọn.',
  'Người nhận chỉ nhận thông báo sau khi đồng ý, và chỉ trong phạm vi số tiền mà Quý khách đặt.',
  'Khi chia sẻ lịch sử giao dịch, người nhận xem được các giao dịch của tài khoản trong 90 ngày gần nhất.',
  'Quý khách và người nhận có thể dừng chia sẻ bất cứ lúc nào.',
];
const LUCKY_MONEY = [
  'Chương trình dành cho khách hàng cá nhân gửi lì xì trên ứng dụng trong thời gian diễn ra chương trình.',
  'Mỗi lần gửi lì xì từ 10.000 VND đến người nhận khác trong ngân hàng, Quý khách nhận một mã dự thưởng.',
  'Ngân hàng quay số chọn ngẫu nhiên trong các mã dự thưởng và công bố kết quả trên ứng dụng.',
  'Cơ cấu giải thưởng: 1 giải Nhất, 2 giải Nhì và 5 giải Ba. Mỗi mã chỉ trúng một giải.',
  'Khách hàng trúng thưởng chịu thuế thu nhập theo quy định của pháp luật.',
  'Apple và Google không tài trợ và không liên quan đến chương trình.',
];
const document = (title: string, lines: string[]) =>
  `<h3>${title}</h3><ol>${lines.map((line) => `<li>${line}</li>`).join('')}</ol>`;
const FILES: Record<string, string> = {
  'card-points': document('Điều khoản hoàn tiền', POINTS),
  'card-rewards': document('Điều khoản đổi điểm thẻ', REWARDS),
  'sms-banking': document('Điều khoản dịch vụ SMS biến động số dư', SMS),
  'balance-sharing': document('Điều khoản chia sẻ thông báo số dư', SHARING),
  'lucky-money': document('Thể lệ chương trình Lì xì năm mới', LUCKY_MONEY),
  Decree13: asHtml(PERSONAL_DATA_TERMS.vi),
  Decree13_en: asHtml(PERSONAL_DATA_TERMS.en),
  ...Object.fromEntries(guides),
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
