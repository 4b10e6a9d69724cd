/*
 * Takes the phone number, opens a request for it at the service and works out which steps follow.
 * The digits are not held here: each change goes through keep into cacheData as sdt and comes back
 * as the input's value. On submit the number goes out with the accepted term codes and the
 * device's facts. The answer supplies id, token and authVerificationId, which onCompleted passes
 * on together with isVerifyNfc and the list of steps.
 */
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EventTracker } from '#/analytics/EventTracker';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { CodeBoxInput } from '#/components/codes/CodeBoxInput';
import { t } from '#/core/translator';
import { phoneNumber } from '#/core/utils/phoneNumber';
import { appName, appVersion, deviceBrand, deviceName, osName, osVersion, uniqueId } from '#/platform/device';
import { carrier } from '#/platform/network';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { NewEkycService } from '../service';
import type { NewEkycStepError, NewEkycStepProps } from '../step';

/**
 * Sets the number of boxes and also the least number of digits that enables the button, so the two
 * cannot drift apart.
 */
const LENGTH = 10;
const screen_name = 'NewEkycPhoneInput';
/** Of the service's list these are no steps of their own. */
const NOT_SHOWN = ['REGISTRATION', 'VERIFY_NFC'];

/** The number that the account will belong to. With it the opening begins at the bank. */
export function NewEkycPhoneInput(props: NewEkycStepProps) {
  const { cacheData, keep, setLoading, onCompleted, onFailed, preScreen: previous_screen_name } = props;
  // The defaults cover a first visit, before anything was kept: an empty phone leaves the button
  // disabled.
  const { sdt: phone = '', tncCodes = [] } = cacheData;
  // An effect event reads the current props, so the effect below can keep an empty dependency list
  // and log the view on mount alone.
  const opened = useEffectEvent(() =>
    EventTracker.log('onboarding_verify_phone_number_screenview', { data: { screen_name, previous_screen_name } }),
  );
  useEffect(() => opened(), []);

  // Everything that can fail is inside the try, the carrier lookup included, so such a failure
  // also reaches onFailed and the loading state is lifted.
  const submit = async () => {
    const event = 'zudoru-onboarding-register_phone_number';
    const place = { screen_name, previous_screen_name };
    setLoading(true);
    try {
      const deviceCarrier = await carrier();
      const answer = await NewEkycService.createEkycRequest({
        tncCodes,
        phoneNumber: phone,
        deviceId: uniqueId(),
        deviceName,
        applicationName: appName,
        applicationVersion: appVersion,
        deviceOsName: osName.toUpperCase(),
        osVersion,
        deviceBrand,
        deviceCarrier,
        network: deviceCarrier,
      });
      // An answer without data leaves these undefined, and without a step list wanted is empty;
      // neither case throws here.
      const { id, accessToken: token, authVerificationId, step } = answer?.data ?? {};
      // Reduces the service's step objects to their codes, in the order in which they were sent.
      const wanted = step?.steps?.map((one) => one.step) ?? [];
      const button = { object_name: t('newEkyc.phoneInput.submit'), object_id: 'id_NewEkycVerifyOtp' };
      EventTracker.log(event, { data: { ...place, ...button, status: 'SUCCESS', object_type: 'BUTTON' } });
      EventTracker.log('zudoru_onboarding_input_phone_number_next_screen', {
        data: place,
        dataCustom: { unverified_phone: phone },
      });
      // VERIFY_NFC is turned into a flag and dropped from the list, while the password step is
      // added at the end. For example, REGISTRATION, VERIFY_NFC, FACE gives isVerifyNfc true and
      // steps FACE, FIRST_CHANGE_PASS. An empty list gives false and FIRST_CHANGE_PASS alone. The
      // flag must be taken from wanted, since the filtered list no longer has the code.
      onCompleted({
        id,
        token,
        authVerificationId,
        isVerifyNfc: wanted.includes('VERIFY_NFC'),
        steps: [...wanted.filter((code) => !NOT_SHOWN.includes(code)), 'FIRST_CHANGE_PASS'],
      });
    } catch (error) {
      EventTracker.log(event, { data: { ...place, status: 'FAIL', errContent: error } });
      onFailed(error as NewEkycStepError);
    } finally {
      setLoading(false);
    }
  };

  return (
    <View style={styles.page}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <Text accessibilityRole="header" style={styles.title}>
          {t('newEkyc.phoneInput.title1')} <Text style={styles.strong}>{t('newEkyc.phoneInput.title2')}</Text>{' '}
          {t('newEkyc.phoneInput.title3')}
        </Text>
        <CodeBoxInput
          accessibilityLabel={t('newEkyc.phoneInput.topBar')}
          autoComplete="tel-national"
          size={LENGTH}
          value={phone}
          read={phoneNumber}
          onChange={({ data }) => keep({ sdt: data.replace(/\D/g, '') })}
        />
      </ScrollView>
      <View style={styles.note}>
        <Icon name="icon-interne" size={18} color={Colors.brand} />
        <Text style={styles.noteText}>{t('newEkyc.phoneInput.guideLine')}</Text>
      </View>
      <ConfirmButton text={t('newEkyc.phoneInput.submit')} disabled={phone.length < LENGTH} onPress={submit} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingTop: scaled(24) },
  title: { paddingHorizontal: scaled(24), fontSize: 16, lineHeight: 25, textAlign: 'center' },
  strong: { fontSize: 16, fontWeight: 'bold' },
  note: { flexDirection: 'row', gap: scaled(10), paddingHorizontal: scaled(24) },
  noteText: { flex: 1, lineHeight: 21, color: Colors.quiet },
});
