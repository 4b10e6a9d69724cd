import { readAmount, writeAmount } from './AmountInput';
import { signedAmount } from './AmountLabel';
import { digitsOf, enteredAmount, typedAmount, typedMoney } from './amount';

test.each([
  ['1234', '1,234'],
  ['1.500.000', '1,500,000'],
  ['1500000.00', '1,500,000'],
  ['1,500,000.00 VND', '1,500,000'],
  ['1.500.000,00 đ', '1,500,000'],
  ['150000,00', '150,000'],
  ['12a345', '12,345'],
  ['0123', '0,123'],
  ['0', ''],
  [1234567, '1,234,567'],
  [null, ''],
])('a field shows %p as %p', (value, shown) => {
  expect(typedAmount(value)).toBe(shown);
  expect(digitsOf(shown)).toBe(shown.replaceAll(',', ''));
});

test.each([
  ['1234.567', 'USD', '1,234.56'],
  ['1234.567', 'JPY', '1,234,567'],
  ['1,234.56', 'JPY', '1,234'],
  ['1.234,56', 'EUR', '1,234.56'],
  ['12,', 'USD', '12.'],
  ['1.2.3', 'USD', '1.2'],
  ['1.500.000', 'VND', '1,500,000'],
  ['.5', 'USD', '.5'],
  ['0', 'USD', ''],
  ['0.5', 'USD', '0.5'],
  ['007', 'VND', '007'],
  [10_000_000, undefined, '10,000,000'],
])('%p in %p is shown as %p while it is typed', (typed, currency, shown) => {
  expect(typedMoney(typed, currency)).toBe(shown);
  expect(typedMoney(shown, currency)).toBe(shown);
});

test.each([
  [1500000, false, '1,500,000'],
  ['1,500,000', false, '1,500,000'],
  ['1500000.00', false, '1,500,000'],
  [-2500.5, true, '-2,500.5'],
  [300, true, '+300'],
  [0, true, '0'],
  [undefined, false, '-'],
  ['', true, '-'],
  ['n/a', false, '-'],
])('the amount %p reads %p (%s)', (value, positiveSign, text) => {
  expect(signedAmount(value, positiveSign)).toBe(text);
});

const VND = { precision: 0, delimiter: ',' };
const USD = { precision: 2, delimiter: ',', suffix: ' USD' };

test.each([
  ['1234', VND, 1234, '1,234'],
  ['-12', VND, -12, '-12'],
  ['1,234.00 VND', VND, 1234, '1,234'],
  ['0.051 USD', USD, 0.51, '0.51 USD'],
  ['1,234.567 USD', USD, 12345.67, '12,345.67 USD'],
  ['12.34 US', USD, 12.34, '12.34 USD'],
  ['0.0', { precision: 2 }, null, ''],
  ['', VND, null, ''],
])('%p typed is the number %p', (typed, form, value, shown) => {
  expect(readAmount(typed, form)).toBe(value);
  expect(writeAmount(value, form)).toBe(shown);
});

test.each([
  // One key at a time
  ['1,500', '1,5005', '15,005'],
  ['1,500,000', '1,500,0.00', '1,500,000'],
  ['1,500,000', '1,500,000,', '1,500,000'],
  ['100', '1.00', '100'],
  ['1,000,000', ',000,000', '000,000'],
  ['000,000', '2000,000', '2,000,000'],
  ['', '0', '0'],
  ['0', '05', '5'],
  // Pasted, dictated or picked from the keyboard's offers
  ['', '150000,00', '150,000'],
  ['', '1 500 000,00', '1,500,000'],
  ['200,000', '200000', '200,000'],
  ['200,000', '20.000', '20,000'],
  ['200,000', '0050000', '50,000'],
  ['200,000', '1\u00a0500\u00a0000\u00a0₫\u200e', '1,500,000'],
  ['', 'Chuyển 1.500.000 VND cho tôi', '1,500,000'],
  ['', 'VND 1,500,000.00.', '1,500,000'],
])('%p, changed to %p, shows %p', (shown, typed, next) => {
  expect(enteredAmount(typed, shown)).toBe(next);
});

test.each([
  '1,5 triệu',
  '1.5tr',
  '500k',
  '500 nghìn đồng',
  'VND 15 triệu',
  '2 x 500.000',
  '500 đô',
  '1,5',
  '0912 345 678',
])('%p is no amount in figures and leaves the field as it was', (text) =>
  expect(enteredAmount(text, '200')).toBe('200'),
);

test.each([
  ['AUD', '', '1234,56', '1,234.56'],
  ['AUD', '', '4000,5', '4,000.5'],
  ['AUD', '12', '12,', '12.'],
  ['AUD', '', '0.', '0.'],
  ['AUD', '12.', '12.5', '12.5'],
  ['AUD', '12.34', '12.345', '12.34'],
  ['AUD', '1,500', '1.,500', '1,500'],
  ['AUD', '12.50', '12,', '12.'],
  ['AUD', '12.50', '1250', '1,250'],
  ['AUD', '1,234.56', '1234.56', '1,234.56'],
  ['AUD', '200,000', '20.000', '20,000'],
  ['AUD', '12.', '12', '12'],
  ['AUD', '', '$1,234.56', '1,234.56'],
  ['AUD', '', '1.500.000 JPY', ''],
  ['AUD', '', '0.500', ''],
  ['JPY', '', '1.500.000 JPY', '1,500,000'],
])('%s: %p, changed to %p, shows %p', (currency, shown, typed, next) => {
  expect(enteredAmount(typed, shown, { currency, hasDecimals: currency !== 'JPY' })).toBe(next);
});
