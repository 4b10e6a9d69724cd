import type { CardLimit, CashLimits } from '../records';
import { cashQrFault } from './qrLimits';

const usage = (usageCode: string, left: number, more: Partial<CardLimit> = {}): CardLimit => ({
  usageCode,
  currentStatus: 'Active',
  limMaxAmount: 5_000_000,
  currentAmount: 5_000_000 - left,
  ...more,
});
const NEWCOMER = 'USG_LOCAL_NON_KYC_VIRTUAL';
const NIGHT = 'USG_DUVA_ATM_BY_HOUR_00_04';
const online = (amountForDay: number): CashLimits => ({ isEkyc: true, amountForDay, amountForMonth: 9_000_000 });
const at = (time: string): CashLimits => ({ currentDate: `23/12/2026 ${time}` });

test.each<[string, number, CashLimits, CardLimit[], [code?: string, left?: string]]>([
  ['too little', 49_000, {}, [], ['02']],
  ['no whole notes', 75_000, {}, [], ['03']],
  ['too much at once', 2_050_000, {}, [], ['05']],
  ['the most at once', 2_000_000, {}, [], []],
  ['more than there is', 1_950_000, {}, [], ['01']],
  [
    'a newcomer with little left on the card',
    500_000,
    online(1_000_000),
    [usage(NEWCOMER, 300_000)],
    ['06', '300,000'],
  ],
  ['a newcomer late in the day', 1_200_000, online(1_000_000), [usage(NEWCOMER, 1_500_000)], ['06', '1,000,000']],
  ['a newcomer with nothing left', 50_000, online(-5), [], ['06', '0']],
  ['a limit for newcomers does not bind others', 500_000, {}, [usage(NEWCOMER, 300_000)], []],
  ['at night', 500_000, at('03:59:59.000'), [usage(NIGHT, 200_000)], ['08', '200,000']],
  ['in the morning', 500_000, at('04:00:00.000'), [usage(NIGHT, 200_000)], []],
  ['a limit that is not set', 500_000, {}, [usage('USG_LOCAL_VIRTUAL', 0, { limMaxAmount: 0 })], []],
  ['a limit that is switched off', 500_000, {}, [usage('USG_LOCAL_VIRTUAL', 0, { currentStatus: 'Closed' })], []],
  ['the card has paid out enough', 500_000, {}, [usage('USG_LOCAL_VIRTUAL', 100_000)], ['09', '100,000']],
])('%s', (name, amount, limits, usages, [code, left]) => {
  const balance = name === 'more than there is' ? 1_900_000 : 9_000_000;
  const fault = cashQrFault(amount, balance, limits, usages);
  expect(fault?.text).toBe(code && `cash_by_qr.error_limit_amount_${code}`);
  expect(fault?.amount).toBe(left);
});
