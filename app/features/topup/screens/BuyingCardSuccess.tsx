import { useState } from 'react';
import { Secret } from '#/components/basics/Secret';
import { ResultAmount, ResultRow } from '#/components/results/ResultFrame';
import { Success } from '#/components/results/Success';
import { popToPop } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { getState } from '#/core/store';
import { t } from '#/core/translator';
import { sentTo } from '../order/services';
import type { TopupRoutes } from '../routes';
import { offerSurvey, trackSuccess } from '../tracking';

/** Where a top-up ends. A card that was bought shows what to type into the phone. */
export default function BuyingCardSuccess({ route }: ScreenProps<TopupRoutes['BuyingCardSuccess']>) {
  const { serviceTypeCode, selectedService, contractNo, amount, isNow = true, tranDate } = route.params;
  // What was bought is money. It stays in the memory that forgets it with this result, and travels nowhere.
  const [{ data: bought, ...answer }] = useState(() => getState().product.successOtpRecharge ?? {});
  const { data, messReward = answer.messReward } = typeof bought === 'string' ? { data: bought } : (bought ?? {});
  const [code, serial] = data?.split(',') ?? [];
  const isPrepaid = serviceTypeCode === 'vietduc';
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
      {!isPrepaid && (
        <ResultRow
          label={t(serviceTypeCode === 'mobile_card' ? 'product.type_card' : 'product.title_supplier')}
          value={selectedService}
        />
      )}
      {isPrepaid ? (
        <Secret>
          <ResultRow label={t('product.card_number')} value={contractNo} />
        </Secret>
      ) : (
        <ResultRow label={t('product.customer_code')} value={contractNo} />
      )}
      {!isNow && <ResultRow label={t('transfer.time')} value={tranDate} />}
      <ResultRow label={t('product.title_send_card')} value={sentTo(route.params)} />
      {!!code && (
        <Secret>
          <ResultRow selectable label={t('product.recharge_service.card_number')} value={code} />
          <ResultRow selectable label={t('product.recharge_service.card_seri')} value={serial} />
        </Secret>
      )}
    </Success>
  );
}
