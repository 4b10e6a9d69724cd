import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { useEnding } from '#/flows/verification/useEnding';
import { OverdraftProof, proofOf } from '../../components/OverdraftProof';
import type { VerifyChallenge } from '../../state/records';
import { forgetLoans } from '../forgetLoans';
import type { LoansRoutes } from '../routes';
import { loanStaffOperations } from '../state';

/** Where the employee proves the agreement to a contract. */
export default function LoanStaffContractVerify({ route }: ScreenProps<LoansRoutes['LoanStaffContractVerify']>) {
  const { challenge, ...contract } = route.params;
  const { complete, busy } = useEnding();
  const confirm = (asked: VerifyChallenge, code?: string) =>
    complete(
      { request: () => loanStaffOperations.confirmContractComplete({ ...proofOf(asked, code), ...contract }) },
      {
        oneCode: true,
        words: { refused: t('overdraft.loanStaff.not_confirmed') },
        open: {
          at: {
            name: 'overdraft.loanStaff.title',
            see: 'overdraft.loanStaff.see_contracts',
            open: () => push('LoanStaffListContactScreen'),
          },
          unknown: `${t('outcome.change_accepted')}. ${t('overdraft.loanStaff.look_contracts')}`,
        },
        result: () => push('LoanStaffContractSuccess', { onSwitchTransaction: forgetLoans }),
        changed: forgetLoans,
      },
    );
  return (
    <OverdraftProof
      title={t('overdraft.loanStaff.confirm_contract')}
      challenge={challenge}
      again={loanStaffOperations.confirmContractPrepare}
      busy={busy}
      onProof={confirm}
    />
  );
}
