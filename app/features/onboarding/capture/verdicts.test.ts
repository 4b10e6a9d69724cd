import { Translator } from '#/core/translator';
import { CaptureFailure } from './captureIdentity';
import { codedText, loggedStep, type Pictured, VERDICTS, verdictText } from './verdicts';

test('the customer reads something about every verdict', () => {
  const names = Object.values(VERDICTS).flatMap((group) => [...group.values()]);
  expect(names.filter((name) => !Translator.find(`ekyc.sdk_error.${name}`))).toEqual([]);
});

test.each<[Pictured, string, RegExp]>([
  ['card', 'image1_glare_safe', /loá sáng/],
  ['card', 'not_in_same_card', /Hai mặt/],
  ['selfie', 'open_eye,sunglasses', /kính râm/],
  ['selfie', 'non-liveness', /thẻ thật/],
  ['match', 'unmatched', /không khớp/],
  // Only a card can be tampered with; of the kit itself it says nothing.
  ['kit', 'photocopy', /Chưa xác minh được/],
  ['card', 'never heard of', /Chưa xác minh được/],
])('of a %s, "%s"', (of, code, words) => {
  expect(verdictText(of, code)).toMatch(words);
});

test.each<[ConstructorParameters<typeof CaptureFailure>, RegExp]>([
  [['BACK', 'card', 'network_error'], /^network_error \S/],
  [['BACK', 'card', 'never heard of'], /^never heard of Chưa/],
  [['FRON', 'card', 'nocard_or_multicard_image'], /^(?!nocard)/],
  [['MATC', 'match', 'network_error'], /^(?!network)/],
])('a known customer reads of %j', (failed, words) => {
  expect(codedText(new CaptureFailure(...failed))).toMatch(words);
});

test.each<[ConstructorParameters<typeof CaptureFailure>, string]>([
  [['FRON', 'card', 'image_too_blur'], 'FRON'],
  [['BACK', 'card', 'photocopy'], 'SELF'],
  [['BACK', 'card', 'card_expired'], ''],
  [['FRON', 'card', 'unsure', 'photo_tampered'], ''],
  [['SELF', 'selfie', 'network_error'], ''],
  [['MATC', 'match', 'network_error'], 'MATC'],
])('the bank finds %j under "%s"', (failed, step) => expect(loggedStep(new CaptureFailure(...failed))).toBe(step));
