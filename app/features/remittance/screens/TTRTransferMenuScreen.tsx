/*
 * Offers two ways on: to the approved files, under which an order is made, and to the orders
 * themselves.
 */
import { t } from '#/core/translator';
import { MenuPage } from '../components/MenuPage';

const TTRTransferMenuScreen = () => (
  <MenuPage
    title={t('ttr.transfer_')}
    rows={[
      ['ttr.create_transfer_order', ['home_chuyenkhoan_new', 32], 'TTRValidDocumentScreen'],
      ['ttr.manage_transfer_order', ['icon-ttr-querry', 34], 'TTRManageTransferScreen'],
    ]}
  />
);
export default TTRTransferMenuScreen;
