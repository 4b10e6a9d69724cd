type Pair = readonly [string, string];

/** What the kit says in many words means little more than this to the customer. */
const told = <const Code extends string>(codes: readonly Code[], text: Pair) =>
  Object.fromEntries(codes.map((code) => [`ekyc.sdk_error.${code}`, text])) as Record<`ekyc.sdk_error.${Code}`, Pair>;

export const captureTexts = {
  ...told(
    ['image_too_blur', 'image1_blurry', 'image2_blurry'],
    [
      'Ảnh bị mờ. Vui lòng giữ yên điện thoại và chụp lại.',
      'The picture is blurred. Hold the phone still and try again.',
    ],
  ),
  ...told(
    ['image_too_dark', 'face_too_dark', 'image1_too_dark', 'image2_too_dark'],
    ['Ảnh quá tối. Vui lòng chụp ở nơi đủ sáng.', 'The picture is too dark. Please find a brighter place.'],
  ),
  ...told(
    ['image_too_bright', 'face_too_bright', 'image1_too_bright', 'image2_too_bright'],
    ['Ảnh quá sáng. Vui lòng tránh nguồn sáng mạnh.', 'The picture is too bright. Please avoid strong light.'],
  ),
  ...told(
    ['image1_glare', 'image1_glare_unsafe', 'image2_glare', 'image2_glare_unsafe'],
    [
      'Thẻ bị loá sáng. Vui lòng nghiêng thẻ và chụp lại.',
      'The card reflects the light. Tilt it a little and try again.',
    ],
  ),
  ...told(
    ['image1_dirty', 'image2_dirty', 'abnormal_object_inner', 'abnormal_object_edge', 'covered', 'emblem_covered'],
    ['Thẻ bị che hoặc bẩn. Vui lòng để trống mặt thẻ.', 'Something covers the card. Please clear it and try again.'],
  ),
  ...told(
    ['not_white_background'],
    ['Vui lòng chụp trước nền sáng, trơn.', 'Please stand in front of a plain, bright wall.'],
  ),
  ...told(
    ['not_qualified', 'not_clear_face', 'unsure'],
    ['Khuôn mặt chưa rõ. Vui lòng chụp lại.', 'Your face is not clear enough. Please try again.'],
  ),
  ...told(
    ['image_has_multiple_faces'],
    [
      'Có nhiều khuôn mặt trong ảnh. Vui lòng chụp một mình.',
      'There is more than one face. Please be alone in the picture.',
    ],
  ),
  ...told(
    ['image_has_no_faces', 'image_has_no_face'],
    ['Không thấy khuôn mặt. Vui lòng đưa mặt vào khung hình.', 'We see no face. Please move it into the frame.'],
  ),
  ...told(
    ['not_frontal_face', 'right', 'left', 'invalid_face_movement'],
    [
      'Vui lòng nhìn thẳng vào điện thoại và làm theo hướng dẫn.',
      'Please look straight at the phone and follow the hints.',
    ],
  ),
  ...told(
    ['not_clear_eyes', 'open_eye_closed_eye', 'closed_eye_open_eye', 'closed_eye_closed_eye'],
    ['Vui lòng mở cả hai mắt.', 'Please keep both eyes open.'],
  ),
  ...told(
    [
      'open_eye_sunglasses',
      'sunglasses_open_eye',
      'closed_eye_sunglasses',
      'sunglasses_closed_eye',
      'sunglasses_sunglasses',
    ],
    ['Vui lòng bỏ kính râm.', 'Please take off your sunglasses.'],
  ),
  ...told(
    ['is_live_false'],
    ['Vui lòng chụp trực tiếp khuôn mặt, không chụp từ ảnh.', 'Please show your own face, not a picture of it.'],
  ),
  ...told(
    ['matched_low'],
    [
      'Khuôn mặt không khớp với ảnh trên thẻ. Vui lòng chụp lại.',
      'Your face does not match the card. Please try again.',
    ],
  ),
  ...told(
    ['rate_limit_exception', 'rate_limit_exception_selfie'],
    ['Quý khách đã thử nhiều lần. Vui lòng đợi ít phút.', 'You have tried many times. Please wait a few minutes.'],
  ),
  ...told(
    ['image_has_hole', 'image_has_cut', 'image_has_hole_and_cut', 'cut', 'hole'],
    ['Thẻ bị đục lỗ hoặc cắt góc nên không dùng được.', 'The card has a hole or a cut corner and cannot be used.'],
  ),
  ...told(
    ['no_card_detected', 'nocard_or_multicard_image', 'incomplete', 'no_card_or_incomplete_card'],
    ['Vui lòng đặt trọn một thẻ vào khung hình.', 'Please put one whole card into the frame.'],
  ),
  ...told(
    ['image_nonlive', 'non_liveness', 'photocopy', 'photocopied'],
    [
      'Vui lòng chụp thẻ thật, không chụp bản sao hoặc màn hình.',
      'Please use the card itself, not a copy or a screen.',
    ],
  ),
  ...told(
    [
      'photo_tampered',
      'info_tampered',
      'age_not_match',
      'id_not_follow_rule',
      'incorrect_issue_date',
      'incorrect_native_place',
      'abnormal_emblem',
      'no_emblem',
      'wrong_format_in_dob',
      'wrong_font_in_residential_place',
      'wrong_font',
      'id_with_printed_fonts',
      'id_with_typewriter_fonts',
      'wrong_format_in_recognizable_feature_phrase',
      'tax_name_unmatched',
    ],
    [
      'Chưa đọc được thẻ. Vui lòng chụp lại đúng mặt thẻ căn cước.',
      'We cannot read this card. Please show the right side of it.',
    ],
  ),
  ...told(
    ['invalid_document'],
    ['Giấy tờ tuỳ thân không hợp lệ. Vui lòng chụp lại', 'Giấy tờ tuỳ thân không hợp lệ. Vui lòng chụp lại'],
  ),
  ...told(['invalid_expiry_date', 'card_expired'], ['Thẻ căn cước đã hết hạn.', 'This identity card has expired.']),
  ...told(
    ['not_in_same_card'],
    [
      'Hai mặt không thuộc cùng một thẻ. Vui lòng chụp lại từ mặt trước.',
      'These are two cards. Please begin with the front again.',
    ],
  ),
  ...told(
    ['network_error', 'timeout_error'],
    ['Mất kết nối. Vui lòng thử lại.', 'The connection was lost. Please try again.'],
  ),
  ...told(
    [
      'system_error',
      'access_denied_exception',
      'invalid_parameter_exception',
      'authentication_missing_error',
      'internal_error',
      'internal_server_error',
      'sdk_canceled',
    ],
    ['Chưa xác minh được. Vui lòng thử lại sau ít phút.', 'This did not work. Please try again in a few minutes.'],
  ),
};
