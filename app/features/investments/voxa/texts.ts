export const voxaTexts = {
  'voxa.tnc.topBar': ['Điều khoản và điều kiện', 'Terms and conditions'],
  'voxa.tnc.scrollEnd': ['Xem đến cuối', 'Go to the end'],
  'voxa.tnc.termCondition': [
    'Tôi đã đọc điều khoản vay và đồng ý <b>chia sẻ dữ liệu cá nhân</b>',
    'I have read the terms and agree to <b>share my personal data</b>',
  ],
  'voxa.select_account_title': ['Chọn tài khoản', 'Choose an account'],
  'voxa.account_disbursement': ['Tài khoản nhận giải ngân', 'Account for the loan'],
  'voxa.no_account': [
    'Quý khách chưa có tài khoản thanh toán VND để nhận giải ngân',
    'You have no VND payment account that the loan could be paid out to',
  ],
  'voxa.action_confirm': ['Xác nhận', 'Confirm'],
  'voxa.page_not_loaded': ['Chưa mở được trang của Voxa', 'Voxa’s page could not be opened'],
} as const;
