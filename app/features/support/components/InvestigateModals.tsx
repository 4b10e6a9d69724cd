import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { MarkedText } from '#/components/basics/MarkedText';
import { usePause } from '#/components/hooks/usePause';
import { MessageBox } from '#/components/messages/MessageBox';
import { Config } from '#/core/config';
import { eventBus } from '#/core/eventBus';
import { popToPop, push } from '#/core/navigation';
import { dispatch } from '#/core/store';
import { Utils } from '#/core/utils';
import { accountOperations } from '#/features/accounts/state/account';
import type { HistoryTransaction } from '#/features/accounts/state/records';
import { Colors } from '#/themes/colors';

type Props = { visible?: boolean; handleModal: (visible: boolean) => void };

const quiet = { color: Colors.gray350 };
const forget = () => dispatch(accountOperations.resetInvestigate());
const goHome = () => {
  popToPop();
  eventBus.emit('user_home');
};

const sentBefore = (date: string) =>
  [
    `Đã gửi tra soát vào ngày <b>${date}</b>`,
    'Xem chi tiết tại: ',
    '<b>Cài đặt - Quản lý tra soát </b>',
    'Quý khách muốn tiếp tục yêu cầu tra soát?',
  ].join('\n');
const NO_MORE = [
  'Đã hết số lần được phép tra soát ',
  'trực tuyến cho giao dịch này ',
  'Quý khách vui lòng <b>gọi trung tâm chăm sóc khách hàng </b>',
  'cuả QZB để được hỗ trợ',
].join('\n');
const SENT = [
  'Tra soát đã gửi thành công. ',
  'QZB sẽ kiểm tra và phản hồi trong ',
  ' thời gian nhanh nhất.',
  'Quý khách có thể xem phản hồi tại:',
  '<b> Quản lý tra soát</b>',
].join('\n');

type SentProps = Props & { exchange: HistoryTransaction; latestTimeInvest?: string | null };

/** The transaction has been questioned before; the customer may do so again. */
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
        { text: 'Huỷ', look: 'plain', textStyle: quiet, onPress: () => void cancel() },
        { text: 'Tiếp tục', look: 'plain', onPress: goOn },
      ]}
    >
      <MarkedText style={styles.text}>{sentBefore(latestTimeInvest ?? '')}</MarkedText>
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
        { text: 'Huỷ', look: 'plain', textStyle: quiet, onPress: close },
        { text: 'Gọi CSKH', look: 'plain', onPress: call },
      ]}
    >
      <MarkedText style={styles.text}>{NO_MORE}</MarkedText>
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
      title="Đã gửi tra soát "
      buttons={[
        { text: 'Quản lý tra soát', look: 'plain', onPress: () => void toRequests() },
        { text: 'Trang chủ', look: 'plain', onPress: () => void toHome() },
      ]}
    >
      <MarkedText style={styles.text}>{SENT}</MarkedText>
    </MessageBox>
  );
}

const styles = StyleSheet.create({ text: { lineHeight: 22, textAlign: 'center' } });
