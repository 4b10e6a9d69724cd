import dayjs from 'dayjs';
import { bankNow, setBankNow } from './bankNow';

test('the bank has begun its day at 17:00 in Greenwich, wherever the phone is', () => {
  jest.useFakeTimers({ now: Date.parse('2026-12-31T17:00:00Z') });
  expect(dayjs(bankNow()).format('YYYY-MM-DD HH:mm')).toBe('2027-01-01 00:00');
  // The bank has said that the phone's clock is a day behind.
  setBankNow(new Date(2027, 0, 2));
  expect(dayjs(bankNow()).format('YYYY-MM-DD HH:mm')).toBe('2027-01-02 00:00');
  setBankNow(new Date(Number.NaN));
  expect(dayjs(bankNow()).format('YYYY-MM-DD HH:mm')).toBe('2027-01-01 00:00');
  jest.useRealTimers();
});
