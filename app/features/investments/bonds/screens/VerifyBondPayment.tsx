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
      { request: () => bondOperations.confirmBondPayment(detailBond, dataTrans, code), provesAll: true },
      {
        // Only this word says that the money has moved.
        proof: ({ message }) => message === 'SUCCESS',
        result: () => push('SuccessBondPayment', { detailBond, onSwitchTransaction, textButton: 'Kết thúc' }),
        open: {
          facts: [{ label: 'Số hiệu lệnh', value: detailBond.exorderId }],
          lookAt: { text: 'Xem lệnh chờ thanh toán', open: () => push('ListBondPayment') },
        },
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
