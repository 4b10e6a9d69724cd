/*
 * Chooses the form in which an earlier payment can be repeated and opens it with the details of
 * that entry. The category code is looked up in FORMS; a bill without a form there goes to the
 * general bill form, and a top-up without one ends in an alert. Small helpers shape the parameters
 * that several forms share.
 */
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { SERVICES_TYPE } from '../codes';
import type { RecentBillEntry } from '../records';

/** How the forms for the fixed amounts are filled in. */
const filled = ({ contractNo, serviceId, amount }: RecentBillEntry) => ({
  contractNo,
  serviceId: String(serviceId),
  amount: String(amount ?? ''),
});
/**
 * Hands over the whole entry as dataBill, because these forms keep its supplier and code fixed.
 */
const bill = (entry: RecentBillEntry) => ({
  title: entry.categoryName ?? '',
  categoryCode: entry.categoryCode,
  dataBill: entry,
});

/** The form of each kind of payment that is no plain bill. */
const FORMS: Partial<Record<string, (entry: RecentBillEntry) => void>> = {
  [SERVICES_TYPE.MOBILE]: (entry) =>
    push('CardMobileScreenV2', {
      title: t('product.title_mobile'),
      categoryCode: entry.categoryCode,
      contractNo: entry.contractNo,
      serviceCode: String(entry.serviceCode),
      serviceName: entry.serviceName,
      subGroupCode: entry.subGroupCode,
      amount: String(entry.amount ?? ''),
    }),
  [SERVICES_TYPE.MOBILE_CARD]: (entry) => push('BuyCardRechargeScreen', filled(entry)),
  [SERVICES_TYPE.TUITION]: (entry) => push('PayFeeScreen', filled(entry)),
  [SERVICES_TYPE.GAME]: (entry) => push('GameTopupScreen', filled(entry)),
  [SERVICES_TYPE.PREPAID_CARD]: (entry) => push('RechargeCardScreen', filled(entry)),
  // Takes over the contract number alone, so no amount comes with it.
  [SERVICES_TYPE.VETC]: ({ contractNo }) => push('VETCScreen', { contractNo }),
  [SERVICES_TYPE.POSTPAID_MOBILE]: (entry) => push('MobilePaymentInfoScreen', { ...bill(entry), fromHistory: true }),
};

/** Opens the form that the payment was made with, filled in. */
export function payAgain(entry: RecentBillEntry, family: 'BP' | 'RG') {
  // A form found here wins for both families; 'BP' or 'RG' matters only for codes that the table
  // does not have.
  const open = FORMS[entry.categoryCode];
  if (open) open(entry);
  else if (family === 'BP') push('BillPaymentInfoScreen', bill(entry));
  else Utils.showAlert({ message: t('application.not_available') });
}
