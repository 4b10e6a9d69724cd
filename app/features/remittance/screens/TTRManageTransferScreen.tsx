import { useState } from 'react';
import { View } from 'react-native';
import { Topbar } from '#/components/pages/Topbar';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Helpers } from '#/themes/helpers';
import { BUSINESS } from '../codes';
import { DayList } from '../components/DayList';
import { FileCard } from '../components/FileCard';
import type { TransferOrderSummary } from '../records';
import type { OrderSearch } from '../routes';
import { ttrOperations } from '../state';
import { usePages } from '../usePages';

const STATUS: Partial<Record<string, ['ttr.success' | 'ttr.error', string]>> = {
  SUCCESS: ['ttr.success', '#43D828'],
  ERROR: ['ttr.error', '#E42A11'],
};

/** The customer's transfer orders, day by day. */
export default function TTRManageTransferScreen() {
  const [search, setSearch] = useState<OrderSearch>();
  const pages = usePages<TransferOrderSummary>(
    (place) =>
      ttrOperations.getTransferHistory({
        type: BUSINESS.TRANSFER_TYPE,
        code: 'APPLICATION_REMITTANCE',
        taskDefinitionKey: null,
        ...search,
        sortField: 'id',
        sortOrder: 0,
        ...place,
      }),
    search,
  );
  return (
    <View style={[Helpers.fill, { backgroundColor: Colors.mainBg }]}>
      <Topbar
        title={t('ttr.manage_transfer_order')}
        rightIcon="icon-ttr-search"
        onRightPress={() => push('TTRSearchOrderTransferScreen', { onSearchCallback: setSearch })}
      />
      <DayList pages={pages} timeOf={(order) => order.transactionDate} keyOf={(order) => order.requestCode}>
        {(order) => {
          const [status, color] = STATUS[order.transactionStatus ?? ''] ?? ['ttr.processing' as const, '#E42A11'];
          return (
            <FileCard
              file={{ ...order, purposeCode: order.purposeCode ?? '', currency: order.currency ?? '' }}
              facts={[{ label: t('ttr.order_code'), value: order.transactionRemitNo, right: t(status), color }]}
              onPress={() => push('OrderTransferDetailScreen', { data: order, onDeleteCallback: pages.reload })}
            />
          );
        }}
      </DayList>
    </View>
  );
}
