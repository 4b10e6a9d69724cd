import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import type { ApiAction } from '#/core/api/types';
import { useAsk } from '#/core/ask';

/** A lock may have the page drawn anew, and the newest code still belongs to what was asked for last. */
let latest = { page: '', challenge: {} };

/**
 * What the customer proves, and the way to another code for it. The bank may give a new code new names; what was asked for
 * last is what counts.
 */
export function useNewCode<Challenge extends object | null>(
  first: Challenge,
  again: () => ApiAction<NonNullable<Challenge>>,
) {
  const { key: page } = useRoute();
  const [ask] = useAsk();
  const [challenge, setChallenge] = useState(() => (latest.page === page ? (latest.challenge as Challenge) : first));
  const resend = async () => {
    const answer = await ask(again(), { repeatable: true });
    if (answer.ok) {
      latest = { page, challenge: { ...challenge, ...answer.data } };
      setChallenge(latest.challenge as Challenge);
    }
    return answer.ok;
  };
  return [challenge, resend] as const;
}
