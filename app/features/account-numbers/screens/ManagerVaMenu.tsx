import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { RenameAccountModal } from '#/components/accounts/RenameAccountModal';
import { MenuItem } from '#/components/lists/MenuItem';
import { Page } from '#/components/pages/Page';
import { useAsk } from '#/core/ask';
import { pop, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import { accountOperations } from '#/features/accounts/state/account';
import { saveOperations } from '#/features/savings/state/save';
import { Images } from '#/themes/images';
import type { AccountNumbersRoutes } from '../routes';

const picture = (source: number) => <Image source={source} style={styles.picture} resizeMode="contain" />;

/** What can be changed about the numbers and names of one payment account. */
export default function ManagerVaMenu({ route }: ScreenProps<AccountNumbersRoutes['ManagerVaMenu']>) {
  const { content, accountDetail } = route.params.account;
  const [naming, setNaming] = useState(false);
  const [ask] = useAsk();
  const rename = async (name: string) => {
    const { ok } = await ask(saveOperations.changeAliasName(content.replaceAll('-', ''), name), { tellsTimeout: true });
    if (ok) dispatch(accountOperations.getAcountList());
    return ok;
  };
  return (
    <Page ground title={t('manager_va.title')}>
      <MenuItem
        text={t('manager_va.menu1')}
        iconSvg={picture(Images.va_list)}
        onPress={() => push('ManagerVaAccountScreen', { account: accountDetail })}
      />
      <MenuItem text={t('manager_va.menu2')} iconSvg={picture(Images.va_rename)} onPress={() => setNaming(true)} />
      <MenuItem text={t('manager_va.menu3')} icon="home_chuyenkhoan_new" onPress={() => push('ChangeAccount')} />
      <RenameAccountModal visible={naming} onClose={() => setNaming(false)} submitInput={rename} onRenamed={pop} />
    </Page>
  );
}

const styles = StyleSheet.create({
  picture: { width: 28, height: 28 },
});
