import { forgetsAtSignOut } from '#/core/signedOut';
import { getState } from '#/core/store';
import type { TransferState } from '../state/transfer';
import type { TransferType } from '../types';

type Form = { key: string; params?: object };
/** What stood in a transfer form when the session ended. */
type Entered = {
  form: Form;
  type: TransferType;
  acctNo?: string;
  amount: string;
  content: string;
  /** The receiver and the schedule. */
  order: TransferState;
};

/** Whoever comes back later has something else in mind. */
const FRESH = 30 * 60_000;
let kept: (Entered & { at: number }) | undefined;
forgetsAtSignOut(() => {
  kept = undefined;
});
/** The bank has been asked to pay what the open form has prepared. */
let isSent = false;

/** From here on nobody is offered the same transfer once more. */
export const orderSent = () => {
  isSent = true;
};

export const keepEntered = (entered: Entered) => {
  kept = isSent ? undefined : { ...entered, at: Date.now() };
};

/** Nothing but the customer fills it in. */
const isPlain = ({ params = {} }: Form) =>
  Object.entries(params).every(([name, value]) => name === 'transType' || value === undefined);

/** What the end of the session has taken out of this very form, or out of one of its kind when this one is empty. */
export function interrupted(form: Form, isInside: boolean): Entered | undefined {
  if (!kept || Date.now() - kept.at > FRESH) return undefined;
  const isEmpty = isPlain(form) && !getState()?.transfer.benefitSelected;
  const isAlike = isEmpty && isPlain(kept.form) && (kept.type === 'N') === isInside;
  return kept.form.key === form.key || isAlike ? kept : undefined;
}

/** A form is open: what was kept stands in it, or is no longer wanted. */
export const formOpened = () => {
  kept = undefined;
  isSent = false;
};
