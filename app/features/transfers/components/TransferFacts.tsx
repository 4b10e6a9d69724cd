import { ResultAmount, ResultMessage, ResultRow } from '#/components/results/ResultFrame';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { accountText } from '#/core/utils/figures';
import type { TransferSuccessParams } from '../params';
import { GiftPicture } from './GiftPicture';

type Props = { result: TransferSuccessParams /** The money was a gift. */; isLucky?: boolean };

/** What a result tells of its transfer. */
export function TransferFacts({ result, isLucky }: Props) {
  const { data, eVoucher, type } = result;
  const fullName = useSelector(({ user }) => user.fullName);
  const account = type === 'C' ? 'transfer.benefit_card_number' : 'transfer.benefit_account_number';
  return (
    <>
      <GiftPicture luckyData={result.luckyData} />
      {!!eVoucher && (
        <ResultMessage>
          {t(data?.userVoucher ? 'evoucher.cashback_notify' : 'evoucher.voucher_not_apply')}
        </ResultMessage>
      )}
      {!isLucky && <ResultRow label={t('transfer.from_acct')} value={fullName} />}
      <ResultAmount label={t('transfer.amount')} value={result.lblAmount} />
      <ResultRow
        label={t(isLucky ? 'luckymoney.benefitAccount' : account)}
        value={type === 'N' ? accountText(result.lblBenefitAcc) : result.lblBenefitAcc}
      />
      <ResultRow
        label={t(isLucky ? 'luckymoney.benefitAccountName' : 'transfer.benefit_account_name')}
        value={result.lblBenefitName}
      />
      {!!eVoucher && (
        <ResultRow label={t('evoucher.voucher')} value={data?.userVoucher ? eVoucher.discountTitle : ' '} />
      )}
      <ResultRow label={t(isLucky ? 'luckymoney.remark' : 'transfer.content')} value={result.lblRemark} />
      <ResultRow
        label={t('transfer.time')}
        value={(result.isNow === false && result.lblScheduleFromTime) || data?.transferTime?.replaceAll('-', '/')}
      />
    </>
  );
}
