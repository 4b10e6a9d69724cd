import type { Bank, Person } from './bank';
import { expect, type Phone } from './journey';

/** Has another code sent as soon as one can be asked for. It belongs to what was asked for last, and so does what follows. */
export async function asksAnew(phone: Phone, bank: Bank, person: Person) {
  await phone.field(/^Mã gồm/).waitFor();
  const first = await bank.code(person);
  await phone.page.clock.setSystemTime((await phone.page.evaluate(() => Date.now())) + 61_000);
  await phone.press('Gửi lại mã');
  await phone.sees(/^Gửi lại mã sau/);
  expect(await bank.code(person)).not.toBe(first);
}
