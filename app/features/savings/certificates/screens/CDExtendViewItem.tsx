/*
 * Presents the prepared extension and carries it out when the customer confirms. Dates, term and
 * rate come from the term picked in CDExtend, the sums from the prepared data. Both go into the
 * result, so the following screen can show the same figures.
 */
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { HoldingPeriod } from '../codes';
import { SaleSection } from '../components/CDInfoSection';
import { ConfirmCertificate } from '../components/ConfirmCertificate';
import { OrderFact } from '../components/facts';
import { rateOf, StaffFact } from '../components/fields';
import type { CDExtendViewItemParams } from '../routes';
import { useCertificateOrder } from '../useCertificateOrder';
import { day, money, resaleText, termText } from '../words';

/** The new term of a certificate as the bank worked it out, and the customer's word for it. */
export default function CDExtendViewItem({ route }: ScreenProps<CDExtendViewItemParams>) {
  const { data, termSelected, staff, staffCode } = route.params;
  const { carryOut, busy } = useCertificateOrder({ backTo: 'SaveScreen' });

  const extend = () =>
    carryOut(data, {
      // Called with the time of confirmation once it exists. The flag canEarlySell is true for an
      // exact match only, so an absent flexStatus counts as false.
      result: (confirmTime) => ({
        type: 'COD_EXTEND',
        data: { data, termSelected, confirmTime },
        canEarlySell: termSelected.flexStatus === HoldingPeriod.CAN_EARLY_SELL,
      }),
      failed: {
        type: 'COD_EXTEND',
        button_title: t('certificatesOfDeposit.resultRequest.detail_COD'),
        seacctId: data.seacctId,
      },
      amount: data.val,
    });

  // The sale section and the due date row both read termSelected.dueDate, so the two cannot
  // disagree.
  return (
    <ConfirmCertificate
      order={data}
      busy={busy}
      onConfirm={extend}
      more={<SaleSection buyer={data.fullNameBuy} date={termSelected.dueDate} value={data.realValueEx} />}
    >
      <OrderFact label={t('certificatesOfDeposit.extend.amount')}>{money(data.val)}</OrderFact>
      <OrderFact label={t('certificatesOfDeposit.periodExtend')}>{termText(termSelected)}</OrderFact>
      <OrderFact label={t('certificatesOfDeposit.newDueDate')}>{day(termSelected.dueDate)}</OrderFact>
      <OrderFact label={t('certificatesOfDeposit.extend.interestRate')} sub={[resaleText(termSelected.flexStatus)]}>
        {rateOf(termSelected, 'extend')}
      </OrderFact>
      <OrderFact label={t('certificatesOfDeposit.viewItem.expectedProfit')}>{money(data.expectedProfit)}</OrderFact>
      <StaffFact code={staffCode} staff={staff} />
    </ConfirmCertificate>
  );
}
