export const voucherTexts = {
  'evoucher.voucher': ['E-voucher', 'E-voucher'],
  'evoucher.add_voucher': ['Chọn e-voucher', 'Choose an e-voucher'],
  'evoucher.choose_voucher': ['Chọn e-voucher', 'Choose an e-voucher'],
  'evoucher.cashback_notify': [
    'Tiền hoàn từ e-voucher sẽ được ghi có vào tài khoản của Quý\u00a0khách',
    'The cashback of your e-voucher will be paid into your\u00a0account',
  ],
  'evoucher.voucher_not_apply': [
    'E-voucher không được áp dụng cho giao dịch này',
    'The e-voucher was not applied to this transaction',
  ],

  'evoucher.cashback': ['E-voucher', 'E-vouchers'],
  'evoucher.vouchersHeader': ['Chọn ưu đãi cho giao dịch', 'Choose an offer for this payment'],
  'evoucher.empty': ['Chưa có e-voucher', 'No e-vouchers yet'],
  'evoucher.descEmpty': [
    'E-voucher mà ngân hàng và đối tác dành tặng Quý khách sẽ xuất hiện tại đây',
    'E-vouchers from us and our partners will appear here',
  ],
  'evoucher.load_failed': ['Chưa tải được e-voucher', 'Your e-vouchers could not be loaded'],

  'evoucher.cashback_fix': ['Hoàn tiền', 'Cashback'],
  'evoucher.cashback_percent': ['Hoàn tiền theo %', 'Cashback'],
  'evoucher.discount_fix': ['Giảm tiền', 'Discount'],
  'evoucher.discount_percent': ['Giảm theo %', 'Discount'],
  'evoucher.voucher_fix': [
    '{0}. Giao dịch từ {1} VND, hoàn/giảm tối đa {2} VND',
    '{0}. Payments from {1} VND, worth up to {2} VND',
  ],
  'evoucher.voucher_percentage': ['{0}. Giao dịch từ {1} VND', '{0}. Payments from {1} VND'],
  'evoucher.exp': ['HSD:', 'Valid until'],
  'evoucher.use_now': ['Dùng ngay', 'Use now'],
  'evoucher.use_later': ['Để sau', 'Use later'],
  'evoucher.voucher_cashback': ['Hoàn {0}', '{0} back'],
  'evoucher.voucher_discount': ['Giảm {0}', '{0} off'],
  'evoucher.amount_not_enough': [
    'Số tiền giao dịch chưa đạt mức tối thiểu của e-voucher này',
    'Your payment is below the minimum for this e-voucher',
  ],
  'evoucher.understand': ['Đã hiểu', 'Got it'],
  'evoucher.money_payment_invalid': [
    'Số tiền giao dịch nhỏ hơn giá trị của e-voucher',
    'Your payment is less than the value of the e-voucher',
  ],

  'evoucher.vouchers': ['E-voucher của tôi', 'My e-vouchers'],
  'evoucher.listEvoucherActive': ['Chưa sử dụng', 'Available'],
  'evoucher.listEvoucherUsed': ['Đã sử dụng', 'Used'],
  'evoucher.apply_for': ['Áp dụng cho:', 'For:'],
  'evoucher.vietqr_transfer': ['Chuyển tiền VietQR', 'VietQR transfers'],
  'evoucher.use_until': ['HSD:', 'Valid until'],
  'evoucher.apply_from': ['Từ ngày:', 'From'],
  'evoucher.voucher_vietqr': [
    'E-voucher này dùng cho giao dịch chuyển tiền bằng mã VietQR. Quý khách vui lòng quét mã VietQR rồi chọn e-voucher.',
    'This e-voucher is for VietQR transfers. Scan a VietQR code, then choose the e-voucher.',
  ],
  'evoucher.enter_money_first': [
    'Vui lòng nhập số tiền trước khi chọn e-voucher',
    'Please enter the amount before you choose an e-voucher',
  ],
  'evoucher.amount_error': [
    'Số tiền giao dịch chưa đạt mức tối thiểu của e-voucher này',
    'Your payment is below the minimum for this e-voucher',
  ],
  'evoucher.voucher_date_invalid': ['E-voucher này chưa đến ngày sử dụng', 'This e-voucher cannot be used yet'],
  'evoucher.cashback_amount': ['Hoàn {0}', '{0} back'],
  'evoucher.discount_amount': ['Hoàn {0}%, tối đa {1}', '{0}% back, up to {1}'],

  'evoucher.exchange': ['Đổi E-voucher', 'Redeem e-voucher'],
  'evoucher.exchange_to': ['Tài khoản nhận tiền', 'Receiving account'],
  'evoucher.exchange_code': ['Mã Voucher', 'E-voucher'],
  'evoucher.exchange_amount': ['Số tiền', 'Amount'],
  'evoucher.exchange_until': ['Hạn sử dụng', 'Valid until'],
  'evoucher.exchangeVoucher': ['Đổi thành tiền', 'Redeem for cash'],
  'evoucher.exchangeVoucherAlertContent': [
    'Quý khách muốn nhận tiền của e-voucher này vào tài khoản đã chọn?',
    'Pay the value of this e-voucher into the chosen account?',
  ],
  'evoucher.not_exchanged': ['Chưa đổi được e-voucher', 'Your e-voucher was not redeemed'],
  'evoucher.exchangeSuccess': ['Đã chuyển tiền vào tài khoản của Quý\u00a0khách', 'The money is in your account'],
  'evoucher.exchange_closed': [
    'Chức năng hoàn tiền sẽ không hoạt động từ 21h30 tối đến 8h sáng hôm sau.',
    'Cashback cannot be redeemed between 21:30 and 8:00. Please come back in the morning.',
  ],
} satisfies Record<string, readonly [string, string]>;
