import type { Phone } from './journey';

const HOUR = 3_600_000;

/** Chooses a day, counted from the bank's today, in the last date field on the screen. */
export async function choosesDay(phone: Phone, days: number) {
  await phone.press(/^\d\d\/\d\d\/\d{4}$/);
  const day = new Date(Date.now() + (24 * days + 7) * HOUR);
  await phone.page.locator('input[type=date]').last().fill(day.toISOString().slice(0, 10));
  await phone.press('Đồng ý');
}
