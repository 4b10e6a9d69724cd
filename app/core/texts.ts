/** [Vietnamese, English]; `{name}` marks a value that the caller fills in. */
export const coreTexts = {
  'action.action_back': ['Quay lại', 'Back'],
  'action.action_call_center': ['Gọi tổng đài', 'Call the hotline'],
  'action.action_cancel': ['Huỷ', 'Cancel'],
  'action.action_cancel_transaction': ['Huỷ giao dịch', 'Cancel transaction'],
  'action.action_close': ['Đóng', 'Close'],
  'action.action_complete': ['Hoàn thành', 'Done'],
  'action.action_continue': ['Tiếp tục', 'Continue'],
  'action.action_delete': ['Xoá', 'Delete'],
  'action.action_done': ['Đồng ý', 'OK'],
  'action.action_edit': ['Chỉnh sửa', 'Edit'],
  'action.action_end_transaction': ['Kết thúc giao dịch', 'End transaction'],
  'action.action_login': ['Đăng nhập', 'Sign in'],
  'action.action_logout': ['Đăng xuất', 'Sign out'],
  'action.action_note': ['Lưu ý', 'Please note'],
  'action.action_reactive': ['Kích hoạt lại', 'Activate again'],
  'action.action_retry': ['Thử lại', 'Try again'],
  'action.action_update': ['Cập nhật', 'Update'],
  'action.cancel': ['Huỷ', 'Cancel'],

  'account.reissue_screen.init_failed': [
    'Hệ thống đang bận. Quý khách vui lòng thử lại sau.',
    'The system is busy. Please try again later.',
  ],

  'application.alert_notification_cancel': ['Huỷ', 'Cancel'],
  'application.another_payment': ['Thanh toán khác', 'Another payment'],
  'application.another_transaction': ['Giao dịch khác', 'Another transaction'],
  'application.change_language': ['Quý khách muốn chuyển sang tiếng Anh?', 'Do you want to switch to Vietnamese?'],
  'application.copy': ['Đã sao chép', 'Copied'],
  'application.holder_search': ['Tìm kiếm', 'Search'],
  'application.input_empty': ['Quý khách vui lòng nhập đầy đủ thông tin', 'Please fill in all the information'],
  'application.interrupted': [
    'Kết nối gián đoạn, vui lòng thử lại sau',
    'The connection was interrupted. Please try again later.',
  ],
  'application.logout_success': ['Đăng xuất thành công', 'You are signed out'],
  'application.mess_send_email_succ': ['Gửi email thành công', 'The email has been sent'],
  'application.mess_timeout': [
    'Giao dịch đang được xử lý. Vui lòng kiểm tra lịch sử giao dịch trước khi thực hiện lại.',
    'Your request is being processed. Please check your transaction history before trying again.',
  ],
  'application.message_empty_result': ['Không tìm thấy kết quả phù hợp', 'No matching results'],
  'application.message_error': [
    'Hệ thống đang bận. Quý khách vui lòng thử\u00a0lại\u00a0sau.',
    'The system is busy. Please try again later.',
  ],
  'application.message_schedule_success': ['Đặt lịch giao dịch thành công', 'Your transaction is scheduled'],
  'application.message_signout': [
    'Quý khách có chắc chắn muốn đăng xuất? Thông tin của Quý khách trên thiết bị này sẽ được xoá.',
    'Do you want to sign out? Your information on this device will be removed.',
  ],
  'application.message_success': ['Giao dịch thành công', 'Transaction successful'],
  'application.network_error': [
    'Không có kết nối mạng. Vui lòng kiểm tra và thử lại.',
    'No network connection. Please check it and try again.',
  ],
  'application.not_available': ['Tính năng này hiện chưa được hỗ trợ.', 'This feature is not available yet.'],
  'application.password_ends': [
    'Mật khẩu không bắt đầu hoặc kết thúc bằng dấu cách',
    "A password can't begin or end with a space",
  ],
  'application.note': ['Lưu ý', 'Please note'],
  'application.pinCommon': [
    'Mã PIN quá đơn giản. Quý khách vui lòng chọn mã PIN khác.',
    'This PIN is too easy to guess. Please choose another one.',
  ],
  'application.save_info': ['Lưu thông tin', 'Save'],
  'application.send_email': ['Gửi email', 'Send email'],
  'application.success': ['Thành công', 'Success'],
  'application.system_error': [
    'Hệ thống đang bận. Quý khách vui lòng thử lại sau.',
    'The system is busy. Please try again later.',
  ],
  'application.phone_locked': [
    'Điện thoại chưa mở được dữ liệu bảo mật. Quý khách vui lòng thử lại sau ít phút.',
    'Your phone has not opened its secure storage yet. Please try again in a few minutes.',
  ],
  'application.phone_full': [
    'Điện thoại đã đầy bộ nhớ. Quý khách vui lòng giải phóng dung lượng để không phải đăng nhập lại từ đầu.',
    'Your phone is full. Please free some space, or you will have to start again with your password next time.',
  ],
  'application.slow_phone': [
    'Điện thoại chưa mở được dữ liệu của ứng dụng. Nếu phải chờ lâu, Quý khách vui lòng khởi động lại điện thoại.',
    'Your phone has not opened the data of this app yet. If this takes long, please restart your phone.',
  ],
  'application.title_alert_notification': ['Thông báo', 'Notice'],
  'application.title_alert_warning': ['Cảnh báo', 'Warning'],
  'application.title_confirm': ['Xác nhận', 'Confirm'],
  'application.form_not_loaded': ['Chưa tải được thông tin', 'This page could not be loaded'],
  'application.try_again': ['Thử lại', 'Try again'],
  'application.type': ['Công ty chứng khoán', 'Securities company'],
  'application.verify': ['Xác thực giao dịch', 'Confirm transaction'],
  'application.version': ['Phiên bản', 'Version'],
  'application.warning_transfer': ['Cập nhật giấy tờ tuỳ thân', 'Update your ID'],
  'application.year': ['năm', 'year'],

  'bioCode.NOT_AVAILABLE': [
    'Thiết bị không hỗ trợ xác thực sinh trắc học.',
    'This device does not support biometrics.',
  ],
  'bioCode.NOT_ENROLLED': [
    'Quý khách chưa cài đặt vân tay hoặc khuôn mặt trên thiết bị.',
    'No fingerprint or face has been set up on this device.',
  ],
  'bioCode.SYSTEM_CANCELED': ['Hệ thống đã huỷ xác thực sinh trắc học.', 'The system cancelled the biometric check.'],
  'bioCode.USER_CANCELED': ['Quý khách đã huỷ xác thực sinh trắc học.', 'You cancelled the biometric check.'],
  'bioCode.authenfail': [
    'Xác thực sinh trắc học không thành công. Quý khách vui lòng thử lại.',
    'The biometric check failed. Please try again.',
  ],
  'bioCode.changed': [
    'Vân tay hoặc khuôn mặt trên thiết bị đã thay đổi. Quý khách vui lòng thiết lập lại sinh trắc học cho ứng dụng.',
    'The fingerprints or face on this device have changed. Please set up biometrics for the app again.',
  ],
  'bioCode.not_here': [
    'Quý khách chưa cài đặt xác thực bằng sinh trắc học trên điện thoại này.',
    'Confirming by fingerprint or face is not set up on this phone.',
  ],
  'bioCode.anew': ['Cài đặt lại sinh trắc học', 'Set up biometrics again'],
  'bioCode.keep': ['Xác nhận để thiết lập sinh trắc học cho ứng dụng', 'Confirm to set up biometrics for the app'],
  'bioCode.error': ['Không thể xác thực sinh trắc học', 'Biometrics cannot be used'],
  'bioCode.notPermit': [
    'Quý khách vui lòng cho phép ứng dụng dùng sinh trắc học trong phần cài đặt của thiết bị.',
    'Please allow the app to use biometrics in the settings of your device.',
  ],
  'bioCode.setting': ['Cài đặt', 'Settings'],

  'employee.phoneNumber': ['Số điện thoại', 'Phone number'],

  'loyalty_v2.error_message': [
    'Chưa thực hiện được yêu cầu. Quý khách vui lòng thử lại sau.',
    'Your request could not be completed. Please try again later.',
  ],

  'market_place.understood': ['Đã hiểu', 'Got it'],

  'notification.channel': ['Thông báo của ngân hàng', 'Messages from the bank'],
  'permisionLocation.cancel': ['Để sau', 'Not now'],
  'permisionLocation.content': [
    'Để nhận ưu đãi gần Quý khách, vui lòng cho phép ứng dụng dùng vị trí trong phần cài đặt của thiết bị.',
    'To receive offers near you, please allow the app to use your location in the settings of your device.',
  ],
  'permisionLocation.goToSetup': ['Mở Cài đặt', 'Open settings'],
  'permisionLocation.title': ['Quyền truy cập vị trí', 'Access to your location'],

  'product.card_number': ['Số thẻ', 'Card number'],
  'product.service_list.electric': ['Tiền điện', 'Electricity'],
  'product.service_list.fee': ['Học phí', 'Tuition fees'],
  'product.service_list.fixed_mobile': ['Điện thoại cố định', 'Landline'],
  'product.service_list.insurrance': ['Bảo hiểm - Tài chính', 'Insurance and finance'],
  'product.service_list.internet': ['Internet', 'Internet'],
  'product.service_list.mobile_payment': ['Di động trả sau', 'Postpaid mobile'],
  'product.service_list.television': ['Truyền hình', 'Television'],
  'product.service_list.ticket': ['Vé máy bay, tàu xe', 'Travel tickets'],
  'product.service_list.water': ['Tiền nước', 'Water'],
  'product.title_card_recharge': ['Nạp tiền thẻ trả trước', 'Load a prepaid card'],
  'product.title_card_vetc': ['Nạp tiền tài khoản thu phí', 'Top up a toll account'],

  'saving.cardMobile': ['Nạp tiền điện thoại', 'Mobile top-up'],
  'saving.title_fee': ['Học phí', 'Tuition fees'],

  'transfer.QRZaloInvalid': [
    'Mã QR không hợp lệ. Quý khách vui lòng kiểm tra lại.',
    'This QR code is not valid. Please check it and try again.',
  ],
  'transfer.continue_tranfer': ['Tiếp tục chuyển', 'Continue the transfer'],
  'transfer.normal_transfer': ['Chuyển tiền thường', 'Use a standard transfer'],
  'transfer.understand': ['Đã hiểu', 'Got it'],

  'ttr.deposit': ['Đặt cọc học phí', 'Tuition deposit'],
  'ttr.less12Months': ['Trợ cấp thân nhân dưới 12 tháng', 'Allowance for a relative, less than 12 months'],
  'ttr.over12Months': ['Trợ cấp thân nhân từ 12 tháng', 'Allowance for a relative, 12 months or more'],
  'ttr.paySchoolFee': ['Thanh toán học phí', 'Payment of tuition'],
  'ttr.receive_is_sponsor': ['Sinh hoạt phí cho người bảo trợ', 'Living costs, paid to the sponsor'],
  'ttr.receive_is_student': ['Sinh hoạt phí cho du học sinh', 'Living costs, paid to the student'],
  'ttr.relativeAllowance': ['Trợ cấp thân nhân', 'Allowance for a relative'],
  'ttr.submit_notice': [
    'Ngân hàng đã nhận hồ sơ của Quý khách và sẽ phản hồi trong giờ làm việc.',
    'We have received your application and will answer during working hours.',
  ],
  'ttr.transfer_subsistence': ['Chuyển tiền sinh hoạt phí', 'Transfer of living costs'],
  'ttr.tuition': ['Chuyển tiền học phí', 'Transfer of tuition'],

  'version.content': [
    'Đã có phiên bản mới của ứng dụng. Quý khách vui lòng cập nhật để tiếp tục sử dụng.',
    'A new version of the app is available. Please update it to continue.',
  ],
  'version.new_app_button': ['Tải ứng dụng QZB Digital Bank', 'Get QZB Digital Bank'],
  'version.new_app_title': ['QZB Digital Bank chính thức ra mắt', 'QZB Digital Bank is here'],
} satisfies Record<string, readonly [string, string]>;
