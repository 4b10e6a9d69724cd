import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { accountOperations } from '#/features/accounts/state/account';
import type { Prepared } from '#/features/accounts/state/records';
import type { CreditItem } from './card';

/** Asks the bank what the customer has to prove for one change of a card, and goes on with it. */
export function useCardChallenge() {
  const [ask, busy] = useAsk();
  const challenge = async (goOn: (verifyCard: Prepared) => void) => {
    if (busy) return;
    const answer = await ask(accountOperations.verifyViewCard(), { repeatable: true });
    if (!answer.ok) return;
    if (answer.data?.securityType) goOn(answer.data);
    else Utils.toast(t('common-authen.messageErrorDefault'));
  };
  return [challenge, busy] as const;
}

/** Has a new card work from now on, if its holder wants that and proves it. */
export function useActivation() {
  const [challenge, busy] = useCardChallenge();
  const activate = (creditItem: CreditItem) =>
    Utils.confirm(t('application.title_alert_notification'), t('cards.activate_question'), () =>
      challenge((verifyCard) => push('ActiveOTPScreen', { creditItem, verifyCard })),
    );
  return [activate, busy] as const;
}
