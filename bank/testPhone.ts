import { createHash } from 'node:crypto';
import type { RequestId } from '../app/core/house';
import { Bank } from './bank';
import type { Body } from './call';
import { dayOf } from './clock';
import { serve } from './desk';
import { settings } from './settings';
import type { Received } from './wire';

// biome-ignore lint/suspicious/noExplicitAny: answers of every shape
export type Envelope = { status: number; message: string; code?: string; data?: any };

const PLAIN = {
  transport: 'gateway',
  method: 'POST',
  path: '',
  headers: {},
  body: {},
  rest: [] as string[],
} as const;

/** What the app sends with the checksum over it that some requests want. */
export function signed(body: Body) {
  const joined = Object.keys(body)
    .sort()
    .map((key) => String(body[key]))
    .join('');
  const cs = createHash('sha256')
    .update(joined + settings.checksumSalt)
    .digest('hex');
  return { ...body, cs };
}

/** A bank at ten in the morning of a day, for what does not come out the same on every one. */
export function bankOn(day: string) {
  jest.spyOn(Date, 'now').mockReturnValue(dayOf(day) + 10 * 3_600_000);
  return new Bank();
}

/** A customer's phone that speaks to the bank without a wire. */
export function phoneOf(userName: string, bank = new Bank(), english = false, phone = 'phone') {
  let token = '';
  const call = async (received: Partial<Received>) => {
    try {
      bank.sessionOf(token);
    } catch {
      token = bank.signIn(bank.customerNamed(userName)!, phone);
    }
    return (await serve(bank, { ...PLAIN, english, token, ...received }))[1] as Envelope;
  };
  const ask = (id: RequestId, body: Body = {}, ...rest: string[]) => call({ id, body, rest });
  /** The code that came last. */
  const code = () => bank.sms.at(-1)!.text.match(/\d{8}/)![0];
  return { bank, ask, call, code };
}
