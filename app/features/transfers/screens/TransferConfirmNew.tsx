import { ScrollView, StyleSheet } from 'react-native';
import { useScreenView } from '#/analytics/useScreenView';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { ConfirmItem } from '#/components/lists/ConfirmItem';
import { Page } from '#/components/pages/Page';
import { useAsk } from '#/core/ask';
import { Config } from '#/core/config';
import { navigate, popToPop, push, replace } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { AuthType, SecurityType } from '#/flows/verification/codes';
import { notPaidText } from '#/flows/verification/useEnding';
import { scaled } from '#/themes/scale';
import { PreparedFacts } from '../components/PreparedFacts';
import { formOf, timeOfTransfer, useTransAccounting } from '../ending/useTransAccounting';
import type { TransferRoutes } from '../routes';
import { transferOperations } from '../state/transfer';
import { trackNoCode } from '../tracking';

/** The prepared transfer as the bank understood it, and the customer's word for it. */
export default function TransferConfirmNew({ route }: ScreenProps<TransferRoutes['TransferConfirmNew']>) {
  const { prepared, fromAccName, identifyNumber, amountInWord, ...facts } = route.params;
  const [ask, asking] = useAsk();
  const { complete, busy } = useTransAccounting(prepared);
  useScreenView(
    facts.isQRTransfer ? 'QR_PAYMENT_SCREENVIEW_CONFIRM_TXN_INFO' : 'CASH_SCREENVIEW_CONFIRM_TXN_INFO',
    'confirm_txn_info',
  );

  const { type, isAutoSchedule, tokenTransaction, traceId, authVerificationId } = prepared;

  const proveFirst = () => {
    const { isQRTransfer } = facts;
    const body = { tokenTransaction, sessionId: '0', isQRTransfer, authStr: Config.verifiedCode };
    return complete(
      {
        authVerificationId,
        provedFirst: true,
        request: (mode) => transferOperations.transfer(type, { ...body, type: mode }, traceId),
      },
      { ...facts, isAutoSchedule, createTimeTransfer: timeOfTransfer() },
      { left: () => navigate('HomeScreen'), notProved: () => {} },
    );
  };

  const askForCode = async () => {
    const answer = await ask(transferOperations.sendOtpOnly({ tokenTransaction }, traceId), {
      repeatable: true,
      tellsRefusal: true,
    });
    if (!answer.ok) {
      if (!answer.failure.answered) return;
      trackNoCode(prepared, facts, answer.failure);
      popToPop();
      return push('Failed', { message: notPaidText(answer.failure), redoTransaction: formOf(type) });
    }
    const challenge = answer.data ?? {};
    const createTimeTransfer = timeOfTransfer();
    if (!challenge.isTrust) {
      const { zaloParams: _, ...rest } = facts;
      const isNow = facts.isNow && !isAutoSchedule;
      return replace('VerifyTransferNew', { ...rest, prepared, isNow, isAutoSchedule, challenge, createTimeTransfer });
    }
    const { tokenTransaction: token, sessionId } = challenge;
    const body = { tokenTransaction: token, sessionId: sessionId || '0', isQRTransfer: facts.isQRTransfer };
    const trusted = { authStr: null, type: null };
    const proved = { authStr: Config.verifiedCode, type: AuthType.COMPLETE };
    await complete(
      {
        authVerificationId,
        request: (mode) =>
          transferOperations.transfer(type, { ...body, ...(mode === AuthType.COMPLETE ? proved : trusted) }),
      },
      { ...facts, isAutoSchedule, challenge, createTimeTransfer },
    );
  };

  const confirm = () =>
    prepared.securityType === SecurityType.SOFT_OTP && !prepared.isTrust ? proveFirst() : askForCode();

  return (
    <Page title={t('transfer.title')} subTitle={t('transfer.title_confirm')}>
      <ScrollView contentContainerStyle={styles.rows}>
        <PreparedFacts
          facts={route.params}
          prepared={prepared}
          availableBalance={prepared.availableBalance}
          amount={prepared.lblAmount}
          fee={{ title: t('transfer.fee'), amount: prepared.fee }}
        />
        <ConfirmItem title={t('transfer.time')} content={prepared.lblScheduleFromTime} />
      </ScrollView>
      <ConfirmButton loading={asking || busy} onPress={confirm} />
    </Page>
  );
}

const styles = StyleSheet.create({
  rows: { paddingHorizontal: scaled(16), paddingBottom: scaled(24) },
});
