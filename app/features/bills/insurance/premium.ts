import { amountText } from '#/components/fields/AmountLabel';
import { t } from '#/core/translator';
import type { OtherFee, Policy } from './records';

/** Whole dong, written in digits alone. */
const isPositiveNumber = (value: unknown) => /^\d+$/.test(String(value));
export const billPaymentSelector = { isPositiveNumber };

/** What may be paid back on a policy in force, up to what the insurer says. */
export type Extra = 'apl' | 'opl';

export type Choice = Partial<Record<'scheduled' | Extra | 'other', boolean>> & {
  /** As typed; what was not touched is paid back whole. */
  typed: Partial<Record<Extra, number | null>>;
  otherFee?: OtherFee;
  otherAmount: string;
};

export const NOTHING: Choice = { typed: {}, otherAmount: '0' };

export const typedOf = (policy: Policy, { typed }: Choice, extra: Extra) =>
  typed[extra] === undefined ? policy[extra] : typed[extra];

export function warningOf(policy: Policy, choice: Choice, extra: Extra) {
  const amount = typedOf(policy, choice, extra);
  if (amount === null) return '';
  if (!isPositiveNumber(amount)) return t(`insurence.error_${extra}`);
  return Number(amount) > policy[extra] ? `${t('insurence.max_amount')} ${amountText(policy[extra])}` : '';
}

/** "Another fee" is ticked, and not chosen yet. */
export const lacksFee = ({ other, otherFee }: Choice) => !!other && !otherFee;

/** What is paid for each thing that is ticked, and together. */
export function premiumOf(policy: Policy, choice: Choice) {
  const paidBack = (extra: Extra) => (choice[extra] && Number(typedOf(policy, choice, extra))) || 0;
  const premium = choice.scheduled ? Number(policy.premiumAmount) : 0;
  const [apl, opl] = [paidBack('apl'), paidBack('opl')];
  const otherFee = choice.other ? choice.otherFee : undefined;
  const otherAmount = otherFee ? Number(choice.otherAmount) : 0;
  return { premium, apl, opl, otherFee, otherAmount, total: premium + apl + opl + otherAmount };
}
