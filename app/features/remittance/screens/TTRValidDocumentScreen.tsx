/*
 * Lists the approved files so that the customer can pick the one to send money under. The search
 * result is unwrapped by itemsOf and drawn as cards, and isOpen compares each file's last day with
 * the bank's clock. That one test sets the badge, the expiry note and the effect of a press, so
 * the three agree: an open file leads to its details and an expired one to renew. A new file can
 * be started from the button below the list.
 */
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { EmptyState } from '#/components/messages/EmptyState';
import { Loaded } from '#/components/messages/Loaded';
import { Page } from '#/components/pages/Page';
import { useLoad } from '#/core/load';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { bankNow } from '#/core/utils/bankNow';
import { Colors } from '#/themes/colors';
import { Helpers } from '#/themes/helpers';
import { scaled } from '#/themes/scale';
import { BUSINESS } from '../codes';
import { FileCard } from '../components/FileCard';
import { SecondButton } from '../components/SecondButton';
import { type FileRow, itemsOf } from '../records';
import { renew } from '../renew';
import { ttrOperations } from '../state';

/**
 * Asks for one page of up to 100 files, starting from the first. Nothing on this screen asks for a
 * further page, so the list ends there.
 */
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
const isOpen = ({ limitEndDate = '' }: FileRow) => Utils.getDayDiff(bankNow(), limitEndDate) >= 0;
/**
 * Reached only for a file that isOpen accepts. A difference of 0 days still counts as open, so a
 * file ending today can be used today, and tomorrow the difference is -1 and the press goes to
 * renew instead.
 */
const order = (data: FileRow) => push('DocumentDetailScreen', { data, isProcessing: false });

/** The approved files; money is sent under one of them. */
export default function TTRValidDocumentScreen() {
  // Asked for at each visit, because a file can expire or be added while other screens are open.
  const files = useLoad(search, { eachVisit: true });
  // The pull-down spinner is held at false, so pulling only starts a retry and the progress is
  // left to Loaded. The button stands outside the scrolled area and outside Loaded, which keeps a
  // new file within reach when the list is empty or couldn't be loaded.
  return (
    <Page ground title={t('ttr.create_transfer_order')}>
      <ScrollView style={Helpers.fill} refreshControl={<RefreshControl refreshing={false} onRefresh={files.retry} />}>
        <Loaded
          from={{ ...files, data: itemsOf(files.data) }}
          failed={t('application.list_not_loaded')}
          empty={<EmptyState text={t('ttr.empty')} />}
        >
          {(rows) => (
            <>
              <View style={styles.note}>
                <Icon name="info" size={20} color={Colors.info} />
                <Text style={styles.noteText}>{t('ttr.select_valid_doc')}</Text>
              </View>
              {rows.map((file) => (
                <FileCard
                  key={file.requestCode}
                  file={file}
                  status={
                    isOpen(file)
                      ? { kind: 'done', text: t('ttr.validate_doc') }
                      : { kind: 'refused', text: t('ttr.invalidate_doc') }
                  }
                  facts={[
                    { label: t('ttr.approve_time'), value: Utils.toStringServerDateWithTime(file.approvedTime) },
                    {
                      label: t('ttr.transfer_time_max'),
                      value: Utils.toStringServerDate(file.limitEndDate),
                      note: !isOpen(file) && t('ttr.doc_expired'),
                    },
                  ]}
                  onPress={() => (isOpen(file) ? order(file) : renew(file))}
                />
              ))}
            </>
          )}
        </Loaded>
      </ScrollView>
      <SecondButton text={`+ ${t('ttr.create_new_doc')}`} onPress={() => push('TTRCreateFileScreen')} />
    </Page>
  );
}

/**
 * The note's text takes the width left beside the icon; without flex a long sentence would run
 * past the edge of the row instead of wrapping.
 */
const styles = StyleSheet.create({
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(8),
    paddingHorizontal: scaled(16),
    paddingVertical: scaled(12),
  },
  noteText: { flex: 1, lineHeight: scaled(20), color: Colors.quiet },
});
