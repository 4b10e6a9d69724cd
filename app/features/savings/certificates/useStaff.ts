import { useRef, useState } from 'react';
import { useAnswers } from './answers';
import { certificatesOfDepositOperations as operations } from './operations';
import type { Staff } from './records';

const nothing = () => {};

/** Who at the bank sold the certificate. What was found belongs to the code that it was asked for. */
export function useStaff() {
  const [typed, setTyped] = useState('');
  const [found, setFound] = useState<{ code: string; staff: Staff | null }>();
  const [waiting, setWaiting] = useState(false);
  const [answerTo, looking] = useAnswers();
  const code = typed.trim();
  const known = found?.code === code ? found : undefined;

  const running = useRef<{ code: string; staff: Promise<Staff | null> }>(undefined);

  const find = async (): Promise<Staff | null> => {
    if (!/[^.]/.test(code)) return null;
    const answer = await answerTo(operations.inqStaff(code), undefined, nothing);
    const staff = answer?.staffName ? answer : null;
    setFound({ code, staff });
    return staff;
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
    setWaiting(false);
    return both;
  };
  return {
    beside,
    waiting,
    code,
    typed,
    change: setTyped,
    lookUp,
    looking,
    staff: known?.staff,
    isUnknown: known?.staff === null,
  };
}
export type StaffField = ReturnType<typeof useStaff>;
