import type { StyleProp, ViewStyle } from 'react-native';
import { Text } from '#/components/basics/Text';
import { t } from '#/core/translator';
import { scaled } from '#/themes/scale';
import { NOTICE_CORNERS } from './dialogStyles';
import { MessageBox } from './MessageBox';

type Props = { visibleModal: boolean; message?: string; onHide: () => void; buttonStyle?: StyleProp<ViewStyle> };

export function ModalMessage({ visibleModal, message, onHide, buttonStyle }: Props) {
  return (
    <MessageBox
      capitals
      corners={NOTICE_CORNERS}
      visible={visibleModal}
      title={t('application.title_alert_notification')}
      buttons={[{ text: t('action.action_close'), onPress: onHide, look: 'grey', style: buttonStyle }]}
      onDismiss={onHide}
      onHidden={onHide}
      style={{ width: scaled(330), minHeight: scaled(272) }}
    >
      <Text style={{ lineHeight: 22, textAlign: 'center' }}>{message}</Text>
    </MessageBox>
  );
}
