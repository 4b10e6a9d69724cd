/*
 * Collects what a bill payment needs, has the bank prepare it and sends the customer on to prove
 * it. One component serves several routes, and the entry of KINDS for the route decides which
 * fields appear and which way the payment takes. useCatalogueBill holds payee, debt and automatic
 * payment, while useSource holds the account or card that pays. goOn joins them: it checks source
 * and balance, prepares, reports the attempt, and then pushes either the proof or the confirmation
 * page.
 */
import { useEffect, useRef } from 'react';
import { SelectAcctBilling } from '#/components/accounts/SelectAcctBilling';
import { Text } from '#/components/basics/Text';
import { AmountPaymentMany } from '#/components/fields/AmountPaymentMany';
import { EnterCustomersCode } from '#/components/fields/BillFields';
import { EnterPhoneNumber } from '#/components/fields/EnterPhoneNumber';
import { FieldInputCardPayment } from '#/components/fields/FieldInputCardPayment';
import { FormRow } from '#/components/fields/FormRow';
import { FormPage } from '#/components/pages/FormPage';
import { SelectSupplier } from '#/components/pickers/SelectSupplier';
import { CloseableModal, type CloseableModalHandle } from '#/components/sheets/CloseableModal';
import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { balanceFor } from '#/flows/balance';
import { usePhoneFault } from '#/flows/usePhoneFault';
import { useProofPrompts } from '#/flows/verification/useProofPrompts';
import { codeLabel } from '../codes';
import { AutoBillPaymentBlock } from '../components/AutoBillPaymentBlock';
import { FoundNote } from '../payment/FoundNote';
import { PaidToday } from '../payment/PaidToday';
import { useSource } from '../payment/useSource';
import type { BillsRoutes } from '../routes';
import { BillNote } from './BillNote';
import type { BillOrder } from './proof/roads';
import { paidBillCode } from './rules';
import { catalogueOperations } from './state';
import { paymentTypeOf, trackAccepted, trackEntered, trackForm, useFormView } from './tracking';
import { KINDS, useCatalogueBill } from './useCatalogueBill';

/** Pays a bill of the older catalogue. */
export default function CatalogueBillForm({ route }: ScreenProps<BillsRoutes['ElectricPayment']>) {
  // The route's name must be a key of KINDS; otherwise the destructuring below throws.
  const kind = KINDS[route.name]!;
  // byPhone swaps the customer code for a phone number, choosesBills lets the customer tick bills,
  // and provesAtOnce skips the confirmation page.
  const { byPhone, choosesBills, provesAtOnce } = kind;
  const { title = t(kind.title), serviceTypeCode, previousScreenName } = route.params ?? {};
  const { payee, owed, automatic } = useCatalogueBill(kind, route.params ?? {});
  const { supplier, contractNo } = payee;
  const { first, bills, amount, note } = owed;
  const { isSchedule } = automatic;
  const phoneFault = usePhoneFault(byPhone ? contractNo : '', true);
  const { account, card, source, ...paying } = useSource(choosesBills);
  const terms = useRef<CloseableModalHandle>(null);
  const { canConfirm, prompts } = useProofPrompts();
  const [ask, preparing] = useAsk();
  // Tickets have their own label. Otherwise the category given by the caller counts before the one
  // that belongs to the route.
  const codeKey =
    serviceTypeCode === 'ticket' ? 'product.ticket_code' : codeLabel(route.params?.categoryCode ?? kind.categoryCode);
  useFormView(serviceTypeCode, previousScreenName);
  // Reports the opening once per mount, with the title as it was then.
  useEffect(() => trackForm(route.name, title), []);

  // The checks run from cheap to costly, and each one that fails ends the attempt before anything
  // is prepared.
  const goOn = async () => {
    if (!source) return Utils.toast(t('product.service_list.error_account'));
    if (!supplier) return;
    const availableBalance = await balanceFor(amount, source, ask, paying.listAgain());
    // An amount equal to the balance passes: 500 from 500 goes on, 501 stops here.
    if (amount > availableBalance) return Utils.toast(t('transfer.exceed_available_balance'));
    // A ticket has one bill; whoever is known by a phone number pays on account.
    const paid = choosesBills ? paidBillCode(supplier, bills) : { code: byPhone ? undefined : '0' };
    // paidBillCode answers with either a code or a text key. Past this line the type has narrowed
    // to the code, which prepare needs.
    if ('wrong' in paid) return Utils.toast(t(paid.wrong));
    // Exactly one source is sent, the card's number or the account's. isSchedule is left out where
    // bills are ticked, and notSendOTP is set where the proof comes later, which must match
    // codeSent in the order below.
    const answer = await ask(
      catalogueOperations.prepare(
        {
          serviceId: supplier.serviceId,
          contractNo: contractNo.trim(),
          amount,
          tranDate: Utils.currentDateToStringServerDate(),
          paidBillCode: paid.code,
          ...(card ? { cardNumber: card.contractNumber } : { rolloutAccountNo: account?.acctNo }),
          ...(!choosesBills && { isSchedule }),
          ...(!provesAtOnce && { notSendOTP: true }),
        },
        !!card,
      ),
      { repeatable: true },
    );
    const paymentType = paymentTypeOf(route.name, !!card);
    // Stands before the check of the answer so that refused preparations are reported too,
    // together with their failure.
    trackEntered(
      {
        route: route.name,
        title,
        serviceTypeCode,
        provider: supplier.serviceName,
        contractNo,
        accountNo: account?.acctNo,
        paymentType,
        amount,
        isAutomatic: isSchedule,
      },
      answer.ok ? undefined : answer.failure,
    );
    // Even a successful preparation can end here if canConfirm turns it down.
    if (!answer.ok || !canConfirm(answer.data)) return;
    const prepared = answer.data;
    // Everything the later screens need travels in this one object, since they read no state of
    // the form. codeSent decides how the proof is sent on completion: as otpInput when the code
    // went out with the preparation, otherwise as authStr with its type.
    const order: BillOrder = {
      pays: 'bill',
      prepared,
      amount,
      contractNo: contractNo.trim(),
      codeName: t(byPhone ? 'employee.phoneNumber' : codeKey),
      accountNo: account?.acctNo,
      paymentType,
      card,
      titleServices: title,
      isAutoPayment: isSchedule,
      codeSent: provesAtOnce,
      ...(choosesBills && { textButton: t('application.another_payment'), disableLeftIcon: true }),
    };
    // The preparation serves as its own challenge here, so there is no further request between
    // form and proof.
    if (provesAtOnce) return push('BillPaymentOTPScreen', { ...order, challenge: prepared });
    // The order is nested so that the confirmation page can tell it from the facts about the
    // source, which are only shown there.
    push('BillingVerifyScreen', {
      sendOTPData: order,
      fromAcc: card?.content ?? account?.accountInString ?? '',
      fromAccName: account?.alias,
      availableBalance,
    });
  };

  // Built once because its position varies: above the customer's code, or below the phone number
  // as soon as one has been entered.
  const supplierRow = (
    <SelectSupplier
      data={payee.suppliers}
      serviceNameFill={supplier?.serviceName}
      onSupplierSelected={payee.pickSupplier}
      missing={!supplier}
    />
  );
  // Continuing is blocked while the debt is still open, and also when automatic payment is on but
  // its terms have not been accepted.
  return (
    <FormPage
      title={t('product.bill_payment')}
      subTitle={title}
      busy={preparing}
      loads={[paying.load, ...payee.loads]}
      disabled={owed.isOpen || (isSchedule && !automatic.hasAccepted)}
      onContinue={goOn}
      over={
        <>
          {prompts}
          <CloseableModal ref={terms} />
        </>
      }
    >
      <SelectAcctBilling
        data={paying.accounts}
        creditCard={paying.cards}
        chosen={source}
        onSelectRolloutAccountNo={({ acctNo }) => paying.pickAccountNo(acctNo)}
        onSelectItemCard={paying.pickCard}
      />
      {!byPhone && supplierRow}
      {byPhone ? (
        <EnterPhoneNumber
          phoneNumberFill={contractNo}
          onChangePhoneNumber={payee.setContractNo}
          missing={!payee.isComplete}
          error={phoneFault}
        />
      ) : (
        <EnterCustomersCode
          label={t(codeKey)}
          customerCodeFill={contractNo}
          customerName={first && (first.description ?? first.customerName)}
          onChangeCustomerCode={payee.setContractNo}
          onEntered={payee.enter}
          missing={!contractNo.trim()}
        />
      )}
      {byPhone && !!contractNo && supplierRow}
      <FoundNote from={owed.found} isEmpty={!first && !note && !provesAtOnce} />
      {choosesBills && !!first && (
        <AmountPaymentMany
          amount={owed.found.data ?? []}
          paymentType={first.paymentType}
          getAmount={owed.chooseBills}
        />
      )}
      {owed.isTyped && (
        <FieldInputCardPayment
          quiet
          isNumber
          isNumberToText
          title={t('transfer.amount')}
          placeholder={t('product.input_payment')}
          maxLength={16}
          value={owed.shown}
          onChange={owed.type}
          missing={!amount}
        />
      )}
      {note && (
        <FormRow title={t('transfer.amount')} bottomline>
          <Text>{t(note)}</Text>
        </FormRow>
      )}
      <PaidToday />
      {automatic.isOffered && (
        <AutoBillPaymentBlock
          autoBillOn={automatic.isOn}
          checked={automatic.hasAccepted}
          onSwitch={automatic.setOn}
          output={(accepted) => {
            // Both ticking and unticking are stored, but only acceptance is reported.
            automatic.setAccepted(accepted);
            if (accepted) trackAccepted(route.name);
          }}
          clickRule={() => terms.current?.open(t('product.bill_note.term_title'), <BillNote />, 0, undefined, true)}
        />
      )}
    </FormPage>
  );
}
