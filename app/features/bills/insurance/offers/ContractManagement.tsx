/*
 * Shows a titled page with a fixed message that there is no data yet.
 */
import { EmptyState } from '#/components/messages/EmptyState';
import { t } from '#/core/translator';
import { OfferPage } from './OfferPage';

export default function ContractManagement() {
  return (
    <OfferPage title={t('insurance.contract_management')}>
      <EmptyState text="Chưa có dữ liệu" />
    </OfferPage>
  );
}
