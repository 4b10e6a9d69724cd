import { act, renderHook } from '@testing-library/react-native';
import type { ApiAction, Outcome } from './api/types';
import { usePages } from './pages';

type Answer = { rows: string[]; total: number };

const mockAsked: { about: string; answer: (outcome: Outcome<Answer>) => void }[] = [];
const mockAsk = ({ type }: ApiAction) => new Promise((answer) => mockAsked.push({ about: type, answer }));
jest.mock('./ask', () => ({ useAsk: () => [mockAsk, false] }));

const failure = { status: '400', message: 'Không có', code: '', data: null, answered: true };
const source = {
  request: (about: string, { page }: { page: number }): ApiAction<Answer> => ({
    type: `${about}${page}`,
    meta: { uri: '' },
  }),
  read: ({ rows, total }: Answer, { held }: { held: number }) => ({ items: rows, isLast: held + rows.length >= total }),
};
const rows = (...found: string[]): Outcome<Answer> => ({ ok: true, data: { rows: found, total: 3 } });

beforeEach(() => void mockAsked.splice(0));

test('pages follow one another; what fails waits, and a new question counts once it is answered', async () => {
  const { result } = await renderHook(() => usePages<string, string, Answer>('A', source));
  const come = (outcome: Outcome<Answer>) => act(async () => mockAsked.at(-1)!.answer(outcome));
  const more = () => act(async () => result.current.more());
  const asked = () => mockAsked.map(({ about }) => about).join(' ');

  await come(rows('1', '2'));
  await more();
  await come({ ok: false, failure });
  await more();
  expect(asked()).toBe('A0 A1');
  expect(result.current).toMatchObject({ list: { data: ['1', '2'], failure: undefined }, next: { failure } });

  await act(async () => void result.current.next.retry());
  await come(rows('3'));
  await more();
  expect(asked()).toBe('A0 A1 A1');
  expect(result.current.list.data).toEqual(['1', '2', '3']);

  await act(async () => result.current.ask('B'));
  expect(result.current).toMatchObject({ wanted: 'B', question: 'A', list: { data: undefined, loading: true } });
  await come({ ok: false, failure });
  expect(result.current).toMatchObject({ wanted: 'A', list: { data: ['1', '2', '3'], loading: false } });

  await act(async () => result.current.ask('B'));
  await act(async () => result.current.ask('C'));
  await come(rows('9'));
  await act(async () => mockAsked.at(-2)!.answer(rows('late')));
  expect(result.current).toMatchObject({ question: 'C', list: { data: ['9'] } });
});

test('a row that a new one has pushed onto the next page is not shown twice', async () => {
  const { result } = await renderHook(() => usePages<string, string, Answer>('F', source));
  await act(async () => mockAsked.at(-1)!.answer(rows('2', '1')));
  await act(async () => result.current.more());
  await act(async () => mockAsked.at(-1)!.answer(rows('1', '0')));
  expect(result.current.list.data).toEqual(['2', '1', '0']);
});

test('a record where the rows should be is no list', async () => {
  const { result } = await renderHook(() => usePages<string, string, Answer>('E', source));
  await act(async () => mockAsked.at(-1)!.answer({ ok: true, data: { rows: {} as string[], total: 1 } }));
  expect(result.current.list).toMatchObject({ data: undefined, failure: { answered: false }, loading: false });
});

test('what refuses in the form of an answer is no list', async () => {
  const refusal = ({ total }: Answer) => (total ? undefined : failure);
  const { result } = await renderHook(() => usePages<string, string, Answer>('D', { ...source, refusal }));
  await act(async () => mockAsked.at(-1)!.answer({ ok: true, data: { rows: [], total: 0 } }));
  expect(result.current.list).toMatchObject({ data: undefined, failure, loading: false });
});
