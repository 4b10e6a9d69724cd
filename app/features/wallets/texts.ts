/**
 * Holds the wallet texts as pairs, Vietnamese first and English second; the order carries the
 * language, so it must not be swapped. Many keys are put together at run time, so a search for the
 * whole key may find no use: in useApplePayCard, pendingIDVRemote becomes pending_remote and then
 * valid_card_list_for_apple_pay.error.pending_remote.content. The apple_pay_intro and google_pay
 * groups share endings such as content_step1_title, so a shared component can take the prefix as
 * its wallet. A placeholder such as {deviceName} must keep its name in both languages, and <b>
 * marks must stay paired.
 */
export const walletsTexts = {
  'common_apple_pay.common_error': [
    'Chưa nhận được phản hồi. Quý khách vui lòng thử lại.',
    'We did not get a response. Please try again.',
  ],
  'common_apple_pay.add_card_failed': [
    'Chưa thêm được thẻ vào Ví. Quý khách vui lòng thử lại.',
    'The card could not be added to your wallet. Please try again.',
  ],
  'common_apple_pay.card_type.Credit': ['Thẻ tín dụng', 'Credit card'],
  'common_apple_pay.card_type.Debit': ['Thẻ ghi nợ', 'Debit card'],

  'apple_pay_intro.screen_title': ['Thêm thẻ vào Ví', 'Add a card to your wallet'],
  'apple_pay_intro.main_title': ['Thanh toán một chạm với Apple Pay', 'Pay with one touch using Apple Pay'],
  'apple_pay_intro.new_payment_method': ['Thẻ luôn ở trong điện thoại', 'Your card is in your phone'],
  'apple_pay_intro.new_payment_method_description': [
    'Thanh toán tại cửa hàng, trên web và ứng dụng mà không cần mang thẻ.',
    'Pay in shops, on the web and in apps without carrying the card.',
  ],
  'apple_pay_intro.one_touch_trading': ['Chạm là xong', 'One touch is enough'],
  'apple_pay_intro.one_touch_trading_description': [
    'Đưa điện thoại lại gần máy có biểu tượng không tiếp xúc.',
    'Hold your phone near any terminal with the contactless sign.',
  ],
  'apple_pay_intro.simple_installation': ['Thêm thẻ trong một phút', 'Added within a minute'],
  'apple_pay_intro.simple_installation_description': [
    'Chọn thẻ ngay tại đây, không cần nhập số thẻ.',
    'Choose the card right here. There is no number to type.',
  ],
  'apple_pay_intro.confirm_btn_text': ['Tiếp tục', 'Continue'],
  'apple_pay_intro.missing_card': [
    'Quý khách chưa có thẻ dùng được với Apple Pay. Ngân hàng có thể liên hệ để tư vấn mở thẻ.',
    'You have no card that works with Apple Pay yet. We can call you about one.',
  ],
  'apple_pay_intro.missing_card_next_btn': ['Đăng ký tư vấn', 'Ask for a call'],
  'apple_pay_intro.staff_missing_card': [
    'Quý khách chưa có thẻ dùng được với Apple Pay. <b>Cán bộ nhân viên</b> có thể mở thẻ tín dụng ngay trên ứng dụng.',
    'You have no card that works with Apple Pay yet. <b>Bank staff</b> can open a credit card in the app.',
  ],
  'apple_pay_intro.staff_missing_card_next_btn': ['Mở thẻ tín dụng', 'Open a credit card'],
  'apple_pay_intro.find_branches_offices': ['Tìm chi nhánh, phòng giao dịch', 'Find a branch'],
  'apple_pay_intro.go_to_intro': ['Thêm vào Apple Wallet', 'Add to Apple Wallet'],
  'apple_pay_intro.config_card_in_wallet': ['Thẻ đã có trong Apple Wallet', 'This card is in Apple Wallet'],
  'apple_pay_intro.apple_apple_btn_content': ['Thêm thẻ vào Apple Pay', 'Add a card to Apple Pay'],
  'apple_pay_intro.add_to_wallet': ['Thêm vào Apple Wallet', 'Add to Apple Wallet'],

  'apple_pay_intro.added_apple_pay_card': ['Thẻ trong Apple Wallet', 'Card in Apple Wallet'],
  'apple_pay_intro.instruction_des': [
    'Thẻ đã sẵn sàng để thanh toán bằng điện thoại',
    'Your card is ready to pay by phone',
  ],
  'apple_pay_intro.instruction_des_primary_text': ['Cách thanh toán', 'How to pay'],
  'apple_pay_intro.remove_card_from_wallet': ['Cách gỡ thẻ khỏi Ví', 'How to remove the card'],
  'apple_pay_intro.btn_confirm': ['Thêm thẻ khác', 'Add another card'],
  'apple_pay_intro.btn_view_card': ['Xem thẻ trong Ví', 'View it in the wallet'],
  'apple_pay_intro.modal_instruction_title': ['Cách thanh toán', 'How to pay'],
  'apple_pay_intro.title_instruction_modal': ['Thanh toán tại cửa hàng', 'Paying in shops'],
  'apple_pay_intro.heading_modal_remove': ['Làm theo ba bước', 'It takes three steps'],
  'apple_pay_intro.content_step1_title': ['Mở Apple Pay', 'Open Apple Pay'],
  'apple_pay_intro.content_step1_des': [
    'Nhấn đúp nút sườn, hoặc nút Home trên máy có Touch ID.',
    'Double-click the side button, or the Home button on phones with Touch ID.',
  ],
  'apple_pay_intro.content_step2_title': ['Xác thực chủ thẻ', 'Confirm that it is you'],
  'apple_pay_intro.content_step2_des': [
    'Dùng Face ID, Touch ID hoặc mật mã của máy.',
    'By Face ID, Touch ID or passcode.',
  ],
  'apple_pay_intro.content_step3_title': ['Đưa lại gần máy thanh toán', 'Hold it near the terminal'],
  'apple_pay_intro.content_step3_des': [
    'Giữ điện thoại đến khi màn hình hiện dấu tích và chữ Xong.',
    'Keep it there until the screen shows a tick and Done.',
  ],
  'apple_pay_intro.title_device_list': ['Thiết bị thanh toán bằng thẻ này', 'Devices that pay with this card'],
  'apple_pay_intro.is_linked': ['Đã liên kết', 'Linked'],
  'apple_pay_intro.not_supported_device': [
    'Thiết bị này không thanh toán được qua Apple Pay. Quý khách cần iPhone hoặc iPad có Face ID hoặc Touch ID.',
    'This device cannot pay with Apple Pay. It takes an iPhone or iPad with Face ID or Touch ID.',
  ],
  'apple_pay_intro.got_it': ['Đã hiểu', 'Got it'],
  'apple_pay_intro.remove_card_title': ['Gỡ thẻ khỏi Ví', 'Remove the card'],
  'apple_pay_intro.content_step1_des_remove_card': [
    'Mở ứng dụng <b>Ví</b> và chọn thẻ cần gỡ.',
    'Open <b>Wallet</b> and choose the card.',
  ],
  'apple_pay_intro.content_step2_des_remove_card': [
    'Chạm dấu <b>ba chấm</b>, rồi <b>Chi tiết thẻ</b>.',
    'Touch the <b>three dots</b>, then <b>Card Details</b>.',
  ],
  'apple_pay_intro.content_step3_des_remove_card': [
    'Kéo xuống cuối và chọn <b>Xoá thẻ</b>.',
    'Scroll to the end and choose <b>Remove Card</b>.',
  ],
  'apple_pay_intro.call_center': ['Gọi tổng đài', 'Call the hotline'],
  'apple_pay_intro.open_wallet': ['Mở ứng dụng Ví', 'Open Wallet'],

  'apple_pay_navigate_note.note': ['<b>Tìm thẻ ở đâu?</b>', '<b>Where is my card?</b>'],
  'apple_pay_navigate_note.description': [
    'Mỗi thiết bị có danh sách thẻ riêng.',
    'Each device has a list of cards of its own.',
  ],
  'apple_pay_navigate_note.description_phone': [
    '<b>iPhone:</b> thẻ nằm trong ứng dụng Ví.',
    '<b>iPhone:</b> the card is in the Wallet app.',
  ],
  'apple_pay_navigate_note.description_watch': [
    '<b>Apple Watch:</b> thêm thẻ trong ứng dụng Watch, mục Ví & Apple Pay.',
    '<b>Apple Watch:</b> add it in the Watch app, under Wallet & Apple Pay.',
  ],

  'valid_card_list_for_apple_pay.screen_title': ['Chọn thẻ', 'Choose a card'],
  'valid_card_list_for_apple_pay.screen_description': [
    'Chọn thẻ để thanh toán bằng iPhone',
    'Choose the card that your iPhone pays with',
  ],
  'valid_card_list_for_apple_pay.list_card_text_title': ['Thẻ của Quý khách', 'Your cards'],
  'valid_card_list_for_apple_pay.card_in_list_status.14': ['Đang hoạt động', 'Active'],
  'valid_card_list_for_apple_pay.card_in_list_status.176': ['Đang khoá', 'Locked'],
  'valid_card_list_for_apple_pay.card_in_list_status.64': ['Chưa kích hoạt', 'Not activated'],
  'valid_card_list_for_apple_pay.card_locked_msg': [
    'Thẻ đang <b>bị khoá</b>. Quý khách mở khoá thẻ trước khi thêm vào Ví.',
    'This card is <b>locked</b>. Unlock it before it goes into your wallet.',
  ],
  'valid_card_list_for_apple_pay.card_locked_next_btn': ['Mở khoá thẻ', 'Unlock the card'],
  'valid_card_list_for_apple_pay.inactive_card_msg': [
    'Thẻ <b>chưa được kích hoạt</b>. Quý khách kích hoạt thẻ trước khi thêm vào Ví.',
    'This card is <b>not activated</b> yet. Activate it before it goes into your wallet.',
  ],
  'valid_card_list_for_apple_pay.inactive_card_next_btn': ['Kích hoạt thẻ', 'Activate the card'],
  'valid_card_list_for_apple_pay.unlock_card_failed_msg': [
    'Lần trước thẻ chưa mở khoá được. Quý khách thử lại hoặc gọi tổng đài.',
    'The card could not be unlocked last time. Try again, or call the hotline.',
  ],
  'valid_card_list_for_apple_pay.active_card_failed_msg': [
    'Lần trước thẻ chưa kích hoạt được. Quý khách thử lại hoặc gọi tổng đài.',
    'The card could not be activated last time. Try again, or call the hotline.',
  ],
  'valid_card_list_for_apple_pay.try_again': ['Thử lại', 'Try again'],
  'valid_card_list_for_apple_pay.call_support': ['Gọi tổng đài', 'Call the hotline'],
  'valid_card_list_for_apple_pay.error.pending_local.content': [
    'Thẻ đã có trong Ví của điện thoại này nhưng <b>chưa được xác minh</b>. Quý khách tiếp tục để hoàn tất.',
    'The card is in the wallet of this phone, but <b>not verified</b> yet. Continue to finish.',
  ],
  'valid_card_list_for_apple_pay.error.pending_local.nextTitle': ['Hoàn tất xác minh', 'Finish'],
  'valid_card_list_for_apple_pay.error.pending_remote.content': [
    'Thẻ <b>đang chờ xác minh</b> trên {deviceName}. Quý khách vẫn có thể thêm thẻ vào điện thoại này.',
    'The card <b>is waiting to be verified</b> on {deviceName}. You can still add it to this phone.',
  ],
  'valid_card_list_for_apple_pay.error.pending_remote.nextTitle': ['Thêm vào điện thoại này', 'Add to this phone'],
  'valid_card_list_for_apple_pay.error.digitized.content': [
    'Thẻ này <b>đã có trong Ví</b> của điện thoại.',
    "This card <b>is already</b> in this phone's wallet.",
  ],
  'valid_card_list_for_apple_pay.error.digitized.nextTitle': ['Đã hiểu', 'Got it'],

  'apple_pay_card_details.screen_title': ['Thêm thẻ vào Ví', 'Add to your wallet'],
  'apple_pay_card_details.main_title': ['Thanh toán bằng thẻ này trên iPhone', 'Pay with this card on your iPhone'],
  'apple_pay_card_details.main_description': [
    'Số thẻ không lưu trên máy và không gửi cho cửa hàng.',
    'The card number is not kept on the phone, and no shop gets it.',
  ],

  'payment_guideline.screen_title': ['Đã thêm thẻ', 'Card added'],
  'payment_guideline.guide_text': ['Từ bây giờ, Quý khách thanh toán như sau', 'From now on, this is how you pay'],

  'request_new_card_success.main_title': ['Đã nhận yêu cầu', 'Request received'],
  'request_new_card_success.main_description': [
    'Ngân hàng sẽ gọi cho Quý khách để tư vấn thẻ phù hợp.',
    'We will call you about a card that suits you.',
  ],
  'request_new_card_success.btn_text': ['Hoàn thành', 'Done'],

  'google_pay.main_title': ['Thanh toán một chạm với Google Pay', 'Pay with one touch using Google Pay'],
  'google_pay.btn_content': ['Thêm thẻ vào Google Pay', 'Add a card to Google Pay'],
  'google_pay.message_error_no_devices': [
    'Điện thoại này không thanh toán được qua Google Pay. Quý khách cần máy Android 9 trở lên có NFC.',
    'This phone cannot pay with Google Pay. It takes Android 9 or later, and NFC.',
  ],
  'google_pay.message_no_card_invalid': [
    'Các thẻ hiện có của Quý khách chưa dùng được với Google Pay',
    'None of your cards works with Google Pay yet',
  ],
  'google_pay.contact_support': ['Liên hệ hỗ trợ', 'Contact support'],
  'google_pay.message_error_add_card': [
    'Chưa thêm được thẻ vào Google Pay. Quý khách vui lòng thử lại.',
    'The card could not be added to Google Pay. Please try again.',
  ],
  'google_pay.add_wallet_gg': ['Thêm vào Google Pay', 'Add to Google Pay'],
  'google_pay.message_des_list': [
    'Chọn thẻ để thanh toán bằng điện thoại',
    'Choose the card that your phone pays with',
  ],
  'google_pay.choose_add_card': ['Thẻ của Quý khách', 'Your cards'],
  'google_pay.add_card_to_wallet': ['Thanh toán bằng thẻ này trên điện thoại', 'Pay with this card on your phone'],
  'google_pay.add_card_to_wallet_des': [
    'Số thẻ không lưu trên máy và không gửi cho cửa hàng.',
    'The card number is not kept on the phone, and no shop gets it.',
  ],
  'google_pay.add_button': ['Thêm vào Google Pay', 'Add to Google Pay'],

  'google_pay.add_success': ['Thẻ trong Google Pay', 'Card in Google Pay'],
  'google_pay.in_wallet': ['Thẻ đã có trong Google Pay', 'This card is in Google Pay'],
  'google_pay.instruction_des': ['Thẻ đã sẵn sàng để thanh toán bằng điện thoại', 'Your card is ready to pay by phone'],
  'google_pay.instruction_des_primary_text': ['Cách thanh toán', 'How to pay'],
  'google_pay.remove_card_from_wallet': ['Cách gỡ thẻ khỏi Ví', 'How to remove the card'],
  'google_pay.btn_confirm': ['Thêm thẻ khác', 'Add another card'],
  'google_pay.btn_view_card': ['Xem thẻ trong Ví', 'View it in the wallet'],
  'google_pay.modal_instruction_title': ['Cách thanh toán', 'How to pay'],
  'google_pay.title_instruction_modal': ['Thanh toán tại cửa hàng', 'Paying in shops'],
  'google_pay.heading_modal_remove': ['Làm theo ba bước', 'It takes three steps'],
  'google_pay.content_step1_title': ['Mở khoá điện thoại', 'Unlock your phone'],
  'google_pay.content_step1_des': ['Không cần mở ứng dụng nào.', 'There is no app to open.'],
  'google_pay.content_step2_title': ['Đưa lại gần máy thanh toán', 'Hold it near the terminal'],
  'google_pay.content_step2_des': [
    'Áp mặt lưng điện thoại vào máy có biểu tượng không tiếp xúc.',
    'Hold its back against a terminal with the contactless sign.',
  ],
  'google_pay.content_step3_title': ['Chờ dấu tích', 'Wait for the tick'],
  'google_pay.content_step3_des': [
    'Khi dấu tích hiện trên màn hình, giao dịch đã xong.',
    'Once your screen shows it, you have paid.',
  ],
  'google_pay.got_it': ['Đã hiểu', 'Got it'],
  'google_pay.remove_card_title': ['Gỡ thẻ khỏi Ví', 'Remove the card'],
  'google_pay.content_step1_des_remove_card': [
    'Mở <b>Google Wallet</b> và chọn thẻ cần gỡ.',
    'Open <b>Google Wallet</b> and choose the card.',
  ],
  'google_pay.content_step2_des_remove_card': [
    'Chạm dấu <b>ba chấm</b> ở góc trên.',
    'Touch the <b>three dots</b> at the top.',
  ],
  'google_pay.content_step3_des_remove_card': [
    'Chọn <b>Xoá phương thức thanh toán</b>.',
    'Choose <b>Remove payment method</b>.',
  ],
  'google_pay.open_wallet': ['Mở Google Wallet', 'Open Google Wallet'],

  'google_pay.alert_open_credit_card_title': ['Mở thẻ', 'Open a card'],
  'google_pay.content_wranning_open_card': [
    'Quý khách <b>chưa có thẻ</b> để thêm vào Google Pay. Mở thẻ ngay trên ứng dụng:',
    'You have <b>no card</b> for Google Pay yet. Open one in the app:',
  ],
  'google_pay.open_credit': ['Mở thẻ tín dụng', 'Open a credit card'],
  'google_pay.open_card_debit': ['Mở thẻ ghi nợ quốc tế', 'Open an international debit card'],
  'google_pay.open_card_staff': ['Thẻ tín dụng cho cán bộ nhân viên', 'Credit card for bank staff'],
  'google_pay.advise_open_card': ['Nhờ ngân hàng gọi tư vấn', 'Ask us to call you'],

  'wallets.card_unknown': [
    'Thẻ này hiện không thêm được vào Ví.',
    'This card cannot be added to your wallet at the moment.',
  ],
  'wallets.cards_not_loaded': ['Chưa tải được danh sách thẻ', 'Your cards could not be loaded'],
  'wallets.no_cards': ['Chưa có thẻ nào thêm được vào Ví', 'No card can be added yet'],
  'wallets.not_unlocked': ['Chưa mở khoá được thẻ', 'The card was not unlocked'],
  'wallets.not_activated': ['Chưa kích hoạt được thẻ', 'The card was not activated'],
  'wallets.see_in_list': [
    'Danh sách thẻ cho biết thẻ đã dùng được hay chưa.',
    'The list of cards shows whether your card works now.',
  ],
  'wallets.card_sleeps': [
    'Thẻ đang khoá hoặc chưa kích hoạt nên chưa thanh toán được',
    'This card is locked or not activated, so it cannot pay',
  ],
  'wallets.other_device': ['một thiết bị khác', 'another device'],
  'wallets.not_confirmed': ['Chưa xác nhận được', 'This was not confirmed'],
} as const;
