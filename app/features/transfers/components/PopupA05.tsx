import { type Ref, useImperativeHandle, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Text } from '#/components/basics/Text';
import { type BoxButton, MessageBox } from '#/components/messages/MessageBox';
import { t } from '#/core/translator';
import { WARNING_A05_TYPES as TYPES } from '#/core/utils/common';

export type PopupA05Handle = { show: (options?: { type?: string }) => void; hide: () => void };

type Props = {
  ref?: Ref<PopupA05Handle>;
  content?: string;
  /** The customer goes on in spite of the warning. */
  onConfirm?: () => void;
  onClose?: () => void;
  /** A tap beside the box closes it. */
  onBackdropPress?: boolean;
  topBtnStyle?: StyleProp<ViewStyle>;
  bottomBtnStyle?: StyleProp<ViewStyle>;
};

/** The bank's warning about a payment. Only a plain warning leaves the customer a way on. */
export function PopupA05({ ref, content = '', onConfirm, onClose, onBackdropPress, ...look }: Props) {
  const [visible, setVisible] = useState(false);
  const [type, setType] = useState<string>();
  const hide = () => setVisible(false);
  useImperativeHandle(ref, () => ({
    show: (options) => {
      setType(options?.type);
      setVisible(true);
    },
    hide,
  }));
  const after = (act?: () => void) => () => {
    hide();
    act?.();
  };
  const isWarning = type === TYPES.WARNING;
  const buttons: BoxButton[] = [
    {
      text: t(isWarning ? 'transfer_new.check_again' : 'transfer_new.understood'),
      onPress: after(onClose),
      style: look.topBtnStyle,
    },
  ];
  if (isWarning) {
    const onPress = after(onConfirm);
    buttons.push({ text: t('transfer_new.continue'), onPress, look: 'outlined', style: look.bottomBtnStyle });
  }
  return (
    <MessageBox
      fromBelow
      visible={visible}
      title={t('transfer_new.notify')}
      buttons={buttons}
      onDismiss={onBackdropPress ? hide : undefined}
    >
      <Text style={{ lineHeight: 22, textAlign: 'center' }}>{content}</Text>
    </MessageBox>
  );
}
