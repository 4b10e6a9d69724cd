import { ConfirmItem } from '#/components/lists/ConfirmItem';
import { t } from '#/core/translator';
import { accountText } from '#/core/utils/figures';
import type { BatchRecord, PaymentAccount } from '../records';
import { transferSelectors } from '../state/selectors';

type Props = { batch: BatchRecord | null; account?: PaymentAccount; icon?: boolean };

/** Which account pays a list, how much, and for what fee. */
export const BatchSum = ({ batch, account, icon = false }: Props) => (
  <>
    <ConfirmItem
      icon={icon}
      title={t('batch_transfer.account')}
      content={[accountText(account?.acctNo ?? batch?.rolloutAccountNo), account?.alias].filter(Boolean).join(' - ')}
      subAmount={account?.availableBalance}
    />
    <ConfirmItem
      icon={icon}
      title={t('batch_transfer.amount')}
      amount={batch?.totalAmount}
      contentStyle={{ fontSize: 20 }}
      subContent={transferSelectors.amountToWord(String(batch?.totalAmount ?? ''))}
    />
    <ConfirmItem icon={icon} title={t('transfer.fee')} amount={batch?.totalFee} />
  </>
);
