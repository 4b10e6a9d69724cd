import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingMark } from '#/components/basics/Loading';
import { Text } from '#/components/basics/Text';
import { RetryNotice } from '#/components/messages/RetryNotice';
import { Topbar } from '#/components/pages/Topbar';
import { useAsk } from '#/core/ask';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { accountOperations } from '../state/account';

/** Stands while the app does not hold the account that was asked for, and asks the bank for it. */
export function AbsentAccount({ title }: { title: string }) {
  const [ask, loading] = useAsk();
  const [failed, setFailed] = useState(false);
  const load = async () => setFailed(!(await ask(accountOperations.getAcountList(), { repeatable: true })).ok);
  useEffect(() => {
    void load();
  }, []);
  return (
    <View style={styles.page}>
      <Topbar title={title} />
      <View style={styles.middle}>
        {loading ? (
          <LoadingMark />
        ) : failed ? (
          <RetryNotice text={t('account.not_loaded')} onRetry={load} />
        ) : (
          <Text>{t('application.message_empty_result')}</Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.mainBg },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
