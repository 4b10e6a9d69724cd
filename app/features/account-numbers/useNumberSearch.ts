import { useState } from 'react';
import { useLookup } from '#/core/load';
import { type FengShuiNumberRecord, fengshuiOperations } from './state/fengshui';

export const RISING = 0;
export const FALLING = 1;
/** In which order prices stand, and how many digits a number has. */
export type NumberFilter = { sort: typeof RISING | typeof FALLING; lenght: number };
export const EVERYTHING: NumberFilter = { sort: FALLING, lenght: 9 };

const AT_ONCE = 12;

/** Free numbers with the wished digits in them. */
export function useNumberSearch(keyword: string, first = EVERYTHING) {
  const [filter, search] = useState(first);
  const load = useLookup({ length: filter.lenght, numberOfRecord: AT_ONCE, keyword }, fengshuiOperations.findByKey);
  const sign = filter.sort === RISING ? 1 : -1;
  const found = load.data === undefined ? undefined : ((load.data as FengShuiNumberRecord[] | null) ?? []);
  const list = found && [...found].sort((a, b) => sign * (a.price - b.price));
  return { list, load, filter, search };
}
