/*
 * Shows the number and its fee once more and passes the order on to the verification screen. The
 * order arrives finished through the route and leaves unchanged but for the isFengshui mark.
 */
import { StyleSheet, View } from 'react-native';
import { accountName } from '#/components/accounts/SelectAccount';
import { ConfirmItem } from '#/components/lists/ConfirmItem';
import { FormPage } from '#/components/pages/FormPage';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { scaled } from '#/themes/scale';
import { NumberFee } from '../components/NumberFee';
import type { AccountNumbersRoutes } from '../routes';
import { useAccountNow } from '../useOfferedAccounts';

/** A feng-shui number before it is paid for. */
export default function FengShuiConfirm({ route }: ScreenProps<AccountNumbersRoutes['FengShuiConfirm']>) {
  const order = route.params;
  // This account is for display: its balance is what the customer sees, while the order sent on
  // still holds feeAcctNo as it came.
  const payer = useAccountNow(order.feeAcctNo);
  // The paying account appears just for a price above zero. With a price of 0 nothing is charged,
  // so the row is left out.
  return (
    <FormPage
      title={t('fengshui.confirm_fengshui')}
      subTitle={t('fengshui.title_info_register_sub')}
      topbar={{ homeAlert: true, homeAlerMess: t('fengshui.action_home') }}
      busy={false}
      button={t('fengshui.confirm_button')}
      onContinue={() => push('VerifyFengshuiNew', { ...order, isFengshui: true })}
    >
      <NumberFee {...order} />
      {order.selectedAcc.price > 0 && (
        <View style={styles.payer}>
          <ConfirmItem
            icon={false}
            title={t('fengshui.acc_fee')}
            content={accountName(payer)}
            subAmount={payer.availableBalance}
          />
        </View>
      )}
    </FormPage>
  );
}

const styles = StyleSheet.create({ payer: { paddingHorizontal: scaled(16), paddingTop: scaled(8) } });
