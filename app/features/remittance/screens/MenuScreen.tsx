import { useVisit } from '#/components/hooks/useVisit';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { MenuPage } from '../components/MenuPage';
import { followNotice } from '../notice';
import type { RemittanceRoutes } from '../routes';

/** The three areas of transfers abroad. A notice that was tapped opens what it is about on top, once. */
export default function MenuScreen({ route }: ScreenProps<RemittanceRoutes['TTRMenuScreen']>) {
  useVisit(route.key, () => followNotice(route.params?.notification?.data?.data));
  return (
    <MenuPage
      title={t('ttr.title')}
      rows={[
        ['ttr.transfer_', ['home_chuyenkhoan_new', 32], 'TTRTransferMenuScreen'],
        ['ttr.transfer_profile', ['icon-ttr-create-file', 34], 'TTRDocumentMenuScreen'],
        ['ttr.tracing_management', ['icon-ttr-invest', 34], 'TTRManageCheckScreen'],
      ]}
    />
  );
}
