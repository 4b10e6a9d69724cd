import type { MilesExchangeConfig } from './records';

/** While it is typed: digits only, in groups of three. */
export const typedMiles = (text: string) => text.replace(/\D/g, '').replace(/\B(?=(\d{3})+$)/g, ',');
export const milesIn = (text: string) => Number(text.replace(/\D/g, ''));

export type MilesFault = 'lotusMiles.greaterThanZero' | 'lotusMiles.exceedsMaximumPoint';

/** Why so many miles cannot be had. An empty field is no fault yet. */
export function faultOf(typed: string, config?: MilesExchangeConfig): MilesFault | undefined {
  if (!typed) return undefined;
  const miles = milesIn(typed);
  if (!miles) return 'lotusMiles.greaterThanZero';
  return miles > (config?.exchangeablePoint ?? 0) ? 'lotusMiles.exceedsMaximumPoint' : undefined;
}
export const costOf = (miles: number, { sourcePoint }: MilesExchangeConfig) => miles * sourcePoint;
