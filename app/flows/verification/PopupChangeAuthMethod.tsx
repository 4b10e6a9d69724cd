import { type Ref, useImperativeHandle, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Text } from '#/components/basics/Text';
import { MessageBox } from '#/components/messages/MessageBox';
import { navigate, push, resetTo } from '#/core/navigation';
import { t } from '#/core/translator';
import { isSetUp } from '../softToken/engine';

export type PopupHandle = { show: () => void; hide: () => void };

type Props = {
  ref?: Ref<PopupHandle>;
  title?: string;
  content?: string;
  /** In place of the way to the soft token. */
  onConfirm?: () => void;
  onClose?: () => void;
  bottomBtnText?: string;
  /** A tap beside the popup closes it. */
  onBackdropPress?: unknown;
  topBtnStyle?: StyleProp<ViewStyle>;
  bottomBtnStyle?: StyleProp<ViewStyle>;
};

/** The soft token is set up on this phone, or chosen in the settings where it already is. */
async function changeToSoftToken() {
  if (await isSetUp()) return resetTo('SettingScreen');
  navigate('HomeScreen');
  push('SoftTokenScreen');
}

/** Proposes the soft token where the customer's way to confirm does not cover the transaction. */
export function PopupChangeAuthMethod({ ref, onConfirm = changeToSoftToken, onClose, ...props }: Props) {
  const [visible, setVisible] = useState(false);
  const hide = () => setVisible(false);
  useImperativeHandle(ref, () => ({ show: () => setVisible(true), hide }));
  const hideAnd = (act?: () => unknown) => () => {
    hide();
    act?.();
  };
  return (
    <MessageBox
      visible={visible}
      fromBelow
      title={props.title ?? t('transfer_new.notify')}
      onDismiss={props.onBackdropPress ? hide : undefined}
      buttons={[
        { text: t('transfer_new.SO_register'), onPress: hideAnd(onConfirm), style: props.topBtnStyle },
        {
          text: props.bottomBtnText ?? t('transfer_new.close'),
          look: 'plain',
          onPress: hideAnd(onClose),
          style: props.bottomBtnStyle,
        },
      ]}
    >
      <Text style={{ lineHeight: 22, textAlign: 'center' }}>
        {props.content ?? t('transfer_new.change_auth_method_describe')}
      </Text>
    </MessageBox>
  );
}
