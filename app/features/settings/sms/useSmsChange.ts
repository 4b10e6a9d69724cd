import { SMS_CHANGED } from '#/core/api/refusals';
import { useAsk } from '#/core/ask';
import { popDownTo, push } from '#/core/navigation';
import { dispatch } from '#/core/store';
import type { SmsResultParams } from './routes';
import { smsOperations } from './state';

/** Tells the bank of a change and goes on to where the customer proves it. */
export function useSmsChange() {
  const [ask, busy] = useAsk();
  const start = async (change: SmsResultParams) => {
    const answer = await ask(smsOperations.initiateSms(change.dataSms), { repeatable: true });
    if (answer.ok) return push('VerifySmsService', { ...change, proof: answer.data });
    if (answer.failure.code !== SMS_CHANGED) return;
    dispatch(smsOperations.reloadUIWhenFinish());
    popDownTo('RegisterAccountSms');
  };
  return [start, busy] as const;
}
