import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { RenameAccountModal } from '#/components/accounts/RenameAccountModal';
import { virtualAccountsUnavailable } from '#/components/accounts/virtualAccountsUnavailable';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { Loaded } from '#/components/messages/Loaded';
import { useAsk } from '#/core/ask';
import { useCommand } from '#/core/hold';
import { useLookup } from '#/core/load';
import { pop, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch, useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { group } from '#/core/utils/amounts';
import { bankNow } from '#/core/utils/bankNow';
import { productOperations } from '#/features/bills/state/product';
import { saveOperations } from '#/features/savings/state/save';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { AbsentAccount } from '../components/AbsentAccount';
import { type AccountAction, AccountPage } from '../components/AccountPage';
import { money } from '../money';
import { historyBegins } from '../monthlyTotals';
import type { AccountsRoutes } from '../routes';
import { accountOperations } from '../state/account';
import type { PaymentAccount } from '../state/records';
import { useHeld } from '../useHeld';

type Params = AccountsRoutes['PaymentAccountScreen'];

const { setDefaultAccountNumber: startPaymentsFrom } = productOperations;

const latest = (acctNo: string) => () =>
  accountOperations.historyByAccount({
    acctNo,
    fromDate: Utils.toStringDate(historyBegins()),
    toDate: Utils.toStringDate(bankNow()),
    toAmount: '999999999999',
  });

export default function PaymentAccountScreen({ route }: ScreenProps<Params>) {
  const { accNo, identifyNumber } = route.params;
  const account = useHeld(useSelector((state) => state.account.accountPayment.find(({ acctNo }) => acctNo === accNo)));
  if (account?.acctNo !== accNo) return <AbsentAccount title={t('account.title_detail')} />;
  return <Account key={accNo} account={account} identifyNumber={identifyNumber} />;
}

type Props = { account: PaymentAccount; identifyNumber?: string | null };

function Account({ account, identifyNumber }: Props) {
  const { acctNo, currencyCode } = account;
  const owed = useLookup(account, () => accountOperations.getCaSaDetail(acctNo));
  const debts = owed.data;
  const [naming, setNaming] = useState(false);
  const [newName, setNewName] = useState('');
  const [ask] = useAsk();
  const [command] = useCommand();
  useEffect(() => () => void dispatch(startPaymentsFrom('')), []);

  const rename = async (name: string) => {
    setNewName(name);
    const { ok } = await command(saveOperations.changeAliasName(acctNo, name), { tellsTimeout: true });
    if (ok) dispatch(accountOperations.getAcountList());
    else setNewName('');
    return ok;
  };
  /** Bills, top-ups and savings are paid from current accounts in dong alone. */
  const mayPay = account.acctType === 'CA' && currencyCode === 'VND';
  const payWith = (open: () => void) => () => {
    if (mayPay) {
      dispatch(startPaymentsFrom(acctNo));
      return open();
    }
    Utils.showActionAlert({
      message: t('account.card_payment.other_payer'),
      actionTex1: t('action.action_continue'),
      action1: open,
      actionTex2: t('action.action_back'),
    });
  };
  const actions: AccountAction[] = [
    {
      title: t('account.card_payment.trans'),
      icon: 'account_chuyenkhoan',
      onPress: () => push('TransferScreen', { acctNo }),
    },
    {
      title: t('account.card_payment.billing'),
      icon: 'account_thanhtoan',
      onPress: payWith(() => push('BillPaymentV2Screen')),
    },
    {
      title: t('manager_va.title_menu'),
      icon: 'setting_change_account',
      onPress: () =>
        push('ManagerVaMenu', {
          account: {
            title: account.alias,
            content: account.accountInString,
            amount: account.availableBalance,
            currencyCode,
            accountDetail: account,
          },
        }),
    },
    {
      title: t('main.qrcode'),
      icon: 'home_qr',
      onPress: () => push('GenerateQRSuccess', { data: { rolloutAccountNo: acctNo } }),
    },
    {
      title: t('account.card_payment.init_saving'),
      icon: 'account_tietkiem',
      onPress: payWith(() => push('SaveScreen')),
    },
    {
      title: t('account.card_payment.recharge'),
      icon: 'account_naptien',
      onPress: payWith(() => push('RechargeScreenV2')),
    },
    { title: t('account.card_payment.rename'), icon: 'account_doiten', onPress: () => setNaming(true) },
  ];

  const { ledgerBalance } = account;
  const infos = [
    { label: t('account.card_payment.available_balance'), content: money(account.availableBalance, currencyCode) },
    {
      label: t('account.card_payment.ledger_balance'),
      content:
        ledgerBalance < 0 ? `(${group(-ledgerBalance)})\u00a0${currencyCode}` : money(ledgerBalance, currencyCode),
    },
    {
      label: t('account.card_payment.accured_interest'),
      content: money(account.accuredInterest, currencyCode),
    },
    { label: t('account.card_payment.overdraft_limit'), content: money(account.overdraftLimit, currencyCode) },
    { label: t('account.card_payment.lai_thau_chi'), content: money(debts?.laiThauChi, currencyCode) },
    { label: t('account.card_payment.du_no_goc'), content: money(debts?.duNoGoc, currencyCode) },
    { label: t('account.card_payment.lai_phat_thau_chi'), content: money(debts?.laiPhatThauChi, currencyCode) },
    { label: t('account.card_payment.tong_tien_thanh_toan'), content: money(debts?.tongTienThanhToan, currencyCode) },
  ];
  const mayHaveVirtual =
    currencyCode === 'VND' && account.acctType === 'CA' && account.status === 'ACTV' && !identifyNumber;
  return (
    <>
      <AccountPage
        title={t('account.title_detail')}
        acctNo={acctNo}
        name={newName || account.alias}
        number={account.accountInString}
        amount={group(account.availableBalance)}
        currency={currencyCode}
        infos={infos}
        actions={actions}
        latest={latest(acctNo)}
        charted
        timed
        onRefresh={() => ask(accountOperations.getAcountList(), { tellsTimeout: true })}
      >
        {owed.failure && <Loaded from={owed} />}
        {mayHaveVirtual && (
          <Touchable onPress={virtualAccountsUnavailable} style={styles.virtual}>
            <Icon name="virtual_account_add" size={24} color={Colors.brand} />
            <Text style={styles.virtualText}>{t('virtual_account.open_virtual_account')}</Text>
          </Touchable>
        )}
      </AccountPage>
      <RenameAccountModal
        visible={naming}
        onClose={() => setNaming(false)}
        submitInput={rename}
        onRenamed={() => {
          pop();
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  virtual: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaled(10),
    minHeight: 52,
    margin: scaled(16),
    borderRadius: Corners.round,
    borderWidth: 1,
    borderColor: Colors.brand,
    backgroundColor: Colors.white,
  },
  virtualText: { fontSize: 16, fontWeight: '600', color: Colors.brand },
});
