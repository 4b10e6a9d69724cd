import { Page } from '#/components/pages/Page';
import { useAsk } from '#/core/ask';
import { pop, replace } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { SecurityType } from '#/flows/verification/codes';
import { useNewCode } from '#/flows/verification/useNewCode';
import { VerifyNew } from '#/flows/verification/Verify';
import { codeText } from '../ending/orderFacts';
import { useTransAccounting } from '../ending/useTransAccounting';
import { withCode } from '../ending/withCode';
import type { VerifyTransferNewParams } from '../params';
import type { Challenge } from '../records';
import { transferOperations } from '../state/transfer';
import { proofTracking } from '../tracking';

const dataOf = ({ tokenTransaction, sessionId }: Challenge, isQRTransfer?: boolean) => ({
  tokenTransaction,
  sessionId: sessionId || '0',
  isQRTransfer,
});

/** Where the customer proves a transfer: with the code that came by SMS, a finger or face, or the soft token's PIN. */
export default function VerifyTransferNew({ route }: ScreenProps<VerifyTransferNewParams>) {
  const { prepared, isQRTransfer } = route.params;
  const [ask, asking] = useAsk();
  const { complete, busy } = useTransAccounting(prepared);

  const { type, tokenTransaction, traceId, authVerificationId, securityType } = prepared;
  const askForCode = () => transferOperations.sendOtpOnly({ tokenTransaction }, traceId);
  const [challenge, resend] = useNewCode(route.params.challenge, askForCode);

  /** The soft token's code belongs to a request of its own, which shows how long it may be used. */
  const showCode = async () => {
    const answer = await ask(askForCode(), { repeatable: true });
    if (!answer.ok) return;
    const fresh = await withCode(answer.data);
    if (!fresh) return;
    const dataTransfer = dataOf(fresh, isQRTransfer);
    replace('VerifyTransferSoftOTP', { ...route.params, challenge: fresh, dataTransfer });
  };

  const pay = (authStr?: string) => {
    const { isNow, eVoucher, createTimeTransfer, subTypeTransfer, isAutoSchedule } = route.params;
    const { fromAcc, toBenefitAcc, luckyData } = route.params;
    const gift = { fromAcc, toBenefitAcc, luckyData };
    const rest = { challenge, isNow, eVoucher, createTimeTransfer, subTypeTransfer, isAutoSchedule, isQRTransfer };
    const facts = { ...rest, ...gift };
    const body = { ...dataOf(challenge, isQRTransfer), authStr };
    return complete(
      { authVerificationId, request: (mode) => transferOperations.transfer(type, { ...body, type: mode }, traceId) },
      facts,
      { left: pop },
    );
  };

  return (
    <Page title={t('application.verify')}>
      <VerifyNew
        securityType={securityType}
        data={challenge}
        desOtp={codeText(prepared)}
        loading={asking || busy}
        resend={resend}
        {...proofTracking(isQRTransfer)}
        onComplete={securityType === SecurityType.SOFT_OTP ? showCode : pay}
      />
    </Page>
  );
}
