import { StyleSheet } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { MessageBox } from '#/components/messages/MessageBox';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';

type Props = {
  visible: boolean;
  handleModal: (visible: boolean) => void;
  onConfirm?: () => void;
  /** Told when the customer cancels, and once the box has gone. */
  onModalHide?: () => void;
};

/** Asks before a scheduled transfer is called off. */
export function ManagedTransferDeleteModal({ visible, handleModal, onConfirm, onModalHide }: Props) {
  const closeAnd = (act?: () => void) => () => {
    handleModal(false);
    act?.();
  };
  return (
    <MessageBox
      inRow
      capitals
      visible={visible}
      buttons={[
        { text: t('action.action_cancel'), onPress: closeAnd(onModalHide), look: 'soft' },
        { text: t('action.action_done'), onPress: closeAnd(onConfirm) },
      ]}
      onDismiss={closeAnd()}
      onHidden={closeAnd(onModalHide)}
    >
      <Icon name="delete" size={50} color={Colors.brand} style={styles.icon} />
      <Text style={styles.question}>{t('transfer.delete_mess')}</Text>
    </MessageBox>
  );
}

const styles = StyleSheet.create({
  icon: { alignSelf: 'center' },
  question: { marginVertical: scaled(12), fontSize: 16, textAlign: 'center' },
});
