/*
 * Shows the buyer's offer and sends the sale once the customer confirms. The three route
 * parameters come from CDEarlyTransfer: the offer, the account chosen there and the holding
 * itself. Figures of the offer are read from data.prepaymentDSBRes, while the original investment
 * and the purchase date come from the holding. The hook useCertificateOrder carries the order out
 * and supplies the busy flag.
 */
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { ConfirmCertificate } from '../components/ConfirmCertificate';
import { OrderFact } from '../components/facts';
import { accountText } from '../components/fields';
import type { CDConfirmEarlyParams } from '../routes';
import { useCertificateOrder } from '../useCertificateOrder';
import { day, gain, money, perYear } from '../words';

/** What the buyer offers for a certificate today, and the customer's word for it. */
export default function CDConfirmEarly({ route }: ScreenProps<CDConfirmEarlyParams>) {
  const { data, accountSelected, detail } = route.params;
  const { seacctId, investmentValue, purchaseDate } = detail;
  // An offer without prepaymentDSBRes leaves these four undefined, and the rows below are drawn
  // all the same.
  const { preLSuat, prePayAmount, preNgayTT, refName } = data.prepaymentDSBRes ?? {};
  // The offer goes first and the invested sum second, the same order as in CDEarlyTransfer, so
  // both screens work out the profit alike.
  const preProfit = gain(prePayAmount, investmentValue);
  const { carryOut, busy } = useCertificateOrder({ backTo: 'CDDealScreen' });

  const sell = () =>
    carryOut(data, {
      // A function, because confirmTime is known only when carryOut calls it. Here seacctId and
      // preProfit follow the spread, so they win over fields of the same name in data.
      result: (confirmTime) => ({
        type: 'COD_SELL_EARLY',
        data: { data: { ...data, seacctId, preProfit }, confirmTime },
      }),
      failed: {
        type: 'COD_SELL_EARLY',
        button_title: t('certificatesOfDeposit.resultRequest.detail_COD'),
        seacctId,
      },
      amount: prePayAmount,
    });

  // In the merged order a field of the offer replaces one of the same name in the holding;
  // swapping the spreads would reverse that.
  return (
    <ConfirmCertificate
      order={{ ...detail, ...data }}
      busy={busy}
      onConfirm={sell}
      note={t('certificatesOfDeposit.viewItem.descriptionEarlySell')}
    >
      <OrderFact label={t('certificatesOfDeposit.receiving_account')} sub={[money(accountSelected.availableBalance)]}>
        {accountText(accountSelected)}
      </OrderFact>
      <OrderFact label={t('certificatesOfDeposit.purchase_amount')}>{money(investmentValue)}</OrderFact>
      <OrderFact label={t('certificatesOfDeposit.viewItem.purchaseDate')}>{day(purchaseDate)}</OrderFact>
      <OrderFact label={t('certificatesOfDeposit.viewItem.interestRate')}>{perYear(preLSuat)}</OrderFact>
      <OrderFact label={t('certificatesOfDeposit.viewItem.expectedProfit')}>{money(preProfit)}</OrderFact>
      <OrderFact label={t('certificatesOfDeposit.viewItem.amountExpectedProfit')}>{money(prePayAmount)}</OrderFact>
      <OrderFact label={t('certificatesOfDeposit.expected_date_of_receipt')}>{day(preNgayTT)}</OrderFact>
      <OrderFact label={t('certificatesOfDeposit.viewItem.fullNameBuy')} tip="buySide">
        {refName}
      </OrderFact>
    </ConfirmCertificate>
  );
}
