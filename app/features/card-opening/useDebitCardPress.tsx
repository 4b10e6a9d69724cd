import { useRef, useState } from 'react';
import { SourceAccountField } from '#/components/accounts/SourceAccountSheet';
import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import type { PaymentAccount } from '#/features/accounts/state/records';
import { callBank, findBranch, isToldNo, tellWays } from './notices';
import { debitCardOperations } from './state/debitCard';
import { useCardAccounts } from './useCardAccounts';

/** The way to an international debit card: the customer chooses its account, or learns why there can be no card. */
export function useDebitCardPress() {
  const { accounts, load, loading } = useCardAccounts();
  const [chosen, setChosen] = useState<string>();
  const [ask, checking] = useAsk();
  const picker = useRef<{ show: () => void }>(null);

  /** Only the bank's own word counts. Without one the customer goes on, and the bank says no later if it must. */
  const refusal = async () => {
    const answer = await ask(debitCardOperations.validateOpenDebitCard(), { tellsTimeout: true, tellsRefusal: true });
    return !answer.ok && isToldNo(answer.failure) ? answer.failure : undefined;
  };
  const onOpenDebitPress = async () => {
    const usable = accounts.length ? accounts : await load();
    if (!usable) return;
    if (!usable.length)
      return tellWays(
        t('international_debit_card.not_has_valid_account_title'),
        t('international_debit_card.not_has_valid_account_des'),
        [callBank, findBranch],
      );
    const refused = await refusal();
    // Without words of its own the bank means that there are enough cards.
    if (refused)
      return tellWays(
        t(refused.message ? 'card_credit.title_open_fail' : 'international_debit_card.is_full_card_title'),
        refused.message || t('international_debit_card.is_full_card_des'),
        [callBank, findBranch],
      );
    picker.current?.show();
  };
  const open = (account: PaymentAccount) => {
    setChosen(account.acctNo);
    push('CardListDebit', { account });
  };
  const accountPicker = (
    <SourceAccountField
      ref={picker}
      title={t('international_debit_card.select_account')}
      data={accounts}
      defaultValue={chosen ?? accounts[0]?.acctNo}
      onSelect={open}
    />
  );
  return { onOpenDebitPress, isCheckingDebit: loading || checking, accountPicker };
}
