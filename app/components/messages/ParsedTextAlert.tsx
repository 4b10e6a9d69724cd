import { MarkedText } from '#/components/basics/MarkedText';
import { t } from '#/core/translator';
import { Corners, OwnCorners } from '#/themes/sizes';
import { type BoxButton, MessageBox } from './MessageBox';

type Action = (() => void) | null;

type Props = {
  visible: boolean;
  handleModal?: (visible: boolean) => void;
  onModalHide?: Action;
  title?: string;
  /** May carry bold parts and links. */
  content?: string;
  titleButton?: string;
  onAccept?: Action;
  isClose?: boolean;
  textClose?: string;
  onClose?: Action;
};

export function ParsedTextAlert({
  visible,
  handleModal,
  onModalHide,
  title,
  content,
  isClose = true,
  ...props
}: Props) {
  const close = () => handleModal?.(false);
  const buttons: BoxButton[] = [
    { text: props.titleButton ?? t('share_noti.accept'), onPress: () => props.onAccept?.() },
  ];
  if (isClose) {
    const text = props.textClose || t('view_account_card.cancel');
    buttons.push({ text, onPress: () => props.onClose?.(), look: 'plain' });
  }
  return (
    <MessageBox
      corners={[Corners.sheet, OwnCorners.notice]}
      visible={visible}
      title={title || t('notification.title')}
      buttons={buttons}
      onDismiss={close}
      onHidden={() => {
        close();
        onModalHide?.();
      }}
    >
      <MarkedText style={{ lineHeight: 22, textAlign: 'center' }}>{content}</MarkedText>
    </MessageBox>
  );
}
