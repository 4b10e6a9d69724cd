/*
 * Shows a previewed purchase and sends the order when the customer confirms. What is displayed
 * comes from the route params, so nothing is loaded on opening. `buy` hands the preview to
 * `carryOut`, with what the result screen, the failure screen and the tracker need afterwards.
 * `busy` goes to the confirmation frame while the order is under way.
 */
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { HoldingPeriod } from '../codes';
import { SaleSection } from '../components/CDInfoSection';
import { ConfirmCertificate } from '../components/ConfirmCertificate';
import { OrderFact } from '../components/facts';
import { accountText, StaffFact } from '../components/fields';
import type { CDViewItemParams } from '../routes';
import { purchaseTracking } from '../tracking';
import { useCertificateOrder } from '../useCertificateOrder';
import { day, money, resaleText, termText } from '../words';

/** What the bank is ready to sell, and the customer's word for it. */
export default function CDViewItem({ route }: ScreenProps<CDViewItemParams>) {
  const { data, accountSelected, termSelected, interestRate, staff, staffCode } = route.params;
  // 'complete' is also the name of the operation that finishes an order with ORDER_COMPLETE, as
  // distinct from 'completeTrans'.
  const { carryOut, busy } = useCertificateOrder({ completeBy: 'complete', backTo: 'SaveScreen' });

  const buy = () => {
    // The result screen takes a plain boolean and turns it back into 'Y' or 'N' for its text, so
    // the status code is compared here, where the chosen term is at hand.
    const canEarlySell = termSelected.flexStatus === HoldingPeriod.CAN_EARLY_SELL;
    // `result` is a function because the confirmation time isn't known until the order has gone
    // through; the preview and the rate are already fixed. `amount` is the same `payVal` the
    // customer sees as the sum to pay, not the `realValue` in the sale section.
    return carryOut(data, {
      result: (confirmTime) => ({ type: 'COD_CREATE', data, interestRate, confirmTime, canEarlySell }),
      failed: { type: 'COD_CREATE' },
      amount: data.payVal,
      // Called for both outcomes, with `done` telling them apart. The failed case passes on no
      // details of the purchase.
      track: (done, confirmTime) =>
        done ? purchaseTracking.bought(data, termSelected, interestRate, confirmTime) : purchaseTracking.notBought(),
    });
  };

  return (
    <ConfirmCertificate
      order={data}
      busy={busy}
      onConfirm={buy}
      note={t('certificatesOfDeposit.viewItem.description')}
      more={<SaleSection buyer={data.fullNameBuy} date={data.payDate} value={data.realValue} />}
    >
      <OrderFact label={t('certificatesOfDeposit.account')} sub={[money(accountSelected.availableBalance)]}>
        {accountText(accountSelected)}
      </OrderFact>
      <OrderFact label={t('certificatesOfDeposit.viewItem.payPurchaseAmount')} tip="payPurchaseAmount">
        {money(data.payVal)}
      </OrderFact>
      <OrderFact
        label={t('certificatesOfDeposit.registerBuy.fields.term')}
        tip="period"
        sub={[`${t('certificatesOfDeposit.viewItem.payDate2')}: ${day(termSelected.dueDate)}`]}
      >
        {termText(termSelected)}
      </OrderFact>
      <OrderFact
        label={t('certificatesOfDeposit.viewItem.interestRate')}
        tip="interestRate"
        sub={[resaleText(termSelected.flexStatus)]}
      >
        {interestRate}
      </OrderFact>
      <OrderFact label={t('certificatesOfDeposit.viewItem.expectedProfit')} tip="expectedProfit">
        {money(data.expectedProfit)}
      </OrderFact>
      <OrderFact label={t('certificatesOfDeposit.viewItem.fullNameSell')} tip="seller">
        {data.fullNameSell}
      </OrderFact>
      <StaffFact code={staffCode} staff={staff} />
    </ConfirmCertificate>
  );
}
