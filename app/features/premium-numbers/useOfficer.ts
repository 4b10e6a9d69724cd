import { useRef, useState } from 'react';
import { isRefusal } from '#/core/api/outcomes';
import { useAsk } from '#/core/ask';
import { useEntered } from '#/flows/keptForms';
import type { Officer } from './records';
import { quillaOperations } from './state';

/** Who at the bank had advised the customer. Whoever was found belongs to the code that they were asked for by. */
export function useOfficer(given?: string | null) {
  const [typed, setTyped] = useEntered('officer', given ?? '');
  const [found, setFound] = useState<{ code: string; officer: Officer | null }>();
  const [ask] = useAsk();
  const code = typed.trim();
  const known = found?.code === code ? found.officer : undefined;

  const asked = useRef<{ code: string; answer: Promise<Officer | null | undefined> }>(undefined);

  const find = async () => {
    const answer = await ask(quillaOperations.quillaVerifyOfficerId({ officerId: code }), { repeatable: true });
    asked.current = undefined;
    if (!answer.ok && !isRefusal(answer.failure)) return undefined;
    const officer = (answer.ok && answer.data?.officerId && answer.data) || null;
    setFound({ code, officer });
    return officer;
  };
  /** The officer, `null` for a code that nobody has, and nothing while the bank cannot say. */
  const lookUp = async () => {
    if (!code || known !== undefined) return known;
    // Who leaves the field by paying has asked already.
    if (asked.current?.code !== code) asked.current = { code, answer: find() };
    return asked.current.answer;
  };
  return { code, typed, change: setTyped, lookUp, officer: code ? known : undefined };
}
