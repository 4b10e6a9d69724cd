/*
 * Checks how outcomes map to the end that the customer is shown, and that `sendOrder` sends once
 * per token unless told otherwise.
 */
import type { Outcome } from '#/core/api/types';
import type { Filed } from '../records';
import { endOf, sendOrder } from './sendOrder';

/**
 * Defaults to a failure that was answered with an empty status, so a row names just what differs.
 */
const failed = (failure: object) =>
  ({ ok: false, failure: { status: '', answered: true, ...failure } }) as Outcome<Filed | null>;
const answered = (data: Filed | null) => ({ ok: true, data }) as const;

test.each<[Outcome<Filed | null>, string]>([
  [answered({ requestCode: 'LC1', isProcessing: false }), 'sent'],
  [answered({ requestCode: 'LC1', isProcessing: true }), 'processing'],
  [answered({ code: -1, message: 'no' }), 'declined'],
  [answered(null), 'processing'],
  [answered({ status: 202 } as Filed), 'processing'],
  [failed({ answered: false }), 'processing'],
  [failed({ answered: false, unsent: true }), 'unsent'],
  [failed({ status: '500' }), 'processing'],
  [failed({ status: '400' }), 'refused'],
])('%j ends as %s', (outcome, end) => expect(endOf(outcome)).toBe(end));

test('an order that never left the phone goes out by a press, and not because its page is drawn again', async () => {
  // The stub reports at once that nothing was sent. The second call has the same token and gets
  // the kept outcome; the third passes `anew` and so sends again.
  const send = jest.fn((heard) => heard(failed({ answered: false, unsent: true })));
  await sendOrder('1', send);
  await sendOrder('1', send);
  expect(send).toHaveBeenCalledTimes(1);
  await sendOrder('1', send, true);
  expect(send).toHaveBeenCalledTimes(2);
});
