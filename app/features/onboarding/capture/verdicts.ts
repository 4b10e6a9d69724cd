import { Translator, t } from '#/core/translator';
import type { CaptureFailure, CaptureStep } from './captureIdentity';

/** Codes whose words stand under another name. */
type Others = Record<string, string>;
const group = (codes: string, others: Others = {}) =>
  new Map(codes.split(' ').map((code) => [code, others[code] ?? code.replace(/[,-]/g, '_')]));

/** What the kit and its service say of a picture, and under which name the customer's words for it stand. */
export const VERDICTS = {
  SELFIE_PORTRAIT_SANITY_ERROR: group(
    'image_too_blur image_too_dark image_too_bright face_too_dark face_too_bright not_white_background not_qualified ' +
      'image_has_multiple_faces image_has_no_faces face_id_is_invalid not_frontal_face not_clear_face not_clear_eyes ' +
      'right left open_eye,closed_eye closed_eye,open_eye open_eye,sunglasses sunglasses,open_eye closed_eye,closed_eye ' +
      'closed_eye,sunglasses sunglasses,closed_eye sunglasses,sunglasses invalid_face_movement is_live_false ' +
      'image_has_no_face unmatched unsure rate_limit_exception',
    {
      face_id_is_invalid: 'image_has_no_faces',
      unmatched: 'matched_low',
      rate_limit_exception: 'rate_limit_exception_selfie',
    },
  ),
  SANITY_ID_ERROR: group(
    'image_too_blur image_too_dark image_too_bright image_has_hole image_has_cut no_card_detected ' +
      'nocard_or_multicard_image image_has_hole_and_cut image_nonlive image1_blurry image1_dirty image1_too_dark ' +
      'image1_too_bright image1_glare image1_glare_safe image1_glare_unsafe incomplete image2_blurry image2_dirty ' +
      'image2_too_dark image2_too_bright image2_glare image2_glare_safe image2_glare_unsafe abnormal_object_inner ' +
      'abnormal_object_edge rate_limit_exception',
    { image1_glare_safe: 'image1_glare', image2_glare_safe: 'image2_glare' },
  ),
  TAMPERING_ERROR: group(
    'cut hole photocopy photocopied covered no_card_or_incomplete_card non-liveness photo_tampered info_tampered ' +
      'age_not_match id_not_follow_rule invalid_expiry_date card_expired incorrect_issue_date incorrect_native_place ' +
      'abnormal_emblem no_emblem emblem_covered wrong_format_in_dob wrong_font_in_residential_place wrong_font ' +
      'id_with_printed_fonts id_with_typewriter_fonts wrong_format_in_recognizable_feature_phrase tax_name_unmatched ' +
      'not_in_same_card qr_info_not_matched mrz_not_follow_rule rate_limit_exception',
    { qr_info_not_matched: 'invalid_document', mrz_not_follow_rule: 'invalid_document' },
  ),
  QZB_VERDICT: group(
    'system_error permission_missing_error access_denied_exception invalid_parameter_exception rate_limit_exception ' +
      'age_not_match id_not_follow_rule invalid_expiry_date authentication_missing_error network_error internal_error ' +
      'timeout_error abnormal_emblem sdk_canceled internal_server_error nocard_or_multicard_image',
    { permission_missing_error: 'system_error' },
  ),
} as const;

/** The same code means different things of a card, a face and their comparison: where to look first. */
const ORDER = {
  card: ['SANITY_ID_ERROR', 'SELFIE_PORTRAIT_SANITY_ERROR', 'TAMPERING_ERROR', 'QZB_VERDICT'],
  selfie: ['SELFIE_PORTRAIT_SANITY_ERROR', 'TAMPERING_ERROR', 'QZB_VERDICT'],
  match: ['QZB_VERDICT', 'SELFIE_PORTRAIT_SANITY_ERROR', 'SANITY_ID_ERROR', 'TAMPERING_ERROR'],
  kit: ['QZB_VERDICT'],
} as const;

export type Pictured = keyof typeof ORDER;

const groupOf = (of: Pictured, code: string) => ORDER[of].find((name) => VERDICTS[name].has(code));

/** What the customer is to read when a picture was refused. */
export function verdictText(of: Pictured, code: string): string {
  const found = VERDICTS[groupOf(of, code) ?? 'QZB_VERDICT'].get(code) ?? 'system_error';
  return Translator.find(`ekyc.sdk_error.${found}`) ?? t('ekyc.sdk_error.system_error');
}

/** The same for a known customer, with the code in front where the trouble is the kit's own: the hotline asks for it. */
export function codedText({ of, code, toldAs }: CaptureFailure): string {
  const group = groupOf(of, toldAs);
  const isOwn = !group || (group === 'QZB_VERDICT' && of !== 'match' && code !== 'access_denied_exception');
  return [isOwn && code, verdictText(of, toldAs)].filter(Boolean).join(' ');
}

/** Under which step the bank's log has a refusal: a forged card stands with the face, the kit's own trouble with none. */
export function loggedStep({ step, of, code, toldAs }: CaptureFailure): CaptureStep | '' {
  if (of === 'match') return step;
  if (toldAs !== code || (step === 'BACK' && code === 'card_expired')) return '';
  const group = groupOf(of, code) ?? 'QZB_VERDICT';
  if (group === 'TAMPERING_ERROR') return 'SELF';
  return group === 'QZB_VERDICT' ? '' : step;
}

/** The customer knows why nothing was pictured. */
export const isUnsaid = (code: string) => code === 'sdk_canceled' || code === 'permission_missing_error';
