import { StyleSheet, View } from 'react-native';
import { Topbar } from '#/components/pages/Topbar';
import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { resetSoftTokenPin } from '#/features/auth/softToken/resetPin';
import { SecurityType } from '#/features/auth/verification/codes';
import { VerifyNew } from '#/features/auth/verification/Verify';
import { Colors } from '#/themes/colors';
import { codeText } from '../ending/orderFacts';
import { usePrepared } from '../ending/usePrepared';
import { stockData, useStockEnding } from '../ending/useStockEnding';
import { withCode } from '../ending/withCode';
import type { ScheduleRoutes } from '../scheduleRoutes';
import { transferStockOperations } from '../state/stockTransfer';

/** Where the customer proves a transfer to a securities account. */
export default function StockOtp({ route }: ScreenProps<ScheduleRoutes['StockOtp']>) {
  const { stockCode, challenge } = route.params;
  const prepared = usePrepared(({ stocktransfer }) => stocktransfer.otpDataComplete);
  const [ask, asking] = useAsk();
  const { confirmOtp, busy } = useStockEnding(prepared);
  if (!prepared) return null;

  const { securityType, tokenTransaction } = prepared;

  /** The PIN was right: the code itself belongs to a request of its own. */
  const showCode = async () => {
    const answer = await ask(transferStockOperations.sendOtpOnly({ tokenTransaction }), { repeatable: true });
    if (!answer.ok) return;
    const fresh = await withCode(answer.data);
    if (!fresh) return;
    push('VerifyStockSoftOTP', { dataTransfer: stockData(fresh, stockCode), qrString: fresh.qrString });
  };

  return (
    <View style={styles.page}>
      <Topbar title={t('application.verify')} />
      <VerifyNew
        securityType={securityType}
        data={challenge ?? prepared}
        desOtp={codeText(prepared)}
        loading={asking || busy}
        resetPin={resetSoftTokenPin}
        onComplete={
          securityType === SecurityType.SOFT_OTP
            ? showCode
            : (proof = '') => confirmOtp(stockData(challenge ?? prepared, stockCode), proof)
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.white } });
