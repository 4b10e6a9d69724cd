import { amountText } from '#/components/fields/AmountLabel';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { useEnding } from '#/flows/verification/useEnding';
import { OverdraftProof, proofOf } from '../../components/OverdraftProof';
import { seeAccount } from '../../endings';
import type { VerifyChallenge } from '../../state/records';
import { forgetLoans } from '../forgetLoans';
import type { LoansRoutes } from '../routes';
import { loanStaffOperations } from '../state';

/** Where the employee proves a request for money. */
export default function LoanStaffSuggestVerify({ route }: ScreenProps<LoansRoutes['LoanStaffSuggestVerify']>) {
  const { challenge, ...order } = route.params;
  const { complete, busy } = useEnding();
  const suggest = (asked: VerifyChallenge, code?: string) =>
    complete(
      { request: () => loanStaffOperations.loanSuggestComplete({ ...proofOf(asked, code), ...order }) },
      {
        oneCode: true,
        proof: Boolean,
        words: { refused: t('overdraft.loanStaff.not_paid_out') },
        open: seeAccount({ label: t('overdraft.loanStaff.amount_suggest'), value: amountText(order.disbursedAmount) }),
        result: (completeSuggestData) =>
          push('LoanStaffSuggestSuccess', { onSwitchTransaction: forgetLoans, completeSuggestData }),
      },
    );
  return (
    <OverdraftProof
      title={t('overdraft.loanStaff.suggest')}
      challenge={challenge}
      again={() => loanStaffOperations.loanSuggestPrepare(order)}
      busy={busy}
      onProof={suggest}
    />
  );
}
