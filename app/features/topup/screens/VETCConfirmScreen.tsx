import { ConfirmItem } from '#/components/lists/ConfirmItem';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { transferSelectors } from '#/features/transfers/state/selectors';
import { OrderConfirmPage } from '../order/OrderConfirmPage';
import type { TopupRoutes } from '../routes';
import { vetcSelectors } from '../state/vetc';

/** The top-up of a toll account, now and perhaps every month. */
export default function VETCConfirmScreen({ route }: ScreenProps<TopupRoutes['VETCConfirmScreen']>) {
  const { contractNo, accountName, accountType, amount, startDate, payDay } = route.params;
  return (
    <OrderConfirmPage order={route.params}>
      <ConfirmItem title={t('vetc.plate_number')} content={contractNo} />
      <ConfirmItem title={t('vetc.fullname')} content={accountName} />
      <ConfirmItem title={t('vetc.title_plate_number_type')} content={vetcSelectors.getAccountType(accountType)} />
      <ConfirmItem
        title={t('transfer.amount')}
        amount={amount}
        subContent={transferSelectors.amountToWord(String(amount))}
      />
      {!!payDay && (
        <ConfirmItem
          title={t('product.automatic_deposit')}
          content={payDay}
          subContent={`${t('vetc.start_date')}: ${startDate}`}
        />
      )}
    </OrderConfirmPage>
  );
}
