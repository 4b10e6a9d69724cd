import { View } from 'react-native';
import { TextLink } from '#/components/basics/TextLink';
import type { StatusKind } from '#/components/lists/StatusTag';
import { EmptyState } from '#/components/messages/EmptyState';
import { Topbar } from '#/components/pages/Topbar';
import { push } from '#/core/navigation';
import { type TextKey, t } from '#/core/translator';
import { useHandedOn } from '#/core/useEvent';
import { Colors } from '#/themes/colors';
import { Helpers } from '#/themes/helpers';
import { BUSINESS } from '../codes';
import { DayList } from '../components/DayList';
import { FileCard } from '../components/FileCard';
import type { TransferOrderSummary } from '../records';
import type { TransferOrderSearch } from '../routes';
import { ttrOperations } from '../state';
import { usePages } from '../usePages';

const STATUS: Partial<Record<string, { kind: StatusKind; text: TextKey }>> = {
  SUCCESS: { kind: 'done', text: 'ttr.success' },
  ERROR: { kind: 'refused', text: 'ttr.error' },
};
const UNDER_WAY = { kind: 'refused', text: 'ttr.processing' } as const;

/** The customer's transfer orders, day by day. */
export default function TTRManageTransferScreen() {
  const pages = usePages<TransferOrderSummary, TransferOrderSearch | undefined>(undefined, (place, search) =>
    ttrOperations.getTransferHistory({
      type: BUSINESS.TRANSFER_TYPE,
      code: 'APPLICATION_REMITTANCE',
      taskDefinitionKey: null,
      ...search,
      sortField: 'id',
      sortOrder: 0,
      ...place,
    }),
  );
  const onSearchCallback = useHandedOn('search', pages.ask);
  const showAll = { button: t('ttr.all_orders'), onPress: () => pages.ask(undefined) };
  const empty = pages.question ? (
    <EmptyState text={t('ttr.no_order_found')} {...showAll} />
  ) : (
    <EmptyState
      text={t('ttr.empty')}
      button={t('ttr.create_transfer_order')}
      onPress={() => push('TTRValidDocumentScreen')}
    />
  );
  return (
    <View style={[Helpers.fill, { backgroundColor: Colors.ground }]}>
      <Topbar
        title={t('ttr.manage_transfer_order')}
        rightIcon="icon-ttr-search"
        onRightPress={() => push('TTRSearchOrderTransferScreen', { onSearchCallback })}
      />
      {!!pages.question && !!pages.list.data?.length && <TextLink text={showAll.button} onPress={showAll.onPress} />}
      <DayList
        pages={pages}
        timeOf={(order) => order.transactionDate}
        keyOf={(order) => order.requestCode}
        empty={empty}
      >
        {(order) => {
          const { kind, text } = STATUS[order.transactionStatus ?? ''] ?? UNDER_WAY;
          return (
            <FileCard
              file={{ ...order, purposeCode: order.purposeCode ?? '', currency: order.currency ?? '' }}
              status={{ kind, text: t(text) }}
              facts={[{ label: t('ttr.order_code'), value: order.transactionRemitNo }]}
              onPress={() => push('OrderTransferDetailScreen', { data: order, onDeleteCallback: pages.list.retry })}
            />
          );
        }}
      </DayList>
    </View>
  );
}
