import { StyleSheet, View } from 'react-native';
import { Topbar } from '#/components/pages/Topbar';
import { useAsk } from '#/core/ask';
import { popN, popToPop, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { resetSoftTokenPin } from '#/features/auth/softToken/resetPin';
import { Verify } from '#/features/auth/verification/Verify';
import { Colors } from '#/themes/colors';
import type { BillsRoutes } from '../routes';
import { productOperations } from '../state/product';

/** Where the customer proves that an automatic payment is to end. */
export default function AutoPaymentOTPScreen({ route }: ScreenProps<BillsRoutes['AutoPaymentOTPScreen']>) {
  const { items, title_topBar, type_screen, challenge } = route.params;
  const redoTransaction = type_screen === 'BP' ? 'BillPaymentV2Screen' : 'RechargeScreen';
  const [ask, busy] = useAsk();

  const remove = async (otpInput?: string) => {
    const { tranSn, amount, customerCode } = items;
    const body = { tranSn, sessionId: challenge.sessionId || '0', otpInput };
    const answer = await ask(productOperations.deleteScheduleBill(body));
    if (!answer.ok && !answer.failure.answered) {
      // The list shows whether it is still there.
      return popN(2);
    }
    if (!answer.ok && answer.failure.status === '230') return;
    popToPop();
    if (!answer.ok) return push('FailedScreen', { redoTransaction, message: answer.failure.message });
    push('SuccessScreen', {
      amount,
      customerInfo: customerCode,
      typeService: '3',
      titleServices: t(title_topBar),
      paramsMessage: t('product.service_list.delete_success'),
      redoTransaction,
    });
  };
  return (
    <View style={styles.page}>
      <Topbar title={t('application.verify')} />
      <Verify data={challenge} loading={busy} onComplete={remove} resetPin={resetSoftTokenPin} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.white } });
