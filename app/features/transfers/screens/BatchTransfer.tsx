import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingMark } from '#/components/basics/Loading';
import { Text } from '#/components/basics/Text';
import { PillButton } from '#/components/buttons/Button';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { useVisit } from '#/components/hooks/useVisit';
import { Topbar } from '#/components/pages/Topbar';
import { useAsk } from '#/core/ask';
import { navigate } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch, useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { scaled } from '#/themes/scale';
import { type BatchNoticeHandle, BatchNoticeModal } from '../components/BatchNoticeModal';
import { BatchReceivers } from '../components/BatchReceivers';
import { BatchSum } from '../components/BatchSum';
import { cardStyle } from '../components/TotalsCard';
import { usePreparedGate } from '../form/usePreparedGate';
import type { InterbankRoutes } from '../interbankRoutes';
import { transferOperations } from '../state/transfer';

/** A list of transfers that the bank keeps under a number: looked over before it is paid. */
export default function BatchTransfer({ route }: ScreenProps<InterbankRoutes['BatchTransfer']>) {
  const batchNo = route.params?.batchno;
  const { listBatch, rolloutAcc } = useSelector(({ transfer }) => transfer);
  const account = rolloutAcc.find(({ acctNo }) => acctNo === listBatch?.rolloutAccountNo);
  /** Why the bank does not show the list, for example because it has been paid. */
  const [refusal, setRefusal] = useState('');
  const [askList, loading] = useAsk();
  const [ask, busy] = useAsk();
  const { pass, prompts } = usePreparedGate();
  const closed = useRef<BatchNoticeHandle>(null);
  useVisit(route.key, undefined, () => dispatch(transferOperations.reset()));

  const load = async () => {
    if (!batchNo) return;
    setRefusal('');
    const answer = await askList(transferOperations.getListBatch({ batchNo }), { repeatable: true });
    if (!answer.ok && answer.failure.answered) setRefusal(answer.failure.message);
  };
  const open = useEffectEvent(() => {
    if (!rolloutAcc.length) dispatch(transferOperations.getRolloutAcc());
    void load();
  });
  useEffect(() => open(), [batchNo]);

  const goOn = async () => {
    const { items, rolloutAccountNo } = listBatch ?? {};
    const answer = await ask(transferOperations.batchTransferPrepare({ items, rolloutAccountNo }), {
      repeatable: true,
    });
    if (!answer.ok || !answer.data) return;
    const { isWorkingTime } = answer.data;
    pass(answer.data, () => {
      if (isWorkingTime === false) closed.current?.show();
      else navigate('BatchTransferConfirm', { defaultAccount: account });
    });
  };

  return (
    <View style={cardStyle.page}>
      <Topbar
        title={t('batch_transfer.transfer')}
        subTitle={t('batch_transfer.batch_transfer')}
        onBack={() => navigate('HomeScreen')}
      />
      {listBatch ? (
        <>
          <BatchReceivers
            counted
            batch={listBatch}
            header={<BatchSum batch={listBatch} account={account} />}
            onPress={(receivedInfo) => navigate('ReceivedInfo', { receivedInfo })}
          />
          <ConfirmButton loading={busy} onPress={goOn} />
        </>
      ) : (
        <View style={styles.middle}>
          {loading ? (
            <LoadingMark />
          ) : (
            <>
              <Text style={styles.text}>{refusal || t('batch_transfer.not_found')}</Text>
              {!refusal && <PillButton text={t('application.try_again')} onPress={load} />}
            </>
          )}
        </View>
      )}
      {prompts}
      <BatchNoticeModal ref={closed} onBackdropPress content={t('batch_transfer.message_not_working_time')} />
    </View>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: scaled(20), padding: scaled(24) },
  text: { textAlign: 'center' },
});
