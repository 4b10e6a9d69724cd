/*
 * Shows the name and account number of one row and asks whether to delete it. The owner supplies
 * the row and holds `visible`; confirming hands that same row back. Every way out tells
 * `handleModal` false, and `onModalHide` follows on cancelling and when the box has gone.
 */
import { StyleSheet } from 'react-native';
import { Divider } from '#/components/basics/Divider';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { OwnCorners } from '#/themes/sizes';
import { MessageBox } from './MessageBox';

type DeletableRow = {
  beneficiaryAlias?: string | null;
  /** Names a row without a label of the customer's own. */
  beneficiaryName?: string | null;
  beneficiaryAccountNo?: string | null;
};

/**
 * Generic over the row, so `onConfirm` gets the caller's full type back and not just the three
 * fields shown here.
 */
type Props<Row> = {
  visible: boolean;
  data?: Row | null;
  handleModal?: (visible: boolean) => void;
  onConfirm?: (row: Row) => void;
  /** Told when the customer cancels, and once the box has gone. */
  onModalHide?: () => void;
};

/** Repeats what is about to be deleted. Deleting is the screen's matter. */
export function DeleteRowConfirmDialog<Row extends DeletableRow>({ visible, data, ...props }: Props<Row>) {
  const { handleModal, onConfirm, onModalHide } = props;
  const close = () => handleModal?.(false);
  // Serves the cancel button and also the end of hiding. One cancellation can therefore call both
  // callbacks twice, and after a confirmation `onModalHide` still comes through `onHidden`.
  const leave = () => {
    close();
    onModalHide?.();
  };
  // Without a row the box only closes, and `onConfirm` is not called.
  const confirm = () => {
    close();
    if (data) onConfirm?.(data);
  };
  return (
    <MessageBox
      inRow
      capitals
      name={t('transfer.delete_info')}
      corners={[OwnCorners.deletion, OwnCorners.deletion]}
      visible={visible}
      buttons={[
        { text: t('action.action_cancel'), onPress: leave, look: 'grey' },
        { text: t('action.action_done'), onPress: confirm },
      ]}
      onDismiss={close}
      onHidden={leave}
    >
      <Icon name="delete" size={50} color={Colors.brand} style={styles.icon} />
      <Text style={styles.question}>{t('transfer.delete_info')}</Text>
      <Text style={styles.fact}>{data?.beneficiaryAlias || data?.beneficiaryName}</Text>
      <Divider color={Colors.gray4} />
      <Text style={[styles.fact, { color: Colors.gray1 }]}>{data?.beneficiaryAccountNo}</Text>
      <Divider color={Colors.gray4} />
    </MessageBox>
  );
}

const styles = StyleSheet.create({
  icon: { alignSelf: 'center' },
  question: { marginVertical: scaled(12), fontSize: 16, textAlign: 'center' },
  fact: { marginVertical: scaled(10) },
});
