import { useState } from 'react';
import { Keyboard } from 'react-native';
import { Text } from '#/components/basics/Text';
import { MessageBox } from '#/components/messages/MessageBox';
import { t } from '#/core/translator';

type NoticeProps = {
  title: string;
  content: string;
  /** The owner takes the notice away. */
  showAlert: (visible: false, title: '', content: '') => void;
};

/** A notice over a form, there as long as its owner draws it. */
export const AlertMessage = ({ title, content, showAlert }: NoticeProps) => (
  <MessageBox visible title={title} capitals buttons={[{ text: 'Huỷ bỏ', onPress: () => showAlert(false, '', '') }]}>
    <Text style={{ textAlign: 'center' }}>{content}</Text>
  </MessageBox>
);

type QuestionProps = { title: string; message: string; onContinuous: () => void; onClickHide: () => void };

/** A question that stands there from the start. `onClickHide` also follows once it has gone, whatever the answer was. */
export function AlertMessageLoan({ title, message, onContinuous, onClickHide }: QuestionProps) {
  const [visible, setVisible] = useState(true);
  const close = () => {
    setVisible(false);
    onClickHide();
  };
  const goOn = () => {
    setVisible(false);
    onContinuous();
  };
  return (
    <MessageBox
      visible={visible}
      title={title}
      capitals
      inRow
      buttons={[
        { text: t('action.action_close'), onPress: close, look: 'soft' },
        { text: t('action.action_done'), onPress: goOn },
      ]}
      onDismiss={close}
      onHidden={onClickHide}
      onPressCard={Keyboard.dismiss}
    >
      <Text style={{ textAlign: 'center' }}>{message}</Text>
    </MessageBox>
  );
}
