import { caughtUp } from './edit';

test.each([
  // Typed in what the phone still shows, while the form shows something else by now
  ['1,2345', '12,345', '1,23456', '12,3456'],
  ['12,', '12.', '12,5', '12.5'],
  ['1,50', '150', '1,5', '15'],
  ['1,500,0.00', '1,500,000', '1,500,0.700', '1,500,0700'],
  ['5000000', '5,000,000', '45000000', '45,000,000'],
  ['5000000', '5,000,000', '500000', '5,000,00'],
  ['5000000', '5,000,000', '000000', ',000,000'],
  // The back key on a mark takes the digit in front too; what comes next is typed behind a digit less.
  ['1500', '500', '14500', '4500'],
  // Typed in what the form shows
  ['1500,000', '500,000', '1500,000', undefined],
  ['1,2345', '12,345', '12,3456', undefined],
  ['1,2345', '12,345', '2 000 000', undefined],
])('after %p, shown as %p, %p stands for %p', (last, now, typed, text) => {
  expect(caughtUp(typed, now, { typed: last, meant: now })?.text).toBe(text);
});

test.each(['Ha@12345', '1500'])('a field that was emptied after %p knows nothing of it', (last) => {
  expect(caughtUp(`${last}0`, '', { typed: last, meant: last })).toBeUndefined();
});
