import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SelectAccount } from '#/components/accounts/SelectAccount';
import { Text } from '#/components/basics/Text';
import { digitsOf } from '#/components/fields/amount';
import { FieldInputCardPayment } from '#/components/fields/FieldInputCardPayment';
import { FormRow } from '#/components/fields/FormRow';
import { Switch } from '#/components/fields/Switch';
import { TermsConditionRow } from '#/components/fields/TermsRow';
import { FormPage } from '#/components/pages/FormPage';
import { PickField } from '#/components/pickers/PickField';
import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { bankNow } from '#/core/utils/bankNow';
import { useEntered } from '#/flows/keptForms';
import { useShownAccount } from '#/flows/useShownAccount';
import { useProofPrompts } from '#/flows/verification/useProofPrompts';
import { firstRun, PAY_DAYS } from '../payDays';
import type { TopupRoutes } from '../routes';
import { vetcOperations, vetcSelectors } from '../state/vetc';
import { tollTracking } from '../tracking';

const Fact = ({ title, text }: { title: string; text: string }) => (
  <FormRow title={title} bottomline>
    <Text style={styles.fact}>{text}</Text>
  </FormRow>
);

const dayLabel = (day: number) => t('product.per_month', { day: String(day) });

/** How much goes to the toll account, now and perhaps every month. */
export default function VETCVerifyScreen({ route }: ScreenProps<TopupRoutes['VETCVerifyScreen']>) {
  const { title, number, toll, rolloutAccountNo } = route.params;
  const accounts = useSelector(({ vetc }) => vetc.initData.accounts) ?? [];
  const [accountNo, setAccountNo] = useEntered('account', rolloutAccountNo);
  const [typed, setTyped] = useEntered('amount', '');
  const [isScheduled, setScheduled] = useEntered('isScheduled', false);
  const [day, setDay] = useEntered('day', PAY_DAYS[0]!);
  const [hasAccepted, setAccepted] = useState(false);
  const [ask, preparing] = useAsk();
  const { canConfirm, prompts } = useProofPrompts();
  useEffect(() => tollTracking.opened(title), []);

  const account = useShownAccount(accounts, accountNo);
  const amount = Number(digitsOf(typed));
  const start = firstRun(bankNow(), day);

  const goOn = async () => {
    if (!account) return;
    const { accountName, accountType, status, statusAutoDebitAccount } = toll;
    const known = { accountName, accountNo: toll.accountNo, accountType, status };
    const answer = await ask(
      vetcOperations.prepare({
        ...known,
        paymentAccount: account.acctNo,
        plateNumberType: '',
        amount,
        isScheduled,
        scheduledDate: Utils.toStringServerTime(start),
        startDate: Utils.toStringServerTime(bankNow()),
        scheduledAmount: amount,
        notSendOTP: true,
        topupInfo: { ...known, statusAutoDebitAccount },
      }),
      { repeatable: true },
    );
    if (answer.ok && !canConfirm(answer.data)) return;
    tollTracking.prepared('', amount, answer.ok ? null : answer.failure, undefined, start);
    if (!answer.ok) return tollTracking.refused(answer.failure);
    push('VETCConfirmScreen', {
      title,
      serviceTypeCode: 'vetc',
      selectedService: '',
      contractNo: toll.accountNo,
      accountName,
      accountType,
      amount,
      tranDate: Utils.currentDateToStringServerDate(),
      rolloutAccountNo: account.acctNo,
      ...(isScheduled && { startDate: Utils.toStringServerDate(start), payDay: dayLabel(day) }),
      prepared: answer.data,
    });
  };

  return (
    <FormPage
      title={t('product.recharge')}
      subTitle={title}
      busy={preparing}
      disabled={!hasAccepted}
      onContinue={goOn}
      over={prompts}
      terms={
        <TermsConditionRow
          text={t('vetc.term_condition')}
          onChecked={setAccepted}
          isMoveScreen
          isUnderLineText
          onTermPress={() => push('VETCPolicy')}
        />
      }
    >
      <SelectAccount data={accounts} accountSelected={account} changeFromAccount={setAccountNo} />
      <Fact title={t('vetc.plate_number')} text={number} />
      <Fact title={t('vetc.fullname')} text={toll.accountName} />
      <Fact title={t('vetc.title_plate_number_type')} text={vetcSelectors.getAccountType(toll.accountType)} />
      <FieldInputCardPayment
        quiet
        missing={!amount}
        title={t('vetc.amount')}
        placeholder={t('product.holder_amount')}
        value={typed}
        onChange={setTyped}
        isNumber
        isNumberToText
        maxLength={16}
      />
      <FormRow
        title={t('product.automatic_deposit')}
        bottomline
        right={<Switch isOn={isScheduled} onToggle={setScheduled} accessibilityLabel={t('product.register')} />}
      >
        <Text>{t('product.register')}</Text>
      </FormRow>
      {isScheduled && (
        <>
          <Fact title={t('vetc.start_date')} text={Utils.toStringServerDate(start)} />
          <PickField
            title={t('vetc.day_pay')}
            chosen={dayLabel(day)}
            data={PAY_DAYS}
            labelOf={dayLabel}
            isChosen={(one) => one === day}
            onPick={setDay}
          />
        </>
      )}
    </FormPage>
  );
}

const styles = StyleSheet.create({
  fact: { fontWeight: 'bold' },
});
