import { amountText } from '#/components/fields/AmountLabel';
import { t } from '#/core/translator';
import type { LoanOffer } from './records';

/** An offer's amount and the names of its lines, which the bank may choose. */
export const loanFacts = ({ amount, currency, titleAmount, titleContent }: LoanOffer) => ({
  titleAmount: titleAmount || t('auth_ldp.limit'),
  titleContent: titleContent || t('auth_ldp.content'),
  amount: amountText(amount ?? 0, currency || 'VND'),
});
