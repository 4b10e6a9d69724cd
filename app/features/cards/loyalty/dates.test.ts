/*
 * Pins down the rules for statement months: which one is complete on a given day, how many are
 * offered, and which days they span.
 */
import dayjs from 'dayjs';
import { convertMonthsToText, generateMonthYearArray, getDateForExchangePointType, getReportMonth } from './dates';

// On 2024-10-15 the newest month, 9/2024, lies before the first counted one, so none are offered.
// October 2024 to October 2025 would be 13, but 12 is the limit.
test.each([
  ['2024-10-15', '9/2024', 0],
  ['2024-12-25', '12/2024', 3],
  ['2025-01-10', '12/2024', 3],
  ['2025-01-21', '1/2025', 4],
  ['2025-03-20', '2/2025', 5],
  ['2025-10-25', '10/2025', 12],
  ['2027-03-15', '2/2027', 12],
])('on %s the newest complete month is %s, the last of %d', (today, newest, count) => {
  const months = generateMonthYearArray(getReportMonth(dayjs(today)));
  expect(months).toHaveLength(count);
  const { month, year } = getReportMonth(dayjs(today));
  expect(`${month}/${year}`).toBe(newest);
  if (count) expect(months.at(-1)).toEqual({ month, year });
});

test('a month runs from the 21st of the one before, and the year turns with it', () => {
  expect(convertMonthsToText([{ month: 1, year: 2025 }])).toMatchObject([
    { value: '1', fromDate: '2024-12-21', toDate: '2025-01-20' },
  ]);
  // A leap day has no match a year earlier, so dayjs falls back to the 28th.
  expect(getDateForExchangePointType(dayjs('2024-02-29'))).toEqual({ fromDate: '2023-02-28', toDate: '2024-02-29' });
});
