import { useState } from 'react';
import type { ApiAction } from '#/core/api/types';
import { useAsk } from '#/core/ask';

/**
 * What the customer proves, and the way to another code for it. The bank may give a new code new names; what was asked for
 * last is what counts.
 */
export function useNewCode<Challenge extends object | null>(
  first: Challenge,
  again: () => ApiAction<NonNullable<Challenge>>,
) {
  const [ask] = useAsk();
  const [challenge, setChallenge] = useState(first);
  const resend = async () => {
    const answer = await ask(again(), { repeatable: true });
    if (answer.ok) setChallenge({ ...challenge, ...answer.data });
    return answer.ok;
  };
  return [challenge, resend] as const;
}
