import { StyleSheet, View } from 'react-native';
import { Topbar } from '#/components/pages/Topbar';
import { popToPop, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { resetSoftTokenPin } from '#/features/auth/softToken/resetPin';
import { usePayment } from '#/features/auth/verification/usePayment';
import { Verify } from '#/features/auth/verification/Verify';
import { Colors } from '#/themes/colors';
import type { ChosenNumberRoutes } from '../chosenNumberRoutes';
import { accountBTOperations } from '../state/accountBT';

/** Where the customer proves the payment for the chosen number. */
export default function AccountPerfectVerify({ route }: ScreenProps<ChosenNumberRoutes['AccountPerfectVerify']>) {
  const { prepareData, accountNumber } = route.params;
  const { tokenTransaction, sessionId } = prepareData.data ?? {};
  const { pay, busy } = usePayment();

  const complete = async (otpInput = '') => {
    const ended = await pay({
      request: () => accountBTOperations.accountCompleted({ tokenTransaction, sessionId, otpInput }),
    });
    if (ended?.end === 'done') {
      // Nothing leads back to the code that has been used.
      popToPop();
      push('RegisterAccPerfectSuccess', { tranSn: ended.answer?.data?.tranSn, accountNumber });
    } else if (ended?.end === 'unknown' || ended?.end === 'accepted') {
      // The fee may have been taken: a second payment is never offered.
      popToPop();
      Utils.showAlertClose(t('application.mess_timeout'));
    }
  };

  return (
    <View style={styles.page}>
      <Topbar title={t('application.verify')} isBottomSubLayout />
      <Verify data={prepareData.data} loading={busy} onComplete={complete} resetPin={resetSoftTokenPin} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.white } });
