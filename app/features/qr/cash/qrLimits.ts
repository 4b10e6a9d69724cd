import type { TextKey } from '#/core/translator';
import { Utils } from '#/core/utils';
import type { CardLimit, CashLimits } from '../records';

const LEAST = 50_000;
const MOST = 2_000_000;

const USAGE = {
  night: 'USG_DUVA_ATM_BY_HOUR_00_04',
  newcomer: 'USG_LOCAL_NON_KYC_VIRTUAL',
  everybody: 'USG_LOCAL_VIRTUAL',
} as const;

/** The bank's night, by its own clock. */
const isNight = ({ currentDate = '' }: CashLimits) => {
  const hour = /^\d\d\/\d\d\/\d{4} (\d\d):/.exec(currentDate)?.[1];
  return hour !== undefined && hour < '04';
};

export type CashQrFault = { text: TextKey; amount?: string };

/** The first reason why an ATM will not pay this out. */
export function cashQrFault(
  amount: number,
  balance: number,
  limits: CashLimits,
  usages: readonly CardLimit[],
): CashQrFault | undefined {
  /** What a limit of the card leaves; one that is not set leaves everything. */
  const leftOf = (name: keyof typeof USAGE) => {
    const usage = usages.findLast(({ usageCode }) => usageCode === USAGE[name]);
    const { currentStatus = '', limMaxAmount = 0, currentAmount = 0 } = usage ?? {};
    return /^(Active|Redefined)$/.test(currentStatus) && limMaxAmount > 0 ? limMaxAmount - currentAmount : Infinity;
  };
  const { isEkyc } = limits;
  const amountForMonth = limits.amountForMonth ?? Infinity;
  const today = Math.min(limits.amountForDay ?? Infinity, leftOf('newcomer'));
  const rules: [broken: boolean | undefined, text: TextKey, left?: number][] = [
    [amount < LEAST, 'cash_by_qr.error_limit_amount_02'],
    [amount % LEAST !== 0, 'cash_by_qr.error_limit_amount_03'],
    [amount > MOST, 'cash_by_qr.error_limit_amount_05'],
    [amount > balance, 'cash_by_qr.error_limit_amount_01'],
    [isEkyc && amount > today, 'cash_by_qr.error_limit_amount_06', today],
    [isEkyc && amount > amountForMonth, 'cash_by_qr.error_limit_amount_06', amountForMonth],
    [isNight(limits) && amount > leftOf('night'), 'cash_by_qr.error_limit_amount_08', leftOf('night')],
    [!isEkyc && amount > leftOf('everybody'), 'cash_by_qr.error_limit_amount_09', leftOf('everybody')],
  ];
  const [, text, left] = rules.find(([broken]) => broken) ?? [];
  return text && { text, ...(left !== undefined && { amount: Utils.displayAmount(Math.max(left, 0)) }) };
}
