import { ResultAmount, ResultRow } from '#/components/results/ResultFrame';
import { Success } from '#/components/results/Success';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { services } from '#/core/utils/services';
import type { BillsRoutes } from '../routes';

/** A plain result: how much, for whom and what for. */
export default function SuccessScreen({ route }: ScreenProps<BillsRoutes['SuccessScreen']>) {
  const { amount, customerInfo, typeService = '', titleServices, content, messReward } = route.params;
  return (
    <Success route={route} message={content} messReward={messReward} showButton={false}>
      <ResultAmount label={t('transfer.amount')} value={amount} />
      <ResultRow label={services.getTypeService(typeService)} value={customerInfo} />
      <ResultRow label={t('product.type_service')} value={titleServices} />
    </Success>
  );
}
