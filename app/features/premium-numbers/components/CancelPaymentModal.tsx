import { StyleSheet } from 'react-native';
import { MarkedText } from '#/components/basics/MarkedText';
import { MessageBox } from '#/components/messages/MessageBox';
import { useCommand } from '#/core/hold';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import type { QuillaManagementItem } from '../records';
import { formatSpaceAccNumber } from '../rules';
import { quillaOperations } from '../state';

type Props = {
  /** The number that may be given up; the question stands as long as there is one. */
  item?: QuillaManagementItem;
  onClosePopup: () => void;
  onDone: () => void;
};

/** Asks before a number is let go: somebody else may have it at once. */
export function CancelPaymentModal({ item, onClosePopup, onDone }: Props) {
  const [send, busy] = useCommand();
  const release = async () => {
    await send(quillaOperations.quillaUnHoldAccount({ accountNumber: item?.accountNo }));
    // The list itself says what has become of the number.
    onDone();
  };
  return (
    <MessageBox
      fromBelow
      visible={!!item}
      title={t('quilla.notification_title')}
      buttons={[
        { text: t('quilla.cancel_payment'), onPress: release, loading: busy },
        { text: t('quilla.keep_account_no'), onPress: () => busy || onClosePopup(), look: 'plain' },
      ]}
    >
      <MarkedText style={styles.text} boldStyle={{ color: Colors.brand }}>
        {item && t('quilla.cancelPaymentMessage', { number: formatSpaceAccNumber(item.accountNo) })}
      </MarkedText>
    </MessageBox>
  );
}

const styles = StyleSheet.create({ text: { lineHeight: 22, textAlign: 'center' } });
