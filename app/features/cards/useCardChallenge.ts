import type { ApiAction, Failure } from '#/core/api/types';
import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { accountOperations } from '#/features/accounts/state/account';
import type { Prepared } from '#/features/accounts/state/records';
import type { CreditItem } from './card';

type Options = {
  /** Opening a locked card again is a transaction of its own. */
  unlocks?: boolean;
  /** Says in its own way that there is nothing to prove yet. */
  failed?: (failure?: Failure) => void;
};

const tellFault = () => Utils.toast(t('common-authen.messageErrorDefault'));

/** Asks the bank what the customer has to prove for one change of a card, and goes on with it. */
export function useCardChallenge() {
  const [ask, busy] = useAsk();
  const challenge = async (
    goOn: (verifyCard: Prepared, again: () => ApiAction<Prepared>) => void,
    { unlocks, failed }: Options = {},
  ) => {
    if (busy) return;
    const options = { repeatable: true, tellsTimeout: !!failed, tellsRefusal: !!failed };
    let again: () => ApiAction<Prepared> = unlocks
      ? accountOperations.makeTransactionAccount
      : accountOperations.verifyViewCard;
    let answer = await ask(again(), options);
    // Unless the bank says at once what has to be proved, the transaction exists before its code is sent.
    if (unlocks && answer.ok && !answer.data?.securityType) {
      const transaction = answer.data?.message;
      again = () => accountOperations.sendOtp({ transaction });
      answer = await ask(again(), options);
    }
    if (!answer.ok) return failed?.(answer.failure);
    if (answer.data?.securityType) goOn(answer.data, again);
    else (failed ?? tellFault)();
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
