import { act, renderHook } from '@testing-library/react-native';
import { useState } from 'react';
import type { Outcome } from '#/core/api/types';
import { Utils } from '#/core/utils';
import { sumOf, useDeals } from './deals';
import { useLoaded } from './useLoaded';
import { useStaff } from './useStaff';

const mockAnswers: ((outcome: Outcome<unknown>) => void)[] = [];
const mockAsk = () => new Promise((answer) => mockAnswers.push(answer));
jest.mock('#/core/ask', () => ({ useAsk: () => [mockAsk, false] }));
const mockUseState = useState;
jest.mock('#/flows/keptForms', () => ({ useEntered: (_: string, initial: unknown) => mockUseState(initial) }));
const mockVisits: (() => void)[] = [];
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: (visited: () => void) => void mockVisits.splice(0, 1, visited),
}));

const failed = (status: string) => ({
  ok: false as const,
  failure: { status, message: 'Không có', code: '', data: null, answered: true },
});
const brings = (data: unknown) => ({ ok: true as const, data: { status: 200, data } });
const answered = (outcome: Outcome<unknown>) => act(async () => mockAnswers.pop()!(outcome));

test('only the bank can say that there is no such employee: a lost answer is asked for once more', async () => {
  const { result } = await renderHook(useStaff);
  await act(async () => result.current.change('NV1'));
  for (const [outcome, staff] of [
    [failed('500'), undefined],
    [failed('400'), null],
  ] as const) {
    await act(async () => void result.current.lookUp());
    await answered(outcome);
    expect(result.current.staff).toBe(staff);
  }
  await act(async () => void result.current.lookUp());
  expect(mockAnswers).toHaveLength(0);
});

test('a page tells of a failure while it has nothing to show, and keeps what it has', async () => {
  const told = jest.spyOn(Utils, 'showActionAlert').mockImplementation(() => {});
  const { result } = await renderHook(() =>
    useLoaded(() => ({ type: 'LOAD', meta: { uri: '' } }), { eachVisit: true }),
  );
  for (const [outcome, data, times] of [
    [failed('500'), undefined, 1],
    [brings('accounts'), 'accounts', 1],
    [failed('500'), 'accounts', 1],
  ] as const) {
    await act(async () => mockVisits[0]!());
    await answered(outcome);
    expect(result.current.data).toBe(data);
    expect(told).toHaveBeenCalledTimes(times);
  }
});

test('a deal that has moved on to the next page is chosen, and counted, once', async () => {
  const { result } = await renderHook(() => useDeals('buyBackEarly'));
  const page = (...ids: string[]) =>
    answered(brings({ totalElements: 3, content: ids.map((id) => ({ id, realValueTT: 5 })) }));
  await page('2', '1');
  await act(async () => result.current.more());
  await page('1', '0');
  await act(async () => result.current.choose({ id: '1' }));
  expect(result.current.deals.map(({ id }) => id)).toEqual(['2', '1', '0']);
  expect(sumOf('buyBackEarly', result.current.chosen)).toBe(5);
});
