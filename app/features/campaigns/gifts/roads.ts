import { eventBus } from '#/core/eventBus';
import { popToPop, type RouteName, resetToStack } from '#/core/navigation';

/** Leaves the event's menu one step back, wherever the customer comes from. */
const within = (name: RouteName, params?: object) =>
  resetToStack([{ name: 'MainScreen' }, { name: 'LuckyMoney2024' }, { name, params }]);

/** A new gift, to whoever sent one where that is known. */
export const toGiftForm = (bAccNo?: string, bAccName?: string) => within('SendLuckyMoney2024', { bAccNo, bAccName });
export const toEmptyGiftForm = () => toGiftForm('', '');
export const toEvent = () => within('EventLuckyMoney2024');

export function toHome() {
  popToPop();
  eventBus.emit('user_home');
}
