/*
 * Asks for the contact address, the email and the income bracket, and saves them at the bank
 * before the opening goes on. The fields begin with what an earlier visit to this step has kept,
 * and the brackets come with the answer that proved the phone number. A successful save leaves the
 * suggested packages in the store for the next step, while the entries themselves go into
 * `gathered`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { trackingDataCache } from '#/analytics/trackingDataCache';
import { Text } from '#/components/basics/Text';
import { FieldInput } from '#/components/fields/FieldInput';
import { FormRow } from '#/components/fields/FormRow';
import { Radio } from '#/components/fields/Radio';
import { useAsk } from '#/core/ask';
import { getState } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { RegisterPage } from '../components/RegisterPage';
import { ekycOperations } from '../state/ekyc';
import type { RegisterStepProps } from '../step';

/** Where the newcomer lives, can be written to, and what they earn. */
export function CustomerInfo2({ gathered, onDone, page }: RegisterStepProps) {
  const { numberPhone, customerInfoForm, additionInfoForm } = gathered;
  // A snapshot read while rendering, without a subscription: a later change in the store does not
  // redraw this step. Without a proved number the list of brackets is empty.
  const { token, lstComboEmployment = [] } = getState().ekyc.dataOtpVerified ?? {};
  // An earlier entry wins over the address confirmed on the card. Because of `??`, even an entry
  // that was kept empty would win. While the text still equals the card's address, focusing the
  // field selects it whole, so typing replaces it.
  const [currentAddress, setAddress] = useState(additionInfoForm?.currentAddress ?? customerInfoForm?.address ?? '');
  const [email, setEmail] = useState(additionInfoForm?.email ?? '');
  // Holds the code of the bracket, not its name. It goes to the bank as `incomeBracketCode`, and
  // the name is looked up again for the analytics.
  const [mapRef, setBracket] = useState(additionInfoForm?.mapRef ?? '');
  const [ask, busy] = useAsk();
  // An empty email is not wrong but missing, so no error shows before anything is typed. The check
  // looks at the trimmed text, as that is what gets sent.
  const isWrong = !!email && !Utils.validateEmail2(email.trim());

  const submit = async () => {
    const written = email.trim();
    // Written before the request, so the cache holds the email even if the saving fails.
    trackingDataCache.ON_BOARDING_DATA.email_id = written;
    const saved = await ask(
      ekycOperations.saveAdditionInfo({ token, email: written, currentAddress, incomeBracketCode: mapRef, accRef: '' }),
      { repeatable: true },
    );
    // After a failure the step stays as it is, with the entries still in local state, and nothing
    // is logged or gathered.
    if (!saved.ok) return;
    AppsflyerTracker.logBizEvent('ONBOARDING_REGISTER_ADDITIONAL_INFO', {
      register_time: Date.now(),
      customer_info: {
        contact_address: currentAddress,
        mobile_no: numberPhone,
        email_id: written,
        source_salary: lstComboEmployment.find(({ code }) => code === mapRef)?.name ?? '',
      },
    });
    // No step is named, so the order of `STEP_NAMES` leads to 'package', which reads the bank's
    // suggestion from the store.
    onDone({ additionInfoForm: { currentAddress, email: written, mapRef } });
  };
  return (
    <RegisterPage page={page} busy={busy} button={t('ekyc.continue')} onContinue={submit}>
      <Text style={styles.intro}>{t('ekyc.customer_info.addition_intro')}</Text>
      <FieldInput
        title={t('ekyc.customer_info.addition_address')}
        value={currentAddress}
        onChange={setAddress}
        selectTextOnFocus={currentAddress === customerInfoForm?.address}
        maxLength={100}
        missing={!currentAddress.trim()}
      />
      <FormRow title={t('ekyc.customer_info.addition_phone')} bottomline>
        <Text style={styles.phone}>{numberPhone}</Text>
      </FormRow>
      <FieldInput
        title={t('ekyc.customer_info.addition_email')}
        value={email}
        onChange={setEmail}
        maxLength={100}
        autoCapitalize="none"
        autoComplete="email"
        keyboardType="email-address"
        missing={!email}
        error={isWrong && t('ekyc.customer_info.email_required')}
      />
      <FormRow title={t('ekyc.customer_info.addition_income')} missing={!mapRef}>
        <View accessibilityRole="radiogroup" style={styles.brackets}>
          {lstComboEmployment.map(({ code, name }) => (
            <Radio key={code} text={name} checked={mapRef === code} onPress={() => setBracket(code)} />
          ))}
        </View>
      </FormRow>
    </RegisterPage>
  );
}

const styles = StyleSheet.create({
  intro: { padding: scaled(16), lineHeight: 21, color: Colors.quiet },
  phone: { fontWeight: 'bold' },
  brackets: { gap: scaled(12), paddingVertical: 6 },
});
