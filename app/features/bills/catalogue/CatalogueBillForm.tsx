import { useEffect, useRef, useState } from 'react';
import { SelectAcctBilling } from '#/components/accounts/SelectAcctBilling';
import { Text } from '#/components/basics/Text';
import { AmountPaymentMany } from '#/components/fields/AmountPaymentMany';
import { digitsOf } from '#/components/fields/amount';
import { EnterCustomersCode } from '#/components/fields/BillFields';
import { EnterPhoneNumber } from '#/components/fields/EnterPhoneNumber';
import { FieldInputCardPayment } from '#/components/fields/FieldInputCardPayment';
import { FormRow } from '#/components/fields/FormRow';
import { useChosenFor } from '#/components/hooks/useChosenFor';
import { LookupNote } from '#/components/messages/Loaded';
import { FormPage } from '#/components/pages/FormPage';
import { SelectSupplier } from '#/components/pickers/SelectSupplier';
import { CloseableModal, type CloseableModalHandle } from '#/components/sheets/CloseableModal';
import { useAsk } from '#/core/ask';
import { useLookup } from '#/core/load';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch, getState, useSelector } from '#/core/store';
import { type TextKey, t } from '#/core/translator';
import { common, Utils } from '#/core/utils';
import { operators } from '#/core/utils/operators';
import { creditItem } from '#/features/accounts/holdings';
import { accountOperations } from '#/features/accounts/state/account';
import { useProofPrompts } from '#/features/auth/verification/useProofPrompts';
import { usePayingAccount } from '#/features/shared/usePayingAccount';
import { AutoBillPaymentBlock } from '../components/AutoBillPaymentBlock';
import { SERVICES_TYPE } from '../constants';
import type { BillsRoutes } from '../routes';
import { productOperations } from '../state/product';
import type { CardOption } from '../types';
import { BillNote } from './BillNote';
import type { ChosenBill, Supplier } from './records';
import { amountNote, hasNoBills, paidBillCode } from './rules';
import { catalogueOperations } from './state';
import { trackEntered, trackForm, useFormView } from './tracking';

type Kind = {
  categoryCode: string;
  title: TextKey;
  /** Customers are known by their phone number, and their supplier by it. */
  byPhone?: true;
  /** The customer chooses among the open bills; otherwise an amount is paid on account. */
  choosesBills?: true;
  code?: TextKey;
  /** The bank asks for the proof at once, without a last look. */
  provesAtOnce?: true;
};

const KINDS: Record<string, Kind> = {
  MobilePaymentInputScreen: {
    categoryCode: SERVICES_TYPE.POSTPAID_MOBILE,
    title: 'product.service_list.mobile_payment',
    byPhone: true,
  },
  ElectricPayment: {
    categoryCode: SERVICES_TYPE.ELECTRIC,
    title: 'product.service_list.electric',
    choosesBills: true,
  },
  FixedMobilePayment: {
    categoryCode: SERVICES_TYPE.HOME_PHONE,
    title: 'product.service_list.fixed_mobile',
    byPhone: true,
    provesAtOnce: true,
  },
  TicketForm: {
    categoryCode: SERVICES_TYPE.TICKET,
    title: 'product.service_list.ticket',
    code: 'product.ticket_code',
    provesAtOnce: true,
  },
};

const PHONE = /^0\d{9,10}$/;
const NO_BILLS: ChosenBill[] = [];

/** Pays a bill of the older catalogue. */
export default function CatalogueBillForm({ route }: ScreenProps<BillsRoutes['ElectricPayment']>) {
  const kind = KINDS[route.name]!;
  const { byPhone, choosesBills, provesAtOnce } = kind;
  const { title = t(kind.title), serviceList, categoryCode = kind.categoryCode, ...start } = route.params ?? {};
  const paying = usePayingAccount();
  const cards = useSelector(({ account }) => account.cardList);
  const [card, setCard] = useState<CardOption>();
  const [contractNo, setContractNo] = useState(start.contractNo ?? '');
  const [entered, setEntered] = useState(contractNo);
  const [picked, pickSupplier] = useState<Supplier | undefined>(start.selectedService);
  const terms = useRef<CloseableModalHandle>(null);
  const { canConfirm, prompts } = useProofPrompts();
  const [ask, preparing] = useAsk();
  useFormView(start.serviceTypeCode);
  useEffect(() => trackForm(route.name, title), []);
  useEffect(() => {
    if (choosesBills) dispatch(accountOperations.getListCardNew({ cifNo: getState()?.user.cifNo ?? '' }));
  }, [choosesBills]);

  const listed = useLookup(serviceList ? undefined : { categoryCode, channel: 'MB' }, (category) =>
    productOperations.getBillPaymentServices(category),
  );
  const suppliers: readonly Supplier[] =
    serviceList ??
    (listed.data ?? []).map(({ serviceId = '', serviceName = '', serviceType }) => ({
      serviceId,
      serviceName,
      serviceType,
    }));
  const carrier = byPhone && !provesAtOnce ? operators.phoneFormatNetwork(contractNo) : '';
  const only = suppliers.length === 1 ? suppliers[0] : undefined;
  const supplier = picked ?? only ?? suppliers.find(({ serviceName }) => carrier && serviceName.includes(carrier));

  const isComplete = byPhone ? PHONE.test(contractNo) : !!contractNo.trim() && contractNo === entered;
  const about = [supplier?.serviceId, contractNo.trim()] as const;
  const isTyped = !choosesBills || hasNoBills(supplier);
  const found = useLookup(
    supplier && isComplete && !hasNoBills(supplier) ? ([contractNo.trim(), supplier.serviceId] as const) : undefined,
    ([code, serviceId]) => catalogueOperations.find(code, serviceId),
    { pause: byPhone ? 500 : 0 },
  );
  const [first] = found.data ?? [];
  const [typed, setTyped] = useChosenFor<string | undefined>(about, undefined);
  const [bills, chooseBills] = useChosenFor([about, found.data], NO_BILLS);
  const due = first?.amount ?? 0;
  const amount = isTyped
    ? Number(digitsOf(typed ?? due))
    : bills.reduce((sum, bill) => (bill.checked ? sum + bill.amount : sum), 0);
  const note = byPhone && !provesAtOnce && first && amountNote(supplier, due);

  const offersAutomatic = !!byPhone && common.checkAutoPayment(Number(supplier?.serviceId));
  const [isAutomatic, setAutomatic] = useChosenFor(about, false);
  const [hasAccepted, setAccepted] = useChosenFor([about, isAutomatic], false);
  const isSchedule = offersAutomatic && isAutomatic;

  const creditCards = cards.filter(({ cardType, status }) => cardType === 'C' && status === 'Card OK').map(creditItem);
  const source = card ?? paying.account;

  const goOn = async () => {
    if (!source) return Utils.toast(t('product.service_list.error_account'));
    if (!supplier) return;
    if (amount > Number(source.availableBalance)) return Utils.toast(t('transfer.exceed_available_balance'));
    const paid = isTyped ? { code: '' } : paidBillCode(supplier, bills);
    if ('wrong' in paid) return Utils.toast(t(paid.wrong));
    const answer = await ask(
      catalogueOperations.prepare(
        {
          serviceId: supplier.serviceId,
          contractNo: contractNo.trim(),
          amount,
          tranDate: Utils.toStringServerDate(new Date()),
          ...(!isTyped && { paidBillCode: paid.code }),
          ...(card ? { cardNumber: card.contractNumber } : { rolloutAccountNo: paying.account?.acctNo, isSchedule }),
          ...(!provesAtOnce && { notSendOTP: true }),
        },
        !!card,
      ),
      { repeatable: true },
    );
    trackEntered(
      {
        ...{ route: route.name, serviceTypeCode: start.serviceTypeCode, provider: supplier.serviceName, contractNo },
        ...{ accountNo: paying.account?.acctNo, isCard: !!card, amount, isAutomatic: isSchedule },
      },
      answer.ok ? undefined : answer.failure,
    );
    if (!answer.ok || !canConfirm(answer.data)) return;
    const prepared = answer.data;
    const order = {
      ...({ pays: 'bill', prepared, amount, contractNo: contractNo.trim(), card, titleServices: title } as const),
      ...{ isAutoPayment: isSchedule, byPhone, codeSent: provesAtOnce },
    };
    if (provesAtOnce) return push('BillPaymentOTPScreen', { ...order, challenge: prepared });
    const { account } = paying;
    push('BillingVerifyScreen', {
      order,
      fromAcc: card?.content ?? account?.accountInString ?? '',
      fromAccName: card ? undefined : account?.alias,
      availableBalance: source.availableBalance,
    });
  };

  const supplierRow = (
    <SelectSupplier
      data={suppliers}
      serviceNameFill={supplier?.serviceName}
      onSupplierSelected={pickSupplier}
      missing={!supplier}
    />
  );
  return (
    <FormPage
      title={t('product.bill_payment')}
      subTitle={title}
      busy={preparing}
      loads={serviceList ? [paying.load] : [paying.load, listed]}
      disabled={found.loading || (!!first && !amount) || (isSchedule && !hasAccepted)}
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
        <EnterPhoneNumber phoneNumberFill={contractNo} onChangePhoneNumber={setContractNo} missing={!isComplete} />
      ) : (
        <EnterCustomersCode
          label={t(kind.code ?? 'product.customer_code')}
          customerCodeFill={contractNo}
          customerName={first && (first.description ?? first.customerName)}
          onChangeCustomerCode={setContractNo}
          onEntered={() => setEntered(contractNo)}
          missing={!contractNo.trim()}
        />
      )}
      {byPhone && supplierRow}
      <LookupNote from={found} />
      {!isTyped && found.data && (
        <AmountPaymentMany amount={found.data} paymentType={first?.paymentType} getAmount={chooseBills} />
      )}
      {isTyped && !note && (
        <FieldInputCardPayment
          quiet
          isNumber
          isNumberToText
          title={t('transfer.amount')}
          placeholder={t('product.input_payment')}
          maxLength={16}
          value={String(typed ?? (due || ''))}
          onChange={setTyped}
          missing={!amount}
        />
      )}
      {note && (
        <FormRow title={t('transfer.amount')} bottomline>
          <Text>{t(note)}</Text>
        </FormRow>
      )}
      {offersAutomatic && (
        <AutoBillPaymentBlock
          autoBillOn={isAutomatic}
          checked={hasAccepted}
          onSwitch={setAutomatic}
          output={setAccepted}
          clickRule={() => terms.current?.open(t('product.bill_note.term_title'), <BillNote />, 0, undefined, true)}
        />
      )}
    </FormPage>
  );
}
