import { StyleSheet, View } from 'react-native';
import { MenuItem } from '#/components/lists/MenuItem';
import { Topbar } from '#/components/pages/Topbar';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';

/** What can be done with an overdraft that savings secure. */
export default function ODServiceScreen() {
  return (
    <View style={styles.page}>
      <Topbar title={t('overdraft.fromOnlineSaving.title')} />
      <MenuItem
        leftColor={Colors.yellow}
        text={t('overdraft.fromOnlineSaving.openScreenTitle')}
        onPress={() => push('CreateOD')}
      />
      <MenuItem
        leftColor={Colors.yellow}
        text={t('overdraft.fromOnlineSaving.closeScreenTitle')}
        onPress={() => push('ODListScreen')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.ground },
});
