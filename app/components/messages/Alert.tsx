/*
 * A notice around content of the caller's own, with a single button. The owner holds `visible`;
 * the box only asks to be closed by telling `handleModal` false, both on confirming and on
 * dismissing.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { t } from '#/core/translator';
import { scaled } from '#/themes/scale';
import { NOTICE_CORNERS } from './dialogStyles';
import { MessageBox } from './MessageBox';

type Props = {
  visible: boolean;
  /** Told false whenever the box is to close. */
  handleModal?: (visible: boolean) => void;
  title?: string;
  onConfirm?: (() => void) | null;
  onModalHide?: (() => void) | null;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/**
 * Stands in only for a style left undefined. A null, as AlertConfirm passes, keeps this size off.
 */
const SIZE = { width: scaled(296), minHeight: scaled(322) };

/** A short choice within a form, with one button to confirm it. */
export function Alert({ visible, handleModal, title, onConfirm, onModalHide, children, style = SIZE }: Props) {
  const close = () => handleModal?.(false);
  // Closing is told first, so a state that `onConfirm` sets has the last word.
  const confirm = () => {
    close();
    onConfirm?.();
  };
  return (
    <MessageBox
      capitals
      corners={NOTICE_CORNERS}
      visible={visible}
      title={title ?? t('application.title_alert_notification')}
      buttons={[{ text: t('action.action_done'), onPress: confirm }]}
      onDismiss={close}
      onHidden={() => onModalHide?.()}
      style={style}
    >
      {children}
    </MessageBox>
  );
}
