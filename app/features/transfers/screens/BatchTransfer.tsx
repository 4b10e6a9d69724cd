import { useRef } from 'react';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { useVisit } from '#/components/hooks/useVisit';
import { Page } from '#/components/pages/Page';
import { PendingPage } from '#/components/pages/PendingPage';
import { useAsk } from '#/core/ask';
import { useLookup } from '#/core/load';
import { navigate } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { type BatchNoticeHandle, BatchNoticeModal } from '../components/BatchNoticeModal';
import { BatchReceivers } from '../components/BatchReceivers';
import { BatchSum } from '../components/BatchSum';
import { leaveOrder } from '../form/useOrder';
import { usePreparedGate } from '../form/usePreparedGate';
import type { InterbankRoutes } from '../interbankRoutes';
import type { BatchItem } from '../records';
import { transferOperations } from '../state/transfer';

/** The bank wants its list back whole: what it left empty is read as missing, and would not be sent. */
const asWritten = (item: BatchItem) =>
  Object.fromEntries(Object.entries(item).map(([field, value]) => [field, value ?? '']));

/** A list of transfers that the bank keeps under a number: looked over before it is paid. */
export default function BatchTransfer({ route }: ScreenProps<InterbankRoutes['BatchTransfer']>) {
  const batchNo = route.params?.batchno;
  const rolloutAcc = useSelector(({ transfer }) => transfer.rolloutAcc);
  const list = useLookup(batchNo, (wanted) => transferOperations.getListBatch({ batchNo: wanted }));
  const listBatch = list.data;
  const account = rolloutAcc.find(({ acctNo }) => acctNo === listBatch?.rolloutAccountNo);
  useLookup(rolloutAcc.length ? undefined : '', transferOperations.getRolloutAcc);
  const [ask, busy] = useAsk();
  const { pass, prompts } = usePreparedGate();
  const closed = useRef<BatchNoticeHandle>(null);
  useVisit(route.key, undefined, leaveOrder);

  const goOn = async () => {
    const { items, rolloutAccountNo } = listBatch ?? {};
    const body = { items: items?.map(asWritten), rolloutAccountNo };
    const answer = await ask(transferOperations.batchTransferPrepare(body), { repeatable: true });
    if (!answer.ok || !answer.data) return;
    const prepared = answer.data;
    pass(prepared, () => {
      if (prepared.isWorkingTime === false) closed.current?.show();
      else if (listBatch) navigate('BatchTransferConfirm', { batch: listBatch, prepared, defaultAccount: account });
    });
  };

  const titles = { title: t('batch_transfer.transfer'), subTitle: t('batch_transfer.batch_transfer') };
  if (!listBatch) return <PendingPage {...titles} from={list} />;
  return (
    <Page {...titles} onBack={() => navigate('HomeScreen')}>
      <BatchReceivers
        counted
        batch={listBatch}
        header={<BatchSum batch={listBatch} account={account} />}
        onPress={(receivedInfo) => navigate('ReceivedInfo', { receivedInfo })}
      />
      <ConfirmButton loading={busy} onPress={goOn} />
      {prompts}
      <BatchNoticeModal ref={closed} onBackdropPress content={t('batch_transfer.message_not_working_time')} />
    </Page>
  );
}
