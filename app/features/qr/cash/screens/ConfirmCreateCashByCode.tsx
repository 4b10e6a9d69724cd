import { ConfirmItem } from '#/components/lists/ConfirmItem';
import { ConfirmPage } from '#/components/pages/ConfirmPage';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { customerNumber } from '#/core/user/customerNumber';
import type { CashRoutes } from '../routes';
import { cashByCodeOperations, nameOf } from '../state';
import { useChallenge } from '../useChallenge';

/** A cash code for a last look. */
export default function ConfirmCreateCashByCode({ route }: ScreenProps<CashRoutes['ConfirmCreateCashByCode']>) {
  const { accountSelect, amount, phoneNumber: phone, amountText } = route.params;
  const { cifAcctName, fullName = '' } = useSelector(({ user }) => user);
  const { challenge, busy, prompts } = useChallenge();
  const { acctNo: account, accountInString, alias, availableBalance } = accountSelect;

  const confirm = async () => {
    const about = nameOf({ account, amount, phone });
    const tokenResponse = await challenge(cashByCodeOperations.generateTokenShowCode(about));
    if (tokenResponse)
      push('CBCSoftTokenScreen', {
        tokenResponse,
        account,
        amount,
        phone,
        cif: customerNumber(),
        alias: cifAcctName || fullName,
      });
  };
  return (
    <>
      <ConfirmPage
        title={t('cash_by_code.cash_by_code')}
        subTitle={t('cash_by_code.cash_confirm')}
        busy={busy}
        button={t('cash_by_code.txt_confirm')}
        onConfirm={confirm}
      >
        <ConfirmItem
          title={t('transfer.rollout_account')}
          content={[accountInString, alias].filter(Boolean).join(' - ')}
          subAmount={availableBalance}
        />
        <ConfirmItem title={t('cash_by_code.phone_cash')} content={phone} />
        <ConfirmItem title={t('transfer.amount')} amount={amount} subContent={amountText} />
        <ConfirmItem title={t('ttr.transaction_fee')} amount={0} />
        <ConfirmItem title={t('product.type_service')} content={t('cash_by_code.cash_by_code')} />
      </ConfirmPage>
      {prompts}
    </>
  );
}
