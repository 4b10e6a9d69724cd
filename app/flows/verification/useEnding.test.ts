import { act, renderHook } from '@testing-library/react-native';
import type { Failure } from '#/core/api/types';
import { Utils } from '#/core/utils';
import { type Ends, useEnding } from './useEnding';

let mockEnd: object;
jest.mock('./usePayment', () => ({
  ...jest.requireActual('./usePayment'),
  usePayment: () => ({ pay: async () => mockEnd, busy: false }),
}));
jest.mock('#/core/hold', () => ({
  ...jest.requireActual('#/core/hold'),
  useHold: () => ({ held: false, hold: (work: Promise<unknown>) => work }),
}));
jest.mock('#/core/navigation', () => ({
  ...jest.requireActual('#/core/navigation'),
  popToPop: jest.fn(),
  push: jest.fn(),
}));
const { popToPop, push } = jest.requireMock('#/core/navigation');
const toast = jest.spyOn(Utils, 'toast').mockImplementation(() => {});

const failure: Failure = { status: '400', message: 'Quá hạn mức', code: '', data: null, answered: true };
const payment: Ends<object> = { result: () => push('Receipt', {}), open: { at: 'accounts' } };
const change: Ends<object> = {
  words: { done: 'Đã khoá', refused: 'Chưa khoá được' },
  open: { at: 'sharing' },
};

beforeEach(() => jest.clearAllMocks());

test.each<[string, object, Ends<object>, string, object]>([
  ['a payment', { end: 'done', answer: {} }, payment, 'Receipt', {}],
  ['a payment', { end: 'accepted', answer: {}, said: 'Đã nhận' }, payment, 'UnderWay', { message: 'Đã nhận' }],
  [
    'a payment',
    { end: 'unknown', failure: { ...failure, message: 'Hệ thống đang bận. Quý khách vui lòng thử lại sau.' } },
    payment,
    'UnderWay',
    { message: 'Hệ thống đang bận.' },
  ],
  [
    'a payment',
    { end: 'refused', failure },
    payment,
    'Failed',
    { message: expect.stringMatching(/^Quá hạn mức\s.*không bị/s) },
  ],
  ['a change', { end: 'done', answer: {} }, change, 'SuccessMess', { paramsMessage: 'Đã khoá' }],
  ['a change', { end: 'unknown' }, change, 'UnderWay', { title: expect.stringMatching(/"Quản lý chia sẻ"/) }],
  ['a change', { end: 'refused', failure }, change, 'Failed', { title: 'Chưa khoá được', message: 'Quá hạn mức' }],
])('%s that ends as %j has its own page', async (_, end, ends, page, shown) => {
  mockEnd = end;
  const { result } = await renderHook(useEnding);
  await act(() => result.current.complete({ request: () => ({ type: '', meta: { uri: '' } }) }, ends));
  expect(push.mock.calls).toEqual([[page, expect.objectContaining(shown)]]);
  expect(toast).not.toHaveBeenCalled();
});

test('a refused code keeps the boxes and says why, unless the flow ends with it', async () => {
  mockEnd = { end: 'refusedCode', failure };
  const { result } = await renderHook(useEnding);
  const complete = (ends: Ends<object>) =>
    act(() => result.current.complete({ request: () => ({ type: '', meta: { uri: '' } }) }, ends));
  await complete(payment);
  expect(popToPop).not.toHaveBeenCalled();
  expect(toast).toHaveBeenCalledWith('Quá hạn mức');
  await complete({ ...payment, oneCode: true });
  expect(push).toHaveBeenCalledWith('Failed', expect.anything());
});
