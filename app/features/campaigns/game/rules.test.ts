import { reachOf, totalWon, turnsLeft } from './rules';

test.each([
  [8, 0, 6],
  [3, 0, 3],
  [2, 5, 1],
  [6, 4, 2],
  [4, 6, 0],
  [0, 0, 0],
])('with %i turns and %i smashed pigs the hammer reaches %i', (left, smashed, reach) =>
  expect(reachOf(left, smashed)).toBe(reach),
);

test('only turns that wait are left, and only prizes with a name count', () => {
  const turns = [
    { status: 'WAIT' },
    { status: 'DONE', prize: { name: '1,000,000' } },
    { status: 'DONE', prize: { name: '20,000' } },
    { status: 'DONE', prize: {} },
    { status: 'DONE', prize: null },
    { status: 'DONE' },
  ];
  expect([turnsLeft(turns), totalWon(turns)]).toEqual([1, 1_020_000]);
  expect([turnsLeft([]), totalWon([])]).toEqual([0, 0]);
});
