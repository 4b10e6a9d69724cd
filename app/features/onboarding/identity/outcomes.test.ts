import type { Failure } from '#/core/api/types';
import { Utils } from '#/core/utils';
import { ACTION_API_2345, chipFailure, followRefusal } from './outcomes';

jest.mock('#/core/navigation', () => ({ replace: jest.fn(), resetTo: jest.fn() }));
const { replace } = jest.requireMock<{ replace: jest.Mock }>('#/core/navigation');

const { POST_INIT_COLLECTION: start, READ_CARD: read, CONFIRM: confirm } = ACTION_API_2345;
const refusal = (code: string, message = ''): Failure => ({ status: '400', code, message, data: null, answered: true });

afterEach(() => jest.restoreAllMocks());

test.each([
  [start, 'OB-013', 'COLLECTED', /mới nhất/],
  [read, 'OB-014', 'FAILED', /\(OB-014\)$/],
  [read, 'OB-050', 'FAILED', /khác\. \(OB-050\)$/],
  [confirm, 'OB-005', 'FAILED', /\(OB-005\)$/],
  [confirm, 'OB-025', 'FAILED_REDO', /\(OB-025\)$/],
] as const)('%s refused with %s ends as %s', (step, code, status, text) => {
  expect(followRefusal(step, refusal(code))).toBe(true);
  expect(replace).toHaveBeenLastCalledWith('CollectionBiometricStatusScreen', {
    status,
    title: expect.stringMatching(/./),
    description: expect.stringMatching(text),
  });
  followRefusal(step, refusal(code, 'In the bank’s own words'));
  expect(replace.mock.lastCall?.[1]).toMatchObject({ description: 'In the bank’s own words' });
});

test('a confirmation can be sent again where the bank allows it; what is unknown is shown or left to the screen', async () => {
  const alert = jest.spyOn(Utils, 'showActionAlert').mockImplementation();
  const callback = jest.fn();
  let goOn = () => {};
  const pause = () =>
    new Promise<void>((resolve) => {
      goOn = resolve;
    });
  followRefusal(confirm, refusal('OB-014'), { callback, pause });
  expect(alert).not.toHaveBeenCalled();
  goOn();
  await Promise.resolve();
  alert.mock.lastCall?.[0].action1?.();
  expect(callback).toHaveBeenCalledTimes(1);

  expect(followRefusal(read, refusal('OB-999', 'Closed today'))).toBe(true);
  expect(alert.mock.lastCall?.[0].message).toBe('Closed today');
  expect(followRefusal(read, refusal('OB-999'))).toBe(false);
  expect(followRefusal(read, { ...refusal('', 'Network Error'), answered: false })).toBe(false);
});

test.each([
  [5014, /^Chưa đọc được chip.*\(5014\)$/],
  [1048, /^Chưa đọc được thẻ.*\(1048\)$/],
  [42, /^Có lỗi.*\(42\)$/],
])('the kit’s code %s is told in plain words', (code, text) => expect(chipFailure(code)).toMatch(text));

test('a reading that the customer has ended is not called a failure', () =>
  expect([1055, 0, undefined].map(chipFailure)).toEqual([undefined, undefined, undefined]));
