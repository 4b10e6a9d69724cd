/*
 * Shows the receipt of a paid order: who bought, the total, fee and tax, and who sold. Its figures
 * come from the order that travelled through the route params, not from the answer to the payment,
 * and nothing is requested.
 */
import { amountText } from '#/components/fields/AmountLabel';
import { ResultAmount, ResultRow } from '#/components/results/ResultFrame';
import { Success } from '#/components/results/Success';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import type { InvestmentsRoutes } from '../../routes';

/** The bonds are paid for. */
export default function SuccessBondPayment({ route }: ScreenProps<InvestmentsRoutes['SuccessBondPayment']>) {
  // Only two params are read here; the route is also handed to Success whole, with the
  // onSwitchTransaction that VerifyBondPayment put in.
  const { detailBond, textButton } = route.params;
  const { customerInfo, refcustomerInfo, PaymentInfo } = detailBond;
  // PaymentInfo is optional, and destructuring undefined would throw, hence the empty object. One
  // ccy serves all three amounts.
  const { totalAmountofBuyer, totalFeeAndVatOfBuyer, totalSellTaxOTCOfBuyer, ccy } = PaymentInfo ?? {};
  return (
    <Success
      route={route}
      message={t('application.message_success')}
      showButton={false}
      disableLeftIcon
      textButton={textButton}
    >
      <ResultRow label={t('bond.buyer_name')} value={customerInfo?.fullName} />
      <ResultAmount label={t('bond.amount')} value={totalAmountofBuyer} currency={ccy} />
      <ResultRow label={t('bond.fee')} value={amountText(totalFeeAndVatOfBuyer, ccy)} />
      <ResultRow label={t('bond.income_tax')} value={amountText(totalSellTaxOTCOfBuyer, ccy)} />
      <ResultRow label={t('bond.seller_no')} value={refcustomerInfo?.accountInString} />
      <ResultRow label={t('bond.seller_name')} value={refcustomerInfo?.fullName} />
    </Success>
  );
}
