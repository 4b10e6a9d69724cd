import type { ApiAction } from '#/core/api/types';
import type { TransferState } from '../state/transfer';
import { formOpened, interrupted, keepEntered, sentOnce } from './interrupted';

const entered = { type: 'N' as const, amount: '50000', content: '', order: {} as TransferState };
const again = { key: 'later', params: { acctNo: undefined } };

test.each<[string, Case, boolean]>([
  ['a form of its kind', {}, true],
  ['a form for other banks', { isInside: false }, false],
  ['a form that a payment code fills in', { form: { key: 'later', params: { transferData: {} } } }, false],
  ['the very form that the code had filled in', { given: { transferData: {} }, form: { key: 'first' } }, true],
  ['a form while the bank may be paying', { after: ['request'] }, false],
  ['a form after the bank has asked for a further step', { after: ['request', 'stepWanted'] }, true],
  ['a form after that step has passed', { after: ['request', 'stepWanted', 'request'] }, false],
  ['a form much later', { minutes: 31 }, false],
])('what a lock took, and then %s', (_, { given, form = again, isInside = true, after = [], minutes = 3 }, stands) => {
  jest.useFakeTimers();
  formOpened();
  const payment = sentOnce({ request: () => ({}) as ApiAction });
  for (const step of after) payment[step]?.('VERIFY');
  keepEntered({ ...entered, form: { key: 'first', params: given } });
  jest.advanceTimersByTime(minutes * 60_000);
  expect(interrupted(form, isInside)?.amount).toBe(stands ? '50000' : undefined);
});

type Case = {
  given?: object;
  form?: { key: string; params?: object };
  isInside?: boolean;
  after?: ('request' | 'stepWanted')[];
  minutes?: number;
};
