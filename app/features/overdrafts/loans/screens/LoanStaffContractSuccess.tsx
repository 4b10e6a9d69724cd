import { ResultMessage } from '#/components/results/ResultFrame';
import { Success } from '#/components/results/Success';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import type { LoansRoutes } from '../routes';

/** The contract is confirmed. */
export default function LoanStaffContractSuccess({ route }: ScreenProps<LoansRoutes['LoanStaffContractSuccess']>) {
  return (
    <Success
      route={route}
      message={t('overdraft.loanStaff.confirm_contract_success_1')}
      hideSaveInfo
      hideEmail
      textButton={t('overdraft.btn_end')}
    >
      <ResultMessage>{t('overdraft.loanStaff.confirm_contract_success_2')}</ResultMessage>
    </Success>
  );
}
