import { type Ref, useImperativeHandle, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Text } from '#/components/basics/Text';
import { MessageBox } from '#/components/messages/MessageBox';
import { t } from '#/core/translator';

export type BatchNoticeHandle = { show: () => void; hide: () => void };

type Props = {
  ref?: Ref<BatchNoticeHandle>;
  title?: string;
  content: string;
  onConfirm?: () => void;
  /** A tap beside the box closes it. */
  onBackdropPress?: boolean;
  topBtnStyle?: StyleProp<ViewStyle>;
};

/** Says why a list cannot be paid now. */
export function BatchNoticeModal({ ref, title, content, onConfirm, onBackdropPress, topBtnStyle }: Props) {
  const [visible, setVisible] = useState(false);
  const hide = () => setVisible(false);
  useImperativeHandle(ref, () => ({ show: () => setVisible(true), hide }));
  const close = () => {
    hide();
    onConfirm?.();
  };
  return (
    <MessageBox
      fromBelow
      visible={visible}
      title={title ?? t('application.title_alert_notification')}
      buttons={[{ text: t('batch_transfer.close'), onPress: close, style: topBtnStyle }]}
      onDismiss={onBackdropPress ? hide : undefined}
    >
      <Text style={{ lineHeight: 22, textAlign: 'center' }}>{content}</Text>
    </MessageBox>
  );
}
