/** The bank keeps its books by Vietnam's day, which has begun while a phone further west still shows yesterday. */
const VIETNAM = 7 * 3_600_000;

/** A moment in the bank's own hours and days: the parts of the date are Vietnam's, wherever the phone is. */
export function atBank(moment: number): Date {
  const there = new Date(moment + VIETNAM);
  const time = [there.getUTCHours(), there.getUTCMinutes(), there.getUTCSeconds(), there.getUTCMilliseconds()] as const;
  return new Date(there.getUTCFullYear(), there.getUTCMonth(), there.getUTCDate(), ...time);
}

/** Phones are set by hand, and travellers turn the hour where they should choose the zone. */
let phoneIsBehind = 0;
export function setBankNow(now: Date) {
  phoneIsBehind = now.getTime() - atBank(Date.now()).getTime() || 0;
}

/** Now by the bank's clocks. */
export const bankNow = () => atBank(Date.now() + phoneIsBehind);
