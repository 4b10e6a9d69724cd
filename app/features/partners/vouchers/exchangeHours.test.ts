import { isExchangeOpen } from './exchangeHours';

test.each([
  ['07:59', false],
  ['08:00', true],
  ['21:29', true],
  ['21:30', false],
  ['23:00', false],
])('at %s the exchange is open: %s', (time, open) =>
  expect(isExchangeOpen(new Date(`2026-03-02T${time}:00`))).toBe(open),
);
