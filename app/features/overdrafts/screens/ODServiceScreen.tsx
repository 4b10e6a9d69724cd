import { StyleSheet, View } from 'react-native';
import { MenuItem } from '#/components/lists/MenuItem';
import { Topbar } from '#/components/pages/Topbar';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';

/** What can be done with an overdraft that savings secure. */
export default function ODServiceScreen() {
  return (
    <View style={styles.page}>
      <Topbar title={t('overdraft.fromOnlineSaving.title')} />
      <View style={styles.menu}>
        <MenuItem text={t('overdraft.fromOnlineSaving.openScreenTitle')} onPress={() => push('CreateOD')} />
        <MenuItem text={t('overdraft.fromOnlineSaving.closeScreenTitle')} onPress={() => push('ODListScreen')} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.ground },
  menu: { padding: scaled(12) },
});
