import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { Page } from '#/components/pages/Page';
import { useAsk } from '#/core/ask';
import { Config } from '#/core/config';
import { push, replace } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { SecurityType } from '#/flows/verification/codes';
import { notPaidText } from '#/flows/verification/useEnding';
import { BatchReceivers } from '../components/BatchReceivers';
import { BatchSum } from '../components/BatchSum';
import { useBatchEnding } from '../ending/useBatchEnding';
import type { InterbankRoutes } from '../interbankRoutes';
import { transferOperations } from '../state/transfer';

/** The customer's word for all transfers of a list. */
export default function BatchTransferConfirm({ route }: ScreenProps<InterbankRoutes['BatchTransferConfirm']>) {
  const { batch, prepared, defaultAccount } = route.params;
  const { complete, busy } = useBatchEnding(batch);
  const [ask, asking] = useAsk();
  const { securityType, authVerificationId, tokenTransaction, traceId } = prepared;

  const proveFirst = () => {
    const body = { tokenTransaction, sessionId: '0', authStr: Config.verifiedBatchCode };
    const request = (type: string) => transferOperations.batchVeirfyToken({ ...body, type });
    return complete({ authVerificationId, provedFirst: true, request }, { notProved: () => {} });
  };

  const askForCode = async () => {
    const answer = await ask(transferOperations.sendOtpOnly({ tokenTransaction }, traceId), {
      repeatable: true,
      tellsRefusal: true,
    });
    if (!answer.ok) {
      if (answer.failure.answered) push('Failed', { message: notPaidText(answer.failure) });
      return;
    }
    const challenge = answer.data ?? {};
    const { isTrust, sessionId, tokenTransaction: token } = challenge;
    if (!isTrust) return replace('BatchTransferVerify', { batch, prepared, challenge });
    const body = {
      tokenTransaction: token || tokenTransaction,
      sessionId: sessionId || '0',
      authStr: null,
      type: null,
    };
    await complete({ authVerificationId, request: () => transferOperations.batchVeirfyToken(body) });
  };

  return (
    <Page title={t('batch_transfer.transfer')} subTitle={t('batch_transfer.info_confirm')}>
      <BatchReceivers
        counted
        confirmed
        batch={batch}
        header={<BatchSum icon batch={batch} account={defaultAccount} />}
      />
      <ConfirmButton
        text={t('batch_transfer.confirm')}
        loading={asking || busy}
        onPress={securityType === SecurityType.SOFT_OTP ? proveFirst : askForCode}
      />
    </Page>
  );
}
