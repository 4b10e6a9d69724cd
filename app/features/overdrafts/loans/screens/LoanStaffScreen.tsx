import { StyleSheet, View } from 'react-native';
import { MenuRows } from '#/components/lists/MenuRows';
import { Topbar } from '#/components/pages/Topbar';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';

/** What the bank's own people can do about their loans. */
export default function LoanStaffScreen() {
  return (
    <View style={styles.page}>
      <Topbar title={t('overdraft.loanStaff.title')} />
      <MenuRows
        rows={[
          ['overdraft.loanStaff.confirm_contract', ['contract', 30], 'LoanStaffListContactScreen'],
          ['overdraft.loanStaff.suggest', ['suggest', 30], 'LoanStaffSuggest'],
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.ground } });
