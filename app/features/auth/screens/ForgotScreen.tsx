/*
 * Collects an account number, user name, certificate number and issue date, and asks the bank
 * whether they belong together. Only an accepted answer leads on to ForgotOTPScreen, which
 * receives the same request as a function so that it can have a new code sent. Errors beside the
 * fields stay hidden until the customer has once tried to go on with something missing.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { EntryField, FieldFrame } from '#/components/fields/EntryField';
import { Page } from '#/components/pages/Page';
import { TopbarSpacer } from '#/components/pages/Topbar';
import { DatePicker } from '#/components/pickers/DatePicker';
import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { bankNow } from '#/core/utils/bankNow';
import { bareCode, bareNumber } from '#/core/utils/bare';
import { uniqueId, vendorId } from '#/platform/device';
import { scaled } from '#/themes/scale';
import { loginOperations } from '../state';

/**
 * Each first entry is a key of the identity state and, through the spread in goOn, also a field
 * name in the request, so renaming one changes what is sent. The const assertion keeps the names
 * literal, which lets identity[name] type-check.
 */
const FIELDS = [
  ['acctNo', 'forgot.account_number'],
  ['userName', 'forgot.username'],
  ['certificateNo', 'forgot.certNo'],
] as const;

const { createErrorInfo, logBizEvent, logGestureEvent } = AppsflyerTracker;
const CONTINUE = 'FORGET_PASSWORD_REGISTER_IDENTITY_FORM_TAP_BUTTON_CONTINUE';

/** Who has lost the password proves who they are. */
export default function ForgotScreen() {
  const [identity, setIdentity] = useState({ acctNo: '', userName: '', certificateNo: '' });
  const [date, setDate] = useState<Date>();
  // Set by the first incomplete attempt and not cleared again; from then on each field shows or
  // loses its error as it is emptied or filled.
  const [isTold, setIsTold] = useState(false);
  // Gives the error text or false. With isTold set, an empty acctNo yields the enter_this text,
  // and the first character typed turns it back to false.
  const missing = (answer: unknown, text: 'enter_this' | 'choose_this' = 'enter_this') =>
    isTold && !answer && t(`application.${text}`);
  const [ask, busy] = useAsk();

  const goOn = async () => {
    // An empty string fails the Boolean test, so one blank field is enough to stop here. The date
    // is tested apart because it lives in its own state, and the test also narrows it from
    // undefined for the code below.
    if (!date || !Object.values(identity).every(Boolean)) {
      setIsTold(true);
      const message = t('application.input_empty');
      logGestureEvent(CONTINUE, createErrorInfo({ message }));
      return Utils.toast(message);
    }
    const issueDate = Utils.toStringServerDate(date);
    const body = { ...identity, issueDate, uiid: uniqueId(), vendorId: await vendorId() };
    // Holds the finished body, so a later resend repeats exactly these values even if the form has
    // changed behind the code page.
    const again = () => loginOperations.forgot(body);
    const known = await ask(again(), { repeatable: true });
    // On success this passes false, so the tap on the button is logged for both results, and only
    // a failure adds its reason.
    const reason = createErrorInfo(!known.ok && known.failure);
    logGestureEvent(CONTINUE, reason);
    if (!known.ok) return logBizEvent('FORGET_PASSWORD_RECOVERY_FAIL', reason);
    const { acctNo: account_no, userName: user_name, certificateNo: number_identify_card } = identity;
    logBizEvent('FORGET_PASSWORD_REGISTER_IDENTITY_FORM', {
      customer_info: { account_no, user_name, number_identify_card, from_date: date.toDateString() },
    });
    push('ForgotOTPScreen', { again });
  };

  return (
    <Page title={t('forgot.title')} disableRightIcon customRightWidget={<TopbarSpacer />}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
        {FIELDS.map(([name, label]) => (
          <EntryField
            key={name}
            label={t(label)}
            error={missing(identity[name])}
            value={identity[name]}
            onChangeText={(text) => setIdentity((now) => ({ ...now, [name]: text }))}
            read={name === 'acctNo' ? bareNumber : bareCode}
            maxLength={150}
            keyboardType={name === 'acctNo' ? 'number-pad' : 'default'}
          />
        ))}
        <FieldFrame label={t('forgot.date')} error={missing(date, 'choose_this')}>
          <DatePicker
            date={date}
            datePlaceHolder={t('forgot.choose_date')}
            maxDate={bankNow()}
            onPressConfirm={setDate}
            dateIcon="calendar"
            style={styles.date}
          />
        </FieldFrame>
      </ScrollView>
      <ConfirmButton loading={busy} onPress={goOn} />
    </Page>
  );
}

const styles = StyleSheet.create({
  form: { padding: scaled(20), gap: scaled(18) },
  date: { flex: 1, paddingHorizontal: scaled(16) },
});
