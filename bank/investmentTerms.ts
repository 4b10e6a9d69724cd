import type { Words } from './call';

const numbered = (points: readonly string[]) => points.map((point, index) => `<p>${index + 1}. ${point}</p>`).join('');

const terms = (title: Words, points: readonly Words[]): { title: Words; content: Words } => ({
  title,
  content: [numbered(points.map(([vietnamese]) => vietnamese)), numbered(points.map(([, english]) => english))],
});

/** What customers agree to for private banking and for a loan of the sister bank. */
export const INVESTMENT_TERMS: Record<string, { title: Words; content: Words } | undefined> = {
  HALDEN_SERVICE_REGISTER: terms(
    ['Điều khoản chương trình ngân hàng ưu tiên', 'Terms of private banking'],
    [
      [
        'Quý khách chọn và trả lời các câu hỏi bảo mật. Ngân hàng chỉ lưu câu trả lời dưới dạng đã mã hoá và không thể đọc lại.',
        'You choose and answer security questions. We keep your answers encrypted and cannot read them.',
      ],
      [
        'Sổ tiết kiệm được bảo vệ không thể tất toán hay dùng làm tài sản bảo đảm cho đến khi Quý khách tắt bảo vệ.',
        'A protected savings account can be neither closed nor pledged until you turn off protection.',
      ],
      [
        'Để tắt bảo vệ, Quý khách trả lời đúng các câu hỏi bảo mật đã đăng ký. Sau 3 lần trả lời sai, chương trình bị khoá và chỉ được mở lại tại chi nhánh.',
        'To turn off protection, you answer your security questions. After 3 wrong answers the programme is locked, and only a branch can unlock it.',
      ],
    ],
  ),
  LOAN_VOXA: terms(
    ['Điều khoản vay tại Voxa', 'Terms for a loan from Voxa'],
    [
      [
        'Khoản vay do ngân hàng số Voxa xét duyệt và cấp. Ngân hàng chỉ giới thiệu và nhận tiền giải ngân vào tài khoản Quý khách chọn.',
        'Voxa, our sister digital bank, decides on the loan and grants it. We only introduce you and receive the money on the account that you choose.',
      ],
      [
        'Lãi suất, kỳ hạn và lịch trả nợ được Voxa công bố trước khi Quý khách ký hợp đồng.',
        'Voxa tells you the rate, the term and the dates of repayment before you sign.',
      ],
      [
        'Quý khách chịu trách nhiệm về tính chính xác của thông tin cung cấp cho Voxa.',
        'You answer for what you tell Voxa.',
      ],
      [
        'Quý khách có thể dừng đăng ký bất cứ lúc nào trước khi ký hợp đồng vay mà không mất phí.',
        'Until you sign the loan agreement you may stop at any time, free of charge.',
      ],
      [
        'Trả nợ không đúng hạn có thể phát sinh lãi phạt và ảnh hưởng đến lịch sử tín dụng của Quý khách.',
        'Late repayments may cost extra interest and harm your credit record.',
      ],
      [
        'Mọi khiếu nại về khoản vay được gửi đến tổng đài của Voxa. Ngân hàng hỗ trợ chuyển thông tin khi Quý khách yêu cầu.',
        'Complaints about the loan go to Voxa. We pass them on if you ask us to.',
      ],
      [
        'Quý khách có thể trả nợ trước hạn. Phí trả nợ trước hạn, nếu có, được ghi rõ trong hợp đồng vay.',
        'You may repay the loan early. The agreement names the fee for that, if there is one.',
      ],
      [
        'Tiền giải ngân chỉ được chuyển vào tài khoản thanh toán đứng tên Quý khách tại ngân hàng.',
        'The loan is paid out only to a payment account with us that is in your own name.',
      ],
      [
        'Voxa có thể từ chối khoản vay mà không ảnh hưởng đến các dịch vụ Quý khách đang dùng tại ngân hàng.',
        'Voxa may refuse the loan. That changes nothing about your services with us.',
      ],
      [
        'Điều khoản này có hiệu lực từ khi Quý khách đồng ý đến khi khoản vay được tất toán hoặc yêu cầu vay bị huỷ.',
        'These terms hold from your consent until the loan is repaid or the request is withdrawn.',
      ],
    ],
  ),
  LOAN_VOXA_PROTECT_PERSONAL_DATA: terms(
    ['Đồng ý chia sẻ dữ liệu cá nhân', 'Consent to share personal data'],
    [
      [
        'Quý khách đồng ý để ngân hàng chuyển họ tên, giấy tờ tuỳ thân, số điện thoại và tài khoản nhận giải ngân cho Voxa để xét duyệt khoản vay.',
        'You agree that we hand your name, identity card, phone number and the account for the loan on to Voxa, which needs them to decide.',
      ],
      [
        'Voxa không được dùng dữ liệu này cho mục đích khác. Quý khách có thể rút lại sự đồng ý tại chi nhánh hoặc qua tổng đài.',
        'Voxa may use these data for nothing else. You can withdraw your consent at a branch or by telephone.',
      ],
    ],
  ),
};
