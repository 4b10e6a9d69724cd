import { Image, ScrollView, StyleSheet } from 'react-native';
import { Loader } from '#/components/basics/Loading';
import { MenuItem } from '#/components/lists/MenuItem';
import { Page } from '#/components/pages/Page';
import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { accountOperations } from '#/features/accounts/state/account';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { PRIVILEGE_KINDS, type PrivilegeKind } from '../codes/privileges';
import type { CardsRoutes } from '../routes';

/** What a premium card offers beside paying. */
export default function WorldEliteCardPrivilegeScreen({
  route,
}: ScreenProps<CardsRoutes['WorldEliteCardPrivilegeScreen']>) {
  const { contractNumber } = route.params.creditItem;
  const [ask, busy] = useAsk();
  const open = (type: PrivilegeKind) => async () => {
    const { privilegeType } = PRIVILEGE_KINDS[type];
    const answer = await ask(
      accountOperations.getPrivilegeCard({
        privilegeType,
        contractSearchMethod: 'CONTRACT_NUMBER',
        contractIdentifier: contractNumber,
      }),
      { repeatable: true },
    );
    if (answer.ok) push('ShowPrivilegeCardScreen', { type, data: answer.data?.data });
  };
  return (
    <Page ground title={t('account.card_payment.privilege')}>
      <ScrollView>
        <MenuItem
          leftColor={Colors.yellow}
          text={t('account.card_payment.world_elite_card.your_privilege')}
          icon="account_doiqua"
          onPress={() => push('WorldElitePrivilegeSummaryScreen')}
        />
        {(Object.keys(PRIVILEGE_KINDS) as PrivilegeKind[]).map((type) => {
          const { menu, picture } = PRIVILEGE_KINDS[type];
          return (
            <MenuItem
              leftColor={Colors.yellow}
              key={type}
              text={t(menu)}
              iconSvg={<Image source={Images[picture]} resizeMode="contain" style={styles.picture} />}
              onPress={open(type)}
            />
          );
        })}
      </ScrollView>
      <Loader modalVisible={busy} />
    </Page>
  );
}

const styles = StyleSheet.create({
  picture: { width: 32, height: 32 },
});
