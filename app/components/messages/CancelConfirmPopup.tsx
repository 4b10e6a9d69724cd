/*
 * Asks a yes or no question in a box that is visible for as long as it is mounted. Both buttons
 * first tell the owner to take the question away; only the accepting one then runs the action. The
 * box cannot hide itself, so an owner that ignores `showAlert` keeps it on the screen.
 */
import { StyleSheet } from 'react-native';
import { Text } from '#/components/basics/Text';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { OwnCorners } from '#/themes/sizes';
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
  // The empty texts let an owner that keeps title and content in state clear them in the same
  // call.
  const close = () => showAlert(false, '', '');
  const accept = () => {
    close();
    onClickAccept?.();
  };
  // The title is drawn among the children, so the box gets its name separately: the title, or the
  // content where the title is empty.
  return (
    <MessageBox
      visible
      inRow
      name={title || content}
      buttons={[
        { text: t('ttr.cancel'), onPress: close, look: 'plain', textStyle: styles.cancel },
        {
          text: t('action.action_done'),
          onPress: accept,
          look: 'plain',
          style: styles.accept,
          textStyle: styles.strong,
        },
      ]}
    >
      {!!title && (
        <Text accessibilityRole="header" style={[styles.title, styles.strong]}>
          {title}
        </Text>
      )}
      <Text style={{ lineHeight: 22, textAlign: 'center' }}>{content}</Text>
    </MessageBox>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: scaled(12), textAlign: 'center', color: Colors.primary3 },
  strong: { fontWeight: 'bold' },
  cancel: { color: Colors.gray300 },
  accept: { borderLeftWidth: 1, borderRadius: OwnCorners.words, borderColor: Colors.line },
});
