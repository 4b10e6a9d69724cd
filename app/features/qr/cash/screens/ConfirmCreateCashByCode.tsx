import { ScrollView, StyleSheet, View } from 'react-native';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { ConfirmItem } from '#/components/lists/ConfirmItem';
import { Topbar } from '#/components/pages/Topbar';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import type { CashRoutes } from '../routes';
import { nameOf } from '../state';
import { useChallenge } from '../useChallenge';

export default function ConfirmCreateCashByCode({ route }: ScreenProps<CashRoutes['ConfirmCreateCashByCode']>) {
  const { accountSelect, amount, phoneNumber: phone, amountText } = route.params;
  const { cif = '', cifNo, fullName = '' } = useSelector(({ user }) => user);
  const { challenge, busy, prompts } = useChallenge();
  const { acctNo: account, accountInString, alias, availableBalance } = accountSelect;

  const confirm = async () => {
    const tokenResponse = await challenge(nameOf({ account, amount, phone }));
    if (tokenResponse)
      push('CBCSoftTokenScreen', { tokenResponse, account, amount, phone, cif: cifNo || cif, alias: fullName });
  };
  return (
    <View style={styles.page}>
      <Topbar title={t('cash_by_code.cash_confirm')} />
      <ScrollView contentContainerStyle={styles.rows}>
        <ConfirmItem
          title={t('transfer.rollout_account')}
          content={[accountInString, alias].filter(Boolean).join(' - ')}
          subAmount={availableBalance}
        />
        <ConfirmItem title={t('cash_by_code.phone_cash')} content={phone} />
        <ConfirmItem title={t('transfer.amount')} amount={amount} subContent={amountText} />
        <ConfirmItem title={t('ttr.transaction_fee')} amount={0} />
        <ConfirmItem title={t('product.type_service')} content={t('cash_by_code.cash_by_code')} />
      </ScrollView>
      <ConfirmButton text={t('cash_by_code.txt_confirm')} loading={busy} onPress={confirm} />
      {prompts}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  rows: { paddingHorizontal: scaled(16), paddingBottom: scaled(16) },
});
