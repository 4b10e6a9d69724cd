import { texts } from './texts';

test('no text has two homes, where one would silently win', () => {
  const keys = texts.flatMap((table) => Object.keys(table()));
  expect(keys.filter((key, place) => keys.indexOf(key) !== place)).toEqual([]);
});
