import type { CardLimits } from '#/features/accounts/state/records';
import type { CreditItem } from './card';
import { CLASSIFIER_STATUS, METHODS, type Method, type MethodRow } from './constants/limits';

/** Which of the older service's fields speak of a use, and the codes that switch it. */
const FIELDS = {
  WITHDRAW_ATM: { on: 'atm', limit: 'atmLimits', event: 'ATM_TXT' },
  PAYMENT_ONLINE: { on: 'ecom', limit: 'ecomLimits', event: 'EP' },
  POS: { on: 'pos', limit: 'posLimits', event: 'POS_TXT' },
  CONTACT_LESS: { on: 'contactLess', limit: 'contactLessLimits', event: 'CTL_TXT' },
} as const satisfies Record<Method, unknown>;

export const eventCodeOf = (key: Method, value: 'ON' | 'OFF') => `${value}_${FIELDS[key].event}`;

export type OlderChannel = Pick<MethodRow, 'key' | 'label' | 'subTitle' | 'help'> & { isOn: boolean; limit: number };

/** The uses that the bank offers for a card. One that it does not switch is not offered. */
export const olderChannels = (limits: CardLimits): OlderChannel[] =>
  (Object.keys(FIELDS) as Method[]).flatMap((key) => {
    const { on, limit } = FIELDS[key];
    const row = METHODS.find((one) => one.key === key)!;
    return typeof limits[on] === 'boolean' ? [{ ...row, isOn: limits[on], limit: Number(limits[limit]) || 0 }] : [];
  });

/**
 * What of it the customer sees, and whether the bank first wants to hear that the card has come. Until then it is not
 * used for anything but online payments.
 */
export function shownOf({ type }: Pick<CreditItem, 'type'>, limits: CardLimits, isReceived: boolean) {
  const all = olderChannels(limits);
  const online = all.filter(({ key }) => key === 'PAYMENT_ONLINE');
  const { classifier, isTransactionCompleted } = limits;
  if (type === 'virtual' || classifier === CLASSIFIER_STATUS.CHUA_NHAN_DIEN) return { channels: online };
  const isInUse = all.some(({ key, isOn }) => isOn && key !== 'PAYMENT_ONLINE');
  if (classifier || isTransactionCompleted || isInUse || isReceived) return { channels: all };
  return { channels: [], asksReceipt: type === 'physical' };
}
