import { useNoWayBack } from '#/components/hooks/useNoWayBack';
import { InfoRows } from '#/components/lists/InfoRows';
import { resetToParam } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { IdentityPage } from '../../identity/components/IdentityPage';
import type { FirstAccountRoutes } from '../routes';

/** The newcomer is a customer now, and already signed in. What is missing is an account. */
export default function PreOpenAccountScreen({ route }: ScreenProps<FirstAccountRoutes['PreOpenAccountScreen']>) {
  const userName = useSelector(({ user }) => user.userName);
  useNoWayBack();
  return (
    <IdentityPage
      picture="imageSuccess2345"
      title={t('quilla_ntb.username_pass_init_success')}
      titleColor={Colors.color_check}
      text={t('quilla_ntb.please_remember_username_pass')}
      ways={[{ text: t('quilla.action_continue'), onPress: () => resetToParam('OpenAccountSelect', route.params) }]}
    >
      <InfoRows infos={[{ label: t('openAccount.loginAccount'), content: userName }]} />
    </IdentityPage>
  );
}
