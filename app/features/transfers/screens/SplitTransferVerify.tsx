import { View } from 'react-native';
import { Topbar, TopbarNew } from '#/components/pages/Topbar';
import { Config } from '#/core/config';
import type { RouteName } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { AuthType } from '#/flows/verification/codes';
import { useNewCode } from '#/flows/verification/useNewCode';
import { Verify } from '#/flows/verification/Verify';
import { cardStyle } from '../components/TotalsCard';
import { sendCard } from '../ending/sendCard';
import { useSplitTransAccounting } from '../ending/useSplitTransAccounting';
import type { InterbankRoutes } from '../interbankRoutes';
import { transferOperations } from '../state/transfer';

/** Takes the customer's code for a transfer in several parts. */
export default function SplitTransferVerify({ route }: ScreenProps<InterbankRoutes['SplitTransferVerify']>) {
  const { prepared, challenge: first, fromAcc, toBenefitAcc, ...facts } = route.params;
  const { isQRTransfer, luckyData } = facts;
  const type = useSelector(({ transfer }) => transfer.type);
  const form: RouteName = type !== 'N' ? 'InterbankTransfer' : luckyData ? 'CreateLuckyMoney' : 'InternalTransfer';
  const [challenge, resend] = useNewCode(first, () =>
    transferOperations.sendOTPBatch({ tokenTransaction: prepared.tokenTransaction }, prepared.traceId),
  );
  const { complete, busy } = useSplitTransAccounting(prepared, challenge, form);

  const pay = (code?: string) => {
    const { tokenTransaction, sessionId, securityType } = challenge;
    const body = { tokenTransaction, sessionId: sessionId || '0', isQRTransfer };
    const proof = (mode: string) =>
      mode === AuthType.COMPLETE ? { type: mode, authStr: Config.verifiedBatchCode } : { otpInput: code };
    return complete(
      {
        authVerificationId: prepared.authVerificationId,
        request: (mode) => transferOperations.transferBatch({ ...body, ...proof(mode) }, prepared.traceId),
      },
      { ...facts, type, securityType },
      { done: luckyData && (() => sendCard({ ...prepared, fromAcc, toBenefitAcc, luckyData })) },
    );
  };

  return (
    <View style={cardStyle.page}>
      {luckyData ? <TopbarNew title={t('application.verify')} /> : <Topbar title={t('application.verify')} />}
      <Verify data={challenge} loading={busy} resend={resend} onComplete={pay} />
    </View>
  );
}
