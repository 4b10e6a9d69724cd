/*
 * Lays out the receipt handed over in the route inside the shared success page, one labelled line
 * for each fact. It loads nothing and keeps no state, so what it shows is fixed by the caller's
 * parameters. The transaction number is the one row marked selectable, so that it can be copied.
 */
import { ResultAmount, ResultRow } from '#/components/results/ResultFrame';
import { Success } from '#/components/results/Success';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import type { InsuranceRoutes } from '../routes';

/** The receipt of what was paid on a policy. */
export default function PrudentialSuccess({ route }: ScreenProps<InsuranceRoutes['PrudentialSuccess']>) {
  const { message, receipt } = route.params;
  return (
    <Success route={route} message={message} showButton={false} textButton={t('insurence.btn_end')}>
      <ResultAmount label={t('insurence.amount')} value={receipt.amount} />
      <ResultRow label={t('insurence.provider')} value={receipt.provider} />
      <ResultRow label={t('insurence.file_number')} value={receipt.policyNum} />
      <ResultRow label={t('insurence.profile_name')} value={receipt.poName} />
      <ResultRow selectable label={t('insurence.transaction')} value={receipt.tranSn} />
      <ResultRow label={t('insurence.date')} value={receipt.tranDate} />
    </Success>
  );
}
