import { ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { AnimatedLoadingOverlay } from '#/components/basics/Loading';
import { Text } from '#/components/basics/Text';
import { FormRow } from '#/components/fields/FormRow';
import { useVisit } from '#/components/hooks/useVisit';
import { EmptyState } from '#/components/messages/EmptyState';
import { Loaded } from '#/components/messages/Loaded';
import { Page } from '#/components/pages/Page';
import { useAsk } from '#/core/ask';
import { useLoad } from '#/core/load';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { forgetLoans } from '../forgetLoans';
import { loanStaffOperations } from '../state';

/** The contracts that wait for the employee's agreement. */
export default function LoanStaffListContactScreen({ route }: ScreenProps<undefined>) {
  useVisit(route.key, undefined, forgetLoans);
  const contracts = useLoad(loanStaffOperations.getAvailableContract);
  const [ask, checking] = useAsk();

  const open = async (acf: string) => {
    const { ok } = await ask(loanStaffOperations.checkContact({ acfProductCode: acf }), { repeatable: true });
    if (ok) push('LoanStaffContract', { acf });
  };

  return (
    <Page ground title={t('overdraft.loanStaff.title')}>
      <View style={styles.page}>
        <ScrollView>
          <Loaded from={contracts} empty={<EmptyState text={t('overdraft.loanStaff.empty_contract_loan')} />}>
            {(found) => (
              <>
                <View style={styles.head}>
                  <Text style={styles.name}>{t('overdraft.loanStaff.contract_number')}</Text>
                  <Text style={styles.name}>{t('overdraft.loanStaff.due_date')}</Text>
                </View>
                {found.map(({ acfDisbursement: acf, withdrawalExpiredDate: until }) => (
                  <FormRow
                    key={acf}
                    bottomline
                    onPress={() => open(acf)}
                    right={<Icon name="icon-detail" size={20} color={Colors.brand} />}
                  >
                    <View style={styles.line}>
                      <Text style={styles.acf}>{acf}</Text>
                      <Text numberOfLines={2}>{Utils.toStringServerDate(until)}</Text>
                    </View>
                  </FormRow>
                ))}
              </>
            )}
          </Loaded>
        </ScrollView>
        {checking && <AnimatedLoadingOverlay />}
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.ground },
  head: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingVertical: scaled(12),
    paddingHorizontal: scaled(16),
    backgroundColor: Colors.ground,
  },
  name: { fontSize: 14, fontWeight: 'bold', color: Colors.brand },
  line: { flexDirection: 'row', gap: scaled(12) },
  acf: { flex: 1, fontWeight: 'bold' },
});
