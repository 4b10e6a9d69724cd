import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { useScreenView } from '#/analytics/useScreenView';
import { SelectAccount } from '#/components/accounts/SelectAccount';
import { FieldInputCardPayment } from '#/components/fields/FieldInputCardPayment';
import { useSettled } from '#/components/hooks/useSettled';
import { useVisit } from '#/components/hooks/useVisit';
import { FormPage } from '#/components/pages/FormPage';
import { Note } from '#/components/sheets/Note';
import { DueDate, InterestRate, PaymentMethod, StaffCodeView, TypeSave } from '#/components/termProduct';
import type { Failure } from '#/core/api/types';
import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { storeService } from '#/core/storage/storeService';
import { dispatch, useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import type { SavingsRoutes } from '../routes';
import { openingRules } from '../rules';
import type { SavingTerm } from '../state/records';
import { saveOperations } from '../state/save';
import { useOwnAccounts } from '../useOwnAccounts';

/** The form for a new saving of one kind. */
export default function SubOpenSaveScreen({ route }: ScreenProps<SavingsRoutes['SubOpenSaveScreen']>) {
  const { title, typeSave, catCode, previousScreenName } = route.params;
  const cameFrom = useSelector(({ product }) => product.defaultAccountNumber);
  const allTerms = useSelector(({ save }) => save.terms);
  const { accounts, account, pick, load, waiting, missed } = useOwnAccounts(cameFrom);
  const fromAcc = account?.acctNo ?? '';
  const [amount, setAmount] = useState('');
  const [term, setTerm] = useState<SavingTerm>();
  const [interest, setInterest] = useState<{ ddAccount: string; renewMatter: 'Y' | 'N'; label: string }>();
  const [rate, setRate] = useState('');
  const [saleCode, setSaleCode] = useState('');
  const [eventCode, setEventCode] = useState('');
  const pressedAt = useRef(0);
  const [ask, preparing] = useAsk();
  const [quote] = useAsk();

  const open = async () => {
    load();
    void quote(saveOperations.getProductType(), { repeatable: true });
    const [referred, programme] = await Promise.all([storeService.getVoucherRef(), storeService.getEventCode()]);
    if (referred) setSaleCode(referred);
    if (programme) setEventCode(programme);
  };
  useVisit(
    route.key,
    () => void open(),
    () => dispatch(saveOperations.reset()),
  );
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

  const settled = useSettled(amount, 500);
  const productCode = term?.productCode ?? '';
  const askRate = useEffectEvent(async () => {
    if (!Number(settled) || !productCode) return void dispatch(saveOperations.dropRate());
    const answer = await quote(saveOperations.loadRate(productCode, settled, fromAcc), { repeatable: true });
    if (!answer.ok) tell(answer.failure);
  });
  useEffect(() => void askRate(), [settled, productCode]);

  const goOn = async () => {
    pressedAt.current = Date.now();
    if (!Number(amount)) return Utils.toast(t('saving.input_payment'));
    if (!term) return Utils.toast(t('saving.error_term'));
    if (!account) return missed();
    const answer = await ask(
      saveOperations.createSavingOnline({
        category: catCode,
        productType: term.productCode,
        fromAcc,
        amount,
        ddAccount: interest?.ddAccount || fromAcc,
        renewMatter: interest?.renewMatter,
        startedTime: Utils.toStringDate(Utils.getTomorrow()),
        expiredTime: Utils.toStringDate(new Date()),
      }),
      { repeatable: true },
    );
    if (!answer.ok) return void tell(answer.failure);
    const eventCustomerInfo = tell();
    push('OpenSaveConfirm', {
      title,
      typeSave,
      catCode,
      prepared: answer.data ?? {},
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
      waiting={waiting}
      onContinue={goOn}
    >
      <SelectAccount data={accounts} accountSelected={account} changeFromAccount={pick} />
      <TypeSave typeSave={typeSave} />
      <FieldInputCardPayment
        title={t('transfer.amount')}
        isNumber
        isNumberToText
        value={amount}
        onChange={(text) => setAmount(text.replace(/\D/g, ''))}
        placeholder={t('product.holder_amount')}
        maxLength={15}
      />
      <DueDate
        data={allTerms.filter(({ category }) => category === catCode)}
        setDueDate={(_, chosen) => setTerm(chosen)}
      />
      <InterestRate productCode={productCode} interestCallback={setRate} />
      <StaffCodeView staffCode={saleCode} changeStaffCode={setSaleCode} />
      <PaymentMethod
        fromAcc={fromAcc}
        changeDDAccount={(ddAccount, renewMatter, label) => setInterest({ ddAccount, renewMatter, label })}
      />
      <Note
        content={openingRules}
        onClickShowContent={() => AppsflyerTracker.logGestureEvent('FD_PASSBOOK_REGISTER_TAP_BUTTON_SEE_NOTES')}
      />
    </FormPage>
  );
}
