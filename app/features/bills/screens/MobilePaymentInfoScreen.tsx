/*
 * Pays a phone bill from an account, a phone number and its supplier. useBillForm is told to go by
 * phone and looks after the entries and the lookup; the bills it finds are paid together, with no
 * picking among them. Their total drives the button, the summary and the voucher, and goOn of
 * useBillPayment carries the payment on.
 */
import { useEffect } from 'react';
import { SelectAccount } from '#/components/accounts/SelectAccount';
import { EnterPhoneNumber } from '#/components/fields/EnterPhoneNumber';
import { FormPage } from '#/components/pages/FormPage';
import { SelectSupplier } from '#/components/pickers/SelectSupplier';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { SERVICES_TYPE } from '../codes';
import { BillSummary, totalOf } from '../components/BillSummary';
import { FoundNote } from '../payment/FoundNote';
import { savedService } from '../payment/savedService';
import { billTracking } from '../payment/tracking';
import { useBillForm } from '../payment/useBillForm';
import { useBillPayment } from '../payment/useBillPayment';
import { VoucherRow } from '../payment/VoucherRow';
import type { BillsRoutes } from '../routes';

/** Pays the bill of a phone: the number says whose customer it is and what is owed. */
export default function MobilePaymentInfoScreen({ route }: ScreenProps<BillsRoutes['MobilePaymentInfoScreen']>) {
  // The defaults let this screen open without parameters, and they also fill in a single one that
  // is undefined. The rest of the screen can then count on a title and a category.
  const {
    title = t('product.service_list.mobile_payment'),
    categoryCode = SERVICES_TYPE.POSTPAID_MOBILE,
    dataBill,
    fromHistory,
  } = route.params ?? {};
  // Cards aren't asked for here, unlike in the form for other bills, so the page offers accounts
  // alone.
  const form = useBillForm({
    categoryCode,
    transType: 'BP',
    byPhone: true,
    contractNo: dataBill?.contractNo,
    service: savedService(dataBill),
  });
  const { goOn, preparing, prompts } = useBillPayment('MobilePaymentInfoScreen', title, categoryCode);
  // The empty list of dependencies reports the opening once for each time the screen is mounted,
  // not on every change of the form.
  useEffect(() => billTracking.opened('MobilePaymentInfoScreen', title), []);

  const billList = form.bill?.billList ?? [];
  // No bills found yet and no bills owed both come down to the same empty list, hence to no
  // summary.
  const amount = totalOf(billList);
  const { voucher } = form.voucherFor(amount);
  // Continue is off while there is a number but no amount; with no number it stays on and the
  // field is marked as missing. The supplier shows up once a number is there. Two flags lock the
  // fields: dataBill the number, fromHistory the supplier.
  return (
    <FormPage
      title={t('product.bill_payment')}
      subTitle={title}
      busy={preparing}
      loads={form.loads}
      disabled={!!form.contractNo && !amount}
      onContinue={() => goOn(form, { selected: billList, amount })}
      over={prompts}
    >
      <SelectAccount data={form.accounts} accountSelected={form.account} changeFromAccount={form.pickAccountNo} />
      <EnterPhoneNumber
        phoneNumberFill={form.contractNo}
        onChangePhoneNumber={form.setContractNo}
        isEditable={!dataBill}
        missing={!form.contractNo}
        error={form.phoneFault}
      />
      {!!form.contractNo && (
        <SelectSupplier
          byGroup
          data={form.services}
          serviceNameFill={form.service?.subGroupName}
          onSupplierSelected={form.pickService}
          isEnable={!fromHistory}
        />
      )}
      <FoundNote from={form.looked} isEmpty={!amount} />
      {!!amount && <BillSummary billList={billList} selected={billList} discountAmount={voucher?.discountAmount} />}
      <VoucherRow form={form} amount={amount} placeholder={t('evoucher.choose_voucher')} />
    </FormPage>
  );
}
