/*
 * Opens a collection at the bank as soon as the page appears, explains the update meanwhile
 * prepared, and sends the customer on according to what the phone can do. `openCollection` records
 * in `isOpen` whether there is a collection to read for, and `follow` deals with refusals. `begin`
 * relies on that record, retries if needed, and then chooses between the reading page, the NFC
 * guide and the page for phones without NFC. A failure that nothing else handles ends in a message
 * box whose one button leaves the update.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Bullets } from '#/components/basics/Bullets';
import { Icon, type IconName } from '#/components/basics/Icon';
import { Loading } from '#/components/basics/Loading';
import { Text } from '#/components/basics/Text';
import { TextLink } from '#/components/basics/TextLink';
import { MessageBox } from '#/components/messages/MessageBox';
import { Sheet } from '#/components/sheets/Sheet';
import type { Failure } from '#/core/api/types';
import { useAsk } from '#/core/ask';
import { pop, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { finishFirstLogin } from '#/features/auth/firstLogin';
import { nfc } from '#/platform/chipKit';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { decree2345Operations } from '../../state/decree2345';
import { IdentityPage } from '../components/IdentityPage';
import { type Topic, UpdateInfo2345Sheet } from '../components/UpdateInfo2345Sheet';
import { isFirstSignIn, leaveUpdate } from '../leave';
import { ACTION_API_2345, followRefusal, isBeingProcessed } from '../outcomes';

/**
 * The `undefined` in the union lets the page be opened without params, as the customer information
 * page does.
 */
export type OnboardingUpdateInfo2345Params =
  | {
      /** "firstLogin" when a first sign-in asks for the update. */
      isFromType?: string;
      previousScreenName?: string;
    }
  | undefined;

/**
 * Codes that let a first sign-in finish without a new collection. Outside a first sign-in they get
 * no special treatment and go the way of other refusals.
 */
const COLLECTED = ['OB-013', 'OB-105'];
/** Nothing can be collected from this customer now. */
const CLOSED = 'OB-116';

/** Why the bank wants to read the identity card, and the way to it. The same page begins and resumes a first sign-in. */
export default function OnboardingUpdateInfo2345({ route }: ScreenProps<OnboardingUpdateInfo2345Params>) {
  // The function itself is handed over, so React calls it once for the initial state. The answer
  // then stays fixed while the page is mounted, even if the sign-in state changes.
  const [isFirst] = useState(isFirstSignIn);
  // The route name, not a param, tells a resumed first sign-in from a fresh start. Renaming the
  // route without this string would bring back the wording for beginning.
  const isResumed = route.name === 'OnboardingUpdateInfo2345FirstLogin';
  const [ask] = useAsk();
  // Starts as true so that the first render already shows the loading view; the request itself
  // starts only in the effect after it.
  const [isLoading, setIsLoading] = useState(true);
  const [isCutOff, setIsCutOff] = useState(false);
  const [topic, setTopic] = useState<Topic>();
  // Outlives `topic`, which turns undefined on closing. The sheet takes its title and content from
  // here, so they do not change or vanish while it closes.
  const [shown, setShown] = useState<Topic>('decree');
  // A ref, because `begin` and `openCollection` need the current value at once and nothing on the
  // page is drawn from it.
  const isOpen = useRef(false);

  // Returns true only if the bank accepted the request and gave an id. It also replaces the page
  // with the loading view, so a retry from `begin` looks like the first opening.
  async function openCollection(): Promise<boolean> {
    setIsLoading(true);
    const started = await ask(decree2345Operations.initBiometricCollection(), { tellsTimeout: true });
    isOpen.current = started.ok && Boolean(started.data?.id);
    // A refusal is followed before loading ends, so the page does not appear ahead of the
    // handling. An accepted answer without an id has no refusal to follow and goes straight to the
    // message box.
    if (!started.ok) await follow(started.failure);
    else if (!isOpen.current) setIsCutOff(true);
    setIsLoading(false);
    return isOpen.current;
  }
  // The order matters: a first sign-in whose data are already collected is finished, then a
  // collection in process gets its own page, and only the rest reaches the shared handling.
  async function follow(refusal: Failure) {
    const { code, message } = refusal;
    if (isFirst && COLLECTED.includes(code)) return finishFirstLogin('SetupPinNew');
    if (isBeingProcessed(refusal)) return push('CollectionBiometricProcessScreen', { messageErr: message });
    // Goes back only for the closed code. For OB-116 the callback pops this page; for another code
    // it does nothing and the customer stays here.
    const onRead = () => code === CLOSED && pop();
    // False means that the shared handling did not know the refusal, so the message box takes
    // over. Nothing here sets the mark back to false; the box is left by leaving the update.
    if (!followRefusal(ACTION_API_2345.POST_INIT_COLLECTION, refusal, { onRead })) setIsCutOff(true);
  }
  const open = useEffectEvent(openCollection);
  useEffect(() => void open(), []);

  async function begin() {
    // What is read belongs to a collection; where none could be opened, it is tried again first.
    if (!isOpen.current && !(await openCollection())) return;
    // Support is asked about before the switch: a phone without NFC goes to the page that says so,
    // and only a phone that has it can be sent to the guide for turning it on.
    if (!(await nfc.isSupported())) return push('UnSupportNfcScreen');
    push((await nfc.isEnabled()) ? 'InitSdkScreen' : 'GuideNfcScreen');
  }
  // Both are set together, so the sheet opens with the new topic and not with the one shown last.
  const read = (next: Topic) => {
    setShown(next);
    setTopic(next);
  };

  // "Leave" appears only when a first sign-in is fresh. A resumed one, or an update outside a
  // first sign-in, gets "Later"; the action behind the button is the same in both cases.
  const later = t(isFirst && !isResumed ? 'update_info_2345.exit_btn' : 'update_info_2345.try_later');
  return (
    <View style={styles.page}>
      {isLoading ? (
        <Loading />
      ) : (
        <IdentityPage
          picture="update_phone"
          title={t('update_info_2345.title_onboarding')}
          ways={[
            { text: t(isResumed ? 'update_info_2345.continue' : 'update_info_2345.begin'), onPress: begin },
            { text: later, onPress: leaveUpdate, quiet: true },
          ]}
        >
          <Block
            icon="shield"
            title={t('update_info_2345.how_info_update')}
            items={[t('update_info_2345.how_info_update_des'), t('update_info_2345.how_info_update_des1')]}
            onDetails={() => read('decree')}
          />
          <Block
            icon="id-card"
            title={t('update_info_2345.what_do_need')}
            items={[t('update_info_2345.card_id_new'), t('update_info_2345.nfc_enabled_devices')]}
            onDetails={() => read('nfc')}
          />
        </IdentityPage>
      )}
      <Sheet
        visible={Boolean(topic)}
        title={t(shown === 'nfc' ? 'update_info_2345.title_nfc_info' : 'update_info_2345.title_sheet_decree')}
        onClose={() => setTopic(undefined)}
      >
        <UpdateInfo2345Sheet type={shown} onPressClose={() => setTopic(undefined)} />
      </Sheet>
      <MessageBox
        visible={isCutOff}
        title={t('application.title_alert_notification')}
        buttons={[{ text: t('update_info_2345.action_close'), onPress: leaveUpdate }]}
      >
        <Text style={styles.message}>{t('update_info_2345.alert_message_retry')}</Text>
      </MessageBox>
    </View>
  );
}

type BlockProps = { icon: IconName; title: string; items: string[]; onDetails: () => void };

/**
 * Draws one reason or requirement with its bullets. It keeps no state: the link only calls
 * `onDetails`, and the page decides which topic opens.
 */
const Block = ({ icon, title, items, onDetails }: BlockProps) => (
  <View style={styles.block}>
    <View style={styles.spot}>
      <Icon name={icon} size={22} color={Colors.brand} />
    </View>
    <View style={styles.facts}>
      <Text numberOfLines={2} style={styles.heading}>
        {title}
      </Text>
      <Bullets items={items} />
      <TextLink text={t('update_info_2345.view_detail')} onPress={onDetails} style={styles.details} />
    </View>
  </View>
);

/**
 * `facts` takes the width that the 44 wide icon spot leaves, so headings and bullets wrap beside
 * the icon.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  block: { flexDirection: 'row', gap: scaled(14), marginTop: scaled(20) },
  spot: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Corners.round,
    backgroundColor: Colors.brandTint,
  },
  facts: { flex: 1 },
  heading: { marginBottom: scaled(6), fontSize: 16, fontWeight: 'bold', lineHeight: 23 },
  details: { alignSelf: 'flex-start', paddingHorizontal: 0 },
  message: { lineHeight: 22, textAlign: 'center' },
});
