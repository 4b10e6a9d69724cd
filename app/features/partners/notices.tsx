import { type Ref, useImperativeHandle, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Text } from '#/components/basics/Text';
import { type BoxButton, MessageBox } from '#/components/messages/MessageBox';
import { t } from '#/core/translator';

type Common = {
  title?: string;
  content?: string;
  onConfirm?: () => void;
  /** A tap beside the notice closes it. */
  onBackdropPress?: unknown;
  topBtnStyle?: StyleProp<ViewStyle>;
};

type NoticeProps = Common & { visible: boolean; hide: () => void; buttons: BoxButton[] };

const Notice = ({ visible, hide, title, content, onBackdropPress, buttons }: NoticeProps) => (
  <MessageBox
    fromBelow
    visible={visible}
    title={title ?? t('market_place.notify')}
    buttons={buttons}
    onDismiss={onBackdropPress ? hide : undefined}
  >
    <Text style={{ textAlign: 'center', lineHeight: 22 }}>{content}</Text>
  </MessageBox>
);

/** `reason`: the bank's own words, where it has any. */
export type NoticeHandle = { show: (reason?: string) => void; hide: () => void };
export type ConsentHandle = { show: (partnerName?: string) => void; hide: () => void };

type ConsentProps = Common & {
  ref?: Ref<ConsentHandle>;
  onClose?: () => void;
  bottomBtnText?: string;
  bottomBtnStyle?: StyleProp<ViewStyle>;
  /** The partner's page is being asked for. */
  isLoading?: boolean;
};

/** Tells the customer that a partner's page comes next, and waits for a yes. */
export function MarketPlaceConsentModal({ ref, onConfirm, onClose, isLoading, ...props }: ConsentProps) {
  const [visible, setVisible] = useState(false);
  const [partnerName, setPartnerName] = useState('');
  const hide = () => setVisible(false);
  useImperativeHandle(ref, () => ({
    show: (name = '') => {
      setPartnerName(name);
      setVisible(true);
    },
    hide,
  }));
  const withdraw = () => {
    hide();
    onClose?.();
  };
  const buttons: BoxButton[] = [
    {
      text: t('market_place.agree'),
      loading: isLoading,
      style: props.topBtnStyle,
      onPress: () => !isLoading && onConfirm?.(),
    },
    {
      text: props.bottomBtnText ?? t('market_place.back'),
      look: 'plain',
      style: props.bottomBtnStyle,
      onPress: withdraw,
    },
  ];
  const content = props.content ?? t('market_place.des_market_place', { partnerName });
  return <Notice {...props} {...{ visible, hide: withdraw, content, buttons }} />;
}

/** A partner's page did not open. */
export function MarketPlaceOpenFailModal({ ref, onConfirm, ...props }: Common & { ref?: Ref<NoticeHandle> }) {
  const [visible, setVisible] = useState(false);
  const [reason, setReason] = useState<string>();
  const hide = () => setVisible(false);
  useImperativeHandle(ref, () => ({
    show: (why) => {
      setReason(why);
      setVisible(true);
    },
    hide,
  }));
  const understood: BoxButton = {
    text: t('market_place.understood'),
    style: props.topBtnStyle,
    onPress: () => {
      hide();
      onConfirm?.();
    },
  };
  const content = props.content || reason || t('market_place.open_partner_fail');
  return <Notice {...props} {...{ visible, hide, content, buttons: [understood] }} />;
}
