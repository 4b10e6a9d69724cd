import type { TextKey } from '#/core/translator';
import { common } from '#/core/utils';
import { group } from '#/core/utils/amounts';
import { isWholeNumber } from '#/core/utils/phoneNumber';
import type { CashAmountLimit } from './state';

const STEP = 50_000;

export type CashFault = { text: TextKey; values?: Record<string, string> };

/** What is left of a limit, to read. */
const left = (amount: number) => group(Math.max(0, amount));

/** The first reason why there can be no such code. */
export function cashFault(
  amount: number,
  phone: string,
  balance: number,
  limits: CashAmountLimit,
): CashFault | undefined {
  const { minAmountPerTrans: least, maxAmountPerTrans: most, amountForDay, amountForMonth, isEkyc } = limits;
  const rules: [broken: boolean, text: TextKey, values?: CashFault['values']][] = [
    [amount > balance, 'cash_by_code.exceed_available_balance'],
    [isEkyc && amount > amountForMonth, 'cash_by_code.exceed_limit_balance', { amount: left(amountForMonth) }],
    [amount < least, 'cash_by_code.exceed_min_limit_balance', { amount: left(least) }],
    [amount > most, 'cash_by_code.max_cash_amount_in_time', { amount: left(most) }],
    [amount % STEP !== 0, 'cash_by_code.validate_text_input_cash'],
    [amount > amountForDay, 'cash_by_code.exceed_min_limit_day_balance', { amountForDay: left(amountForDay) }],
    [!isWholeNumber(phone) || !common.checkPhoneNumber(phone), 'cash_by_code.phone_require'],
  ];
  const [, text, values] = rules.find(([broken]) => broken) ?? [];
  return text && { text, values };
}
