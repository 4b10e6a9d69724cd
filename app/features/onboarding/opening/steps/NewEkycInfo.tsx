/*
 * Explains the identity check in four illustrated steps and, when isVerifyNfc is set, reads the
 * card's chip before moving on. A press runs goOn, which asks for the camera, then either
 * completes the step or goes through readCard to scanCard. A successful scan passes to
 * submitReadCard, which sends the encrypted reading to the service and completes the step with the
 * returned data as dataNfc. Failures of the scan and of the service both leave through onFailed.
 */
import { useEffect, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { EventTracker } from '#/analytics/EventTracker';
import { TrackingDispatcher } from '#/analytics/TrackingDispatcher';
import { Icon, type IconName } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { Config } from '#/core/config';
import { t } from '#/core/translator';
import { appName, appVersion, deviceName, uniqueId } from '#/platform/device';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { requestCameraPermission } from '../../identity/requestCameraPermission';
import { type ChipReading, scanCard } from '../../identity/scanCard';
import { checkNfcInit } from '../checkNfcInit';
import { NewEkycService } from '../service';
import type { NewEkycStepError, NewEkycStepProps } from '../step';

/**
 * Each entry holds an icon, a title key and a text key. The satisfies clause checks the icon names
 * while as const keeps the literal types. The title key also serves as the React key, so it has to
 * be unique.
 */
const STEPS = [
  ['id-card', 'newEkyc.verifyInfo.step.title1', 'newEkyc.verifyInfo.step.description1'],
  ['icon-didong', 'newEkyc.verifyInfo.step.title2', 'newEkyc.verifyInfo.step.description2'],
  ['account_face', 'newEkyc.verifyInfo.step.title3', 'newEkyc.verifyInfo.step.description3'],
  ['check_box', 'newEkyc.verifyInfo.step.title4', 'newEkyc.verifyInfo.step.description4'],
] as const satisfies (readonly [IconName, string, string])[];

/**
 * The opening effect and the success event for the button share this type; eventName must be the
 * same at start and at end for the time to be matched to its view.
 */
const VIEW = { type: Config.EVENT_TRACKING.NEW_EKYC, eventName: 'onboarding_regis_guide_screenview' } as const;
const screen_name = 'NewEkycInfo' as const;
/** The service knows the app's readings by it. */
const REQUEST_ID = 'DC.RB.ONBOARDING0000000000001';

/** What the identity check is, and the reading of the card where the bank asks for it. */
export function NewEkycInfo(props: NewEkycStepProps) {
  const { cacheData, setLoading, onCompleted, onFailed } = props;
  const { id, token, isVerifyNfc } = cacheData;
  const [busy, setBusy] = useState(false);
  // Timing starts on mount and the view is logged on unmount, so the event covers the whole stay
  // on this step.
  useEffect(() => {
    TrackingDispatcher.startTimeByEventName(VIEW.eventName);
    return () => TrackingDispatcher.logScreenViewEvent({ ...VIEW, data: { screen_name } });
  }, []);

  // Sends the reading with the facts about this device. The service's field is spelled
  // requestTimeStamp while the reading has requestTimestamp, hence the renaming; passing body on
  // unchanged would lose that field.
  async function submitReadCard({ body }: ChipReading) {
    const { encryptedData, requestTimestamp: requestTimeStamp, requestSession, requestRound } = body;
    const read = { encryptedData, requestTimeStamp, requestSession, requestRound, requestId: REQUEST_ID };
    const device = { deviceId: uniqueId(), deviceName, applicationName: appName, applicationVersion: appVersion };
    setLoading(true);
    try {
      const answer = await NewEkycService.verifyNfcReadCard(id, { ...read, ...device }, token);
      // With an empty answer dataNfc is undefined, and the step still completes.
      onCompleted({ dataNfc: answer?.data });
    } catch (error) {
      onFailed(error as NewEkycStepError);
    } finally {
      setLoading(false);
    }
  }
  // Three ends are possible after a scan: a chip reading is submitted, a failure is logged and
  // reported, and neither of the two leaves the newcomer on this step without a message, free to
  // press again. The same quiet stop applies when checkNfcInit gives a falsy result.
  async function readCard() {
    if (!(await checkNfcInit())) return;
    const { chip, failure } = await scanCard();
    if (chip) return submitReadCard(chip);
    if (!failure) return;
    EventTracker.log('onboarding_verify_idcard_error');
    onFailed(failure);
  }

  // Permission is asked first because the answer decides whether the step may go on. The tap is
  // logged before that answer is acted on, so it is counted even when the camera was refused.
  async function goOn() {
    const isAllowed = await requestCameraPermission();
    const button = { status: 'SUCCESS', object_type: 'BUTTON', object_name: t('newEkyc.verifyInfo.submit') } as const;
    EventTracker.log('onboarding_regis_guide_tap_button_continue', {
      data: { ...button, object_id: 'id_NewEkycCustomerData' },
    });
    if (!isAllowed) return;
    // Without the chip the step ends here and adds nothing to the cached data.
    if (!isVerifyNfc) return onCompleted();
    const data = { ...button, timestamp: Date.now(), screen_name };
    TrackingDispatcher.logBizEventSuccess({
      type: VIEW.type,
      eventName: 'onboarding_regis_guide_tap_button_continue',
      data,
    });
    await readCard();
  }
  // Since goOn awaits the reading and its submission, the button shows loading through the whole
  // chain, and finally releases it after an early return or an error as well.
  const press = () => {
    setBusy(true);
    return goOn().finally(() => setBusy(false));
  };

  // The connecting thread is drawn below every spot but the last: with four steps, indexes 0 to 2
  // get one and index 3 does not.
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <Image source={Images.update_phone} style={styles.picture} resizeMode="contain" />
        <Text accessibilityRole="header" style={styles.title}>
          {t('newEkyc.verifyInfo.title')}
        </Text>
        <Text style={styles.text}>{t('newEkyc.verifyInfo.guideLine')}</Text>
        <Text accessibilityRole="header" style={styles.heading}>
          {t('newEkyc.verifyInfo.stepTitle')}
        </Text>
        {STEPS.map(([icon, title, text], index) => (
          <View key={title} style={styles.step}>
            <View style={styles.side}>
              <View style={styles.spot}>
                <Icon name={icon} size={20} color={Colors.brand} />
              </View>
              {index < STEPS.length - 1 && <View style={styles.thread} />}
            </View>
            <View style={styles.facts}>
              <Text style={styles.name}>{t(title)}</Text>
              <Text style={styles.text}>{t(text)}</Text>
            </View>
          </View>
        ))}
      </ScrollView>
      <ConfirmButton text={t('newEkyc.verifyInfo.submit')} loading={busy} onPress={press} />
    </View>
  );
}

/**
 * Width and height of an icon's spot; half of it, 20, is the radius that makes the square a
 * circle.
 */
const SPOT = 40;

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingHorizontal: scaled(24), paddingBottom: scaled(16) },
  picture: { alignSelf: 'center', width: '100%', height: scaled(170) },
  title: { marginTop: scaled(12), fontSize: 16, fontWeight: 'bold', lineHeight: 26 },
  text: { lineHeight: 21, color: Colors.quiet },
  heading: { marginTop: scaled(16), marginBottom: scaled(12), fontSize: 16, fontWeight: 'bold' },
  step: { flexDirection: 'row', gap: scaled(14) },
  side: { alignItems: 'center' },
  spot: {
    width: SPOT,
    height: SPOT,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SPOT / 2,
    backgroundColor: Colors.brandTint,
  },
  thread: { flex: 1, width: 2, backgroundColor: Colors.brandTint },
  facts: { flex: 1, paddingBottom: scaled(16) },
  name: { fontWeight: 'bold', lineHeight: 22 },
});
