import { useMemo, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { SelectAccountSms } from '#/components/accounts/SelectAccountSms';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { FormPage } from '#/components/pages/FormPage';
import { ModalSelect } from '#/components/pickers/ModalSelect';
import { push } from '#/core/navigation';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import type { PaymentAccount } from '#/features/accounts/state/records';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled, window } from '#/themes/scale';
import { phonesFault } from '../phones';
import { phoneRecords } from '../update';
import { PhoneFields } from './PhoneFields';
import { SmsFeeTable } from './SmsFeeTable';
import { StepHead } from './StepHead';

/** Whose changes are told, and to whom. */
export function RegisterForm({ accounts }: { accounts: readonly PaymentAccount[] }) {
  const mobile = useSelector(({ user }) => user.mobile);
  const fees = useSelector(({ smsOperations }) => smsOperations.fees?.fees ?? []);
  const [typed, setTyped] = useState<string[]>();
  const [chosen, setChosen] = useState<PaymentAccount[]>([]);
  const [showsFees, setShowsFees] = useState(false);
  const phones = typed ?? [mobile, '', ''];

  const goOn = () => {
    const fault = phonesFault(phones);
    if (fault) return Utils.alert('', t(fault));
    push('RegisterAccountSmsStep2', {
      feeAccount: chosen[0]!.acctNo,
      arPhone: phoneRecords(phones.filter(Boolean)),
      accountData: chosen,
    });
  };
  return (
    <FormPage
      title={t('sms_service.register_acc_balance')}
      subTitle={t('sms_service.choose_acc_phone')}
      busy={false}
      disabled={!chosen.length || !phones[0]}
      onContinue={goOn}
      over={
        <ModalSelect
          visible={showsFees}
          handleModal={setShowsFees}
          title={t('sms_service.fee_schedule')}
          maxHeight={window.height - 188}
        >
          <SmsFeeTable data={fees} />
        </ModalSelect>
      }
    >
      <StepHead text={t('sms_service.step1_2')} step={1} />
      <SelectAccountSms
        data={useMemo(() => accounts, [accounts.map(({ acctNo }) => acctNo).join()])}
        title={t('sms_service.acct_registration')}
        onSelectRolloutAccountNo={(all) => setChosen(all.filter(({ isCheck }) => isCheck))}
      />
      <PhoneFields phones={phones} onChange={setTyped} rule={t('sms_service.infor_phone_number')} />
      <Touchable onPress={() => setShowsFees(true)} style={styles.link}>
        <Image source={Images.icnDetailFee} style={styles.icon} resizeMode="contain" />
        <Text style={styles.linkText}>{t('sms_service.view_fee')}</Text>
      </Touchable>
      <Text style={styles.note}>{t('sms_service.sms_service_deadline')}</Text>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: scaled(8), minHeight: 48, paddingHorizontal: scaled(16) },
  icon: { width: 20, height: 20 },
  linkText: { fontWeight: '600', color: Colors.brand },
  note: { paddingHorizontal: scaled(16), fontSize: 14, lineHeight: 20, color: Colors.faint },
});
