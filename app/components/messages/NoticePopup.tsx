import { type Ref, useImperativeHandle, useState } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { MarkedText } from '#/components/basics/MarkedText';
import { eventBus } from '#/core/eventBus';
import { popToPop } from '#/core/navigation';
import { t } from '#/core/translator';
import { MessageBox } from './MessageBox';

export type NoticeHandle = { setVisible: (visible: boolean) => void; showMessage: (message: string) => void };

type Shared = {
  ref?: Ref<NoticeHandle>;
  title?: string;
  /** What it says until `showMessage` says something else. */
  msg?: string;
  msgStyle?: StyleProp<TextStyle>;
};

function useNotice(ref: Shared['ref'], msg = '') {
  const [visible, setVisible] = useState(false);
  const [message, setMessage] = useState(msg);
  useImperativeHandle(ref, () => ({
    setVisible,
    showMessage: (text) => {
      setMessage(text);
      setVisible(true);
    },
  }));
  const leaving = (action?: () => void) => () => {
    setVisible(false);
    action?.();
  };
  return { visible, message, leaving };
}

const Message = ({ style, children }: { style?: StyleProp<TextStyle>; children: string }) => (
  <MarkedText style={[{ lineHeight: 22, textAlign: 'center' }, style]}>{children}</MarkedText>
);

type ConfirmProps = Shared & {
  leftBtn?: string;
  rightBtn?: string;
  onLeftBtnPress?: () => void;
  onRightBtnPress?: () => void;
  leftBtnStyle?: StyleProp<TextStyle>;
  rightBtnStyle?: StyleProp<TextStyle>;
};

/** A question with two answers, opened by its owner. */
export function PopupConfirm({ ref, title, msg, msgStyle, ...props }: ConfirmProps) {
  const { leftBtn = t('action.action_cancel'), rightBtn = t('action.action_done') } = props;
  const { visible, message, leaving } = useNotice(ref, msg);
  return (
    <MessageBox
      visible={visible}
      title={title || undefined}
      inRow
      buttons={[
        { text: leftBtn, onPress: leaving(props.onLeftBtnPress), look: 'soft', textStyle: props.leftBtnStyle },
        { text: rightBtn, onPress: leaving(props.onRightBtnPress), textStyle: props.rightBtnStyle },
      ]}
      onDismiss={leaving()}
    >
      <Message style={msgStyle}>{message}</Message>
    </MessageBox>
  );
}

type NotifyProps = Shared & {
  titleBtn?: string;
  onBtnPress?: () => void;
  /** Only the buttons lead on. */
  disableBackdrop?: boolean;
  btnStyle?: StyleProp<ViewStyle>;
};

/** Says how something ended, and offers the way home. */
export function PopupNotify({ ref, title, msg, msgStyle, disableBackdrop = true, ...props }: NotifyProps) {
  const { visible, message, leaving } = useNotice(ref, msg);
  const [goesHome, setGoesHome] = useState(false);
  const home = () => {
    setGoesHome(false);
    popToPop();
    eventBus.emit('user_home');
  };
  return (
    <MessageBox
      visible={visible}
      title={title || undefined}
      buttons={[
        { text: props.titleBtn || t('action.action_close'), onPress: leaving(props.onBtnPress), style: props.btnStyle },
        { text: t('main.home'), onPress: leaving(() => setGoesHome(true)), look: 'underlined' },
      ]}
      onDismiss={disableBackdrop ? undefined : leaving()}
      onHidden={goesHome ? home : undefined}
    >
      <Message style={msgStyle}>{message}</Message>
    </MessageBox>
  );
}
