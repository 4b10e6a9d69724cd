type Guide = [title: string, ...steps: string[]];

/** The user guides, by file name: a title and the steps, in both languages. */
export const GUIDES: Record<string, { vi: Guide; en: Guide }> = {
  'interbank-transfer': {
    vi: [
      'Chuyển khoản liên ngân hàng',
      'Trên Trang chủ, chọn Chuyển tiền, rồi chọn Chuyển tiền liên ngân hàng.',
      'Chọn cách chuyển: chuyển nhanh 24/7, chuyển đến thẻ hoặc chuyển thường.',
      'Chọn người thụ hưởng đã lưu, hoặc nhập ngân hàng và số tài khoản. Ứng dụng hiện tên người thụ hưởng để Quý khách kiểm tra.',
      'Nhập số tiền và nội dung, chọn Tiếp tục.',
      'Kiểm tra lại thông tin và xác thực bằng mã SMS, Soft Token hoặc sinh trắc học.',
    ],
    en: [
      'Transfer to another bank',
      'On the home page, choose Transfer, then Transfer to another bank.',
      'Choose how to send it: a fast transfer 24/7, a transfer to a card or a standard transfer.',
      'Choose a saved beneficiary, or enter the bank and the account number. The app shows the name, so that you can check it.',
      'Enter the amount and the message, then choose Continue.',
      'Check the details and confirm with a code by SMS, Soft Token or biometrics.',
    ],
  },
  'phone-card': {
    vi: [
      'Mua thẻ điện thoại',
      'Trên Trang chủ, chọn Thẻ điện thoại.',
      'Chọn nhà mạng, mệnh giá và số lượng thẻ.',
      'Chọn tài khoản thanh toán, chọn Tiếp tục và xác thực giao dịch.',
      'Mã thẻ hiện trên màn hình kết quả. Không chia sẻ mã thẻ cho người khác.',
    ],
    en: [
      'Buy top-up cards',
      'On the home page, choose Phone cards.',
      'Choose the carrier, the amount and how many cards you want.',
      'Choose the account to pay from, then Continue, and confirm the payment.',
      'The card codes appear on the result page. Never share them with anyone.',
    ],
  },
  'phone-top-up': {
    vi: [
      'Nạp tiền điện thoại',
      'Trên Trang chủ, chọn Nạp tiền điện thoại.',
      'Nhập số điện thoại, hoặc chọn từ danh bạ.',
      'Chọn số tiền và tài khoản thanh toán.',
      'Kiểm tra số điện thoại một lần nữa và xác thực giao dịch.',
    ],
    en: [
      'Mobile top-up',
      'On the home page, choose Top-up.',
      'Enter the phone number, or choose it from your contacts.',
      'Choose the amount and the account to pay from.',
      'Check the phone number once more and confirm the payment.',
    ],
  },
  bills: {
    vi: [
      'Thanh toán hóa đơn',
      'Trên Trang chủ, chọn Thanh toán hoá đơn, rồi chọn loại dịch vụ và nhà cung cấp.',
      'Nhập mã khách hàng ghi trên hoá đơn.',
      'Kiểm tra tên khách hàng, kỳ thanh toán và số tiền.',
      'Chọn tài khoản thanh toán và xác thực giao dịch.',
    ],
    en: [
      'Pay bills',
      'On the home page, choose Pay bills, then the service and the provider.',
      'Enter the customer code that stands on the bill.',
      'Check the name, the billing month and the amount.',
      'Choose the account to pay from and confirm the payment.',
    ],
  },
  savings: {
    vi: [
      'Mở sổ tiết kiệm',
      'Trên Trang chủ, chọn Tiết kiệm, rồi chọn Mở tiết kiệm trực tuyến.',
      'Chọn tài khoản nguồn, nhập số tiền và chọn kỳ hạn.',
      'Chọn cách nhận lãi và việc cần làm khi đến hạn.',
      'Đọc điều khoản, kiểm tra thông tin và xác thực giao dịch.',
    ],
    en: [
      'Open a savings account',
      'On the home page, choose Savings, then Open online savings.',
      'Choose the account to pay from, enter the amount and choose a term.',
      'Choose how you receive the interest and what happens on the due date.',
      'Read the terms, check the details and confirm.',
    ],
  },
  'qr-payment': {
    vi: [
      'Thanh toán Ovenk',
      'Trên Trang chủ, chọn Quét mã QR và đưa mã Ovenk của cửa hàng vào khung hình.',
      'Kiểm tra tên cửa hàng và số tiền; nhập số tiền nếu mã chưa có.',
      'Chọn tài khoản thanh toán và xác thực giao dịch.',
      'Cho nhân viên cửa hàng xem màn hình kết quả.',
    ],
    en: [
      'Ovenk payments',
      'On the home page, choose Scan QR code and point the camera at the shop’s Ovenk code.',
      'Check the name of the shop and the amount; enter the amount if the code has none.',
      'Choose the account to pay from and confirm the payment.',
      'Show the result page to the shop’s staff.',
    ],
  },
  'credit-card': {
    vi: [
      'Thanh toán thẻ tín dụng',
      'Trong mục Tài khoản, chọn thẻ tín dụng cần thanh toán.',
      'Chọn thanh toán toàn bộ, thanh toán tối thiểu hoặc nhập số tiền khác.',
      'Chọn tài khoản nguồn và xác thực giao dịch.',
      'Hạn mức của thẻ được cập nhật ngay sau khi thanh toán thành công.',
    ],
    en: [
      'Repay a credit card',
      'Under Accounts, choose the credit card to repay.',
      'Choose the full balance, the minimum payment or another amount.',
      'Choose the account to pay from and confirm the payment.',
      'The card’s limit is updated as soon as the payment has succeeded.',
    ],
  },
};
