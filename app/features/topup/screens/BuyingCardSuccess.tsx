import { ResultAmount, ResultRow } from '#/components/results/ResultFrame';
import { Success } from '#/components/results/Success';
import { popToPop } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import type { TopupRoutes } from '../routes';
import { offerSurvey, trackSuccess } from '../tracking';

/** Where a top-up ends. A card that was bought shows what to type into the phone. */
export default function BuyingCardSuccess({ route }: ScreenProps<TopupRoutes['BuyingCardSuccess']>) {
  const { data, messReward, selectedService, contractNo, amount } = route.params;
  const [code, serial] = data?.split(',') ?? [];
  const leave = () => offerSurvey('id_BuyingCardSuccess');
  return (
    <Success
      route={route}
      message={t('product.exchange_success')}
      messReward={messReward}
      showButton={false}
      onOpen={() => trackSuccess(route.params)}
      onCustomRedoTransaction={leave}
      onRightPress={() => {
        leave();
        popToPop();
      }}
    >
      <ResultAmount label={t('transfer.amount')} value={amount} />
      <ResultRow label={t('product.title_supplier')} value={selectedService} />
      <ResultRow label={t('product.customer_code')} value={contractNo} />
      <ResultRow selectable label={t('product.recharge_service.card_number')} value={code} />
      <ResultRow selectable label={t('product.recharge_service.card_seri')} value={serial} />
    </Success>
  );
}
