import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useState } from 'react';
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { EventTracker } from '#/analytics/EventTracker';
import { AccountGroupCard } from '#/components/accounts/AccountGroupCard';
import { BondGroup } from '#/components/accounts/BondGroup';
import { Loader, LoadingMark } from '#/components/basics/Loading';
import { EmptyState } from '#/components/messages/EmptyState';
import { RetryNotice } from '#/components/messages/RetryNotice';
import { TopbarNew } from '#/components/pages/Topbar';
import { appOperations } from '#/core/application/state';
import { useAsk } from '#/core/ask';
import { reInitPrefixDeeplink } from '#/core/deepLinks/pending';
import type { PendingLink } from '#/core/deepLinks/tables';
import { usePendingLink } from '#/core/deepLinks/usePendingLink';
import { push } from '#/core/navigation';
import { dispatch, getState, useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { customerNumber } from '#/core/user/customerNumber';
import { Utils } from '#/core/utils';
import { fengshuiOperations } from '#/features/account-numbers/state/fengshui';
import { ownedTotalOf } from '#/features/investments/bonds/rules';
import { bondOperations } from '#/features/investments/bonds/state';
import { useLuckyNumbers } from '#/features/premium-numbers/useLuckyNumbers';
import { CDAccountListItem, totalOf, useCertificates } from '#/features/savings/certificates/holdings';
import { pageOfSaving } from '#/features/savings/pages';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { creditItem, inVnd, mayOpenLuckyNumber, savingRows } from '../holdings';
import { accountOperations } from '../state/account';
import type { PaymentAccount, SavingAccount } from '../state/records';
import { useHeld } from '../useHeld';

const QUIET = { tellsTimeout: true, anywhere: true };

/** Goes on with a link that ends at, or leads over, the customer's accounts. */
function followLink({ INDEX, deeplinkFlow }: PendingLink) {
  if (INDEX === 0) {
    if (mayOpenLuckyNumber(getState().account.accountPayment)) push('AccountPerfectNumber');
    else Utils.toast('Bạn đã mở đủ số lượng tài khoản theo quy định');
  } else if (deeplinkFlow === 'Quilla') push('QuillaCategoriesScreen');
  else {
    reInitPrefixDeeplink();
    push('StyleAccountsScreen');
  }
}

function tellView() {
  const view = 'SCREENVIEW_ACCOUNTS';
  if (AppsflyerTracker.currentScreenEventName !== view)
    AppsflyerTracker.logScreenViewEvent(view, { screen_name: 'accounts' });
}

const tellLuckyNumber = (status: 'SUCCESS' | 'FAIL') =>
  EventTracker.log('quilla_account_tap_gesture', {
    data: {
      status,
      object_type: 'BUTTON',
      object_name: t('quilla.quillaRegister'),
      object_id: 'id_StyleAccountsScreen',
    },
  });

const group = { currencyCode: 'VND', expand: true } as const;

/** Everything that the customer holds, a group for each kind. */
export default function AccountScreen() {
  const payment = useSelector(({ account }) => account.accountPayment);
  const loans = useSelector(({ account }) => account.accountCredit);
  const savings = useSelector(({ account }) => account.accountSave);
  const cards = useSelector(({ account }) => account.cardList);
  const [certificateData, loadCertificates] = useCertificates();
  const bonds = useHeld(useSelector(({ bondBalance }) => bondBalance.dataObject ?? undefined));
  /** Whether anything is missing; nobody knows before the first answers. */
  const [incomplete, setIncomplete] = useState<boolean>();
  const [hasEnded, setHasEnded] = useState(false);
  const [refreshing, setRefreshing] = useState(false);
  const [ask, loading] = useAsk();
  const [askBefore, awaitingAction] = useAsk();
  const [openLuckyNumbers, isChecking, numbersNotice] = useLuckyNumbers();

  const loadOwn = async () => {
    const answers = await Promise.all([
      ask(accountOperations.getAcountList(), { repeatable: true, anywhere: true }),
      ask(accountOperations.getListSaveAcount(), QUIET),
      ask(accountOperations.getListCardNew({ cifNo: customerNumber() }), QUIET),
    ]);
    setIncomplete(answers.some(({ ok }) => !ok));
    setHasEnded(answers.some((one) => !one.ok && one.failure.status === '401'));
  };
  const load = async () => {
    await Promise.all([
      loadCertificates(),
      loadOwn(),
      ask(bondOperations.getBondBalance(), QUIET),
      ask(fengshuiOperations.getAcountList(), QUIET),
    ]);
    // What is pressed next, most often.
    void import('./PaymentAccountScreen').catch(() => {});
  };
  const loadNow = useEffectEvent(load);
  usePendingLink(followLink);
  useFocusEffect(
    useCallback(() => {
      tellView();
      void loadNow();
    }, []),
  );

  /** When the bank has ended the session, this tab asks for the sign-in in its own place and then loads. */
  const retry = () => (hasEnded ? void dispatch(appOperations.logout()) : void load());
  const refresh = async () => {
    setRefreshing(true);
    await Promise.all([loadCertificates(), loadOwn()]);
    setRefreshing(false);
  };

  const openLuckyNumber = async () => {
    tellLuckyNumber((await openLuckyNumbers()) ? 'SUCCESS' : 'FAIL');
  };
  const manageVirtual = async () => {
    const asked = { repeatable: true, leadsOn: true };
    // The page's own list may be on its way still, or has not come.
    if (!getState().fengshui.listAcct.length && !(await askBefore(fengshuiOperations.getAcountList(), asked)).ok)
      return;
    const first = getState().fengshui.listAcct[0];
    if (!first) return Utils.toast(t('virtual_account.error_invalid_account'));
    const answer = await askBefore(fengshuiOperations.accountScreenGetVAByAcctNo({ acctNo: first.acctNo }), asked);
    if (answer.ok) push('ManagerVaScreen', { listVA: answer.data ?? [] });
  };

  const openAccount = ({ acctNo, indentifyNumber, acctName, alias }: PaymentAccount) =>
    push('PaymentAccountScreen', { accNo: acctNo, identifyNumber: indentifyNumber, acctName, alias });
  const openDeposit = (deposit: SavingAccount) => {
    const page = pageOfSaving(deposit);
    if (page) push('SavingAcountScreen', page);
  };

  const creditCards = cards.filter(({ cardType }) => cardType === 'C').map(creditItem);
  const deposits = savingRows(savings);
  // Each kind waits for those above it, so that nothing moves away under a finger.
  const restWaits = incomplete === undefined && !(payment.length && cards.length);
  return (
    <View style={styles.page}>
      <TopbarNew title={t('account.title')} leftIcon={null} rightIcon={null} />
      <ScrollView
        contentContainerStyle={styles.content}
        refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} tintColor={Colors.brand} />}
      >
        {incomplete && !loading && <RetryNotice text={t('account.not_loaded')} onRetry={retry} />}
        {incomplete === false && !payment.length && (
          <EmptyState
            text={t('account.none')}
            button={t('account.open_first')}
            onPress={() => push('OpenAccountSelect')}
          />
        )}
        {payment.length > 0 && (
          <AccountGroupCard
            {...group}
            iconName="icon-menu-account"
            title={t('account.title_payment_account')}
            amount={inVnd(payment, 'availableBalance')}
            data={payment.map((account) => ({
              title: account.alias,
              content: account.accountInString,
              amount: account.availableBalance,
              currencyCode: account.currencyCode,
              identifyNumber: account.indentifyNumber,
              vaType: account.vaType,
            }))}
            onItemPress={(index) => openAccount(payment[index]!)}
            onItemVaPress={(index) => push('ManagerVaAccountScreen', { account: payment[index]! })}
            backgroundColor={Colors.ground}
            activeAccountBT
            onOpenAccountBTPress={openLuckyNumber}
            activeOpenVirtualAccount
            isManagerVa
            managerVaPress={manageVirtual}
          />
        )}
        {restWaits ? (
          <LoadingMark style={payment.length ? styles.more : styles.waiting} />
        ) : (
          <>
            {creditCards.length > 0 && (
              <AccountGroupCard
                {...group}
                iconName="icon-dv-the"
                title={t('account.title_credit')}
                amount={Math.max(...creditCards.map(({ availableBalance }) => Number(availableBalance)))}
                data={creditCards}
                onItemPress={(index) => {
                  AppsflyerTracker.logGestureEvent('CREDIT_PAYMENT_ACCOUNTS_TAP_BUTTON_CREDIT_CARD', {
                    screen_name: 'accounts',
                  });
                  push('CreditAcountScreen', { creditItem: creditCards[index]! });
                }}
              />
            )}
            {loans.length > 0 && (
              <AccountGroupCard
                {...group}
                iconName="account_khoanvay"
                title={t('account.title_rent')}
                amount={inVnd(loans, 'osPrincipal')}
                data={loans.map(({ alias, accountInString, osPrincipal, currencyCode }) => ({
                  title: alias,
                  content: accountInString,
                  amount: osPrincipal,
                  currencyCode,
                }))}
                onItemPress={(index) => push('LoanAcountScreen', { index })}
              />
            )}
            {deposits.length > 0 && (
              <AccountGroupCard
                {...group}
                iconName="icon-tietkiem"
                title={t('account.title_saving')}
                amount={inVnd(savings, 'currentCashValue')}
                data={deposits}
                onItemPress={(index) => openDeposit(deposits[index]!.deposit)}
              />
            )}
            {!!bonds?.length && <BondGroup bonds={bonds} total={ownedTotalOf(bonds)} />}
            <CDAccountListItem data={certificateData} total={totalOf(certificateData)} showCountPending />
          </>
        )}
      </ScrollView>
      {numbersNotice}
      <Loader modalVisible={awaitingAction || isChecking} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.ground },
  content: { padding: scaled(12), gap: scaled(12), paddingBottom: scaled(32) },
  more: { paddingVertical: scaled(24), alignItems: 'center' },
  waiting: { paddingVertical: scaled(120), alignItems: 'center' },
});
