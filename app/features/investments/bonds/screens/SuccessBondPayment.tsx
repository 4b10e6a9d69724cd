import { amountText } from '#/components/fields/AmountLabel';
import { useNoWayBack } from '#/components/hooks/useNoWayBack';
import { ResultAmount, ResultRow } from '#/components/results/ResultFrame';
import { Success } from '#/components/results/Success';
import type { ScreenProps } from '#/core/routes';
import type { InvestmentsRoutes } from '../../routes';

/** The bonds are paid for. */
export default function SuccessBondPayment({ route }: ScreenProps<InvestmentsRoutes['SuccessBondPayment']>) {
  const { detailBond, textButton } = route.params;
  useNoWayBack();
  const { customerInfo, refcustomerInfo, PaymentInfo } = detailBond;
  const { totalAmountofBuyer, totalFeeAndVatOfBuyer, totalSellTaxOTCOfBuyer, ccy } = PaymentInfo ?? {};
  return (
    <Success route={route} message="Giao dịch thành công" showButton={false} disableLeftIcon textButton={textButton}>
      <ResultRow label="Người nhận CN" value={customerInfo?.fullName} />
      <ResultAmount label="Số tiền" value={totalAmountofBuyer} currency={ccy} />
      <ResultRow label="Phí giao dịch" value={amountText(totalFeeAndVatOfBuyer, ccy)} />
      <ResultRow label="Thuế TNCN" value={amountText(totalSellTaxOTCOfBuyer, ccy)} />
      <ResultRow label="TK bên chuyển nhượng" value={refcustomerInfo?.accountInString} />
      <ResultRow label="Người chuyển nhượng" value={refcustomerInfo?.fullName} />
    </Success>
  );
}
