import { AmountLabel } from '#/components/fields/AmountLabel';
import { ResultRow } from '#/components/results/ResultFrame';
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
      <ResultRow label={t('transfer.amount')} value={amount && <AmountLabel value={amount} currency="VND" />} />
      <ResultRow label={services.getTypeService(typeService)} value={customerInfo} />
      <ResultRow label={t('product.type_service')} value={titleServices} />
    </Success>
  );
}
