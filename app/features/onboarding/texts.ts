export const onboardingTexts = {
  'welcome.signin': ['Đăng nhập', 'Sign in'],
  'welcome.skip': ['Bỏ qua', 'Skip'],
  'welcome.start': ['Bắt đầu', 'Start'],
  'welcome.cashback': ['Ngân hàng trong tầm tay', 'Your bank at your fingertips'],
  'welcome.cashback_sub': [
    'Chuyển tiền, thanh toán hoá đơn và hoàn tiền cho mỗi chi tiêu.',
    'Transfer money, pay bills and get cash back as you spend.',
  ],
  'welcome.lifetime': ['Sinh lời mỗi ngày', 'Grow your money every day'],
  'welcome.lifetime_sub': [
    'Tiết kiệm trực tuyến từ số tiền nhỏ với lãi suất hấp dẫn.',
    'Start saving online with a small amount at attractive rates.',
  ],
  'welcome.account': ['Mở tài khoản trong vài phút', 'An account in a few minutes'],
  'welcome.account_sub': [
    'Chỉ cần căn cước công dân và khuôn mặt của Quý khách.',
    'All you need is your identity card and your face.',
  ],

  'decree13.title': ['Bảo vệ dữ liệu cá nhân', 'Personal data protection'],
  'decree13.ekyc_title': ['Mở tài khoản', 'Open an account'],
  'decree13.ekyc_sub_title': ['Điều khoản xử lý dữ liệu cá nhân', 'How we process personal data'],
  'decree13.term_condition13': [
    'Tôi đã đọc, hiểu rõ và đồng ý với <b>điều khoản và điều kiện về xử lý dữ liệu cá nhân</b>',
    'I have read, understood and agree to the <b>terms and conditions for processing personal data</b>',
  ],
  'decree13.title_term': ['Điều khoản và điều kiện', 'Terms and conditions'],
  'decree13.agree_policy': [
    'Khi chọn "Đồng ý", Quý khách xác nhận đã đọc và đồng ý để ngân hàng xử lý dữ liệu cá nhân theo các điều khoản trên.',
    'By choosing "I agree" you confirm that you have read these terms and allow us to process your personal data accordingly.',
  ],
  'ekyc.select_acc.agree_privacy': ['Đồng ý', 'I agree'],

  'update_info_2345.active_success': ['Kích hoạt thành công', 'You are all set'],
  'update_info_2345.title_success_first_login': [
    'Thiết bị của Quý khách đã sẵn sàng. Chúc Quý khách có những trải nghiệm tuyệt vời cùng ngân hàng.',
    'This phone is ready. We hope that you enjoy banking with us.',
  ],
} satisfies Record<string, readonly [string, string]>;
