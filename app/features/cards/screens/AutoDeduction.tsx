import { useState } from 'react';
import { SelectAccount } from '#/components/accounts/SelectAccount';
import { FormRow } from '#/components/fields/FormRow';
import { RadioRows } from '#/components/fields/RadioRows';
import { FormPage } from '#/components/pages/FormPage';
import { popToPop, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { accountText } from '#/core/utils/figures';
import { accountOperations } from '#/features/accounts/state/account';
import { useEnding } from '#/flows/verification/useEnding';
import { isDebitable, repaymentOf, useCard } from '../card';
import type { CardsRoutes } from '../routes';

const CHOICES = [
  ['MINPAYMENT', 'view_account_card.min_balance'],
  ['FULLPAYMENT', 'view_account_card.full_balance'],
] as const;

/** How much of a credit card's debt is taken from which account, every month by itself. */
export default function AutoDeduction({ route }: ScreenProps<CardsRoutes['AutoDeduction']>) {
  const card = useCard(route.params.creditItem);
  const { contractNumber, rbsNumber } = card;
  const before = repaymentOf(card.payment);
  const accounts = useSelector(({ transfer }) => transfer.rolloutAcc).filter(isDebitable);
  const [chosen, choose] = useState<typeof before>();
  const [picked, setPicked] = useState<string>();
  const { complete, busy } = useEnding();
  const payment = chosen ?? before;
  const account = accounts.find(({ acctNo }) => acctNo === (picked ?? rbsNumber)) ?? accounts[0];
  const isChanged = payment !== before || account?.acctNo !== rbsNumber;

  const save = () =>
    complete(
      { request: () => accountOperations.changeCardRbs({ contractNumber, rbsNumber: account?.acctNo, payment }) },
      {
        words: { refused: t('view_account_card.update_false'), done: t('view_account_card.update_success') },
        result: () =>
          push('SuccessMess', {
            paramsMessage: t('view_account_card.update_success'),
            facts: [
              {
                label: t('view_account_card.auto_deduction'),
                value: t(CHOICES.find(([code]) => code === payment)![1]),
              },
              { label: t('view_account_card.account_auto_deduction'), value: accountText(account?.acctNo) },
            ],
          }),
        open: { at: 'cards', unknown: t('cards.outcome_unknown') },
        leave() {
          // Its list is asked for anew.
          popToPop();
          push('CreditScreen');
        },
      },
    );
  return (
    <FormPage
      title={t('view_account_card.auto_deduction')}
      button={t('application.title_confirm')}
      busy={busy}
      disabled={!payment || !account || !isChanged}
      onContinue={save}
    >
      <FormRow bottomline content={t('view_account_card.auto_deduction_note')}>
        <RadioRows options={CHOICES} value={payment} onChange={choose} />
      </FormRow>
      <SelectAccount
        data={accounts}
        accountSelected={account}
        title={t('view_account_card.account_auto_deduction')}
        changeFromAccount={setPicked}
      />
    </FormPage>
  );
}
