import { EventTracker } from '#/analytics/EventTracker';
import { useLoad } from '#/core/load';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { ProductsPage } from '../components/ProductsPage';
import { FLOWS } from '../flows';
import { issuanceEvents, useIssuanceView } from '../issuanceEvents';
import { offered } from '../product';
import type { CardProduct } from '../records';
import { preApproveOperations } from '../state/preApprove';

/** The credit cards that the bank has granted the customer in advance. */
export default function OpenCardForPreApprove() {
  useIssuanceView('OpenCardForPreApprove');
  const opening = useLoad(() => preApproveOperations.getCreditCardOpening({ isCardApproval: false }));
  const open = (product: CardProduct) => {
    issuanceEvents.tapped('cardservice_cc_select_card_tap', t('opencard.btn_open'), 'ConfirmCustomerInfoPreApprove');
    EventTracker.log('cardservice_cc_select_card_info', { dataCustom: { cc_type: product.cardName } });
    const itemCard = { ...product, creditProductCode: product.cardContractId, maxLimit: opening.data?.maxLimit ?? 0 };
    push('ConfirmCustomerInfoPreApprove', { itemCard });
  };
  return (
    <ProductsPage
      title={t(FLOWS.preApproved.title)}
      from={opening}
      cards={offered(opening.data?.cardInfoList)}
      none={t('card_credit.content_fail')}
      opening={false}
      onOpen={open}
    />
  );
}
