import { ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { AmountLabel } from '#/components/fields/AmountLabel';
import { FormRow } from '#/components/fields/FormRow';
import { Topbar } from '#/components/pages/Topbar';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { PendingPage } from '../components/PendingPage';
import { odSavingOperations } from '../state/overdraft';
import { useFirstAnswer } from '../useFirstAnswer';

/** The customer's overdrafts that savings secure. */
export default function ODListScreen() {
  const { answer, load, ...pending } = useFirstAnswer(odSavingOperations.getODList);
  const accounts = answer?.odAccount ?? [];
  const titles = {
    title: t('overdraft.fromOnlineSaving.title'),
    subTitle: t('overdraft.fromOnlineSaving.odAccount'),
  };
  if (!accounts.length)
    return (
      <PendingPage {...titles} {...pending} message={answer && t('overdraft.fromOnlineSaving.none')} onRetry={load} />
    );
  return (
    <View style={styles.page}>
      <Topbar {...titles} />
      <ScrollView>
        {accounts.map(({ acctNo, overdraftLimit, currencyCode }, index) => (
          <FormRow
            key={acctNo}
            bottomline
            onPress={() => push('CloseODScreen', { accountNumber: acctNo })}
            right={<Icon name="icon-detail" size={20} color={Colors.check} />}
          >
            <View style={styles.line}>
              <Text style={styles.name}>{`${t('overdraft.fromOnlineSaving.odAccount')} ${index + 1}`}</Text>
              <AmountLabel value={overdraftLimit} currency={currencyCode} style={styles.strong} />
            </View>
            <Text>{acctNo}</Text>
          </FormRow>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  line: { flexDirection: 'row', gap: scaled(12) },
  name: { flex: 1, fontWeight: 'bold', color: Colors.primary2 },
  strong: { fontWeight: 'bold' },
});
