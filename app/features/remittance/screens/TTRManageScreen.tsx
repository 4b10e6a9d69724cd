import { useState } from 'react';
import { PagedRows } from '#/components/lists/PagedRows';
import type { StatusKind } from '#/components/lists/StatusTag';
import { EmptyState } from '#/components/messages/EmptyState';
import { KindTabs } from '#/components/pages/KindTabs';
import { Page } from '#/components/pages/Page';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { type TextKey, t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { scaled } from '#/themes/scale';
import { type ApplicationSearch, BUSINESS, type FileTab, STATUS_MANAGE } from '../codes';
import { type Fact, FileCard } from '../components/FileCard';
import type { FileRow } from '../records';
import { renew } from '../renew';
import type { RemittanceRoutes } from '../routes';
import { ttrOperations } from '../state';
import { usePages } from '../usePages';

const { toStringServerDate: day, toStringServerDateWithTime: time } = Utils;
const { APPROVED, NEED_SUPPLEMENT, PROCESSING, EXPIRED } = STATUS_MANAGE;

type Tab = {
  title: TextKey;
  code: ApplicationSearch;
  status: StatusKind;
  facts: (file: FileRow) => Fact[];
  /** Without it a file of this tab opens nothing. */
  open?: (file: FileRow) => void;
};

const isValid = ({ expiredDocument, expiredApprove }: FileRow) => !expiredDocument && !expiredApprove;
const answered = ({ submitedAt, deadlineForSubmission }: FileRow): Fact[] => [
  { label: t('ttr.qzb_response'), value: day(submitedAt) },
  { label: t('ttr.add_doc_time'), value: day(deadlineForSubmission) },
];

const TABS: Record<FileTab, Tab> = {
  [APPROVED]: {
    title: 'ttr.approve',
    code: 'APPLICATION_APPROVE',
    status: 'done',
    facts: (file) => [
      { label: t('ttr.approve_time'), value: time(file.approvedTime) },
      {
        label: t('ttr.transfer_time_max'),
        value: day(file.limitEndDate),
        note: file.expiredDocument && t('ttr.doc_expired'),
      },
    ],
    open: (data) =>
      isValid(data) ? push('DocumentDetailScreen', { data, isProcessing: false, docStatus: APPROVED }) : renew(data),
  },
  [NEED_SUPPLEMENT]: {
    title: 'ttr.need_supplement',
    code: 'APPLICATION_UPDATE',
    status: 'wanted',
    facts: answered,
    open: (data) => push('IntroDocumentDetailScreen', { data }),
  },
  [PROCESSING]: {
    title: 'ttr.processing',
    code: 'APPLICATION_PROCESS',
    status: 'running',
    facts: ({ createdAt }) => [{ label: t('ttr.doc_create_time'), value: time(createdAt) }],
    open: (data) => push('DocumentDetailScreen', { data, isProcessing: true, docStatus: PROCESSING }),
  },
  [EXPIRED]: { title: 'ttr.expired', code: 'APPLICATION_EXPIRE', status: 'quiet', facts: answered },
};
const ORDER: readonly FileTab[] = [APPROVED, NEED_SUPPLEMENT, PROCESSING, EXPIRED];

/** An approved file says whether money can still be sent under it, any other what its tab says. */
function statusOf(tab: Tab, file: FileRow) {
  if (tab !== TABS[APPROVED]) return { kind: tab.status, text: t(tab.title) };
  if (isValid(file)) return { kind: 'done', text: t('ttr.validate_doc') } as const;
  return { kind: 'refused', text: t('ttr.invalidate_doc') } as const;
}

/** The files of one tab, however many there are. */
function TTRDocumentList({ tab }: { tab: Tab }) {
  const pages = usePages<FileRow>(undefined, (place) =>
    ttrOperations.filterDocument({
      type: BUSINESS.CREATE_DOC,
      taskDefinitionKey: null,
      sortField: 'id',
      sortOrder: 0,
      code: tab.code,
      ...place,
    }),
  );
  const empty = (
    <EmptyState text={t('ttr.empty')} button={t('ttr.createFile')} onPress={() => push('TTRCreateFileScreen')} />
  );
  return (
    <PagedRows
      pages={pages}
      empty={empty}
      failed={t('application.list_not_loaded')}
      contentContainerStyle={{ paddingTop: scaled(12) }}
    >
      {(file) => (
        <FileCard
          file={file}
          status={statusOf(tab, file)}
          facts={tab.facts(file)}
          onPress={tab.open && (() => tab.open?.(file))}
        />
      )}
    </PagedRows>
  );
}

/** The customer's remittance files, by what the bank has decided. */
export default function TTRManageScreen({ route }: ScreenProps<RemittanceRoutes['TTRManageScreen']>) {
  const [status, setStatus] = useState(route.params?.status ?? APPROVED);
  return (
    <Page ground title={t('ttr.manage_doc')}>
      <KindTabs
        tabs={ORDER.map((key) => [String(key), t(TABS[key].title)] as const)}
        value={String(status)}
        onChange={(key) => setStatus(Number(key) as FileTab)}
      />
      <TTRDocumentList key={status} tab={TABS[status]} />
    </Page>
  );
}
