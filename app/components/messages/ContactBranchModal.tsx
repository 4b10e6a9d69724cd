/*
 * Builds a notice with up to three buttons from optional props, each button with a text and an
 * action that the caller may replace. The owner holds `visible`. Pressing a button runs its
 * callback and nothing else, while a dismissal and the end of hiding are reported through
 * `handleModal`.
 */
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Text } from '#/components/basics/Text';
import { t } from '#/core/translator';
import { Corners, OwnCorners } from '#/themes/sizes';
import { type BoxButton, MessageBox } from './MessageBox';

type Action = (() => void) | null;

type Props = {
  visible: boolean;
  /** Told false by a tap beside the box and once it has gone. The buttons leave closing to the owner. */
  handleModal?: (visible: boolean) => void;
  onModalHide?: Action;
  title?: string;
  isShowTitle?: boolean;
  content?: ReactNode;
  buttonContinue?: boolean;
  titleButton?: string;
  onContinue?: Action;
  buttonCancel?: boolean;
  titleCancel?: string;
  onCancel?: Action;
  isShowClose?: boolean;
  titleClose?: string | null;
  onClose?: Action;
  styleButtonClose?: StyleProp<ViewStyle>;
  styleTextClose?: StyleProp<TextStyle>;
};

/** A notice that offers a branch, the hotline, or to leave it. */
export function ContactBranchModal({ visible, handleModal, onModalHide, title, content = '', ...props }: Props) {
  // With none of these props given, the box has a title, the continue button and the close button;
  // the cancel button has to be asked for.
  const { isShowTitle = true, buttonContinue = true, buttonCancel = false, isShowClose = true } = props;
  const close = () => handleModal?.(false);
  // A button that is switched off leaves `false` in its place, which is filtered out before the
  // list reaches MessageBox.
  const buttons: (BoxButton | false)[] = [
    buttonContinue && {
      text: props.titleButton ?? t('card_debit.find_branches_offices'),
      onPress: () => props.onContinue?.(),
    },
    buttonCancel && {
      text: props.titleCancel ?? t('card_debit.call_support'),
      onPress: () => props.onCancel?.(),
      look: 'outlined',
    },
    {
      text: props.titleClose ?? t('action.action_close'),
      onPress: () => props.onClose?.(),
      look: 'plain',
      style: props.styleButtonClose,
      textStyle: [props.styleTextClose, !isShowClose && { opacity: 0 }],
    },
  ];
  return (
    <MessageBox
      corners={[Corners.sheet, OwnCorners.branches]}
      visible={visible}
      title={isShowTitle ? title || t('card_debit.title_card_debit') : undefined}
      buttons={buttons.filter((button) => !!button)}
      onDismiss={close}
      onHidden={() => {
        // After a dismissal the owner is told false a second time here, so `handleModal` must bear
        // being repeated. It comes before `onModalHide`.
        close();
        onModalHide?.();
      }}
    >
      {typeof content === 'string' ? <Text style={{ lineHeight: 22, textAlign: 'center' }}>{content}</Text> : content}
    </MessageBox>
  );
}
