/*
 * Asks the service to accept the customer's data, after showing what was read from the card where
 * there is a reading. With isVerifyNfc set, the request waits for a press of the button; without
 * it, the request goes out as soon as the step opens. Both ways run through confirmCustomerData,
 * which logs the outcome and hands it to onCompleted or onFailed. The card's fields are for
 * display and tracking: the request itself carries just id and token.
 */
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EventTracker } from '#/analytics/EventTracker';
import { Text } from '#/components/basics/Text';
import { TextLink } from '#/components/basics/TextLink';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { InfoRows } from '#/components/lists/InfoRows';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { scaled } from '#/themes/scale';
import { NewEkycService } from '../service';
import type { NewEkycStepError, NewEkycStepProps } from '../step';

/**
 * A missing or empty date gives an empty string, so the formatter is not called without a value.
 */
const dateOf = (value?: string) => (value ? Utils.toStringServerDate(value) : '');

/** What the card says, for the newcomer to confirm. Where no card was read there is nothing to ask. */
export function NewEkycCustomerData({ cacheData, setLoading, onCompleted, onFailed }: NewEkycStepProps) {
  const { id, token, isVerifyNfc, dataNfc } = cacheData;
  // The empty object lets card's fields be read before the check on dataNfc further down; they
  // then come out undefined.
  const card = dataNfc ?? {};
  const dob = dateOf(card.dob);

  function logConfirmed() {
    const { fullName, gender, icNumber: national_id, address: permanent_address } = card;
    const facts = {
      name: Utils.clean_vietnamese(fullName),
      gender,
      date_of_birth: dob,
      national_id,
      permanent_address,
    };
    EventTracker.log('onboarding_verify_personal_info_confirm', { dataCustom: facts, dataAttribute: facts });
  }
  // Shared by the button and the opening effect. The success event is logged before onCompleted
  // hands control on, and the finally branch takes the loading state off after either outcome.
  async function confirmCustomerData() {
    const event = 'onboarding_verify_personal_info_tap_button_confirm';
    setLoading(true);
    try {
      await NewEkycService.verifyCustomerData(id, token);
      // The personal facts are logged only after the service has accepted them, and only for an
      // opening that includes the chip.
      if (isVerifyNfc) logConfirmed();
      const object_name = t('newEkyc.nfc.confirm');
      const object_id = 'id_NewEkycVerifyFaceAuth';
      EventTracker.log(event, { data: { status: 'SUCCESS', object_type: 'BUTTON', object_name, object_id } });
      onCompleted();
    } catch (error) {
      EventTracker.log(event, { data: { status: 'FAIL', errContent: error } });
      onFailed(error as NewEkycStepError);
    } finally {
      setLoading(false);
    }
  }
  const open = useEffectEvent(() => {
    EventTracker.log('zudoru-onboarding-verify_personal_info');
    // With no chip step there is nothing to compare, so the request starts without a press. If it
    // fails, the button sends it again.
    if (!isVerifyNfc) void confirmCustomerData();
  });
  useEffect(() => open(), []);

  const confirm = <ConfirmButton text={t('newEkyc.nfc.confirm')} onPress={confirmCustomerData} />;
  // Tests the reading itself and not isVerifyNfc: without card data the rows would be empty, so
  // the button stands alone at the bottom.
  if (!dataNfc) return <View style={styles.alone}>{confirm}</View>;
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text accessibilityRole="header" style={styles.title}>
          {t('newEkyc.nfc.info')}
        </Text>
        <InfoRows
          infos={[
            { label: t('newEkyc.nfc.fullName'), content: card.fullName },
            { label: t('newEkyc.nfc.birthday'), content: dob },
            {
              label: t('newEkyc.nfc.gender'),
              content: t(card.gender === 'MALE' ? 'ekyc.login_info.male' : 'ekyc.login_info.Female'),
            },
            { label: t('newEkyc.nfc.national'), content: card.nationality },
            { label: t('newEkyc.nfc.identifier'), content: card.icNumber },
            { label: t('newEkyc.nfc.dateCreate'), content: dateOf(card.icIssueDate) },
            { label: t('newEkyc.nfc.dateExpiration'), content: dateOf(card.icExpirationDate) },
            { label: t('newEkyc.nfc.address'), content: card.address },
          ]}
        />
        <TextLink text={t('newEkyc.nfc.cccdError')} onPress={() => push('WrongInfo2345Screen', { newEkyc: true })} />
      </ScrollView>
      {confirm}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  alone: { flex: 1, justifyContent: 'flex-end' },
  content: { paddingVertical: scaled(16), gap: scaled(12) },
  title: { paddingHorizontal: scaled(16), fontSize: 16, fontWeight: 'bold', lineHeight: 24 },
});
