import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { SelectAccount } from '#/components/accounts/SelectAccount';
import { Text } from '#/components/basics/Text';
import { FormRow } from '#/components/fields/FormRow';
import { Radio } from '#/components/fields/Radio';
import { FormPage } from '#/components/pages/FormPage';
import { Note } from '#/components/sheets/Note';
import { AmountPayment } from '#/components/termProduct';
import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch, getState } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { bankNow } from '#/core/utils/bankNow';
import { useEntered } from '#/flows/keptForms';
import { scaled } from '#/themes/scale';
import type { SavingsRoutes } from '../routes';
import { depositRules, LEAST_DEPOSIT } from '../rules';
import type { DepositSchedule } from '../state/records';
import { saveOperations } from '../state/save';
import { useOwnAccounts } from '../useOwnAccounts';

/** Adds money to a saving, now or again and again. */
export default function DepositSaving({ route }: ScreenProps<SavingsRoutes['DepositSaving']>) {
  const { currentAccount: saving } = route.params;
  const { accounts, account, pick, load } = useOwnAccounts();
  const [amount, setAmount] = useEntered('amount', '');
  const [schedule, setSchedule] = useEntered<DepositSchedule | null>('schedule', null);
  const [ask, preparing] = useAsk();
  const takeSchedule = useEffectEvent(() => {
    const { schedule: chosen } = getState().save;
    if (!chosen) return;
    setSchedule(chosen);
    dispatch(saveOperations.dispatchSchedule(null));
  });
  useFocusEffect(useCallback(() => takeSchedule(), []));

  const goOn = async () => {
    if (!account) return;
    if (Number(amount) < LEAST_DEPOSIT) return Utils.toast(t('saving.warning_more_than_50000'));
    const { freqCode = 'D', startedTime = Utils.getTomorrow(), expiredTime = bankNow(), freq } = schedule ?? {};
    const answer = await ask(
      saveOperations.savingCreateCAtoFD({
        fromAcc: account.acctNo,
        toAcc: saving.receiptNo,
        amount,
        isNow: !schedule,
        freqCode,
        startedTime: Utils.toStringDate(startedTime),
        expiredTime: Utils.toStringDate(expiredTime),
        ...(schedule && { freq }),
      }),
      { repeatable: true },
    );
    if (!answer.ok) return;
    push('ConfirmScreen', { prepared: answer.data, isNow: !schedule });
  };

  return (
    <FormPage
      title={t('account.title_saving')}
      subTitle={t('saving.deposit_saving')}
      busy={preparing}
      loads={[load]}
      onContinue={goOn}
      onMissing={() => !amount && Utils.toast(t('saving.input_payment'))}
    >
      <SelectAccount data={accounts} accountSelected={account} changeFromAccount={pick} />
      <FormRow title={t('saving.number_deposit_saving')} bottomline>
        <Text style={styles.strong}>{saving.receiptNoInString}</Text>
        <Text>{saving.alias}</Text>
      </FormRow>
      <AmountPayment amount={amount} missing={!amount} changePayment={setAmount} />
      <FormRow title={t('transfer.time')}>
        <View style={styles.times}>
          <Radio
            checked={!schedule}
            text={t('transfer.trans_now')}
            onPress={() => setSchedule(null)}
            style={styles.time}
          />
          <Radio
            checked={!!schedule}
            text={t('transfer.schedule')}
            onPress={() => push('ScheduleSaving', { schedule })}
            style={styles.time}
          />
        </View>
      </FormRow>
      <Note content={depositRules} />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  strong: { fontWeight: 'bold' },
  times: { flexDirection: 'row', flexWrap: 'wrap', columnGap: scaled(24) },
  time: { minHeight: 44 },
});
