/** Their `null` is a word of its own: no virtual account yet, no member, no way to pay chosen. Missing, nobody knows. */
const SPEAK_BY_NULL = new Set(['virtualAccounts', 'haldenStatus', 'paymentType']);

/** The app knows these codes as texts and compares them so. Some services write them as numbers. */
const CODES = new Set(['bankId', 'bankNo', 'beneficiaryBankId', 'statusCode', 'statusID']);

/**
 * Brings an answer into the form that the app reads.
 *
 * Services write `null` or an empty text for what they do not say, the app's types say "may be missing", and a default
 * holds only for the latter. So such members of an answer become `undefined`. They stay members, as one that is laid over
 * an older record clears what it held; the entries of a list stay in their places.
 */
export function inOwnForm<Answer>(answer: Answer): Answer {
  if (typeof answer !== 'object' || !answer) return answer;
  if (Array.isArray(answer)) {
    for (const entry of answer) inOwnForm(entry);
    return answer;
  }
  const members = answer as Record<string, unknown>;
  for (const name in members) {
    const value = members[name];
    if (value === null || value === '') {
      members[name] = SPEAK_BY_NULL.has(name) ? null : undefined;
    } else if (typeof value === 'object') inOwnForm(value);
    else if (typeof value === 'number' && CODES.has(name)) members[name] = String(value);
  }
  return answer;
}
