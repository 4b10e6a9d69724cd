import { amountText } from '#/components/fields/AmountLabel';
import { ResultRow } from '#/components/results/ResultFrame';
import { Success } from '#/components/results/Success';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { accountText, plural } from '#/core/utils/figures';
import type { LoansRoutes } from '../routes';

/** The loan is paid out. */
export default function LoanStaffSuggestSuccess({ route }: ScreenProps<LoansRoutes['LoanStaffSuggestSuccess']>) {
  const { completeSuggestData: loan } = route.params;
  return (
    <Success
      route={route}
      message={t('overdraft.loanStaff.success')}
      hideSaveInfo
      hideEmail
      textButton={t('overdraft.btn_end')}
    >
      {loan && (
        <>
          <ResultRow label={t('overdraft.loanStaff.accNo')} value={accountText(loan.accNo)} />
          <ResultRow label={t('overdraft.loanStaff.loan')} value={amountText(loan.loanAmount)} />
          <ResultRow
            label={t('overdraft.loanStaff.time_loan')}
            value={loan.loanTime && `${loan.loanTime} ${plural(t('overdraft.loanStaff.month'), loan.loanTime)}`}
          />
          <ResultRow label={t('overdraft.loanStaff.suggest_day')} value={loan.loanReleaseDay} />
          <ResultRow label={t('overdraft.loanStaff.date_due')} value={loan.loanExpireDay} />
          <ResultRow
            label={t('overdraft.loanStaff.rates')}
            value={loan.rate && `${loan.rate}${t('overdraft.loanStaff.rate')}`}
          />
          <ResultRow label={t('overdraft.loanStaff.payment_method')} value={loan.payMethod} />
        </>
      )}
    </Success>
  );
}
