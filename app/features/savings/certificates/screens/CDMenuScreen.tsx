/*
 * Offers two ways on, buying a certificate or managing the deals, and logs each visit. A deep link
 * that is waiting is looked at here too, so a customer who came through one can be taken on
 * without a press.
 */
import { ScrollView } from 'react-native';
import { EventTracker } from '#/analytics/EventTracker';
import { useVisit } from '#/components/hooks/useVisit';
import { MenuItem } from '#/components/lists/MenuItem';
import { Page } from '#/components/pages/Page';
import { usePendingLink } from '#/core/deepLinks/usePendingLink';
import { navigate, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import type { CertificatesRoutes } from '../routes';

/** What can be done with certificates of deposit. */
export default function CDMenuScreen({ route }: ScreenProps<CertificatesRoutes['CDMenuScreen']>) {
  useVisit(route.key, () => EventTracker.log('saving_cd_menu_screenview'));
  usePendingLink(({ deeplinkFlow }) => {
    // The flow 'CDRegister' leads to the same introduction as the first menu item. With a
    // different flow this callback does nothing and the customer stays on the menu.
    if (deeplinkFlow === 'CDRegister') navigate('CDIntroScreen');
  });
  return (
    <Page ground title={t('certificatesOfDeposit.title')}>
      <ScrollView>
        <MenuItem
          leftColor={Colors.yellow}
          text={t('certificatesOfDeposit.saveScreenMenu.buy')}
          icon="icon_bond"
          onPress={() => push('CDIntroScreen')}
        />
        <MenuItem
          leftColor={Colors.yellow}
          text={t('certificatesOfDeposit.saveScreenMenu.management')}
          icon="lich_su"
          onPress={() => push('CDManagementScreen')}
        />
      </ScrollView>
    </Page>
  );
}
