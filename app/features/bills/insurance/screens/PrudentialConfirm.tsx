/*
 * Shows what the form has prepared and, when confirmed, asks for the challenge that the payment
 * must be proved with. All figures come from the route params; nothing is summed up again here, so
 * the customer sees the total that was sent for preparation.
 */
import { accountName } from '#/components/accounts/SelectAccount';
import { ConfirmItem } from '#/components/lists/ConfirmItem';
import { ConfirmPage } from '#/components/pages/ConfirmPage';
import { replace } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { transferOperations } from '#/features/transfers/state/transfer';
import { useChallenge } from '#/flows/verification/ProofPage';
import { PolicyFacts } from '../PolicyFacts';
import type { InsuranceRoutes } from '../routes';

/** What is about to be paid on a policy. */
export default function PrudentialConfirm({ route }: ScreenProps<InsuranceRoutes['PrudentialConfirm']>) {
  // The rest keeps only what was ticked: the premium flag, the two repaid sums and the other fee
  // with its amount.
  const { contractNo, account, policy, prepared, totalAmount, ...paid } = route.params;
  // Runs once a challenge has been obtained. The proof screen takes the place of this one instead
  // of being stacked on it, so going back does not lead to a confirmation whose challenge is
  // already given out.
  const [goOn, asking] = useChallenge(transferOperations.challengeOf, (challenge) =>
    replace('PrudentialVerify', {
      pays: 'premium',
      prepared,
      challenge,
      amount: totalAmount,
      contractNo,
      codeName: t('insurence.file_number'),
    }),
  );
  // Items that are not paid have no row. An apl that was ticked and then emptied arrives as 0 and
  // is left out too. The other fee is present only if it was ticked as well as chosen.
  return (
    <ConfirmPage
      title={t('insurence.confirm_infomation')}
      subTitle={t('insurence.confirm_infomation')}
      button={t('action.action_continue')}
      busy={asking}
      onConfirm={() => goOn(prepared)}
    >
      <ConfirmItem
        title={t('insurence.payment_method')}
        content={accountName(account)}
        subAmount={account.availableBalance}
      />
      <ConfirmItem title={t('insurence.file_number')} content={contractNo} />
      <PolicyFacts policy={policy} />
      {paid.isFeeSchedule && <ConfirmItem title={t('insurence.schedule_fee')} amount={policy.premiumAmount} />}
      {paid.apl > 0 && <ConfirmItem title={t('insurence.auto_fee')} amount={paid.apl} />}
      {paid.opl > 0 && <ConfirmItem title={t('insurence.advance_fee')} amount={paid.opl} />}
      {paid.otherFee && (
        <ConfirmItem title={t('insurence.other_fee')} content={paid.otherFee.name} amount={paid.otherAmount} />
      )}
      <ConfirmItem title={t('insurence.total_amount')} amount={totalAmount} contentStyle={{ fontSize: 20 }} />
    </ConfirmPage>
  );
}
