import { useState } from 'react';
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { AmountLabel } from '#/components/fields/AmountLabel';
import { FormRow } from '#/components/fields/FormRow';
import { EmptyState } from '#/components/messages/EmptyState';
import { Loaded } from '#/components/messages/Loaded';
import { Page } from '#/components/pages/Page';
import { useLoad } from '#/core/load';
import { push, replace } from '#/core/navigation';
import { t } from '#/core/translator';
import { accountText } from '#/core/utils/figures';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { odSavingOperations } from '../state/overdraft';

/** The customer's overdrafts that savings secure. */
export default function ODListScreen() {
  const found = useLoad(odSavingOperations.getODList);
  const [refreshing, setRefreshing] = useState(false);
  // One that was asked for may still be on its way.
  const refresh = async () => {
    setRefreshing(true);
    await found.retry();
    setRefreshing(false);
  };
  return (
    <Page ground title={t('overdraft.fromOnlineSaving.title')} subTitle={t('overdraft.fromOnlineSaving.odAccount')}>
      <ScrollView
        refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} tintColor={Colors.brand} />}
      >
        <Loaded
          from={{ ...found, data: found.data === undefined ? undefined : (found.data?.odAccount ?? []) }}
          empty={
            <EmptyState
              text={t('overdraft.fromOnlineSaving.none')}
              button={t('overdraft.fromOnlineSaving.openScreenTitle')}
              onPress={() => replace('CreateOD')}
            />
          }
        >
          {(accounts) =>
            accounts.map(({ acctNo, overdraftLimit, currencyCode }, index) => (
              <FormRow
                key={acctNo}
                bottomline
                onPress={() => push('CloseODScreen', { accountNumber: acctNo })}
                right={<Icon name="icon-detail" size={20} color={Colors.brand} />}
              >
                <View style={styles.line}>
                  <Text style={styles.name}>{`${t('overdraft.fromOnlineSaving.odAccount')} ${index + 1}`}</Text>
                  <AmountLabel value={overdraftLimit} currency={currencyCode} style={styles.strong} />
                </View>
                <Text>{accountText(acctNo)}</Text>
              </FormRow>
            ))
          }
        </Loaded>
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: scaled(12) },
  name: { flex: 1, fontWeight: 'bold', color: Colors.brand },
  strong: { fontWeight: 'bold' },
});
