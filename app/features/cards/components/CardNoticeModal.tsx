/*
 * Puts a question with two buttons, one to go on and one to come back, around a text whose bold
 * part can act as a link. It closes nothing itself: the owner changes visible when onContinue or
 * onClose is called.
 */
import { StyleSheet } from 'react-native';
import { MarkedText } from '#/components/basics/MarkedText';
import { MessageBox } from '#/components/messages/MessageBox';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';

type Props = {
  visible: boolean;
  title?: string;
  content?: string;
  /** A press on what stands out in the text. */
  onTermPress?: () => void;
  /**
   * Only a missing text falls back to the usual one here, while an empty title or content is
   * replaced as well.
   */
  titleButton?: string;
  onContinue: () => void;
  onClose: () => void;
};

/** Asks before the app goes on with a card. */
export const CardNoticeModal = ({ visible, title, content, titleButton, onContinue, onClose, onTermPress }: Props) => (
  <MessageBox
    visible={visible}
    title={title || t('card_debit.title_card_debit')}
    buttons={[
      { text: titleButton ?? t('application.title_confirm'), onPress: onContinue },
      { text: t('view_card.come_back'), onPress: onClose, look: 'plain' },
    ]}
    onDismiss={onClose}
  >
    <MarkedText onPressBold={onTermPress} boldStyle={onTermPress && styles.link} style={styles.text}>
      {content || t('view_card.content_info_detail')}
    </MarkedText>
  </MessageBox>
);

const styles = StyleSheet.create({
  text: { lineHeight: 22, textAlign: 'center' },
  link: { color: Colors.brand, textDecorationLine: 'underline' },
});
