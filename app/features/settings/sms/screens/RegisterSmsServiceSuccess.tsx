import { StyleSheet } from 'react-native';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { ResultMessage } from '#/components/results/ResultFrame';
import { Success } from '#/components/results/Success';
import { pop, popToPop } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { type TextKey, t } from '#/core/translator';
import { accountText } from '#/core/utils/figures';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Numbered } from '../components/Numbered';
import type { SmsFlow, SmsRoutes } from '../routes';

type Words = { text?: TextKey; accounts: TextKey; phones: TextKey };
const REGISTERED = { accounts: 'sms_service.acct_registration', phones: 'sms_service.phone_registration' } as const;
const WORDS: Record<SmsFlow, Words> = {
  register: { text: 'sms_service.sms_check_info_register', ...REGISTERED },
  update: { text: 'sms_service.sms_update_success', ...REGISTERED },
  cancel: { accounts: 'sms_service.sms_acct_cancel_register', phones: 'sms_service.sms_phones_cancle' },
};

export default function RegisterSmsServiceSuccess({ route }: ScreenProps<SmsRoutes['RegisterSmsServiceSuccess']>) {
  const { flowSms, msg, textBtn, dataSms } = route.params;
  const { text, accounts, phones } = WORDS[flowSms];
  return (
    <Success
      route={route}
      disableLeftIcon
      showButton={false}
      message={msg}
      buttonComfirm={<ConfirmButton text={textBtn} onPress={flowSms === 'cancel' ? popToPop : pop} />}
    >
      {!!text && <ResultMessage>{t(text)}</ResultMessage>}
      <Numbered
        title={t(accounts)}
        label={t('sms_service.acctNo')}
        style={styles.rows}
        values={dataSms.accountNumberInfos.map(({ accountNumber }) => accountText(accountNumber))}
      />
      <Numbered
        title={t(phones)}
        label={t('sms_service.phone_number')}
        style={styles.rows}
        values={dataSms.phones.map(({ phoneNo }) => phoneNo)}
      />
    </Success>
  );
}

const styles = StyleSheet.create({
  rows: { marginHorizontal: scaled(24), paddingHorizontal: 0, backgroundColor: Colors.transparent },
});
