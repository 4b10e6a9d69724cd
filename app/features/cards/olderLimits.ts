import type { CardLimitStatus } from '#/features/accounts/state/records';
import type { CreditItem } from './card';
import { CLASSIFIER_STATUS, METHODS, type Method, type MethodRow } from './codes/limits';

/** The older service's field that says whether a use is on; its limit stands in one of its own. */
const MAPPING_METHOD_SETUP_LIMIT = {
  WITHDRAW_ATM: 'atm',
  PAYMENT_ONLINE: 'ecom',
  POS: 'pos',
  CONTACT_LESS: 'contactLess',
} as const satisfies Record<Method, string>;

export type OlderChannel = Pick<MethodRow, 'key' | 'label' | 'subTitle' | 'help'> & { isOn: boolean; limit: number };

/** The uses that the bank offers for a card. One that it does not switch is not offered. */
const olderChannels = (limits: CardLimitStatus): OlderChannel[] =>
  (Object.keys(MAPPING_METHOD_SETUP_LIMIT) as Method[]).flatMap((key) => {
    const field = MAPPING_METHOD_SETUP_LIMIT[key];
    const isOn = limits[field];
    const row = METHODS.find((one) => one.key === key)!;
    return typeof isOn === 'boolean' ? [{ ...row, isOn, limit: Number(limits[`${field}Limits`]) || 0 }] : [];
  });

/**
 * What of it the customer sees, and whether the bank first wants to hear that the card has come. Until then it is not
 * used for anything but online payments.
 */
export function shownOf({ type }: Pick<CreditItem, 'type'>, limits: CardLimitStatus, isReceived: boolean) {
  const all = olderChannels(limits);
  const online = all.filter(({ key }) => key === 'PAYMENT_ONLINE');
  const { classifier, isTransactionCompleted } = limits;
  if (type === 'virtual' || classifier === CLASSIFIER_STATUS.CHUA_NHAN_DIEN) return { channels: online };
  const isInUse = all.some(({ key, isOn }) => isOn && key !== 'PAYMENT_ONLINE');
  if (classifier || isTransactionCompleted || isInUse || isReceived) return { channels: all };
  return { channels: [], asksReceipt: type === 'physical' };
}
