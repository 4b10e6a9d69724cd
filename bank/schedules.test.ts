/*
 * Runs `dayOfRun` for successive run numbers and compares the days with a table, in which an empty
 * text means that no run is left.
 */
import { dayOf, written } from './clock';
import { dayOfRun } from './schedules';

// Months are counted from the first day, not from the run before: after 28/02 comes 31/03, where a
// chain would give 28/03.
test.each([
  [
    'monthly from a day that short months lack',
    { step: 'M', first: '2026-12-31' },
    ['31/12', '31/01', '28/02', '31/03'],
  ],
  ['weekly, a number of times', { step: 'W', first: '2026-12-25', times: 2 }, ['25/12', '01/01', '']],
  ['daily until a day', { step: 'D', first: '2026-12-30', last: '2026-12-31' }, ['30/12', '31/12', '']],
  ['once', { step: 'D', first: '2026-12-30', last: '2026-12-30' }, ['30/12', '']],
])('%s', (_, { step, first, last, times }: { step: string; first: string; last?: string; times?: number }, days) => {
  const schedule = { step, times, first: dayOf(first), last: last ? dayOf(last) : undefined };
  const runs = days.map((_, run) => dayOfRun(schedule, run));
  expect(runs.map((day) => (day === undefined ? '' : written(day, 'DD/MM')))).toEqual(days);
});
