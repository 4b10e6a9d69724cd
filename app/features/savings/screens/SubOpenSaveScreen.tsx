import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { useScreenView } from '#/analytics/useScreenView';
import { SelectAccount } from '#/components/accounts/SelectAccount';
import { FieldInputCardPayment } from '#/components/fields/FieldInputCardPayment';
import { useVisit } from '#/components/hooks/useVisit';
import { LookupNote } from '#/components/messages/Loaded';
import { FormPage } from '#/components/pages/FormPage';
import { Note } from '#/components/sheets/Note';
import {
  DueDate,
  type InterestChoice,
  InterestRate,
  PaymentMethod,
  StaffCodeView,
  TypeSave,
} from '#/components/termProduct';
import type { Failure } from '#/core/api/types';
import { useAsk } from '#/core/ask';
import { keptIn, useLoad, useLookup } from '#/core/load';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { storeService } from '#/core/storage/storeService';
import { dispatch, useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { bankNow } from '#/core/utils/bankNow';
import { useEntered } from '#/flows/keptForms';
import type { SavingsRoutes } from '../routes';
import { openingRules } from '../rules';
import type { SavingTerm } from '../state/records';
import { saveOperations } from '../state/save';
import { useOwnAccounts } from '../useOwnAccounts';

type Interest = InterestChoice & { label: string };

/** The form for a new saving of one kind. */
export default function SubOpenSaveScreen({ route }: ScreenProps<SavingsRoutes['SubOpenSaveScreen']>) {
  const { title, typeSave, catCode, previousScreenName } = route.params;
  const cameFrom = useSelector(({ product }) => product.defaultAccountNumber);
  const allTerms = useSelector(({ save }) => save.terms);
  const { accounts, account, pick, load } = useOwnAccounts(cameFrom);
  const terms = keptIn(allTerms, useLoad(saveOperations.getProductType));
  const fromAcc = account?.acctNo ?? '';
  const [amount, setAmount] = useEntered('amount', '');
  const [term, setTerm] = useEntered<SavingTerm | undefined>('term', undefined);
  const [interest, setInterest] = useEntered<Interest | undefined>('interest', undefined);
  const [typedCode, setTypedCode] = useEntered<string | undefined>('saleCode', undefined);
  const [[referred, eventCode], setReferral] = useState(['', '']);
  const saleCode = typedCode ?? referred;
  const [rate, setRate] = useState('');
  const pressedAt = useRef(0);
  const [ask, preparing] = useAsk();

  useEffect(() => {
    Promise.all([storeService.getVoucherRef(), storeService.getEventCode()]).then(([code, programme]) =>
      setReferral([code ?? '', programme ?? '']),
    );
  }, []);
  useVisit(route.key, undefined, () => dispatch(saveOperations.reset()));
  useScreenView('FD_SCREENVIEW_PASSBOOK_REGISTER', 'passbook_register', previousScreenName);

  const tell = (failure?: Failure) => {
    const txn_info = {
      fd_type: title,
      fd_amount: amount,
      fd_tenure: term?.termName ?? '',
      fd_interest_rate: term?.pRate ?? '',
      fd_preferential_interest_rate: rate,
      fd_referral_code: saleCode,
      fd_due_date: term?.settlementDate ?? '',
      renew_type: interest?.label ?? '',
    };
    AppsflyerTracker.logBizEvent('FD_REGISTER_PASSBOOK', {
      customer_info: { account_no: fromAcc },
      txn_info,
      register_time: Date.now(),
      start_timestamp: pressedAt.current || Date.now(),
      response_timestamp: Date.now(),
      ...AppsflyerTracker.createErrorInfo(failure),
    });
    return txn_info;
  };

  const productCode = term?.productCode ?? '';
  const isRated = !!Number(amount) && !!productCode;
  const rated = useLookup(
    isRated ? { productCode, amount, fromAcc } : undefined,
    (wish) => saveOperations.loadRate(wish.productCode, wish.amount, wish.fromAcc),
    // Another form that was open above this one has taken its rate away.
    { pause: 500, eachVisit: true },
  );
  useEffect(() => {
    if (!isRated) dispatch(saveOperations.dropRate());
  }, [isRated]);
  const tellUnrated = useEffectEvent(() => rated.failure && void tell(rated.failure));
  useEffect(() => void tellUnrated(), [rated.failure]);

  const goOn = async () => {
    pressedAt.current = Date.now();
    if (!term || !account) return;
    const answer = await ask(
      saveOperations.createSavingOnline({
        category: catCode,
        productType: term.productCode,
        fromAcc,
        amount,
        ddAccount: interest?.acctNo || fromAcc,
        renewMatter: interest?.renewMatter,
        startedTime: Utils.toStringDate(Utils.getTomorrow()),
        expiredTime: Utils.toStringDate(bankNow()),
      }),
      { repeatable: true },
    );
    if (!answer.ok) return void tell(answer.failure);
    const eventCustomerInfo = tell();
    push('OpenSaveConfirm', {
      title,
      typeSave,
      catCode,
      prepared: answer.data,
      account,
      term,
      payment: amount,
      rate,
      saleCode,
      eventCode,
      eventCustomerInfo,
    });
  };

  return (
    <FormPage
      title={t('account.title_saving')}
      subTitle={t('account.open_save')}
      busy={preparing}
      loads={[load, terms]}
      onContinue={goOn}
      onMissing={() => {
        if (!Number(amount)) Utils.toast(t('saving.input_payment'));
        else if (!term) Utils.toast(t('saving.error_term'));
      }}
    >
      <SelectAccount data={accounts} accountSelected={account} changeFromAccount={pick} />
      <TypeSave typeSave={typeSave} />
      <FieldInputCardPayment
        quiet
        title={t('transfer.amount')}
        isNumber
        isNumberToText
        missing={!Number(amount)}
        value={amount}
        onChange={(text) => setAmount(text.replace(/\D/g, ''))}
        placeholder={t('product.holder_amount')}
        maxLength={15}
      />
      <DueDate
        missing={!term}
        term={term}
        data={allTerms.filter(({ category }) => category === catCode)}
        setDueDate={(_, chosen) => setTerm(chosen)}
      />
      <InterestRate productCode={productCode} interestCallback={setRate} />
      {!!rated.failure && <LookupNote from={rated} />}
      <StaffCodeView staffCode={saleCode} changeStaffCode={setTypedCode} />
      <PaymentMethod
        fromAcc={fromAcc}
        start={interest}
        changeDDAccount={(acctNo, renewMatter, label) => setInterest({ fromAcc, acctNo, renewMatter, label })}
      />
      <Note
        content={openingRules}
        onClickShowContent={() => AppsflyerTracker.logGestureEvent('FD_PASSBOOK_REGISTER_TAP_BUTTON_SEE_NOTES')}
      />
    </FormPage>
  );
}
