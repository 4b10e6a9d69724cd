import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SelectAccount } from '#/components/accounts/SelectAccount';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { Radio } from '#/components/fields/Radio';
import { Topbar } from '#/components/pages/Topbar';
import { popToPop, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { accountText } from '#/core/utils/figures';
import { accountOperations } from '#/features/accounts/state/account';
import { useEnding } from '#/features/auth/verification/useEnding';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { isDebitable, reloadCards, repaymentOf } from '../card';
import type { CardsRoutes } from '../routes';

const CHOICES = [
  ['MINPAYMENT', 'view_account_card.min_balance'],
  ['FULLPAYMENT', 'view_account_card.full_balance'],
] as const;

/** How much of a credit card's debt is taken from which account, every month by itself. */
export default function AutoDeduction({ route }: ScreenProps<CardsRoutes['AutoDeduction']>) {
  const { contractNumber, payment: before, rbsNumber } = route.params.creditItem;
  const accounts = useSelector(({ transfer }) => transfer.rolloutAcc).filter(isDebitable);
  const [payment, setPayment] = useState(repaymentOf(before));
  const [picked, setPicked] = useState(rbsNumber);
  const { complete, busy } = useEnding();
  const account = accounts.find(({ acctNo }) => acctNo === picked) ?? accounts[0];
  const isChanged = payment !== repaymentOf(before) || account?.acctNo !== rbsNumber;

  const save = () =>
    complete(
      { request: () => accountOperations.changeCardRbs({ contractNumber, rbsNumber: account?.acctNo, payment }) },
      {
        words: { refused: t('view_account_card.update_false') },
        result: () =>
          push('SuccessMess', {
            paramsMessage: t('view_account_card.update_success'),
            facts: [
              {
                label: t('view_account_card.auto_deduction'),
                value: t(CHOICES.find(([code]) => code === payment)![1]),
              },
              { label: t('view_account_card.account_auto_deduction'), value: accountText(account?.acctNo) },
            ],
          }),
        changed: reloadCards,
        open: { message: t('cards.outcome_unknown') },
        leave() {
          popToPop();
          push('CreditScreen');
        },
      },
    );
  return (
    <View style={styles.page}>
      <Topbar title={t('view_account_card.auto_deduction')} />
      <ScrollView contentContainerStyle={styles.content}>
        <Text style={styles.note}>{t('view_account_card.auto_deduction_note')}</Text>
        <View accessibilityRole="radiogroup" style={styles.block}>
          {CHOICES.map(([code, label], index) => (
            <Radio
              key={code}
              text={t(label)}
              textSize={15}
              checked={code === payment}
              onPress={() => setPayment(code)}
              style={[styles.option, index > 0 && styles.line]}
            />
          ))}
        </View>
        <View style={styles.account}>
          <SelectAccount
            data={accounts}
            accountSelected={account}
            title={t('view_account_card.account_auto_deduction')}
            changeFromAccount={setPicked}
          />
        </View>
      </ScrollView>
      <ConfirmButton
        text={t('application.title_confirm')}
        disabled={!payment || !account || !isChanged}
        loading={busy}
        onPress={save}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.mainBg },
  content: { gap: scaled(12), padding: scaled(12) },
  note: { paddingHorizontal: scaled(4), fontSize: 14, lineHeight: scaled(19), color: Colors.gray400 },
  block: { paddingHorizontal: scaled(16), borderRadius: scaled(12), backgroundColor: Colors.white },
  option: { minHeight: 52 },
  line: { borderTopWidth: 1, borderTopColor: Colors.line },
  account: { borderRadius: scaled(12), overflow: 'hidden' },
});
