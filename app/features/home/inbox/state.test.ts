import { byDay } from '#/components/lists/byDay';
import type { AnyAction, ApiAction } from '#/core/api/types';
import { notification, notificationOperations as operations } from './state';

const { reducer, initial } = notification;
const answers = ({ type, meta }: ApiAction, payload: unknown): AnyAction => ({
  type: `${type}_COMPLETED`,
  payload,
  meta,
});
const run = (...actions: AnyAction[]) => actions.reduce(reducer, initial);
const page = (...ids: number[]) => ids.map((id) => ({ id, createTime: `2026-12-${20 - (id % 2)}T10:00:00` }));
const idsOf = ({ listBalance }: typeof initial) => listBalance?.map(({ id }) => id);

test('pages follow each other, and only the answer to the latest question counts', () => {
  const all = operations.getDataBalance({ page: 1, type: '' });
  const more = operations.loadMoreBalance({ page: 2, type: '' });
  const shared = operations.getDataBalance({ page: 1, type: 'SHARED' });
  const read = [all, answers(all, page(1, 2)), more];
  // A new notice has pushed the second one onto the second page.
  expect(idsOf(run(...read, answers(more, page(2, 3))))).toEqual([1, 2, 3]);
  expect(idsOf(run(...read, shared, answers(shared, page(7)), answers(more, page(2, 3))))).toEqual([7]);
  expect(idsOf(run(...read, shared, answers(all, page(1)), answers(shared, null)))).toEqual([]);
});

test('a notice that was read is marked; a failed page leaves the list as it is', () => {
  const first = operations.getData({ pageNo: 1 });
  const read = operations.readNotification({ messageId: 'b' });
  const notices = ['a', 'b'].map((messageId) => ({ messageId, status: 'NEWR' }));
  const state = run(first, answers(first, { notifications: notices }), answers(read, {}), {
    type: 'notification/GET_DATA_FAILED',
    payload: { status: '500' },
  });
  expect(state.data?.map(({ status }) => status)).toEqual(['NEWR', 'READ']);
  expect(run(first, answers(first, {})).data).toEqual([]);
  expect(reducer(state, { type: 'application/REACTIVE' })).toEqual(initial);
});

test('notices of one day stand together, whatever stood between them', () => {
  const { listBalance } = run(answers(operations.getDataBalance(), page(2, 1, 4)));
  const rows = byDay(listBalance ?? []).map((row) => (typeof row === 'string' ? row : row.id));
  expect(rows).toEqual(['20/12/2026', 2, 4, '19/12/2026', 1]);
});
