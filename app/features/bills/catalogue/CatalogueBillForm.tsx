import { useEffect, useRef, useState } from 'react';
import { SelectAcctBilling } from '#/components/accounts/SelectAcctBilling';
import { Text } from '#/components/basics/Text';
import { AmountPaymentMany } from '#/components/fields/AmountPaymentMany';
import { EnterCustomersCode } from '#/components/fields/BillFields';
import { EnterPhoneNumber } from '#/components/fields/EnterPhoneNumber';
import { FieldInputCardPayment } from '#/components/fields/FieldInputCardPayment';
import { FormRow } from '#/components/fields/FormRow';
import { LookupNote } from '#/components/messages/Loaded';
import { FormPage } from '#/components/pages/FormPage';
import { SelectSupplier } from '#/components/pickers/SelectSupplier';
import { CloseableModal, type CloseableModalHandle } from '#/components/sheets/CloseableModal';
import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch, getState, useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { creditItem } from '#/features/accounts/holdings';
import { accountOperations } from '#/features/accounts/state/account';
import { usePayingAccount } from '#/flows/usePayingAccount';
import { usePhoneFault } from '#/flows/usePhoneFault';
import { useProofPrompts } from '#/flows/verification/useProofPrompts';
import { AutoBillPaymentBlock } from '../components/AutoBillPaymentBlock';
import { PaidToday } from '../payment/PaidToday';
import type { BillingCardOption } from '../records';
import type { BillsRoutes } from '../routes';
import { BillNote } from './BillNote';
import { paidBillCode } from './rules';
import { catalogueOperations } from './state';
import { trackAccepted, trackEntered, trackForm, useFormView } from './tracking';
import { KINDS, useCatalogueBill } from './useCatalogueBill';

/** Pays a bill of the older catalogue. */
export default function CatalogueBillForm({ route }: ScreenProps<BillsRoutes['ElectricPayment']>) {
  const kind = KINDS[route.name]!;
  const { byPhone, choosesBills, provesAtOnce } = kind;
  const { title = t(kind.title), serviceTypeCode } = route.params ?? {};
  const form = useCatalogueBill(kind, route.params ?? {});
  const { supplier, contractNo, found, first, bills, amount, isTyped, note, isSchedule } = form;
  const phoneFault = usePhoneFault(byPhone ? contractNo : '', true);
  const paying = usePayingAccount();
  const cards = useSelector(({ account }) => account.cardList);
  const [card, setCard] = useState<BillingCardOption>();
  const terms = useRef<CloseableModalHandle>(null);
  const { canConfirm, prompts } = useProofPrompts();
  const [ask, preparing] = useAsk();
  useFormView(serviceTypeCode);
  useEffect(() => trackForm(route.name, title), []);
  useEffect(() => {
    if (choosesBills) dispatch(accountOperations.getListCardNew({ cifNo: getState().user.cifNo ?? '' }));
  }, [choosesBills]);

  const creditCards = cards.filter(({ cardType, status }) => cardType === 'C' && status === 'Card OK').map(creditItem);
  const source = card ?? paying.account;

  const goOn = async () => {
    if (!source) return Utils.toast(t('product.service_list.error_account'));
    if (!supplier) return;
    if (amount > Number(source.availableBalance)) return Utils.toast(t('transfer.exceed_available_balance'));
    // A ticket has one bill; whoever is known by a phone number pays on account.
    const paid = choosesBills ? paidBillCode(supplier, bills) : { code: byPhone ? undefined : '0' };
    if ('wrong' in paid) return Utils.toast(t(paid.wrong));
    const answer = await ask(
      catalogueOperations.prepare(
        {
          serviceId: supplier.serviceId,
          contractNo: contractNo.trim(),
          amount,
          tranDate: Utils.currentDateToStringServerDate(),
          paidBillCode: paid.code,
          ...(card ? { cardNumber: card.contractNumber } : { rolloutAccountNo: paying.account?.acctNo }),
          ...(!choosesBills && { isSchedule }),
          ...(!provesAtOnce && { notSendOTP: true }),
        },
        !!card,
      ),
      { repeatable: true },
    );
    trackEntered(
      {
        route: route.name,
        title,
        serviceTypeCode,
        provider: supplier.serviceName,
        contractNo,
        accountNo: paying.account?.acctNo,
        isCard: !!card,
        amount,
        isAutomatic: isSchedule,
      },
      answer.ok ? undefined : answer.failure,
    );
    if (!answer.ok || !canConfirm(answer.data)) return;
    const prepared = answer.data;
    const order = {
      pays: 'bill' as const,
      prepared,
      amount,
      contractNo: contractNo.trim(),
      card,
      titleServices: title,
      isAutoPayment: isSchedule,
      byPhone,
      codeSent: provesAtOnce,
    };
    if (provesAtOnce) return push('BillPaymentOTPScreen', { ...order, challenge: prepared });
    const { account } = paying;
    push('BillingVerifyScreen', {
      sendOTPData: order,
      fromAcc: card?.content ?? account?.accountInString ?? '',
      fromAccName: card ? undefined : account?.alias,
      availableBalance: source.availableBalance,
    });
  };

  const supplierRow = (
    <SelectSupplier
      data={form.suppliers}
      serviceNameFill={supplier?.serviceName}
      onSupplierSelected={form.pickSupplier}
      missing={!supplier}
    />
  );
  return (
    <FormPage
      title={t('product.bill_payment')}
      subTitle={title}
      busy={preparing}
      loads={[paying.load, ...form.loads]}
      disabled={form.isOpen || (isSchedule && !form.hasAccepted)}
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
        creditCard={choosesBills && creditCards}
        chosen={source}
        onSelectRolloutAccountNo={({ acctNo }) => {
          setCard(undefined);
          paying.pickAccountNo(acctNo);
        }}
        onSelectItemCard={setCard}
      />
      {!byPhone && supplierRow}
      {byPhone ? (
        <EnterPhoneNumber
          phoneNumberFill={contractNo}
          onChangePhoneNumber={form.setContractNo}
          missing={!form.isComplete}
          error={phoneFault}
        />
      ) : (
        <EnterCustomersCode
          label={t(serviceTypeCode === 'ticket' ? 'product.ticket_code' : (kind.code ?? 'product.customer_code'))}
          customerCodeFill={contractNo}
          customerName={first && (first.description ?? first.customerName)}
          onChangeCustomerCode={form.setContractNo}
          onEntered={form.enter}
          missing={!contractNo.trim()}
        />
      )}
      {byPhone && !!contractNo && supplierRow}
      <LookupNote from={found} />
      {!isTyped && found.data && (
        <AmountPaymentMany amount={found.data} paymentType={first?.paymentType} getAmount={form.chooseBills} />
      )}
      {isTyped && !note && (
        <FieldInputCardPayment
          quiet
          isNumber
          isNumberToText
          title={t('transfer.amount')}
          placeholder={t('product.input_payment')}
          maxLength={16}
          value={form.shown}
          onChange={form.setTyped}
          missing={!amount}
        />
      )}
      {note && (
        <FormRow title={t('transfer.amount')} bottomline>
          <Text>{t(note)}</Text>
        </FormRow>
      )}
      <PaidToday />
      {form.offersAutomatic && (
        <AutoBillPaymentBlock
          autoBillOn={form.isAutomatic}
          checked={form.hasAccepted}
          onSwitch={form.setAutomatic}
          output={(accepted) => {
            form.setAccepted(accepted);
            if (accepted) trackAccepted(route.name);
          }}
          clickRule={() => terms.current?.open(t('product.bill_note.term_title'), <BillNote />, 0, undefined, true)}
        />
      )}
    </FormPage>
  );
}
