import { StyleSheet, View } from 'react-native';
import { EmptyState } from '#/components/messages/EmptyState';
import { Loaded } from '#/components/messages/Loaded';
import { Page } from '#/components/pages/Page';
import { useLoad } from '#/core/load';
import { t } from '#/core/translator';
import { accountOperations } from '../state/account';

/** Stands while the app does not hold the account that was asked for, and asks the bank for it. */
export function AbsentAccount({ title }: { title: string }) {
  const listed = useLoad(accountOperations.getAcountList);
  return (
    <Page ground title={title}>
      <View style={styles.middle}>
        <Loaded<unknown> from={listed} failed={t('account.not_loaded')}>
          {() => <EmptyState text={t('application.message_empty_result')} />}
        </Loaded>
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
