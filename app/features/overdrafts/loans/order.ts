import { digitsOf } from '#/components/fields/amount';
import type { TextKey } from '#/core/house';
import { t } from '#/core/translator';
import type { LoanCreditContract, LoanSuggestBody } from './state';

/** The bank's own title for the rate that everybody gets. */
const NO_PREFERENCE = 'Không ưu đãi';

/** The rates as the customer reads them. */
export const inWords = (rates: LoanCreditContract['rates']) =>
  rates?.map((rate) => (rate.title === NO_PREFERENCE ? { ...rate, title: t('overdraft.loanStaff.ordinary') } : rate));

/** What is wrong with an amount, before the bank is asked. */
export function faultOf({ availableCreditLimit }: LoanCreditContract, amount: string): TextKey | undefined {
  if (!amount) return 'overdraft.enterAmount';
  return Number(digitsOf(amount)) > Number(availableCreditLimit) ? 'overdraft.loanStaff.limit' : undefined;
}

/** Without a rate there is nothing that could be asked for. */
export function orderOf(contract: LoanCreditContract, amount: string): LoanSuggestBody | undefined {
  const rate = contract.rates?.[0];
  return (
    rate && {
      creditContractNumber: contract.creditContractNumber,
      disbursedAmount: digitsOf(amount),
      rateTitle: rate.title === NO_PREFERENCE ? 'N' : 'Y',
      rateValue: rate.value,
    }
  );
}
