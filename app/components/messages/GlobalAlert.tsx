/*
 * Turns alert events from the bus into one of three boxes: a notice, a short message with a close
 * button, or a rewards error. All three share a single state with one message, and a flag for each
 * says whether it is wanted. Each event raises the id, which remounts the boxes and lets a late
 * touch on an old one be told apart. A message left in the store from an earlier run is shown
 * first and removed from there once it is closed. One further event puts the notice away and leads
 * to a transfer screen.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Divider } from '#/components/basics/Divider';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { useRaisedHere } from '#/components/hooks/useRaisedHere';
import { appOperations } from '#/core/application/state';
import { Config } from '#/core/config';
import { eventBus } from '#/core/eventBus';
import { isShellOnTop, popToPop, push, replace, resetTo } from '#/core/navigation';
import { dispatch, getState } from '#/core/store';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Corners, OwnCorners, OwnType } from '#/themes/sizes';
import { NOTICE_CORNERS } from './dialogStyles';
import { type BoxButton, MessageBox } from './MessageBox';

const EVENT = Config.EVENT_NAMES;

/** Where the notice's second button leads. */
const WAYS_ON = {
  // The order counts: the push lands on whatever `popToPop` has left of the stack.
  softToken: () => {
    popToPop();
    push('SoftTokenScreen');
  },
  settings: () => resetTo('SettingScreen'),
};

type State = {
  /** Counts the messages. Each has boxes of its own, so that a touch closes only the message it began with. */
  id: number;
  message: string;
  notice: boolean;
  /**
   * Undefined leaves the notice with its close button alone.
   */
  wayOn?: keyof typeof WAYS_ON;
  closeNotice: boolean;
  rewards: boolean;
  /**
   * Runs when the message is closed, and is cleared from the state with it.
   */
  onHide?: (() => void) | null;
};

type AlertEvent = { message?: string; onHide?: (() => void) | null };
type TransferSwitch = { prefillData?: object; isWorkingTime?: boolean; nextWorkingDay?: string };

/**
 * Without prefilled data the switch is only announced on the bus. With data the transfer screen is
 * opened with it.
 */
function switchTransfer({ prefillData, isWorkingTime, nextWorkingDay }: TransferSwitch) {
  const day = { isWorkingTime, nextWorkingDay };
  if (!prefillData) eventBus.emit(EVENT.user_change_tranfer, { type: 'Y', ...day });
  else {
    const params = { transferData: prefillData, transType: 'Y' as const, isRedirectToNormalTranfer: true, ...day };
    // The question may have followed the customer to the home, which stays below.
    (isShellOnTop() ? push : replace)('InterbankTransfer', params);
  }
}

/** Of a payment that was on its way when the app was closed the customer reads first; until it is read, it is not forgotten. */
const firstMessage = (): State => {
  const message = getState().application.unheard ?? '';
  // Only a message that was found gets this handler. It empties the stored text when the box is
  // closed, so an app that ends before that shows the message again.
  const onHide = message ? () => void dispatch(appOperations.keepUnheard(null)) : undefined;
  // A stored text starts as message 1 in the short box; without one the id is 0 and nothing is
  // drawn.
  return { id: message ? 1 : 0, message, notice: false, closeNotice: !!message, rewards: false, onHide };
};

/** Shows the messages that any part of the app raises. The newest one wins; nothing queues. */
export function GlobalAlert() {
  // The function itself is passed, not its result, so the store is read for the first render only.
  const [alert, setAlert] = useState(firstMessage);

  useEffect(() => {
    // Called in two steps: first with the flags of a box, then by the bus with the event. An event
    // without a payload gives an empty message.
    const raise =
      (shown: Partial<State>) =>
      ({ message = '', onHide }: AlertEvent = {}) =>
        setAlert((now) => ({ ...now, ...shown, id: now.id + 1, message, onHide: onHide ?? now.onHide }));
    // The explicit `wayOn: undefined` is needed: the new flags are spread over the old state, and
    // a way on from an earlier notice would otherwise stay.
    const handlers = {
      [EVENT.user_alert_mess]: raise({ notice: true, wayOn: undefined }),
      [EVENT.user_alert_change_softtoken]: raise({ notice: true, wayOn: 'softToken' }),
      [EVENT.user_alert_go_to_setting]: raise({ notice: true, wayOn: 'settings' }),
      [EVENT.user_alert_close]: raise({ closeNotice: true }),
      [EVENT.loyalty_arlert_mess]: raise({ rewards: true }),
    };
    const onSwitch = (payload: TransferSwitch) => {
      // The id stays as it is, so the same box remains mounted and is merely told to hide.
      setAlert((now) => ({ ...now, notice: false, wayOn: undefined }));
      switchTransfer(payload);
    };
    eventBus.on(EVENT.user_go_to_tranfer_screen, onSwitch);
    // The object of handlers is built once for this effect, so the cleanup can remove the very
    // functions that were added.
    for (const [event, handler] of Object.entries(handlers)) eventBus.on(event, handler);
    return () => {
      eventBus.removeListener(EVENT.user_go_to_tranfer_screen, onSwitch);
      for (const [event, handler] of Object.entries(handlers)) eventBus.removeListener(event, handler);
    };
  }, []);

  const { id, onHide } = alert;
  // If message 2 has come up meanwhile, a touch on message 1 leaves the state alone, yet the
  // `onHide` that message 1 was drawn with still runs. For the current message `onHide` is
  // cleared, so the next render has none to call again.
  const hide = (hidden: Partial<State>) => {
    setAlert((now) => (now.id === id ? { ...now, ...hidden, closeNotice: false, onHide: undefined } : now));
    onHide?.();
  };
  // The key gives each message fresh boxes, and their `hide` is bound to the id they were drawn
  // with.
  return id > 0 && <Messages key={id} alert={alert} hide={hide} />;
}

function Messages({ alert, hide }: { alert: State; hide: (hidden: Partial<State>) => void }) {
  const { message, notice, wayOn, closeNotice, rewards } = alert;
  // Serves the notice and the short message alike, because `hide` also clears `closeNotice` each
  // time.
  const close = () => hide({ notice: false });
  const closeRewards = () => hide({ rewards: false, wayOn: undefined });
  // Asked once for all three boxes, and anew for each message since this component is remounted
  // with it.
  const covered = !useRaisedHere();

  const buttons: BoxButton[] = [{ text: t('action.action_close'), onPress: close, look: 'soft', style: styles.close }];
  if (wayOn) {
    buttons.push({
      text: t('action.action_done'),
      // The way on is taken first and the notice closed after it; `wayOn` is still set at that
      // point because `close` does not touch it.
      onPress: () => {
        WAYS_ON[wayOn]();
        close();
      },
    });
  }
  // The rewards error goes before the others: with `notice` and `rewards` both true, only the
  // rewards box is visible.
  return (
    <>
      <MessageBox
        inRow
        corners={NOTICE_CORNERS}
        covered={covered}
        visible={notice && !rewards}
        buttons={buttons}
        onDismiss={close}
        style={styles.notice}
      >
        <Text accessibilityRole="header" style={styles.title}>
          {t('application.title_alert_notification')}
        </Text>
        <Text style={styles.message}>{message}</Text>
      </MessageBox>
      <AlertCloseModal covered={covered} visible={closeNotice && !rewards} message={message} onHide={close} />
      <RewardsError covered={covered} visible={rewards} message={message} onHide={closeRewards} />
    </>
  );
}

type MessageProps = { visible: boolean; covered?: boolean; message?: string; onHide: () => void };

/**
 * Draws its own text button below a divider instead of passing `buttons`. The message is cut after
 * ten lines. It keeps no state, so whoever uses it must set `visible` to false in `onHide`.
 */
export function AlertCloseModal({ visible, covered, message, onHide }: MessageProps) {
  return (
    <MessageBox corners={NOTICE_CORNERS} covered={covered} visible={visible} onDismiss={onHide} style={styles.card}>
      <Text numberOfLines={10} style={styles.shortMessage}>
        {message}
      </Text>
      <Divider />
      <Touchable style={styles.textButton} onPress={onHide}>
        <Text style={styles.textButtonLabel}>{t('action.action_close')}</Text>
      </Touchable>
    </MessageBox>
  );
}

/**
 * The button, the card and a dismissal all lead to the same `onHide`. The heading is drawn among
 * the children, so the box is given the same words as its name.
 */
function RewardsError({ visible, covered, message, onHide }: MessageProps) {
  return (
    <MessageBox
      corners={NOTICE_CORNERS}
      name={t('loyalty_v2.systerm_error')}
      visible={visible}
      covered={covered}
      onDismiss={onHide}
      onPressCard={onHide}
      style={styles.card}
    >
      <View style={styles.badge}>
        <Image source={Images.ic_not_enough_point} style={styles.badgePicture} />
      </View>
      <Text accessibilityRole="header" style={styles.rewardsTitle}>
        {t('loyalty_v2.systerm_error')}
      </Text>
      <Text style={styles.rewardsMessage}>{message}</Text>
      <Touchable onPress={onHide}>
        <LinearGradient
          colors={Colors.glowGradient}
          start={{ x: 0, y: 1 }}
          end={{ x: 1, y: 0 }}
          style={styles.rewardsButton}
        >
          <Text style={styles.rewardsLabel}>{t('action.action_close')}</Text>
        </LinearGradient>
      </Touchable>
    </MessageBox>
  );
}

const styles = StyleSheet.create({
  card: { width: scaled(330) },
  notice: { width: scaled(330), minHeight: scaled(300) },
  close: { backgroundColor: Colors.gray200 },
  title: { fontSize: 16, fontWeight: '600', textAlign: 'center' },
  message: { marginVertical: 'auto', paddingVertical: scaled(16), lineHeight: 22, textAlign: 'center' },
  shortMessage: { fontSize: OwnType.button, lineHeight: 22, textAlign: 'center', marginBottom: scaled(20) },
  textButton: { minHeight: 44, alignItems: 'center', justifyContent: 'center', marginBottom: scaled(-12) },
  textButtonLabel: { fontSize: OwnType.dialogButton, fontWeight: '700', color: Colors.primary3 },
  badge: {
    width: scaled(48),
    height: scaled(48),
    borderRadius: Corners.round,
    borderWidth: scaled(8),
    borderColor: Colors.badgeRing,
    backgroundColor: Colors.badge,
    alignItems: 'center',
    justifyContent: 'center',
  },
  badgePicture: { width: scaled(20), height: scaled(20) },
  rewardsTitle: { marginTop: scaled(16), fontSize: 16, fontWeight: '600' },
  rewardsMessage: { marginTop: scaled(8), marginBottom: scaled(20), lineHeight: 22, color: Colors.quiet },
  rewardsButton: { minHeight: 44, borderRadius: OwnCorners.rewards, alignItems: 'center', justifyContent: 'center' },
  rewardsLabel: { fontSize: 16, fontWeight: '600', color: Colors.white },
});
