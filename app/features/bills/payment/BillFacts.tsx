import { ConfirmItem } from '#/components/lists/ConfirmItem';
import { t } from '#/core/translator';
import type { BillPreviewData } from '../records';
import { AmountFact } from './AmountFact';

type Props = {
  sums: BillPreviewData;
  /** What pays, as the form showed it. */
  fromAcc: string;
  fromAccName?: string;
  availableBalance?: number;
  isCard?: boolean;
  isAutomatic?: boolean;
  /** What the customer is known by there. */
  codeName: string;
};

/** A prepared bill payment: who pays whom, how much and when. */
export const BillFacts = ({ sums, fromAcc, fromAccName, availableBalance, ...props }: Props) => (
  <>
    <ConfirmItem
      title={t(props.isCard ? 'product.credit_card' : 'product.billing_new.rollout_account')}
      content={[fromAcc, fromAccName].filter(Boolean).join(' - ')}
      subAmount={availableBalance}
    />
    <ConfirmItem title={t('product.title_supplier')} content={sums.provider ?? '-'} />
    <ConfirmItem title={props.codeName} content={sums.customerCode} subContent={sums.customerName} />
    <AmountFact sums={sums} />
    {!!sums.tranTime && <ConfirmItem title={t('product.billing_new.time')} content={sums.tranTime} />}
    {props.isAutomatic && (
      <ConfirmItem title={t('product.title_autoManagerBill')} content={t('product.auto_from_next')} />
    )}
  </>
);
