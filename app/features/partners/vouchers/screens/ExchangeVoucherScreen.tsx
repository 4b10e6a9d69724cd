import { useState } from 'react';
import { View } from 'react-native';
import { SelectAccount } from '#/components/accounts/SelectAccount';
import { amountText } from '#/components/fields/AmountLabel';
import { InfoRows } from '#/components/lists/InfoRows';
import { CancelConfirmPopup } from '#/components/messages/CancelConfirmPopup';
import { FormPage } from '#/components/pages/FormPage';
import { pop } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { bankNow } from '#/core/utils/bankNow';
import { usePayingAccount } from '#/features/bills/usePayingAccount';
import { useEnding } from '#/flows/verification/useEnding';
import { isExchangeOpen } from '../exchangeHours';
import type { VoucherRoutes } from '../routes';
import { evoucherOperations } from '../state';

/** Moves the money of a voucher into one of the customer's accounts. */
export default function ExchangeVoucherScreen({ route }: ScreenProps<VoucherRoutes['ExchangeVoucherScreen']>) {
  const { eventName, amount, expireTime, voucherName, fromGl } = route.params.voucherItem;
  const { accounts, account, pickAccountNo, load } = usePayingAccount({ onlyActive: true });
  const [isAsking, setIsAsking] = useState(false);
  const { complete, busy } = useEnding();

  const goOn = () => {
    if (!isExchangeOpen(bankNow())) return Utils.toast(t('evoucher.exchange_closed'));
    if (account) setIsAsking(true);
    else Utils.toast(t('transfer.holder_account'));
  };
  const exchange = () => {
    const body = { evoucherName: voucherName, amount, fromGl, creditAccount: account?.acctNo };
    return complete(
      { request: () => evoucherOperations.transferEvocuherCashback(body) },
      {
        words: { refused: t('evoucher.not_exchanged') },
        proof: ({ status, data }) => Number(data?.status ?? status) === 200,
        result: () => Utils.toast(t('evoucher.exchangeSuccess')),
        leave() {
          // However it ended, the lists below and the count on the home tell what is left.
          dispatch(evoucherOperations.getEvocuherCashback());
          pop();
        },
        open: {
          at: 'accounts',
          facts: [
            { label: t('evoucher.exchange_code'), value: eventName },
            { label: t('evoucher.exchange_amount'), value: amountText(amount) },
          ],
        },
      },
    );
  };

  return (
    <FormPage
      title="E-voucher"
      subTitle={t('evoucher.exchange')}
      button={t('evoucher.exchangeVoucher')}
      busy={busy}
      loads={[load]}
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
        changeFromAccount={pickAccountNo}
      />
      <View>
        <InfoRows
          infos={[
            { label: t('evoucher.exchange_code'), content: eventName },
            { label: t('evoucher.exchange_amount'), content: `${Utils.displayAmount(amount)} VNĐ` },
            { label: t('evoucher.exchange_until'), content: Utils.getTimeFromStampNoBreakline(expireTime) },
          ]}
        />
      </View>
    </FormPage>
  );
}
