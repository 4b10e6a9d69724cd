import { StyleSheet, View } from 'react-native';
import { Topbar } from '#/components/pages/Topbar';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { resetSoftTokenPin } from '#/features/auth/softToken/resetPin';
import { useEnding } from '#/features/auth/verification/useEnding';
import { Verify } from '#/features/auth/verification/Verify';
import { Colors } from '#/themes/colors';
import { endsOf, pay, proofTracking } from '../repayment';
import type { CardsRoutes } from '../routes';

/** Where the customer proves a repayment. */
export default function AccountOTPScreen({ route }: ScreenProps<CardsRoutes['AccountOTPScreen']>) {
  const { cardPrePayApi, ...repayment } = route.params;
  const { sessionId, tokenTransaction, securityType } = cardPrePayApi;
  const { complete, busy } = useEnding();
  const prove = (otpInput?: string) =>
    complete(
      { request: () => pay({ sessionId, tokenTransaction, otpInput, toTime: repayment.toTime }) },
      endsOf(repayment, securityType),
    );
  return (
    <View style={styles.page}>
      <Topbar title={t('application.verify')} />
      <Verify
        {...proofTracking(repayment)}
        data={cardPrePayApi}
        loading={busy}
        onComplete={prove}
        resetPin={resetSoftTokenPin}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.white } });
