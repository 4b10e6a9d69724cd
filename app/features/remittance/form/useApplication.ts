import type { Body } from '#/core/api/types';
import { useAsk } from '#/core/ask';
import { ttrOperations } from '../state';
import { tellDeclined } from './fileForm';

type Form = { now: () => { requestCode?: string }; change: (part: { requestCode: string }) => void };

/** The bank keeps papers under an application, so the first of them makes one. Gives the code of the form's own. */
export function useApplication({ now, change }: Form, body: () => Body) {
  const [ask] = useAsk();
  return async () => {
    const known = now().requestCode;
    if (known) return known;
    const answer = await ask(ttrOperations.createDocument(body()), { repeatable: true });
    const filed = answer.ok ? answer.data : undefined;
    if (answer.ok && !filed?.requestCode) tellDeclined(filed ?? {});
    if (filed?.requestCode) change({ requestCode: filed.requestCode });
    return filed?.requestCode;
  };
}
