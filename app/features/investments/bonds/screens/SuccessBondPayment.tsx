import { amountText } from '#/components/fields/AmountLabel';
import { ResultRow } from '#/components/results/ResultFrame';
import { Success } from '#/components/results/Success';
import type { ScreenProps } from '#/core/routes';
import type { InvestmentsRoutes } from '../../routes';

/** The bonds are paid for; or nobody knows yet, and then no amount stands here as if they were. */
export default function SuccessBondPayment({ route }: ScreenProps<InvestmentsRoutes['SuccessBondPayment']>) {
  const { detailBond, textButton, paramsMessage } = route.params;
  const { exorderId, customerInfo, refcustomerInfo, PaymentInfo } = detailBond;
  const amount = (value?: number) => amountText(value, PaymentInfo?.ccy);
  return (
    <Success route={route} message="Giao dịch thành công" showButton={false} disableLeftIcon textButton={textButton}>
      {paramsMessage ? (
        <ResultRow label="Số hiệu lệnh" value={exorderId} />
      ) : (
        <>
          <ResultRow label="Người nhận CN" value={customerInfo?.fullName} />
          <ResultRow label="Số tiền" value={amount(PaymentInfo?.totalAmountofBuyer)} />
          <ResultRow label="Phí giao dịch" value={amount(PaymentInfo?.totalFeeAndVatOfBuyer)} />
          <ResultRow label="Thuế TNCN" value={amount(PaymentInfo?.totalSellTaxOTCOfBuyer)} />
        </>
      )}
      <ResultRow label="TK bên chuyển nhượng" value={refcustomerInfo?.accountInString} />
      <ResultRow label="Người chuyển nhượng" value={refcustomerInfo?.fullName} />
    </Success>
  );
}
