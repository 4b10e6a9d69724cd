/*
 * Explains the two steps of reading an identity card and, on the button, carries them out. `begin`
 * marks the page busy and runs `read`, which goes from the camera permission to the scan and then
 * to the bank, stopping at the first step that gives nothing to go on with. `bodyOf` joins the
 * reading with the collection id held in the store, so a collection should have been opened before
 * this page is reached. An accepted reading moves on to the confirmation page; a refusal leads to
 * the processing page, to shared handling or to a toast.
 */
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { usePause } from '#/components/hooks/usePause';
import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import { getState } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { appName, appVersion } from '#/platform/device';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { decree2345Operations } from '../../state/decree2345';
import { UpdateBar } from '../components/UpdateBar';
import { ACTION_API_2345, followRefusal, isBeingProcessed } from '../outcomes';
import { requestCameraPermission } from '../requestCameraPermission';
import { type ChipReading, scanCard } from '../scanCard';

/**
 * `satisfies` checks the icon names while `as const` keeps the text keys as literals for `t`. The
 * text key also serves as the React key, so it must differ from step to step.
 */
const STEPS = [
  ['lixi-camera', 'update_info_2345.intro_update_step1'],
  ['icon-didong', 'update_info_2345.intro_update_step2'],
] as const satisfies (readonly [IconName, string])[];

/**
 * Waited between a failed scan and its toast. A scan that succeeds is not held up by it.
 */
const MESSAGE_DELAY = 400;

/**
 * Reads the store at the moment of the call, not at render, so it uses the collection id that is
 * current once the scan has ended. Gaps in the reading become empty strings, which keeps the
 * request's fields present. Mind the spelling: the reading has `requestTimestamp`, the request
 * `requestTimeStamp`.
 */
const bodyOf = ({ header, body }: ChipReading) => ({
  id: getState().decree2345.initCollectionComplete?.id ?? '',
  encryptedData: body.encryptedData ?? '',
  requestTimeStamp: body.requestTimestamp ?? '',
  requestSession: body.requestSession ?? '',
  requestRound: body.requestRound ?? '',
  deviceId: header.Device_ID ?? '',
  deviceName: header.Device_Name ?? '',
  applicationName: appName,
  applicationVersion: appVersion,
});

/** Reads the chip of the identity card and has the bank open what was read. */
export default function InitSdkScreen() {
  const [ask] = useAsk();
  const [busy, setBusy] = useState(false);
  const pause = usePause();

  const read = async () => {
    // Without the permission the scan is not started, and this page shows nothing about it itself.
    if (!(await requestCameraPermission())) return;
    const { chip, isDoubtful, failure: unread } = await scanCard();
    // Telling the customer does not end the run. The check for a chip below does that, when the
    // failure came without a reading.
    if (unread) {
      await pause(MESSAGE_DELAY);
      Utils.toast(unread.message);
    }
    // A doubtful reading is not sent to the bank even though a chip was read. No message is shown
    // from here in that case.
    if (!chip || isDoubtful) return;
    const answer = await ask(decree2345Operations.biometricCollectionReadCard(bodyOf(chip)), { tellsTimeout: true });
    // Success needs an id as well as an accepted request. An answer that is ok but has no id falls
    // to the next line and is reported as interrupted.
    if (answer.ok && answer.data?.id) return push('ConfirmInfoScreen', { data: answer.data });
    if (answer.ok) return Utils.toast(t('application.interrupted'));
    const { failure } = answer;
    // A collection already in process is looked for first, so that it gets its own page with the
    // bank's message. Other refusals go to `followRefusal`; when that returns false, nobody has
    // dealt with the refusal and the toast is the last resort.
    if (isBeingProcessed(failure)) push('CollectionBiometricProcessScreen', { messageErr: failure.message });
    else if (!followRefusal(ACTION_API_2345.READ_CARD, failure)) Utils.toast(t('application.interrupted'));
  };
  // `finally` clears the busy mark on each way out of `read`, the early returns and a thrown error
  // included. Clearing it at the end of `read` instead would leave the button loading after a
  // denied permission.
  const begin = () => {
    setBusy(true);
    return read().finally(() => setBusy(false));
  };

  return (
    <View style={styles.page}>
      <UpdateBar title={t('update_info_2345.title_onboarding')} />
      <ScrollView contentContainerStyle={styles.content}>
        <Image source={Images.nfc} style={styles.picture} resizeMode="contain" />
        <Text style={styles.note}>{t('update_info_2345.intro_update_note')}</Text>
        {STEPS.map(([icon, text]) => (
          <View key={text} style={styles.step}>
            <View style={styles.spot}>
              <Icon name={icon} size={24} color={Colors.brand} />
            </View>
            <Text style={styles.text}>{t(text)}</Text>
          </View>
        ))}
      </ScrollView>
      <ConfirmButton text={t('update_info_2345.begin')} loading={busy} onPress={begin} />
    </View>
  );
}

/**
 * `text` takes the width left beside the 48 wide icon spot, so that a long step wraps inside its
 * card.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { padding: scaled(24), gap: scaled(20) },
  picture: { alignSelf: 'center', width: scaled(280), height: scaled(190) },
  note: { fontSize: 16, fontWeight: 'bold', lineHeight: 24, textAlign: 'center' },
  step: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(14),
    padding: scaled(16),
    borderRadius: Corners.card,
    backgroundColor: Colors.ground,
  },
  spot: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Corners.round,
    backgroundColor: Colors.brandTint,
  },
  text: { flex: 1, lineHeight: 22 },
});
