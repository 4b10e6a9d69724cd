import { useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { useScreenView } from '#/analytics/useScreenView';
import { RenameAccountModal } from '#/components/accounts/RenameAccountModal';
import { SourceAccountSheet } from '#/components/accounts/SourceAccountSheet';
import { Text } from '#/components/basics/Text';
import { ActionCarousel, type ActionItem } from '#/components/buttons/ActionCarousel';
import { amountText } from '#/components/fields/AmountLabel';
import { InfoRows } from '#/components/lists/InfoRows';
import { Loaded } from '#/components/messages/Loaded';
import { Page } from '#/components/pages/Page';
import { HALDEN_ERROR_HANDLE } from '#/core/api/failures';
import type { Failure } from '#/core/api/types';
import { askBank, useAsk } from '#/core/ask';
import { keptIn, useLoad } from '#/core/load';
import { pop, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { plural } from '#/core/utils/figures';
import { accountOperations } from '#/features/accounts/state/account';
import { useHeld } from '#/features/accounts/useHeld';
import { gotoHalden } from '#/features/investments/halden/entry';
import { showErrorMessagesByRes } from '#/features/investments/halden/messages';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { SettlementForm, type Wanted } from '../components/SettlementForm';
import { savingsOf } from '../pages';
import type { SavingsRoutes } from '../routes';
import { INSTALMENT_SAVING, PARTLY_WITHDRAWABLE } from '../rules';
import type { SavingAccount } from '../state/records';
import { saveOperations } from '../state/save';
import { tellSettlementAsked } from '../tracking';
import { useOwnAccounts } from '../useOwnAccounts';

/** The bank wants the customer to free the saving from the private-banking programme first. */
const IN_PROGRAMME = 'EB-016';

/** One saving, the same one for as long as the page is open, however the lists change meanwhile. */
export default function SavingAcountScreen({ route }: ScreenProps<SavingsRoutes['SavingAcountScreen']>) {
  const { element, page, receiptNoInString } = route.params;
  const placed = useSelector(() => savingsOf(page)[element]?.receiptNoInString);
  const [number, setNumber] = useState(receiptNoInString ?? placed);
  // Whoever names only a place may come before the list.
  if (!number && placed) setNumber(placed);
  const saving = useHeld(
    useSelector(({ save }) =>
      [...save.savingOnlineAccounts, ...save.savingLocalizeAccounts].find((one) => one.receiptNoInString === number),
    ),
  );
  return saving ? <Saving saving={saving} /> : <AbsentSaving />;
}

function AbsentSaving() {
  const listed = useLoad(() => saveOperations.getListSaveAcount());
  return (
    <Page ground title={t('account.title')}>
      <View style={styles.middle}>
        <Loaded from={keptIn([], listed)} failed={t('saving.not_loaded')}>
          {() => <Text style={styles.gone}>{t('saving.gone')}</Text>}
        </Loaded>
      </View>
    </Page>
  );
}

const UNITS = { M: 'saving.month', D: 'transfer.day' } as const;

const termOf = ({ term, termCode }: SavingAccount) => {
  const unit = !termCode || termCode.trim() === 'M' ? UNITS.M : termCode === 'D' ? UNITS.D : 'saving.year';
  return `${term ?? ''} ${plural(t(unit), term)}`.trim();
};

function Saving({ saving }: { saving: SavingAccount }) {
  const { category, currencyCode, currentCashValue, receiptNoInString, alias } = saving;
  const { interestRate } = saving;
  const [settling, setSettling] = useState(false);
  const [naming, setNaming] = useState(false);
  const { accounts, account, pick, load } = useOwnAccounts();
  const chooser = useRef<{ show: () => void }>(null);
  const [ask] = useAsk();
  const [askSettlement, preparing] = useAsk();
  useScreenView('FD_SCREENVIEW_PASSBOOK_INFO', 'passbook_info');

  const number = receiptNoInString.replaceAll('-', '');
  const money = (amount?: number) => amountText(amount, currencyCode);

  const rename = async (name: string) => {
    const { ok } = await ask(saveOperations.changeAliasName(number, name), { tellsTimeout: true });
    if (ok) void askBank(accountOperations.getListSaveAcount(), { tellsTimeout: true });
    return ok;
  };

  const settle = async ({ isPart, amount }: Wanted) => {
    if (!account) return Utils.toast(t('product.service_list.error_account'));
    const at = Date.now();
    const again = () =>
      saveOperations.createFinalization({
        fdAcc: number,
        category,
        bnfAcc: account.acctNo,
        isFullSettle: category === PARTLY_WITHDRAWABLE && !isPart,
        beneficiaryAmount: amount,
      });
    const answer = await askSettlement(again(), { repeatable: true });
    const benificiaryAccount = account.accountInString;
    tellSettlementAsked(saving, { account: benificiaryAccount, amount, at }, answer.ok ? undefined : answer.failure);
    if (!answer.ok) return explain(answer.failure);
    push('VerifyFinalization', {
      saving,
      settlement: answer.data,
      again,
      benificiaryAccount,
      settelementAmount: amount,
    });
  };
  /** These refusals lead on; every other one has been shown already. */
  const explain = (failure: Failure) => {
    if (!HALDEN_ERROR_HANDLE.includes(failure.code)) return;
    showErrorMessagesByRes(failure, () => {
      if (failure.code === IN_PROGRAMME)
        push('SavingManagement', { tabIndex: 1, selectedItems: [saving.receiptNo ?? number] });
      else gotoHalden();
    });
  };

  const show = (settles: boolean) => () => setSettling(settles);
  const actions: (ActionItem & { onPress: () => void })[] = [
    { title: t('account.card_payment.detail'), icon: 'account_chitiet', active: !settling, onPress: show(false) },
    {
      title: t('saving.finalize'),
      icon: 'account_tattoan',
      active: settling,
      onPress() {
        AppsflyerTracker.logGestureEvent('FD_PASSBOOK_INFO_TAP_BUTTON_SETTLEMENT', { screen_name: 'passbook_info' });
        setSettling(true);
      },
    },
    {
      title: t('account.card_payment.rename'),
      icon: 'account_doiten',
      onPress() {
        setSettling(false);
        setNaming(true);
      },
    },
  ];
  if (category === INSTALMENT_SAVING)
    actions.push({
      title: t('saving.deposit'),
      icon: 'account_guigop',
      onPress() {
        setSettling(false);
        push('DepositSaving', { currentAccount: saving });
      },
    });

  return (
    <Page ground title={t('account.title')}>
      <ScrollView keyboardShouldPersistTaps="handled" keyboardDismissMode="on-drag">
        <View style={styles.card}>
          <Text style={styles.name}>{alias}</Text>
          <Text style={styles.number}>{receiptNoInString}</Text>
          <Image source={Images.savePig} style={styles.pig} resizeMode="contain" />
          <Text style={styles.amount}>{money(currentCashValue)}</Text>
        </View>
        <View style={styles.actions}>
          <ActionCarousel data={actions} onAction={({ onPress }) => onPress()} loading={preparing} />
        </View>
        {settling ? (
          <SettlementForm
            amountSettlement={currentCashValue}
            currency={currencyCode}
            isShowPartSettle={category === PARTLY_WITHDRAWABLE}
            beneficiary={account ? [account.accountInString, account.alias].filter(Boolean).join(' - ') : ''}
            accounts={load}
            showModalAccount={() => chooser.current?.show()}
            continueAction={settle}
            busy={preparing || (load.loading && !account)}
          />
        ) : (
          <InfoRows
            infos={[
              { label: t('saving.current_cash'), content: money(currentCashValue) },
              { label: t('saving.original_balance'), content: money(saving.originalBalance) },
              { label: t('saving.opening_date'), content: saving.openingStringDate },
              { label: t('saving.settlement_date'), content: saving.settlementStringDate },
              { label: t('saving.interest_amount'), content: money(saving.interestAmount) },
              { label: t('saving.penalty_amount'), content: money(saving.penaltyAmount) },
              { label: t('saving.term'), content: termOf(saving) },
              {
                label: t('saving.interest_rate'),
                content:
                  interestRate === undefined ? '-' : `${(100 * interestRate).toFixed(2)} % / ${t('saving.year')}`,
              },
            ]}
          />
        )}
      </ScrollView>
      <SourceAccountSheet
        ref={chooser}
        data={accounts}
        defaultValue={account?.acctNo}
        onSelect={({ acctNo }) => pick(acctNo)}
      />
      <RenameAccountModal
        visible={naming}
        onClose={() => setNaming(false)}
        oldName={alias}
        takesDigits
        submitInput={rename}
        onRenamed={pop}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: scaled(24) },
  gone: { textAlign: 'center', color: Colors.quiet },
  card: { alignItems: 'center', gap: scaled(4), padding: scaled(16), backgroundColor: Colors.white },
  name: { fontSize: 20, fontWeight: 'bold', textAlign: 'center' },
  number: { fontSize: 16, textAlign: 'center' },
  pig: { width: scaled(96), height: scaled(80), marginVertical: scaled(4) },
  amount: { fontSize: 20, fontWeight: 'bold', color: Colors.brand },
  actions: { backgroundColor: Colors.white },
});
