/*
 * Shows what a sale today is expected to bring and lets the customer pick the receiving account.
 * Continue does not send anything yet: it opens a question, and agreeing to that asks for a real
 * offer, which goes to CDConfirmEarly. The figures here come from the estimate inside the deal,
 * those on the next screen from the offer.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MarkedText } from '#/components/basics/MarkedText';
import { Text } from '#/components/basics/Text';
import { FormRow } from '#/components/fields/FormRow';
import { MessageBox } from '#/components/messages/MessageBox';
import { FormPage } from '#/components/pages/FormPage';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { customerNumber } from '#/core/user/customerNumber';
import { scaled } from '#/themes/scale';
import { useAnswers } from '../answers';
import { CDInfoRow } from '../components/facts';
import { AccountField } from '../components/fields';
import { accountFilter, certificatesOfDepositOperations as operations } from '../operations';
import type { CDEarlyTransferParams } from '../routes';
import { useAccounts } from '../useAccounts';
import { day, gain, money, perYear } from '../words';

/** What a certificate would bring today, and the account that the money goes to. */
export default function CDEarlyTransfer({ route }: ScreenProps<CDEarlyTransferParams>) {
  const { data: deal } = route.params;
  const { investmentValue, realValue, bankAccount } = deal;
  // Only the first estimate is used. A missing or empty prePayTemp makes today undefined, and the
  // rows then pass undefined to their formatters.
  const today = deal.prePayTemp?.[0];
  const expected = today?.expectedNetAmountReceived;
  // The holding's own account is passed as the wished one. The flags have different uses below:
  // isWithout replaces the field with a sentence, isMissing turns on the retry.
  const { accounts, account, pick, load, loading, isWithout, isMissing } = useAccounts(accountFilter(['CA']), {
    wished: bankAccount,
  });
  const [asking, setAsking] = useState(false);
  const [answerTo, preparing] = useAnswers();

  // The question closes first, whatever the answer brings. The account check repeats what the
  // disabled button ensures and lets TypeScript treat account as present.
  const goOn = async () => {
    setAsking(false);
    if (!account) return;
    const { seacctId, caSymbol, productId } = deal;
    // Two accounts go along: bankAccount is the one picked here, bankAcctCounterParty the one the
    // holding already has. They are equal if the customer keeps the holding's account and differ
    // after another is picked.
    const offer = await answerTo(
      operations.prePayment({
        cifNo: customerNumber(),
        seAcctId: seacctId,
        bankAccount: account.acctNo,
        bankAcctCounterParty: bankAccount,
        caSymbol,
        productId,
      }),
      'back',
    );
    // Reached only with a truthy offer. The whole deal travels as detail because CDConfirmEarly
    // needs its investmentValue, purchaseDate and seacctId.
    if (offer) push('CDConfirmEarly', { data: offer, accountSelected: account, detail: deal });
  };

  // The b tags are there for MarkedText, which draws the question. The three parts are joined by
  // single spaces, so none of them needs a space at its end.
  const question = [
    `${t('certificatesOfDeposit.earlyTransfer1')} <b>${money(expected)}</b>`,
    `(${t('certificatesOfDeposit.earlyTransfer2', { amount: money(realValue) })}).`,
    t('certificatesOfDeposit.earlyTransfer3'),
  ].join(' ');
  // The holding's own account comes first.
  const inOrder = [...accounts].sort((a, b) => Number(b.acctNo === bankAccount) - Number(a.acctNo === bankAccount));
  // The list above is sorted as a copy, because sort changes an array in place and accounts
  // belongs to the hook. With accounts A, B, C and B as the holding's, the result is B, A, C: the
  // others compare as 0 and keep their order. The page waits only while no account is known, so
  // loading again does not hide a choice.
  return (
    <FormPage
      title={t('certificatesOfDeposit.title')}
      subTitle={t('certificatesOfDeposit.early_resale')}
      busy={preparing}
      waiting={loading && !account}
      disabled={!account}
      onRetry={isMissing ? load : undefined}
      onContinue={() => setAsking(true)}
      over={
        <MessageBox
          visible={asking}
          title={t('certificatesOfDeposit.note_2')}
          buttons={[
            { text: t('certificatesOfDeposit.continue'), onPress: goOn },
            { text: t('certificatesOfDeposit.close'), look: 'plain', onPress: () => setAsking(false) },
          ]}
        >
          <MarkedText style={styles.question}>{question}</MarkedText>
        </MessageBox>
      }
    >
      <View style={styles.info}>
        <Text style={styles.heading}>{t('certificatesOfDeposit.viewItem.info_resale')}</Text>
        <CDInfoRow title={t('certificatesOfDeposit.viewItem.payVal')} content={money(investmentValue)} />
        <CDInfoRow
          title={t('certificatesOfDeposit.interestRate')}
          content={perYear(today?.expectedInterestRate)}
          tip="interestRateEarlySell"
        />
        <CDInfoRow
          title={t('certificatesOfDeposit.profit')}
          content={money(gain(expected, investmentValue))}
          tip="expectedProfit"
        />
        <CDInfoRow title={t('certificatesOfDeposit.amountExpectedProfit')} content={money(expected)} />
        <CDInfoRow title={t('certificatesOfDeposit.date_of_receipt')} content={day(today?.issueDate)} />
      </View>
      {isWithout ? (
        <FormRow title={t('certificatesOfDeposit.receiving_account')} bottomline>
          <Text>{t('certificatesOfDeposit.no_account_pay')}</Text>
        </FormRow>
      ) : (
        <AccountField
          title="certificatesOfDeposit.receiving_account"
          accounts={inOrder}
          account={account}
          onPick={pick}
        />
      )}
    </FormPage>
  );
}

const styles = StyleSheet.create({
  info: { paddingHorizontal: scaled(16), paddingVertical: scaled(12) },
  heading: { marginBottom: scaled(4), fontSize: 16, fontWeight: 'bold' },
  question: { textAlign: 'center', lineHeight: 22 },
});
