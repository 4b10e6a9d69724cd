import { Text } from '#/components/basics/Text';
import { amountText } from '#/components/fields/AmountLabel';
import { FormRow } from '#/components/fields/FormRow';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Type } from '#/themes/sizes';
import type { MarketPlacePaymentInfo } from './marketPlace';

type Props = { order: Pick<MarketPlacePaymentInfo, 'billId' | 'amount' | 'categoryName' | 'serviceName'> };

/** What is ordered, from whom, and its price. */
export const OrderFacts = ({ order }: Props) => (
  <>
    <Text
      accessibilityRole="header"
      style={{ paddingTop: scaled(16), paddingHorizontal: scaled(16), fontWeight: 'bold', color: Colors.text }}
    >
      {t('market_place.payment_info')}
    </Text>
    <FormRow bottomline title={t('market_place.trans_type')} content={order.categoryName} />
    <FormRow bottomline title={t('market_place.title_supplier')} content={order.serviceName} />
    <FormRow bottomline title={t('market_place.order_code')} content={order.billId} />
    <FormRow title={t('market_place.total_fee')}>
      <Text style={{ fontSize: Type.amount, fontWeight: 'bold' }}>{amountText(order.amount)}</Text>
    </FormRow>
  </>
);
