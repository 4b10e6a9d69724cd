import type { CardForm } from './records';
import { getCardType, isCardAccept } from './reissue';

type Card = Parameters<typeof getCardType>[0] & Parameters<typeof isCardAccept>[0];
const card = (fields: Partial<Card> = {}) =>
  ({ cardType: 'C', status: 'Card OK', creditProductCode: 'VTAVRO1', checkAvailable: 'N', ...fields }) as Card;

test.each([
  ['a working credit card', card(), true],
  ['a card reported as lost', card({ status: 'Block By Card Lost' }), true],
  ['a closed card', card({ status: 'Card Closed' }), false],
  ['a debit card', card({ cardType: 'D' }), false],
  ['a line that is not replaced', card({ creditProductCode: 'VDINING1' }), false],
  ['a card of no known line', card({ creditProductCode: '' }), false],
])('%s can be replaced: %#', (_, one, accepted) => {
  expect(isCardAccept(one, ['CREDIT_VTAVRO_2024'])).toBe(accepted);
});

const twin = (status: string) => card({ cardId: 'twin', type: 'virtual', issContract: '001-P-1', status });
const own = card({ cardId: 'own', issContract: '001-P-1' });
test.each<[string, Card, Card[], CardForm[]]>([
  ['a main card', card({ type: 'physical' }), [], ['virtual', 'physical']],
  ['one whose virtual twin works', own, [own, twin('Card OK')], ['physical']],
  ['one whose virtual twin is closed', own, [own, twin('Card Closed')], ['virtual', 'physical']],
  ['one without a contract', card(), [card({ cardId: 'other', type: 'virtual' })], ['virtual', 'physical']],
  ['a virtual card', card({ type: 'virtual' }), [], ['virtual']],
  ['a supplementary card', card({ checkAvailable: 'B', type: 'virtual' }), [], ['physical']],
])('%s has its own forms', (_, one, list, forms) => {
  expect(getCardType(one, list)).toEqual(forms);
});
