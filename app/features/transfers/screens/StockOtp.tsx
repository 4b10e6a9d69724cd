import { Page } from '#/components/pages/Page';
import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { SecurityType } from '#/flows/verification/codes';
import { VerifyNew } from '#/flows/verification/Verify';
import { codeText } from '../ending/orderFacts';
import { stockData, useStockEnding } from '../ending/useStockEnding';
import { withCode } from '../ending/withCode';
import type { ScheduleRoutes } from '../scheduleRoutes';
import { transferStockOperations } from '../state/stockTransfer';

/** Where the customer proves a transfer to a securities account. */
export default function StockOtp({ route }: ScreenProps<ScheduleRoutes['StockOtp']>) {
  const { prepared, stockCode, challenge } = route.params;
  const [ask, asking] = useAsk();
  const { confirmOtp, busy } = useStockEnding(prepared);

  const { securityType, tokenTransaction } = prepared;

  /** The PIN was right: the code itself belongs to a request of its own. */
  const showCode = async () => {
    const answer = await ask(transferStockOperations.sendOtpOnly({ tokenTransaction }), { repeatable: true });
    if (!answer.ok) return;
    const fresh = await withCode(answer.data);
    if (!fresh) return;
    push('VerifyStockSoftOTP', { prepared, dataTransfer: stockData(fresh, stockCode), qrString: fresh.qrString });
  };

  return (
    <Page title={t('application.verify')}>
      <VerifyNew
        securityType={securityType}
        data={challenge ?? prepared}
        desOtp={codeText(prepared)}
        loading={asking || busy}
        onComplete={
          securityType === SecurityType.SOFT_OTP
            ? showCode
            : (proof = '') => confirmOtp(stockData(challenge ?? prepared, stockCode), proof)
        }
      />
    </Page>
  );
}
