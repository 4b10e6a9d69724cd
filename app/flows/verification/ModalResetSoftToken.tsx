/*
 * Asks the customer to confirm that they want a new soft-token PIN, under a message that the owner
 * supplies. The owner also holds the visibility, so closing only reports false to it.
 */
import { Keyboard } from 'react-native';
import { Text } from '#/components/basics/Text';
import { MessageBox } from '#/components/messages/MessageBox';
import { t } from '#/core/translator';

type Props = {
  visibleModal: boolean;
  setVisibleModal: (visible: boolean) => void;
  /** The customer wants a new soft-token PIN. */
  resetPin: () => void;
  message: string;
};

export function ModalResetSoftToken({ visibleModal, setVisibleModal, resetPin, message }: Props) {
  const close = () => setVisibleModal(false);
  // Closes before `resetPin` runs, so the box does not wait for the request; dismissing or the
  // plain button closes without a reset.
  const confirm = () => {
    close();
    resetPin();
  };
  return (
    <MessageBox
      visible={visibleModal}
      title={t('application.title_alert_notification')}
      capitals
      inRow
      onDismiss={close}
      onPressCard={Keyboard.dismiss}
      buttons={[
        { text: t('action.action_close'), look: 'plain', onPress: close },
        { text: t('action.action_done'), onPress: confirm },
      ]}
    >
      <Text style={{ textAlign: 'center' }}>{message}</Text>
    </MessageBox>
  );
}
