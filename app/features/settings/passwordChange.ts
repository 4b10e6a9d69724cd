import type { TextKey } from '#/core/translator';
import { hasLooseEnds } from '#/flows/passwordRules';

const STRONG = [/^(?=.*[0-9])(?=.*[a-zA-Z])(?=.*[^0-9a-zA-Z]).{6,32}$/, /^(?=.*[0-9])(?=.*[a-z])(?=.*[A-Z]).{6,32}$/];

export type PasswordEntry = { current: string; wanted: string; again: string };

/** What keeps a new password from being sent: nothing when all is well, an empty hint while something is missing. */
export function faultOf({ current, wanted, again }: PasswordEntry): TextKey | '' | undefined {
  if (![current, wanted, again].every((text) => text.trim())) return '';
  if (hasLooseEnds(wanted)) return 'application.password_ends';
  if (!STRONG.some((pattern) => pattern.test(again))) return 'setting.notValid';
  return wanted === again ? undefined : 'setting.pass_not_match';
}

/** Said only when the customer wants to send it. */
export function refusalOf({ current, wanted }: PasswordEntry): TextKey | undefined {
  if (current.length < 6 || wanted.length < 6) return 'application.input_empty';
  if (/[<>;"]|&lt;/.test(wanted)) return 'setting.specialInvalid';
  return wanted === current ? 'setting.pass_same' : undefined;
}
