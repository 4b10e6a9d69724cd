/** Vouchers become money from 8:00 to 21:30 by the bank's clocks. */
export function isExchangeOpen(now: Date): boolean {
  const minutes = now.getHours() * 60 + now.getMinutes();
  return minutes >= 8 * 60 && minutes < 21 * 60 + 30;
}
