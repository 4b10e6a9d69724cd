import { StyleSheet, View } from 'react-native';
import { Topbar } from '#/components/pages/Topbar';
import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { group } from '#/core/utils/amounts';
import { softTokenSelectors } from '#/features/auth/softToken/engine';
import { resetSoftTokenPin } from '#/features/auth/softToken/resetPin';
import { SecurityType } from '#/features/auth/verification/codes';
import { VerifyNew } from '#/features/auth/verification/Verify';
import type { PreparedTransaction } from '#/features/bills/types';
import { Colors } from '#/themes/colors';
import { serviceOf } from '../order/services';
import { useRechargeVerify } from '../order/useRechargeVerify';
import type { TopupRoutes } from '../routes';

/** Where the customer proves a top-up: with the code that came by SMS, a finger or face, or the soft token's PIN. */
export default function RechargeOTPScreenNew({ route }: ScreenProps<TopupRoutes['RechargeOTPScreenNew']>) {
  const { challenge, ...order } = route.params;
  const { securityType } = order.prepared;
  const phone = useSelector(({ user }) => Utils.encodeNumber(user.mobile));
  const [ask, asking] = useAsk();
  const { confirmOtp, busy } = useRechargeVerify();

  const show = async (asked: PreparedTransaction) => {
    if (!(await softTokenSelectors.getQROtp(asked.qrString))) return Utils.toast(t('transfer.no_code'));
    push('VerifyRechargeSoftOTP', { ...order, challenge: asked });
  };
  /** The PIN was right: the code itself belongs to a request of its own, unless the bank has said all at once. */
  const showCode = async () => {
    if (order.prepared.qrString) return show(order.prepared);
    const answer = await ask(serviceOf(order).challenge(order.prepared), { repeatable: true });
    if (answer.ok) await show(answer.data);
  };
  const proofOf = challenge ?? order.prepared;
  return (
    <View style={styles.page}>
      <Topbar title={t('application.verify')} />
      <VerifyNew
        securityType={securityType}
        data={proofOf}
        loading={asking || busy}
        resetPin={resetSoftTokenPin}
        desOtp={t('product.code_for', { phone, amount: group(order.amount), title: order.title })}
        serviceType="TOPUP"
        routeParams={order}
        onComplete={securityType === SecurityType.SOFT_OTP ? showCode : (proof) => confirmOtp(order, proofOf, proof)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.white } });
