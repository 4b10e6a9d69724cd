import { StyleSheet, View } from 'react-native';
import { accountName } from '#/components/accounts/SelectAccount';
import { Text } from '#/components/basics/Text';
import { amountText } from '#/components/fields/AmountLabel';
import { ConfirmItem } from '#/components/lists/ConfirmItem';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import type { FengShuiOrder } from '../routes';
import { useAccountNow } from '../useOfferedAccounts';
import { FactRow } from './FactRow';

/** The account that a number is for, and what the number costs. */
export function NumberFee({ acctNo, selectedAcc }: Pick<FengShuiOrder, 'acctNo' | 'selectedAcc'>) {
  const account = useAccountNow(acctNo);
  const { accountNumber, price, taxAmount } = selectedAcc;
  const fee = price - taxAmount;
  return (
    <View style={styles.rows}>
      <ConfirmItem
        icon={false}
        title={t('fengshui.title_link_account')}
        content={accountName(account)}
        subAmount={account.availableBalance}
      />
      <Text accessibilityRole="header" style={styles.heading}>
        {t('fengshui.title_info_fee')}
      </Text>
      <FactRow label={t('fengshui.fengshui_number')} value={accountNumber} />
      <FactRow label={t('fengshui.open_fee')} value={amountText(fee)} />
      <FactRow label={t('fengshui.vat')} value={`${fee ? Math.floor((100 * taxAmount) / fee) : 0} %`} />
      <FactRow label={t('fengshui.total_fee')} value={amountText(price)} color={Colors.brand} />
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { paddingHorizontal: scaled(16) },
  heading: { paddingTop: scaled(16), fontSize: 16, fontWeight: 'bold', color: Colors.text },
});
