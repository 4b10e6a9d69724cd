import { MenuItem } from '#/components/lists/MenuItem';
import { Page } from '#/components/pages/Page';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';

/** What can be done with an overdraft that savings secure. */
export default function ODServiceScreen() {
  return (
    <Page ground title={t('overdraft.fromOnlineSaving.title')}>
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
    </Page>
  );
}
