import { t } from '#/core/translator';
import { MenuPage } from '../components/MenuPage';

const TTRDocumentMenuScreen = () => (
  <MenuPage
    title={t('ttr.transfer_profile')}
    rows={[
      ['ttr.createFile', ['icon-ttr-create-file', 34], 'TTRCreateFileScreen'],
      ['ttr.manage_doc', ['icon-ttr-manager-file', 34], 'TTRManageScreen'],
    ]}
  />
);
export default TTRDocumentMenuScreen;
