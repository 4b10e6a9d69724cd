import { StyleSheet, View } from 'react-native';
import { Topbar } from '#/components/pages/Topbar';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { group } from '#/core/utils/amounts';
import { resetSoftTokenPin } from '#/features/auth/softToken/resetPin';
import { useNewCode } from '#/features/auth/verification/useNewCode';
import { Verify } from '#/features/auth/verification/Verify';
import { transferOperations } from '#/features/transfers/state/transfer';
import { Colors } from '#/themes/colors';
import type { CampaignsRoutes } from '../../routes';
import { useGiftEnding } from '../useGiftEnding';

/** Where the customer proves a gift. */
export default function LuckyMoney2024VerifyTransfer({
  route,
}: ScreenProps<CampaignsRoutes['LuckyMoney2024VerifyTransfer']>) {
  const { challenge: first, ...order } = route.params;
  const { tokenTransaction } = order.prepared;
  const [challenge, resend] = useNewCode(first, () => transferOperations.sendOtpOnly({ tokenTransaction }));
  const { send, busy } = useGiftEnding(order);
  return (
    <View style={styles.page}>
      <Topbar title={t('application.verify')} isBottomSubLayout />
      <Verify
        data={challenge}
        desOtp={t('transfer.code_for', {
          amount: group(order.prepared.lblAmount),
          name: order.prepared.lblBenefitName ?? '',
        })}
        loading={busy}
        onComplete={(proof) => void send(challenge, proof)}
        resetPin={resetSoftTokenPin}
        resend={resend}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.white } });
