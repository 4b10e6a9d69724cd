import { ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { Page } from '#/components/pages/Page';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { FactRow } from '../components/FactRow';
import type { AccountNumbersRoutes } from '../routes';
import { fengshuiSelectors } from '../rules';
import { useNumberChange } from '../useNumberChange';

/** What it means to take a virtual account off its payment account. */
export default function UnlinkVaScreen({ route }: ScreenProps<AccountNumbersRoutes['UnlinkVaScreen']>) {
  const { vaNumber, vaType, account } = route.params;
  const { begin, busy } = useNumberChange('Unlink');
  return (
    <Page ground title={t('manager_va.menu1')} subTitle={t('manager_va.info')}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.card}>
          <FactRow label={t('manager_va.title_acc')} value={vaNumber} />
          {!!account.alias && <FactRow label={t('virtual_account.name_virtual_account')} value={account.alias} />}
          <FactRow
            label={t('manager_va.type_acc')}
            value={fengshuiSelectors.getAccountTypeDetail(vaType)}
            bottomline={false}
          />
        </View>
        <View style={[styles.card, styles.note]}>
          <Icon name="icon-interne" size={20} color={Colors.brand} />
          <Text style={styles.text}>
            {t('manager_va.desc_unlink', { kind: fengshuiSelectors.getAccountTypeMess(vaType) })}
          </Text>
        </View>
      </ScrollView>
      <ConfirmButton text={t('manager_va.unlink')} loading={busy} onPress={() => begin(route.params)} />
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { padding: scaled(16), gap: scaled(12) },
  card: { paddingHorizontal: scaled(16), borderRadius: Corners.card, backgroundColor: Colors.white },
  note: { flexDirection: 'row', gap: scaled(12), paddingVertical: scaled(16) },
  text: { flex: 1, lineHeight: 22, color: Colors.quiet },
});
