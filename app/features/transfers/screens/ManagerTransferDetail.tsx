import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { ConfirmItem } from '#/components/lists/ConfirmItem';
import { Page } from '#/components/pages/Page';
import { useCommand } from '#/core/hold';
import { pop } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { accountText } from '#/core/utils/figures';
import { scaled } from '#/themes/scale';
import { ManagedTransferDeleteModal } from '../components/ManagedTransferDeleteModal';
import type { ScheduleRoutes } from '../scheduleRoutes';
import { historyTransferOperations } from '../state/managertransfer';

const account = (name?: string, no?: string) => [name, no].filter(Boolean).join(' - ');

/** One scheduled transfer, which can be called off here. */
export default function ManagerTransferDetail({ route }: ScreenProps<ScheduleRoutes['ManagerTransferDetail']>) {
  const { item } = route.params;
  const [asking, setAsking] = useState(false);
  const [command, deleting] = useCommand();

  const remove = async () => {
    await command(historyTransferOperations.deleteHistoryTransfer({ tranSn: item.tranSn, hisType: item.hisType }));
    // The list shows which of them are left, whatever the bank has said.
    pop();
  };
  const { beneficiaryAccountNo: no, beneficiaryBankName } = item;
  const receiver = beneficiaryBankName ? no : accountText(no);
  return (
    <Page title={t('transfer.manager_transfer')} subTitle={t('transfer.manager_transfer_detail')}>
      <ScrollView contentContainerStyle={styles.rows}>
        <ConfirmItem
          icon={false}
          title={t('transfer.from_account')}
          content={account(item.rolloutAccountName, accountText(item.rolloutAccountNo))}
        />
        <ConfirmItem
          icon={false}
          title={t('transfer.benefit_account')}
          content={account(item.beneficiaryName, receiver)}
        />
        <ConfirmItem icon={false} title={t('transfer.amount')} amount={item.amount} />
        <Text accessibilityRole="header" style={styles.heading}>
          {t('transfer.time')}
        </Text>
        <View style={styles.dates}>
          <ConfirmItem
            icon={false}
            title={t('transfer.start_date')}
            content={item.detailScheduleFrom}
            style={styles.date}
          />
          <ConfirmItem
            icon={false}
            title={t('transfer.to_date')}
            content={item.detailScheduleEnd}
            style={styles.date}
          />
        </View>
        <ConfirmItem icon={false} title={t('transfer.frequency_transfer')} content={item.detailScheduleType} />
      </ScrollView>
      <ConfirmButton text={t('action.action_delete')} loading={deleting} onPress={() => setAsking(true)} />
      <ManagedTransferDeleteModal visible={asking} handleModal={setAsking} onConfirm={remove} />
    </Page>
  );
}

const styles = StyleSheet.create({
  rows: { paddingHorizontal: scaled(16), paddingBottom: scaled(24) },
  heading: { paddingTop: scaled(16), fontWeight: 'bold' },
  dates: { flexDirection: 'row', gap: scaled(16) },
  date: { flex: 1 },
});
