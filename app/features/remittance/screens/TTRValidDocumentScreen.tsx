import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { ConfirmButtonWhite } from '#/components/buttons/ConfirmButtonWhite';
import { Topbar } from '#/components/pages/Topbar';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { Helpers } from '#/themes/helpers';
import { scaled } from '#/themes/scale';
import { BUSINESS } from '../codes';
import { FileCard } from '../components/FileCard';
import { Loaded } from '../components/Loaded';
import type { FileRow } from '../records';
import { renew } from '../renew';
import { ttrOperations } from '../state';
import { useLoad } from '../useLoad';

const search = () =>
  ttrOperations.getValidDoc({
    type: BUSINESS.CREATE_DOC,
    code: 'APPLICATION_ACTIVE',
    taskDefinitionKey: null,
    sortField: 'id',
    sortOrder: 0,
    rows: 100,
    first: 0,
  });

/** Transfers can be ordered to the end of the last day. */
const isOpen = ({ limitEndDate = '' }: FileRow) => Utils.getDayDiff(new Date(), limitEndDate) >= 0;
const order = (data: FileRow) => push('DocumentDetailScreen', { data, isProcessing: false });

function factsOf(file: FileRow) {
  const open = isOpen(file);
  return [
    {
      label: t('ttr.approve_time'),
      value: Utils.toStringServerDateWithTime(file.approvedTime),
      right: t(open ? 'ttr.validate_doc' : 'ttr.invalidate_doc'),
      color: open ? '#43D828' : '#E42A11',
    },
    {
      label: t('ttr.transfer_time_max'),
      value: Utils.toStringServerDate(file.limitEndDate),
      right: open ? undefined : t('ttr.doc_expired'),
      color: Colors.gray400,
    },
  ];
}

/** The approved files; money is sent under one of them. */
export default function TTRValidDocumentScreen() {
  const { state, data, load } = useLoad(search, '');
  const files = (data && 'items' in data && data.items) || [];
  return (
    <View style={[Helpers.fill, { backgroundColor: Colors.mainBg }]}>
      <Topbar title={t('ttr.create_transfer_order')} />
      <Text style={styles.note}>{t('ttr.select_valid_doc')}</Text>
      <ScrollView style={Helpers.fill} refreshControl={<RefreshControl refreshing={false} onRefresh={load} />}>
        <Loaded state={state} failure={t('ttr.list_not_loaded')} onRetry={load} empty={!files.length}>
          {files.map((file) => (
            <FileCard
              key={file.requestCode}
              file={file}
              facts={factsOf(file)}
              onPress={() => (isOpen(file) ? order(file) : renew(file))}
            />
          ))}
        </Loaded>
      </ScrollView>
      <ConfirmButtonWhite text={`+ ${t('ttr.create_new_doc')}`} onPress={() => push('TTRCreateFileScreen')} />
    </View>
  );
}

const styles = StyleSheet.create({
  note: { paddingHorizontal: scaled(16), paddingVertical: scaled(12), lineHeight: scaled(20), color: Colors.gray400 },
});
