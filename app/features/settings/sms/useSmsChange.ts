import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import type { SmsResultParams } from './routes';
import { smsOperations } from './state';

/** Tells the bank of a change and goes on to where the customer proves it. */
export function useSmsChange() {
  const [ask, busy] = useAsk();
  const start = async (change: SmsResultParams) => {
    const answer = await ask(smsOperations.initiateSms(change.dataSms), { repeatable: true });
    if (answer.ok) push('VerifySmsService', { ...change, proof: answer.data });
  };
  return [start, busy] as const;
}
