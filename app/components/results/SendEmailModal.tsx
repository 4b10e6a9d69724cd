import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextInput } from '#/components/fields/TextInput';
import { MessageBox } from '#/components/messages/MessageBox';
import type { Outcome } from '#/core/api/types';
import { useAsk } from '#/core/ask';
import { resourceHttp } from '#/core/house';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';

type Props = {
  visible: boolean;
  /** Asked for false when the box is to close. */
  handleModal: (visible: boolean) => void;
  tokenTransaction?: string;
  /** The address that the bank has on record. */
  rsEmail?: string;
  /** The owner's own way of sending; the box closes when it succeeds and stays open for another try when not. */
  onSendEmail?: (email: string) => Promise<Pick<Outcome<unknown>, 'ok'>>;
  onModalHide?: () => void;
  onConfirm?: unknown;
};

const sendReceipt = (tokenTransaction: string | undefined, email: string) => ({
  type: 'transfer/SEND_EMAIL',
  meta: { ...resourceHttp.transferSendMail, body: { tokenTransaction, email } },
});

/** Sends the receipt of a finished transaction by e-mail. */
export function SendEmailModal({ visible, handleModal, tokenTransaction, rsEmail = '', ...props }: Props) {
  const { onSendEmail, onModalHide } = props;
  const [typed, setTyped] = useState('');
  const [sending, setSending] = useState(false);
  const [ask] = useAsk();
  const close = () => handleModal(false);

  const send = async () => {
    // The keyboard's "done" can be pressed on while the button rests.
    if (sending) return;
    const typedPlain = Utils.clean_vietnamese(typed.trim());
    const email = rsEmail || typedPlain;
    if (!email) return Utils.toast(t('application.input_empty'));
    setSending(true);
    const { ok } = await (onSendEmail?.(email) ?? ask(sendReceipt(tokenTransaction, email)));
    setSending(false);
    if (!ok) return;
    close();
    Utils.toast(t('application.mess_send_email_succ'));
  };
  return (
    <MessageBox
      visible={visible}
      title={t('application.send_email')}
      capitals
      inRow
      buttons={[
        { text: t('action.action_cancel'), onPress: close, look: 'grey' },
        { text: t('action.action_done'), onPress: send, loading: sending },
      ]}
      onDismiss={close}
      onHidden={() => {
        setTyped('');
        onModalHide?.();
      }}
    >
      <View style={styles.line}>
        <TextInput
          accessibilityLabel="Email"
          placeholder="Email"
          placeholderTextColor={Colors.gray7}
          value={rsEmail || typed}
          editable={!rsEmail}
          onChangeText={setTyped}
          onSubmitEditing={send}
          autoFocus
          autoCorrect={false}
          autoCapitalize="none"
          autoComplete="email"
          keyboardType="email-address"
          returnKeyType="done"
          style={styles.field}
        />
      </View>
    </MessageBox>
  );
}

const styles = StyleSheet.create({
  line: { width: '100%', borderBottomWidth: 1, borderBottomColor: Colors.gray4, marginBottom: scaled(8) },
  field: { height: 44, fontSize: 16 },
});
