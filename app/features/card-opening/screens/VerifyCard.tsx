import { StyleSheet, View } from 'react-native';
import { Topbar } from '#/components/pages/Topbar';
import { pop, popToPop, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { getState } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { resetSoftTokenPin } from '#/features/auth/softToken/resetPin';
import { usePayment } from '#/features/auth/verification/usePayment';
import { Verify } from '#/features/auth/verification/Verify';
import { handleApplePayAfterCreateCard } from '#/features/wallets/extension';
import { Colors } from '#/themes/colors';
import { FLOWS } from '../flows';
import { tellRefused } from '../notices';
import type { CardOpeningRoutes } from '../routes';

/** Where the customer proves an order. After a refusal it is prepared anew, so that no order is given twice. */
export default function VerifyCard({ route }: ScreenProps<CardOpeningRoutes['VerifyOpenedDebit']>) {
  const { order, prepared, isEkyc } = route.params;
  const { complete, result, ...flow } = FLOWS[order.flow];
  const isApplication = 'isApplication' in flow;
  const { tokenTransaction, sessionId } = prepared;
  const { pay, busy } = usePayment();

  const open = async (otpInput?: string) => {
    const ended = await pay({
      request: () => complete(order, { otpInput, tokenTransaction, sessionId, isEkyc }),
    });
    if (!ended) return;
    const failure = 'failure' in ended ? ended.failure : undefined;
    if (ended.end === 'refusedCode' && isApplication) return Utils.toast(ended.failure.message);
    if (failure?.answered && Number(failure.status) < 500) {
      pop();
      return tellRefused(failure);
    }
    popToPop();
    if (ended.end === 'done' && (isApplication || ended.answer?.cardId)) {
      const { cifNo, cif = '' } = getState()!.user;
      void handleApplePayAfterCreateCard(cifNo || cif);
      return push(result, { order, completeCard: ended.answer ?? {} });
    }
    // Nobody knows yet whether there is a card: the list will show it, and nobody is asked to order another one.
    push('CreditScreen');
    Utils.showAlertClose(t('application.mess_timeout'));
  };
  return (
    <View style={styles.page}>
      <Topbar title={t('application.verify')} />
      <Verify data={prepared} loading={busy} onComplete={open} resetPin={resetSoftTokenPin} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.white } });
