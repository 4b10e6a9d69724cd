import type { LimitRow } from './state';

const LIMITS = ['limitDay', 'limitDealMax'] as const;
type Limit = (typeof LIMITS)[number];

/** Some banks write amounts as texts, while what was typed is a number. */
const sum = (row: LimitRow | undefined, limit: Limit) => Number(row?.[limit] ?? 0);

/** The limits that differ, by the row of the first list that they stand in. */
export const changedLimits = (rows: readonly LimitRow[], before: readonly LimitRow[]) =>
  rows.flatMap((row) => {
    const old = before.find(({ displayName }) => displayName === row.displayName);
    return LIMITS.filter((limit) => sum(row, limit) !== sum(old, limit)).map((limit) => ({ row, limit }));
  });

/** What the customer has typed, over what holds now: limits that were changed on another phone meanwhile stay so. */
export const limitsToSend = (
  typed: readonly LimitRow[],
  shown: readonly LimitRow[],
  present: readonly LimitRow[],
): LimitRow[] => {
  const own = changedLimits(typed, shown);
  return present.map((now) => {
    const ofRow = own.filter(({ row }) => row.displayName === now.displayName);
    return {
      ...now,
      ...(Object.fromEntries(ofRow.map(({ row, limit }) => [limit, row[limit]])) as Partial<Record<Limit, number>>),
    };
  });
};
