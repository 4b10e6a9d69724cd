import type { TextKey } from '#/core/translator';
import { Utils } from '#/core/utils';
import type { ServiceGroup } from '../records';
import type { ChosenBill, Supplier } from './records';

/** Does not say what is owed: the customer does. */
const WITHOUT_BILLS = 22;
/** Wants its bills paid in their order. */
const IN_ORDER = 16;
/** Keeps the amount to itself, although it can be paid. */
const HIDES_AMOUNT = 100028;
/** Kinds of services that are paid on account, whatever bill it is for. */
const ON_ACCOUNT = ['MB', 'LP', 'HP', 'OX'];

const is = (id: number) => (supplier?: Supplier) => Number(supplier?.serviceId) === id;
export const hasNoBills = is(WITHOUT_BILLS);
const paysInOrder = is(IN_ORDER);
const hidesAmount = is(HIDES_AMOUNT);

/** What stands in the place of an amount that is not shown. */
export const amountNote = (supplier: Supplier | undefined, due: number): TextKey | undefined => {
  if (due <= 0) return 'product.viettel_not_amount';
  return hidesAmount(supplier) ? 'product.hide_amount' : undefined;
};

/** Which bills are paid, as the supplier wants to hear it; or what is wrong with the choice. */
export function paidBillCode(supplier: Supplier, bills: readonly ChosenBill[]): { code: string } | { wrong: TextKey } {
  const chosen = bills.filter(({ checked }) => checked);
  if (paysInOrder(supplier)) {
    const places = chosen.map(({ index }) => index).join('');
    if (!places) return { wrong: 'product.paid_bill_code_error' };
    return Utils.checkPaidBillCode(places) ? { code: Utils.formatPaidBillCode(places) } : { wrong: 'product.EVNRule' };
  }
  if (ON_ACCOUNT.includes(supplier.serviceType ?? '')) return { code: '' };
  const last = bills.length - 1;
  const parts = chosen.map((bill) => `${bill.bill_no}:${bill.amount}:${bill.index}${bill.index === last ? '' : ','}`);
  return { code: parts.join('') };
}

/** Groups that hold several kinds of bills, by what their services say of themselves. */
const KINDS: Partial<Record<string, string[][]>> = { 3: [['TV'], ['WC'], ['EL']], 5: [['BH', 'SU'], ['OH']] };

/** The bank's groups as the nine kinds of bills, in the order in which customers find them. */
export function kindsOf(groups: readonly ServiceGroup[]): ServiceGroup[] {
  const kinds = groups.flatMap((group) => {
    const serviceList = group.serviceList ?? [];
    const split = KINDS[group.groupType];
    if (!split) return [{ ...group, serviceList }];
    return split.map((types) => ({
      ...group,
      serviceList: serviceList.filter(({ serviceType }) => types.includes(serviceType ?? '')),
    }));
  });
  const order = [0, 5, 4, 3, 2, 1];
  return kinds.map((kind, place) => kinds[order[place] ?? place] ?? kind);
}
