import type { ApiAction } from '#/core/api/types';
import { forgetCustomer } from '#/core/signedOut';
import { formOpened, interrupted, keepEntered, sentOnce, startOf } from './keptForms';

const start = (params?: object, name = 'InternalTransfer') => startOf({ name, params });
const code = { transferData: { transferAmount: 50_000 } };

test.each<[string, Case, boolean]>([
  ['a form of its kind', { later: { acctNo: undefined } }, true],
  ['a form of another kind', { name: 'InterbankTransfer' }, false],
  ['a form that a payment code fills in', { later: code }, false],
  ['a form that the same code fills in', { given: code, later: { ...code } }, true],
  ['a form after the code was left', { given: code }, false],
  ['the very form that the code had filled in', { given: code, isSame: true }, true],
  ['a form while the bank may be paying', { after: ['request'] }, false],
  ['a form after the bank has asked for a further step', { after: ['request', 'stepWanted'] }, true],
  ['a form after that step has passed', { after: ['request', 'stepWanted', 'request'] }, false],
  ['a form much later', { minutes: 31 }, false],
])('what a lock took, and then %s', (first, { given, later, name, isSame, after = [], minutes = 3 }, stands) => {
  jest.useFakeTimers();
  forgetCustomer();
  const close = formOpened(first, start(given));
  const payment = sentOnce({ request: () => ({}) as ApiAction });
  for (const step of after) payment[step]?.('VERIFY');
  keepEntered(first, start(given), { amount: '50000' });
  keepEntered(first, start(given), { content: 'Lunch' });
  close();
  jest.advanceTimersByTime(minutes * 60_000);
  const again = [isSame ? first : 'later', start(later, name)] as const;
  const seen = () => interrupted(...again);
  const expected = stands ? { amount: '50000', content: 'Lunch' } : undefined;
  expect(seen()).toEqual(expected);
  // The form may be drawn twice, but whoever leaves it begins anew.
  formOpened(...again)();
  expect(seen()).toEqual(expected);
  expect(interrupted('last', again[1])).toBeUndefined();
});

type Case = {
  given?: object;
  later?: object;
  name?: string;
  isSame?: true;
  after?: ('request' | 'stepWanted')[];
  minutes?: number;
};
