import { dealCodeOf } from './dealCode';
import { choicesIn, EVERYTHING, type HistoryFilter, historyQuestion, lastMonths } from './history';
import { faultOf, milesIn, typedMiles } from './miles';
import type { MilesExchangeConfig, VoucherRecord } from './records';
import { stampOf } from './stamp';

const NOW = new Date(2026, 2, 15, 10, 30, 5);

test.each<[string, VoucherRecord | undefined, object, string]>([
  ['without a date it never runs out', {}, {}, 'unused'],
  ['what was bought says until when', { expiredDate: '20260316000000' }, { expiredDate: '20260101000000' }, 'unused'],
  ['the store says it of the rest', undefined, { expiredDate: '20260315103004' }, 'expired'],
  ['used', { usageStatusConfirmed: 1, expiredDate: '20260316000000' }, {}, 'used'],
  ['used and over', { usageStatusConfirmed: 1, expiredDate: '20260314000000' }, {}, 'expired'],
  ['the bank says that it is over', { status: 2 }, {}, 'expired'],
])('a voucher: %s', (_, voucher, detail, stamp) => expect(stampOf(voucher, detail, NOW)).toBe(stamp));

test.each([
  ['AB1234', { form: 'QR', code: 'AB1234' }],
  ['PIN:123,SERIAL:9', { form: 'card', code: '123', secret: '9' }],
  ['PIN:12:3,PASS:77', { form: 'ticket', code: '12', secret: '77' }],
  ['PIN,SERIAL:9', { form: 'card', code: '', secret: '9' }],
  ['PIN:123', { form: 'plain', code: 'PIN:123' }],
  ['PIN:1,SERIAL:2,PASS:3', { form: 'plain', code: 'PIN:1,SERIAL:2,PASS:3' }],
])('the code %s is shown as %j', (text, deal) => expect(dealCodeOf(text)).toEqual(deal));

const others = ['RB1', 'RB2', 'RB3', 'RB4', 'RB5', 'RB6'];
test.each<[Partial<HistoryFilter>, string[] | null, string, string]>([
  [{}, null, '20251215000000', '20260315103005'],
  [{ transType: 0 }, ['R11', 'R12', ...others], '20251215000000', '20260315103005'],
  [{ transType: 1 }, null, '20251215000000', '20260315103005'],
  [{ sourcePoint: 'other', transTime: '2026-03' }, others, '20260301000000', '20260315103005'],
  [{ sourcePoint: 'pexaro', transTime: '2026-02' }, ['R12'], '20260201000000', '20260228235959'],
])('the history of %j', (choice, typeCode, startDate, endDate) => {
  const filter = { ...EVERYTHING, ...choice };
  expect(historyQuestion(filter, NOW)).toMatchObject({ searchType: filter.transType, typeCode, startDate, endDate });
  expect(choicesIn(filter)).toBe(Object.keys(choice).length);
});

test('the months of a year, newest first', () => {
  const months = lastMonths(new Date(2026, 4, 31));
  expect([months.length, months[0], months[1], months[11]]).toEqual([12, '2026-05', '2026-04', '2025-06']);
});

test.each([
  ['', '', undefined],
  ['12ab34', '1,234', undefined],
  ['1234567', '1,234,567', 'lotusMiles.exceedsMaximumPoint'],
  ['0012', '0,012', undefined],
  ['000', '000', 'lotusMiles.greaterThanZero'],
])('typing %s shows %s', (keys, shown, fault) => {
  expect(typedMiles(keys)).toBe(shown);
  expect(faultOf(shown, { exchangeablePoint: 5_000 } as MilesExchangeConfig)).toBe(fault);
  expect(milesIn(shown)).toBe(Number(keys.replace(/\D/g, '')));
});
