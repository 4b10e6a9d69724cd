import { ResultRow } from '#/components/results/ResultFrame';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { accountText } from '#/core/utils/figures';
import { ResultNote, TotalResult } from '../components/TotalResult';
import type { InterbankRoutes } from '../interbankRoutes';
import { trackSplitResult } from '../tracking';

const lines = (...facts: (string | null | undefined)[]) => facts.filter(Boolean).join('\n');

/** Where a transfer in several parts ends. */
export default function SplitTransferSuccess({ route }: ScreenProps<InterbankRoutes['SplitTransferSuccess']>) {
  const { eVoucher, data, ...result } = route.params;
  const fullName = useSelector(({ user }) => user.fullName);
  const isApplied = Boolean(data?.userVoucher);
  return (
    <TotalResult
      route={route}
      onOpen={() => trackSplitResult(route.params)}
      message={result.message}
      total={result.lblAmountBatch}
      plannedDay={result.lblScheduleFromTime}
      zaloParams={result.zaloParams}
      transferTime={result.transferTime}
      coreSn={result.coreSn}
    >
      {!!eVoucher && (
        <ResultNote>{t(isApplied ? 'evoucher.cashback_notify' : 'evoucher.voucher_not_apply')}</ResultNote>
      )}
      <ResultRow
        label={t('ttr.to_account')}
        value={lines(result.lblBenefitName, result.lblBenefitAcc, result.lblBenefitBankName)}
      />
      {!!eVoucher && <ResultRow label={t('evoucher.voucher')} value={isApplied ? eVoucher.discountTitle : ' '} />}
      <ResultRow
        label={t(result.luckyData ? 'luckymoney.fromAccountNo' : 'ttr.from_account')}
        value={lines(fullName || '-', accountText(result.lblFromAcc))}
      />
      <ResultRow label={t('transfer.time_recored')} value={result.transferTime?.replaceAll('-', '/')} />
    </TotalResult>
  );
}
