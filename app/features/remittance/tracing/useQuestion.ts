import { useEffect, useState } from 'react';
import { forgetsAtSignOut } from '#/core/signedOut';
import type { UploadedFile } from '../records';

type Question = { remark: string; images: UploadedFile[]; feeAccNo?: string; requestCode?: string };

const EMPTY: Question = { remark: '', images: [] };
const unsent = new Map<string, Question>();
/** The form that is open about an order: what one before a lock has asked for arrives in it. */
const open = new Map<string, (question: Question) => void>();
forgetsAtSignOut(() => unsent.clear());

/**
 * What a customer writes about an order, with the application that the bank keeps it under. It stays with the order until
 * the bank has said that it has it: after a step back, a lock or a lost answer a new application would cost a second fee.
 */
export function useQuestion(order = '') {
  const now = () => unsent.get(order) ?? EMPTY;
  const [state, setState] = useState(now);
  useEffect(() => {
    open.set(order, setState);
    return () => {
      if (open.get(order) === setState) open.delete(order);
    };
  }, [order]);
  const change = (part: Partial<Question>) => {
    const next = { ...now(), ...part };
    unsent.set(order, next);
    open.get(order)?.(next);
  };
  return { state, now, change, sent: () => unsent.delete(order) };
}
