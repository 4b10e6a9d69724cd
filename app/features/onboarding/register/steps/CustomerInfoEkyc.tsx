/*
 * Puts the data of the identity card before the newcomer, who may correct the address and, where
 * the card gives none, choose the gender, and then has the bank verify them. The data come from a
 * fresh capture or from what an earlier attempt has left at the bank. After a fresh capture the
 * pictures and a log of the card's own data are sent as soon as the step opens, apart from the
 * verification. Success leads to the next step; a refusal ends the opening.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { Text } from '#/components/basics/Text';
import { FieldInput } from '#/components/fields/FieldInput';
import { FormRow } from '#/components/fields/FormRow';
import { Radio } from '#/components/fields/Radio';
import { InfoRows } from '#/components/lists/InfoRows';
import { reasonIn } from '#/core/answers';
import { useAsk } from '#/core/ask';
import { resetTo } from '#/core/navigation';
import { dispatch, getState } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { timed } from '../../capture/timed';
import { cardDataOf, picturesOf } from '../cardData';
import { EkycButtonBar } from '../components/EkycButtonBar';
import { RegisterPage } from '../components/RegisterPage';
import { reportFailedOpening } from '../reportFailedOpening';
import { ekycOperations } from '../state/ekyc';
import type { RegisterStepProps } from '../step';

/**
 * Pairs of the code that is sent and the key of its label. `as const` keeps the codes as the
 * literals 'M' and 'F', which the state for the gender requires.
 */
const GENDERS = [
  ['M', 'ekyc.login_info.male'],
  ['F', 'ekyc.login_info.Female'],
] as const;

/** What the identity card says, for the newcomer to confirm. */
export function CustomerInfoEkyc({ gathered, onDone, onBack, page }: RegisterStepProps) {
  // `resultEkycSdk` is missing when the code step has skipped the capture; the card then rests on
  // `dataEkycRetry`.
  const { numberPhone, resultEkycSdk, customerInfoForm } = gathered;
  const { dataOtpVerified, requestIdDetail } = getState().ekyc;
  const { token = '', dataEkycRetry } = dataOtpVerified ?? {};
  // Worked out once by the initializer, so the card stays the same object of comparison while
  // address and gender are being edited.
  const [card] = useState(() => cardDataOf(resultEkycSdk, dataEkycRetry));
  const [address, setAddress] = useState(customerInfoForm?.address ?? card.address);
  // If the card states a gender, the other choice is disabled below; if it states none, both are
  // open and the button waits for one.
  const [gender, setGender] = useState(customerInfoForm?.gender ?? card.gender);
  const [ask, busy] = useAsk();

  // The address is taken out because the request carries it under another name, `registedAddress`,
  // and in the edited form.
  const { address: printed, ...facts } = card;
  // Serves two requests: the log gets the address and gender as the card has them, the
  // verification gets them as confirmed. `gender` stands after the spread so that it replaces the
  // card's. The capture's id falls back to that of the earlier attempt when this one has none.
  const body = (registedAddress: string, sex = '') => ({
    token,
    ...facts,
    gender: sex,
    registedAddress: Utils.clean_vietnamese(registedAddress),
    requestIdDetail: requestIdDetail ?? dataEkycRetry?.requestIdDetail,
  });
  // Without a fresh capture there are no new pictures to send. Neither request is awaited, so a
  // slow upload does not keep the newcomer from confirming.
  const open = useEffectEvent(() => {
    if (!resultEkycSdk) return;
    dispatch(ekycOperations.saveImageECM(picturesOf(resultEkycSdk, token)));
    dispatch(ekycOperations.saveLogRetry(body(printed, card.gender)));
  });
  // The empty list keeps this to the mounting; run after each render, it would send the pictures
  // again with every letter typed into the address.
  useEffect(() => open(), []);

  const submit = async () => {
    // Taken before the request, so that it marks the press of the button and not the arrival of
    // the answer.
    const register_time = Date.now();
    const answer = await timed('verifyCustomerInfo', () =>
      ask(ekycOperations.verifyCustomerInfo(body(address, gender)), { tellsRefusal: true, tellsTimeout: true }),
    );
    // Shares its name with the card facts outside but is a separate object, meant for the
    // analytics. It holds the address as typed, while the request sends it through
    // `clean_vietnamese`.
    const facts = {
      start_timestamp: register_time,
      register_time,
      customer_info: {
        name_info: card.fullName,
        gender,
        date_of_birth: card.dob,
        number_identify_card: card.idNumber,
        permanent_address: address,
        mobile_no: numberPhone,
      },
    };
    if (answer.ok) {
      AppsflyerTracker.logBizEvent('ONBOARDING_VERIFY_PERSONAL_INFO', facts);
      // Keeps the confirmed values, so that a return to this step starts from them and not from
      // the card.
      return onDone({ customerInfoForm: { address, gender } });
    }
    const { unsent, message } = answer.failure;
    // An unsent request decides nothing about the newcomer: a toast tells of it, nothing is
    // logged, and the button can be pressed again.
    if (unsent) return Utils.toast(message);
    AppsflyerTracker.logBizEvent('ONBOARDING_VERIFY_PERSONAL_INFO', {
      ...facts,
      ...AppsflyerTracker.createErrorInfo(answer.failure),
    });
    reportFailedOpening(answer.failure);
    // Any other failure is final for this opening. The dialog has a single action and does not
    // close by a touch outside, so the way out leads to 'Welcome'. A general text stands in where
    // the failure gives no reason.
    Utils.showActionAlert({
      message: reasonIn(answer.failure) ?? t('ekyc.sdk_error.system_error'),
      actionTex1: t('ekyc.action_close'),
      action1: () => resetTo('Welcome'),
      showAction2: false,
      disableTouchOutSide: true,
    });
  };
  // Leaves without `onDone`, so edits made to the address or the gender do not reach `gathered`.
  const reActionForm = () => {
    AppsflyerTracker.logGestureEvent('ONBOARDING_PERSONAL_INFO_CONFIRM_TAP_BUTTON_REDO');
    onBack();
  };
  return (
    <RegisterPage
      page={page}
      busy={busy}
      onContinue={submit}
      footer={
        <EkycButtonBar
          loading={busy}
          disabled={!card.fullName || !card.idNumber || !gender || !address.trim()}
          onConfirm={submit}
          onReAction={reActionForm}
        />
      }
    >
      <Text style={styles.intro}>{t('ekyc.customer_info_intro')}</Text>
      <InfoRows
        infos={[
          { label: t('ekyc.customer_info.fullname'), content: card.fullName },
          { label: t('ekyc.customer_info.identifier'), content: card.idNumber },
          { label: t('ekyc.customer_info.birthday'), content: card.dob && Utils.toStringServerDate(card.dob) },
        ]}
      />
      <FormRow title={t('ekyc.customer_info.gender')} bottomline>
        <View accessibilityRole="radiogroup" style={styles.radios}>
          {GENDERS.map(([code, name]) => (
            <Radio
              key={code}
              text={t(name)}
              checked={gender === code}
              disable={!!card.gender && card.gender !== code}
              onPress={() => setGender(code)}
            />
          ))}
        </View>
      </FormRow>
      <FieldInput
        title={t('ekyc.customer_info.address')}
        value={address}
        onChange={setAddress}
        selectTextOnFocus
        maxLength={100}
        missing={!address.trim()}
      />
    </RegisterPage>
  );
}

const styles = StyleSheet.create({
  intro: { padding: scaled(16), lineHeight: 21, color: Colors.quiet },
  radios: { flexDirection: 'row', gap: scaled(24), paddingVertical: 6 },
});
