import { Text } from '#/components/basics/Text';
import { t } from '#/core/translator';
import { MessageBox } from './MessageBox';

type Props = {
  title?: string;
  content?: string;
  /** Told false and two empty texts when the question is to go. */
  showAlert: (visible: boolean, title: string, content: string) => void;
  onClickAccept?: () => void;
};

/** Asks before something is called off. Its owner draws it while it is wanted. */
export function CancelConfirmPopup({ title, content, showAlert, onClickAccept }: Props) {
  const close = () => showAlert(false, '', '');
  const accept = () => {
    close();
    onClickAccept?.();
  };
  return (
    <MessageBox
      visible
      inRow
      title={title ?? ''}
      buttons={[
        { text: t('ttr.cancel'), onPress: close, look: 'soft' },
        { text: t('action.action_done'), onPress: accept },
      ]}
    >
      <Text style={{ lineHeight: 22, textAlign: 'center' }}>{content}</Text>
    </MessageBox>
  );
}
