import type { Body } from '#/core/api/types';
import { productOperations } from '../state/product';

const { getServiceListPayment, getCheckBill, checkPayBill, checkPayBillCard, sendOtp, sendOtpBillCard } =
  productOperations;

/** Bills of the older catalogue, paid from an account or by credit card. */
export const catalogueOperations = {
  groups: () => getServiceListPayment({ moduleType: 'BP' }),
  find: (contactNo: string, serviceId: string | number) => getCheckBill({ serviceId, contactNo }),
  prepare: (body: Body, byCard: boolean) => (byCard ? checkPayBillCard : checkPayBill)(body),
  complete: (body: Body, byCard: boolean, traceId?: string) => (byCard ? sendOtpBillCard : sendOtp)(body, { traceId }),
};
