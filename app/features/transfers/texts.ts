/**
 * Maps each text key of the transfer screens to a pair, Vietnamese first and English second; the
 * position alone tells the language, so the order must not change. Names in braces, such as
 * {amount}, {name}, {signs} and {key}, are places to fill in and have to be spelled alike in both
 * texts of a pair. A few texts also contain <b> tags or a line break. Keys are plain strings with
 * several prefixes and some unusual spellings, and a lookup has to use them exactly so. The const
 * assertion keeps keys and texts as literal, read-only types.
 */
export const transfersTexts = {
  'transfer.benefit_not_saved': ['Chưa lưu được người thụ hưởng', 'The beneficiary was not saved'],
  'transfer.internal_transfer': ['Chuyển tiền trong ngân hàng', 'Transfer within the bank'],
  'transfer.stock_transfer': ['Chuyển tiền chứng khoán', 'Transfer to a securities account'],
  'transfer.receipt_stays': [
    'Biên lai chưa gửi lại được cho ứng dụng nhắn tin',
    'The receipt could not be sent back to the messenger',
  ],
  'transfer.manager_transfer': ['Quản lý lịch chuyển tiền', 'Scheduled transfers'],
  'ttr.selling_foreign_currency': ['Bán ngoại tệ', 'Sell foreign currency'],

  'transfer.holder_amount': ['Nhập số tiền', 'Enter the amount'],
  'transfer.holder_content': ['Nhập nội dung chuyển tiền', 'Enter a message'],
  'transfer.time': ['Thời gian', 'Time'],
  'transfer.trans_now': ['Chuyển ngay', 'Now'],
  'transfer.schedule': ['Đặt lịch', 'Schedule'],
  'transfer.not_sent': ['Không gửi được {signs}', "{signs} can't be sent"],
  'transfer.sent_plain': ['Nội dung được gửi không dấu', 'Your message is sent without accents'],
  'transfer.note_internal': [
    'Người thụ hưởng có tiền ngay, kể cả ngoài giờ làm việc. Chuyển tiền trong ngân hàng được miễn phí. Quý khách vui lòng kiểm tra tên người thụ hưởng trước khi xác nhận.',
    'The money arrives at once, day and night, and free of charge. Please check the name of the beneficiary before you confirm.',
  ],
  'transfer.input_benefit': ['Nhập số tài khoản hoặc tên gợi nhớ', 'Enter an account number or a short name'],
  'transfer.error_same_virtual_account': [
    'Tài khoản thụ hưởng phải khác tài khoản nguồn',
    'Please choose another account than the one that pays',
  ],
  'transfer.verify_signature': [
    'Không xác minh được đường dẫn chuyển tiền này. Để an toàn, Quý khách vui lòng không tiếp tục giao dịch.',
    'This transfer link could not be verified. For your safety, please do not go on with it.',
  ],
  'transfer.code_for': [
    'Nhập mã xác thực được gửi qua SMS để chuyển <b>{amount} VND</b> đến {name}',
    'Enter the code that we sent by SMS to transfer <b>{amount} VND</b> to {name}',
  ],
  'transfer.no_code': [
    'Chưa lấy được mã xác thực. Quý khách vui lòng thử lại.',
    'There is no code for this transfer yet. Please try again.',
  ],

  'transfer_new.notify': ['Thông báo', 'Notice'],
  'transfer_new.check_again': ['Kiểm tra lại', 'Check again'],
  'transfer_new.understood': ['Đã hiểu', 'Got it'],
  'transfer_new.continue': ['Tiếp tục', 'Continue'],

  'transfer.from_acct': ['Người chuyển', 'From'],
  'transfer.benefit_account_number': ['Số tài khoản thụ hưởng', 'Beneficiary account'],
  'transfer.benefit_card_number': ['Số thẻ thụ hưởng', 'Beneficiary card'],
  'transfer.benefit_account_name': ['Tên người thụ hưởng', 'Name of the beneficiary'],
  'transfer.tranfer_schedule_success_detail': [
    'Thời gian thực hiện: {key}. Quý khách có thể xem hoặc huỷ tại mục Quản lý lịch chuyển tiền.',
    'Time of transfer: {key}. You can see or cancel it under Scheduled transfers.',
  ],
  'transfer.tranfer_manager2': ['Quản lý lịch chuyển tiền', 'Scheduled transfers'],
  'product.errorDefault': [
    'Hệ thống tạm thời gián đoạn.\nXin Quý khách vui lòng thử lại sau.',
    'The system is temporarily interrupted. Please try again later.',
  ],
  'luckymoney.share': ['Chia sẻ', 'Share'],

  'transfer.tranfer': ['chuyển tiền', 'transfers money'],
  'transfer.bnfOwn': ['Tài khoản của tôi', 'My accounts'],
  'transfer.bnfTrust': ['Người thụ hưởng tin cậy', 'Trusted beneficiaries'],
  'transfer.bnfNotTrust': ['Người thụ hưởng đã lưu', 'Saved beneficiaries'],
  'transfer.bnfHis': ['Giao dịch gần đây', 'Recent transfers'],
  'transfer.daily': ['Hàng ngày', 'Daily'],
  'transfer.weekly': ['Hàng tuần', 'Weekly'],
  'transfer.monthly': ['Hàng tháng', 'Monthly'],
  'transfer.endTypeC': ['Số lần', 'Times'],
  'transfer.never_end': ['Không kết thúc', 'Never'],
} as const;
