import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { MarkedText } from '#/components/basics/MarkedText';
import { usePause } from '#/components/hooks/usePause';
import { MessageBox } from '#/components/messages/MessageBox';
import { Config } from '#/core/config';
import { eventBus } from '#/core/eventBus';
import { popToPop, push } from '#/core/navigation';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { accountOperations } from '#/features/accounts/state/account';
import type { HistoryTransaction } from '#/features/accounts/state/records';
import { Colors } from '#/themes/colors';

type Props = { visible?: boolean; handleModal: (visible: boolean) => void };

const quiet = { color: Colors.faint };
const forget = () => dispatch(accountOperations.resetInvestigate());
const goHome = () => {
  popToPop();
  eventBus.emit('user_home');
};

type SentProps = Props & { exchange: HistoryTransaction; latestTimeInvest?: string | null };

/**
 * The transaction has been questioned before; the customer may do so again. This box and the next go with the older form:
 * the page of a transaction says the same in alerts that lead to the newer one.
 */
export function InvestigateSentModal({ visible = false, exchange, latestTimeInvest, handleModal }: SentProps) {
  const pause = usePause();
  const cancel = async () => {
    await pause(300);
    handleModal(false);
    forget();
    goHome();
  };
  const goOn = () => {
    handleModal(false);
    forget();
    push('InvestigateScreen', { exchange });
  };
  return (
    <MessageBox
      inRow
      visible={visible}
      buttons={[
        { text: t('action.action_cancel'), look: 'plain', textStyle: quiet, onPress: () => void cancel() },
        { text: t('action.action_continue'), look: 'plain', onPress: goOn },
      ]}
    >
      <MarkedText style={styles.text}>{t('investigate.sent_before', { date: latestTimeInvest ?? '' })}</MarkedText>
    </MessageBox>
  );
}

/** The transaction cannot be questioned online any more. */
export function InvestigateLimitModal({ visible = false, handleModal }: Props) {
  const close = () => {
    handleModal(false);
    forget();
  };
  const call = () => {
    close();
    void Utils.phoneCall(Config.phoneNumber);
  };
  return (
    <MessageBox
      inRow
      visible={visible}
      buttons={[
        { text: t('action.action_cancel'), look: 'plain', textStyle: quiet, onPress: close },
        { text: t('investigate.call'), look: 'plain', onPress: call },
      ]}
    >
      <MarkedText style={styles.text}>{t('investigate.no_more')}</MarkedText>
    </MessageBox>
  );
}

/** The request has been sent. Once left, it stays away for as long as its screen is there. */
export function InvestigateSuccessModal({ visible = false }: { visible?: boolean }) {
  const [dismissed, setDismissed] = useState(false);
  const pause = usePause();
  const toRequests = async () => {
    await pause(500);
    setDismissed(true);
    push('MessageScreen');
  };
  const toHome = async () => {
    setDismissed(true);
    await pause(500);
    goHome();
  };
  return (
    <MessageBox
      inRow
      visible={visible && !dismissed}
      title={t('investigate.sent')}
      buttons={[
        { text: t('investigate.manage'), look: 'plain', onPress: () => void toRequests() },
        { text: t('main.home'), look: 'plain', onPress: () => void toHome() },
      ]}
    >
      <MarkedText style={styles.text}>{t('investigate.sent_text')}</MarkedText>
    </MessageBox>
  );
}

const styles = StyleSheet.create({ text: { lineHeight: 22, textAlign: 'center' } });
