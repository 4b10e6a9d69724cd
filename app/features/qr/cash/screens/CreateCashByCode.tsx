import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SelectAccount } from '#/components/accounts/SelectAccount';
import { Text } from '#/components/basics/Text';
import { EnterPhoneNumber } from '#/components/fields/EnterPhoneNumber';
import { FieldInputCardPayment } from '#/components/fields/FieldInputCardPayment';
import { FormRow } from '#/components/fields/FormRow';
import { useVisit } from '#/components/hooks/useVisit';
import { FormPage } from '#/components/pages/FormPage';
import { useAsk } from '#/core/ask';
import { keptIn, useLoad } from '#/core/load';
import { pop, push } from '#/core/navigation';
import { PRODUCTS } from '#/core/products';
import type { ScreenProps } from '#/core/routes';
import { dispatch, getState, useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { group } from '#/core/utils/amounts';
import type { PaymentAccount } from '#/features/accounts/state/records';
import { transferSelectors } from '#/features/transfers/state/selectors';
import { sourceFor } from '#/flows/balance';
import { useEntered } from '#/flows/keptForms';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { cashFault } from '../limits';
import { cashByCodeOperations } from '../state';

/** Cash is not paid out of agreed credit. */
const isOwnMoney = ({ productType = '' }: PaymentAccount) =>
  !(PRODUCTS.overdraftAccounts as readonly string[]).includes(productType);

const tell = (message: string) =>
  Utils.showActionAlert({
    message,
    actionTex1: t('action.action_close'),
    showAction2: false,
    disableTouchOutSide: true,
  });

/** How much cash, from which account, and whose phone number the ATM will ask for. */
export default function CreateCashByCode({ route }: ScreenProps<undefined>) {
  const { accountPayment } = useSelector(({ cashByCode }) => cashByCode);
  // The list has loaded them; what happens to the slice later is no matter of a form that is filled in.
  const [limits] = useState(() => getState().cashByCode.resGetAmountLimit);
  const mobile = useSelector(({ user }) => user.mobile);
  const [account, setAccount] = useEntered<PaymentAccount | undefined>('account', undefined);
  const [phone, setPhone] = useEntered('phone', mobile);
  const [typed, setTyped] = useEntered('amount', '');
  const listed = keptIn(accountPayment, useLoad(cashByCodeOperations.getAcountList));
  const accounts = accountPayment.filter(isOwnMoney);
  const [ask, asking] = useAsk();
  useVisit(route.key, undefined, () => dispatch(cashByCodeOperations.cleanDataAmountLimit()));
  useEffect(() => {
    if (!limits) pop();
  }, []);
  if (!limits) return null;

  const goOn = async () => {
    if (!account) return tell(t('cash_by_code.no_account'));
    const amount = Number(typed.replaceAll(',', ''));
    const accountSelect = await sourceFor(amount, account, ask, cashByCodeOperations.getAcountList());
    const fault = cashFault(amount, phone, Number(accountSelect.availableBalance), limits);
    if (fault) return tell(t(fault.text, fault.values));
    push('ConfirmCreateCashByCode', {
      accountSelect,
      amount,
      phoneNumber: phone,
      amountText: transferSelectors.amountToWord(typed),
    });
  };
  const notes = [
    t('cash_by_code.text_min_cash', {
      min: group(limits.minAmountPerTrans),
      max: group(limits.maxAmountPerTrans),
    }),
    t(limits.isEkyc ? 'cash_by_code.text_max_cash_ekyc' : 'cash_by_code.text_max_cash'),
    t('cash_by_code.text_input_cash'),
    t('cash_by_code.text_cash_in_atm'),
  ];

  return (
    <FormPage
      title={t('cash_by_code.cash_by_code')}
      subTitle={t('cash_by_code.create_new')}
      busy={asking}
      loads={[listed]}
      onContinue={goOn}
    >
      <SelectAccount
        data={accounts}
        accountSelected={account}
        onSelectAccount={setAccount}
        title={t('cash_by_code.account')}
      />
      <EnterPhoneNumber
        title={t('cash_by_code.phone_cash')}
        phoneNumberFill={phone}
        onChangePhoneNumber={setPhone}
        missing={!phone}
      />
      <FieldInputCardPayment
        quiet
        missing={!Number(typed.replaceAll(',', ''))}
        isNumber
        isNumberToText
        title={t('cash_by_code.cash_amount')}
        placeholder={t('overdraft.enterAmount')}
        value={typed}
        onChange={setTyped}
        maxLength={13}
      />
      <FormRow title={t('cash_by_code.note')}>
        {notes.map((note) => (
          <View key={note} style={styles.note}>
            <Text style={styles.quiet}>•</Text>
            <Text style={[styles.quiet, styles.noteText]}>{note}</Text>
          </View>
        ))}
      </FormRow>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  quiet: { color: Colors.quiet },
  note: { flexDirection: 'row', gap: scaled(8) },
  noteText: { flex: 1, lineHeight: scaled(20) },
});
