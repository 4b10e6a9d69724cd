import { EmptyState } from '#/components/messages/EmptyState';
import { Page } from '#/components/pages/Page';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { BUSINESS } from '../codes';
import { DayList } from '../components/DayList';
import { FileCard } from '../components/FileCard';
import type { TracingRequestItem } from '../records';
import { ttrOperations } from '../state';
import { progressOf } from '../tracing/tracing';
import { usePages } from '../usePages';

const search = (place: object) =>
  ttrOperations.getTransferHistory({
    type: BUSINESS.CHECKING_TYPE,
    code: 'APPLICATION_INVEST',
    taskDefinitionKey: null,
    sortField: 'id',
    sortOrder: 0,
    ...place,
  });

/** "20261223T161500" was at 16:15. */
const hourOf = ({ createdAt }: TracingRequestItem) =>
  createdAt
    ?.match(/T(\d\d):?(\d\d)/)
    ?.slice(1)
    .join(':');

/** What the customer has asked about orders abroad, day by day. */
export default function TTRManageCheckScreen() {
  const pages = usePages<TracingRequestItem>(undefined, search);
  const empty = (
    <EmptyState
      text={t('ttr.no_tracing')}
      button={t('ttr.manage_transfer_order')}
      onPress={() => push('TTRManageTransferScreen')}
    />
  );
  return (
    <Page ground title={t('ttr.tracing_management')}>
      <DayList
        pages={pages}
        timeOf={({ createdAt }) => createdAt}
        keyOf={({ requestCode }) => requestCode}
        empty={empty}
      >
        {(item) => {
          const { kind, text } = progressOf(item) ?? { kind: 'running', text: undefined };
          return (
            <FileCard
              file={{ ...item, purposeCode: item.purposeCode ?? '', currency: item.currency ?? '' }}
              status={{ kind, text: text ? t(text) : '' }}
              facts={[
                { label: t('ttr.order_code'), value: item.transactionRemitNo },
                { label: t('ttr.asked_at'), value: hourOf(item) },
              ]}
              onPress={() => push('TTRCheckDetailScreen', { data: item })}
            />
          );
        }}
      </DayList>
    </Page>
  );
}
