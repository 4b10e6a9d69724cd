import { Text } from '#/components/basics/Text';
import { MessageBox } from '#/components/messages/MessageBox';
import { t } from '#/core/translator';
import { scaled } from '#/themes/scale';

type Props = {
  title: string;
  content: string;
  showAlert: (shown: boolean, title: string, content: string) => void;
  /** Narrower button. */
  isDouble?: boolean;
};

/** A notice that covers the screen until it has been read. */
export const NoticeOverlay = ({ title, content, showAlert, isDouble }: Props) => (
  <MessageBox
    visible
    title={title}
    buttons={[
      {
        text: t('action.action_done'),
        onPress: () => showAlert(false, '', ''),
        style: { marginHorizontal: scaled(isDouble ? 10 : 30) },
      },
    ]}
  >
    <Text style={{ textAlign: 'center' }}>{content}</Text>
  </MessageBox>
);
