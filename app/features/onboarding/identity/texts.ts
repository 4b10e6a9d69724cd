/**
 * Holds the wording of the identity pages as pairs, Vietnamese first and English second; swapping
 * a pair would show the wrong language. `satisfies` makes the compiler reject an entry without
 * both texts, yet keeps the exact keys known to it. Placeholders such as {code} and {key} must be
 * spelled alike in both texts and match the names given to `t`: `days_expire_CCCD` gets its date
 * as `key`. The terms sentence is split in three around the highlighted words, and its last part
 * is empty in English because the sentence ends there. Keep paired <b> marks when rewording the
 * guides.
 */
export const identityTexts = {
  'update_info_2345.title_onboarding': ['Cập nhật giấy tờ và sinh trắc học', 'Update your ID and biometrics'],
  'update_info_2345.how_info_update': ['Vì sao cần cập nhật?', 'Why is this needed?'],
  'update_info_2345.how_info_update_des': [
    'Để chuyển tiền trên 10 triệu đồng không bị gián đoạn',
    'So that your transfers above 10 million VND are not interrupted',
  ],
  'update_info_2345.how_info_update_des1': [
    'Để không ai khác giao dịch thay Quý khách',
    'So that nobody else can make payments in your name',
  ],
  'update_info_2345.what_do_need': ['Quý khách cần có gì?', 'What do you need?'],
  'update_info_2345.card_id_new': ['Thẻ căn cước gắn chip còn hiệu lực', 'Your valid identity card with a chip'],
  'update_info_2345.nfc_enabled_devices': ['Điện thoại đọc được NFC', 'A phone that can read NFC'],
  'update_info_2345.view_detail': ['Xem chi tiết', 'See details'],
  'update_info_2345.title_sheet_decree': ['Quy định về xác thực sinh trắc học', 'The rule on face checks'],
  'update_info_2345.title_nfc_info': ['Đọc chip bằng NFC', 'Reading the chip by NFC'],
  'update_info_2345.begin': ['Bắt đầu', 'Start'],
  'update_info_2345.continue': ['Tiếp tục', 'Continue'],
  'update_info_2345.exit_btn': ['Thoát', 'Leave'],
  'update_info_2345.try_later': ['Để sau', 'Later'],
  'update_info_2345.home': ['Về trang chủ', 'Back to home'],
  'update_info_2345.action_close': ['Đóng', 'Close'],
  'update_info_2345.alert_message_retry': [
    'Chưa kết nối được với ngân hàng. Quý khách vui lòng thử lại sau ít phút.',
    'We could not reach the bank. Please try again in a few minutes.',
  ],
  'update_info_2345.alert_action_retry': ['Thử lại', 'Try again'],
  'update_info_2345.nfc_title': ['NFC là gì?', 'What is NFC?'],
  'update_info_2345.nfc_description': [
    'Là kết nối tầm gần, giúp điện thoại đọc chip khi chạm vào thẻ căn cước.',
    'A short-range connection: the phone reads the chip when it touches your identity card.',
  ],
  'update_info_2345.nfc_use_device': ['Dữ liệu có an toàn không?', 'Is my data safe?'],
  'update_info_2345.nfc_title_save_BCA': [
    'Dữ liệu trong chip do Bộ Công an cấp, được mã hoá khi gửi đến ngân hàng và không lưu trên điện thoại.',
    'The data in the chip comes from the Ministry of Public Security. It is encrypted on its way to us and never stored on the phone.',
  ],
  'update_info_2345.title_list_devices': ['Điện thoại đọc được chip', 'Phones that can read the chip'],
  'update_info_2345.info_list_devices_android': [
    'Điện thoại Android có NFC, từ Android 8 trở lên',
    'Android phones with NFC, from Android 8',
  ],
  'update_info_2345.info_list_devices_ios': ['iPhone 7 trở lên, từ iOS 13', 'iPhone 7 and newer, from iOS 13'],

  'update_info_2345.title_nfc_guide': ['Bật NFC', 'Switch NFC on'],
  'update_info_2345.guide_text_ios1': ['Mở <b>Cài đặt</b> của điện thoại', 'Open the phone’s <b>Settings</b>'],
  'update_info_2345.guide_text_ios2': [
    'Chọn <b>Trung tâm điều khiển</b> và thêm <b>Trình đọc thẻ NFC</b>',
    'Choose <b>Control Centre</b> and add the <b>NFC Tag Reader</b>',
  ],
  'update_info_2345.guide_text_ios3': [
    'Quay lại ứng dụng và chọn <b>Bắt đầu</b>',
    'Come back to the app and choose <b>Start</b>',
  ],
  'update_info_2345.guide_text_android1': ['Mở <b>Cài đặt</b> của điện thoại', 'Open the phone’s <b>Settings</b>'],
  'update_info_2345.guide_text_android2': [
    'Chọn <b>Kết nối</b>, rồi bật <b>NFC</b>',
    'Choose <b>Connections</b> and switch <b>NFC</b> on',
  ],
  'update_info_2345.guide_text_android3': [
    'Quay lại ứng dụng để <b>tiếp tục</b>',
    'Come back to the app to <b>go on</b>',
  ],
  'update_info_2345.turn_on_nfc': ['Mở cài đặt NFC', 'Open the NFC settings'],
  'update_info_2345.title_err_nfc': [
    'Điện thoại này không đọc được chip căn cước',
    'This phone cannot read the chip of your card',
  ],
  'update_info_2345.note_text_err_nfc': [
    'Quý khách vui lòng dùng điện thoại khác, hoặc mang thẻ căn cước đến chi nhánh gần nhất.',
    'Please use another phone, or bring your identity card to the nearest branch.',
  ],

  'update_info_2345.intro_update_note': [
    'Tháo ốp lưng và cầm sẵn thẻ căn cước',
    'Take the case off your phone and have your identity card at hand',
  ],
  'update_info_2345.intro_update_step1': [
    'Chụp mặt trước của thẻ để mở khoá chip',
    'Take a picture of the card’s front: it unlocks the chip',
  ],
  'update_info_2345.intro_update_step2': [
    'Áp thẻ vào mặt lưng điện thoại và giữ yên đến khi đọc xong',
    'Hold the card against the back of the phone and keep it still until it has been read',
  ],
  'update_info_2345.suggest_camera_permission': [
    'Vui lòng cho phép ứng dụng dùng camera trong phần cài đặt của điện thoại.',
    'Please allow the camera in the settings of your phone.',
  ],

  'update_info_2345.title_confirm_info': ['Xác nhận thông tin', 'Check the details'],
  'update_info_2345.note_confirm_info': [
    'Đây là thông tin trong chip căn cước của Quý khách.',
    'This is what the chip of your identity card says.',
  ],
  'update_info_2345.confirm_update_info': [
    'Thông tin màu cam sẽ thay thế thông tin tại ngân hàng.',
    'What is shown in orange will replace our records.',
  ],
  'update_info_2345.fullname': ['Họ và tên', 'Full name'],
  'update_info_2345.birthday': ['Ngày sinh', 'Date of birth'],
  'update_info_2345.gender': ['Giới tính', 'Gender'],
  'update_info_2345.national': ['Quốc tịch', 'Nationality'],
  'update_info_2345.identifier': ['Số căn cước', 'Identity number'],
  'update_info_2345.date_create': ['Ngày cấp', 'Date of issue'],
  'update_info_2345.date_expiration': ['Ngày hết hạn', 'Date of expiry'],
  'update_info_2345.issuing_authority': ['Nơi cấp', 'Issued by'],
  'update_info_2345.info_issue': ['Thông tin không đúng?', 'Is something wrong?'],
  'update_info_2345.term_first': [
    'Khi chọn "Tiếp tục", Quý khách đồng ý cập nhật thông tin theo',
    'By choosing "Continue" you agree that we update your data under our',
  ],
  'update_info_2345.term_high_light': ['điều khoản sử dụng', 'terms of use'],
  'update_info_2345.term_last': ['của ngân hàng.', ''],
  'update_info_2345.title_wrong_info': ['Thông tin trên thẻ chưa đúng', 'The card has a mistake'],
  'update_info_2345.note_wrong_info': [
    'Thông tin tại ngân hàng chưa thay đổi. Quý khách vui lòng liên hệ cơ quan công an để sửa thẻ căn cước, rồi cập nhật lại.',
    'Nothing has been changed. Please have the police correct your identity card, then update your data again.',
  ],
  'newEkyc.nfc.noteWrongInfo': [
    'Quý khách vui lòng liên hệ cơ quan công an để sửa thẻ căn cước, rồi mở tài khoản.',
    'Please have the police correct your identity card, then open your account.',
  ],
  'newEkyc.nfc.wrongButton': ['Dừng mở tài khoản', 'Stop here'],

  'update_info_2345.title_update_completed': ['Cập nhật thành công', 'Your data is up to date'],
  'update_info_2345.des_update_completed': [
    'Ngân hàng đã có dữ liệu căn cước mới nhất.',
    'We have the latest data of your identity card.',
  ],
  'update_info_2345.title_update_pending_cvn': ['Đang cập nhật', 'Your update is being processed'],
  'update_info_2345.des_update_pending_cvn': [
    'Ngân hàng đã nhận dữ liệu và sẽ thông báo khi hoàn tất.',
    'We have your data and will tell you when everything is done.',
  ],
  'update_info_2345.title_process': ['Đang xử lý', 'In progress'],
  'update_info_2345.title_update_fail': ['Cập nhật chưa thành công', 'The update did not succeed'],
  'update_info_2345.des_update_fail': [
    'Quý khách vui lòng thử lại sau, hoặc mang thẻ căn cước đến chi nhánh gần nhất.',
    'Please try again later, or bring your identity card to the nearest branch.',
  ],
  'update_info_2345.action_retry_step': ['Thực hiện lại', 'Try again'],
  'update_info_2345.title_read_card_fail': ['Chưa đọc được thẻ căn cước', 'Your card could not be read'],
  'update_info_2345.des_read_card_fail': [
    'Dữ liệu đọc được chưa đầy đủ. Quý khách vui lòng giữ yên thẻ và thử lại. ({code})',
    'Only part of the chip was read. Please keep the card still and try again. ({code})',
  ],
  'update_info_2345.des_read_card_system_fail': [
    'Hệ thống đang bận. Quý khách vui lòng thử lại sau ít phút. ({code})',
    'The system is busy. Please try again in a few minutes. ({code})',
  ],
  'update_info_2345.des_read_card_uncorrected_fail': [
    'Không xác minh được chip của thẻ. Quý khách vui lòng mang thẻ đến chi nhánh gần nhất. ({code})',
    'The chip of the card could not be verified. Please bring it to the nearest branch. ({code})',
  ],
  'update_info_2345.des_confirm_uncorrected_fail': [
    'Thông tin trên thẻ chưa khớp với ngân hàng. Quý khách vui lòng mang thẻ đến chi nhánh gần nhất. ({code})',
    'The card does not match our records. Please bring it to the nearest branch. ({code})',
  ],
  'update_info_2345.timeout_session': [
    'Phiên cập nhật đã hết hạn. Quý khách vui lòng bắt đầu lại. ({code})',
    'The update took too long. Please start again. ({code})',
  ],
  'update_info_2345.error_OB048': [
    'Thẻ căn cước này không khớp với thông tin của Quý khách tại ngân hàng. ({code})',
    'This identity card does not match the details we hold for you. ({code})',
  ],
  'update_info_2345.error_OB049': ['Thẻ căn cước đã hết hạn. ({code})', 'This identity card has expired. ({code})'],
  'update_info_2345.error_OB050': [
    'Số căn cước này đã đăng ký cho khách hàng khác. ({code})',
    'This identity number belongs to another customer. ({code})',
  ],

  'update_info_2345.error.5002.alert_message': [
    'Không nhận ra thẻ căn cước. Quý khách vui lòng chụp rõ cả mặt thẻ. ({code})',
    'The card was not recognised. Please take a clear picture of its whole front. ({code})',
  ],
  'update_info_2345.error.5007.alert_message': [
    'Ảnh chưa rõ. Quý khách vui lòng chụp lại ở nơi đủ sáng. ({code})',
    'The picture is not clear. Please take it again in good light. ({code})',
  ],
  'update_info_2345.error.5009.alert_message': [
    'Không tìm thấy chip. Quý khách vui lòng áp thẻ vào mặt lưng điện thoại. ({code})',
    'No chip was found. Please hold the card against the back of the phone. ({code})',
  ],
  'update_info_2345.error.5012.alert_message': [
    'Thẻ đã rời điện thoại. Quý khách vui lòng giữ yên thẻ và thử lại. ({code})',
    'The card moved away. Please keep it still and try again. ({code})',
  ],
  'update_info_2345.error.5013.alert_message': [
    'Số trên thẻ không mở được chip. Quý khách vui lòng chụp lại thẻ. ({code})',
    'The number on the card did not unlock the chip. Please take the picture again. ({code})',
  ],
  'update_info_2345.error.5014.alert_message': [
    'Chưa đọc được chip. Quý khách vui lòng tháo ốp lưng và thử lại. ({code})',
    'The chip could not be read. Please take the case off your phone and try again. ({code})',
  ],
  'update_info_2345.error.1029.alert_message': [
    'Thẻ này không phải căn cước gắn chip. ({code})',
    'This is not an identity card with a chip. ({code})',
  ],
  'update_info_2345.error.1034.alert_message': [
    'Không có kết nối mạng. Quý khách vui lòng kiểm tra và thử lại. ({code})',
    'There is no connection. Please check it and try again. ({code})',
  ],
  'update_info_2345.error.1035.alert_message': [
    'Kết nối quá chậm. Quý khách vui lòng thử lại. ({code})',
    'The connection is too slow. Please try again. ({code})',
  ],
  'update_info_2345.error.1053.alert_message': [
    'Đã hết thời gian đọc thẻ. Quý khách vui lòng thử lại. ({code})',
    'Reading the card took too long. Please try again. ({code})',
  ],
  'update_info_2345.error.alert_message_common.alert_message': [
    'Chưa đọc được thẻ. Quý khách vui lòng thử lại. ({code})',
    'The card could not be read. Please try again. ({code})',
  ],
  'update_info_2345.error.default_message': [
    'Có lỗi khi đọc thẻ. Quý khách vui lòng thử lại sau. ({code})',
    'Something went wrong while reading the card. Please try again later. ({code})',
  ],

  'update_info_2345.content_not_collected': [
    'Cập nhật căn cước để giao dịch không gián đoạn.',
    'Please update your ID so that your payments are not interrupted.',
  ],
  'update_info_2345.days_expire_CCCD': [
    'Căn cước hết hạn ngày {key}. Vui lòng cập nhật khi có thẻ mới.',
    'Your card expires on {key}. Please update your data when you have a new one.',
  ],
  'update_info_2345.title_user_infomation': ['Thông tin cá nhân', 'Personal data'],
  'update_info_2345.name': ['Họ và tên', 'Full name'],
  'update_info_2345.cccd_number': ['Số căn cước', 'Identity number'],
  'update_info_2345.date_expired_cccd': ['Ngày hết hạn', 'Date of expiry'],
  'update_info_2345.title_acct_info': ['Thông tin đăng nhập', 'Sign-in data'],
  'update_info_2345.address_info': ['Địa chỉ', 'Address'],
  'infomation.user_name': ['Tên đăng nhập', 'User name'],
  'infomation.cif_name': ['Mã khách hàng', 'Customer number'],
} satisfies Record<string, readonly [string, string]>;
