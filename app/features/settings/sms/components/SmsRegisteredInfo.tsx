import { ScrollView, View } from 'react-native';
import { SelectAccountUpdateSms } from '#/components/accounts/SelectAccountSms';
import { Switch } from '#/components/fields/Switch';
import { InfoRows } from '#/components/lists/InfoRows';
import { Page } from '#/components/pages/Page';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { accountText } from '#/core/utils/figures';
import type { PaymentAccount } from '#/features/accounts/state/records';
import { systemAlert } from '#/platform/systemAlert';
import { ButtonPair } from '../../components/SecondaryButton';
import { aMonth, fromAmount, kindText } from '../facts';
import type { SmsPackageInfo } from '../state';
import { accountRecords, expiry, feeFor, phoneRecords } from '../update';
import { useSmsChange } from '../useSmsChange';
import { Numbered } from './Numbered';

type Props = { account: PaymentAccount[]; inforSmsComplete: SmsPackageInfo };

/** What the customer has registered, and the ways to change or end it. */
export function SmsRegisteredInfo({ account, inforSmsComplete: info }: Props) {
  const [start, busy] = useSmsChange();
  const { data } = info;
  const phones = info.phones ?? [];
  const accounts = info.accountNumbers ?? [];
  const totalFee = feeFor(phones.length, info);

  const cancel = () =>
    start({
      flowSms: 'cancel',
      textBtn: t('ttr.complete'),
      msg: t('sms_service.sms_cancel_success'),
      dataSms: {
        action: 'CANCEL',
        minAmount: data?.minAmount,
        autoRenew: data?.autoRenew,
        feeAccount: data?.feeAccount,
        transType: data?.transType,
        feeInfo: { totalFee: totalFee || 0, serviceCode: info.feeInfo?.serviceCode },
        phones: phoneRecords(phones),
        accountNumberInfos: accountRecords(accounts),
      },
    });
  const askFirst = () =>
    systemAlert('', t('sms_service.sms_content_cancel'), [
      { text: t('action.action_back') },
      { text: t('ttr.cancel'), onPress: () => void cancel() },
    ]);

  return (
    <Page title={t('sms_service.sms_balance_title')}>
      <ScrollView>
        {!!accounts.length && (
          <SelectAccountUpdateSms
            isView
            data={account}
            listFilterSelect1={accounts}
            title={t('sms_service.acct_registration')}
          />
        )}
        <Numbered title={t('sms_service.phone_number')} label={t('sms_service.phone_number')} values={phones} />
        <InfoRows
          infos={[
            { label: t('sms_service.sms_fee_vat'), content: aMonth(totalFee) },
            { label: t('sms_service.account_pay_fee'), content: accountText(data?.feeAccount) },
            { label: t('sms_service.sms_transType'), content: kindText(data?.transType) },
            { label: t('sms_service.sms_min_amount_receive'), content: fromAmount(data?.minAmount) },
            { label: t('sms_service.sms_number_month'), content: String(data?.smsRemain ?? '') },
            { label: t('sms_service.expired_date'), content: expiry(info) },
            {
              label: t('sms_service.auto_reviewal'),
              content: (
                <View pointerEvents="none">
                  <Switch
                    isOn={Number(data?.autoRenew) === 1}
                    onToggle={() => {}}
                    accessibilityLabel={t('sms_service.auto_reviewal')}
                  />
                </View>
              ),
            },
          ]}
        />
      </ScrollView>
      <ButtonPair
        lesser={{ text: t('sms_service.cancel_register'), loading: busy, onPress: askFirst }}
        main={{
          text: t('action.action_edit'),
          disabled: busy,
          onPress: () => push('UpdateSmsPackage', { account, inforSmsComplete: info }),
        }}
      />
    </Page>
  );
}
