/*
 * Listens on the event bus for questions and shows the latest one in a MessageBox. An event
 * becomes the state of Dialog, which counts it with an id and hands it to a QuestionBox keyed by
 * that id. The offer to raise a limit is first turned into an ordinary question, and the lock of
 * the session takes an open one down. Buttons hide the box before they run their action.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { MarkedText } from '#/components/basics/MarkedText';
import { useRaisedHere } from '#/components/hooks/useRaisedHere';
import { Config } from '#/core/config';
import { eventBus } from '#/core/eventBus';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import type { ActionAlertOptions } from '#/core/utils/alerts';
import { Colors } from '#/themes/colors';
import { OwnCorners } from '#/themes/sizes';
import { type BoxButton, MessageBox } from './MessageBox';

const { user_action_mess, user_alert_go_to_upgrade_limit, session_locked } = Config.EVENT_NAMES;

type LimitOffer = { message?: string; action1?: () => void; action2?: () => void };

/**
 * Touches beside the box are switched off here, so the customer has to choose one of the two
 * buttons.
 */
const raiseLimit = ({ message, action1, action2 }: LimitOffer): Partial<ActionAlertOptions> => ({
  message,
  actionTex1: t('setting.change_limit_hlv'),
  // The screen is pushed before the caller's own action runs, so that action already finds it
  // opened.
  action1: () => {
    push('NewLimitPackage');
    action1?.();
  },
  actionTex2: t('ekyc.action_close'),
  action2,
  showAction2: true,
  disableTouchOutSide: true,
});

type Question = Partial<ActionAlertOptions> & { id: number; visible: boolean };

/** The app's questions. A new one takes the place of an open one, as a box of its own: a touch that began on the old box cannot close it. */
export function Dialog() {
  const [question, setQuestion] = useState<Question>({ id: 0, visible: false });

  useEffect(() => {
    // Nothing of the former question is carried over but its id: after question 3 comes question
    // 4, with only the options it was asked with.
    const ask = (asked: Partial<ActionAlertOptions>) =>
      setQuestion(({ id }) => ({ ...asked, id: id + 1, visible: true }));
    const offer = (payload: LimitOffer) => ask(raiseLimit(payload));
    // Its screen has gone with the lock, and so has what the buttons would lead back to.
    const drop = () => setQuestion((now) => ({ ...now, visible: false }));
    // The same function objects must be handed to `removeListener` below; fresh arrow functions
    // would not be found and would go on listening.
    eventBus.on(session_locked, drop);
    eventBus.on(user_action_mess, ask);
    eventBus.on(user_alert_go_to_upgrade_limit, offer);
    return () => {
      eventBus.removeListener(session_locked, drop);
      eventBus.removeListener(user_action_mess, ask);
      eventBus.removeListener(user_alert_go_to_upgrade_limit, offer);
    };
  }, []);

  const { id } = question;
  // A late call from box 3 finds id 4 in the state and changes nothing, so the newer question
  // stays open.
  const hide = () => setQuestion((now) => (now.id === id ? { ...now, visible: false } : now));
  // Id 0 means that nothing has been asked yet. The changing key makes React mount a new box for
  // each question.
  return id > 0 && <QuestionBox key={id} question={question} hide={hide} />;
}

type BoxProps = { question: Question; hide: () => void };

function QuestionBox({ question, hide }: BoxProps) {
  const { message, actionTex1, action1, subActionTex1, subAction1, actionTex2, action2 } = question;
  // Undefined when touches are not to close the box; it then goes to the backdrop, the card and
  // the middle button alike.
  const hideByTouch = question.disableTouchOutSide ? undefined : hide;
  const buttons: BoxButton[] = [
    {
      text: actionTex1 || t('action.action_done'),
      onPress: () => {
        hide();
        action1?.();
      },
    },
  ];
  // The middle button needs both a text and an action. The last one needs only `showAction2` and
  // has a text to fall back on.
  if (subActionTex1 && subAction1) {
    buttons.push({
      look: 'outlined',
      text: subActionTex1,
      onPress: () => {
        // Unlike the other two buttons, this one leaves the box open when `disableTouchOutSide` is
        // set.
        hideByTouch?.();
        subAction1();
      },
    });
  }
  if (question.showAction2) {
    buttons.push({
      look: 'plain',
      text: actionTex2 || t('action.action_close'),
      onPress: () => {
        hide();
        action2?.();
      },
    });
  }
  const isHere = useRaisedHere();
  return (
    <MessageBox
      covered={!isHere}
      visible={question.visible}
      title={question.title || t('application.title_alert_notification')}
      buttons={buttons}
      onDismiss={hideByTouch}
      onPressCard={hideByTouch}
      corners={[OwnCorners.question, OwnCorners.notice]}
    >
      {typeof message === 'object' ? (
        message
      ) : (
        <MarkedText style={styles.message} boldStyle={{ color: question.highlightColor || Colors.grayBlack }}>
          {message}
        </MarkedText>
      )}
    </MessageBox>
  );
}

const styles = StyleSheet.create({ message: { color: Colors.grayBlack, lineHeight: 22, textAlign: 'center' } });
