import { push } from '#/core/navigation';
import { useHandedOn } from '#/core/useEvent';
import type { CreditItem } from './card';
import type { LimitChange } from './limits';
import { useCardChallenge } from './useCardChallenge';

/** Has the customer prove a change of a card's uses. After a refusal the same change can be proved anew from this screen. */
export function useLimitChange(cardInfo: CreditItem, { isJustToggle = false } = {}) {
  const [challenge, busy] = useCardChallenge();
  const again = useHandedOn('limit', (change: LimitChange) => void prove(change));
  const prove = (change: LimitChange) =>
    challenge((verifyCard) =>
      push('VerifyLimit', { cardInfo, verifyCard, change, isJustToggle, again: () => again(change) }),
    );
  return [prove, busy] as const;
}
