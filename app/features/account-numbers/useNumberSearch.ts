import { useState } from 'react';
import { useLookup } from '#/core/load';
import { type FengShuiNumberRecord, fengshuiOperations } from './state/fengshui';

export const RISING = 0;
export const FALLING = 1;
/** In which order prices stand, and how many digits a number has. */
export type NumberFilter = { sort: typeof RISING | typeof FALLING; lenght: number };
export const EVERYTHING: NumberFilter = { sort: FALLING, lenght: 9 };

/** The same for the numbers that have some digits in them. */
export type NumberQuestion = NumberFilter & { keyword: string };

const AT_ONCE = 12;

/** Free numbers with the wished digits in them. */
export function useNumberSearch(first: NumberQuestion) {
  const [question, search] = useState(first);
  const { keyword, sort, lenght } = question;
  const load = useLookup({ length: lenght, numberOfRecord: AT_ONCE, keyword }, fengshuiOperations.findByKey);
  const sign = sort === RISING ? 1 : -1;
  const found = load.data === undefined ? undefined : ((load.data as FengShuiNumberRecord[] | null) ?? []);
  const list = found && [...found].sort((a, b) => sign * (a.price - b.price));
  return { list, load, question, search };
}
