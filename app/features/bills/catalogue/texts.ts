/** The terms of automatic payments for telephone bills. */
export const billNoteTexts = {
  'product.bill_note.term_title': ['Điều khoản thanh toán tự động', 'Terms of automatic payments'],
  'product.bill_note.term': [
    'Khi đăng ký thanh toán hoá đơn tự động, Quý khách đồng ý với các điều khoản dưới đây.',
    'By registering for automatic bill payments you agree to the terms below.',
  ],
  'product.bill_note.define1.title': ['1. Giải thích từ ngữ', '1. What the words mean'],
  'product.bill_note.define1.define_1': [
    'Dịch vụ: ngân hàng tự động trích tài khoản của Quý khách để thanh toán hoá đơn phát sinh hàng tháng.',
    'Service: we pay the bills that come each month from your account, without asking again.',
  ],
  'product.bill_note.define1.define_2': [
    'Nhà cung cấp: đơn vị phát hành hoá đơn mà Quý khách đã chọn khi đăng ký.',
    'Provider: the company whose bills you chose when you registered.',
  ],
  'product.bill_note.define1.define_3': [
    'Mã khách hàng: số điện thoại hoặc mã mà nhà cung cấp dùng để nhận biết Quý khách.',
    'Customer code: the phone number or code by which the provider knows you.',
  ],
  'product.bill_note.define1.define_4': [
    'Tài khoản thanh toán: tài khoản VND mà Quý khách đã chọn để trích tiền.',
    'Paying account: the VND account that you chose to pay from.',
  ],
  'product.bill_note.define1.define_5': [
    'Kỳ thanh toán: tháng mà nhà cung cấp gửi hoá đơn đến ngân hàng.',
    'Billing month: the month in which the provider sends us the bill.',
  ],
  'product.bill_note.define1.define_6': [
    'Ngày thanh toán: ngày ngân hàng trích tiền, là ngày 5 hàng tháng.',
    'Payment day: the day on which we pay, the 5th of each month.',
  ],
  'product.bill_note.define1.define_7': [
    'Hoá đơn kế tiếp: hoá đơn đầu tiên phát sinh sau khi Quý khách đăng ký.',
    'Next bill: the first bill that comes after you have registered.',
  ],
  'product.bill_note.define2.title': ['2. Quyền và trách nhiệm', '2. Rights and duties'],
  'product.bill_note.define2.define_1': [
    'Ngân hàng thanh toán toàn bộ số tiền còn nợ trên hoá đơn.',
    'We pay all that is due on the bill.',
  ],
  'product.bill_note.define2.define_2': [
    'Quý khách duy trì đủ số dư trong tài khoản vào ngày thanh toán.',
    'You keep enough money in the account on the payment day.',
  ],
  'product.bill_note.define2.define_3': [
    'Nếu số dư không đủ, ngân hàng không thanh toán một phần hoá đơn.',
    'If the balance is too low, we do not pay a part of the bill.',
  ],
  'product.bill_note.define2.define_4': [
    'Quý khách tự thanh toán hoá đơn mà ngân hàng chưa thanh toán được.',
    'You pay a bill yourself that we could not pay.',
  ],
  'product.bill_note.define2.define_5': [
    'Quý khách có thể huỷ đăng ký bất cứ lúc nào trong ứng dụng.',
    'You can end the registration in the app at any time.',
  ],
  'product.bill_note.define2.define_6': [
    'Việc huỷ đăng ký không áp dụng cho hoá đơn đã được thanh toán.',
    'Ending it does not undo bills that have been paid.',
  ],
  'product.bill_note.define2.define_7': [
    'Ngân hàng giữ lịch sử các lần thanh toán để Quý khách tra cứu.',
    'We keep a list of what was paid for you to look up.',
  ],
  'product.bill_note.define2.define_8': [
    'Ngân hàng thanh toán theo số tiền mà nhà cung cấp thông báo.',
    'We pay the amount that the provider states.',
  ],
  'product.bill_note.define2.define_9': [
    'Quý khách liên hệ nhà cung cấp khi số tiền trên hoá đơn chưa đúng.',
    'You turn to the provider if the amount of a bill is wrong.',
  ],
  'product.bill_note.define2.define_10': [
    'Quý khách báo cho ngân hàng khi đổi số điện thoại hoặc mã khách hàng.',
    'You tell us when your phone number or customer code changes.',
  ],
  'product.bill_note.define2.define_11': [
    'Đăng ký cho mã khách hàng cũ không tự chuyển sang mã mới.',
    'A registration for an old code does not move to a new one.',
  ],
  'product.bill_note.define2.define_12': [
    'Đăng ký kết thúc khi tài khoản thanh toán đóng.',
    'A registration ends when the paying account is closed.',
  ],
  'product.bill_note.define2.define_13': [
    'Ngân hàng có thể tạm dừng dịch vụ để bảo trì và thông báo trước cho Quý khách.',
    'We may pause the service for maintenance, and tell you beforehand.',
  ],
  'product.bill_note.define2.define_14': [
    'Ngân hàng thanh toán vào ngày làm việc kế tiếp khi hệ thống của nhà cung cấp gián đoạn.',
    "We pay on the next working day when the provider's system is interrupted.",
  ],
  'product.bill_note.define2.define_15': [
    'Quý khách chịu phí phạt chậm thanh toán của nhà cung cấp khi tài khoản không đủ số dư.',
    "You bear the provider's late fees when your balance was too low.",
  ],
  'product.bill_note.define2.define_16': [
    'Ngân hàng hoàn lại số tiền đã trích sai do lỗi của ngân hàng.',
    'We return what we have taken by our own mistake.',
  ],
  'product.bill_note.define2.define_17': [
    'Yêu cầu tra soát được tiếp nhận trong vòng 60 ngày kể từ ngày thanh toán.',
    'You can dispute a payment up to 60 days after it.',
  ],
  'product.bill_note.define2.define_18': [
    'Ngân hàng bảo mật thông tin hoá đơn của Quý khách.',
    'We keep your bills confidential.',
  ],
  'product.bill_note.define2.define_19': [
    'Ngân hàng chỉ chia sẻ với nhà cung cấp thông tin cần cho việc thanh toán.',
    'We share with the provider only what the payment needs.',
  ],
  'product.bill_note.define2.define_20': [
    'Quý khách không dùng dịch vụ để thanh toán cho mục đích trái pháp luật.',
    'You do not use the service for anything unlawful.',
  ],
  'product.bill_note.define3.title': [
    '3. Phí dịch vụ: ngân hàng không thu phí thanh toán tự động.',
    '3. Fees: we take no fee for automatic payments.',
  ],
  'product.bill_note.define4.title': [
    '4. Thay đổi điều khoản: ngân hàng thông báo trước ít nhất 15 ngày.',
    '4. Changes to these terms: we tell you at least 15 days before.',
  ],
  'product.bill_note.define5.title': [
    '5. Hiệu lực: từ khi Quý khách xác nhận đăng ký đến khi huỷ.',
    '5. Validity: from your confirmation until you end the registration.',
  ],
} as const;
