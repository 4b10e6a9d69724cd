import { amountText } from '#/components/fields/AmountLabel';
import { t } from '#/core/translator';
import { group } from '#/core/utils/amounts';
import { accountText } from '#/core/utils/figures';
import type { TransferConfirm } from '../records';

/** Says what the code that comes by SMS is for. */
export const codeText = ({ lblAmount, lblBenefitName }: TransferConfirm) =>
  t('transfer.code_for', { amount: group(lblAmount), name: lblBenefitName ?? '' });

/** Numbers of other banks stay as they were given. */
export const receiverAccount = (order: Pick<TransferConfirm, 'lblBenefitBankName' | 'lblBenefitAcc'>) =>
  order.lblBenefitBankName ? order.lblBenefitAcc : accountText(order.lblBenefitAcc);

/** What the customer has asked for, while nobody knows what has become of it. */
export const orderFacts = (prepared: TransferConfirm | null) => [
  { label: t('transfer.amount'), value: amountText(prepared?.lblAmount) },
  { label: t('transfer.benefit_account_name'), value: prepared?.lblBenefitName },
  { label: t('transfer.benefit_account_number'), value: prepared && receiverAccount(prepared) },
];
