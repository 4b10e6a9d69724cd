import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { PdfView } from '#/components/documents/PdfView';
import { amountText } from '#/components/fields/AmountLabel';
import { FormRow } from '#/components/fields/FormRow';
import { Radio } from '#/components/fields/Radio';
import { Switch } from '#/components/fields/Switch';
import { TermsConditionRow } from '#/components/fields/TermsRow';
import { FormPage } from '#/components/pages/FormPage';
import { ModalSelect } from '#/components/pickers/ModalSelect';
import { SmsUrl } from '#/core/constants';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch, useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { accountText } from '#/core/utils/figures';
import { Colors } from '#/themes/colors';
import { scaled, window } from '#/themes/scale';
import { StepHead } from '../components/StepHead';
import { fromAmount, KINDS_OFFERED, kindText } from '../facts';
import type { SmsRoutes } from '../routes';
import { type SmsTransType, smsOperations } from '../state';
import { accountRecords } from '../update';

type Choice<Value> = { value: Value; text: string; disabled?: boolean };
type ChoicesProps<Value> = {
  title: string;
  hint: string;
  choices: readonly Choice<Value>[];
  chosen?: Value;
  onChoose: (value: Value) => void;
};

const Choices = <Value extends string | number>({ title, hint, choices, ...props }: ChoicesProps<Value>) => (
  <FormRow title={title} bottomline>
    <Text style={styles.hint}>{hint}</Text>
    <View accessibilityRole="radiogroup">
      {choices.map(({ value, text, disabled }) => (
        <Radio
          key={value}
          text={text}
          checked={value === props.chosen}
          disable={disabled}
          textStyle={disabled && styles.hint}
          onPress={() => props.onChoose(value)}
          style={styles.choice}
        />
      ))}
    </View>
  </FormRow>
);

/** What is told, from which amount on, and what it costs. */
export default function RegisterAccountSmsStep2({ route }: ScreenProps<SmsRoutes['RegisterAccountSmsStep2']>) {
  const { feeAccount, arPhone, accountData } = route.params;
  const fees = useSelector(({ smsOperations: sms }) => sms.fees?.fees ?? []);
  const amounts = [...new Set(fees.map(({ minAmount }) => minAmount))];
  const [transType, setTransType] = useState<SmsTransType>('A');
  const [minAmount = amounts[0], setMinAmount] = useState<number>();
  const [isRenewed, setIsRenewed] = useState(false);
  const [hasAgreed, setHasAgreed] = useState(false);
  const [showsTerms, setShowsTerms] = useState(false);

  const packageAt = (amount?: number) => fees.find((one) => one.transType === transType && one.minAmount === amount);
  const chosen = packageAt(minAmount);
  const totalFee = arPhone.length * (chosen?.totalFee ?? Number.NaN);

  const goOn = () => {
    if (!chosen) return;
    dispatch(smsOperations.resetSmsRegister());
    push('ConfirmSmsPackage', {
      bodyRequest: {
        action: 'INSERT',
        minAmount,
        autoRenew: isRenewed ? 1 : 0,
        feeAccount,
        transType,
        feeInfo: { totalFee, serviceCode: chosen.pkgName },
        phones: arPhone,
        accountNumberInfos: accountRecords(accountData.map(({ acctNo }) => acctNo)),
      },
    });
  };
  return (
    <FormPage
      title={t('sms_service.sms_registration_step2')}
      subTitle={t('sms_service.sms_select_fee')}
      busy={false}
      disabled={!hasAgreed || Number.isNaN(totalFee)}
      onContinue={goOn}
      terms={
        <TermsConditionRow
          text={t('sms_service.term_condition')}
          isUnderLineText
          isMoveScreen
          onTermPress={() => setShowsTerms(true)}
          onChecked={setHasAgreed}
        />
      }
      over={
        <ModalSelect
          visible={showsTerms}
          handleModal={setShowsTerms}
          title={t('ttr.term_condition_title')}
          maxHeight={window.height - scaled(120)}
        >
          <PdfView uri={SmsUrl.term} />
        </ModalSelect>
      }
    >
      <StepHead text={t('sms_service.sms_step2')} step={2} />
      <Choices
        title={t('sms_service.sms_transType')}
        hint={t('sms_service.sms_select_transaction_receive_noti')}
        choices={KINDS_OFFERED.map((value) => ({ value, text: kindText(value) }))}
        chosen={transType}
        onChoose={setTransType}
      />
      <Choices
        title={t('sms_service.sms_min_amount_receive')}
        hint={t('sms_service.sms_min_amount_receive_notify')}
        choices={amounts.map((value) => ({ value, text: fromAmount(value), disabled: !packageAt(value) }))}
        chosen={minAmount}
        onChoose={setMinAmount}
      />
      <FormRow title={t('sms_service.sms_tile_feeService')} bottomline>
        <Text style={styles.hint}>{t('sms_service.sms_content_fee_by_phone')}</Text>
        <Text style={styles.fee}>{amountText(totalFee)}</Text>
        <Text style={styles.hint}>{t('sms_service.sms_include_vat')}</Text>
      </FormRow>
      <FormRow title={t('sms_service.account_pay_fee')} bottomline>
        <Text style={styles.hint}>{t('sms_service.sms_acc_default_pay_fee')}</Text>
        <Text style={styles.bold}>{accountText(feeAccount)}</Text>
      </FormRow>
      <FormRow
        title={t('sms_service.sms_title_auto_renewal')}
        content={t('sms_service.sms_5_day')}
        bottomline
        right={
          <Switch
            isOn={isRenewed}
            onToggle={setIsRenewed}
            accessibilityLabel={t('sms_service.sms_title_auto_renewal')}
          />
        }
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  hint: { fontSize: 14, color: Colors.faint },
  choice: { minHeight: 44 },
  fee: { fontSize: 16, fontWeight: 'bold' },
  bold: { fontWeight: 'bold' },
});
