import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { SelectAccount } from '#/components/accounts/SelectAccount';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { ExpandingTextInput } from '#/components/fields/ExpandingTextInput';
import { FieldInput } from '#/components/fields/FieldInput';
import { FieldInputCardPayment } from '#/components/fields/FieldInputCardPayment';
import { FormRow } from '#/components/fields/FormRow';
import { Radio } from '#/components/fields/Radio';
import { Switch } from '#/components/fields/Switch';
import { FieldName } from '#/components/fields/TextInput';
import { Loaded } from '#/components/messages/Loaded';
import { keptIn, useLoad } from '#/core/load';
import { replace } from '#/core/navigation';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { employeeOperations, rolloutAccounts } from '#/features/home/staff/state';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { LONGEST_PURPOSE, purposeOf } from '../state/accountCode';
import { shortKind } from '../virtualAccounts';

/** Asks which account the customer wants to be paid into, and how much. */
export function ScanQrMyCodeTab() {
  const accounts = useSelector(rolloutAccounts);
  const [acctNo, setAcctNo] = useState('');
  const [offersVirtual, setOffersVirtual] = useState(false);
  const [vaNumber, setVaNumber] = useState('');
  const [amount, setAmount] = useState('');
  const [content, setContent] = useState('');
  const [title, setTitle] = useState('');
  const listed = useLoad(employeeOperations.getRolloutAcc);

  const account = accounts.find((one) => one.acctNo === acctNo);
  const virtualAccounts = account?.virtualAccounts || [];
  const virtual = virtualAccounts.find((one) => one.vaNumber === vaNumber);

  const choose = (chosen: string) => {
    setAcctNo(chosen);
    if (chosen !== acctNo) setVaNumber('');
  };
  const offerVirtual = (offers: boolean) => {
    setOffersVirtual(offers);
    if (!offers) setVaNumber('');
  };
  const create = () => {
    if (!account) return Utils.toast(t('qrnapas.no_account'));
    AppsflyerTracker.logGestureEvent('QR_PAYMENT_QRCODE_INPUT_TAP_BUTTON_GENERATE_QRCODE');
    replace('GenerateQRSuccess', {
      data: {
        title,
        amount: amount.replaceAll(',', ''),
        content: purposeOf(content),
        accountName: account.acctName ?? '',
        rolloutAccountNo: virtual?.vaNumber ?? acctNo,
        vaType: virtual?.vaType,
      },
      onSwitchTransaction: () => {},
    });
  };
  const optional = t('qrnapas.optional');

  return (
    <View style={styles.page}>
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.page} contentContainerStyle={styles.rows}>
        {!accounts.length && !listed.loading ? (
          <Loaded
            from={keptIn(accounts, listed)}
            empty={
              <FormRow strong title={t('qrnapas.receiver')} bottomline>
                <Text>{t('application.no_account')}</Text>
              </FormRow>
            }
          />
        ) : (
          <SelectAccount
            data={accounts}
            accountSelected={account}
            onSelectRolloutAccountNo={choose}
            title={t('qrnapas.receiver')}
          />
        )}
        {virtualAccounts.length > 0 && (
          <View style={styles.virtual}>
            <View style={styles.line}>
              <Text style={styles.title}>{t('qrnapas.secondary')}</Text>
              <Switch isOn={offersVirtual} onToggle={offerVirtual} accessibilityLabel={t('qrnapas.secondary')} />
            </View>
            <Text style={styles.hint}>{t('qrnapas.secondary_hint')}</Text>
            {offersVirtual &&
              virtualAccounts
                .filter(({ status }) => status === 'ACTIVATED')
                .map(({ vaNumber: number, vaType }) => {
                  const kind = shortKind(vaType);
                  return (
                    <Radio
                      key={number}
                      checked={number === vaNumber}
                      onPress={() => setVaNumber(number)}
                      text={`${number} - ${kind ? t(kind) : ''}`}
                      textStyle={styles.number}
                      style={styles.choice}
                    />
                  );
                })}
          </View>
        )}
        <FieldInputCardPayment
          quiet
          isNumber
          title={t('employee.amount')}
          value={amount}
          onChange={setAmount}
          maxLength={16}
          placeholder={t('transfer.holder_amount') + optional}
        />
        <FieldName value={t('transfer.content')}>
          <FormRow title={t('transfer.content')} bottomline>
            <ExpandingTextInput
              value={content}
              onChangeText={setContent}
              maxLength={LONGEST_PURPOSE}
              placeholder={t('qrcode.content') + optional}
            />
          </FormRow>
        </FieldName>
        <FieldInput
          title={t('qrnapas.title')}
          value={title}
          onChange={setTitle}
          maxLength={50}
          placeholder={t('qrnapas.title_example') + optional}
        />
      </ScrollView>
      <ConfirmButton text={t('qrnapas.gen_qr')} onPress={create} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  rows: { paddingBottom: scaled(24) },
  virtual: {
    gap: scaled(6),
    margin: scaled(16),
    padding: scaled(12),
    borderRadius: Corners.card,
    backgroundColor: Colors.ground,
  },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: scaled(8) },
  title: { fontWeight: 'bold', color: Colors.brand },
  hint: { color: Colors.quiet },
  choice: { minHeight: 44 },
  number: { fontWeight: 'bold' },
});
