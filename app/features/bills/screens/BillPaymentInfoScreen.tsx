/*
 * Gathers what a bill payment needs: account or card, supplier and customer code, then the bills
 * found for them. useBillForm holds the entries and the lookup, and from its result this screen
 * works out which bills are paid, their total and whether the payment may repeat itself. Continue
 * hands form, bills and amount to goOn of useBillPayment. A saved bill in dataBill fills in
 * supplier and code and locks both fields.
 */
import { useEffect } from 'react';
import { SelectAcctBilling } from '#/components/accounts/SelectAcctBilling';
import { EnterCustomersCode } from '#/components/fields/BillFields';
import { useChosenFor } from '#/components/hooks/useChosenFor';
import { FormPage } from '#/components/pages/FormPage';
import { SelectSupplier } from '#/components/pickers/SelectSupplier';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { useEntered } from '#/flows/keptForms';
import { codeLabel, serviceCodeElectric, serviceCodeKPlus } from '../codes';
import { AutoBillPaymentBlock } from '../components/AutoBillPaymentBlock';
import { BillSummary, totalOf } from '../components/BillSummary';
import { FoundNote } from '../payment/FoundNote';
import { savedService } from '../payment/savedService';
import { billTracking } from '../payment/tracking';
import { useBillForm } from '../payment/useBillForm';
import { useBillPayment } from '../payment/useBillPayment';
import { useBillTerms } from '../payment/useBillTerms';
import { VoucherRow } from '../payment/VoucherRow';
import type { BillsRoutes } from '../routes';

/** Pays a bill of any kind but a phone's: supplier and customer code say what is owed. */
export default function BillPaymentInfoScreen({ route }: ScreenProps<BillsRoutes['BillPaymentInfoScreen']>) {
  const { title = '', categoryCode = '', dataBill } = route.params ?? {};
  const form = useBillForm({
    categoryCode,
    transType: 'BP',
    takesCards: true,
    contractNo: dataBill?.contractNo,
    service: savedService(dataBill),
  });
  const [pickedBill, setPickedBill] = useEntered<string | undefined>('bill', undefined);
  // Both choices are kept for this supplier and customer code, and the acceptance for the state of
  // the switch as well, so that consent belongs to the order it was given for.
  const about = [form.service?.serviceCode, form.contractNo];
  const [isAutomatic, setAutomatic] = useChosenFor(about, false);
  const [hasAccepted, setAccepted] = useChosenFor([about, isAutomatic], false);
  const { readTerms, sheet } = useBillTerms();
  const { goOn, preparing, prompts } = useBillPayment('BillPaymentInfoScreen', title, categoryCode);

  useEffect(() => billTracking.opened('BillPaymentInfoScreen', title), []);

  const { service, bill, card } = form;
  const billList = bill?.billList ?? [];
  const isOneOfMany = service?.serviceCode === serviceCodeKPlus;
  // A picked id that isn't among the bills found falls back to the first one; with no bills this
  // is undefined.
  const chosen = billList.find(({ billId }) => billId === pickedBill) ?? billList[0];
  // With bills of 100 and 200 and the second one picked, serviceCodeKPlus pays that one alone,
  // while any other supplier gets both. An empty list stays empty, so there is nothing to pay.
  const selected = isOneOfMany && chosen ? [chosen] : billList;
  const amount = totalOf(selected);
  const offersAutomatic = categoryCode === serviceCodeElectric && !!amount;
  // The switch alone isn't enough: it counts just while the offer stands, that is for electricity
  // with an amount owed. The button, the voucher row and pay all go by this value.
  const registers = offersAutomatic && isAutomatic;
  const { voucher, dropVoucher } = form.voucherFor(amount);

  // Runs for both directions of the switch, but the voucher is dropped when turning it on and
  // isn't brought back when turning it off.
  const register = (on: boolean) => {
    setAutomatic(on);
    // A payment that repeats itself takes none.
    if (on) dropVoucher();
    billTracking.automatic(title);
  };
  const pay = () => {
    if (!registers) return goOn(form, { selected, amount });
    // Cards are accepted for a single payment, so this is checked after the plain case has
    // returned.
    if (card) return Utils.toast(t('product.paymentMethodNotSupport'));
    // Sends the places of the bills in the list, counted from zero, not their ids: three bills
    // give '0,1,2' and one gives '0'.
    const paidBillCode = billList.map((_, place) => place).join(',');
    return goOn(form, { selected, amount, automatic: { paidBillCode, isSchedule: 'Y' } });
  };

  // Continue is off when supplier and code are there but nothing is owed, and when a repeating
  // payment lacks consent to its terms. Empty fields don't turn it off; they are marked through
  // missing instead.
  return (
    <FormPage
      title={t('product.bill_payment')}
      subTitle={title}
      busy={preparing}
      loads={form.loads}
      disabled={(!!service && !!form.contractNo && !amount) || (registers && !hasAccepted)}
      onContinue={pay}
      over={
        <>
          {prompts}
          {sheet}
        </>
      }
    >
      <SelectAcctBilling
        data={form.accounts}
        creditCard={form.cards}
        chosen={form.source}
        onSelectRolloutAccountNo={({ acctNo }) => form.pickAccountNo(acctNo)}
        onSelectItemCard={form.pickCard}
      />
      <SelectSupplier
        byGroup
        data={form.services}
        serviceNameFill={service?.subGroupName}
        onSupplierSelected={form.pickService}
        isEnable={!dataBill}
        missing={!service}
      />
      <EnterCustomersCode
        label={t(codeLabel(categoryCode))}
        customerCodeFill={form.contractNo}
        customerName={bill?.customerName}
        onChangeCustomerCode={form.setContractNo}
        onEntered={form.enter}
        disable={Boolean(dataBill)}
        missing={!form.contractNo}
      />
      <FoundNote from={form.looked} isEmpty={!amount} />
      {!!amount && (
        <BillSummary
          billList={billList}
          selected={selected}
          onSelectBill={isOneOfMany ? ({ billId }) => setPickedBill(billId) : undefined}
          discountAmount={voucher?.discountAmount}
        />
      )}
      {!card && !registers && <VoucherRow form={form} amount={amount} placeholder={t('evoucher.choose_voucher')} />}
      {offersAutomatic && (
        <AutoBillPaymentBlock
          autoBillOn={isAutomatic}
          checked={hasAccepted}
          onSwitch={register}
          output={setAccepted}
          clickRule={readTerms}
        />
      )}
    </FormPage>
  );
}
