/*
 * Lists the prepared gift for a last check and, on confirmation, asks for a challenge with the
 * prepared transaction's token. An answered refusal goes to noChallenge, a trusted challenge goes
 * straight to send, and any other challenge opens the verification screen in place of this one.
 * Both send and noChallenge come from useGiftEnding, which was given the same order.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { ConfirmItem } from '#/components/lists/ConfirmItem';
import { Page } from '#/components/pages/Page';
import { useAsk } from '#/core/ask';
import { replace } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { accountText } from '#/core/utils/figures';
import { transferOperations } from '#/features/transfers/state/transfer';
import { scaled } from '#/themes/scale';
import type { GiftOrder } from '../card';
import { useGiftEnding } from '../useGiftEnding';

/** The gift in plain figures, and the customer's word for it. */
export default function LuckyMoneyConfirm({ route }: ScreenProps<GiftOrder>) {
  const { prepared, fromAccName, identifyNumber, amountInWord, content } = route.params;
  // Covers the request for the challenge, while busy covers the ending; the button shows loading
  // while either is true.
  const [ask, asking] = useAsk();
  const { send, noChallenge, busy } = useGiftEnding(route.params);

  const confirm = async () => {
    const { tokenTransaction } = prepared;
    const again = { tellsRefusal: true, repeatable: true };
    // Awaited before anything else happens, because the answer decides which of the ways out is
    // taken.
    const answer = await ask(transferOperations.sendOtpOnly({ tokenTransaction }), again);
    // A failure that carries an answer is passed on to noChallenge. Without an answer the handler
    // just ends, and the customer stays here with the order unchanged.
    if (!answer.ok) return answer.failure.answered ? noChallenge(answer.failure) : undefined;
    // An answer without data becomes an empty object, so isTrust reads as undefined and the flow
    // goes on to verification instead of throwing.
    const challenge = answer.data ?? {};
    // The challenge itself is given to send where the verification screen would give a proof.
    if (challenge.isTrust) return send(challenge);
    // Takes this screen out of the stack, so going back from verification does not land on it. The
    // order travels on in the params with the challenge added, and the next screen parts the two
    // again.
    replace('LuckyMoney2024VerifyTransfer', { ...route.params, challenge });
  };

  // An empty or null identifyNumber falls back to the account number, and the filter drops a
  // missing name. With both parts the row reads "number - name"; with one, no dash is left
  // hanging.
  return (
    <Page title={t('lucky_money_2024.lucky_money')} subTitle={t('transfer.title_confirm')}>
      <ScrollView contentContainerStyle={styles.rows}>
        <ConfirmItem
          title={t('transfer.rollout_account')}
          content={[identifyNumber || accountText(prepared.lblFromAcc), fromAccName].filter(Boolean).join(' - ')}
          subAmount={prepared.availableBalance}
        />
        <ConfirmItem
          title={t('transfer.benefit_account')}
          content={accountText(prepared.lblBenefitAcc)}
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
    </Page>
  );
}

const styles = StyleSheet.create({
  rows: { paddingHorizontal: scaled(16), paddingBottom: scaled(24) },
  amount: { fontSize: 20 },
});
