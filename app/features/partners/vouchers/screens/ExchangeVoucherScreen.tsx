import { useState } from 'react';
import { View } from 'react-native';
import { SelectAccount } from '#/components/accounts/SelectAccount';
import { InfoRows } from '#/components/lists/InfoRows';
import { CancelConfirmPopup } from '#/components/messages/CancelConfirmPopup';
import { FormPage } from '#/components/pages/FormPage';
import { useAsk } from '#/core/ask';
import { pop } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { usePayingAccount } from '#/features/shared/usePayingAccount';
import { isExchangeOpen } from '../exchangeHours';
import type { VoucherRoutes } from '../routes';
import { evoucherOperations } from '../state';

/** Moves the money of a voucher into one of the customer's accounts. */
export default function ExchangeVoucherScreen({ route }: ScreenProps<VoucherRoutes['ExchangeVoucherScreen']>) {
  const { eventName, amount, expireTime, voucherName, fromGl } = route.params.voucherItem;
  const paying = usePayingAccount();
  const accounts = paying.accounts.filter(({ status }) => status === 'ACTV');
  const account = accounts.find(({ acctNo }) => acctNo === paying.account?.acctNo) ?? accounts[0];
  const [isAsking, setIsAsking] = useState(false);
  const [ask, busy] = useAsk();

  const goOn = () => {
    if (!isExchangeOpen(Date.now())) return Utils.toast(t('evoucher.exchange_closed'));
    if (account) setIsAsking(true);
    else Utils.toast(t('transfer.holder_account'));
  };
  const exchange = async () => {
    const body = { evoucherName: voucherName, amount, fromGl, creditAccount: account?.acctNo };
    const answer = await ask(evoucherOperations.transferEvocuherCashback(body));
    // However it ended, the lists below and the count on the home tell what is left.
    dispatch(evoucherOperations.getEvocuherCashback());
    if (answer.ok) {
      const isDone = Number((answer.data as { status?: unknown } | null)?.status) === 200;
      Utils.showToast(t(isDone ? 'evoucher.exchangeSuccess' : 'application.mess_timeout'));
    }
    pop();
  };

  return (
    <FormPage
      title="E-voucher"
      subTitle={t('evoucher.exchange')}
      button={t('evoucher.exchangeVoucher')}
      busy={busy}
      waiting={busy || (paying.loading && !accounts.length)}
      onRetry={paying.retry}
      onContinue={goOn}
      over={
        isAsking && (
          <CancelConfirmPopup
            title={t('evoucher.exchange')}
            content={t('evoucher.exchangeVoucherAlertContent')}
            showAlert={setIsAsking}
            onClickAccept={exchange}
          />
        )
      }
    >
      <SelectAccount
        title={t('evoucher.exchange_to')}
        data={accounts}
        accountSelected={account}
        changeFromAccount={paying.pickAccountNo}
      />
      <View>
        <InfoRows
          infos={[
            { label: t('evoucher.exchange_code'), content: eventName },
            { label: t('evoucher.exchange_amount'), content: `${Utils.getCurrencyFormat(amount)} VNĐ` },
            { label: t('evoucher.exchange_until'), content: Utils.getTimeFromStampNoBreakline(expireTime) },
          ]}
        />
      </View>
    </FormPage>
  );
}
