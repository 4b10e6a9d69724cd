import { ScrollView, StyleSheet, View } from 'react-native';
import { SelectAccount } from '#/components/accounts/SelectAccount';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { AmountInputText } from '#/components/fields/AmountInputText';
import { AmountLabel, amountText } from '#/components/fields/AmountLabel';
import { FormRow } from '#/components/fields/FormRow';
import { Loaded } from '#/components/messages/Loaded';
import { keptIn, useLoad } from '#/core/load';
import { push } from '#/core/navigation';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { accountText } from '#/core/utils/figures';
import type { PaymentAccount } from '#/features/accounts/state/records';
import { useEntered } from '#/flows/keptForms';
import { useEnding } from '#/flows/verification/useEnding';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { refusalOf } from '../check';
import { employeeOperations, rolloutAccounts, type StaffTransferAnswer } from '../state';

/** The staff books hear of a registration a little later. */
export const STAFF_BOOKS_LAG = 5000;

/** Moves money from the staff balance to an account of the customer's own, which needs no further proof. */
export function TransferForm({ onDeregister }: { onDeregister: () => void }) {
  const accounts = useSelector(rolloutAccounts);
  const balance = useLoad(employeeOperations.getBalance, { pause: STAFF_BOOKS_LAG });
  const toAccounts = keptIn(accounts, useLoad(employeeOperations.getRolloutAcc, { pause: STAFF_BOOKS_LAG }));
  const [account, setAccount] = useEntered<PaymentAccount | undefined>('account', undefined);
  const [amount, setAmount] = useEntered('amount', '0');
  const { complete, busy } = useEnding();

  const transfer = async () => {
    const refusal = refusalOf(amount, account?.acctNo, balance.data);
    if (refusal || !account) return Utils.toast(t(refusal ?? 'application.input_empty'));
    const lblAmount = amount.replaceAll(',', '');
    const request = () => employeeOperations.transfer({ amount: lblAmount, toBenefitAcc: account.acctNo });
    const redoTransaction = 'EmployeeScreen';
    return complete<StaffTransferAnswer>(
      { request },
      {
        result: (answer) =>
          push('TransferSuccessEmployee', {
            ...answer?.data,
            ...answer,
            redoTransaction,
            lblAmount,
            showButton: false,
          }),
        failed: () => ({ redoTransaction }),
        open: {
          at: 'accounts',
          facts: [
            { label: t('employee.amount'), value: amountText(lblAmount) },
            { label: t('employee.to_account'), value: accountText(account.acctNo) },
          ],
        },
      },
    );
  };
  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <View style={styles.balance}>
          <Text style={styles.label}>{t('employee.available_balance')}</Text>
          <Loaded from={balance}>
            {(amount) => <AmountLabel value={amount} currency="VND" style={styles.amount} />}
          </Loaded>
        </View>
        <View style={styles.card}>
          <Loaded from={toAccounts}>
            {() => (
              <SelectAccount
                data={accounts}
                accountSelected={account}
                onSelectAccount={setAccount}
                title={t('employee.to_account')}
                style={styles.account}
              />
            )}
          </Loaded>
        </View>
        <View style={styles.card}>
          <FormRow title={t('employee.amount')}>
            <View style={styles.row}>
              <AmountInputText
                accessibilityLabel={t('employee.amount')}
                value={amount}
                onChangeText={setAmount}
                placeholder="0"
                maxLength={16}
                style={styles.field}
              />
              <Text>VND</Text>
            </View>
          </FormRow>
        </View>
      </ScrollView>
      <Touchable onPress={onDeregister} accessibilityLabel={t('employee.deregister')} style={styles.deregister}>
        <Text style={styles.deregisterText}>{t('employee.deregister')}</Text>
        <View style={styles.cross}>
          <Icon name="icon-close" size={18} color={Colors.white} />
        </View>
      </Touchable>
      <ConfirmButton loading={busy} onPress={transfer} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { padding: scaled(16), gap: scaled(12) },
  balance: { alignItems: 'center', gap: scaled(4), paddingVertical: scaled(12) },
  label: { color: Colors.quiet },
  amount: { fontSize: 28, fontWeight: 'bold', color: Colors.brand },
  card: { borderRadius: Corners.card, overflow: 'hidden', backgroundColor: Colors.white },
  account: { borderBottomWidth: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: scaled(8) },
  field: { flex: 1, fontSize: 16, fontWeight: 'bold' },
  deregister: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-end',
    gap: scaled(8),
    margin: scaled(16),
  },
  deregisterText: { fontWeight: '600', color: Colors.quiet },
  cross: {
    width: 48,
    height: 48,
    borderRadius: Corners.round,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.quiet,
  },
});
