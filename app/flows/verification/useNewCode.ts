import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import type { ApiAction } from '#/core/api/types';
import { useAsk } from '#/core/ask';

/** A lock may have the page drawn anew, and the newest code still belongs to what was asked for last. */
let latest = { page: '', challenge: {} };

/** Some services wrap what they say in one more record. */
type Told<Challenge> = Challenge | { data?: Challenge | null };

/**
 * Sends what brought the first code once more. A page that cannot say it by itself is handed it by the one that asked. Only
 * for what can be repeated without harm: at the bank nothing but a question may come of it.
 */
export type Again<Challenge> = () => ApiAction<Told<Challenge> | null | undefined>;

/**
 * What the customer proves, and the way to another code for it. The bank may give a new code new names; what was asked for
 * last is what counts.
 */
export function useNewCode<Challenge extends object | null | undefined>(first: Challenge, again: Again<Challenge>) {
  const { key: page } = useRoute();
  const [ask] = useAsk();
  const [challenge, setChallenge] = useState(() => (latest.page === page ? (latest.challenge as Challenge) : first));
  const resend = async () => {
    const answer = await ask(again(), { repeatable: true });
    if (answer.ok) {
      const told = answer.data as { data?: object } | null | undefined;
      latest = { page, challenge: { ...challenge, ...told, ...told?.data } };
      setChallenge(latest.challenge as Challenge);
    }
    return answer.ok;
  };
  return [challenge, resend] as const;
}
