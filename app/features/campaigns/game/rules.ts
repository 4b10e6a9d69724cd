import type { PigTurn } from '../state/game';

export const PIGS = 6;

export const turnsLeft = (turns: readonly PigTurn[]) => turns.filter(({ status }) => status === 'WAIT').length;

/** In dong; turns without a prize add nothing. */
export const totalWon = (turns: readonly PigTurn[]) =>
  turns.reduce((sum, { prize }) => sum + (Number(prize?.name?.replaceAll(',', '')) || 0), 0);

/** How many pigs one blow of the hammer reaches: every whole one for which there is a turn. */
export const reachOf = (left: number, smashed: number) => Math.max(0, Math.min(left, PIGS - smashed));

export const shuffled = (count = PIGS) => {
  const pigs = Array.from({ length: count }, (_, pig) => pig);
  for (let at = pigs.length - 1; at > 0; at--) {
    const other = Math.floor(Math.random() * (at + 1));
    [pigs[at], pigs[other]] = [pigs[other]!, pigs[at]!];
  }
  return pigs;
};
