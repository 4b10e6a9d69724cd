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
  // Typed in what the form shows
  ['1500,000', '500,000', '1500,000', '1500,000'],
  ['1,2345', '12,345', '12,3456', '12,3456'],
  ['1,2345', '12,345', '2 000 000', '2 000 000'],
  // The field was emptied meanwhile
  ['Ha@12345', '', 'Ha@12345', 'Ha@12345'],
  ['1500', '', '15000', '15000'],
])('after %p, shown as %p, %p stands for %p', (last, now, typed, text) => {
  expect(caughtUp(typed, now, last)).toBe(text);
});
