import { StyleSheet, View } from 'react-native';
import { Topbar } from '#/components/pages/Topbar';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { resetSoftTokenPin } from '#/features/auth/softToken/resetPin';
import { useEnding } from '#/features/auth/verification/useEnding';
import { Verify } from '#/features/auth/verification/Verify';
import { sentOnce } from '#/features/shared/interrupted';
import { Colors } from '#/themes/colors';
import type { ChosenNumberRoutes } from '../chosenNumberRoutes';
import { accountBTOperations } from '../state/accountBT';

/** Where the customer proves the payment for the chosen number. */
export default function AccountPerfectVerify({ route }: ScreenProps<ChosenNumberRoutes['AccountPerfectVerify']>) {
  const { prepareData, accountNumber } = route.params;
  const { tokenTransaction, sessionId } = prepareData.data ?? {};
  const { complete, busy } = useEnding();

  const buy = (otpInput = '') =>
    complete(
      sentOnce({
        request: () => accountBTOperations.accountCompleted({ tokenTransaction, sessionId, otpInput }),
        // Only an account that is open has one, however the answer looks.
        proof: (answer) => answer?.data?.tranSn,
        provesAll: true,
      }),
      { result: (answer) => push('RegisterAccPerfectSuccess', { tranSn: answer?.data?.tranSn, accountNumber }) },
    );

  return (
    <View style={styles.page}>
      <Topbar title={t('application.verify')} isBottomSubLayout />
      <Verify data={prepareData.data} loading={busy} onComplete={buy} resetPin={resetSoftTokenPin} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.white } });
