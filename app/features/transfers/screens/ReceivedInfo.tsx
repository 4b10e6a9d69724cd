import { ScrollView, StyleSheet } from 'react-native';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { ConfirmItem } from '#/components/lists/ConfirmItem';
import { Page } from '#/components/pages/Page';
import { Note } from '#/components/sheets/Note';
import { Config } from '#/core/config';
import { pop } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { scaled } from '#/themes/scale';
import { receiverNo } from '../components/BatchReceivers';
import type { InterbankRoutes } from '../interbankRoutes';
import type { BatchItem } from '../records';
import { transferSelectors } from '../state/selectors';

const bankOf = ({ beneficiaryBankName, beneficiaryBranchName }: BatchItem) =>
  beneficiaryBankName === 'QZB'
    ? Config.bankName
    : [beneficiaryBankName, beneficiaryBranchName].filter(Boolean).join(' - ');

/** One receiver of a list. */
export default function ReceivedInfo({ route }: ScreenProps<InterbankRoutes['ReceivedInfo']>) {
  const { receivedInfo } = route.params;
  const { amount, remark } = receivedInfo;
  return (
    <Page title={t('batch_transfer.transfer')} subTitle={t('batch_transfer.received_info')}>
      <ScrollView contentContainerStyle={styles.rows}>
        <ConfirmItem
          icon={false}
          title={t('batch_transfer.benefit_account')}
          content={receiverNo(receivedInfo)}
          subContent={receivedInfo.beneficiaryName}
          subContent2={bankOf(receivedInfo)}
        />
        <ConfirmItem
          icon={false}
          title={t('batch_transfer.amount')}
          amount={amount}
          subContent={transferSelectors.amountToWord(Number(amount) ? String(amount) : '')}
        />
        <ConfirmItem icon={false} title={t('batch_transfer.fee')} amount={receivedInfo.fee} />
        {!!remark && <ConfirmItem icon={false} title={t('batch_transfer.content')} content={remark} />}
        <Note content={t('transfer.note_internal')} />
      </ScrollView>
      <ConfirmButton text={t('batch_transfer.understand')} onPress={pop} />
    </Page>
  );
}

const styles = StyleSheet.create({ rows: { paddingHorizontal: scaled(16), paddingBottom: scaled(24) } });
