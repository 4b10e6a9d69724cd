/** Their `null` is a word of its own: no virtual account yet, no member, no way to pay chosen. Missing, nobody knows. */
const SPEAK_BY_NULL = new Set(['virtualAccounts', 'haldenStatus', 'paymentType']);

/**
 * Services write `null` or an empty text for what they do not say, the app's types say "may be missing", and a default
 * holds only for the latter. So such members of an answer become `undefined`, where it is read. They stay members, as one
 * that is laid over an older record clears what it held; the entries of a list stay in their places.
 */
export function withoutNulls<Answer>(answer: Answer): Answer {
  if (typeof answer !== 'object' || !answer) return answer;
  if (Array.isArray(answer)) {
    for (const entry of answer) withoutNulls(entry);
    return answer;
  }
  const members = answer as Record<string, unknown>;
  for (const name in members) {
    const value = members[name];
    if (value === null || value === '') {
      members[name] = SPEAK_BY_NULL.has(name) ? null : undefined;
    } else if (typeof value === 'object') withoutNulls(value);
  }
  return answer;
}
