import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import { createElement, type ReactNode } from 'react';
import type { ApiAction, Outcome } from './api/types';
import { useLoad, useLookup } from './load';

const mockAsked: { about: string; answer: (outcome: Outcome<string>) => void }[] = [];
const mockAsk = ({ type }: ApiAction) => new Promise((answer) => mockAsked.push({ about: type, answer }));
jest.mock('./ask', () => ({ useAsk: () => [mockAsk, false] }));

beforeEach(() => {
  mockAsked.length = 0;
});

const request = (about: string): ApiAction<string> => ({ type: about, meta: { uri: '' } });
const failure = { status: '400', message: 'Không có', code: '', data: null, answered: true };

test('only the question of now has an answer or a failure, and it can be asked again', async () => {
  const { result, rerender } = await renderHook(({ typed }: { typed?: string }) => useLookup(typed, request), {
    initialProps: {},
  });
  expect(result.current).toMatchObject({ loading: false, data: undefined });

  await rerender({ typed: 'A' });
  await rerender({ typed: 'A' });
  await rerender({ typed: 'B' });
  expect(mockAsked.map(({ about }) => about)).toEqual(['A', 'B']);
  await act(async () => mockAsked[1]!.answer({ ok: false, failure }));
  await act(async () => mockAsked[0]!.answer({ ok: true, data: 'of A' }));
  expect(result.current).toMatchObject({ loading: false, data: undefined, failure });

  await act(async () => void result.current.retry());
  expect(result.current).toMatchObject({ loading: true, failure: undefined });
  await act(async () => mockAsked[2]!.answer({ ok: true, data: 'of B' }));
  expect(result.current).toMatchObject({ loading: false, data: 'of B' });

  const { retry } = result.current;
  await rerender({ typed: 'C' });
  expect(result.current).toMatchObject({ loading: true, data: undefined });
  await act(async () => void retry());
  await act(async () => mockAsked.at(-1)!.answer({ ok: true, data: 'of C' }));
  expect(result.current).toMatchObject({ loading: false, data: 'of C' });
});

test('whoever comes back gets an answer from after their return, though an older question is still out', async () => {
  const hears: Record<string, () => void> = {};
  const navigation = {
    addListener: (event: string, tell: () => void) => {
      hears[event] = tell;
      // A screen whose code is loaded already comes into view while it is still being drawn.
      if (event === 'focus') tell();
      return () => {};
    },
  };
  const wrapper = ({ children }: { children: ReactNode }) =>
    createElement(NavigationContext, { value: navigation as never }, children);
  const { result } = await renderHook(() => useLoad(() => request('balance'), { eachVisit: true }), { wrapper });
  await act(async () => hears.focus!());
  expect(mockAsked).toHaveLength(1);
  await act(async () => hears.blur!());
  await act(async () => hears.focus!());
  expect(mockAsked).toHaveLength(2);
  await act(async () => mockAsked[1]!.answer({ ok: true, data: 'new' }));
  await act(async () => mockAsked[0]!.answer({ ok: true, data: 'old' }));
  expect(result.current.data).toBe('new');
});
