/*
 * These tables pin down the checks on what a customer types when ordering a card, the limits a
 * card may have, and the way a card's description is split into points. Each row pairs an input
 * with its expected result, so an edge case is changed by editing or adding a row. Nothing is
 * mocked: the functions get plain values, and the rows do not depend on each other.
 */
import { pointsOf } from './product';
import type { CardProduct } from './records';
import { ANSWER_FAULTS, limitFault, offeredFrom, proposeName, validate } from './rules';

// True means wrong here. The blank counts towards the six characters, so 'AB 123' passes, while a
// doubled or trailing blank breaks the pattern. Only the empty string is excused; undefined is
// tested as '' against the pattern and comes out wrong.
test.each([
  ['', false],
  ['     ', true],
  ['ABC12', true],
  ['ABC123', false],
  ['AB 123', false],
  ['AB  123', true],
  ['ABC123 ', true],
  ['abc123', true],
  ['HƯƠNG SEN', true],
  [undefined, true],
])('the security answer %p is wrong: %p', (answer, wrong) => expect(validate.inValidQuestion(answer)).toBe(wrong));

// Length is measured after trimming and is checked first: 'HOA  ' leaves 3 characters and gets the
// length message, while 'HƯƠNG SEN' is long enough and fails on its accented letters.
test.each([
  ['', undefined],
  ['AB  123', undefined],
  ['HOA SEN ', undefined],
  ['HOA  ', 'card_credit.message_error_question'],
  ['HƯƠNG SEN', 'card_debit.text_error_question'],
])('most cards take %p as an answer, or say %p', (answer, fault) => expect(ANSWER_FAULTS.text(answer)).toBe(fault));

// 'NGUYEN HOANG PHUONG A' has 21 characters, one more than the pattern allows; 'A B', with 3, is
// the shortest name that passes.
test.each([
  ['NGUYEN VAN AN', true],
  ['A B', true],
  ['NGUYEN', false],
  ['NGUYEN  AN', false],
  ['NGUYEN AN ', false],
  ['NGUYEN HOANG PHUONG A', false],
  ['Nguyen An', false],
])('%p can stand on a card: %p', (name, fits) => expect(validate.validFullName(name)).toBe(fits));

test('a name is proposed as it can stand on a card', () =>
  expect(proposeName(' Đặng  Hoài Nam')).toBe('DANG HOAI NAM'));

// Both checks trim, but a sale code is excused only when it is exactly ''. Two blanks therefore
// pass as a referral code and fail as a sale code.
test.each([
  ['', true, true],
  ['  ', true, false],
  [' AB12 ', true, false],
  ['123456', true, true],
  ['12345', true, false],
  ['AB-12', false, false],
])('%p is a referral code: %p, and a sale code: %p', (code, refers, sells) =>
  expect([validate.validRefer(code), validate.validSaleCode(code)]).toEqual([refers, sells]),
);

/**
 * Without overrides the card has neither limitMin nor maxLimit, which is the case where a floor of
 * 10 million applies.
 */
const card = (fields: Partial<CardProduct>): CardProduct => ({ cardCode: '', cardName: 'Visa', ...fields });

// The last argument grants the customer 200 million, so 201 is over the top. The card without
// limitMin refuses 9 million because its floor falls back to 10.
test.each([
  [{ limitMin: 5_000_000 }, 5, undefined],
  [{ limitMin: 5_000_000 }, 4, 'card_credit.limit_min'],
  [{ limitMin: 5_000_000 }, 201, 'card_credit.limit_max'],
  [{}, 9, 'card_credit.limit_min'],
  [{ cardName: 'Visa Signature', limitMin: 20_000_000 }, 19, 'card_credit.limit_min'],
  [{ cardName: 'Visa Signature', limitMin: 20_000_000 }, 80, undefined],
  [{ cardName: 'Visa Signature', limitMin: 20_000_000, maxLimit: 80_000_000 }, 20, undefined],
])('of %j a limit of %p million is %p', (fields, millions, fault) =>
  expect(limitFault(millions * 1_000_000, card(fields), 200_000_000)).toBe(fault),
);

test('a Signature card is offered from 100 million on, unless the customer is granted less', () => {
  // The card's own minimum is 20 million. A grant of 200 million lifts the offer to 100, whereas
  // 80 million stays below that threshold and leaves 20.
  const signature = card({ cardName: 'Visa Signature', limitMin: 20_000_000 });
  expect([200_000_000, 80_000_000].map((limit) => offeredFrom(signature, limit))).toEqual([100, 20]);
});

// Each point is flattened to one string, with two blanks for an indent and '• ' for a dot, so a
// row shows the layout as it is read. A card whose description should be sections yields an empty
// list when the text cannot be parsed or is not an array.
test.each<[string, Partial<CardProduct>, string[]]>([
  ['lines', { description: 'One\n- two\n• three\n\n(*) four' }, ['• One', '• two', '• three', '(*) four']],
  [
    'sections',
    { supplier: 'MASTER PEXARO', description: '[{"title":"A","des":["b"]},{"title":"c"}]' },
    ['A', '  • b', '• c'],
  ],
  ['broken sections', { cardName: 'Affluent', description: 'Anything' }, []],
  ['no list', { cardName: 'Affluent', description: '{"title":"A"}' }, []],
])('a card is described by %s', (_, fields, lines) =>
  expect(
    pointsOf(card(fields)).map(({ text, dot, indented }) => `${indented ? '  ' : ''}${dot ? '• ' : ''}${text}`),
  ).toEqual(lines),
);

// The text before the first dot is dropped. toMatchObject also compares the length of the array,
// so a leftover 'Card' point would fail the test.
test('some cards are described behind dots, within one text', () =>
  expect(pointsOf(card({ description: 'Card • one • two' }), true)).toMatchObject([{ text: 'one' }, { text: 'two' }]));
