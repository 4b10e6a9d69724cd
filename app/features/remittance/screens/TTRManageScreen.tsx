import { useState } from 'react';
import { RefreshControl, ScrollView, View } from 'react-native';
import { KindTabs } from '#/components/pages/KindTabs';
import { Topbar } from '#/components/pages/Topbar';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { Helpers } from '#/themes/helpers';
import { scaled } from '#/themes/scale';
import { type ApplicationSearch, BUSINESS, type FileTab, STATUS_MANAGE } from '../codes';
import { type Fact, FileCard } from '../components/FileCard';
import { Loaded } from '../components/Loaded';
import type { FileRow } from '../records';
import { renew } from '../renew';
import type { RemittanceRoutes } from '../routes';
import { ttrOperations } from '../state';
import { useLoad } from '../useLoad';

const { toStringServerDate: day, toStringServerDateWithTime: moment } = Utils;
const { APPROVED, NEED_SUPPLEMENT, PROCESSING, EXPIRED } = STATUS_MANAGE;

type Tab = {
  title: 'ttr.approve' | 'ttr.need_supplement' | 'ttr.processing' | 'ttr.expired';
  code: ApplicationSearch;
  facts: (file: FileRow) => Fact[];
  /** Without it a file of this tab opens nothing. */
  open?: (file: FileRow) => void;
};

const isValid = ({ expiredDocument, expiredApprove }: FileRow) => !expiredDocument && !expiredApprove;
const answered = ({ submitedAt, deadlineForSubmission }: FileRow, right: string, color: string): Fact[] => [
  { label: t('ttr.qzb_response'), value: day(submitedAt), right, color },
  { label: t('ttr.add_doc_time'), value: day(deadlineForSubmission) },
];

const TABS: Record<FileTab, Tab> = {
  [APPROVED]: {
    title: 'ttr.approve',
    code: 'APPLICATION_APPROVE',
    facts: (file) => [
      {
        label: t('ttr.approve_time'),
        value: moment(file.approvedTime),
        right: t(isValid(file) ? 'ttr.validate_doc' : 'ttr.invalidate_doc'),
        color: isValid(file) ? '#43D828' : '#E42A11',
      },
      {
        label: t('ttr.transfer_time_max'),
        value: day(file.limitEndDate),
        right: file.expiredDocument ? t('ttr.doc_expired') : undefined,
        color: Colors.gray400,
      },
    ],
    open: (data) =>
      isValid(data) ? push('DocumentDetailScreen', { data, isProcessing: false, docStatus: APPROVED }) : renew(data),
  },
  [NEED_SUPPLEMENT]: {
    title: 'ttr.need_supplement',
    code: 'APPLICATION_UPDATE',
    facts: (file) => answered(file, t('ttr.need_supplement'), '#7954E8'),
    open: (data) => push('IntroDocumentDetailScreen', { data }),
  },
  [PROCESSING]: {
    title: 'ttr.processing',
    code: 'APPLICATION_PROCESS',
    facts: ({ createdAt }) => [
      {
        label: t('ttr.doc_create_time'),
        value: moment(createdAt),
        right: t('ttr.processing'),
        color: Colors.primary3,
      },
    ],
    open: (data) => push('DocumentDetailScreen', { data, isProcessing: true, docStatus: PROCESSING }),
  },
  [EXPIRED]: {
    title: 'ttr.expired',
    code: 'APPLICATION_EXPIRE',
    facts: (file) => answered(file, t('ttr.expired'), Colors.gray300),
  },
};
const ORDER: readonly FileTab[] = [APPROVED, NEED_SUPPLEMENT, PROCESSING, EXPIRED];

/** The customer's remittance files, by what the bank has decided. */
export default function TTRManageScreen({ route }: ScreenProps<RemittanceRoutes['TTRManageScreen']>) {
  const [status, setStatus] = useState(route.params?.status ?? APPROVED);
  const tab = TABS[status];
  const search = () =>
    ttrOperations.filterDocument({
      rows: 20,
      first: 0,
      type: BUSINESS.CREATE_DOC,
      taskDefinitionKey: null,
      sortField: 'id',
      sortOrder: 0,
      code: tab.code,
    });
  const { state, data, load } = useLoad(search, status);
  const files = (data && 'items' in data && data.items) || [];
  return (
    <View style={[Helpers.fill, { backgroundColor: Colors.mainBg }]}>
      <Topbar title={t('ttr.manage_doc')} />
      <KindTabs
        tabs={ORDER.map((key) => [String(key), t(TABS[key].title)] as const)}
        value={String(status)}
        onChange={(key) => setStatus(Number(key) as FileTab)}
      />
      <ScrollView
        refreshControl={<RefreshControl refreshing={false} onRefresh={load} />}
        contentContainerStyle={{ paddingVertical: scaled(12) }}
      >
        <Loaded state={state} failure={t('ttr.list_not_loaded')} onRetry={load} empty={!files.length}>
          {files.map((file) => (
            <FileCard
              key={file.requestCode}
              file={file}
              facts={tab.facts(file)}
              onPress={tab.open && (() => tab.open?.(file))}
            />
          ))}
        </Loaded>
      </ScrollView>
    </View>
  );
}
