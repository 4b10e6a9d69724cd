import { StyleSheet, View } from 'react-native';
import { Topbar } from '#/components/pages/Topbar';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import { resetSoftTokenPin } from '#/features/auth/softToken/resetPin';
import { useEnding } from '#/features/auth/verification/useEnding';
import { Verify } from '#/features/auth/verification/Verify';
import { Colors } from '#/themes/colors';
import type { InvestmentsRoutes } from '../../routes';
import { bondOperations } from '../state';

const onSwitchTransaction = () => dispatch(bondOperations.resetDataBondWhenCompleted());

/** Where the customer proves the payment of one held order. */
export default function VerifyBondPayment({ route }: ScreenProps<InvestmentsRoutes['VerifyBondPayment']>) {
  const { detailBond, dataTrans } = route.params;
  const { complete, busy } = useEnding();

  const pay = (code?: string) =>
    complete(
      { request: () => bondOperations.confirmBondPayment(detailBond, dataTrans, code) },
      {
        result: (answer) =>
          push('SuccessBondPayment', {
            ...{ detailBond, onSwitchTransaction, textButton: 'Kết thúc' },
            // Only this word says that the money has moved.
            ...(answer?.message !== 'SUCCESS' && { paramsMessage: t('application.mess_timeout') }),
          }),
        failed: () => ({ redoTransaction: 'InvestBond', onSwitchTransaction }),
      },
    );

  return (
    <View style={styles.page}>
      <Topbar title={t('application.verify')} />
      <Verify data={dataTrans} loading={busy} onComplete={pay} resetPin={resetSoftTokenPin} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.white } });
