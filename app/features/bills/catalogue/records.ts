import type { ServiceItem } from '../records';

/** Whom a bill is paid to, as the older catalogue knows them. */
export type Supplier = Pick<ServiceItem, 'serviceId' | 'serviceName' | 'serviceType'>;

export type FoundBill = {
  bill_no: string;
  amount: number;
  customerName?: string;
  description?: string;
  /** "ONE" where only one of the bills can be paid at a time. */
  paymentType?: string;
};
/** With its place in the list, oldest first. */
export type ChosenBill = FoundBill & { index: number; checked: boolean };

/** A bill that the customer has paid before. */
export type BillHistoryEntry = {
  serviceId: string | number;
  serviceName?: string;
  contractNo: string;
  groupType?: string;
  amount?: number;
};

export type BillAnswer = { completed?: boolean; tokenTransaction?: string; message?: string };
