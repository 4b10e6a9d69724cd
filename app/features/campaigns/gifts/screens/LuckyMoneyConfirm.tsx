import { ScrollView, StyleSheet, View } from 'react-native';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { ConfirmItem } from '#/components/lists/ConfirmItem';
import { Topbar } from '#/components/pages/Topbar';
import { useAsk } from '#/core/ask';
import { replace } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { timeOfTransfer } from '#/features/transfers/ending/useTransferEnding';
import { transferOperations } from '#/features/transfers/state/transfer';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import type { GiftOrder } from '../card';
import { failGift, useGiftEnding } from '../useGiftEnding';

/** The gift in plain figures, and the customer's word for it. */
export default function LuckyMoneyConfirm({ route }: ScreenProps<GiftOrder>) {
  const { prepared, fromAccName, identifyNumber, amountInWord, content } = route.params;
  const [ask, asking] = useAsk();
  const { send, busy } = useGiftEnding(route.params);

  const confirm = async () => {
    const { tokenTransaction } = prepared;
    const answer = await ask(transferOperations.sendOtpOnly({ tokenTransaction }), { repeatable: true });
    if (!answer.ok) return failGift(route.params, answer.failure);
    const challenge = answer.data ?? {};
    const createTimeTransfer = timeOfTransfer();
    if (challenge.isTrust) return send(challenge, createTimeTransfer);
    replace('LuckyMoney2024VerifyTransfer', { ...route.params, challenge, createTimeTransfer });
  };

  return (
    <View style={styles.page}>
      <Topbar title={t('lucky_money_2024.lucky_money')} subTitle={t('transfer.title_confirm')} />
      <ScrollView contentContainerStyle={styles.rows}>
        <ConfirmItem
          title={t('transfer.rollout_account')}
          content={[identifyNumber || prepared.lblFromAcc, fromAccName].filter(Boolean).join(' - ')}
          subAmount={prepared.availableBalance}
        />
        <ConfirmItem
          title={t('transfer.benefit_account')}
          content={prepared.lblBenefitAcc}
          subContent={prepared.lblBenefitName}
        />
        {!!prepared.lblBenefitBankName && (
          <ConfirmItem title={t('transfer.benefit_bank')} content={prepared.lblBenefitBankName} />
        )}
        <ConfirmItem
          title={t('transfer.amount')}
          amount={prepared.lblAmount}
          contentStyle={styles.amount}
          subContent={amountInWord}
        />
        <ConfirmItem title={t('transfer.fee')} amount={prepared.fee} />
        <ConfirmItem title={t('lucky_money_2024.remark')} content={content} />
        <ConfirmItem title={t('transfer.time')} content={prepared.lblScheduleFromTime} />
      </ScrollView>
      <ConfirmButton text={t('lucky_money_2024.send_lucky_confirm')} loading={asking || busy} onPress={confirm} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  rows: { paddingHorizontal: scaled(16), paddingBottom: scaled(24) },
  amount: { fontSize: 20 },
});
