export const firstAccountTexts = {
  'quilla_ntb.username_pass_init_success': ['Thông tin đăng nhập đã sẵn sàng', 'You can sign in now'],
  'quilla_ntb.please_remember_username_pass': [
    'Quý khách vui lòng ghi nhớ tên đăng nhập và mật khẩu vừa tạo để đăng nhập những lần sau.',
    'Please remember your user name and the password that you have just chosen. You will need them to sign in.',
  ],
  'quilla.action_continue': ['Tiếp tục', 'Continue'],

  'quilla_ntb.open_account': ['Chọn tài khoản đầu tiên', 'Choose your first account'],
  'quilla_ntb.birth_account': ['Tài khoản ngày sinh', 'Birthday account'],
  'quilla.quillaTitle': ['Tài khoản ngày sinh', 'Birthday account'],
  'quilla.quillaDescription': [
    'Số tài khoản là ngày sinh của Quý khách: dễ nhớ, dễ chia sẻ.',
    'Your birthday is your account number: easy to remember and to share.',
  ],
  'openAccount.standardAccount': ['Tài khoản thanh toán', 'Payment account'],
  'openAccount.standardDescription': [
    'Ngân hàng chọn số tài khoản. Mở xong dùng được ngay.',
    'We choose the number. You can use it at once.',
  ],
  'quilla_ntb.chosen_numbers': ['Số tài khoản theo sở thích', 'Numbers of your choice'],
  'quilla_ntb.warning_hold_account': [
    'Quý khách đang giữ số <b>{0}</b> và chưa thanh toán. Quý khách muốn tiếp tục với số này?',
    'We are holding <b>{0}</b> for you, but it has not been paid for. Continue with this number?',
  ],
  'quilla_ntb.continue_payment': ['Tiếp tục thanh toán', 'Continue to payment'],

  'openAccount.notChecked': [
    'Chưa kết nối được với ngân hàng. Quý khách vui lòng chọn lại tài khoản để thử lần nữa.',
    'We could not reach the bank. Please choose the account again to have another try.',
  ],
  'openAccount.succesTitle': ['Mở tài khoản thành công', 'Your account is open'],
  'openAccount.accountInfo': ['Thông tin tài khoản', 'Your account'],
  'openAccount.loginAccount': ['Tên đăng nhập', 'User name'],
  'openAccount.loginUser': ['Chủ tài khoản', 'Account holder'],
  'openAccount.accountNumber': ['Số tài khoản', 'Account number'],
  'openAccount.openDate': ['Ngày mở', 'Opened'],
  'openAccount.limitTransaction': ['Hạn mức chuyển tiền ban đầu', 'What you can transfer at first'],
  'openAccount.limitDay': ['100,000,000 VND mỗi ngày', '100,000,000 VND a day'],
  'openAccount.limitMonth': ['3,000,000,000 VND mỗi tháng', '3,000,000,000 VND a month'],
  'openAccount.limitDescription': [
    'Quý khách có thể nâng hạn mức bằng cuộc gọi video trong mục Cài đặt.',
    'You can raise these limits by video call, in Settings.',
  ],
  'openAccount.home': ['Về trang chủ', 'Back to home'],
  'openAccount.exploreNow': ['Khám phá ngay', 'Explore now'],

  'openAccount.openNotCompleted': ['Tài khoản chưa được mở', 'Your account is not open yet'],
  'openAccount.openNotCompletedDescription': [
    'Thông tin đăng nhập của Quý khách đã sẵn sàng. Vui lòng đăng nhập và mở tài khoản sau ít phút.',
    'Your sign-in is ready. Please sign in and open the account in a few minutes.',
  ],
  'openAccount.openPending': ['Yêu cầu đang được xử lý', 'We are working on it'],
  'openAccount.openPendingDescription': [
    'Tài khoản có thể đã được mở. Vui lòng đăng nhập sau ít phút để xem kết quả.',
    'Your account may be open already. Please sign in in a few minutes to see it.',
  ],
  'openAccount.openFail': ['Chưa mở được tài khoản', 'The account was not opened'],
  'openAccount.openFailDescription': [
    'Quý khách vui lòng đến phòng giao dịch gần nhất hoặc gọi tổng đài để được hỗ trợ.',
    'Please visit a branch near you or call our hotline. We are glad to help.',
  ],
  'openAccount.branches': ['Phòng giao dịch', 'Branches'],
  'openAccount.loginNow': ['Đăng nhập ngay', 'Sign in now'],
  'openAccount.finish': ['Hoàn tất', 'Done'],
} satisfies Record<string, readonly [string, string]>;
