import { group } from '#/core/utils/amounts';

/** An amount to read; nothing while it is not known. */
export const money = (amount: number | string | null | undefined, currency: string) => {
  const text = group(amount);
  return text && `${text} ${currency}`;
};
