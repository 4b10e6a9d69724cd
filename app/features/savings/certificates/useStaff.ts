import { useRef, useState } from 'react';
import { usePause } from '#/components/hooks/usePause';
import { isRefusal } from '#/core/api/outcomes';
import { useAsk } from '#/core/ask';
import { useEntered } from '#/flows/keptForms';
import { certificatesOfDepositOperations as operations } from './operations';
import type { Staff } from './records';

/** Null for a code that the bank does not know; nothing while nobody can tell. */
export type FoundStaff = Staff | null | undefined;

/** Who at the bank sold the certificate. What was found belongs to the code that it was asked for. */
export function useStaff() {
  const [typed, setTyped] = useEntered('staff', '');
  const [found, setFound] = useState<{ code: string; staff: FoundStaff }>();
  const [waiting, setWaiting] = useState(false);
  const [ask] = useAsk();
  const pause = usePause();
  const code = typed.trim();
  const staff = found?.code === code ? found.staff : undefined;

  const running = useRef<{ code: string; staff: Promise<FoundStaff> }>(undefined);

  const find = async (): Promise<FoundStaff> => {
    if (!/[^.]/.test(code)) return null;
    const answer = await ask(operations.inqStaff(code), { tellsTimeout: true, anywhere: true });
    if (!answer.ok && !isRefusal(answer.failure)) {
      // Asked once more when the customer comes by again.
      if (running.current?.code === code) running.current = undefined;
      return undefined;
    }
    const known = answer.ok && answer.data?.data?.staffName ? answer.data.data : null;
    setFound({ code, staff: known });
    return known;
  };
  /** Finds the employee, once for each code; whoever asks meanwhile waits for the same answer. An unknown one stops nobody. */
  const lookUp = () => {
    if (running.current?.code !== code) running.current = { code, staff: find() };
    return running.current.staff;
  };
  /** What else the form asks for when it goes on, and the employee: the form is busy until both are there. */
  const beside = async <Answer>(asked: Promise<Answer>) => {
    setWaiting(true);
    const both = await Promise.all([asked, lookUp()]);
    // The employee's name is shown whenever it comes; the form goes on only under the customer's eyes.
    await pause(0);
    setWaiting(false);
    return both;
  };
  return { beside, waiting, code, typed, change: setTyped, lookUp, staff };
}
export type StaffField = ReturnType<typeof useStaff>;
