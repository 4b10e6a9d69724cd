import { createHash } from 'node:crypto';
import type { RequestId } from '../app/core/house';
import { Bank } from './bank';
import type { Body } from './call';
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

/** A customer's phone that speaks to the bank without a wire. */
export function phoneOf(userName: string, bank = new Bank(), english = false, phone = 'phone') {
  const ask = async (id: RequestId, body: Body = {}, ...rest: string[]) => {
    const token = bank.signIn(bank.customerNamed(userName)!, phone);
    const received: Received = { ...PLAIN, english, id, body, rest, token };
    return (await serve(bank, received))[1] as Envelope;
  };
  /** The code that came last. */
  const code = () => bank.sms.at(-1)!.text.match(/\d{8}/)![0];
  return { bank, ask, code };
}
