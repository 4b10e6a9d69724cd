import { StyleSheet, View } from 'react-native';
import { EmptyState } from '#/components/messages/EmptyState';
import { Loaded } from '#/components/messages/Loaded';
import { Topbar } from '#/components/pages/Topbar';
import { useLoad } from '#/core/load';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { accountOperations } from '../state/account';

/** Stands while the app does not hold the account that was asked for, and asks the bank for it. */
export function AbsentAccount({ title }: { title: string }) {
  const listed = useLoad(accountOperations.getAcountList);
  return (
    <View style={styles.page}>
      <Topbar title={title} />
      <View style={styles.middle}>
        <Loaded<unknown> from={listed} failed={t('account.not_loaded')}>
          {() => <EmptyState text={t('application.message_empty_result')} />}
        </Loaded>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.ground },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
