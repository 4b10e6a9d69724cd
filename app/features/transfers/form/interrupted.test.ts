import type { TransferState } from '../state/transfer';
import { formOpened, interrupted, keepEntered, orderSent } from './interrupted';

const entered = { type: 'N' as const, amount: '50000', content: '', order: {} as TransferState };
const again = { key: 'later', params: { acctNo: undefined } };

test.each([
  ['a form of its kind', {}, true],
  ['a form for other banks', { isInside: false }, false],
  ['a form that a payment code fills in', { form: { key: 'later', params: { transferData: {} } } }, false],
  ['the very form that the code had filled in', { given: { transferData: {} }, form: { key: 'first' } }, true],
  ['a form after the payment was sent', { sent: true }, false],
  ['a form much later', { minutes: 31 }, false],
])('what a lock took, and then %s', (_, { given, form = again, isInside = true, sent, minutes = 3 }: Case, stands) => {
  jest.useFakeTimers();
  formOpened();
  if (sent) orderSent();
  keepEntered({ ...entered, form: { key: 'first', params: given } });
  jest.advanceTimersByTime(minutes * 60_000);
  expect(interrupted(form, isInside)?.amount).toBe(stands ? '50000' : undefined);
});

type Case = {
  given?: object;
  form?: { key: string; params?: object };
  isInside?: boolean;
  sent?: boolean;
  minutes?: number;
};
