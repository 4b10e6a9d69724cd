type Pair = readonly [string, string];

/** What the kit says in many words means little more than this to the customer. */
const told = <const Code extends string>(codes: readonly Code[], text: Pair) =>
  Object.fromEntries(codes.map((code) => [code, text])) as Record<Code, Pair>;

export const captureTexts = {
  ...told(
    ['ekyc.sdk_error.image_too_blur', 'ekyc.sdk_error.image1_blurry', 'ekyc.sdk_error.image2_blurry'],
    [
      'Ảnh bị mờ. Vui lòng giữ yên điện thoại và chụp lại.',
      'The picture is blurred. Hold the phone still and try again.',
    ],
  ),
  ...told(
    [
      'ekyc.sdk_error.image_too_dark',
      'ekyc.sdk_error.face_too_dark',
      'ekyc.sdk_error.image1_too_dark',
      'ekyc.sdk_error.image2_too_dark',
    ],
    ['Ảnh quá tối. Vui lòng chụp ở nơi đủ sáng.', 'The picture is too dark. Please find a brighter place.'],
  ),
  ...told(
    [
      'ekyc.sdk_error.image_too_bright',
      'ekyc.sdk_error.face_too_bright',
      'ekyc.sdk_error.image1_too_bright',
      'ekyc.sdk_error.image2_too_bright',
    ],
    ['Ảnh quá sáng. Vui lòng tránh nguồn sáng mạnh.', 'The picture is too bright. Please avoid strong light.'],
  ),
  ...told(
    [
      'ekyc.sdk_error.image1_glare',
      'ekyc.sdk_error.image1_glare_unsafe',
      'ekyc.sdk_error.image2_glare',
      'ekyc.sdk_error.image2_glare_unsafe',
    ],
    [
      'Thẻ bị loá sáng. Vui lòng nghiêng thẻ và chụp lại.',
      'The card reflects the light. Tilt it a little and try again.',
    ],
  ),
  ...told(
    [
      'ekyc.sdk_error.image1_dirty',
      'ekyc.sdk_error.image2_dirty',
      'ekyc.sdk_error.abnormal_object_inner',
      'ekyc.sdk_error.abnormal_object_edge',
      'ekyc.sdk_error.covered',
      'ekyc.sdk_error.emblem_covered',
    ],
    ['Thẻ bị che hoặc bẩn. Vui lòng để trống mặt thẻ.', 'Something covers the card. Please clear it and try again.'],
  ),
  ...told(
    ['ekyc.sdk_error.not_white_background'],
    ['Vui lòng chụp trước nền sáng, trơn.', 'Please stand in front of a plain, bright wall.'],
  ),
  ...told(
    ['ekyc.sdk_error.not_qualified', 'ekyc.sdk_error.not_clear_face', 'ekyc.sdk_error.unsure'],
    ['Khuôn mặt chưa rõ. Vui lòng chụp lại.', 'Your face is not clear enough. Please try again.'],
  ),
  ...told(
    ['ekyc.sdk_error.image_has_multiple_faces'],
    [
      'Có nhiều khuôn mặt trong ảnh. Vui lòng chụp một mình.',
      'There is more than one face. Please be alone in the picture.',
    ],
  ),
  ...told(
    ['ekyc.sdk_error.image_has_no_faces', 'ekyc.sdk_error.image_has_no_face'],
    ['Không thấy khuôn mặt. Vui lòng đưa mặt vào khung hình.', 'No face found. Please move your face into the frame.'],
  ),
  ...told(
    [
      'ekyc.sdk_error.not_frontal_face',
      'ekyc.sdk_error.right',
      'ekyc.sdk_error.left',
      'ekyc.sdk_error.invalid_face_movement',
    ],
    [
      'Vui lòng nhìn thẳng vào điện thoại và làm theo hướng dẫn.',
      'Please look straight at the phone and follow the hints.',
    ],
  ),
  ...told(
    [
      'ekyc.sdk_error.not_clear_eyes',
      'ekyc.sdk_error.open_eye_closed_eye',
      'ekyc.sdk_error.closed_eye_open_eye',
      'ekyc.sdk_error.closed_eye_closed_eye',
    ],
    ['Vui lòng mở cả hai mắt.', 'Please keep both eyes open.'],
  ),
  ...told(
    [
      'ekyc.sdk_error.open_eye_sunglasses',
      'ekyc.sdk_error.sunglasses_open_eye',
      'ekyc.sdk_error.closed_eye_sunglasses',
      'ekyc.sdk_error.sunglasses_closed_eye',
      'ekyc.sdk_error.sunglasses_sunglasses',
    ],
    ['Vui lòng bỏ kính râm.', 'Please take off your sunglasses.'],
  ),
  ...told(
    ['ekyc.sdk_error.is_live_false'],
    ['Vui lòng chụp trực tiếp khuôn mặt, không chụp từ ảnh.', 'Please show your own face, not a picture of it.'],
  ),
  ...told(
    ['ekyc.sdk_error.matched_low'],
    [
      'Khuôn mặt không khớp với ảnh trên thẻ. Vui lòng chụp lại.',
      'Your face does not match the card. Please try again.',
    ],
  ),
  ...told(
    ['ekyc.sdk_error.rate_limit_exception', 'ekyc.sdk_error.rate_limit_exception_selfie'],
    ['Quý khách đã thử nhiều lần. Vui lòng đợi ít phút.', 'You have tried many times. Please wait a few minutes.'],
  ),
  ...told(
    [
      'ekyc.sdk_error.image_has_hole',
      'ekyc.sdk_error.image_has_cut',
      'ekyc.sdk_error.image_has_hole_and_cut',
      'ekyc.sdk_error.cut',
      'ekyc.sdk_error.hole',
    ],
    ['Thẻ bị đục lỗ hoặc cắt góc nên không dùng được.', 'The card has a hole or a cut corner and cannot be used.'],
  ),
  ...told(
    [
      'ekyc.sdk_error.no_card_detected',
      'ekyc.sdk_error.nocard_or_multicard_image',
      'ekyc.sdk_error.incomplete',
      'ekyc.sdk_error.no_card_or_incomplete_card',
    ],
    ['Vui lòng đặt trọn một thẻ vào khung hình.', 'Please put one whole card into the frame.'],
  ),
  ...told(
    [
      'ekyc.sdk_error.image_nonlive',
      'ekyc.sdk_error.non_liveness',
      'ekyc.sdk_error.photocopy',
      'ekyc.sdk_error.photocopied',
    ],
    [
      'Vui lòng chụp thẻ thật, không chụp bản sao hoặc màn hình.',
      'Please use the card itself, not a copy or a screen.',
    ],
  ),
  ...told(
    [
      'ekyc.sdk_error.photo_tampered',
      'ekyc.sdk_error.info_tampered',
      'ekyc.sdk_error.age_not_match',
      'ekyc.sdk_error.id_not_follow_rule',
      'ekyc.sdk_error.incorrect_issue_date',
      'ekyc.sdk_error.incorrect_native_place',
      'ekyc.sdk_error.abnormal_emblem',
      'ekyc.sdk_error.no_emblem',
      'ekyc.sdk_error.wrong_format_in_dob',
      'ekyc.sdk_error.wrong_font_in_residential_place',
      'ekyc.sdk_error.wrong_font',
      'ekyc.sdk_error.id_with_printed_fonts',
      'ekyc.sdk_error.id_with_typewriter_fonts',
      'ekyc.sdk_error.wrong_format_in_recognizable_feature_phrase',
      'ekyc.sdk_error.tax_name_unmatched',
    ],
    [
      'Chưa đọc được thẻ. Vui lòng chụp lại đúng mặt thẻ căn cước.',
      'We cannot read this card. Please take a picture of the correct side.',
    ],
  ),
  ...told(
    ['ekyc.sdk_error.invalid_document'],
    ['Giấy tờ tuỳ thân không hợp lệ. Vui lòng chụp lại', 'Giấy tờ tuỳ thân không hợp lệ. Vui lòng chụp lại'],
  ),
  ...told(
    ['ekyc.sdk_error.invalid_expiry_date', 'ekyc.sdk_error.card_expired'],
    ['Thẻ căn cước đã hết hạn.', 'This identity card has expired.'],
  ),
  ...told(
    ['ekyc.sdk_error.not_in_same_card'],
    [
      'Hai mặt không thuộc cùng một thẻ. Vui lòng chụp lại từ mặt trước.',
      'The two sides are from different cards. Please start again with the front.',
    ],
  ),
  ...told(
    ['ekyc.sdk_error.network_error', 'ekyc.sdk_error.timeout_error'],
    ['Mất kết nối. Vui lòng thử lại.', 'The connection was lost. Please try again.'],
  ),
  ...told(
    [
      'ekyc.sdk_error.system_error',
      'ekyc.sdk_error.access_denied_exception',
      'ekyc.sdk_error.invalid_parameter_exception',
      'ekyc.sdk_error.authentication_missing_error',
      'ekyc.sdk_error.internal_error',
      'ekyc.sdk_error.internal_server_error',
      'ekyc.sdk_error.sdk_canceled',
    ],
    [
      'Chưa xác minh được. Vui lòng thử lại sau ít phút.',
      'We could not verify this. Please try again in a few minutes.',
    ],
  ),
};
