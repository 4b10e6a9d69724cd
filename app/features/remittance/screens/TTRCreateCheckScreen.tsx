import { useState } from 'react';
import { FormPage } from '#/components/pages/FormPage';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { ContainerRadio } from '../components/ContainerRadio';
import type { RemittanceRoutes } from '../routes';
import { CheckingFee, OrderCodeBox } from '../tracing/parts';
import { REASONS } from '../tracing/tracing';
import { useCheckingFee } from '../tracing/useCheckingFee';

/** The customer asks about an order that has left: why, and what the bank takes for it. */
export default function TTRCreateCheckScreen({ route }: ScreenProps<RemittanceRoutes['TTRCreateCheckScreen']>) {
  const { data: order } = route.params;
  const [reason, setReason] = useState(REASONS[0]!);
  const { feeAccNo = order.paymentAccNo ?? '', feeAccCurrency } = order;
  const fee = useCheckingFee(order, { acctNo: feeAccNo, currencyCode: feeAccCurrency });
  return (
    <FormPage
      title={t('ttr.create_check')}
      busy={false}
      onContinue={() => push('TTRSubmitCheckScreen', { ...route.params, reason })}
    >
      <OrderCodeBox orderCode={order.transactionRemitNo} />
      <ContainerRadio
        title={`${t('ttr.reason')} *`}
        subTitle={t('ttr.select_checking_option')}
        data={REASONS.map((one) => ({ ...one, title: t(one.title) }))}
        indexDefault={0}
        onItemSelected={(option) => setReason(REASONS.find(({ key }) => key === option?.key) ?? reason)}
      />
      <CheckingFee reason={reason} from={fee} />
    </FormPage>
  );
}
