import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SelectAccount } from '#/components/accounts/SelectAccount';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { Loaded } from '#/components/messages/Loaded';
import { Page } from '#/components/pages/Page';
import { keptIn, useLoad } from '#/core/load';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { useShownAccount } from '#/flows/useShownAccount';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import type { AccountNumbersRoutes } from '../routes';
import { fengshuiSelectors } from '../rules';
import { fengshuiOperations } from '../state/fengshui';
import { useNumberChange } from '../useNumberChange';

/** Puts a virtual account on a payment account of the customer's choice. */
export default function LinkVaScreen({ route }: ScreenProps<AccountNumbersRoutes['LinkVaScreen']>) {
  const { vaNumber, vaType } = route.params;
  const accounts = useSelector(({ fengshui }) => fengshui.listAcct);
  const [picked, setPicked] = useState<string | undefined>(route.params.account?.acctNo);
  const { begin, busy } = useNumberChange('Link');
  const listed = keptIn(accounts, useLoad(fengshuiOperations.getAcountList));
  const account = useShownAccount(accounts, picked);
  return (
    <Page ground title={t('manager_va.menu1')} subTitle={t('manager_va.info')}>
      <View style={styles.content}>
        <SelectAccount
          isDropdown
          title={t('fengshui.choose_link_account')}
          data={accounts}
          accountSelected={account}
          changeFromAccount={setPicked}
          style={styles.card}
        />
        {!!listed.failure && <Loaded from={listed} />}
        <View style={[styles.card, styles.number]}>
          <Text style={styles.heading}>{t('fengshui.title_style_account')}</Text>
          <Text style={styles.digits}>{vaNumber}</Text>
          <Text style={styles.kind}>{fengshuiSelectors.getAccountTypeTitle(vaType)}</Text>
        </View>
      </View>
      <ConfirmButton
        text={t('manager_va.relink')}
        loading={busy}
        onPress={() => account && begin({ ...route.params, account })}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, padding: scaled(16), gap: scaled(12) },
  card: { borderRadius: Corners.card, backgroundColor: Colors.white },
  number: { gap: 4, padding: scaled(16) },
  heading: { fontWeight: 'bold', color: Colors.brand },
  digits: { fontSize: 20, fontWeight: 'bold' },
  kind: { color: Colors.faint },
});
