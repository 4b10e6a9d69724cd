/*
 * Checks that a card's wording ends as the same bank codes whether it comes from pictures or from
 * a saved card. Each row pairs what the card says with the fields it must yield.
 */
import { cardDataOf } from './cardData';

const side = (fields: Record<string, string>) => ({
  cardInfoResult: { infos: Object.entries(fields).map(([field, value]) => ({ field, value })) },
});

test.each([
  // Capitals and composed letters differ from card to card.
  [
    { gender: 'Nam', nationality: 'Việt Nam' },
    { gender: 'M', nationality: 'VN' },
  ],
  [
    { gender: 'NỮ'.normalize('NFD'), nationality: 'VIỆT NAM'.normalize('NFD') },
    { gender: 'F', nationality: 'VN' },
  ],
  [
    { gender: '', passport_code: 'LAO' },
    { gender: undefined, nationality: 'LAO' },
  ],
  [
    { native_place: 'Huế', issue_date: '2021-05-01' },
    { address: 'Huế', idDate: '2021-05-01' },
  ],
])('a card that says %j', (front, data) => {
  // The back is given no fields here, so the issue date has to come from the front.
  expect(cardDataOf({ frontCardImage: side(front), backCardImage: side({}) })).toMatchObject(data);
  expect(cardDataOf(undefined, front)).toMatchObject(data);
});
