import { ScrollView, StyleSheet } from 'react-native';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { ConfirmItem } from '#/components/lists/ConfirmItem';
import { Page } from '#/components/pages/Page';
import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { accountText } from '#/core/utils/figures';
import { SecurityType } from '#/flows/verification/codes';
import { scaled } from '#/themes/scale';
import { stockData, useStockEnding } from '../ending/useStockEnding';
import type { ScheduleRoutes } from '../scheduleRoutes';
import { transferStockOperations } from '../state/stockTransfer';

/** The prepared transfer to a securities account, and the customer's word for it. */
export default function StockConfirm({ route }: ScreenProps<ScheduleRoutes['StockConfirm']>) {
  const { prepared, fromAcc, fromAccName, amountInWord, stockCode } = route.params;
  const [ask, asking] = useAsk();
  const { confirmOtp, busy } = useStockEnding(prepared);

  const confirm = async () => {
    const { securityType, isTrust, tokenTransaction } = prepared;
    if (securityType === SecurityType.SOFT_OTP && !isTrust) return push('StockOtp', { prepared, stockCode });
    const answer = await ask(transferStockOperations.sendOtpOnly({ tokenTransaction }), { repeatable: true });
    if (!answer.ok) return;
    const challenge = answer.data ?? {};
    if (challenge.isTrust) await confirmOtp(stockData(challenge, stockCode));
    else push('StockOtp', { prepared, stockCode, challenge });
  };

  return (
    <Page title={t('transfer.title')} subTitle={t('transfer.title_confirm')}>
      <ScrollView contentContainerStyle={styles.rows}>
        <ConfirmItem
          title={t('transfer.rollout_account')}
          content={[accountText(fromAcc), fromAccName].filter(Boolean).join(' - ')}
          subAmount={prepared.availableBalance}
        />
        <ConfirmItem
          title={t('transfer.benefit_account')}
          content={[prepared.lblBenefitAcc, prepared.lblBenefitName].filter(Boolean).join(' - ')}
        />
        <ConfirmItem
          title={t('transfer.amount')}
          amount={prepared.lblAmount}
          contentStyle={{ fontSize: 20 }}
          subContent={amountInWord}
        />
        <ConfirmItem title={t('transfer.fee')} amount={prepared.fee} />
        {!!prepared.lblRemark && <ConfirmItem title={t('transfer.content')} content={prepared.lblRemark} />}
      </ScrollView>
      <ConfirmButton loading={asking || busy} onPress={confirm} />
    </Page>
  );
}

const styles = StyleSheet.create({
  rows: { paddingHorizontal: scaled(16), paddingBottom: scaled(24) },
});
