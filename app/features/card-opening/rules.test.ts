import { pointsOf } from './product';
import type { CardProduct } from './records';
import { limitFault, proposeName, validate } from './rules';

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

const card = (fields: Partial<CardProduct>): CardProduct => ({ cardCode: '', cardName: 'Visa', ...fields });

test.each([
  [{ limitMin: 5_000_000 }, 5, undefined],
  [{ limitMin: 5_000_000 }, 4, 'card_credit.limit_min'],
  [{ limitMin: 5_000_000 }, 201, 'card_credit.limit_max'],
  [{}, 9, 'card_credit.limit_min'],
  [{ cardName: 'Visa Signature', limitMin: 20_000_000 }, 99, 'card_credit.limit_min'],
  [{ cardName: 'Visa Signature', limitMin: 20_000_000, maxLimit: 80_000_000 }, 20, undefined],
])('of %j a limit of %p million is %p', (fields, millions, fault) =>
  expect(limitFault(millions * 1_000_000, card(fields), 200_000_000)).toBe(fault),
);

test.each<[string, Partial<CardProduct>, string[]]>([
  ['lines', { description: 'One\n- two\n\n(*) three' }, ['• One', '• two', '(*) three']],
  ['dots', { description: 'Card • one • two' }, ['• one', '• two']],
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
