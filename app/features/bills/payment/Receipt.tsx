/*
 * Draws the last page of a payment: the amount from the receipt, then whatever facts the caller
 * passes as children. One ref joins the frame with the share action, so both must be given the
 * same object. The left icon is turned off, and the footer button leaves by popping this screen,
 * which uncovers the one beneath.
 */
import { type ReactNode, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { AmountLabel } from '#/components/fields/AmountLabel';
import { ResultFrame, type ShareableResult } from '#/components/results/ResultFrame';
import { shareAction } from '#/components/results/shareAction';
import { Config } from '#/core/config';
import { pop } from '#/core/navigation';
import { t } from '#/core/translator';
import { openLink } from '#/platform/links';
import { Colors } from '#/themes/colors';
import type { BillPaymentCompleteResult } from '../records';

type Props = {
  receipt: BillPaymentCompleteResult;
  title: string;
  /** The facts of the payment. */
  children: ReactNode;
};

/** Where a bill or a top-up ends. It lies over the screen from which the form was opened. */
export function Receipt({ receipt, title, children }: Props) {
  const shared = useRef<ShareableResult>(null);
  const mail = {
    icon: 'icon-email',
    text: t('application.send_email'),
    // Starts a message to the support address from the configuration; nothing of the receipt is
    // put into it.
    onPress: () => void openLink(`mailto:${Config.supportEmail}`),
  } as const;
  return (
    <ResultFrame
      disableLeftIcon
      picture="success"
      title={title}
      shareRef={shared}
      actions={[mail, shareAction(shared)]}
      footer={<ConfirmButton text={t('application.another_transaction')} onPress={pop} />}
    >
      <AmountLabel value={receipt.amount} currency="VND" style={styles.amount} />
      {children}
    </ResultFrame>
  );
}

const styles = StyleSheet.create({
  amount: { marginBottom: 12, fontSize: 28, fontWeight: 'bold', textAlign: 'center', color: Colors.brand },
});
