import { changedLimits, limitsToSend } from './limits';

const rows = (inside: [number, number], fast: [number, number]) =>
  Object.entries({ inside, fast }).map(([displayName, [limitDay, limitDealMax]]) => ({
    displayName,
    limitDay,
    limitDealMax,
  }));

test('a limit that was lowered on another phone meanwhile stays lowered, and is none of the changes', () => {
  const shown = rows([300, 100], [300, 100]);
  const present = rows([2, 1], [300, 100]);
  const sent = limitsToSend(rows([300, 100], [300, 50]), shown, present);
  expect(sent).toEqual(rows([2, 1], [300, 50]));
  expect(changedLimits(sent, present)).toEqual([{ row: sent[1], limit: 'limitDealMax' }]);
});
