import { Config } from '#/core/config';

/** What an answer names can be pressed. */
const HOTLINE = `<a href="tel:${Config.phoneNumber.replace(/[^\d+]/g, '')}">${Config.phoneNumber}</a>`;
const termsOf = (name: string) => `<a href="${Config.URL_TERMS}">${name}</a>`;

type Question = { stt: number; question: string; answer: string };

const asked = (entries: [question: string, answer: string][]): Question[] =>
  entries.map(([question, answer], index) => ({ stt: index + 1, question, answer }));

/** What customers ask most, in the order in which it is shown. */
export const QUESTIONS: Record<'vi' | 'en', Question[]> = {
  vi: asked([
    [
      'Tôi quên mật khẩu thì làm thế nào?',
      'Trên màn hình đăng nhập, chọn "Quên mật khẩu?", nhập thông tin đã đăng ký và mã xác thực gửi đến số điện thoại của Quý khách để nhận mật khẩu mới qua SMS.',
    ],
    [
      'Vì sao tôi phải đăng nhập lại?',
      'Khi Quý khách rời ứng dụng hơn 2 phút, phiên làm việc được khoá để bảo vệ tài khoản. Đăng nhập lại để tiếp tục.',
    ],
    [
      'Soft Token là gì?',
      'Soft Token tạo mã xác thực ngay trên điện thoại của Quý khách, không cần tin nhắn SMS. Kích hoạt trong Cài đặt, mục Xác thực giao dịch.',
    ],
    [
      'Tôi chuyển tiền nhưng người nhận chưa thấy tiền?',
      'Chuyển nhanh 24/7 thường đến ngay. Chuyển thường được xử lý trong giờ làm việc của ngân hàng. Vui lòng kiểm tra lịch sử giao dịch trước khi chuyển lại.',
    ],
    [
      'Tôi muốn thay đổi hạn mức chuyển tiền?',
      'Vào Cài đặt, chọn Thay đổi hạn mức. Quý khách có thể giảm hoặc tăng lại hạn mức trong phạm vi ngân hàng cho phép.',
    ],
    [
      'Tôi muốn chuyển tiền cho nhiều người cùng lúc?',
      'Danh sách chuyển tiền lập sẵn có một mã QR. Trên Trang chủ, chọn Quét mã QR và quét mã đó: Quý khách kiểm tra danh sách rồi xác thực một lần cho tất cả. Vui lòng gọi tổng đài để được hướng dẫn lập danh sách.',
    ],
    [
      'Tất toán sổ tiết kiệm trước hạn thì lãi thế nào?',
      'Số tiền rút trước ngày đến hạn chỉ hưởng lãi suất không kỳ hạn, thấp hơn lãi suất của kỳ hạn.',
    ],
    [
      'Tôi nhận được tin nhắn hỏi mã xác thực?',
      'Không cung cấp mã xác thực, mật khẩu hay mã PIN cho bất kỳ ai. Nhân viên ngân hàng không bao giờ hỏi các thông tin này. Hãy gọi tổng đài nếu Quý khách nghi ngờ bị lừa đảo.',
    ],
    [
      'Tôi đổi điện thoại thì phải làm gì?',
      'Cài ứng dụng trên điện thoại mới và đăng nhập bằng tên đăng nhập, mật khẩu. Thiết bị mới được kích hoạt bằng mã gửi qua SMS; Soft Token cần được kích hoạt lại.',
    ],
    [
      'Tôi muốn đóng tài khoản và xoá dữ liệu thì làm thế nào?',
      `Quý khách gọi tổng đài ${HOTLINE} hoặc đến quầy giao dịch. Khi tài khoản đã đóng, dữ liệu của Quý khách được xoá hoặc ẩn danh ngay khi hết thời hạn lưu trữ mà pháp luật yêu cầu.`,
    ],
    [
      'Ngân hàng dùng dữ liệu của tôi thế nào?',
      `Ngân hàng dùng dữ liệu để xác thực Quý khách, quản lý tài khoản, thực hiện giao dịch, phòng chống gian lận và thực hiện nghĩa vụ theo pháp luật. Quý khách xem toàn văn tại ${termsOf('Điều khoản sử dụng')}. Để xem, sửa hoặc yêu cầu xoá dữ liệu, vui lòng gọi tổng đài ${HOTLINE}.`,
    ],
  ]),
  en: asked([
    [
      'What if I have forgotten my password?',
      'On the sign-in page, choose "Forgot password?", enter the details that you registered with and the code that we send to your phone, and we will send you a new one by SMS.',
    ],
    [
      'Why do I have to sign in again?',
      'When you leave the app for more than 2 minutes it locks to protect your accounts. Sign in again to go on.',
    ],
    [
      'What is Soft Token?',
      'It creates the codes for your payments on your own phone, without a text message. Activate it in Settings, under Confirming transactions.',
    ],
    [
      'I have sent money, but it has not arrived?',
      'Fast transfers usually arrive at once. Standard transfers are processed during banking hours. Please look at your transaction history before you send it again.',
    ],
    [
      'How do I change my transfer limits?',
      'Under Settings, choose Change limits. You can lower your limits, or raise them again within what we allow.',
    ],
    [
      'How do I pay several people at once?',
      'A list of transfers that has been prepared for you comes with a QR code. On the home page, choose Scan QR code and scan it: you check the list and confirm all of it at once. Please call the hotline to find out how to set up such a list.',
    ],
    [
      'What do I lose if I close a savings account early?',
      'Money taken out before the due date earns only the demand-deposit rate, which is lower than the rate of the term.',
    ],
    [
      'Somebody asks me for a code?',
      'Never give a code, password or PIN to anybody. Our staff never ask for them. Please call our hotline if you suspect fraud.',
    ],
    [
      'What do I do with a new phone?',
      'Install the app there and sign in with your user name and password. The new phone is activated with a code by SMS; Soft Token has to be activated again.',
    ],
    [
      'How do I close my account and have my data deleted?',
      `Please call our hotline, ${HOTLINE}, or visit a branch. Once your account is closed, we delete your data or make it anonymous as soon as the law no longer requires us to keep it.`,
    ],
    [
      'How do you use my data?',
      `We use it to verify you, to manage your accounts, to carry out transactions, to prevent fraud and to meet our duties under the law. Please read all of it in our ${termsOf('Terms of use')}. To see or correct your data, or to have it deleted, please call our hotline, ${HOTLINE}.`,
    ],
  ]),
};
