/*
 * Checks the order in which eligible cards are listed, and whether any card is left to add to a
 * wallet.
 */
import type { WalletCard } from './applePay';
import { hasCardLeft, parseListApplePayCard } from './cardList';

/**
 * The defaults make a card that ranks high, so each case names only what sets its card apart.
 */
const card = (cardId: string, cardType = 'Credit', statusID = '14', productType = 'VISA') =>
  ({ cardId, cardType, statusID, productType, imageWithoutChip: '/art.webp' }) as WalletCard;

test('credit, active and one scheme stand first; otherwise the order is the bank’s', () => {
  const { eligibleCards } = parseListApplePayCard({
    eligibleCards: [
      card('debit', 'Debit'),
      card('new', 'Credit', '64', 'MASTER'),
      card('visa'),
      card('master', 'Credit', '14', 'MASTER'),
      card('second visa'),
    ],
  });
  expect(eligibleCards.map(({ cardId }) => cardId)).toEqual(['master', 'visa', 'second visa', 'new', 'debit']);
  // The path starts with a slash, and the pattern allows just one slash on either side of `card`.
  expect(eligibleCards[0]!.imageWithoutChip).toMatch(/[^/]\/card\/art\.webp$/);
});

const token = (cardId: string, deviceId = 'phone') =>
  ({ cardId, deviceId, deviceName: '', deviceType: 'IPHONE', tokenStatus: 'ACTIVE' }) as const;
// Tokens are matched by card, not counted: in the first row two tokens belong to 'a', so 'b' is
// still left.
test.each([
  ['one of two is in a wallet, on two devices', ['a', 'b'], [token('a'), token('a', 'watch')], true],
  ['each is in a wallet', ['a', 'b'], [token('a'), token('b')], false],
  ['a former card counts once', ['a', 'b', 'c'], [token('x'), token('y'), token('a')], true],
  ['there is no card', [], [], false],
])('cards are left to add when %s', (_, eligible, addedCards, isLeft) => {
  expect(hasCardLeft({ eligibleCards: eligible.map((id) => card(id)), addedCards })).toBe(isLeft);
});
