/** Words of scheduled transfers and of transfers to securities accounts. */
export const scheduleTexts = {
  'transfer.transfer_date': ['Chuyển vào ngày', 'Once, on'],
  'transfer.frequency_date': ['Chuyển định kỳ', 'Repeat'],
  'transfer.title_loop': ['Lặp lại', 'How often'],
  'transfer.title_start': ['Ngày bắt đầu', 'First transfer'],
  'transfer.title_end': ['Kết thúc', 'Until'],
  'transfer.end_date': ['Vào ngày', 'On a date'],
  'transfer.holder_end_after': ['Nhập số lần', 'How many'],

  'transfer.saving': ['Tiết kiệm', 'Savings'],
  'transfer.schedule_transfer': ['Chuyển tiền đặt lịch', 'Transfers'],
  'transfer.empty_transacion': ['Chưa có giao dịch đặt lịch nào', 'Nothing is scheduled here'],
  'transfer.no_schedules': [
    'Chưa tải được danh sách giao dịch đặt lịch',
    'Your scheduled transfers could not be loaded',
  ],
  'transfer.manager_transfer_detail': ['Chi tiết giao dịch', 'Details'],
  'transfer.from_account': ['Tài khoản nguồn', 'From account'],
  'transfer.start_date': ['Từ ngày', 'From'],
  'transfer.to_date': ['Đến ngày', 'Until'],
  'transfer.frequency_transfer': ['Tần suất', 'How often'],
  'transfer.delete_mess': [
    'Quý khách có chắc muốn xoá giao dịch đặt lịch này?',
    'Do you want to delete this scheduled transfer?',
  ],

  'stocktransfer.emptyAccount': [
    'Quý khách vui lòng kiểm tra tên chủ tài khoản chứng khoán trước khi tiếp tục',
    'Please check whose securities account this is before you continue',
  ],
  'stocktransfer.face_title': ['Xác thực khuôn mặt', 'Face check'],
  'stocktransfer.face_wanted': [
    'Vui lòng xác thực khuôn mặt để tiếp tục giao dịch',
    'Please confirm with your face to go on',
  ],
  'stocktransfer.face_why': [
    'Phương thức xác thực khuôn mặt được áp dụng cho các giao dịch có giá trị lớn để đảm bảo an toàn và bảo mật khi giao dịch trực tuyến',
    'Large transactions are confirmed with your face, so that nobody else can make them online',
  ],
  'stocktransfer.face_guide': ['Hướng dẫn chụp ảnh', 'How to take the picture'],
  'stocktransfer.face_hide': ['Không hiển thị lại cho các giao dịch sau', 'Do not show this again'],
  'stocktransfer.subAcc': ['Tiểu khoản', 'Sub-account'],
  'stocktransfer.selectSubAcc': ['Chọn tiểu khoản nhận tiền', 'Which sub-account gets the money?'],
  'stocktransfer.stockCompany': ['Tài khoản của công ty chứng khoán', 'Account of the securities company'],
  'transfer.stockAcc': ['Tài khoản chứng khoán', 'Securities account'],
  'transfer.holder_stockAcc': ['Nhập số tài khoản chứng khoán', 'Enter the account number'],
  'luckymoney.benefitAccountName': ['Người nhận lì xì', 'Who gets it'],
} as const;
